using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>Colours by meaning. Screens name these, never a colour of their own.</summary>
public static class Theme
{
    public static readonly SKColor Text = Tone.Ink;
    public static readonly SKColor Hint = Tone.Hex("74554A");
    public static readonly SKColor Paper = Tone.Hex("FFFBF2");
    public static readonly SKColor Page = Tone.Hex("FFF1DA");
    public static readonly SKColor Hollow = Tone.Hex("F7E2C6");
    public static readonly SKColor Lawn = Tone.Hex("D5ECBB");

    /// <summary>The page colour during the winter event.</summary>
    public static readonly SKColor Frost = Tone.Hex("E4F1FD");

    /// <summary>The board of a special offer.</summary>
    public static readonly SKColor Sunny = Tone.Hex("FFE08A");

    /// <summary>
    /// Laid over a page or a room behind a dialog, or around what a tutorial points at. Warm, so that cream panels stay cream.
    /// </summary>
    public static readonly SKColor Veil = Tone.Hex("5A3630").Opacity(.35f);

    /// <summary>The same behind a dialog over a page full of words.</summary>
    public static readonly SKColor PageVeil = Veil.Opacity(.5f);

    /// <summary>The same outdoors, like dusk: the brown one would turn grass to khaki and snow to grey.</summary>
    public static readonly SKColor ParkVeil = Tone.Hex("443E55").Opacity(.37f);

    /// <summary>
    /// Hides the world behind a celebration: golden light in the middle, apricot at the edges of the window.
    /// </summary>
    public static readonly SKColor[] Afterglow =
    [
        Tone.Hex("FFF0C4"), Tone.Hex("FFDD9E"), Tone.Hex("FCC584"), Tone.Hex("F0A56C"),
    ];

    /// <summary>The same over snow: rosy light, and blue dusk at the edges.</summary>
    public static readonly SKColor[] WinterAfterglow =
    [
        Tone.Hex("FFF3E6"), Tone.Hex("FAD3DC"), Tone.Hex("CDB5E4"), Tone.Hex("8E98D4"),
    ];

    /// <summary>The same as a clear sky.</summary>
    public static readonly SKColor[] Morning =
    [
        Tone.Hex("FFF9E2"), Tone.Hex("E3F5F3"), Tone.Hex("B4E1F6"), Tone.Hex("86C9F0"),
    ];

    /// <summary>Silhouettes of what the player doesn't know yet.</summary>
    public static readonly SKColor Dusk = Tone.Hex("B39C90");

    /// <summary>The ink in which locked things for the park are drawn.</summary>
    public static readonly SKColor Shape = Tone.Hex("A48ED0");

    /// <summary>Confirms; with a currency icon, it is a purchase.</summary>
    public static readonly SKColor Pay = Tone.Hex("74C24E");

    /// <summary>Text about something gained, on a pale ground.</summary>
    public static readonly SKColor Gain = Tone.Hex("47702E");

    /// <summary>Golden: gifts, and what the player may take.</summary>
    public static readonly SKColor Free = Tone.Hex("FFB43C");

    /// <summary>An advertisement, or a price in money outside the shop: never brighter than what the game itself gives or sells.</summary>
    public static readonly SKColor Extra = Hollow;

    /// <summary>Closes, declines or removes.</summary>
    public static readonly SKColor Close = Tone.Hex("F9766C");

    /// <summary>Goes somewhere.</summary>
    public static readonly SKColor Go = Tone.Hex("5DB9EA");

    public static readonly SKColor News = Tone.Red;

    /// <summary>Red and rose under pale words without a rim.</summary>
    public static readonly SKColor NewsPlate = Tone.Hex("BC353B");
    public static readonly SKColor LovePlate = Tone.Hex("B04A68");

    public static readonly SKColor Love = Tone.Rose;
    public static readonly SKColor Off = Tone.Hex("E2D5C6");

    /// <summary>Buttons whose price is too high.</summary>
    public static readonly SKColor Unaffordable = Off.Mix(Paper, .6f);
    public static readonly SKColor HighPrice = Tone.Hex("96483C");

    /// <summary>The chip that names the level at which something opens.</summary>
    public static readonly SKColor LevelChip = Tone.Hex("FFEDC3");

    public static readonly SKColor Normal = Tone.Hex("7FD0B2");
    public static readonly SKColor Rare = Tone.Hex("6FB6F0");
    public static readonly SKColor Unique = Tone.Hex("B596EE");
}
