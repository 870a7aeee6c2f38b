using Art;
using Vesk.Localize;
using Skin = Brambleway.IceCreamStand.Skin;

namespace Brambleway;

/// <summary>The skins of the stand.</summary>
public sealed class IceCreamStandSkinScriptableDictionary()
    : ScriptableDictionary<Skin, IceCreamStandSkinScriptableDictionary.Value>(Rows, row => row.Id)
{
    private static readonly Value[] Rows =
    [
        new(Skin.Green,  Language.Id.GreenIceCreamStand,  Stands.Green,  StandCorner.Morning,   Price: 0,    UnlockLevel: 1),
        new(Skin.Blue,   Language.Id.BlueIceCreamStand,   Stands.Blue,   StandCorner.Noon,      Price: 1200, UnlockLevel: 4),
        new(Skin.Pink,   Language.Id.PinkIceCreamStand,   Stands.Pink,   StandCorner.Afternoon, Price: 3500, UnlockLevel: 8),
        new(Skin.Purple, Language.Id.PurpleIceCreamStand, Stands.Purple, StandCorner.Evening,   Price: 7000, UnlockLevel: 10),
    ];

    /// <param name="Corner">Where the shop shows it.</param>
    /// <param name="UnlockLevel">The player's level that brings it.</param>
    public readonly record struct Value(
        Skin Id,
        Language.Id Name,
        Item Drawing,
        StandCorner Corner,
        int Price,
        int UnlockLevel,
        PaymentMethod PaymentMethod = PaymentMethod.Coin)
    {
        /// <summary>Names the drawing in the sprite cache.</summary>
        public string Key => $"Stands/{Id}";
    }
}
