using Engine;

namespace Brambleway;

/// <summary>A column on a surface of its own. Children that float may lie on its corners.</summary>
public abstract class Board : Column
{
    private readonly Surface surface;

    protected Board(string name)
        : base(name) => surface = new(this);

    public bool HasPicture => surface.HasPicture;

    /// <summary>What its surface fills.</summary>
    protected virtual Area SurfaceArea => Area;

    protected void SetSurface(string look, PaintSurface paint) => surface.Set(look, paint);

    /// <summary>
    /// For a speech bubble, which comes with other words each time: it appears once it is painted in its size, and not stretched before.
    /// </summary>
    protected void ClearSurfaceWhenShown() => Add(new SurfaceClearing(surface));

    protected override void Draw(Painter painter) => surface.Draw(painter, SurfaceArea);

    private sealed class SurfaceClearing(Surface surface) : Component
    {
        protected override void Enabled() => surface.Clear();
    }
}
