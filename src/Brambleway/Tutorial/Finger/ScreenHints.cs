using System.Numerics;
using Art;
using Engine;
using Vesk.Android;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Tutorial;
using Gesture = Brambleway.Hint.Gesture;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>What the finger shows outside the kitchen: the first of a step's targets that a click would reach now.</summary>
public sealed class ScreenHints
{
    private const string CatalogClose = "Windows Catalog Close";

    /// <summary>World units: more than there are between a section's ribbon and its cards.</summary>
    private const float TitleGap = .3f;

    /// <summary>Of the height of an animal, from its ears down.</summary>
    private const float FaceShare = .65f;

    /// <summary>The buttons that lead back to the park: a later tutorial may begin while a window, a dialog, the map or the editor is open.</summary>
    private static readonly string[] ExitButtons =
        [CatalogClose, "Windows Header Close", "Dialogs Close", "Map Close", "HideButton", "Hud Confirm", "DoneButton"];

    /// <summary>A target is a list of object names, each somewhere below the one before.</summary>
    private static readonly Dictionary<Step, string[][]> Targets = new (Step Step, string[] Paths)[]
    {
        (Step.ClickShopButton,                    ["ShopButton"]),
        (Step.BuyFurnitureBox,                    ["NormalFurnitureBox Buy", CatalogClose]),
        (Step.ClickBackWorld,                     ["Shop Header Close", CatalogClose]),
        (Step.ClickEditButton,                    ["EditToggleButton EditButton"]),
        (Step.ClickGreenMat,                      ["GreenMatCard", $"EditorTabs {Language.Id.Furniture.Text()}", "Hud Confirm"]),
        (Step.ClickPlaceButton,                   ["Hud Confirm"]),
        (Step.ClickEditDoneButton,                ["DoneButton"]),
        (Step.ClickMapButton,                     ["MapButton"]),
        (Step.ClickBenchButton,                   ["Map WindBlowBench"]),
        (Step.ClickGoldie,                        []),
        (Step.ClickTakeOrderButton,               [nameof(TakingOrderButton)]),
        (Step.ClickShopButtonForInstall,          ["ShopButton", .. ExitButtons]),
        (Step.ClickShopButtonForChristmas,        ["ShopButton", .. ExitButtons]),
        (Step.BuyChristmasBox,                    ["Shop ChristmasBox Buy", CatalogClose]),
        (Step.ClickShopButtonForBestFriendCoupon, ["ShopButton", .. ExitButtons]),
        (Step.BuySpecialBox,                      ["Shop SpecialBox Buy", "ReturnsTitle", CatalogClose]),
        (Step.ClickCostumeShopButton,             ["CostumeShopButton", .. ExitButtons]),
        (Step.ClickMakeFurballButton,             ["MakeButton"]),
        (Step.ClickDoneNowButton,                 ["MakeCompleteButton"]),
        (Step.ClickClaimButton,                   ["MakeYarnResultPopUp ClaimButton"]),
        (Step.BuyCostume,                         ["CostumeDeal4 Buy"]),
        (Step.ClickBackButton,                    ["CostumeShop Header Close"]),
        (Step.ClickDropDownButton,                ["DropDownMenu Button", .. ExitButtons]),
        (Step.ClickClosetButton,                  ["ClosetButton", "DropDownMenu Button", .. ExitButtons]),
        (Step.ClickGoldieCostume,                 ["CostumeElement0"]),
    }.ToDictionary(row => row.Step, row => Array.ConvertAll(row.Paths, path => path.Split(' ')));

    private static readonly string[] FeatureGuideButton = ["Hud", "FeatureGuideButton"];

    /// <summary>World units from the middle of the screen, the nearest first.</summary>
    private static readonly Vector2[] GroundPoints =
        [.. from x in Enumerable.Range(-2, 5) from y in Enumerable.Range(-4, 9) orderby x * x + y * y select new Vector2(x, y)];

    [Inject] private readonly SelectSubject selection = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly Fingers fingers = null!;
    [Inject] private readonly AndroidUIStacker androidUIStacker = null!;
    [Inject] private readonly WildlifeList wildlife = null!;
    [Inject] private readonly FeatureGuide featureGuide = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;

