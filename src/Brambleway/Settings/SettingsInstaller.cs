using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>The settings, the choice of a language and the question before the game ends.</summary>
public sealed class SettingsInstaller : PlayInstaller
{
    public override IEnumerable<RoundButton> Menu => [SettingsButton.Build()];

    public override IEnumerable<Element> Dialogs => [Place(new SettingsDialog()), Place(new LanguageSelectDialog())];

    /// <summary>The back key may ask over everything else.</summary>
    public override IEnumerable<Element> Messages => [Place(new AndroidQuitDialog())];
}
