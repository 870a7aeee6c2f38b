using System.Numerics;
using Engine;

namespace Vesk.UI;

/// <summary>Animates the scale of a target, usually its own object, on each click of its button.</summary>
public sealed class GOButtonScaleAnimation(Vector2 to, float duration, Ease curve, SceneObject? target = null) : Component
{
    public Vector2 To { get; set; } = to;

    protected override void Created() =>
        Object.Get<GOButton>().OnClick += _ => (target ?? Object).ScaleTo(To, duration).By(curve);
}
