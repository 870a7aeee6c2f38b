/*
 * Plays the sound with the given id, button_click by default, when the HitArea on its object is
 * clicked.
 */
using Engine;

namespace Brambleway;

/// <summary>Makes what is clicked beside it audible.</summary>
public sealed class ButtonClickSoundEffector(string id = "button_click") : Component
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    protected override void Created() =>
        Own(Object.Get<HitArea>().Clicked.Subscribe(_ => soundPlayer.PlayOneShotEffect(id)));
}
