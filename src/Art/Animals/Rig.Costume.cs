/*
 * Dresses the animal by turning the costumes into pieces that are tied to bones. Cloth that
 * follows the body, such as cloaks, coats, sleeves and hoods, is cut to an outline of the breed by
 * Cover. Things with a shape of their own, such as hats, shoes and glasses, go through Wear, which
 * gets a matrix that places them for the breed and the posture. Within a slot, pieces are added in
 * the order of the costumes. The drawings run later than the methods that add them, so they work
 * out their outlines when they are drawn.
 */
using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Makes a piece of each slot of each costume, and places it for the breed and the posture.</summary>
internal sealed partial class Rig
{
    /// <summary>
    /// How far a neckband stands out from the neck on each side; the torso is grown by this before
    /// the band is cut to it.
    /// </summary>
    private const float NeckbandThickness = 2.5f;

    /// <summary>
    /// The room for one slot around its own origin, before it is placed. Hoods use it as well.
    /// </summary>
    private static readonly SKRect SlotBounds = new(-90, -112, 90, 76);
    private static readonly SKColor HoodShadow = Tone.Choco.Opacity(.26f);

    private Vector2 NeckPoint => posture.Fit(breed, posture.Neck);

    /// <summary>There is little room between the chin and the ground or the edge.</summary>
    private bool IsChestShort => posture.Neck.Y > -30;

    /// <summary>
    /// The order of the cases matters: a short chest wins over the others, so a level posture with
    /// its neck at y -20 gives .6 and not .72.
    /// </summary>
    private float ChestSize => posture switch
    {
        _ when IsChestShort => .6f,
        { IsLevel: true } or { IsBehindEdge: true } => .72f,
        _ => .92f,
    };

    /// <summary>
    /// The cloak is added first, so that what is worn on the back lies over it.
    /// </summary>
    private void WearOnBack()
    {
        foreach (var costume in costumes.Where(costume => costume.Cloak != null))
            Add(Bone.Body, $"{costume.Key} cloak {posture.Name}", BodyBounds, pen => AboveEdge(pen, () => DrawCloak(pen, costume)));
        Wear("back", costume => costume.Back, Bone.Body, BackPlace());
    }

    /// <summary>
    /// The first posture that fits decides. In the last case the place follows the neck, 14 below
    /// it, or 2 above it behind an edge; seen from behind, it also moves to the middle instead of
    /// 10 to the side.
    /// </summary>
    private Matrix3x2 BackPlace()
    {
        if (posture.IsLevel)
            return Skeleton.Place(Fit(20, posture.Spine.Y - 17), posture.Spine.Turn + 104, .62f, .7f);
        if (posture.IsBellyUp)
            return Skeleton.Place(Fit(5, -30), 0, breed.Plump * .9f, .9f);
        if (posture.GrowsWithLegs && posture.Spine.Turn < -30)
            return Skeleton.Place(Fit(13, -48), 24, .7f, .8f);
        var fromNeck = new Vector2(posture.IsFromBehind ? 0 : 10, posture.IsBehindEdge ? -2 : 14);
        return Skeleton.Place(NeckPoint + fromNeck, 0, breed.Plump);
    }

    private void DrawCloak(Pen pen, Costume costume)
    {
        using var cloak = CloakOutline();
        // The pattern is drawn around its own origin, so it is moved to the middle of the outline
        // and enlarged 1.2 times.
        Cover(pen, cloak, costume, () => pen.At(cloak.Bounds.MidX, cloak.Bounds.MidY, 0, 1.2f, () => costume.Cloak!(pen)));
    }

    /// <summary>
    /// The caller owns the returned path and has to dispose it.
    /// </summary>
    private SKPath CloakOutline()
    {
        using var torso = Paths.Grow(TorsoOutline(), 2);
        if (posture.IsLevel)
        {
            // A blanket: the part of the torso within an oval, whose width follows the length of
            // the breed.
            var (middle, drop) = posture.IsOnAllFours ? (6, 26) : (20, 35);
            return torso.Op(Paths.Oval(middle, Fit(0, -48).Y, 38 * breed.Long, drop), SKPathOp.Intersect);
        }
        var (x, y) = (NeckPoint.X, NeckPoint.Y);
        var p = breed.Plump;
        if (posture.IsBellyUp)
            return Paths.Poly(12, -18, y, 22, y, 36 * p, 4, 0, 22, -31 * p, 14);
        // The hem flares past the torso, 12 on the right and 9 on the left. TightBounds measures
        // the curve itself; Bounds would include its control points and could make the cloak
        // wider.
        var (left, right) = (torso.TightBounds.Left, torso.TightBounds.Right);
        return Paths.Poly(9, x - 20 * p, y - 4, x + 27 * p, y - 4, right + 12, y + 45, x + 4, y + 48, left - 9, y + 43);
    }

