namespace Engine;

/// <summary>Receives the mouse wheel while the pointer is over it.</summary>
public interface IScrollable
{
    /// <summary>Whether it scrolls by pages, from left to right.</summary>
    bool IsPaged { get; }

    /// <summary>Mouse wheel steps; positive is away from the player.</summary>
    void Scroll(float turns);
}
