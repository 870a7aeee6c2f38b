namespace Art;

/// <summary>A prop or an effect of an act: a drawing that follows a bone. Its arrays are keys as in <see cref="Act"/>.</summary>
internal sealed record Thing(Piece Piece, Bone Bone, params float[] At)
{
    public float[] Turn { get; init; } = [];
    public float[] Size { get; init; } = [1];
    public Depth Depth { get; init; }

    /// <summary>
    /// Above 0, so many copies rise one after the other from the first point of <see cref="At"/> to the second, growing and
    /// shrinking.
    /// </summary>
    public int Copies { get; init; }

    /// <summary>How high the flight of a copy arches.</summary>
    public float Arch { get; init; }

    /// <summary>Flights of each copy in one loop.</summary>
    public int Rate { get; init; } = 1;
}

internal enum Depth { UnderPaws, Behind, UnderHead, InFront }
