using Engine;
using Vesk.Localize;
using Gesture = Brambleway.Hint.Gesture;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>What the finger shows outside the kitchen: the first of a step's targets that a click would reach now.</summary>
public sealed class ScreenHints
{
    private const string CatalogClose = "Windows Catalog Close";

    /// <summary>A later tutorial may begin while the player is in a window or in the editor.</summary>
    private static readonly string[] WaysOut = [CatalogClose, "Windows Header Close", "Hud Confirm", "DoneButton"];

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
        (Step.ClickTakeOrderButton,               ["WildlifeTakingOrderButton"]),
        (Step.ClickShopButtonForInstall,          ["ShopButton", .. WaysOut]),
        (Step.ClickShopButtonForChristmas,        ["ShopButton", .. WaysOut]),
        (Step.BuyChristmasBox,                    ["Shop ChristmasBox Buy", CatalogClose]),
        (Step.ClickShopButtonForBestFriendCoupon, ["ShopButton", .. WaysOut]),
        (Step.BuySpecialBox,                      ["Shop SpecialBox Buy", "ReturnsTitle", CatalogClose]),
        (Step.ClickCostumeShopButton,             ["CostumeShopButton", .. WaysOut]),
        (Step.ClickMakeFurballButton,             ["MakeButton"]),
        (Step.ClickDoneNowButton,                 ["MakeCompleteButton"]),
        (Step.ClickClaimButton,                   ["MakeYarnResultPopUp ClaimButton"]),
        (Step.BuyCostume,                         ["CostumeDeal4 Buy"]),
        (Step.ClickBackButton,                    ["CostumeShop Header Close"]),
        (Step.ClickDropDownButton,                ["DropDownMenu Button", .. WaysOut]),
        (Step.ClickClosetButton,                  ["ClosetButton", "DropDownMenu Button", .. WaysOut]),
        (Step.ClickGoldieCostume,                 ["CostumeElement0"]),
    }.ToDictionary(row => row.Step, row => Array.ConvertAll(row.Paths, path => path.Split(' ')));

    private static readonly string[] FeatureGuideButton = ["Hud", "FeatureGuideButton"];

    [Inject] private readonly Fingers fingers = null!;
    [Inject] private readonly WildlifeList wildlife = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;

    private SceneObject Root => uiCamera.Object.Parent!;

    public Hint? FeatureGuide() => Reach(FeatureGuideButton);

    public Hint? For(Step step)
    {
        if (!Targets.TryGetValue(step, out var targets))
            return null;
        foreach (var names in targets)
        {
            if (Reach(names) is { } hint)
                return hint.Kind == Gesture.Touch && IsPlain(step) ? hint with { Kind = Gesture.PlainTouch } : hint;
        }
        return step switch
        {
            Step.ClickGoldie or Step.ClickTakeOrderButton => InPark(wildlife.Find(BreedScriptableDictionary.Key.Goldie)?.Object.Find("Sprite")),
            Step.ClickPlaceButton => InPark(Root.Find("Park").FindActive(nameof(Furniture.Id.GreenMat))),
            _ => null,
        };
    }

    private static bool IsPlain(Step step) => step is Step.ClickGreenMat or Step.ClickPlaceButton or Step.ClickMapButton or Step.ClickTakeOrderButton;

    private Hint? InPark(SceneObject? target)
    {
        if (target == null)
            return null;
        var hint = new Hint(Gesture.Touch, target, target.Name == "Sprite" ? new(0, .45f) : default);
        var point = hint.PointFor(uiCamera, mainCamera);
        return uiCamera.Sight.Contains(point) && !fingers.IsOverInterface(uiCamera.WorldToWindow(point)) ? hint : null;
    }

    private Hint? Reach(string[] names)
    {
        var found = Root.TryFind("Screen");
        foreach (var name in names)
            found = found?.FindActive(name);
        if (found is not Element target)
            return null;
        return IsReachable(target) ? Hint.At(target) : ScrollTo(target);
    }

    /// <summary>The drag that brings an element back into its list's view.</summary>
    private Hint? ScrollTo(Element target)
    {
        if (target.GetAbove<Scroller>()?.Object is not Element list || !IsReachable(list))
            return null;
        var y = target.WorldArea.Middle.Y;
        return y > list.WorldArea.Top ? Hint.At(list, Gesture.ScrollDown)
            : y < list.WorldArea.Bottom ? Hint.At(list, Gesture.ScrollUp)
            : null;
    }

    private bool IsReachable(Element target)
    {
        var point = target.WorldArea.Middle;
        var hit = uiCamera.Sight.Contains(point) ? fingers.AreaAt(uiCamera.WorldToWindow(point))?.Object : null;
        while (hit != null && hit != target)
            hit = hit.Parent;
        return hit != null;
    }
}
