using System.Numerics;
using static System.Numerics.Matrix3x2;

namespace Art;

/// <summary>Computes where the bones of a breed are at a moment of an act. The animal faces left; y runs downwards.</summary>
internal sealed class Skeleton
{
    public const int BoneCount = (int)Bone.FarFoot + 1;

    /// <summary>The middle of a wrapped tail, around which its tip turns.</summary>
    public static readonly Vector2 TailJoint = new(-13, 14);

    private const float HopHeight = Puppet.Height * .15f;

    /// <summary>A limb that would be shorter slides into the body instead, so that its paw stays round.</summary>
    private const float LeastStretch = .85f;

    private readonly Breed breed;
    private readonly Act act;
    private readonly Posture posture;
    private readonly float turn;
    private readonly float[] lengths = new float[4];

    /// <summary>The turn is 1 for the three-quarter view and 0 for a face seen from the front.</summary>
    public Skeleton(Breed breed, Act act, float turn)
    {
        this.breed = breed;
        this.act = act;
        posture = act.Posture;
        this.turn = turn;
        for (var limb = Bone.NearArm; limb <= Bone.FarLeg; limb++)
            lengths[limb - Bone.NearArm] = MeanLength(limb);
    }

    /// <summary>At the window all guests are about equally large, and long ears stay inside its frame.</summary>
    public float Size => posture.IsAtWindow
        ? MathF.Min((breed.Size + 2.2f) / 3, 150 / (76 - breed.Ear.Outer.Bounds.Top * posture.HeadSize))
        : breed.Size;

    public bool HasWrappedTail => posture.WrapsTail && breed.Tail is not (Tail.Nub or Tail.Curl);

    /// <summary>A hanging far ear moves behind the head, so that a long muzzle stands out in front of it.</summary>
    private float FarEarShift => breed.HasLongMuzzle ? 0 : -2;

    /// <summary>The length at which a limb is drawn; it is stretched to reach its paw.</summary>
    public float LengthOf(Bone limb) => lengths[limb - Bone.NearArm];

    /// <summary>The hand of an arm, or the foot of a leg.</summary>
    public static Bone PawOf(Bone limb) => limb + (Bone.NearHand - Bone.NearArm);

    public static Matrix3x2 Place(Vector2 at, float degrees = 0, float width = 1, float height = 1) =>
        CreateScale(width, height) * CreateRotation(float.DegreesToRadians(degrees)) * CreateTranslation(at);

