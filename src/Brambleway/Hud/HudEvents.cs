using Vesk.Engage;
using Vesk.Event;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// One stream of all events that show or hide parts of the HUD. A subsystem that takes over the screen adds its events here and
/// to the table of <see cref="HudPiece"/>.
/// </summary>
public sealed class HudEvents(
    GameStarter.StartGameSubject startGameSubject,
    TutorialManager.ChangeSubject tutorialChangeSubject,
    World.TransitSubject worldTransitSubject,
    Kitchen.TransitSubject kitchenTransitSubject,
    BaseEditor.TransitSubject baseEditorTransitSubject,
    IGuest.TakingOrderSubject takingOrderSubject,
    IGuest.PromoteSubject promoteSubject,
    IGuest.HookSubject hookSubject,
    Overlay.ShowSubject overlayShowSubject,
    Overlay.HideSubject overlayHideSubject,
    ScreenCapture.ShowSubject photoShowSubject,
    ScreenCapture.HideSubject photoHideSubject,
    DropDownMenu.OpenSubject menuOpenSubject,
    DropDownMenu.CloseSubject menuCloseSubject)
{
    public R3.Observable<object> Stream { get; } = Observable.Merge(
        Of(startGameSubject),
        Of(tutorialChangeSubject),
        Of(worldTransitSubject),
        Of(kitchenTransitSubject),
        Of(baseEditorTransitSubject),
        Of(takingOrderSubject),
        Of(promoteSubject),
        Of(hookSubject),
        Of(overlayShowSubject),
        Of(overlayHideSubject),
        Of(photoShowSubject),
        Of(photoHideSubject),
        Of(menuOpenSubject),
        Of(menuCloseSubject));

    private static R3.Observable<object> Of<T>(Subject<T> subject)
        where T : notnull => subject.Stream.Select(static happened => (object)happened);
}
