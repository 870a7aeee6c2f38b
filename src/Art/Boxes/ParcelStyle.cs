using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The colours and prints of one kind of parcel.</summary>
public sealed record ParcelStyle(
    string Name, SKColor Paper, SKColor Tape, SKColor Tissue, Action<Pen, SKColor> Motif, Action<Pen> Emblem)
{
    public static readonly ParcelStyle
        Normal = new(nameof(Normal), Hex("EDBB80"), Coral, Mint, Motifs.Leaf, Icons.Chair),
        Rare = new(nameof(Rare), Hex("7DC0F4"), Sun, Cream, Motifs.Star, Icons.Star) { BowSize = 2.6f },
        Unique = new(nameof(Unique), Hex("B596EE"), Hex("FFC23F"), Pink, Motifs.Moon, Icons.Crown) { BowSize = 4 },
        Special = new(nameof(Special), Hex("FFB0C4"), Hex("5FC9A8"), Cream, Motifs.Heart, Icons.Paw),
        Christmas = new(nameof(Christmas), Hex("EE6560"), Pine, White, Motifs.Snowflake, Currency.Candy);

    /// <summary>The scale of the bow that the parcel wears on the shelf; 0 for none.</summary>
    public float BowSize { get; init; }
}
