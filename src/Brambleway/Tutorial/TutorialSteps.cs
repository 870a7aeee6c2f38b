using Engine;
using Vesk.Event;
using Vesk.UI;
using static Vesk.Tutorial.TutorialManager.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

/// <summary>
/// Which event ends a step, and which sends it back. Speeches, gifts and last steps end by themselves, and the ways between the
/// kitchen's stations are in <see cref="KitchenTutorialStepper"/>.
/// </summary>
public sealed class TutorialSteps(
    Overlay.ShowSubject overlayShows,
    Overlay.HideSubject overlayHides,
    Shop.OpenSubject shopOpens,
    Furniture.CreateSubject newFurniture,
    BaseEditor.TabChangeSubject editorTabChanges,
    SelectSubject selections,
    DeselectSubject deselections,
    World.TransitSubject parkReturns,
    ContextMenus.ContextMenuChangeSubject menuChanges,
    Areas.MoveSubject areaMoves,
    IGuest.TakingOrderSubject orders,
    Kitchen.TransitCompleteSubject kitchenArrivals,
    ConeStand.ConeSelectedSubject cones,
    IceCreamMachineHolder.HoldIceCreamSubject holds,
    ToppingDrawers.OpenedToppingDrawerChangeSubject drawerChanges,
    IceCreamMaker.AddToppingSubject toppings,
    Paw.TakeIceCreamSubject handOvers,
    Purchaser.TrySubject purchaseTries,
    CostumeShop.OpenSubject costumeShopOpens,
    DropDownMenu.OpenSubject dropDownMenuOpens,
    CostumeElement.ClickSubject costumeClicks,
    FurnitureBoxPopUp furnitureBoxPopUp,
    Furniture furniture,
    ToppingDrawers drawers,
    IceCreamMaker maker,
    CostumeShop costumeShop,
    MakeYarnResultPopUp makeYarnResultPopUp,
    BronzeYarnPersistence bronzeYarn,
    CostumeScriptableDictionary costumeDic,
    Costume costumes)
{
    /// <summary>How many pieces the first order asks for.</summary>
    public const int Sprinkles = 5;

    private const int DogSnacks = 3;

    /// <summary>
    /// The fur balls for the lion mane are spent: its yarn is being made, waits in the costume shop, or is already in the purse.
    /// </summary>
    public bool IsYarnForManeMade => MakeYarn.Timer.IsRunning() || costumeShop.IsMakeYarnComplete || HasYarnForMane;

    private bool HasYarnForMane =>
        costumes.IsOwn(Costume.Id.LionMane) || bronzeYarn.IsEnough(costumeDic.Get(Costume.Id.LionMane).Price);

    private CostumeShopMakeYarn MakeYarn => costumeShop.MakeYarn;

    /// <summary>
    /// Publishing is synchronous, so the other listeners of an event see the new step after a row that begins with "Before", and
    /// still the old one after a row that begins with "After". Where something is to be bought, an attempt is enough: a player who
    /// has spent the gift on something else would be stuck.
    /// </summary>
    public IEnumerable<Row> Rows =>
    [
        After(ClickShopButton, shopOpens, ShowsFurniture),
        After(BuyFurnitureBox, overlayHides, static hidden => hidden.Obj is FurnitureBoxPopUp),
        After(BuyFurnitureBox, newFurniture, created => created.Id == Furniture.Id.GreenMat && !furnitureBoxPopUp.IsShowing),
        Before(ClickBackWorld, overlayHides, static hidden => hidden.Obj is Shop, log: "done_tutorial_buy_green_mat"),
        After(ClickEditButton, editorTabChanges, static tab => tab != null),
        After(ClickGreenMat, selections, static selected => IsGreenMat(selected.Obj)),
        After(ClickPlaceButton, deselections, left => IsGreenMat(left.Obj) && furniture.IsPlaced(Furniture.Id.GreenMat)),
        After(ClickPlaceButton, deselections, left => IsGreenMat(left.Obj) && !furniture.IsPlaced(Furniture.Id.GreenMat), goesBack: true),
        After(ClickEditDoneButton, parkReturns, log: "done_tutorial_place_green_mat"),
        After(ClickMapButton, menuChanges, static menu => menu is Map),
        Before(ClickBenchButton, areaMoves, static move => move.To.Id == Areas.Id.WindBlowBench),
        Before(ClickBenchButton, menuChanges, static menu => menu is not Map, goesBack: true),
        Before(ClickGoldie, selections, static selected => selected.Obj.TryGet<WildlifeZone>() != null),
        Before(ClickTakeOrderButton, orders),
        Before(MoveToKitchen, kitchenArrivals, log: "done_tutorial_move_to_kitchen"),
        Before(SelectCone, cones, static selected => selected.Value.Type == ConeType.Original, log: "done_tutorial_select_cone"),
        Before(ClickConeToHolder, holds),
        Before(ClickSprinkleDrawer, drawerChanges, static drawer => drawer?.Topping == Topping.Sprinkles),
        Before(AddSprinkleToCone, toppings, static added => added is { Topping: Topping.Sprinkles, TotalAmount: >= Sprinkles }),
        Before(AddSprinkleToCone, drawerChanges, static drawer => drawer?.Topping != Topping.Sprinkles, goesBack: true),
        Before(ClickDogSnackDrawer, drawerChanges, static drawer => drawer?.Topping == Topping.DogSnack),
        Before(AddDogSnackToCone, toppings, static added => added is { Topping: Topping.DogSnack, TotalAmount: >= DogSnacks }),
        Before(AddDogSnackToCone, drawerChanges, static drawer => drawer?.Topping != Topping.DogSnack, goesBack: true),
        Before(DragIceCreamToPaw, handOvers, log: "done_tutorial_give_ice_cream_to_animal"),
        After(DoneSellIceCream, overlayHides, static hidden => hidden.Obj is TamedPopUp, log: "done_tutorial_move_out_kitchen"),

        After(ClickShopButtonForInstall, shopOpens, ShowsFurniture),

        After(ClickShopButtonForChristmas, shopOpens, ShowsReturns),
        Before(BuyChristmasBox, purchaseTries, IsFor<ChristmasBox>),

        After(ClickShopButtonForBestFriendCoupon, shopOpens, ShowsReturns),
        Before(BuySpecialBox, purchaseTries, IsFor<SpecialBox>),

        After(ClickCostumeShopButton, costumeShopOpens),
        Before(ClickDoneNowButton, overlayShows, static shown => shown.Obj is MakeYarnResultPopUp),
        Before(ClickClaimButton, overlayHides, static hidden => hidden.Obj is MakeYarnResultPopUp),
        Before(BuyCostume, purchaseTries, static tried => tried.Purchaser.Method == PaymentMethod.BronzeYarn),
        Before(ClickBackButton, overlayHides, static hidden => hidden.Obj is CostumeShop),
        Before(ClickDropDownButton, dropDownMenuOpens),
        Before(ClickClosetButton, overlayShows, static shown => shown.Obj is Closet),
        After(ClickGoldieCostume, costumeClicks, static clicked => clicked.CostumeId == Costume.Id.LionMane),
    ];

    /// <summary>Whether a step can be passed over, because the player did its work ahead of time or before a quit.</summary>
    public bool IsDoneAlready(Step step) => step switch
    {
        ClickSprinkleDrawer => drawers.OpenedToppingDrawer?.Topping == Topping.Sprinkles,
        AddSprinkleToCone => maker.AmountOf(Topping.Sprinkles) >= Sprinkles,
        ClickDogSnackDrawer => drawers.OpenedToppingDrawer?.Topping == Topping.DogSnack,
        AddDogSnackToCone => maker.AmountOf(Topping.DogSnack) >= DogSnacks,
        ClickMakeFurballButton => IsYarnForManeMade,
        ClickDoneNowButton => HasYarnForMane,
        ClickClaimButton => !makeYarnResultPopUp.IsShowing,
        BuyCostume => costumes.IsOwn(Costume.Id.LionMane),
        _ => false,
    };

    private static bool IsGreenMat(SceneObject thing) => thing.TryGet<FurnitureGameObject>()?.Id == Furniture.Id.GreenMat;

    /// <summary>The shop may also open from the inventory or for a flyer.</summary>
    private static bool ShowsFurniture(Shop.OpenSubject.Event opened) => opened is { Tab: ShopTab.Id.Furniture, Target: null };

    private static bool ShowsReturns(Shop.OpenSubject.Event opened) => opened.Tab == ShopTab.Id.Returns;

    private static bool IsFor<TBox>(Purchaser.TrySubject.Event tried)
        where TBox : GiftBox => tried.Purchaser.Object.GetAbove<GiftBoxCard<TBox>>() != null;

    private static Row Before<T>(Step step, Subject<T> subject, Func<T, bool>? isMeant = null, string? log = null, bool goesBack = false) =>
        new(step, Filter(subject.Early, isMeant), goesBack, log);

    private static Row After<T>(Step step, Subject<T> subject, Func<T, bool>? isMeant = null, string? log = null, bool goesBack = false) =>
        new(step, Filter(subject.Late, isMeant), goesBack, log);

    private static R3.Observable<R3.Unit> Filter<T>(R3.Observable<T> stream, Func<T, bool>? isMeant) =>
        (isMeant == null ? stream : stream.Where(isMeant)).AsUnitObservable();

    /// <summary>The log is the name of an analytics event that is sent when the step ends for the first time.</summary>
    public readonly record struct Row(Step Step, R3.Observable<R3.Unit> Event, bool GoesBack, string? Log);
}
