using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// Holds the buttons of a <see cref="ShopCard"/>. In landscape they are narrower than the card, or rows of them would outshine the goods.
/// </summary>
public sealed class ButtonPlace : Layers
{
    private const float MostWidth = 260;
    private const float LargeWidth = 380;

    /// <summary>Of the card's width, unless the words need more.</summary>
    private const float MostShare = .84f;

    /// <summary>On a narrower card some words need the whole width, so that all buttons take it.</summary>
    private const float NarrowCard = 240;

    public ButtonPlace()
        : base("Buttons")
    {
        Wide = false;
        Height = ShopCard.ButtonHeight;
    }

    /// <summary>Also in an upright window, on a card as wide as the page.</summary>
    public bool IsNarrow { get; set; }

    /// <summary>On the card that leads its page, the button is as wide in landscape as elsewhere.</summary>
    public bool IsLarge { get; set; }

    protected override Vector2 Measure(float room)
    {
        var isLandscape = Scene!.Stage.View.IsLandscape;
        var usual = MathF.Min(isLandscape && !IsLarge ? MostWidth : LargeWidth, room < NarrowCard ? room : room * MostShare);
        var width = MathF.Max(usual, base.Measure(room).X);
        return new(IsNarrow || isLandscape ? MathF.Min(room, width) : room, ShopCard.ButtonHeight);
    }
}