    private void WearOnTorso()
    {
        foreach (var costume in costumes.Where(costume => costume.Body != null))
        {
            // The key names the posture because the outline of the torso depends on it.
            Add(Bone.Body, $"{costume.Key} body {posture.Name}", BodyBounds, pen => AboveEdge(pen, () =>
                Cover(pen, TorsoOutline(), costume, () => DrawCloth(pen, costume))));
        }
    }

    /// <summary>
    /// The wrapped tail has to be tested before the plain level posture, which would match it too.
    /// </summary>
    private void WearOnWaist()
    {
        var width = posture switch
        {
            { IsLevel: true, WrapsTail: true } => .78f,
            { IsLevel: true } => .64f,
            { IsBellyUp: true } or { Spine.Turn: < -30 } => .75f,
            _ => breed.Plump,
        };
        var spine = Skeleton.Place(Fit(posture.Spine.X, posture.Spine.Y), posture.Spine.Turn, width);
        // The left matrix is applied first, so the 10 is measured along the tilted spine: at a
        // turn of -90 degrees it moves the piece sideways, not down. Behind an edge the place is
        // fixed and ignores the spine.
        var place = posture.IsBehindEdge
            ? Skeleton.Place(new(0, -13), 0, width * 1.1f, .8f)
            : Matrix3x2.CreateTranslation(0, 10) * spine;
        Wear("waist", costume => costume.Waist, Bone.Body, place);
    }

    /// <summary>
    /// A trouser leg. Like the leg, it has no line where it joins the body from the front; only a standing one has the line of the
    /// rump.
    /// </summary>
    private void WearOnThigh(Bone leg, LimbShape shape)
    {
        // The leg is drawn with the pattern of the sleeve, so a costume that covers the hips needs
        // a Sleeve as well.
        foreach (var costume in costumes.Where(costume => costume.CoversHips))
        {
            Add(leg, $"{costume.Key} thigh {shape}", shape.Bounds, pen =>
            {
                // The room that the clip leaves for the outline around the cloth. Wool gets 4
                // more, since its fluffy edge stands out further.
                var edge = pen.OutlineWidth() * 2 + (costume.Woolly ? 4 : 0);
                using var thigh = Outline(shape, _ => 0);
                // An unlined leg loses its outline at the joint and regains it over the first 7
                // units. With a length of 28, a share of .125 is 3.5 units and gives half the
                // edge. The .3 taken off at the joint matches the .3 that Cover adds to the cloth.
                using var open = Outline(shape, share => shape.IsLined ? edge : Math.Clamp(share * shape.Length / 7, 0, 1) * edge - .3f);
                // The full edge, but only within a box at the back of the joint. It is joined to
                // the clip when the animal stands on all fours.
                using var rump = Outline(shape, _ => edge).Op(Paths.Rect(2, -40, 60, 52, 0), SKPathOp.Intersect);
                pen.Inside(posture.IsOnAllFours ? open.With(rump) : open, () => Cover(pen, thigh, costume, () =>
                    DrawAlong(pen, shape, costume.Sleeve!)));
            });
        }
    }

    private void DrawCloth(Pen pen, Costume costume)
    {
        // At the window, the sill hides the hem.
        if (posture.IsAtWindow)
            OnSpine(pen, () => pen.At(0, 12, 0, 1, () => costume.Body!(pen)));
        // Drawn after the lowered copy for the window, so this one lies on top. DrawBackOf is
        // needed here just for cloth that covers the hips.
        OnSpine(pen, () =>
        {
            if (!costume.CoversHips)
                costume.Body!(pen);
            else if (posture.IsFromBehind)
                DrawBackOf(pen, () => DrawCoat(pen, costume));
            else
                DrawCoat(pen, costume);
        });
        // The print is drawn upright at the fitted spine point and does not turn with the spine.
        // From the front turn is 0 and it is centred; otherwise it moves 5 towards the side the
        // animal faces.
        if (costume.Front is not { } print || posture.IsFromBehind)
            return;
        var (x, y) = posture.IsLevel ? (6, 0) : (-5 * turn, 5);
        var middle = Fit(posture.Spine.X + x, posture.Spine.Y + y);
        pen.At(middle.X, middle.Y, 0, posture.IsLevel ? .8f : 1, () => print(pen));
    }

