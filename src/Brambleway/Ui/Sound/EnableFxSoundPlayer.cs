using Brambleway;
using Engine;

namespace Vesk.Sound;

/// <summary>Plays an effect each time that its object appears.</summary>
public sealed class EnableFxSoundPlayer(string clipId) : Component
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    protected override void Enabled() => soundPlayer.PlayOneShotEffect(clipId);
}
