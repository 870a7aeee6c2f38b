namespace Brambleway;

/// <summary>What an address leads to, which decides the card that stands in for an empty one.</summary>
public enum LinkTarget
{
    Page,
    Store,
}

/// <summary>Opens things outside the game: the browser and the share sheet.</summary>
public interface ILinks
{
    /// <summary>The game is paused and resumed for the visit.</summary>
    void Open(string address, LinkTarget target = LinkTarget.Page);

    /// <summary>Calls back with the result code when the sheet closes.</summary>
    void Share(string text, string link, Action<string> closed);
}
