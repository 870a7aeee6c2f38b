using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>A breed in a pose as pieces, from back to front, and their places at any moment.</summary>
public sealed class Puppet
{
    /// <summary>The height of a sitting animal of the usual size.</summary>
    public const float Height = 128;

    /// <summary>The size of animals in the park, as a share of the size at which they are drawn.</summary>
    public const float ParkScale = .78f;

    public Puppet(Breed breed, Pose pose, Facing facing, Prop prop, IReadOnlyList<Costume> costumes)
    {
        Pieces = [new($"{breed.Key} {pose}", Rig.Bounds, new Animal(breed, pose).Draw)];
        FrontStart = 1;
        Mirror = facing == Facing.Right ? -1 : 1;
        _ = (prop, costumes);
    }

    public IReadOnlyList<Piece> Pieces { get; }

    /// <summary>The pieces from this index on lie in front of the edge on which the animal leans.</summary>
    public int FrontStart { get; }

    /// <summary>The animal's head and body, without its tail and props.</summary>
    public SKRect Box { get; } = new(-50, -125, 50, 4);

    /// <summary>The middle of the head at rest.</summary>
    public SKPoint Head { get; } = new(0, -84);

    private float Mirror { get; }

    /// <summary>Writes the place of each piece; a piece that is not shown gets the zero matrix.</summary>
    public void Arrange(in Motion motion, Span<Matrix3x2> places) =>
        places[0] = Matrix3x2.CreateScale(Mirror, 1 + motion.Breath * .025f - motion.Squash);
}
