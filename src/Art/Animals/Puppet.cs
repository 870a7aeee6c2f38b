using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>A breed in a pose as rigid pieces, from back to front, and their places at any moment.</summary>
public sealed class Puppet
{
    /// <summary>The height of a sitting animal of the usual size.</summary>
    public const float Height = 128;

    /// <summary>The size of animals in the park, as a share of the size at which they are drawn.</summary>
    public const float ParkScale = .78f;

    /// <summary>No animal, costume or prop reaches further in any pose.</summary>
    public static readonly SKRect Reach = new(-170, -250, 170, 60);

    /// <summary>The width at which a head that turns changes its side.</summary>
    private const float LeastHeadWidth = .7f;

    private readonly Act act;
    private readonly Skeleton skeleton;
    private readonly Attachment[] attachments;
    private readonly Mouth usualMouth;
    private readonly float mirror;

    public Puppet(
        Breed breed, Pose pose, Facing facing, Prop prop, Mood mood, IReadOnlyList<Costume> costumes,
        bool isCloseUp, Smear? smear, bool isOnCushion)
    {
        Breed = breed;
        act = Acts.Of(breed, pose, prop, mood, costumes) with { Smear = smear, IsOnCushion = isOnCushion };
        if (act.IsInBreeze && breed.Ear.Hangs)
            breed = breed with { Ear = Ear.Blown, OddEar = breed.OddEar ?? breed.Ear };
        mirror = facing == Facing.Right ? -1 : 1;
        var turn = facing == Facing.Front && !act.Posture.IsFromBehind ? 0 : 1;
        skeleton = new(breed, act, turn);
        var rig = new Rig(breed, act, skeleton, turn, costumes, isCloseUp);
        attachments = [.. rig.Attachments];
        FrontStart = rig.FrontStart;
        GripStart = rig.GripStart;
        usualMouth = rig.UsualMouth;
        HeadPieces = rig.HeadPieces;
        IsFreeToLook = turn == 1 && act.IsFreeToLook;
        Pieces = [.. attachments.Select(attachment => attachment.Piece)];
        (Head, Box) = Measure();
    }

    public Breed Breed { get; }

    /// <summary>The first piece is the contact shadow.</summary>
    public IReadOnlyList<Piece> Pieces { get; }

    /// <summary>The pieces from this index on lie in front of the edge on which the animal leans.</summary>
    public int FrontStart { get; }

    /// <summary>The pieces from this index on show only while the near paw is closed, in front of what it holds.</summary>
    public int GripStart { get; }

    public Range HeadPieces { get; }

    /// <summary>The animal's head and body, without its tail and props.</summary>
    public SKRect Box { get; }

    /// <summary>The middle of the head at the start of the loop.</summary>
    public SKPoint Head { get; }

    /// <summary>Its head can turn towards something.</summary>
    public bool IsFreeToLook { get; }

    public float LoopSeconds => act.Seconds;

    /// <summary>Writes the place of each piece; a piece that is not shown gets the zero matrix.</summary>
    public void Arrange(in Motion motion, Span<Matrix3x2> places)
    {
        var phase = (act.IsOnBeat ? motion.Beat : motion.Seconds) / act.Seconds % 1;
        Span<Matrix3x2> bones = stackalloc Matrix3x2[Skeleton.BoneCount];
        var turnedBack = IsFreeToLook ? MathF.Max(0, motion.HeadTurn * mirror) : 0;
        var side = turnedBack > .5f ? -1 : 1;
        var gaze = new Vector2(motion.GazeX * mirror * side, motion.GazeY);
        if (IsFreeToLook && motion.HeadTurn != 0)
            gaze -= act.Gaze.PointAt(phase);
        skeleton.Solve(motion with { GazeX = gaze.X, GazeY = gaze.Y }, phase, bones);
        if (turnedBack > 0)
            TurnHead(bones, side * MathF.Max(LeastHeadWidth, MathF.Abs(1 - 2 * turnedBack)));
        var (eyes, mouth) = FaceAt(motion, phase, isTurning: turnedBack is > 0 and < 1);
        var facing = Matrix3x2.CreateScale(mirror, 1);
        for (var i = 0; i < attachments.Length; i++)
        {
            var attachment = attachments[i];
            places[i] = attachment.IsShown(eyes, mouth, motion)
                ? attachment.PlaceAt(phase) * bones[(int)attachment.Bone] * facing
                : default;
        }
    }

    /// <summary>Scales the head sideways on its body; at -1 it looks back.</summary>
    private void TurnHead(Span<Matrix3x2> bones, float width)
    {
        var middle = Vector2.Transform(act.Posture.Head, bones[(int)Bone.Body]);
        var turned = Matrix3x2.CreateScale(width, 1, middle);
        for (var bone = Bone.Head; bone <= Bone.FarEar; bone++)
            bones[(int)bone] *= turned;
    }

    private (Eyes, Mouth) FaceAt(in Motion motion, float phase, bool isTurning)
    {
        var (eyes, mouth) = (act.Eyes.StepAt(phase), act.Mouth.Length == 0 ? usualMouth : act.Mouth.StepAt(phase));
        if (motion.Chew != 0)
            return (Eyes.Happy, motion.Chew > .3f ? Mouth.Round : Mouth.Smile);
        if (motion.Joy > .5f)
            return (eyes == Eyes.Hearts ? eyes : Eyes.Happy, Mouth.Open);
        if (IsFreeToLook && motion.HeadTurn != 0)
            eyes = Eyes.Open;
        return ((motion.Blink > .5f || isTurning) && eyes is not (Eyes.Happy or Eyes.Hearts or Eyes.Dizzy) ? Eyes.Shut : eyes, mouth);
    }

    private (SKPoint, SKRect) Measure()
    {
        Span<Matrix3x2> bones = stackalloc Matrix3x2[Skeleton.BoneCount];
        skeleton.Solve(default, 0, bones);
        var head = bones[(int)Bone.Head].Translation * new Vector2(mirror, 1);
        var size = skeleton.Size;
        var top = head.Y + MathF.Min(-44, Breed.Ear.Outer.Bounds.Top * .9f) * act.Posture.HeadSize * size;
        var half = MathF.Max(act.Posture.Shadow.Width, 34) * size;
        return (new(head.X, head.Y), new(MathF.Min(head.X - 48 * size, -half), top, MathF.Max(head.X + 48 * size, half), 4));
    }
}