    private SceneObject Root => uiCamera.Object.Parent!;

    /// <summary>
    /// What belongs inside a button's ring: the caption below a round one, the card of what it buys with its title, or a costume's name.
    /// </summary>
    public static Area? FrameOf(SceneObject target) => target switch
    {
        RoundButton when target.TryFind("Caption") is Label { Length: > 0 } caption => TextBoundsOf(caption),
        { Name: "Buy" } when Above<Card>(target) is { } card => card.WorldArea.Union(TitleOf(target)?.WorldArea ?? card.WorldArea),
        Touchable place when place.TryGet<CostumeElement>() != null => place.WorldArea,
        _ => null,
    };

    /// <summary>The ribbon right above the card of what a button buys. It is lit with the card, and the caption's tail points at it.</summary>
    public static Ribbon? TitleOf(SceneObject target) =>
        target.Name == "Buy" && Above<Card>(target) is { } card && Above<ShopSection>(card)?.Heading.FindActive(nameof(Ribbon)) is Ribbon title
        && title.WorldArea.Grow(TitleGap).Overlaps(card.WorldArea) ? title : null;

    /// <summary>
    /// What the line surrounds: a button, with the dock if it stands there alone, or the card of what it buys; an animal with its wish;
    /// nothing for free ground.
    /// </summary>
    public static SceneObject[] ShapesOf(SceneObject target) => target switch
    {
        { Name: "Stations" } => [],
        { Name: "Buy" } => TitleOf(target) is { } title ? [Above<Card>(target)!, title] : [Above<Card>(target) ?? target],
        { Name: "Sprite" } => [target.Parent!],
        IconButton when target.Parent!.TryFind(nameof(Dock)) is Element { Width: < 2 * Dock.SlotWidth } dock => [dock, target],
        _ => [target],
    };

    /// <summary>Where to click a target that has no visible edge: the icon of a button, the animal at a place of the map.</summary>
    public static Area? IconOf(SceneObject target) => target switch
    {
        IconButton button => button.Icon.WorldArea,
        MapPlace place => place.Resident.WorldArea,
        _ => null,
    };

    /// <summary>The closet shows an ad along its lower edge, in front of the guide.</summary>
    public static float BannerHeightAt(SceneObject target) => target.GetAbove<Closet>() == null ? 0 : 190;

    /// <summary>What the step is about: the animal of the target's window, or the wish of an animal in the park.</summary>
    public static IEnumerable<SceneObject> LitWith(SceneObject target)
    {
        if (target.GetAbove<Closet>() is { } closet)
            return Descendants(closet.Object).OfType<AnimalImage>().Where(static animal => animal.Name != "Reflection");
        return target.GetAbove<GuestOrder>()?.Wish is { } wish ? [wish] : [];
    }

    /// <summary>The closet's arrows lie in front of that animal.</summary>
    public static IEnumerable<SceneObject> CoversOf(SceneObject target) => target.GetAbove<Closet>() is { } closet
        ? Descendants(closet.Object).Where(found => found.Name is "PreviousButton" or "NextButton")
        : [];

    /// <summary>
    /// The whole dialog that holds the target; otherwise the texts, marks, buttons and other cards of its window or of the HUD.
    /// </summary>
    public IEnumerable<Area> KeepClear(SceneObject target) => Above<DialogBody>(target) is { } dialog
        ? [dialog.WorldArea]
        : Around(target)
            .Where(found => found is Label { Length: > 0 } or Flash or Touchable or Card && found != target && found != Above<Card>(target))
            .Where(IsInSight)
            .Select(found => found is Label label ? TextBoundsOf(label) : ((Element)found).WorldArea);

    /// <summary>The animals and goods in the window of the target.</summary>
    public IEnumerable<Area> PicturesAround(SceneObject target) =>
        Around(target).Where(found => found is AnimalImage or Photo).Where(IsInSight).Select(found => ((Element)found).WorldArea);

