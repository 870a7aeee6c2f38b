using Brambleway;
using Engine;

namespace Vesk.Sound;

/// <summary>An effect that an animation asks for at its moment.</summary>
public sealed class AnimatorSoundPlayer(string clipId) : Component
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    public void PlayOneShot() => soundPlayer.PlayOneShotEffect(clipId);
}
