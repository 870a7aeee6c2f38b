namespace Engine;

/// <summary>What a camera sees, and where a finger looks for things.</summary>
[Flags]
public enum Layer
{
    None = 0,
    World = 1,
    Interface = 2,

    /// <summary>What the world shows only close up, and what stands for it from afar.</summary>
    Near = 4,
    Far = 8,
}
