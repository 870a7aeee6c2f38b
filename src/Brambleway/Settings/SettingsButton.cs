using Art;
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Opens the settings, except during an order or a tutorial.</summary>
public sealed class SettingsButton : Component
{
    [Inject] private readonly SettingsDialog settingsDialog = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly SubScene subScene = null!;

    public static RoundButton Build() => new("SettingsButton", Icons.Gear, Theme.Go)
    {
        Caption = Language.Id.Settings.Text(),
        Components = [new SettingsButton()],
    };

    protected override void Created() => ((Touchable)Object).Clicked = OnClick;

    private void OnClick()
    {
        if (subScene.Current != SubScene.Scene.Kitchen && !tutorialManager.IsInTutorialProgress())
            settingsDialog.Show();
    }
}
