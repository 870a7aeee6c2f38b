using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Arms and forelegs, and how far they bend.</summary>
internal sealed partial class Rig
{
    private bool WearsCollar => costumes.Any(costume => (costume.Neckband ?? costume.Neck) != null);

    private void AddArm(Bone arm)
    {
        var shape = ShapeOf(arm);
        AddLimb(arm, shape, isShaded: arm == Bone.FarArm && posture.IsLevel, ShowsPads(arm));
        foreach (var sleeve in SleevesOf(shape))
            Add(arm, sleeve);
        if (posture.RestsOnElbows)
            WearOnFoot(Skeleton.PawOf(arm));
        else if (posture.IsOnAllFours || !(posture.HasFreeHands || FirstKeyOf(arm).IsLifted))
            WearOnLeg(arm, shape);
    }

    /// <summary>An arm has no line where it joins the body; this one shows where its shoulder stands out.</summary>
    private void AddShoulderLine(Bone arm)
    {
        var shape = ShapeOf(arm);
        Add(arm, $"Shoulder line {shape}", shape.Bounds, pen =>
            pen.Fill(Outline(shape, _ => pen.OutlineWidth() / 2), Fur.LineOf(breed.Fur)));
    }

    /// <summary>
    /// A raised arm is drawn again in front of the head and the prop, without its shoulder. Of a far arm that holds a prop or
    /// starts behind the torso, only the paw lies in front. An arm that hangs at the side stays under the collar.
    /// </summary>
    private void AddForearm(Bone arm)
    {
        var shape = ShapeOf(arm);
        var showsPads = ShowsPads(arm);
        var paw = FirstKeyOf(arm).Paw;
        var keys = arm == Bone.FarArm ? act.Far : act.Near;
        var isHanging = MathF.Abs(paw.X) > 24 && keys.Chunk(2).All(key => key[1] > -34);
        if (isHanging && !posture.IsBehindEdge && !act.HoldsSomething)
            return;
        var isOnlyPaw = arm == Bone.FarArm && (act.HoldsSomething || IsFarArmBehind);
        Add(arm, $"Forearm {shape} {showsPads} {isOnlyPaw} {WearsCollar}", shape.Bounds, pen =>
            WithoutShoulder(pen, shape, isOnlyPaw, () => DrawLimb(pen, shape, isShaded: false, showsPads)));
        foreach (var sleeve in isOnlyPaw ? [] : SleevesOf(shape))
        {
            Add(arm, sleeve with
            {
                Key = $"{sleeve.Key} end",
                Draw = pen => WithoutShoulder(pen, shape, isOnlyPaw: false, () => sleeve.Draw(pen)),
            });
        }
        if (posture.IsBehindEdge && paw.Y > -12)
            WearOnFoot(Skeleton.PawOf(arm));
        else if (!posture.HasFreeHands && paw.Y > -17)
            WearOnLeg(arm, shape);
    }

    /// <summary>Leaves out the shoulder, or everything but the paw.</summary>
    private void WithoutShoulder(Pen pen, LimbShape shape, bool isOnlyPaw, Action draw)
    {
        if (posture.IsBehindEdge)
        {
            pen.Faded(new(0, 8), new(0, 9.5f), shape.Bounds, draw);
            return;
        }
        using var hidden = isOnlyPaw ? Paths.Oval(0, shape.Length, 9 * Girth, 9 * Girth) : ShoulderOf(shape);
        hidden.FillType = isOnlyPaw ? SKPathFillType.InverseWinding : SKPathFillType.Winding;
        pen.Without(hidden, shape.Bounds, draw);
    }

    /// <summary>What a collar or a held thing may cover. The forearm of a folded arm comes back past it.</summary>
    private SKPath ShoulderOf(LimbShape shape)
    {
        var radius = WearsCollar ? 17 : 10 * Girth;
        var shoulder = Paths.Oval(0, 0, radius, radius);
        if (!shape.IsFolded)
            return shoulder;
        using var forearm = Fur.Tube([shape.Bend, shape.Length / 2, 0, shape.Length], 9 * Girth, 9 * Girth);
        return shoulder.Op(forearm, SKPathOp.Difference);
    }

    private (Vector2 Joint, Vector2 Paw, bool IsLifted) FirstKeyOf(Bone arm)
    {
        var (limb, keys) = arm == Bone.FarArm ? (posture.Far, act.Far) : (posture.Near, act.Near);
        return (limb.Joint, keys.PointAt(0, limb.Paw), IsRaised(keys));
    }

    /// <summary>An arm bends as far as its length requires, with the elbow down and outwards.</summary>
    private LimbShape ShapeOf(Bone arm)
    {
        var (joint, paw, isLifted) = FirstKeyOf(arm);
        var length = skeleton.LengthOf(arm);
        if (!isLifted && !posture.HasFreeHands && !posture.RestsOnElbows)
            return new(Form.Foreleg, length, 0);
        var isLined = posture.IsBehindEdge ? joint.Y > -13 : arm == Bone.FarArm && IsFarArmBehind;
        var way = paw - joint;
        var outwards = posture.IsLevel ? 1 : MathF.Sign(joint.X);
        var side = outwards * way.Y * (posture.IsLevel ? .6f : 1) - way.X > 0 ? 1 : -1;
        var slack = MathF.Sqrt(MathF.Max(0, posture.ArmLength * posture.ArmLength - length * length)) / 2;
        var bend = MathF.Round(Math.Clamp(slack, posture.ArmLength == 0 ? 1 : 3, arm == Bone.FarArm ? 8 : 16));
        return new(Form.Arm, length, side * bend, isLined);
    }

    private bool ShowsPads(Bone arm) => act.ShowsPads && FirstKeyOf(arm) is var (joint, paw, _) && paw.Y < joint.Y;
}
