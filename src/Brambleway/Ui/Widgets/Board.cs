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

    protected override void Draw(Painter painter) => surface.Draw(painter, SurfaceArea);
}