    public void Solve(in Motion motion, float phase, Span<Matrix3x2> bones)
    {
        var hop = posture.IsBehindEdge ? 0 : motion.Hop;
        var squash = motion.Squash - (posture.IsBehindEdge ? motion.Hop * .1f : 0);
        var ground = Place(new(0, -hop * HopHeight), 0, 1 + squash * .7f, 1 - squash) * CreateScale(Size);
        var body = BodyAt(phase, motion.Breath) * CreateRotation(hop * .2f, posture.Pivot)
            * CreateTranslation(0, posture.CanSpringUp ? hop * -14 : 0);
        bones[(int)Bone.Shadow] = CreateScale(Size * (1 - hop * .25f));
        bones[(int)Bone.Ground] = ground;
        bones[(int)Bone.Body] = body * ground;
        SolveTail(act.Tail.At(phase) + (act.IsAsleep ? motion.Wag * motion.Joy : motion.Wag), body * ground, bones);
        SolveHead(motion, phase, body, ground, bones);
        for (var limb = Bone.NearArm; limb <= Bone.FarLeg; limb++)
        {
            var (joint, paw, follows) = Reach(limb, phase, body);
            paw = limb == Bone.NearArm && motion.Hand is { } hand
                ? TowardsHand(joint, hand / Size)
                : paw + hop * Math.Clamp((paw.Y + 35) / 30, 0, 1) * InAir(limb);
            var way = paw - joint;
            var degrees = float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y));
            var stretch = MathF.Max(way.Length() / LengthOf(limb), LeastStretch);
            bones[(int)limb] = CreateTranslation(0, -LengthOf(limb)) * Place(paw, degrees, 1, stretch) * ground;
            bones[(int)PawOf(limb)] = Place(paw, follows ? LeanAt(phase) : hop * -40) * ground;
        }
    }

    /// <summary>A tail around the paws can only lift off the ground, its tip further than its root. It beats high and low in turn.</summary>
    private void SolveTail(float degrees, in Matrix3x2 body, Span<Matrix3x2> bones)
    {
        var lift = MathF.Max(degrees, degrees * -.5f);
        var root = Place(Fit(new(posture.Tail.X, posture.Tail.Y)), posture.Tail.Turn + (HasWrappedTail ? lift * .2f : degrees)) * body;
        bones[(int)Bone.Tail] = root;
        bones[(int)Bone.TailTip] = CreateRotation(float.DegreesToRadians(lift * 1.3f), TailJoint) * root;
    }

    /// <summary>A hand out of reach, below the sill, doesn't stretch the arm any further.</summary>
    private Vector2 TowardsHand(Vector2 joint, Vector2 hand)
    {
        var way = hand - joint;
        var most = LengthOf(Bone.NearArm) * 1.4f;
        return joint + way * MathF.Min(1, most / way.Length());
    }

    /// <summary>
    /// Where a paw goes at the top of a hop: the forelegs fly up and the hind legs trail. Tucked and raised paws stay where they are.
    /// </summary>
    private Vector2 InAir(Bone limb) => limb switch
    {
        _ when posture.IsLevel && posture.ArmLength == 0 => default,
        Bone.NearArm when !posture.HasFreeHands => new(-9, -29),
        Bone.FarArm when !posture.HasFreeHands => new(-16, -41),
        Bone.NearLeg when posture.CanSpringUp => new(15, -2),
        Bone.FarLeg when posture.CanSpringUp => new(7, 2),
        Bone.NearLeg or Bone.FarLeg => new(3, 4),
        _ => default,
    };

    private void SolveHead(in Motion motion, float phase, in Matrix3x2 body, in Matrix3x2 ground, Span<Matrix3x2> bones)
    {
        var rest = act.Gaze.PointAt(phase);
        var gaze = Vector2.Clamp(rest + new Vector2(motion.GazeX, motion.GazeY), -Vector2.One, Vector2.One);

        // The pose already turns the head to where it looks at rest.
        var glance = act.IsAsleep ? default : (gaze - rest) * act.NodShare;
        var nod = act.IsAsleep ? 0 : motion.Nod * act.NodShare;
        var tilt = posture.Tilt + act.Tilt.At(phase) + nod + LeanAt(phase) + glance.X * (3 + 2 * turn) - glance.Y * 9 * turn;
        var neck = Vector2.Transform(Fit(posture.Neck) + act.Head.PointAt(phase), body)
            + gaze * new Vector2(2.5f, 1.5f) + glance * new Vector2(2.5f, 2) * turn;
        var share = posture.IsAtWindow ? 1 : breed.Head;
        var size = posture.HeadSize * share;
        var head = Place((posture.Head - posture.Neck) * share, 0, size, size) * Place(neck, tilt) * ground;

        // A turned face has less room on its far side.
        var shift = gaze * new Vector2(gaze.X < 0 ? 4 - 2.5f * turn : 4 + 2 * turn, 3);
        bones[(int)Bone.Head] = head;
        bones[(int)Bone.Lips] = CreateTranslation(-breed.MuzzleReach * turn, 0) * head;
        bones[(int)Bone.Eyes] = CreateTranslation(shift) * head;
        bones[(int)Bone.Pupils] = CreateTranslation(shift + gaze * 2.2f) * head;
        bones[(int)Bone.Muzzle] = CreateTranslation(shift * .8f + new Vector2(motion.Chew * .8f, MathF.Abs(motion.Chew))) * head;

        var spread = act.Ears.At(phase) + motion.EarLag;
        var wind = act.Wind.At(phase);
        bones[(int)Bone.NearEar] = EarAt(breed.Ear, 1, spread, motion.Ear, wind, tilt) * head;
        bones[(int)Bone.FarEar] = EarAt(breed.OddEar ?? breed.Ear, -1, spread, 0, wind, tilt) * head;
    }

    /// <summary>
    /// Hanging ears swing the other way round than standing ones, and partly keep hanging when the head tilts. Of a standing
    /// ear only the upper part is seen, so it flicks further.
    /// </summary>
    private Matrix3x2 EarAt(Ear ear, int side, float spread, float flick, float wind, float tilt)
    {
        // The stronger the wind, the higher the ear streams.
        if (ear == Ear.Blown)
            return CreateTranslation(-ear.Root.X, -ear.Root.Y) * Place(new(ear.Root.X, ear.Root.Y), 12 - wind * .8f - flick);
        var degrees = ear.Hangs
            ? spread * (spread > 0 ? .08f : .9f) - flick - (wind + tilt * .6f) * side
            : spread + flick * 1.3f + wind * side;
        var inset = ear.Hangs ? MathF.Max(0, 40 - breed.Skull[4]) * .8f : 0;
        var shift = (side > 0, ear.Hangs) switch
        {
            (true, true) => -1,
            (true, false) => -4,
            (false, true) => FarEarShift,
            _ => 1,
        };
        var x = (ear.Root.X - inset) * side + turn * shift;
        return CreateTranslation(-ear.Root.X, -ear.Root.Y) * Bent(ear, degrees)
            * Place(new(x, ear.Root.Y), 0, side * (side < 0 ? 1 - .14f * turn : 1));
    }

    /// <summary>Moves the tip of an ear as a turn would, while its base stays on the skull.</summary>
    private static Matrix3x2 Bent(Ear ear, float degrees)
    {
        var outwards = ear.Hangs ? Vector2.UnitY : Vector2.Normalize(new(.5f, -1));
        var tip = outwards * (ear.Hangs ? ear.Outer.Bounds.Bottom - ear.Root.Y : ear.Root.Y - ear.Outer.Bounds.Top);
        var shift = (Vector2.Transform(tip, CreateRotation(float.DegreesToRadians(degrees))) - tip) / tip.Length();
        return new(1 + shift.X * outwards.X, shift.Y * outwards.X, shift.X * outwards.Y, 1 + shift.Y * outwards.Y, 0, 0);
    }

    private float LeanAt(float phase) => posture.Lean + act.Lean.At(phase);

    /// <summary>A body behind an edge is sheared and stretched, so that its lower end stays at the edge.</summary>
    private Matrix3x2 BodyAt(float phase, float breath)
    {
        var shift = posture.Offset + act.Shift.PointAt(phase);
        var lean = float.DegreesToRadians(LeanAt(phase));
        var depth = posture.IsLevel ? .05f : .035f;
        if (act.IsAsleep)
            depth = .1f;
        var swell = CreateScale(1 + breath * .015f, 1 + breath * depth);
        var (along, across) = (1 + act.Stretch.At(phase), 1 - act.Stretch.At(phase) * .5f);
        swell *= posture.IsLevel ? CreateScale(along, across, posture.Pivot) : CreateScale(across, along);
        return posture.IsBehindEdge
            ? swell * CreateScale(1, 1 + shift.Y / posture.Neck.Y) * CreateSkew(-lean, 0) * CreateTranslation(shift.X, 0)
            : swell * CreateRotation(lean, posture.Pivot) * CreateTranslation(shift);
    }

    private (Vector2 Joint, Vector2 Paw, bool Follows) Reach(Bone bone, float phase, in Matrix3x2 body)
    {
        var (limb, keys) = bone switch
        {
            Bone.NearArm => (posture.Near, act.Near),
            Bone.FarArm => (posture.Far, act.Far),
            Bone.NearLeg => (posture.NearLeg, act.NearFoot),
            _ => (posture.FarLeg, act.FarFoot),
        };
        var isArm = bone <= Bone.FarArm;
        var follows = isArm ? posture.HasFreeHands : posture.Hind is HindLegs.Soles or HindLegs.Dangling;
        var paw = keys.PointAt(phase, limb.Paw);
        paw = isArm && keys.Length > 0 ? FitHand(paw, limb) : Fit(paw);
        return (Vector2.Transform(Fit(limb.Joint), body), follows ? Vector2.Transform(paw, body) : paw, follows);
    }

    /// <summary>Hands on a prop keep their distance on every breed; an outstretched one moves with its shoulder.</summary>
    private Vector2 FitHand(Vector2 hand, Posture.Limb limb)
    {
        if (posture.IsLevel)
            return hand;
        if (act.IsAtMouth && hand.X < 20)
            return new(hand.X - breed.MuzzleReach * turn * .7f, Fit(hand).Y);
        var reach = act.HoldsSomething ? 0 : Math.Clamp((MathF.Abs(hand.X) - 20) / 12, 0, 1);
        return new(hand.X + (Fit(limb.Joint).X - limb.X) * reach, Fit(hand).Y);
    }

    /// <summary>Rounded, so that acts share the pictures of their limbs.</summary>
    private float MeanLength(Bone limb)
    {
        const int samples = 12;
        if (posture.CanSpringUp && limb >= Bone.NearLeg)
            return 24;
        var sum = 0f;
        for (var i = 0; i < samples; i++)
        {
            var (joint, paw, _) = Reach(limb, (float)i / samples, BodyAt((float)i / samples, 0));
            sum += Vector2.Distance(joint, paw);
        }
        return MathF.Max(4, MathF.Round(sum / samples / 3)) * 3;
    }

    private Vector2 Fit(Vector2 point) => posture.Fit(breed, point);
}
