using Engine;

namespace Brambleway;

/// <summary>The settings and the choice of a language.</summary>
public sealed class SettingsInstaller : PlayInstaller
{
    public override IEnumerable<RoundButton> Menu => [SettingsButton.Build()];

    public override IEnumerable<Element> Dialogs => [Place(new SettingsDialog()), Place(new LanguageSelectDialog())];
}
