using Engine;

namespace Brambleway;

/// <summary>Makes the button beside it audible.</summary>
public sealed class ButtonClickSoundEffector(string id = SoundId.ButtonClick) : Component
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    /// <summary>None for a button whose tap sounds by itself.</summary>
    public string? Id { get; set; } = id;

    protected override void Created() => ((Touchable)Object).Clicking += () => soundPlayer.PlayOneShotEffect(Id);
}
