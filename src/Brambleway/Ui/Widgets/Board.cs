using Engine;

namespace Brambleway;

/// <summary>A column on a surface of its own. Children that float may lie on its corners.</summary>
public abstract class Board : Column
{
    private readonly Surface surface;

    protected Board(string name)
        : base(name) => surface = new(this);

    protected void Wear(string look, PaintSurface paint) => surface.Wear(look, paint);

    protected override void Draw(Painter painter) => surface.Draw(painter);
}
