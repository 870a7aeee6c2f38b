namespace Engine;

/// <summary>Answers to the wheel over it.</summary>
public interface IScrollable
{
    /// <summary>Turns of the wheel, away from the player above 0.</summary>
    void Scroll(float turns);
}
