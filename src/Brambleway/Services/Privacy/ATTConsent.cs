namespace Vesk.Privacy;

/// <summary>Whether advertisers may follow the player through other programs. Ours don't, so nobody has to be asked.</summary>
public sealed class ATTConsent
{
    public bool IsApplyOSAndVersion() => false;

    public bool IsDetermine() => true;

    public bool NeedToShowPrompt() => false;
}
