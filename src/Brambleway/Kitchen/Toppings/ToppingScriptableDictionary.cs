using Art;
using Vesk.Localize;

namespace Brambleway;

/// <summary>
/// The toppings, in the order of their drawers: three in a row, from the bottom up. What the player owns first is nearest to the ice cream.
/// </summary>
public sealed class ToppingScriptableDictionary()
    : ScriptableDictionary<ToppingScriptableDictionary.Key, ToppingScriptableDictionary.Value>(Rows, row => row.Key)
{
    private static readonly Value[] Rows =
    [
        new(Key.DogSnack,   Language.Id.DogSnack,      ToppingPiece.DogSnack,   null,                        0, 0, 0, 0, Price: 0,    UnlockLevel: 0),
        new(Key.Sprinkles,  Language.Id.Sprinkles,     ToppingPiece.Sprinkles,  null,                        3, 5, 4, 8, Price: 0,    UnlockLevel: 1),
        new(Key.Catnip,     Language.Id.Catnip,        ToppingPiece.Catnip,     null,                        0, 0, 0, 0, Price: 0,    UnlockLevel: 0),
        new(Key.Chocolate,  Language.Id.ChocolateChip, ToppingPiece.Chocolate,  ToppingPicture.Chocolate,    2, 3, 3, 5, Price: 100,  UnlockLevel: 2),
        new(Key.Cherries,   Language.Id.Cherries,      ToppingPiece.Cherry,     ToppingPicture.Cherries,     1, 2, 1, 3, Price: 150,  UnlockLevel: 2),
        new(Key.WaferStick, Language.Id.WaferStick,    ToppingPiece.WaferStick, ToppingPicture.WaferSticks,  1, 2, 1, 3, Price: 400,  UnlockLevel: 5),
        new(Key.Strawberry, Language.Id.Strawberries,  ToppingPiece.Strawberry, ToppingPicture.Strawberries, 1, 2, 2, 4, Price: 700,  UnlockLevel: 7),
        new(Key.Pretzel,    Language.Id.Pretzel,       ToppingPiece.Pretzel,    ToppingPicture.Pretzels,     1, 2, 1, 3, Price: 1000, UnlockLevel: 9),
        new(Key.GummyBear,  Language.Id.GummyBear,     ToppingPiece.GummyBear,  ToppingPicture.GummyBears,   2, 3, 2, 5, Price: 1400, UnlockLevel: 11),
    ];

    /// <summary>The numbers are stored.</summary>
    public enum Key
    {
        Sprinkles = 1,
        Chocolate,
        Cherries,
        DogSnack,
        Catnip,
        WaferStick,
        Pretzel,
        GummyBear,
        Strawberry,
    }

    /// <param name="Picture">Shows it in the shop. Null if it isn't sold.</param>
    /// <param name="UnlockLevel">The player's level that brings it. 0 if none does.</param>
    public readonly record struct Value(
        Key Key,
        Language.Id Name,
        ToppingPiece Piece,
        ToppingPicture? Picture,
        int MinAddAmount,
        int MaxAddAmount,
        int MinAddAmountPro,
        int MaxAddAmountPro,
        int Price,
        int UnlockLevel,
        PaymentMethod PaymentMethod = PaymentMethod.Coin)
    {
        /// <summary>A sign of the topping.</summary>
        public Action<Pen> OrderThumb { get; } = Piece.Sign;

        /// <summary>Both bounds are included.</summary>
        public int GetRandomAddAmount(Random random, bool isPro) =>
            isPro ? random.Next(MinAddAmountPro, MaxAddAmountPro + 1) : random.Next(MinAddAmount, MaxAddAmount + 1);
    }
}
