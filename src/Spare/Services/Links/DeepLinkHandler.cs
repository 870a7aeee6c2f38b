namespace Brambleway;

/// <summary>Notes the address that the game was opened with. The desktop program registers no address of its own.</summary>
public sealed class DeepLinkHandler
{
    public string DeeplinkURL { get; private set; } = "[none]";

    public void OnDeepLinkActivated(string url)
    {
        Logger.Debug($"Deeplink : {url}", nameof(DeepLinkHandler));
        DeeplinkURL = url;
    }
}
