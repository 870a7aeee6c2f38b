using Engine;

namespace Brambleway;

/// <summary>The sizes on the cards for one kind of goods.</summary>
/// <param name="Picture">The height of the picture in an upright window.</param>
/// <param name="InLandscape">
/// Its height in landscape. Left out, it follows from the width of the card; it is given where cards of different width are level, or a
/// column has to end with another.
/// </param>
public sealed record CardStyle(float Picture, float? InLandscape = null)
{
    /// <summary>Of a page in landscape.</summary>
    private const float UsualPage = 1800;

    /// <summary>On a high page, a picture may be so many times higher than on another one in landscape.</summary>
    private const float MostGrowthOnHighPage = 1.4f;

    /// <summary>Height by width, which leaves little room beside the goods.</summary>
    private const float Shape = .64f;

    /// <summary>What a card saves in an upright window if it has no line with facts below the name.</summary>
    private const float LineOfFacts = 52;

    /// <summary>Instead of <see cref="InLandscape"/> in a window that is low enough for three columns.</summary>
    public float? InLowWindow { get; init; }

    /// <summary>How much higher the picture may be in landscape than in a phone.</summary>
    public float MostGrowth { get; init; } = 1.08f;

    /// <summary>On a <see cref="WideCard"/>: the words have only the room that they need. Otherwise, both are equally wide.</summary>
    public bool HasLargePicture { get; init; }

    /// <summary>On a <see cref="WideCard"/>: the picture has three fifths of it in landscape, or what short words leave of a narrow card.</summary>
    public bool HasWidePicture { get; init; }

    /// <summary>How wide a card is on which each name fits on one line.</summary>
    public float OneLineFrom { get; init; } = 460;

    public float NameMargin { get; init; } = 10;

    /// <summary>Whether two lines of a name keep more distance in landscape, where facts hang down to them.</summary>
    public bool HasSpaciousName { get; init; }

    /// <summary>For cards with remarks of different length in a row: all have pictures of one height, so their names line up.</summary>
    public bool LinesUp { get; init; }

    /// <summary>
    /// Whether the facts are in the lower corners of the picture, also in an upright window, which leaves a low card a higher picture. The
    /// goods stand between them.
    /// </summary>
    public bool HasFactsInCorners { get; init; }

    /// <param name="page">The height of the screen.</param>
    /// <param name="width">That of the picture.</param>
    public float PictureHeight(View view, float page, float width)
    {
        if (!view.IsLandscape)
            return HasFactsInCorners ? Picture + LineOfFacts : Picture;
        if (Spread.IsLow(view) && InLowWindow is { } low)
            return low;
        return InLandscape
            ?? Math.Clamp(width * Shape, Picture, Picture * MostGrowth * Math.Clamp(page / UsualPage, 1, MostGrowthOnHighPage));
    }
}
