namespace Engine;

/// <summary>Decides at which scale a sprite is painted, and when it has to be painted anew.</summary>
internal sealed class PaintingScale
{
    /// <summary>A sprite is repainted when the required resolution differs by this factor.</summary>
    private const float Tolerance = 1.3f;

    /// <summary>What <see cref="WorldPixels"/> was when the current generation began.</summary>
    private float generationPixels = 80;

    /// <summary>
    /// Counts how often the window has changed its size so much that the world is painted anew. A shared page of the world holds pictures of
    /// one generation: if the next one filled it up, it could never be freed.
    /// </summary>
    private int generation;

    /// <summary>Window pixels per design unit; set by the canvases.</summary>
    public float Interface { get; set; } = 1;

    /// <summary>Window pixels per world unit, when fully zoomed in.</summary>
    public float WorldPixels
    {
        private get;
        set
        {
            field = value;
            if (IsSimilar(generationPixels, value))
                return;
            generationPixels = value;
            generation++;
        }
    } = 80;

    /// <inheritdoc cref="SpriteCache.IsPrewarming"/>
    public bool IsPrewarming { get; set; }

    /// <summary>
    /// Whether it has to be painted when it is next needed. That is also so if the resolution is right, but the shared page belongs to an
    /// earlier generation: a far view that is drawn from two pages takes many more calls.
    /// </summary>
    public bool IsOutdated(Sprite sprite) =>
        !IsSimilar(sprite.Scale, Wanted(sprite))
        || (sprite.Page?.Album != null && sprite.Generation != GenerationOf(sprite));

    public int GenerationOf(Sprite sprite) => sprite.Layer == Layer.World ? generation : 0;

    /// <summary>A packed picture that is fine enough is not painted again.</summary>
    public float ToPaint(Sprite sprite)
    {
        var wanted = Wanted(sprite);
        return IsSimilar(sprite.PackedScale, wanted) ? sprite.PackedScale : wanted;
    }

    private float Wanted(Sprite sprite) => sprite switch
    {
        { Layer: Layer.World } => MathF.Min(WorldPixels * sprite.Unit * sprite.Share, sprite.Finest),

        // To be seen at once, though only blurred: it was painted ahead for a window of another size.
        { IsPainted: false, HasFailed: false, PackedScale: > 0 } when !IsPrewarming => sprite.PackedScale,
        _ => MathF.Min(Interface, sprite.Finest),
    };

    private static bool IsSimilar(float scale, float wanted) => scale / wanted is < Tolerance and > 1 / Tolerance;
}
