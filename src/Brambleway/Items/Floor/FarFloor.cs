using Engine;

namespace Brambleway;

/// <summary>
/// The pictures of a yard's floor for views from afar: a full park has more than 8,000 tiles, of which each picture shows all of a yard.
/// </summary>
/// <param name="paint">Makes the sprite of the present tiles, at a scale.</param>
public sealed class FarFloor(SpriteCache spriteCache, Func<float, Sprite> paint)
{
    /// <summary>Fine enough for the nearest far view, for one of many yards, and for one of all 49.</summary>
    private static readonly float[] Scales = [.35f, .175f, .0875f];

    /// <summary>The largest enlargement that is not noticeable.</summary>
    private const float MaxStretch = 1.15f;

    /// <summary>Frames to wait before requesting a better picture, so that a passing camera requests none.</summary>
    private const int BetterPictureDelayFrames = 60;

    /// <summary>One for each of the scales.</summary>
    private readonly Sprite?[] pictures = new Sprite?[Scales.Length];

    /// <summary>The scale that the view needs, and for how long it has.</summary>
    private int level;
    private int levelFrames;

    /// <summary>The finest picture that is painted.</summary>
    public Sprite? Painted => Array.Find(pictures, static picture => picture is { IsPainted: true });

    /// <summary>The picture that suits the view, or another one until it is painted.</summary>
    public Sprite? PictureFor(Painter painter)
    {
        var needed = painter.Space.M11 * ItemLook.Unit / MaxStretch;
        var before = level;
        for (level = Scales.Length - 1; level > 0 && Scales[level] < needed; level--)
        {
        }
        levelFrames = level == before ? levelFrames + 1 : 0;
        if (pictures[level] is { IsPainted: true } best)
            return best;

        // The finest is never the first: it takes longest to paint.
        var other = Array.FindLast(pictures, static picture => picture is { IsPainted: true });
        if (other == null || levelFrames > BetterPictureDelayFrames)
        {
            var wanted = other == null ? Math.Max(level, 1) : level;
            spriteCache.Request(pictures[wanted] ??= paint(Scales[wanted]));
        }
        return other;
    }

    /// <summary>To be called when the tiles have changed.</summary>
    public void Forget()
    {
        foreach (var picture in pictures)
        {
            if (picture != null)
                spriteCache.Forget(picture);
        }
        Array.Clear(pictures);
    }
}
