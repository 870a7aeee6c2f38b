using System.Numerics;
using Brambleway;
using Engine;

namespace Vesk.Effect;

/// <summary>
/// A word with an icon that jumps up and disappears. An animator moves the child "Container" and deactivates it at the end.
/// </summary>
public class TextAndIconEffect(string soundId) : Component, IPlayable
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    protected SceneObject Container { get; private set; } = null!;

    public void Play(Vector2 to)
    {
        Object.WorldPosition = to;
        Play();
    }

    /// <summary>Restarts if it is already playing.</summary>
    public virtual void Play()
    {
        Container.Active = false;
        Container.Active = true;
        soundPlayer.PlayOneShotEffect(soundId);
    }

    public void Stop() => Container.Active = false;

    protected override void Created()
    {
        Container = Object.Find("Container");
        Container.Active = false;
    }
}
