using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>A red dot on the upper right corner of the element that it is given to.</summary>
public sealed class BramblewayNotificationDot : NotificationDot
{
    /// <summary>How far it reaches beyond the corner. More for a plate whose words end near it.</summary>
    public float Overhang { init => Dot.Pin = new(1, 1, value, value); }

    protected override Element Dot { get; } = new Badge(-1) { Pin = new(1, 1, 8, 8), Floats = true };

    protected override void PlayShowAnim() => Dot.Active = true;

    protected override void PlayHideAnim() => Dot.Active = false;

    protected override void Created()
    {
        if (Object is IconButton)
            Dot.Pin = new(1, 1, -14, -2);
        Object.Add(Dot);
        base.Created();
    }
}
