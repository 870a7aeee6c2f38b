using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Arms, legs and paws. A limb is drawn from its joint at (0, 0) down to its paw; its front is on the left.</summary>
internal sealed partial class Rig
{
    private static readonly SKRect PawBounds = new(-24, -24, 24, 24);

    private static readonly float[] ArmRadii = [8, 7.5f, 6.8f, 6, 5.5f];

    private enum Form { Arm, Foreleg, HindLeg, ShortLeg, LooseLeg }

    private SKColor PawFur => breed.Socks ?? breed.Fur;

    /// <summary>The thickness of the limbs.</summary>
    private float Girth => (breed.Snout == Snout.Nibbler ? .84f : 1) * (1 + (breed.Plump - 1) * .6f);

    private void AddLimb(Bone limb, LimbShape shape, bool isShaded = false, bool showsPads = false) =>
        Add(limb, $"Limb {shape} {isShaded} {showsPads} {posture.IsOnHindLegs}", shape.Bounds, pen =>
            DrawLimb(pen, shape, isShaded, showsPads));

    /// <summary>The outline starts at the joint as a hairline, so that the limb grows out of the body.</summary>
    private void DrawLimb(Pen pen, LimbShape shape, bool isShaded, bool showsPads)
    {
        var line = pen.OutlineWidth();
        using var paw = PawOf(shape.Form);
        paw.Transform(SKMatrix.CreateRotationDegrees(shape.PawTurn).PostConcat(SKMatrix.CreateTranslation(0, shape.Length)));
        using var fur = Outline(shape, _ => -line / 2).With(paw);
        var start = shape.IsLined ? -7 : 0;
        using var ink = Outline(shape, share => line * (Math.Clamp((share * shape.Length - start) / 7, 0, 1) * 1.5f - 1));
        pen.Fill(ink, Fur.LineOf(breed.Fur));
        pen.Outline(paw, breed.Fur, 2);
        pen.Flat(fur, breed.Fur, () => DrawLimbMarks(pen, shape, isShaded), shade: 0);
        if (breed.Socks is { } socks)
            pen.Line(paw, socks, .4f);
        pen.At(0, shape.Length, shape.PawTurn, 1, () => DrawPaw(pen, shape.Form, showsPads));
    }

    private void DrawLimbMarks(Pen pen, LimbShape shape, bool isShaded)
    {
        for (var i = 0; breed.Rings && breed.Socks == null && shape.Form != Form.ShortLeg && i < 2; i++)
        {
            var y = shape.Length * .55f - i * 7;
            pen.Stroke(breed.Mark, 2.8f, shape.Bend + 14, y - 2, shape.Bend + 5, y + 1, shape.Bend - 1, y + 1);
        }
        var isPlain = shape.Form is Form.Arm or Form.Foreleg || posture.IsOnHindLegs;
        if (!isPlain && breed.Pattern != BodyMarks.Saddle && breed.Pattern != BodyMarks.Patches)
            pen.At(-14, 4, 0, .8f, () => breed.Pattern?.Invoke(pen, breed));
        if (shape.Form is Form.Arm or Form.Foreleg && breed.Pattern == BodyMarks.Rosettes)
            BodyMarks.Dots(pen, breed.Mark, (3, 0, 3.2f), (-4, 6, 2.6f));
        pen.Fill(Paths.Fluffy(Paths.Oval(0, shape.Length + 1, 14, 10), 7, .2f), PawFur);
        if (isShaded)
            pen.Shadow(Paths.Rect(-40, -20, 80, 100, 0));
    }

    private void DrawPaw(Pen pen, Form form, bool showsPads)
    {
        if (breed.Coat == Coat.Curly && form is (Form.Foreleg or Form.HindLeg))
            pen.Part(Paths.Fluffy(Paths.Oval(0, -7, 8 * Girth, 4.4f), 7, .36f), breed.Fur, shade: 1.5f);
        if (form == Form.LooseLeg)
            pen.At(0, 1.5f, 180, Girth, () => DrawPads(pen, 7));
        else if (showsPads)
            pen.At(0, 0, 180, Girth, () => DrawPads(pen, 6.6f));
        else if (form == Form.Arm)
            DrawToes(pen, 0, 7 * Girth, 2.6f * Girth);
        else
            DrawToes(pen, -3.6f * Girth, 5.2f * Girth, 2.2f * Girth);
    }

    private SKPath PawOf(Form form)
    {
        var paw = form switch
        {
            Form.Arm => Paths.Oval(0, 0, 6.7f, 6.6f),
            Form.LooseLeg => Paths.Oval(0, 1, 7.8f, 8.6f),
            Form.ShortLeg => Paths.Blob(-11.5f, 1.5f, -8, -4, 1, -5.5f, 6.6f, -1, 5.4f, 4.2f, -2, 5.4f, -8.6f, 5),
            _ => Paths.Blob(-9.6f, 1.5f, -6.5f, -3.6f, 1, -5, 5.6f, -1, 4.6f, 4, -1, 5.2f, -7, 4.8f),
        };
        paw.Transform(SKMatrix.CreateScale(Girth, Girth));
        return paw;
    }

