using System.Numerics;

namespace Vesk.Effect;

/// <summary>A short effect that can be shown anywhere.</summary>
public interface IPlayable
{
    void Play();

    /// <summary>At a place of the world.</summary>
    void Play(Vector2 to);

    void Stop();
}
