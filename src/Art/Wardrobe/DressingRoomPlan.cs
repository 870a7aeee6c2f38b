namespace Art;

/// <summary>Where things stand in the dressing room: x from its middle, y above its lower edge.</summary>
public sealed class DressingRoomPlan
{
    /// <summary>How far the broadest head reaches to the left of the rug's middle.</summary>
    private const float AnimalReach = 305;

    /// <summary>The lower part of a phone-shaped window belongs to the wardrobe.</summary>
    public static readonly DressingRoomPlan Tall = new();

    public float WallFoot { get; private init; } = 1076;

    public float RugX { get; private init; } = 132;

    public float RugY { get; private init; } = 936;

    /// <summary>The size of animal and rug, as a multiple of that in a phone-shaped window.</summary>
    public float AnimalSize => Detail * Share;

    /// <summary>The size of the animal where there is room enough.</summary>
    public float Detail { get; private init; } = 1;

    /// <summary>A narrow room shows the animal smaller, by this factor.</summary>
    public float Share { get; private init; } = 1;

    public float MirrorX { get; private init; } = -340;

    public float MirrorY { get; private init; } = 1040;

    public float MirrorSize { get; private init; } = 1;

    /// <summary>Whether the animal's name and the buttons for the next ones lie side by side below it.</summary>
    public bool IsWide { get; private init; }

    /// <summary>In landscape the animal and its mirror share what the wardrobe on the right leaves.</summary>
    public static DressingRoomPlan Wide(float width)
    {
        const float detail = 1.72f;
        const float margin = 20;
        var room = width - DressingRoom.WideWardrobeWidth;
        var share = Math.Clamp(room / 1650, .8f, 1);
        var rug = room * .62f;
        var besideAnimal = rug - AnimalReach * detail * share;
        var mirrorSize = MathF.Min(1.6f, (besideAnimal - 2 * margin) / (2 * DressingRoom.MirrorReach));
        return new()
        {
            IsWide = true,
            WallFoot = 620,
            RugX = rug - width / 2,
            RugY = 340,
            Detail = detail,
            Share = share,
            MirrorX = MathF.Min(room * .22f, besideAnimal - margin - DressingRoom.MirrorReach * mirrorSize) - width / 2,
            MirrorY = 570,
            MirrorSize = mirrorSize,
        };
    }
}
