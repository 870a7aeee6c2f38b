namespace Vesk.Privacy;

/// <summary>Whether the system has to ask before advertisers may track the player. The desktop has no such prompt.</summary>
public sealed class ATTConsent(ATTPromptBroker attPromptBroker)
{
    public ATTPromptBroker Broker => attPromptBroker;

    public TrackingStatus Status => attPromptBroker.Status;

    public bool IsApplyOSAndVersion() => attPromptBroker.Prompt != null;

    public bool IsDetermine() => attPromptBroker.IsDetermine();

    public bool NeedToShowPrompt() => !IsDetermine();
}
