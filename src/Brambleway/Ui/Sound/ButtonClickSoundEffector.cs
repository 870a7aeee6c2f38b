using Engine;

namespace Brambleway;

/// <summary>Plays a click sound for its object's button.</summary>
public sealed class ButtonClickSoundEffector(string id = SoundId.ButtonClick) : Component
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    /// <summary>None for a button whose action plays its own sound.</summary>
    public string? Id { get; set; } = id;

    protected override void Created() => ((Touchable)Object).Clicking += () => soundPlayer.PlayOneShotEffect(Id);
}
