/*
 * Two lookups from a tutorial step, one to a facial expression and one to the id of a remark, with
 * no state and no effect on anything else. They don't consult each other, so a new step has to be
 * entered in both. One that is missing still works: it gets the calm face and no remark.
 */
using Art;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>What the part-timer says below the instruction of each step, and how he looks.</summary>
public static class GuideRemarks
{
    /// <summary>
    /// Steps that are not listed fall through to Calm, so only the exceptions have to be named.
    /// ClickMapButton gives Eager, for example, while ClickShopButton appears nowhere and gives
    /// Calm.
    /// </summary>
    public static Mood MoodOf(Step step) => step switch
    {
        Step.ClickEditDoneButton or Step.ClickGoldie or Step.ClickClaimButton or Step.DragToToppingDrawers => Mood.Happy,
        Step.BuyFurnitureBox or Step.BuyChristmasBox or Step.BuySpecialBox or Step.ClickMapButton or Step.ClickTakeOrderButton
            or Step.BuyCostume or Step.ClickGoldieCostume or Step.DragToGuest => Mood.Eager,
        Step.ThrowToTrashCan => Mood.Shocked,
        _ => Mood.Calm,
    };

    /// <summary>
    /// Null means that there is no remark for the step, so a caller has to handle it. Step.None is
    /// not such a case: it has a remark of its own. Steps with the same action may differ here:
    /// ClickShopButtonForInstall shares the remark of ClickShopButton, but
    /// ClickShopButtonForChristmas gets GuideWhySpend.
    /// </summary>
    public static Word? Of(Step step) => step switch
    {
        Step.ClickShopButton => Word.GuideWhyShop,
        Step.BuyFurnitureBox or Step.BuyChristmasBox or Step.BuySpecialBox => Word.GuideWhyBox,
        Step.ClickBackWorld or Step.ClickBackButton => Word.GuideWhyBack,
        Step.ClickEditButton => Word.GuideWhyDecorate,
        Step.ClickGreenMat => Word.GuideWhyMat,
        Step.ClickPlaceButton => Word.GuideWhyPlace,
        Step.ClickEditDoneButton => Word.GuideWhyFinish,
        Step.ClickMapButton => Word.GuideWhyMap,
        Step.ClickBenchButton => Word.GuideWhyBench,
        Step.ClickGoldie => Word.GuideWhyHello,
        Step.ClickTakeOrderButton => Word.GuideWhyOrder,
        Step.DragToConeStand or Step.DragBackToConeStand => Word.GuideWhyConeStand,
        Step.SelectCone => Word.GuideWhyCone,
        Step.DragToIceCreamMachine => Word.GuideWhyMachine,
        Step.ClickConeToHolder => Word.GuideWhyHolder,
        Step.ThrowToTrashCan => Word.GuideWhyTrash,
        Step.DragToToppingDrawers => Word.GuideWhyToppings,
        Step.ClickSprinkleDrawer => Word.GuideWhySprinkles,
        Step.ClickDogSnackDrawer => Word.GuideWhySnacks,
        Step.DragToGuest => Word.GuideWhyGuest,
        Step.ClickShopButtonForInstall => Word.GuideWhyShop,
        Step.ClickShopButtonForChristmas or Step.ClickShopButtonForBestFriendCoupon => Word.GuideWhySpend,
        Step.ClickCostumeShopButton => Word.GuideWhyCostumes,
        Step.ClickMakeFurballButton or Step.ClickClaimButton => Word.GuideWhyYarn,
        Step.ClickDoneNowButton => Word.GuideWhySkip,
        Step.BuyCostume => Word.GuideWhyMane,
        Step.ClickDropDownButton or Step.ClickClosetButton => Word.GuideWhyCloset,
        Step.ClickGoldieCostume => Word.GuideWhyTryOn,
        Step.None => Word.GuideWhyTask,
        Step.PourIceCreamToCone => Word.GuidePour,
        Step.AddSprinkleToCone => Word.GuideFiveSprinkles,
        Step.AddDogSnackToCone => Word.GuideThreeSnacks,
        Step.DragIceCreamToPaw => Word.GuideWhyPaw,
        _ => null,
    };
}
