using Brambleway;
using Engine;

namespace Vesk.Sound;

/// <summary>Plays a sound effect when an animation calls it.</summary>
public sealed class AnimatorSoundPlayer(string clipId) : Component
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    public void PlayOneShot() => soundPlayer.PlayOneShotEffect(clipId);
}
