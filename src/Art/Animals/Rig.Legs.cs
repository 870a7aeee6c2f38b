/*
 * Adds an animal's hind legs in two passes, AddLegsBehind for what lies behind the torso and
 * AddLegsInFront for what lies before it, both steered by posture.Hind. The passes complement each
 * other: a level standing body gets its far leg from the first and its near leg from the second,
 * while dangling legs and soles have parts in both. Limbs go through a LimbShape to AddLimb,
 * whereas haunch, foot and sole are drawn here directly. Clothes are added straight after the limb
 * or foot that they cover. The order of the calls is the order of painting, from back to front.
 */
using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Which hind legs a posture has, and where they lie.</summary>
internal sealed partial class Rig
{
    /// <summary>On an upright body both legs lie behind the torso, so that they don't cut into the belly.</summary>
    private void AddLegsBehind()
    {
        Bone[] legs = posture.IsLevel ? [Bone.FarLeg] : [Bone.FarLeg, Bone.NearLeg];
        foreach (var leg in legs)
        {
            // The first match wins. Legs that can spring up are added whole, but only for the air;
            // on the ground a folded leg is the haunch and foot from AddLegsInFront. The last two
            // branches pass over the near leg, which that method adds.
            if (posture.Hind == HindLegs.Standing)
                AddLeg(leg);
            else if (posture.CanSpringUp)
                AddFor(isInAir: true, () => AddLeg(leg));
            else if (leg == Bone.FarLeg && posture.IsBellyUp)
                AddLooseLeg(leg, 3);
            else if (leg == Bone.FarLeg && posture.Hind is HindLegs.Dangling or HindLegs.Soles)
                AddThigh(leg, 0);
        }
    }

    private void AddLegsInFront()
    {
        switch (posture.Hind)
        {
            case HindLegs.Standing when posture.IsLevel:
                AddLeg(Bone.NearLeg);
                break;
            case HindLegs.Standing when !costumes.Any(costume => costume.CoversHips):
                AddThighLine();
                break;
            case HindLegs.Dangling when posture.IsBellyUp:
                AddLooseLeg(Bone.NearLeg, 4);
                break;
            case HindLegs.Dangling:
                // The near thigh must come between the soles: it covers the far sole and is itself
                // covered by the near one. The far thigh already lies behind the torso.
                AddSole(Bone.FarFoot, -24);
                AddThigh(Bone.NearLeg, 0);
                AddSole(Bone.NearFoot, -14);
                break;
            case HindLegs.Soles:
                AddHaunch();
                AddSole(Bone.FarFoot, -28);
                AddSole(Bone.NearFoot, -20);
                break;
            case HindLegs.Trailing:
                AddLooseLeg(Bone.NearLeg, 3);
                break;
            case HindLegs.Folded:
                AddFor(isInAir: false, AddHaunch);
                AddFor(isInAir: false, () => AddFoot(Bone.NearFoot));
                break;
        }
    }

    private void AddLooseLeg(Bone leg, float bend) => WearOnLeg(leg, AddThigh(leg, bend));

    private LimbShape AddThigh(Bone leg, float bend)
    {
        // The last argument is IsLined: the far leg has its full line from the joint on, the near
        // one only 7 units further down.
        var shape = new LimbShape(Form.LooseLeg, skeleton.LengthOf(leg), bend, leg == Bone.FarLeg);
        AddLimb(leg, shape);
        WearOnThigh(leg, shape);
        return shape;
    }

    private void AddLeg(Bone leg)
    {
        var shape = ShapeOfLeg(leg);
        AddLimb(leg, shape, isShaded: leg == Bone.FarLeg && posture.IsLevel);
        WearOnThigh(leg, shape);
        WearOnLeg(leg, shape);
    }

    /// <summary>On an upright body, the knee of a lifted foot stands out to the front.</summary>
    private LimbShape ShapeOfLeg(Bone leg)
    {
        var length = skeleton.LengthOf(leg);
        if (posture.IsLevel)
            return new(length > 24 ? Form.HindLeg : Form.ShortLeg, length, 0);
        var (limb, keys) = leg == Bone.FarLeg ? (posture.FarLeg, act.FarFoot) : (posture.NearLeg, act.NearFoot);
        // A paw at y = -6 counts as not lifted. At y = -11 the lift is 5 and the bend -4; at y =
        // -16 it is held at -7. Even a resting leg keeps -1, and negative is to the front.
        var lift = -6 - keys.PointAt(0, limb.Paw).Y;
        return new(Form.ShortLeg, length, -MathF.Round(Math.Clamp(lift * .8f, 1, 7)), IsLined: true);
    }

    /// <summary>The front line of the near leg runs on into the body and fades.</summary>
    private void AddThighLine()
    {
        var shape = ShapeOfLeg(Bone.NearLeg);
        Add(Bone.NearLeg, $"Thigh line {shape}", shape.Bounds, pen => pen.Faded(new(0, 3), new(0, 9), shape.Bounds, () =>
        {
            using var leg = Outline(shape, _ => 0);
            // The clip ends at x = -3 and at 60% of the length, which leaves only the upper front
            // line; a leg of 30 keeps it down to y = 18.
            pen.Inside(Paths.Rect(-40, -20, 37, 20 + shape.Length * .6f, 0), () => pen.Outline(leg, breed.Fur));
        }));
    }

    /// <summary>The thigh of a folded leg; its line is open towards the back. A coat around the hips hides it.</summary>
    private void AddHaunch()
    {
        if (costumes.Any(costume => costume.CoversHips))
            return;
        // Plumpness counts for 60%, as in Girth: a Plump of 1.5 gives 1.3, or 1.235 on soles.
        var size = (posture.Hind == HindLegs.Soles ? .95f : 1) * (1 + (breed.Plump - 1) * .6f);
        var joint = posture.Fit(breed, posture.NearLeg.Joint);
        Add(Bone.Body, $"Haunch {posture.Name}", SKRect.Create(joint.X - 20, joint.Y - 20, 40, 40), pen =>
        {
            // Divided by the size because pen.At scales the line up again, so its width stays that
            // of the other outlines.
            var line = pen.OutlineWidth() / 2 / size;
            pen.Flat(Paths.Oval(joint.X - 2 * size, joint.Y - size, 11 * size, 12 * size), breed.Fur, () => DrawPattern(pen), shade: 0);
            pen.At(joint.X, joint.Y, 0, size, () =>
                pen.Fill(Fur.Tube([3, -13, -7, -11.5f, -13, -3, -11, 7, -4, 12], .1f, line, line), Fur.LineOf(breed.Fur)));
        });
    }

    /// <summary>
    /// A side of -1 mirrors the foot, whose toes otherwise point left.
    /// </summary>
    private void AddFoot(Bone foot, int side = 1)
    {
        Add(foot, "Foot", PawBounds, pen =>
        {
            pen.Part(Paths.Blob(-11, 1, -7, -4.6f, 3, -4.4f, 10, 0, 6, 4.4f, -6, 5), PawFur, shade: 0);
            DrawToes(pen, -4.5f, 4.6f, 2.2f);
        }, Matrix3x2.CreateScale(side, 1));
        WearOnFoot(foot);
    }

    private void AddSole(Bone foot, float degrees)
    {
        Add(foot, "Sole", PawBounds, pen =>
        {
            pen.Part(Paths.Mirror(0, -11.5f, 6.4f, -8.6f, 8.4f, -1, 6, 7.4f, 0, 9.6f), PawFur, shade: 2);
            DrawPads(pen, 7.4f);
        }, Skeleton.Place(default, degrees));
        WearOnFoot(foot);
    }
}
