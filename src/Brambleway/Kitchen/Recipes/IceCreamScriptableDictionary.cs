/*
 * Holds the fixed table of flavours, keyed by Key, that joins each flavour's name, cream drawing,
 * shop picture, price and unlock level. Recipes name a flavour by its key alone, and IceCream.Draw
 * looks the key up here to get the Swirl it draws.
 */
using Art;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The flavours.</summary>
public sealed class IceCreamScriptableDictionary()
    : ScriptableDictionary<IceCreamScriptableDictionary.Key, IceCreamScriptableDictionary.Value>(Rows, row => row.Key)
{
    /// <summary>
    /// Sorted by rising price and level, not by key number: Strawberry stands second though its key
    /// is 6.
    /// </summary>
    private static readonly Value[] Rows =
    [
        new(Key.Vanilla,    Language.Id.Vanilla,    Swirl.Vanilla,    FlavorPicture.Vanilla,    Price: 0,    UnlockLevel: 1),
        new(Key.Strawberry, Language.Id.Strawberry, Swirl.Strawberry, FlavorPicture.Strawberry, Price: 300,  UnlockLevel: 3),
        new(Key.Chocolate,  Language.Id.Chocolate,  Swirl.Chocolate,  FlavorPicture.Chocolate,  Price: 500,  UnlockLevel: 5),
        new(Key.Mint,       Language.Id.Mint,       Swirl.Mint,       FlavorPicture.Mint,       Price: 800,  UnlockLevel: 7),
        new(Key.Banana,     Language.Id.Banana,     Swirl.Banana,     FlavorPicture.Banana,     Price: 1200, UnlockLevel: 9),
        new(Key.GreenTea,   Language.Id.GreenTea,   Swirl.GreenTea,   FlavorPicture.GreenTea,   Price: 1600, UnlockLevel: 11),
    ];

    /// <summary>The numbers are stored.</summary>
    public enum Key
    {
        /// <summary>
        /// Only this number is written out and the rest count on from it, so a key inserted in the
        /// middle would shift the stored numbers after it; add new ones at the end.
        /// </summary>
        Vanilla = 1,
        Mint,
        Chocolate,
        Banana,
        GreenTea,
        Strawberry,
    }

    /// <param name="Picture">Shows it in the shop.</param>
    /// <param name="UnlockLevel">The player's level that brings it.</param>
    public readonly record struct Value(
        Key Key,
        Language.Id Name,
        Swirl Swirl,
        FlavorPicture Picture,
        int Price,
        int UnlockLevel,
        PaymentMethod PaymentMethod = PaymentMethod.Coin)
    {
        /// <summary>
        /// Swirl is null in a default Value, which no constructor has filled; the colour is then
        /// the default, fully transparent one.
        /// </summary>
        public SKColor Color => Swirl?.Color ?? default;

        /// <summary>An icon: a swirl of the cream with its fruit or leaf.</summary>
        public Action<Pen> OrderThumb { get; } = Swirl.Sign;
    }
}
