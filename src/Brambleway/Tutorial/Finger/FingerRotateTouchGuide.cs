using Brambleway;
using Engine;

namespace Vesk.Tutorial;

/// <summary>A guide with a hand that tilts while it presses. Near an edge the hand is mirrored to stay on the screen.</summary>
public class FingerRotateTouchGuide : TouchGuide
{
    private const float TouchAngle = 21;
    private const float ReleaseAngle = 11;

    private readonly Element mirror = new("Mirror") { Width = 0, Height = 0 };

    protected PointingHand Finger { get; } = new() { Name = "Finger", Rotation = ReleaseAngle };

    /// <summary>The hand reaches down from the top instead of up from below.</summary>
    protected bool IsFromAbove => mirror.Scale.Y < 0;

    protected Element Screen => (Element)Canvas.Over(Object)!.Object;

    protected override void SetPressing(bool isPressing)
    {
        base.SetPressing(isPressing);
        Finger.Rotation = isPressing ? TouchAngle : ReleaseAngle;
    }

    protected override void Created()
    {
        base.Created();
        mirror.Add(Finger);
        Tip.Add(mirror);
    }

    protected override void LateUpdated(float seconds)
    {
        if (!IsShowing)
            return;
        var (screen, point) = (Screen.Area, Screen.FromWorld(Guide.WorldPosition));
        mirror.Scale = new(screen.Right - point.X < PointingHand.Reach * .75f ? -1 : 1, point.Y - screen.Bottom < PointingHand.Reach ? -1 : 1);
    }
}
