using Engine;

namespace Vesk.UI;

/// <summary>What an <see cref="OptionDialog"/> shows above its answers.</summary>
public sealed record Question(string Text)
{
    /// <summary>The words of the ribbon.</summary>
    public string Title { get; init; } = "";

    /// <summary>The subject, such as an icon or a photo.</summary>
    public Element? Picture { get; init; }

    /// <summary>Stands below the answers.</summary>
    public Element? Footer { get; init; }

    /// <summary>Called when the dialog closes, whatever the answer was.</summary>
    public Action? Closed { get; init; }
}