    /// <summary>The faces of the park's animals that nothing covers, without the one that is to be clicked.</summary>
    public IEnumerable<Area> FacesAround(SceneObject target) => mainCamera.Object.Scene!.Stage.Seen.OfType<AnimalView>()
        .Where(animal => animal.Object.Layer == Layer.World && animal.Object != target)
        .Select(animal => uiCamera.FromCamera(mainCamera, animal.WorldExtent))
        .Select(static area => area with { Bottom = area.Top - area.Height * FaceShare })
        .Where(area => !fingers.IsOverInterface(uiCamera.WorldToWindow(area.Middle)));

    /// <summary>
    /// Whether the part-timer stands in an open window or dialog: her head in a caption would be a second one. A speech has ended before
    /// there is a caption, though it may still be fading.
    /// </summary>
    public bool IsPartTimerInSight() => Descendants(Root.Find("Screen")).OfType<AnimalImage>()
        .Any(image => image.Actor.Figure == Helpers.Penny && image.GetAbove<NPCMessageBox>() == null && uiCamera.WindowSight.Overlaps(VisibleAreaOf(image)));

    /// <summary>Only while nothing is open, so that it hides no menu.</summary>
    public Hint? GuideButton() => !androidUIStacker.IsUIStacked && Reach(FeatureGuideButton) is { } hint
        ? hint with
        {
            Words = featureGuide.IsAllCurrentFeatureTaskDone() ? Language.Id.GuideTaskDone : Language.Id.GuideSeeTask,
            IsUnshaded = true,
            IsUnlined = true,
            IsBehindMenus = true,
        }
        : null;

    public Hint? For(Step step)
    {
        if (!Targets.TryGetValue(step, out var targets))
            return null;
        foreach (var names in targets)
        {
            if (Reach(names) is not { } hint)
                continue;
            return hint.IsDrag ? hint : hint with
            {
                Words = names == targets[0] ? WordsOf(step) : null,
                IsDetour = names != targets[0],
                IsUnshaded = step is Step.ClickPlaceButton or Step.ClickClaimButton or Step.ClickTakeOrderButton,
            };
        }
        return step switch
        {
            Step.ClickGoldie or Step.ClickTakeOrderButton => InPark(
                wildlife.Find(BreedScriptableDictionary.Key.Goldie)?.Object.Find("Sprite"), Area.Around(new(.12f, 1.12f), new(1.6f, 1.8f)), step),
            Step.ClickPlaceButton => InPark(
                Root.Find("Park").FindActive(nameof(Furniture.Id.GreenMat)), Area.Around(default, new(1.2f, .8f)), step),
            > Step.DoneWelcome when selection.Selected.Count > 0 && subScene.Current == SubScene.Scene.World => OnFreeGround(),
            _ => null,
        };
    }

    private static Language.Id? WordsOf(Step step) => step switch
    {
        Step.ClickShopButton or Step.ClickShopButtonForInstall or Step.ClickShopButtonForChristmas
            or Step.ClickShopButtonForBestFriendCoupon => Language.Id.GuideOpenShop,
        Step.BuyFurnitureBox or Step.BuyChristmasBox or Step.BuySpecialBox => Language.Id.GuideBuyBox,
        Step.ClickBackWorld or Step.ClickBackButton => Language.Id.GuideBackToGarden,
        Step.ClickEditButton => Language.Id.GuideDecorate,
        Step.ClickGreenMat => Language.Id.GuidePickMat,
        Step.ClickPlaceButton => Language.Id.GuidePlaceMat,
        Step.ClickEditDoneButton => Language.Id.GuideFinish,
        Step.ClickMapButton => Language.Id.GuideOpenMap,
        Step.ClickBenchButton => Language.Id.GuideVisitBench,
        Step.ClickGoldie => Language.Id.GuideSayHello,
        Step.ClickTakeOrderButton => Language.Id.GuideTakeOrder,
        Step.ClickCostumeShopButton => Language.Id.GuideSeeCostumes,
        Step.ClickMakeFurballButton => Language.Id.GuideSpinYarn,
        Step.ClickDoneNowButton => Language.Id.GuideSkipWait,
        Step.ClickClaimButton => Language.Id.GuideTakeYarn,
        Step.BuyCostume => Language.Id.GuideBuyMane,
        Step.ClickDropDownButton => Language.Id.GuideOpenMenu,
        Step.ClickClosetButton => Language.Id.GuideOpenCloset,
        Step.ClickGoldieCostume => Language.Id.GuideTryOn,
        _ => null,
    };

