using Engine;
using Vesk.Event;
using Vesk.UI;
using static Vesk.Tutorial.TutorialManager.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>
/// Which event ends a step, and which sends it back. Speeches, gifts and last steps end by themselves, and the ways between the
/// kitchen's stations are in <see cref="KitchenTutorialStepper"/>.
/// </summary>
public sealed class TutorialSteps(
    Overlay.ShowSubject overlayShows,
    Overlay.HideSubject overlayHides,
    Shop.OpenSubject shopOpens,
    SelectSubject selections,
    DeselectSubject deselections,
    ContextMenus.ContextMenuChangeSubject menuChanges,
    DropDownMenu.OpenSubject dropDownMenuOpens,
    Areas.MoveSubject areaMoves,
    World.TransitSubject worldTransits,
    BaseEditor.TabChangeSubject editorTabChanges,
    Wildlife.TakingOrderSubject orders,
    Furniture.CreateSubject newFurniture,
    Furniture furniture,
    FurnitureBoxPopUp furnitureBoxPopUp,
    TamedPopUp tamedPopUp,
    Purchaser.TrySubject purchaseTries,
    CostumeShop.OpenSubject costumeShopOpens,
    CostumeElement.ClickSubject costumeClicks,
    CostumeShop costumeShop,
    Costume costumes)
{
    private CostumeShopMakeYarn MakeYarn => costumeShop.MakeYarn;

    /// <summary>
    /// Publishing is synchronous, so the other listeners of an event see the new step after a row that begins with "Before", and
    /// still the old one after a row that begins with "After". Where something is to be bought, an attempt is enough: a player who
    /// has spent the gift on something else would be stuck.
    /// </summary>
    public IEnumerable<Row> Rows =>
    [
        After(ClickShopButton, shopOpens, ShowsFurniture),
        After(BuyFurnitureBox, Hidings(furnitureBoxPopUp)),
        After(BuyFurnitureBox, newFurniture, created => created.Id == Furniture.Id.GreenMat && !furnitureBoxPopUp.IsShowing),
        Before(ClickBackWorld, overlayHides, static hidden => hidden.Obj is Shop, log: "done_tutorial_buy_green_mat"),
        After(ClickEditButton, editorTabChanges, static tab => tab != null),
        After(ClickGreenMat, selections, static selected => IsGreenMat(selected.Obj)),
        After(ClickPlaceButton, deselections, left => IsGreenMat(left.Obj) && furniture.IsPlaced(Furniture.Id.GreenMat)),
        After(ClickPlaceButton, deselections, left => IsGreenMat(left.Obj) && !furniture.IsPlaced(Furniture.Id.GreenMat), goesBack: true),
        After(ClickEditDoneButton, worldTransits, log: "done_tutorial_place_green_mat"),
        After(ClickMapButton, menuChanges, static menu => menu is Map),
        Before(ClickBenchButton, areaMoves, static move => move.To.Id == Areas.Id.WindBlowBench),
        Before(ClickBenchButton, menuChanges, static menu => menu is not Map, goesBack: true),
        Before(ClickGoldie, selections, static selected => selected.Obj.TryGet<WildlifeZone>() != null),
        Before(ClickTakeOrderButton, orders),
        After(DoneSellIceCream, Hidings(tamedPopUp), log: "done_tutorial_move_out_kitchen"),

        After(ClickShopButtonForInstall, shopOpens, ShowsFurniture),

        After(ClickShopButtonForChristmas, shopOpens, ShowsReturns),
        Before(BuyChristmasBox, purchaseTries, static tried => tried.Method == PaymentMethod.ChristmasCandy),

        After(ClickShopButtonForBestFriendCoupon, shopOpens, ShowsReturns),
        Before(BuySpecialBox, purchaseTries, static tried => tried.Method == PaymentMethod.BestFriendCoupon),

        After(ClickCostumeShopButton, costumeShopOpens),
        Before(ClickDoneNowButton, MakeYarn.Timer.OnComplete),
        Before(ClickClaimButton, overlayHides, static hidden => hidden.Obj is MakeYarnResultPopUp),
        Before(BuyCostume, purchaseTries, static tried => tried.Method == PaymentMethod.BronzeYarn),
        Before(ClickBackButton, overlayHides, static hidden => hidden.Obj is CostumeShop),
        Before(ClickDropDownButton, dropDownMenuOpens),
        Before(ClickClosetButton, overlayShows, static shown => shown.Obj is Closet),
        After(ClickGoldieCostume, costumeClicks, static clicked => clicked.CostumeId == Costume.Id.LionMane),
    ];

    /// <summary>Whether a step can be passed over: after a quit, the player may find its work done.</summary>
    public bool IsDoneAlready(Step step) => step switch
    {
        ClickMakeFurballButton => MakeYarn.Timer.IsRunning(),
        BuyCostume => costumes.IsOwn(Costume.Id.LionMane),
        _ => false,
    };

    private static bool IsGreenMat(SceneObject thing) => thing.TryGet<FurnitureGameObject>()?.Id == Furniture.Id.GreenMat;

    /// <summary>The shop may also open from the inventory or for a flyer.</summary>
    private static bool ShowsFurniture(Shop.OpenSubject.Event opened) => opened is { Tab: ShopTab.Id.Furniture, Target: null };

    private static bool ShowsReturns(Shop.OpenSubject.Event opened) => opened.Tab == ShopTab.Id.Returns;

    private static Row Before<T>(Step step, Subject<T> subject, Func<T, bool>? isMeant = null, string? log = null, bool goesBack = false) =>
        new(step, Filter(subject.Stream, isMeant), IsBeforeOthers: true, goesBack, log);

    private static R3.Observable<R3.Unit> Hidings(ModalOverlay overlay) =>
        Observable.FromEvent(listener => overlay.OnHide += listener, listener => overlay.OnHide -= listener);

    private static Row Before<T>(Step step, R3.Observable<T> stream) => new(step, Filter(stream), IsBeforeOthers: true);

    private static Row After<T>(Step step, Subject<T> subject, Func<T, bool>? isMeant = null, string? log = null, bool goesBack = false) =>
        new(step, Filter(subject.Stream, isMeant), IsBeforeOthers: false, goesBack, log);

    private static Row After<T>(Step step, R3.Observable<T> stream, string? log = null) =>
        new(step, Filter(stream), IsBeforeOthers: false, Log: log);

    private static R3.Observable<R3.Unit> Filter<T>(R3.Observable<T> stream, Func<T, bool>? isMeant = null) =>
        (isMeant == null ? stream : stream.Where(isMeant)).AsUnitObservable();

    /// <summary>The log is the name of an analytics event that is sent when the step ends for the first time.</summary>
    public readonly record struct Row(
        Step Step, R3.Observable<R3.Unit> Event, bool IsBeforeOthers, bool GoesBack = false, string? Log = null);
}
