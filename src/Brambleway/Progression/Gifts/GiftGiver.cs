using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;
using static Brambleway.Gift.RewardType;

namespace Brambleway;

/// <summary>Shows a <see cref="Gift"/> and hands it over, with the flight, toast or pop-up that belongs to it.</summary>
public sealed class GiftGiver
{
    [Inject] private readonly Payout payout = null!;
    [Inject] private readonly Wallet wallet = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly FurnitureBox furnitureBox = null!;
    [Inject] private readonly ChristmasBox christmasBox = null!;
    [Inject] private readonly EditableInfoPopUp infoPopUp = null!;
    [Inject] private readonly IceCreamStand stand = null!;
    [Inject] private readonly PetCreator petCreator = null!;
    [Inject] private readonly TamedPopUp tamedPopUp = null!;

    /// <summary>The icon of a currency or a box; null for pieces, pets and helpers.</summary>
    public static Action<Pen>? SignOf(Gift gift) => gift.Type switch
    {
        _ when gift.Currency is { } currency => Wallet.SignOf(currency),
        NormalFurnitureBox => static pen => Parcels.Closed(pen, ParcelStyle.Normal),
        RareFurnitureBox => static pen => Parcels.Closed(pen, ParcelStyle.Rare),
        UniqueFurnitureBox => static pen => Parcels.Closed(pen, ParcelStyle.Unique),
        ChristmasFurnitureBox => static pen => Parcels.Closed(pen, ParcelStyle.Christmas),
        _ => null,
    };

    /// <summary>Null for the two helpers, who have no word.</summary>
    public Language.Id? NameOf(Gift gift) => gift switch
    {
        { Piece: { } piece } => furnitureDic.Get(piece).Name,
        { Breed: { } breed } => breedDic.Get(breed).Name,
        { Currency: { } currency } => Wallet.NameOf(currency),
        { Type: NormalFurnitureBox } => Language.Id.NormalFurnitureBox,
        { Type: RareFurnitureBox } => Language.Id.RareFurnitureBox,
        { Type: UniqueFurnitureBox } => Language.Id.UniqueFurnitureBox,
        { Type: ChristmasFurnitureBox } => Language.Id.ChristmasSpecialBox,
        _ => null,
    };

    public Element Picture(Gift gift, float size)
    {
        if (SignOf(gift) is { } sign)
        {
            return gift.Amount > 0
                ? new Icon($"Heap {gift.Type} {gift.HeapSize}", pen => Heaps.Draw(pen, sign, gift.HeapSize), size)
                : new Icon(sign, size);
        }
        if (gift.Breed is { } breed)
            return new AnimalImage(breed, size, Pose.Sit, Facing.Front);
        if (gift.Piece is not { } piece)
            return gift.Type == Penny ? PartTimers.Clumsy(size * .9f) : PartTimers.Pro(size * .9f);
        var photo = new Photo($"Photo Furniture/{piece}", furnitureDic.Get(piece).Drawing.Render);
        return new Layers("Picture") { Width = size * 1.15f, Height = size, Children = [photo] };
    }

    /// <summary>Coins and clovers fly from the given place of the interface. The caller saves afterwards.</summary>
    public void Give(Gift gift, Vector2 from, string candySound = SoundId.JingleBell)
    {
        if (gift.Piece is { } piece)
        {
            furniture.Create(piece);
            infoPopUp.SetFurniture(piece).Show();
        }
        else if (gift.Breed is { } breed)
        {
            petCreator.Create(breed);
            tamedPopUp.Bind(breed);
            tamedPopUp.Show();
        }
        else
        {
            ActionOf(gift, from, candySound)();
        }
    }

    private Action ActionOf(Gift gift, Vector2 from, string candySound) => gift.Type switch
    {
        Coin => () => payout.GiveCoins(gift.Amount, from),
        Clover => () => payout.GiveClovers(gift.Amount, from),
        RecycleCoin => () => Credit(gift, SoundId.CoinHand),
        ChristmasCandy => () => Credit(gift, candySound),
        BestFriendCoupon => () => Credit(gift, SoundId.BestFriendCoupon),
        Furball => () => Credit(gift, SoundId.Comb),
        NormalFurnitureBox => () => furnitureBox.Give(furnitureBox.Draw(FurnitureBox.NormalIndex, drawStrategically: true)),
        RareFurnitureBox => () => furnitureBox.Give(furnitureBox.Draw(FurnitureBox.RareIndex, drawStrategically: true)),
        UniqueFurnitureBox => () => furnitureBox.Give(furnitureBox.Draw(FurnitureBox.UniqueIndex, drawStrategically: false)),
        ChristmasFurnitureBox => christmasBox.OnPaymentSuccess,
        Penny => stand.InvitePenny,
        Leonard => stand.InviteLeonard,
        _ => throw new ArgumentOutOfRangeException(nameof(gift), gift.Type, "There is no way to give this."),
    };

    private void Credit(Gift gift, string sound)
    {
        var currency = gift.Currency!.Value;
        var name = language.GetTranslated(Wallet.NameOf(currency)).ToLowerInvariant();
        toaster.ToastPositive($"{language.GetTranslated(Language.Id.Get)} {gift.Amount} {name}");
        wallet.BalanceOf(currency).AddValue(gift.Amount);
        soundPlayer.PlayOneShotEffect(sound);
    }
}
