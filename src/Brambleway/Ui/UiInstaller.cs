/*
 * Supplies the interface parts that subsystems share. The four overridden properties hand over
 * status bars, the settings button, dialogs and message layers, and Bind enters types and names in
 * the play's bindings. Each property builds its elements anew whenever it is read, so a second
 * read gives a second set. Bind names many of the placed types again with Found, while Single
 * covers subjects and helpers that are in none of the lists.
 */
using Engine;
using Vesk.Android;
using Vesk.UI;

namespace Brambleway;

/// <summary>Messages, effects and everything that windows of all subsystems share.</summary>
public sealed class UiInstaller : PlayInstaller
{
    public override IEnumerable<Element> Status => [MainCoinStatusBarView.Build(), MainCloverStatusBarView.Build()];

    public override IEnumerable<RoundButton> Menu => [SettingsButton.Build()];

    public override IEnumerable<Element> Dialogs =>
    [
        Place(new AndroidUIStacker()),
        Place(new SingleOptionDialog()),
        Place(new DoubleOptionDialog()),
        Place(new SettingsDialog()),
        Place(new LanguageSelectDialog()),
        Place(new AndroidExternalStoragePermissionDialog()),
        Place(new Notice(version: "1")),
        Place(new AndroidQuitDialog()),
    ];

    /// <summary>
    /// The names of the two Layers appear again as strings in Bind, so rename them in both places.
    /// </summary>
    public override IEnumerable<Element> Messages =>
    [
        Place(new NPCMessageBox()),
        Place(new GetItemNotifier()),
        new Layers("ToastPool"),
        new Layers("ToastSorting"),
    ];

    /// <summary>
    /// Notice and AndroidQuitDialog are placed as dialogs but get no entry here.
    /// </summary>
    public override void Bind(PlayBindings play) => play
        .Found<AndroidUIStacker>()
        .Single<OverlayList>()
        .Single<Overlay.ShowSubject>()
        .Single<Overlay.HideSubject>()
        .Single<Window.CoverSubject>()
        .Found<SingleOptionDialog>()
        .Found<DoubleOptionDialog>()
        .Found<SettingsDialog>()
        .Found<LanguageSelectDialog>()
        .Found<AndroidExternalStoragePermissionDialog>()
        .Found<NPCMessageBox>()
        .Found<GetItemNotifier>()
        .Place("ToastPool")
        .Place("ToastSorting")
        .Single<ToastPool>()
        .Single<Toaster>()
        .Single<DropDownMenu.OpenSubject>()
        .Single<DropDownMenu.CloseSubject>()
        .Single<HudEvents>()
        .Found<DropDownMenu>()
        .Found<CommonStatusBar>()
        .Found<MainCoinStatusBarView>()
        .Found<MainCloverStatusBarView>();
}
