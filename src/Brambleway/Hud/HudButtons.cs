/*
 * Gathers what the installers contribute into one layer: the tray, a corner column, the dock with
 * its buttons and the drop-down menu, beside the HudState that decides when the pieces show.
 */
using Engine;

namespace Brambleway;

/// <summary>The layer of the tray and the dock.</summary>
public static class HudButtons
{
    /// <summary>
    /// Later children lie over earlier ones, so the docked buttons must follow the dock's plate.
    /// </summary>
    public static Element Build(PlayInstaller[] installers) => new Layers(nameof(HudButtons))
    {
        Components = [new HudState(), new HiddenBehindDialogs()],
        Children =
        [
            ButtonTray.Build(installers.SelectMany(installer => installer.Tray)),
            new Column("Corner")
            {
                Width = 320,
                Tall = false,
                Pin = HudLayout.InRow(1),
                Gap = Gaps.S,
                Components = [new CornerPlace()],
                Children = [.. installers.SelectMany(installer => installer.Corner)],
            },
            Dock.Build(),
            .. installers.SelectMany(installer => installer.Docked),
            DropDownMenu.Build(installers.SelectMany(installer => installer.Menu)),
        ],
    };
}
