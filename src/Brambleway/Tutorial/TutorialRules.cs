/*
 * Decides whether a player's deed must wait for the running tutorial and tells the player why.
 * Refuse looks up the pair of deed and current step in RefusalOf: a text id means refusal with a
 * toast, null means the deed may go ahead. Nothing here blocks the deed itself, so callers must
 * act on the returned value. No state is kept, and each call judges the step of that moment.
 */
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;
using static Vesk.Tutorial.TutorialManager.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>What the player has to leave for later in each step of a tutorial, and what is said then.</summary>
public sealed class TutorialRules(TutorialManager tutorialManager, Toaster toaster)
{
    public enum Deed
    {
        CloseShop,
        LeaveFurnitureTab,
        LeaveReturnsTab,
        BuySpecialBox,
        BuyChristmasBox,
        BuyOtherGoods,
        OpenShopFromInventory,
        Recycle,
        HandOverIceCream,
        CloseCostumeShop,
        BuyOtherCostume,
        LeaveGoldiesCostume,
    }

    /// <summary>True, with a toast, if the deed has to wait.</summary>
    public bool Refuse(Deed deed)
    {
        if (RefusalOf(deed, tutorialManager.CurrentTutorial) is not { } refusal)
            return false;
        // Only a refused hand-over gets the negative toast; the other refusals use the positive
        // one.
        if (deed == Deed.HandOverIceCream)
            toaster.ToastNegative(refusal.Text());
        else
            toaster.ToastPositive(refusal.Text());
        return true;
    }

    /// <summary>
    /// The first matching arm wins, so exact steps must stand above the ranges. DragIceCreamToPaw,
    /// for example, lets a hand-over through before the arm for steps up to DoneWelcome could
    /// refuse it. The ranges compare enum values, so reordering the steps changes what is refused.
    /// </summary>
    private static Language.Id? RefusalOf(Deed deed, Step step) => (deed, step) switch
    {
        (_, None) => null,

        (Deed.CloseShop, BuyFurnitureBox) => Language.Id.BossDontForgetFurniture,
        (Deed.CloseShop, BuyChristmasBox or BuySpecialBox) => Language.Id.NotNow,
        (Deed.LeaveFurnitureTab, BuyFurnitureBox) => Language.Id.BossFurnitureFirst,
        (Deed.LeaveFurnitureTab, ClickBackWorld) => Language.Id.BossLetsGetBackPicnic,
        (Deed.LeaveReturnsTab, BuyChristmasBox) => Language.Id.NotNow,
        (Deed.BuySpecialBox or Deed.BuyOtherGoods, BuyChristmasBox) => Language.Id.NotNow,
        (Deed.BuyChristmasBox or Deed.BuyOtherGoods, BuySpecialBox) => Language.Id.NotNow,
        (Deed.OpenShopFromInventory or Deed.Recycle, <= DoneWelcome) => Language.Id.BossNotNow,

        (Deed.HandOverIceCream, DragIceCreamToPaw) => null,
        (Deed.HandOverIceCream, ClickSprinkleDrawer or AddSprinkleToCone) => Language.Id.AddSprinklesOrderAmount,
        (Deed.HandOverIceCream, ClickDogSnackDrawer or AddDogSnackToCone) => Language.Id.AddDogSnackOrderAmount,
        (Deed.HandOverIceCream, <= DoneWelcome) => Language.Id.MakeIceCreamAccordingToOrder,

        (Deed.CloseCostumeShop, >= ClickMakeFurballButton and <= BuyCostume) => Language.Id.NotNow,
        (Deed.BuyOtherCostume, BuyCostume) => Language.Id.NotNow,
        (Deed.LeaveGoldiesCostume, ClickGoldieCostume) => Language.Id.NotNow,
        _ => null,
    };
}