    /// <summary>The back of a coat or a collar has no buttons: its two sides are stretched until they meet in the middle.</summary>
    private static void DrawBackOf(Pen pen, Action drawFront)
    {
        // Each half is clipped and drawn with x * 1.45 - 14.5 * s. On the right, x = 10 lands on
        // 0, so the middle strip from -10 to 10 falls outside both halves. The right clip starts
        // at -.5, which closes the seam.
        foreach (var s in Paths.Sides)
            pen.Inside(Paths.Rect(s > 0 ? -.5f : -60, -100, 60, 200, 0), () => pen.At(-14.5f * s, 0, 0, 1.45f, 1, drawFront));
    }

    /// <summary>What covers the hips ends in a hem only on an animal on its hind legs; otherwise the cloth goes on around the rump.</summary>
    private void DrawCoat(Pen pen, Costume costume)
    {
        costume.Body!(pen);
        if (posture.IsOnHindLegs)
            return;
        // The region between 13 and 100 down the body. The second copy is 46 lower, so at y 13 it
        // shows the pattern from y -33.
        using var rump = Sewing.Above(100).Op(Sewing.Above(13), SKPathOp.Difference);
        pen.Inside(rump, () => pen.At(0, 46, 0, 1, () => costume.Body!(pen)));
    }

    /// <summary>A sleeve has a seam around its shoulder, where its pattern meets that of the body.</summary>
    private IEnumerable<Piece> SleevesOf(LimbShape shape) => costumes.Where(costume => costume.Sleeve != null).Select(costume =>
        MakePiece($"{costume.Key} sleeve {shape}", shape.Bounds, pen =>
        {
            using var sleeve = Outline(shape, _ => 0);
            Cover(pen, sleeve, costume, () =>
            {
                // The pattern has to be painted before the shade, which tints only what is already
                // there.
                DrawAlong(pen, shape, costume.Sleeve!);
                ShadeCloth(pen, sleeve);
            });
        }));