    /// <summary>The margin, by the share of the way from joint to paw, is added to the limb's radius.</summary>
    private SKPath Outline(LimbShape shape, Func<float, float> margin)
    {
        var length = shape.Length;
        var bend = shape.Bend;

        // The limbs of a plump body are thicker, but their thighs must not stand out of its rump.
        var hip = 1 / MathF.Max(1, Girth);
        (float[] Curve, float[] Radii) limb = shape.Form switch
        {
            Form.Arm => (Bent(length, bend), ArmRadii),
            Form.Foreleg => ([1, 0, 1.6f, length * .4f, 0, length - 2], [9.4f, 8.2f, 6.7f, 5.9f, 5.9f]),
            Form.HindLeg => ([0, 0, -2, length * .34f, 3.4f, length * .7f, 0, length - 2], [13.5f * hip, 12.6f * hip, 9, 6, 5.8f]),
            Form.ShortLeg => (Bent(length - 2, bend), [10.5f, 10, 8.8f, 7.4f, 6.6f]),
            _ => (Bent(length, bend), [13.5f * hip, 13 * hip, 10.8f, 8.2f, 7.4f]),
        };
        float RadiusAt(float share) => Fur.Along(limb.Radii, share) * Girth + margin(share);
        return shape.IsFolded ? Folded(new(bend, length / 2), new(0, length), RadiusAt) : Fur.Tube(limb.Curve, RadiusAt);
    }

    /// <summary>Two straight parts of equal length with one contour, which is round at the elbow and smooth in its crook.</summary>
    private static SKPath Folded(Vector2 elbow, Vector2 paw, Func<float, float> radiusAt)
    {
        var half = elbow.Length();
        var side = MathF.Sign(elbow.X);
        var (upper, fore) = (elbow / half, (paw - elbow) / half);
        var (upperOut, foreOut) = (new Vector2(upper.Y, -upper.X) * side, new Vector2(fore.Y, -fore.X) * side);
        var start = radiusAt(0);
        var middle = radiusAt(.5f);
        var end = radiusAt(1);
        var crook = MathF.Min(middle / upper.Y, half * .8f / MathF.Abs(upper.X));
        Vector2[] contour =
        [
            upper * -start, (upperOut - upper) * start * .7f, upperOut * start, elbow / 2 + upperOut * radiusAt(.25f),
            elbow + upperOut * middle, elbow + new Vector2(side * middle, 0), elbow + foreOut * middle,
            (elbow + paw) / 2 + foreOut * radiusAt(.75f), paw + foreOut * end, paw + (foreOut + fore) * end * .7f, paw + fore * end,
            paw + (fore - foreOut) * end * .7f, paw - foreOut * end, elbow - new Vector2(side * crook, 0), upperOut * -start,
            (upperOut + upper) * start * -.7f,
        ];
        return Paths.Blob([.. contour.SelectMany(point => new[] { point.X, point.Y })]);
    }

    /// <summary>Draws a sleeve, which is 30 long and goes round the elbow.</summary>
    private void DrawAlong(Pen pen, LimbShape shape, Action<Pen> sleeve)
    {
        if (!shape.IsFolded)
        {
            pen.At(shape.Bend / 2, 0, 0, 1.7f, shape.Length / 30, () => sleeve(pen));
            return;
        }
        var (x, y) = (shape.Bend, shape.Length / 2);
        var half = MathF.Sqrt(x * x + y * y);
        var radius = (shape.Form == Form.Arm ? 9 : 15) * Girth;
        using var forearm = Fur.Tube([x, y, 0, shape.Length], radius, radius);

        // The two parts overlap a little, or a seam would show.
        using var hidden = Fur.Tube([x, y, 0, shape.Length], radius - 1, radius - 1);
        using var upperArm = Fur.Tube([0, 0, x, y], radius, radius).Op(hidden, SKPathOp.Difference);
        pen.Inside(upperArm, () => pen.At(0, 0, -shape.PawTurn, 1.7f, half / 15, () => sleeve(pen)));
        pen.Inside(forearm, () => pen.At(x, y, shape.PawTurn, 1, () =>
            pen.At(0, -half, 0, 1.7f, half / 15, () => sleeve(pen))));
    }

    private static float[] Bent(float length, float bend) =>
        [0, 0, bend * .64f, length * .2f, bend * .9f, length * .5f, bend * .64f, length * .8f, 0, length];

    private void DrawPads(Pen pen, float radius) => pen.At(0, 0, 0, radius, () =>
    {
        var pad = Fur.PadOf(breed);
        pen.Fill(Paths.Mirror(0, -.12f, .32f, .04f, .5f, .44f, .26f, .64f, 0, .6f), pad);
        for (var i = -1; i < 2; i++)
            pen.Oval(i * .55f, .22f * i * i - .58f, .2f, .24f, pad);
    });

    private void DrawToes(Pen pen, float x, float y, float apart)
    {
        var color = Fur.LineOf(breed.Fur).Opacity(.8f);
        var width = pen.OutlineWidth() * .65f;
        foreach (var s in Paths.Sides)
            pen.Stroke(color, width, x + s * apart + .3f, y - 3.4f, x + s * apart, y - .2f);
    }

    /// <summary>The bend is how far the elbow or knee stands out to the right. A lined limb has its line at the joint too.</summary>
    private readonly record struct LimbShape(Form Form, float Length, float Bend, bool IsLined = false)
    {
        /// <summary>The elbow or knee is so sharp that the limb is drawn as two straight parts.</summary>
        public bool IsFolded => MathF.Abs(Bend) > Length * (Form == Form.ShortLeg ? .15f : .42f);

        /// <summary>The angle of the forearm or shin, whose end is the paw.</summary>
        public float PawTurn => Form == Form.Arm || (Form == Form.LooseLeg && IsFolded)
            ? float.RadiansToDegrees(MathF.Atan2(Bend, Length / 2))
            : 0;

        public SKRect Bounds => new(MathF.Min(Bend, 0) - 21, -19, MathF.Max(Bend, 0) + 21, Length + 13);

        public override string ToString() => $"{Form} {Length} {Bend} {IsLined}";
    }
}
