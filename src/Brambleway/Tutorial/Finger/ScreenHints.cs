/*
 * Looks a step up in a table of object names, walks those names down the interface tree, and asks
 * the fingers what a click at the middle of the found element would hit. An element that is out of
 * its list's view yields a drag instead. If no name helps, an animal or a piece of furniture in
 * the park, or free ground, may serve. Nothing is kept between calls, so a hint holds only for the
 * state of the screen at that moment. TargetOf then collects what surrounds the target of such a
 * hint.
 */
using System.Numerics;
using Engine;
using Vesk.Android;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;
using Gesture = Brambleway.Hint.Gesture;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>What the finger shows outside the kitchen: the first of a step's targets that a click would reach now.</summary>
public sealed class ScreenHints : IHints
{
    /// <summary>
    /// Three names in one string, which Rows splits at the blanks. As a later target of a step that
    /// buys something, it leads out of the catalog when the wanted button can't be reached.
    /// </summary>
    private const string CatalogClose = "Windows Catalog Close";

    /// <summary>The closet shows an ad along its lower edge.</summary>
    private const float ClosetBannerHeight = 190;

    /// <summary>Of the height of an animal, from its ears down.</summary>
    private const float FaceShare = .65f;

    /// <summary>
    /// A target is a list of object names, each somewhere below the one before, or any button that <see cref="LeadsBack"/>.
    /// </summary>
    private static readonly Dictionary<Step, (Word Words, string[][] Targets)> Rows = new (Step Step, Word Words, string[] Targets)[]
    {
        (Step.ClickShopButton,                    Word.GuideOpenShop,     ["ShopButton"]),
        (Step.BuyFurnitureBox,                    Word.GuideBuyBox,       ["NormalFurnitureBox Buy", CatalogClose]),
        (Step.ClickBackWorld,                     Word.GuideBackToGarden, ["Shop Header Close", CatalogClose]),
        (Step.ClickEditButton,                    Word.GuideDecorate,     ["EditToggleButton EditButton"]),
        (Step.ClickGreenMat,                      Word.GuidePickMat,      ["GreenMatCard", $"EditorTabs {Word.Furniture.Text()}", "Hud Confirm"]),
        (Step.ClickPlaceButton,                   Word.GuidePlaceMat,     ["Hud Confirm"]),
        (Step.ClickEditDoneButton,                Word.GuideFinish,       ["DoneButton"]),
        (Step.ClickMapButton,                     Word.GuideOpenMap,      ["MapButton"]),
        (Step.ClickBenchButton,                   Word.GuideVisitBench,   ["Map WindBlowBench"]),
        (Step.ClickGoldie,                        Word.GuideSayHello,     []),
        (Step.ClickTakeOrderButton,               Word.GuideTakeOrder,    [nameof(TakingOrderButton)]),
        (Step.ClickShopButtonForInstall,          Word.GuideOpenShop,     ["ShopButton", nameof(LeadsBack)]),
        (Step.ClickShopButtonForChristmas,        Word.GuideOpenShop,     ["ShopButton", nameof(LeadsBack)]),
        (Step.BuyChristmasBox,                    Word.GuideBuyBox,       ["Shop ChristmasBox Buy", CatalogClose]),
        (Step.ClickShopButtonForBestFriendCoupon, Word.GuideOpenShop,     ["ShopButton", nameof(LeadsBack)]),
        (Step.BuySpecialBox,                      Word.GuideBuyBox,       ["Shop SpecialBox Buy", "ReturnsTitle", CatalogClose]),
        (Step.ClickCostumeShopButton,             Word.GuideSeeCostumes,  ["CostumeShopButton", nameof(LeadsBack)]),
        (Step.ClickMakeFurballButton,             Word.GuideSpinYarn,     ["MakeButton"]),
        (Step.ClickDoneNowButton,                 Word.GuideSkipWait,     ["MakeCompleteButton"]),
        (Step.ClickClaimButton,                   Word.GuideTakeYarn,     ["MakeYarnResultPopUp ClaimButton"]),
        (Step.BuyCostume,                         Word.GuideBuyMane,      ["CostumeDeal4 Buy"]),
        (Step.ClickBackButton,                    Word.GuideBackToGarden, ["CostumeShop Header Close"]),
        (Step.ClickDropDownButton,                Word.GuideOpenMenu,     ["DropDownMenu Button", nameof(LeadsBack)]),
        (Step.ClickClosetButton,                  Word.GuideOpenCloset,   ["ClosetButton", "DropDownMenu Button", nameof(LeadsBack)]),
        (Step.ClickGoldieCostume,                 Word.GuideTryOn,        ["CostumeElement0"]),
    }.ToDictionary(row => row.Step, row => (row.Words, Array.ConvertAll(row.Targets, target => target.Split(' '))));

