/*
 * Builds the HUD layer from the pieces that the installers contribute, and fades it as a whole.
 * Build puts a HudButtons component on the layer, which listens for overlays being shown or hidden
 * and for changes of the platform screens. Each of these signals leads to Fade, which works out
 * the opacity anew from the current state, so no count of open dialogs has to be kept.
 */
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>The layer of the tray and the dock. It fades out behind dialogs, so that only the park and the status bar show there.</summary>
public sealed class HudButtons : Component
{
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly Overlay.ShowSubject showSubject = null!;
    [Inject] private readonly Overlay.HideSubject hideSubject = null!;
    [Inject] private readonly PlatformScreens platformScreens = null!;

    public static Element Build(PlayInstaller[] installers) => new Layers(nameof(HudButtons))
    {
        Components = [new HudButtons()],
        Children =
        [
            ButtonTray.Build(installers.SelectMany(installer => installer.Tray)),
            new Column("Corner")
            {
                Width = 320,
                Tall = false,
                Pin = HudLayout.InRow(1),
                Gap = Gaps.S,
                Children = [.. installers.SelectMany(installer => installer.Corner)],
            },
            Dock.Build(),
            .. installers.SelectMany(installer => installer.Docked),
            DropDownMenu.Build(installers.SelectMany(installer => installer.Menu)),
        ],
    };

    protected override void Created()
    {
        Own(showSubject.Stream.Subscribe(_ => Fade()));
        Own(hideSubject.Stream.Subscribe(_ => Fade()));
        platformScreens.Changed += Fade;
    }

    /// <summary>
    /// Own looks after the two stream subscriptions, but this is a plain event and would go on
    /// calling Fade on a destroyed layer.
    /// </summary>
    protected override void Destroyed() => platformScreens.Changed -= Fade;

    private void Fade()
    {
        // Overlays of other types leave the buttons visible.
        var isCovered = platformScreens.IsAnyOpen || overlays.Showing.Exists(static overlay => overlay is Dialog or PopUp);
        ((Element)Object).FadeTo(isCovered ? 0 : 1, Dimmer.FadeSeconds).InRealTime();
    }
}
