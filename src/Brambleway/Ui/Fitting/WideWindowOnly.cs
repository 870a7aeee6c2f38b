using Engine;

namespace Brambleway;

/// <summary>Holds what stands beside a scene, and shows it in a window wider than a phone.</summary>
public sealed class WideWindowOnly : Layers
{
    public WideWindowOnly(params Element[] parts)
        : base("Sides") => Children = parts;

    protected override void Draw(Painter painter)
    {
        if (!Scene!.Stage.View.IsWiderThanPhone)
            painter.Opacity = 0;
    }
}
