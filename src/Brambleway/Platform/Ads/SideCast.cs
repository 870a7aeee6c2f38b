using Engine;

namespace Brambleway;

/// <summary>Holds what stands beside the scene of a commercial, and shows it in a window wider than a phone.</summary>
public sealed class SideCast : Element
{
    public SideCast(params Element[] parts)
        : base("Sides")
    {
        (Width, Height) = (0, 0);
        Children = parts;
    }

    protected override void Draw(Painter painter)
    {
        if (!Scene!.Stage.View.IsWiderThanPhone)
            painter.Opacity = 0;
    }
}