    /// <summary>A soft shade along the lower right edge, which leaves out the bare paw below a short sleeve.</summary>
    private static void ShadeCloth(Pen pen, SKPath sleeve) => pen.Inside(sleeve, () =>
    {
        // Taking a copy moved by (-2, -2) away from the sleeve leaves a strip along the lower
        // right. The sleeve is grown by 6 first, so that the blur does not fade out at the real
        // edge; the clip removes the rest.
        using var lit = new SKPath(sleeve);
        lit.Transform(SKMatrix.CreateTranslation(-2, -2));
        using var shade = Paths.Grow(sleeve, 6).Op(lit, SKPathOp.Difference);
        using var paint = pen.Paint(Tone.Hex("7A4A8C").Opacity(.24f));
        // SrcATop keeps the alpha of what is below, so nothing appears where a short sleeve has
        // painted nothing.
        paint.BlendMode = SKBlendMode.SrcATop;
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.6f);
        pen.Canvas.DrawPath(shade, paint);
    });

    /// <summary>A shoe at the end of a leg, turned with it. The toes of a leg in the air point towards the head.</summary>
    private void WearOnLeg(Bone leg, LimbShape shape)
    {
        // A negative width flips the shoe, so its toes point the other way. With a Girth of 1, a
        // loose leg gets a shoe of -1.12 by 1.12.
        var isMirrored = shape.Form == Form.LooseLeg && posture.Hind != HindLegs.Trailing;
        var size = Girth * (shape.Form == Form.LooseLeg ? 1.12f : 1);
        Wear("shoe", costume => costume.Shoe, leg,
            Skeleton.Place(new(0, shape.Length), shape.PawTurn, isMirrored ? -size : size, size));
    }

    /// <summary>
    /// The bone of the foot already lies at the paw, so no offset along a leg is needed.
    /// </summary>
    private void WearOnFoot(Bone foot) =>
        Wear("shoe", costume => costume.Shoe, foot, Skeleton.Place(default, posture.IsBellyUp ? 40 : 0, Girth, Girth));

    private void WearOnNeck()
    {
        // Outside level postures the width follows the breed's plumpness by half: 1.2 gives 1.1,
        // and .88 with the belly up.
        var width = posture.IsLevel ? .92f : (1 + breed.Plump) / 2 * (posture.IsBellyUp ? .8f : 1);
        var place = posture.IsHeadLow
            ? Skeleton.Place(UnderLowHead(48), -48, .85f)
            : Skeleton.Place(NeckPoint + new Vector2(posture.IsBellyUp ? 5 : 1, 3), posture.IsLevel ? -14 : 0, width);
        // The bands go under whatever else is worn on the neck.
        WearNeckbands(place);
        // The slot has a name of its own from behind, because the same costume is drawn
        // differently there.
        if (posture.IsFromBehind)
            Wear("back of neck", costume => costume.Neck is { } front ? pen => DrawBackOf(pen, () => front(pen)) : null, Bone.Body, place);
        else
            Wear("neck", costume => costume.Neck, Bone.Body, place);
    }

    /// <summary>Behind an edge the neck is wider than a band, whose ends would show.</summary>
    private void WearNeckbands(Matrix3x2 place)
    {
        var stretch = posture.IsBehindEdge ? 1.2f : 1;
        foreach (var costume in costumes.Where(costume => costume.Neckband != null))
        {
            // The band is cut to the neck in the space of the body, so its place is applied inside
            // the drawing and not passed to Add. That is why the key names the posture and the
            // view.
            Add(Bone.Body, $"{costume.Key} neckband {posture.Name} {View}", BodyBounds, pen =>
            {
                using var neck = Paths.Grow(TorsoOutline(), NeckbandThickness);
                Finish.Outlined(pen.Canvas, pen.OutlineWidth() * .68f, BodyBounds, () =>
                    pen.Inside(neck, () => pen.At(Matrix3x2.CreateScale(stretch, 1) * place, () => costume.Neckband!(pen))));
            });
        }
    }

    /// <summary>The edge of a head that is held low, so many degrees from its chin towards the back.</summary>
    private Vector2 UnderLowHead(float degrees)
    {
        // 0 degrees gives the chin and 90 the side of the head; 48 gives .74 of HalfWidth and .67
        // of ChinY. The factor .94 keeps the point just inside the edge.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return posture.Head + new Vector2(HalfWidth * sin, ChinY * cos) * posture.HeadSize * breed.Head * .94f;
    }

    private void WearOnChest()
    {
        if (posture.HidesChest)
            return;
        var fromNeck = new Vector2(posture.IsBellyUp ? 4 : -3 * turn, IsChestShort ? 7 : 12);
        var place = posture.IsHeadLow
            ? Skeleton.Place(UnderLowHead(30), 0, .6f, .6f)
            : Skeleton.Place(NeckPoint + fromNeck, 0, ChestSize, ChestSize);
        Wear("chest", costume => costume.Chest, Bone.Body, place);
    }

    private void WearOnFace()
    {
        Wear("trim", costume => costume.HoodTrim, Bone.Head, Matrix3x2.CreateTranslation(FaceX * .3f, 0));
        // Glasses are drawn for a span of 40 between these two points. A span of 36 makes them .9
        // wide but .95 high, since the height changes by only half as much.
        var (left, right) = (TurnedX(-breed.Eyes.X - 1), TurnedX(breed.Eyes.X + 1));
        var between = new Vector2((left + right) / 2, breed.Eyes.Y);
        var size = (right - left) / 40;
        Wear("face", costume => costume.Face, Bone.Muzzle, Skeleton.Place(new(FaceX, 17), 0, 1 - .1f * turn));
        Wear("eyes", costume => costume.Eyes, Bone.Eyes, Skeleton.Place(between, 0, size, (1 + size) / 2));
        WearInMouth();
    }

    private void WearOnHead()
    {
        // From behind the face is skipped, but ears, caps and hats are still worn.
        if (!posture.IsFromBehind)
            WearOnFace();
        WearOnEars();
        // Skull holds x and y in turn, so [1] is the height of its first point and [2] the x of
        // the next. A value of 18 would give .75 and is raised to .85.
        var width = MathF.Max(breed.Skull[2] / 24, .85f);
        var top = breed.Skull[1] + (breed.Coat == Coat.Curly ? 5 : 8);
        var crown = new Vector2(-2 * turn, top);
        var height = (1 + width) / 2;
        var cap = breed.Ear.Hangs ? 1.08f : .84f;
        // The cap comes before the hat, so a hat lies over it.
        WearOnCrown("cap", costume => costume.Cap, Skeleton.Place(crown, 3 * turn, width * cap, height * cap));
        WearOnCrown("hat", costume => costume.Hat, Skeleton.Place(crown, 3 * turn, width, height));
    }

    private void WearOnCrown(string slot, Func<Costume, Action<Pen>?> drawingOf, Matrix3x2 place)
    {
        // The shadows of all costumes in the slot are added before any of the hats, so that none
        // falls on another hat in it.
        foreach (var costume in costumes)
        {
            if (drawingOf(costume) is { } draw)
                Add(Bone.Head, $"{costume.Key} {slot} shadow {View}", HeadBounds, pen => DrawHatShadow(pen, draw, place));
        }
        Wear(slot, drawingOf, Bone.Head, place);
    }

    private void DrawHatShadow(Pen pen, Action<Pen> draw, Matrix3x2 place) => pen.Inside(Skull(), () =>
    {
        // The filter yields just the shadow, not the hat. It takes effect on the whole layer at
        // Restore, so the hat must be drawn between SaveLayer and Restore. The clip keeps the
        // shadow on the skull.
        using var shadow = SKImageFilter.CreateDropShadowOnly(.6f, 4.2f, 1, 1, Tone.Choco.Opacity(.34f));
        using var paint = new SKPaint { ImageFilter = shadow };
        pen.Canvas.SaveLayer(paint);
        pen.At(place, () => draw(pen));
        pen.Canvas.Restore();
    });

    /// <summary>
    /// A width of -1 mirrors the drawing.
    /// </summary>
    private void WearInMouth() => Wear("mouth", costume => costume.Mouth, Bone.Muzzle,
        Skeleton.Place(new(NoseX, NoseY + 14), 0, -1));

    private void WearOnEars()
    {
        var root = breed.Ear.Root;
        // Only the near ear shifts with the turn of the head; the far one is mirrored and tilted
        // the other way.
        Wear("near ear", costume => costume.NearEar, Bone.Head, Skeleton.Place(new(root.X - 4 * turn, root.Y - 2), 12));
        Wear("far ear", costume => costume.FarEar, Bone.Head, Skeleton.Place(new(-root.X, root.Y - 2), -12, -1));
    }

    private void WearHood()
    {
        foreach (var costume in costumes.Where(costume => costume.Hood != null))
            Add(Bone.Head, $"{costume.Key} hood {View}", SlotBounds, pen => DrawHood(pen, costume));
    }

    private void DrawHood(Pen pen, Costume costume)
    {
        // An empty opening cuts nothing out, so from behind the hood is closed.
        using var opening = posture.IsFromBehind ? new SKPath() : HoodOpening();
        // The shadow is painted on the face first, and the hood then goes around it.
        pen.Inside(opening, () => pen.At(.6f, 1.4f, 0, 1, () => pen.Line(opening, HoodShadow, 5)));
        Cover(pen, costume.HoodShape!, costume, () =>
        {
            // The opening is cut inside Cover, so that the hood is outlined around the face as
            // well. HoodShape must be set for each costume with a Hood.
            pen.Canvas.ClipPath(opening, SKClipOperation.Difference, antialias: true);
            costume.Hood!(pen);
        });
    }

    /// <summary>A little smaller than the face, so that no gap shows between the two.</summary>
    private SKPath HoodOpening()
    {
        using var skull = Paths.Mirror(breed.Skull);
        // A dog's muzzle is added to both the face and the window; otherwise the intersection
        // would leave it under the hood.
        using var face = IsDog ? skull.With(Muzzle()) : new SKPath(skull);
        // The window is at least 39 wide on each side: a HalfWidth of 40 would give 35.2 and gets
        // 39, while 50 gives 44.
        using var oval = Paths.Oval(FaceX * .5f, 8, MathF.Max(HalfWidth * .88f, 39), 34);
        using var window = IsDog ? oval.With(Muzzle()) : new SKPath(oval);
        return Paths.Shrink(face, 3).Op(window, SKPathOp.Intersect);
    }

    private void Wear(string slot, Func<Costume, Action<Pen>?> drawingOf, Bone bone, Matrix3x2 place)
    {
        foreach (var costume in costumes)
        {
            // A null drawing means that the costume leaves this slot empty. The place goes to Add
            // and not into the drawing, so the key needs only the costume and the slot.
            if (drawingOf(costume) is { } draw)
            {
                Add(bone, $"{costume.Key} {slot}", SlotBounds, pen =>
                    Finish.Outlined(pen.Canvas, pen.OutlineWidth() * .68f, SlotBounds, () => draw(pen)), place);
            }
        }
    }

    /// <summary>Cloth that is cut to a part of the body, with an outline around whatever it covers.</summary>
    private static void Cover(Pen pen, SKPath part, Costume costume, Action draw)
    {
        // The cloth is .3 larger than the part, so that it covers the edge. The bounds get 5 more
        // on each side as room for the outline.
        using var cloth = Paths.Grow(costume.Woolly ? Paths.Fluffy(part, 13, .3f) : part, .3f);
        Finish.Outlined(pen.Canvas, pen.OutlineWidth(), SKRect.Inflate(cloth.Bounds, 5, 5), () => pen.Inside(cloth, draw));
    }
}