    /// <summary>What may be open when a later tutorial begins: the editor, a window, the map or a dialog.</summary>
    private static readonly string[] Places = ["Screen/Hud", "Screen/Windows", "Screen/Dialogs"];

    /// <summary>
    /// Split already, since it goes straight to Reach and not through Rows.
    /// </summary>
    private static readonly string[] FeatureGuideButton = ["Hud", "FeatureGuideButton"];

    /// <summary>World units from the middle of the screen, the nearest first.</summary>
    private static readonly Vector2[] GroundPoints =
        [.. from x in Enumerable.Range(-2, 5) from y in Enumerable.Range(-4, 9) orderby x * x + y * y select new Vector2(x, y)];

    [Inject] private readonly SelectSubject selection = null!;
    [Inject] private readonly SubScene subScene = null!;
    /// <summary>
    /// Tells what lies foremost at a point of the window; each test of whether a click gets through
    /// rests on it.
    /// </summary>
    [Inject] private readonly Fingers fingers = null!;
    [Inject] private readonly AndroidUIStacker androidUIStacker = null!;
    [Inject] private readonly ToastPool toasts = null!;
    [Inject] private readonly WildlifeList wildlife = null!;
    [Inject] private readonly FeatureGuide featureGuide = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;

    /// <summary>
    /// The common parent of the camera, the screen, the stations and the park, from which lookups
    /// by name start.
    /// </summary>
    private SceneObject Root => uiCamera.Object.Parent!;

    /// <summary>Stands for free ground.</summary>
    private SceneObject Ground => Root.Find("Stations");

    /// <summary>
    /// Expects a hint made here. For the button that takes an order, the line surrounds the whole
    /// order and the wish is lit too.
    /// </summary>
    public GuideTarget TargetOf(Hint hint)
    {
        var target = hint.Target;
        // Null outside the closet. Inside, it adds the animal to what is lit, the arrows to what
        // covers it, and the height of the ad, 190 instead of 0.
        var closet = target.GetAbove<Closet>();
        return new()
        {
            Shapes = target == Ground ? [] : [target.GetAbove<GuestOrder>()?.Object ?? target],
            LitWith = closet != null ? [closet.Navigation.Animal] : target.GetAbove<GuestOrder>()?.Wish is { } wish ? [wish] : [],
            Covers = closet?.Navigation.Arrows ?? [],
            Frame = FrameOf(target),
            Icon = IconOf(target),
            Forbidden = FacesAround(target),
            BannerHeight = closet == null ? 0 : ClosetBannerHeight,
        };
    }

    /// <summary>The faces of the park's animals that nothing covers, without the one that is to be clicked.</summary>
    private IEnumerable<Area> FacesAround(SceneObject target) => mainCamera.Object.Scene!.Stage.Seen.OfType<AnimalView>()
        .Where(animal => animal.Object.Layer == Layer.World && animal.Object != target)
        .Select(animal => uiCamera.FromCamera(mainCamera, animal.WorldExtent))
        .Select(static area => area with { Bottom = area.Top - area.Height * FaceShare })
        .Where(area => !fingers.IsOverInterface(uiCamera.WorldToWindow(area.Middle)));

