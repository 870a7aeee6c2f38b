using System.Numerics;
using SkiaSharp;
using Drawing = System.Action<Art.Pen, Art.Breed>;

namespace Art;

/// <summary>Makes a piece of each slot of each costume, and places it for the breed and the posture.</summary>
internal sealed partial class Rig
{
    private static readonly SKRect SlotBounds = new(-90, -112, 90, 76);

    private Vector2 NeckPoint => posture.Fit(breed, posture.Neck);

    private float ChestSize => posture.IsLevel || posture.IsCut || posture.IsBellyUp ? .72f : .92f;

    private void WearOnBack()
    {
        foreach (var costume in costumes.Where(costume => costume.Cloak != null))
            Add(Bone.Body, Cut($"{costume.Key} cloak {posture.Name}", BodyBounds, pen => AboveEdge(pen, () => DrawCloak(pen, costume))));
        var place = posture.IsLevel
            ? Skeleton.Place(Fit(17, posture.IsOnAllFours ? -50 : -42), 14, .62f, .7f)
            : Skeleton.Place(NeckPoint + new Vector2(posture.IsFromBehind ? 0 : 8, posture.IsCut ? -2 : 14), 0, breed.Plump);
        if (posture.IsBellyUp)
            place = Skeleton.Place(new(-12, -20), 90, .9f, .5f);
        Wear("back", costume => costume.Back, Bone.Body, place);
    }

    private void DrawCloak(Pen pen, Costume costume)
    {
        var (x, y, p) = (NeckPoint.X, NeckPoint.Y, breed.Plump);
        using var torso = Paths.Grow(TorsoOutline(), 2);
        var (middle, drop) = posture.IsOnAllFours ? (6, 26) : (20, 35);
        using var cloak = posture.IsLevel
            ? torso.Op(Paths.Oval(middle, Fit(0, -48).Y, 38 * breed.Long, drop), SKPathOp.Intersect)
            : posture.IsBellyUp ? Paths.Poly(9, -22, y, 16, y, 10, 22, -33, 28)
            : Paths.Poly(9, x - 22 * p, y - 4, x + 27 * p, y - 4, x + 50 * p, y + 45, x + 4, y + 48, x - 38 * p, y + 43);
        Cover(pen, cloak, costume, () => pen.At(cloak.Bounds.MidX, cloak.Bounds.MidY, 0, 1.2f, () => costume.Cloak!(pen, breed)));
    }

    private void WearOnTorso()
    {
        foreach (var costume in costumes.Where(costume => costume.Body != null))
        {
            Add(Bone.Body, Cut($"{costume.Key} body {posture.Name}", BodyBounds, pen => AboveEdge(pen, () =>
                Cover(pen, TorsoOutline(), costume, () => DrawCloth(pen, costume)))));
        }
        if (posture.IsCut)
            return;
        var width = posture.IsLevel || posture.IsBellyUp ? .8f : breed.Plump;
        var spine = Skeleton.Place(Fit(posture.Spine.X, posture.Spine.Y), posture.Spine.Turn, width);
        Wear("waist", costume => costume.Waist, Bone.Body, Matrix3x2.CreateTranslation(0, 10) * spine);
    }

    private void DrawCloth(Pen pen, Costume costume)
    {
        OnSpine(pen, () => costume.Body!(pen, breed));
        if (costume.Front is not { } print || posture.IsFromBehind)
            return;
        var middle = Fit(posture.Spine.X + (posture.IsLevel ? 6 : posture.IsBellyUp ? 8 : -5 * turn), posture.Spine.Y + (posture.IsLevel ? 0 : 5));
        pen.At(middle.X, middle.Y, 0, posture.IsLevel ? .8f : 1, () => print(pen, breed));
    }

    /// <summary>Like the arm, a sleeve has no line at the shoulder, so the garment has one outline.</summary>
    private void WearOnArm(Bone arm, int bend)
    {
        var length = skeleton.LengthOf(arm);
        foreach (var costume in costumes.Where(costume => costume.Sleeve != null))
        {
            Add(arm, Cut($"{costume.Key} sleeve {length} {bend}", new(-22, -16, 22, length + 8), pen =>
            {
                using var sleeve = LimbOutline(length, bend);
                pen.Inside(sleeve.With(Paths.Rect(-22, 2, 44, length + 6, 0)), () => Cover(
                    pen, sleeve, costume, () => pen.At(0, 0, 0, 1.2f, length / 30, () => costume.Sleeve!(pen, breed))));
            }));
        }
    }

    private void WearOnHaunch(Matrix3x2 place)
    {
        foreach (var costume in costumes.Where(costume => costume.CoversHips))
        {
            Add(Bone.Body, Cut($"{costume.Key} haunch", PawBounds, pen => pen.Faded(new(7, -9), new(5, -7), PawBounds, () =>
                Cover(pen, Paths.Oval(0, 0, 13.5f, 13), costume, () => pen.At(-24, 14, 0, 1, () => costume.Body!(pen, breed))))), place);
        }
    }

    private void WearOnFoot(Bone foot) =>
        Wear("shoe", costume => costume.Shoe, foot, Skeleton.Place(default, posture.IsBellyUp ? -90 : 0, Girth, Girth));

