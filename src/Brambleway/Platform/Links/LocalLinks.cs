using Engine;

namespace Brambleway;

/// <summary>Opens web addresses in the browser and a card for an empty address. Shares through the clipboard.</summary>
public sealed class LocalLinks(Clocks clocks, Stage stage, PlatformScreens screens) : StandIn(clocks), ILinks
{
    /// <summary>Only the real program sets this and <see cref="Clipboard"/>, so that tests never touch the system.</summary>
    public Action<Uri>? Browser { get; set; }

    public Action<string>? Clipboard { get; set; }

    public void Open(string address, LinkTarget target = LinkTarget.Page)
    {
        if (address == "")
        {
            ShowCard("LinkCard", close => LinkCards.Build(target, close), ComeBack);
        }
        else if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https")
        {
            Browser?.Invoke(uri);
            Answer(_ => ComeBack());
        }
        else
        {
            Logger.Warning($"{address} is not a web address and is not opened.", nameof(LocalLinks));
        }
    }

    public void Share(string text, string link, Action<string> closed)
    {
        var message = $"{text} {link}".Trim();
        ShowCard("ShareSheet", close => LinkCards.Share(message, () => Clipboard?.Invoke(message), close), () => closed("Done"));
    }

    private void ShowCard(string name, Func<Action, DialogBody> build, Action closed)
    {
        Element card = null!;
        card = screens.OpenDialog(name, build(Close), Close);

        void Close()
        {
            screens.Close(card);
            closed();
        }
    }

    private void ComeBack()
    {
        stage.Tell(ApplicationEvent.Paused);
        stage.Tell(ApplicationEvent.Resumed);
    }
}
