namespace Engine;

/// <summary>Decides which cameras draw an object and which hit tests find it.</summary>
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
