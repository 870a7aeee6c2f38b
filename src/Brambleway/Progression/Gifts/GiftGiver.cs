/*
 * Gives a gift in the way its kind asks for. Claim sends coins and clovers to the payout's claim
 * methods and passes the rest to Give. Give tries furniture first, then pets, and leaves what
 * remains to ActionOf, which picks a payout, a wallet credit, a box or a helper. Nothing is saved
 * here, so each caller has to do that.
 */
using System.Numerics;
using Engine;
using Vesk.Localize;
using Vesk.UI;
using static Brambleway.Gift.RewardType;

namespace Brambleway;

/// <summary>Hands a <see cref="Gift"/> over, with the flight, toast or pop-up that belongs to it.</summary>
public sealed class GiftGiver
{
    [Inject] private readonly Payout payout = null!;
    [Inject] private readonly Wallet wallet = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureBox furnitureBox = null!;
    [Inject] private readonly ChristmasBox christmasBox = null!;
    [Inject] private readonly EditableInfoPopUp infoPopUp = null!;
    [Inject] private readonly IceCreamStand stand = null!;
    [Inject] private readonly PetCreator petCreator = null!;
    [Inject] private readonly TamedPopUp tamedPopUp = null!;

    /// <summary>Hands over what was claimed in a calendar or on the ladder. The caller saves afterwards.</summary>
    public void Claim(Gift gift, Vector2 from)
    {
        // Coins and clovers must not go on to Give as well, which would pay them out a second
        // time.
        if (gift.Type == Coin)
            payout.ClaimCoins(gift.Amount, from);
        else if (gift.Type == Clover)
            payout.ClaimClovers(gift.Amount, from);
        else
            Give(gift, from);
    }

    /// <summary>Coins and clovers fly from the given place of the interface. The caller saves afterwards.</summary>
    public void Give(Gift gift, Vector2 from, string candySound = SoundId.JingleBell)
    {
        // The order of the two tests doesn't matter, as no type is both a piece and a breed. Both
        // have to come before ActionOf, which throws for them.
        if (gift.Piece is { } piece)
        {
            furniture.Create(piece);
            infoPopUp.SetFurniture(piece).Show();
        }
        else if (gift.Breed is { } breed)
        {
            // The pop-up is bound to the breed before it is shown.
            petCreator.Create(breed);
            tamedPopUp.Bind(breed);
            tamedPopUp.Show();
        }
        else
        {
            // ActionOf only chooses; the pair of brackets at the end runs the choice. The place
            // matters to coins and clovers alone, and the sound to candy alone.
            ActionOf(gift, from, candySound)();
        }
    }

    /// <summary>
    /// Each type that is neither a piece nor a breed has an arm here. One that is added without an
    /// arm ends in the exception when it is given, not when the code is built.
    /// </summary>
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
        // Holds because the four types that lead here all have a Currency; another type without
        // one would throw.
        var currency = gift.Currency!.Value;
        var name = language.GetTranslated(Wallet.NameOf(currency)).ToLowerInvariant();
        // Reads as the word for getting, the amount and the name in lower case, such as "Get 3
        // candies" in English.
        toaster.ToastPositive($"{language.GetTranslated(Language.Id.Get)} {gift.Amount} {name}");
        wallet.BalanceOf(currency).AddValue(gift.Amount);
        soundPlayer.PlayOneShotEffect(sound);
    }
}