    private void WearOnNeck()
    {
        var width = posture.IsLevel ? .92f : posture.IsBellyUp ? .78f : (1 + breed.Plump) / 2;
        var place = posture.IsLevel && !posture.IsOnAllFours
            ? Skeleton.Place(NeckPoint + new Vector2(27, -9), -66, .75f)
            : Skeleton.Place(NeckPoint + new Vector2(posture.IsBellyUp ? 4 : 1, 3), posture.IsLevel ? -14 : 0, width);
        Wear("neck", costume => costume.Neck, Bone.Body, place);
    }

    private void WearOnChest()
    {
        var place = posture.IsLevel && !posture.IsOnAllFours
            ? Skeleton.Place(NeckPoint + new Vector2(34, -10), -62, .75f, .75f)
            : Skeleton.Place(NeckPoint + new Vector2(posture.IsBellyUp ? 7 : -3 * turn, 12), 0, ChestSize, ChestSize);
        Wear("chest", costume => costume.Chest, Bone.Body, place);
    }

    private void WearOnHead()
    {
        WearHood();
        if (!posture.IsFromBehind)
        {
            var (left, right) = (TurnedX(-breed.Eyes.X - 1), TurnedX(breed.Eyes.X + 1));
            var (between, size) = (new Vector2((left + right) / 2, breed.Eyes.Y), (right - left) / 40);
            Wear("face", costume => costume.Face, Bone.Muzzle, Skeleton.Place(new(Look, 17), 0, 1 - .1f * turn));
            Wear("eyes", costume => costume.Eyes, Bone.Eyes, Skeleton.Place(between, 0, size, (1 + size) / 2));
            WearInMouth();
        }
        WearOnEars();
        var (width, top) = (MathF.Max(breed.Skull[2] / 24, .85f), breed.Skull[1] + (breed.Coat == Coat.Curly ? 3 : 6));
        var (crown, height, cap) = (new Vector2(-2 * turn, top), (1 + width) / 2, breed.Ear.Hangs ? 1 : .76f);
        Wear("cap", costume => costume.Cap, Bone.Head, Skeleton.Place(crown, 3 * turn, width * cap, height * cap));
        Wear("hat", costume => costume.Hat, Bone.Head, Skeleton.Place(crown, 3 * turn, width, height));
    }

    private void WearInMouth() => Wear("mouth", costume => costume.Mouth, Bone.Muzzle,
        Skeleton.Place(new(NoseX, NoseY + 14), 0, posture.IsFromBehind ? 1 : -1));

    private void WearOnEars()
    {
        var (root, side) = (breed.Ear.Root, posture.IsFromBehind ? -1 : 1);
        var near = new Vector2((root.X - 4 * turn) * side, root.Y - 2);
        Wear("near ear", costume => costume.NearEar, Bone.Head, Skeleton.Place(near, 12 * side, side));
        Wear("far ear", costume => costume.FarEar, Bone.Head, Skeleton.Place(new(-root.X * side, root.Y - 2), -12 * side, -side));
    }

    /// <summary>From behind, only what stands out of the hood is seen of its trim.</summary>
    private void WearHood()
    {
        if (posture.IsFromBehind)
            Wear("trim", costume => costume.HoodTrim, Bone.Head, Matrix3x2.CreateScale(-1, 1));
        foreach (var costume in costumes.Where(costume => costume.Hood != null))
            Add(Bone.Head, Cut($"{costume.Key} hood {View}", SlotBounds, pen => DrawHood(pen, costume)));
        if (!posture.IsFromBehind)
            Wear("trim", costume => costume.HoodTrim, Bone.Head, Matrix3x2.CreateTranslation(Look * .3f, 0));
    }

    private void DrawHood(Pen pen, Costume costume)
    {
        using var face = Paths.Oval(Look * .5f, 9, MathF.Max(HalfWidth * .88f, 39), 34);
        using var opening = breed.Snout == Snout.Dog ? face.With(Paths.Grow(Muzzle(), 2)) : new SKPath(face);
        Cover(pen, costume.HoodShape!, costume, () =>
        {
            if (!posture.IsFromBehind)
                pen.Canvas.ClipPath(opening, SKClipOperation.Difference, antialias: true);
            costume.Hood!(pen, breed);
        });
    }

    private void Wear(string slot, Func<Costume, Drawing?> drawingOf, Bone bone, Matrix3x2 place)
    {
        foreach (var costume in costumes)
        {
            if (drawingOf(costume) is { } draw)
                Add(bone, Piece.Outlined($"{breed.Key}/{costume.Key} {slot}", SlotBounds, pen => draw(pen, breed)), place);
        }
    }

    /// <summary>Cloth that is cut to a part of the body, with an outline around whatever it covers.</summary>
    private static void Cover(Pen pen, SKPath part, Costume costume, Action draw)
    {
        using var cloth = Paths.Grow(costume.Woolly ? Paths.Fluffy(part, 13, .3f) : part, .3f);
        Finish.Outlined(pen.Canvas, 2.1f, SKRect.Inflate(cloth.Bounds, 5, 5), () => pen.Inside(cloth, draw));
    }
}
