using Engine;
using Vesk.Util;

namespace Vesk.Privacy;

/// <summary>Asks what may leave the player's machine. Nothing does here, so there is nothing to ask.</summary>
public sealed class ConsentFlow : AsyncSceneTransfer.HaveToDo
{
    [Inject] private readonly ATTConsent attConsent = null!;

    /// <summary>Whether the player has to be asked before an advertisement is shown.</summary>
    public bool NeedToShowATTPrompt() => attConsent.NeedToShowPrompt();

    /// <summary>Who asks although there is no need gets a no at once.</summary>
    public void StartPrepermissionATTConsent(Action<bool>? onATTConsentComplete) => onATTConsentComplete?.Invoke(false);

    protected override void FirstFrame() => ItIsDone();
}
