using System.Numerics;
using Brambleway;
using Engine;

namespace Vesk.Effect;

/// <summary>
/// A word that jumps up with a sign, and is gone. Its child "Container" moves by an animator, which also makes it rest at
/// the end.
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

    /// <summary>From the start, also while it still plays.</summary>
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
