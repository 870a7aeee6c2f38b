using Engine;

namespace Brambleway;

/// <summary>The wallpaper at the edges of a window so wide or so high that the park does not fill it.</summary>
public sealed class WindowEdges : Layers
{
    public WindowEdges()
        : base(nameof(WindowEdges)) => IsTouchable = false;

    protected override bool CoversSurround => true;

    protected override void Draw(Painter painter)
    {
        var stage = Scene!.Stage;
        stage.Surround.Draw(painter.Canvas, stage.View);
    }
}
