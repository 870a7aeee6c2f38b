/*
 * Defines the sequences and their steps, whose numeric order the rest of TutorialManager relies
 * on. StepNext adds one to the current step, and CurrentSequence is the index of the first entry
 * in LastSteps that is not below it. GetCandy, for example, lies after DoneInstallMoreFurniture
 * and before DoneSnowingCandy, which gives index 3, SnowingCandy.
 */
namespace Vesk.Tutorial;

/// <content>The names are stored.</content>
public sealed partial class TutorialManager
{
    /// <summary>
    /// The order must match LastSteps, which is indexed by these values. Renaming a member changes
    /// its preferences key, so a finished sequence would count as not done.
    /// </summary>
    public enum Sequence
    {
        Welcome,
        MoreContentDev1,
        InstallMoreFurniture,
        SnowingCandy,
        BestFriendCoupon,
        Furball,
    }

    /// <summary>The steps of all sequences, one sequence after the other.</summary>
    public enum Tutorial
    {
        /// <summary>
        /// Must stay first: as zero, it is the value CurrentTutorial begins with.
        /// </summary>
        None,

        WelcomeMessage, ClickShopButton, BuyFurnitureBox, ClickBackWorld, Gift, GetLittleTree, ClickEditButton,
        ClickGreenMat, ClickPlaceButton, ClickEditDoneButton, Great, ClickMapButton, ClickBenchButton, ClickGoldie,
        ClickTakeOrderButton, MoveToKitchen, DragToConeStand, SelectCone, DragToIceCreamMachine, ClickConeToHolder,
        PourIceCreamToCone, ThrowToTrashCan, DragBackToConeStand, DragToToppingDrawers, ClickSprinkleDrawer,
        AddSprinkleToCone, ClickDogSnackDrawer, AddDogSnackToCone, DragToGuest, DragIceCreamToPaw, DoneSellIceCream,
        DoneSellMessage, GetFlyer, DoneWelcome,

        MoreContentDev1Message, GetMoreContentDev1Gift, DoneMoreContentDev1,

        NoPlaceForFriendMessage, ClickShopButtonForInstall, DoneInstallMoreFurniture,

        BossItsSnowing, GetCandy, ClickShopButtonForChristmas, BuyChristmasBox, DoneSnowingCandy,

        BossYouGetBestFriendCoupon, GetBestFriendCoupon, ClickShopButtonForBestFriendCoupon, BuySpecialBox,
        DoneBestFriendCoupon,

        CongratsLevel3, GetFurball, ClickCostumeShopButton, ClickMakeFurballButton, ClickDoneNowButton, ClickClaimButton,
        BuyCostume, ClickBackButton, ClickDropDownButton, ClickClosetButton, ClickGoldieCostume, DoneFurball,
    }
}
