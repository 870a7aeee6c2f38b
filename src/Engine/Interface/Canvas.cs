using System.Numerics;

namespace Engine;

/// <summary>
/// Stretches its element over what a camera shows, so many design units wide, and draws everything below it in the order
/// of the tree.
/// </summary>
public sealed class Canvas(Camera camera, float width) : Renderer
{
    private int version = -1;

    public Camera Camera { get; } = camera;

    public override Area Extent => ((Element)Object).Area;

    protected internal override void Draw(Painter painter) => Draw(Object, painter);

    protected override void Created() => Fit();

    protected override void Updated(float seconds)
    {
        if (version != Stage.View.Version)
            Fit();
    }

    private protected override void BecameEnabled()
    {
        base.BecameEnabled();
        Stage.Input.Add(this);
    }

    private protected override void BecameDisabled()
    {
        base.BecameDisabled();
        Stage.Input.Remove(this);
    }

    private void Fit()
    {
        version = Stage.View.Version;
        var element = (Element)Object;
        var scale = 2 * Camera.Size * Camera.Aspect / width;
        element.Scale = new Vector2(scale);
        element.SizeDelta = new Vector2(width, width / Camera.Aspect);
        element.WorldPosition = Camera.Object.WorldPosition;
    }

    private static void Draw(SceneObject drawn, Painter painter)
    {
        var opacity = painter.Opacity;
        var element = drawn as Element;
        if (element != null)
            painter.Opacity *= element.Opacity;
        if (painter.Opacity > 0)
        {
            var clips = element is { Clips: true };
            if (clips)
            {
                painter.Space = drawn.ToWorld * painter.View;
                painter.BeginClip(element!.Area);
            }
            DrawContent(drawn, painter);
            if (clips)
                painter.EndClip();
        }
        painter.Opacity = opacity;
    }

    private static void DrawContent(SceneObject drawn, Painter painter)
    {
        foreach (var component in drawn.Components)
        {
            if (component is not Renderer { IsEnabled: true } renderer || component is Canvas)
                continue;
            painter.Space = drawn.ToWorld * painter.View;
            renderer.Draw(painter);
        }
        foreach (var child in drawn.Children)
        {
            if (child.IsActive)
                Draw(child, painter);
        }
    }
}
