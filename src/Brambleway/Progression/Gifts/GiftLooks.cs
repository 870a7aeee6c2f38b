/*
 * Finds the sign, the name and the full picture of a gift from its type. Currencies and boxes are
 * drawn from a sign, furniture and pets from their dictionaries, and the two helpers as figures.
 * Picture uses SignOf as its first test, so a type that gets a sign there is drawn as an icon from
 * then on.
 */
using Art;
using Engine;
using Vesk.Localize;
using static Brambleway.Gift.RewardType;

namespace Brambleway;

/// <summary>The picture and the name of a <see cref="Gift"/>.</summary>
public sealed class GiftLooks(FurnitureScriptableDictionary furnitureDic, BreedScriptableDictionary breedDic)
{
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
            // The heap's name holds all that its look depends on, the type and the heap size. That
            // size rounds down and stops at 4: 1000 coins give 1000 / 450 = 2, 5000 give 4, and 17
            // clovers give 0. Boxes without an amount show the plain sign.
            return gift.Amount > 0
                ? new Icon($"Heap {gift.Type} {gift.HeapSize}", pen => Heaps.Draw(pen, sign, gift.HeapSize), size)
                : new Icon(sign, size);
        }
        if (gift.Breed is { } breed)
            return new AnimalImage(breed, size, Pose.Sit, Facing.Front);
        // Penny and Leonard are what is left here. Any other type without a sign, breed or piece
        // would be drawn as Leonard.
        if (gift.Piece is not { } piece)
            return gift.Type == Penny ? PartTimers.Clumsy(size * .9f) : PartTimers.Pro(size * .9f);
        // The photo is a little wider than high: a size of 200 gives 230 by 200.
        var photo = new Photo($"Photo Furniture/{piece}", furnitureDic.Get(piece).Drawing.Render);
        return new Layers("Picture") { Width = size * 1.15f, Height = size, Children = [photo] };
    }
}