    /// <summary>Only while nothing is open, so that it hides no menu, and while no toast would lie over its caption.</summary>
    public Hint? GuideButton() => !androidUIStacker.IsUIStacked && toasts.ShowingCount == 0 && Reach(FeatureGuideButton) is { } hint
        ? hint with
        {
            Words = featureGuide.IsAllCurrentFeatureTaskDone() ? Word.GuideTaskDone : Word.GuideSeeTask,
            IsUnshaded = true,
            IsUnlined = true,
            IsBehindMenus = true,
        }
        : null;

    /// <summary>
    /// Tries the targets of the row in order, then the park. Null also covers the case that the
    /// target exists but something lies over it.
    /// </summary>
    public Hint? For(Step step)
    {
        // A step without a row ends here, so it never gets the hint for free ground either.
        if (!Rows.TryGetValue(step, out var row))
            return null;
        // The order is the priority. For ClickClosetButton, the closet's button wins if it can be
        // reached, then the button of the menu, then any way back.
        foreach (var names in row.Targets)
        {
            if (Reach(names) is not { } hint)
                continue;
            // A drag keeps the general caption of its gesture and the shade. Otherwise only the
            // first target gets the words of the step, as the later ones merely lead to it.
            // Comparing the arrays by reference is enough, because names comes from this same row.
            return hint.IsDrag ? hint : hint with
            {
                Words = names == row.Targets[0] ? row.Words : null,
                IsDetour = names != row.Targets[0],
                IsUnshaded = step is Step.ClickPlaceButton or Step.ClickClaimButton or Step.ClickTakeOrderButton,
            };
        }
        // Reached when no named target can be clicked or scrolled to. ClickGoldie has an empty
        // list and comes here at once. While the order button is missing, ClickTakeOrderButton
        // points at Goldie as a detour. The comparison with DoneWelcome depends on the order in
        // which the steps are declared, and the arms above it win even if InPark gives null.
        return step switch
        {
            Step.ClickGoldie or Step.ClickTakeOrderButton => InPark(
                wildlife.Find(BreedScriptableDictionary.Key.Goldie)?.Object.Find("Sprite"), Area.Around(new(.12f, 1.12f), new(1.6f, 1.8f)),
                row.Words,
                isDetour: step == Step.ClickTakeOrderButton),
            Step.ClickPlaceButton => InPark(
                Root.Find("Park").FindActive(nameof(Furniture.Id.GreenMat)), Area.Around(default, new(1.2f, .8f)), row.Words, isDetour: true),
            > Step.DoneWelcome when selection.Selected.Count > 0 && subScene.Current == SubScene.Scene.World => OnFreeGround(),
            _ => null,
        };
    }

    /// <summary>The caption below a round button, a costume with its name, or the goods that a button buys: only the button is lit.</summary>
    private static Area? FrameOf(SceneObject target) => target switch
    {
        Button when Above<ShopCard>(target) is { } goods => goods.WorldArea,
        RoundButton when target.TryFind("Caption") is Label { Length: > 0 } caption => ScreenContents.TextBoundsOf(caption),
        Touchable place when place.TryGet<CostumeElement>() != null => place.WorldArea,
        _ => null,
    };

    /// <summary>
    /// Starts with the place itself, so an element that is a T counts as its own answer. Null if
    /// the top is reached without one.
    /// </summary>
    private static T? Above<T>(SceneObject? place)
        where T : SceneObject => place == null ? null : place as T ?? Above<T>(place.Parent);

    /// <summary>The icon of a button, the animal at a place of the map.</summary>
    private static Area? IconOf(SceneObject target) => target switch
    {
        IconButton button => button.Icon.WorldArea,
        MapPlace place => place.Resident.WorldArea,
        _ => null,
    };

    /// <summary>The menu of a selected thing replaces the buttons, until a click on nothing deselects it.</summary>
    private Hint? OnFreeGround()
    {
        // Covers 45 offsets from the camera, five across and nine up, beginning with (0, 0) and
        // ending at the corners such as (2, 4).
        foreach (var point in GroundPoints)
        {
            // Stricter than the test for the park: not even a thing of the world that takes clicks
            // may be here, since a click on it would not be one on nothing.
            if (fingers.AreaAt(uiCamera.WorldToWindow(uiCamera.Object.WorldPosition + point)) == null)
                return new(Gesture.Touch, Ground, Area.Around(point, new(.7f))) { IsUnshaded = true, IsDetour = true };
        }
        // Every point is taken, so there is no hint for now.
        return null;
    }

