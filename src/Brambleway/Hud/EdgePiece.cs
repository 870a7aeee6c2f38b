using Engine;

namespace Brambleway;

/// <summary>A part of the HUD that slides sideways off the screen. Positions are measured from the middle of the screen.</summary>
public abstract class EdgePiece(float shownX, float hiddenX) : HudPiece
{
    protected override void Created()
    {
        Element.AnchoredPosition = Element.AnchoredPosition with { X = hiddenX };
        base.Created();
    }

    protected override Tween Move() => Element.AnchoredXTo(IsShowing ? shownX : hiddenX, MoveSeconds);
}
