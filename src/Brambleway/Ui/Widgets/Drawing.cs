using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>An element that is nothing but a drawing, of the given size or as large as its parent.</summary>
public class Drawing : Layers
{
    private readonly Surface surface;

    /// <summary>The look is the cache key: it must name everything that changes the drawing, except its size.</summary>
    public Drawing(string look, PaintSurface paint)
        : base(look.Split(' ')[0])
    {
        surface = new(this);
        surface.Set(look, paint);
    }

    public Drawing(string look, float width, float height, PaintSurface paint)
        : this(look, paint) => (Width, Height) = (width, height);

    /// <summary>Scenery, whose old picture is cut instead of stretched while a new size is painted.</summary>
    public bool IsScenery { init => surface.CutAround = value ? new(.5f) : null; }

    /// <inheritdoc cref="Surface.CutAround"/>
    public Vector2 CutAround { init => surface.CutAround = value; }

    /// <inheritdoc cref="Surface.StretchesEdges"/>
    public bool StretchesEdges { init => surface.StretchesEdges = value; }

    /// <inheritdoc cref="Surface.HasPicture"/>
    public bool HasPicture => surface.HasPicture;

    protected void Change(string look, PaintSurface paint) => surface.Set(look, paint);

    protected override void Draw(Painter painter) => surface.Draw(painter);

    protected override Vector2 Measure(float room) => default;
}
