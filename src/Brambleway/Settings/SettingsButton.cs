/*
 * Builds the gear button and opens SettingsDialog from it. The scene is checked at each tap, so
 * during an order the button stays in place but does nothing; tutorials are left to the
 * IgnoredInTutorials component.
 */
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Opens the settings, except during an order or a tutorial.</summary>
public sealed class SettingsButton : Component
{
    [Inject] private readonly SettingsDialog settingsDialog = null!;
    [Inject] private readonly SubScene subScene = null!;

    public static RoundButton Build() => new("SettingsButton", Icons.Gear, Theme.Go)
    {
        Caption = Language.Id.Settings.Text(),
        Components = [new SettingsButton(), new IgnoredInTutorials()],
    };

    protected override void Created() => ((Touchable)Object).Clicked = OnClick;

    private void OnClick()
    {
        if (subScene.Current != SubScene.Scene.Kitchen)
            settingsDialog.Show();
    }
}
