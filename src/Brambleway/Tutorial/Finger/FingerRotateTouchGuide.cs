using System.Numerics;
using Brambleway;
using Engine;

namespace Vesk.Tutorial;

/// <summary>A guide with a hand that tilts while it presses.</summary>
public class FingerRotateTouchGuide : TouchGuide
{
    private const float TouchAngle = 21;
    private const float ReleaseAngle = 11;

    private readonly Element mirror = new("Mirror") { Width = 0, Height = 0 };

    /// <summary>The corner that the hand comes from; (1, -1) is the lower right.</summary>
    public Vector2 HandSide
    {
        set => mirror.Scale = value with { Y = -value.Y };
    }

    protected PointingHand Finger { get; } = new()
    {
        Name = "Finger",
        Rotation = ReleaseAngle,
        AnchoredPosition = new(PointingHand.Distance, -PointingHand.Distance),
    };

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
}
