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

    protected PointingHand Finger { get; } = new() { Name = "Finger" };

    /// <param name="side">The corner that the hand comes from; (1, -1) is the lower right.</param>
    public void PlaceHand(Vector2 side, HandPose pose)
    {
        mirror.Scale = side with { Y = -side.Y };
        Finger.Pose = pose;
        SetPressing(IsPressing);
    }

    protected override void SetPressing(bool isPressing)
    {
        base.SetPressing(isPressing);
        Finger.Rotation = (isPressing ? TouchAngle : ReleaseAngle) + Finger.Pose.Turn;
    }

    protected override void Created()
    {
        base.Created();
        mirror.Add(Finger);
        Tip.Add(mirror);
    }
}
