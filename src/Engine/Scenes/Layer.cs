namespace Engine;

/// <summary>What a camera sees, and where a finger looks for things.</summary>
[Flags]
public enum Layer
{
    None = 0,
    World = 1,
    Interface = 2,

    /// <summary>Drawn over the world, and part of photos that leave out the interface.</summary>
    Watermark = 4,
    All = World | Interface | Watermark,
}