    /// <summary>Without what is clipped.</summary>
    private static Area VisibleAreaOf(Element element)
    {
        var area = element.WorldArea;
        for (var parent = element.Parent as Element; parent != null; parent = parent.Parent as Element)
        {
            if (parent.Clips)
                area = area.Intersect(parent.WorldArea);
        }
        return area;
    }

    /// <summary>Not scrolled out of its list.</summary>
    private static bool IsInSight(SceneObject found) => VisibleAreaOf((Element)found) is { Width: > 0, Height: > 0 };

    private static T? Above<T>(SceneObject? place)
        where T : SceneObject => place == null ? null : place as T ?? Above<T>(place.Parent);

    private static IEnumerable<SceneObject> Descendants(SceneObject parent) =>
        parent.Children.Where(child => child is Element { Active: true, Opacity: > 0 }).SelectMany(child => Descendants(child).Prepend(child));

    /// <summary>The bounds of the text itself: a label is often larger.</summary>
    private static Area TextBoundsOf(Label label)
    {
        var area = label.Area;
        var spare = new Vector2(MathF.Max(area.Width - label.TextWidth, 0), MathF.Max(area.Height - label.PreferredSize(area.Width).Y, 0));
        return new Area(
            area.Left + spare.X * label.Align,
            area.Bottom + spare.Y / 2,
            area.Right - spare.X * (1 - label.Align),
            area.Top - spare.Y / 2).Transform(label.ToWorld);
    }

    private IEnumerable<SceneObject> Around(SceneObject target) =>
        Descendants(target.GetAbove<Vesk.UI.Overlay>()?.Object ?? target.GetAbove<Map>()?.Object ?? Root.Find("Screen/Hud"));

    /// <summary>The menu of a selected thing replaces the buttons, until a click on nothing deselects it.</summary>
    private Hint? OnFreeGround()
    {
        foreach (var point in GroundPoints)
        {
            if (fingers.AreaAt(uiCamera.WorldToWindow(uiCamera.Object.WorldPosition + point)) == null)
                return new(Gesture.Touch, Root.Find("Stations"), Area.Around(point, new(.7f))) { IsUnshaded = true, IsDetour = true };
        }
        return null;
    }

    private Hint? InPark(SceneObject? target, Area area, Step step)
    {
        if (target == null)
            return null;
        var hint = new Hint(Gesture.Touch, target, area) { Words = WordsOf(step), IsDetour = step != Step.ClickGoldie };
        var point = hint.PointFor(uiCamera, mainCamera);
        return uiCamera.WindowSight.Contains(point) && !fingers.IsOverInterface(uiCamera.WorldToWindow(point)) ? hint : null;
    }

    private Hint? Reach(string[] names)
    {
        var found = Root.TryFind("Screen");
        foreach (var name in names)
            found = found?.FindActive(name);
        if (found is not Element target)
            return null;
        if (!IsReachable(target))
            return ScrollTo(target);
        return target.TryGet<CostumeElement>() is { } place ? Hint.At(target) with { Area = place.PictureArea.Grow(-Gaps.S) } : Hint.At(target);
    }

    /// <summary>The drag that brings an element back into its list's view, or from under the window's header.</summary>
    private Hint? ScrollTo(Element target)
    {
        if (target.GetAbove<Scroller>()?.Object is not Element list || !IsReachable(list))
            return null;
        var place = target.WorldArea.Middle;
        if (place.X < list.WorldArea.Left || place.X > list.WorldArea.Right || IsMet(list, place))
            return null;
        return Hint.At(list, place.Y > list.WorldArea.Middle.Y ? Gesture.ScrollDown : Gesture.ScrollUp);
    }

    private bool IsReachable(Element target) => IsMet(target, target.WorldArea.Middle);

    private bool IsMet(Element target, Vector2 point)
    {
        var hit = uiCamera.WindowSight.Contains(point) ? fingers.AreaAt(uiCamera.WorldToWindow(point))?.Object : null;
        while (hit != null && hit != target)
            hit = hit.Parent;
        return hit != null;
    }
}