    /// <summary>
    /// The area is in the target's own space. Gives null if the target is missing, its middle is
    /// outside the window, or the interface covers it.
    /// </summary>
    private Hint? InPark(SceneObject? target, Area area, Word words, bool isDetour)
    {
        if (target == null)
            return null;
        var hint = new Hint(Gesture.Touch, target, area) { Words = words, IsDetour = isDetour };
        // The hint is built before the test because it converts its area by the layer of its
        // target: things of the world go through the main camera.
        var point = hint.PointFor(uiCamera, mainCamera);
        return uiCamera.WindowSight.Contains(point) && !fingers.IsOverInterface(uiCamera.WorldToWindow(point)) ? hint : null;
    }

    /// <summary>
    /// Goes through the HUD, then the windows, then the dialogs, and takes the first exit that a
    /// click would reach. One that lies below an open dialog is passed over that way.
    /// </summary>
    private Hint? WayBack() => Places.SelectMany(place => Root.Find(place).GetBelow<LeadsBack>())
        .Select(static exit => (Element)exit.Object).FirstOrDefault(IsReachable) is { } button ? Hint.At(button) : null;

    /// <summary>
    /// Gives a touch if the middle of the element is free, a drag if scrolling would bring it into
    /// view, and null otherwise.
    /// </summary>
    private Hint? Reach(string[] names)
    {
        // This single name is a marker and not the name of an object, so it must be caught before
        // the search.
        if (names is [nameof(LeadsBack)])
            return WayBack();
        // Each name is searched below the object found before: "Windows Catalog Close" finds the
        // windows, in them the catalog, and in that its close button. One failure makes the rest
        // null.
        var found = Root.TryFind("Screen");
        foreach (var name in names)
            found = found?.FindActive(name);
        if (found is not Element target)
            return null;
        if (!IsReachable(target))
            return ScrollTo(target);
        // A costume is clicked at its picture, drawn in a little from the edge, and not over its
        // whole place.
        return target.TryGet<CostumeElement>() is { } place ? Hint.At(target) with { Area = place.PictureArea.Grow(-Gaps.S) } : Hint.At(target);
    }

    /// <summary>The drag that brings an element back into its list's view, or from under the window's header.</summary>
    private Hint? ScrollTo(Element target)
    {
        // A list that is itself covered at its middle can't be dragged, so there is no hint then.
        if (target.GetAbove<Scroller>()?.Object is not Element list || !IsReachable(list))
            return null;
        var place = target.WorldArea.Middle;
        // A vertical drag can't help a target that is beside the list. If the point already meets
        // the list, the target is not out of view but hidden by something in the list, and
        // scrolling is no remedy.
        if (place.X < list.WorldArea.Left || place.X > list.WorldArea.Right || IsMet(list, place))
            return null;
        // Y grows upwards. With the middle of the list at 0, a target at 5 lies above, so the
        // content has to come down; one at -5 needs the opposite drag.
        return Hint.At(list, place.Y > list.WorldArea.Middle.Y ? Gesture.ScrollDown : Gesture.ScrollUp);
    }

    /// <summary>
    /// Only the middle counts: an element that is half covered still passes while its middle is
    /// free.
    /// </summary>
    private bool IsReachable(Element target) => IsMet(target, target.WorldArea.Middle);

    /// <summary>
    /// True if the foremost touch area at the point belongs to the target or to something below it
    /// in the tree.
    /// </summary>
    private bool IsMet(Element target, Vector2 point)
    {
        // Outside the window there is no hit, which makes the result false.
        var hit = uiCamera.WindowSight.Contains(point) ? fingers.AreaAt(uiCamera.WorldToWindow(point))?.Object : null;
        // Climbs from the hit to its parents, so that a touch area on a child counts for the
        // element that holds it. Running out of parents means that something else was hit.
        while (hit != null && hit != target)
            hit = hit.Parent;
        return hit != null;
    }
}
