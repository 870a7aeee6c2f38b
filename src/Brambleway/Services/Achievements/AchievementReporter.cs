using Engine;
using Vesk.Persistence;
using Vesk.Third;

namespace Brambleway;

/// <summary>Reports the number of friends, and each feature the first time that the player tries it.</summary>
public sealed class AchievementReporter : Component
{
    /// <summary>The one-off achievements by the key of their flag, which is true until they are reported.</summary>
    public static readonly IReadOnlyDictionary<string, string> FirstTimes = new Dictionary<string, string>
    {
        ["IsWildlifeAreaUnlockFirstTime"] = "To the new wildlife zone",
        ["IsPlaceFenceFirstTime"] = "Install fence",
        ["IsPlaceTileFirstTime"] = "Install tile",
        ["IsMyAreaContractCompleteFirstTime"] = "Expand my area",
        ["IsPurchaseCafeDecoFirstTime"] = "Purchase cafe deco",
        ["IsCellPhoneUseFirstTime"] = "Use cell phone",
        ["IsFlyerUseFirstTime"] = "Use flyer",
        ["IsPurchaseIceCreamFlavorFirstTime"] = "Purchase ice cream flavor",
        ["IsChangeIceCreamStandFirstTime"] = "Change Ice cream stand",
        ["IsFastDeliveryFirstTime"] = "Try fast furniture delivery",
        ["IsBuffFirstTime"] = "Try buff",
        ["IsRandomBoxFirstTime"] = "Open random box",
        ["IsSpecialFriendFirstTime"] = "Special friends?",
        ["IsNamingCafeFirstTime"] = "Naming my ice cream cafe",
        ["IsTakeAPhotoFirstTime"] = "Take a photo",
    };

    [Inject] private readonly Socials socials = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly PetCreator.TamingSubject petTamingSubject = null!;
    [Inject] private readonly Fence.PlaceSubject fencePlaceSubject = null!;
    [Inject] private readonly Tile.PlaceSubject tilePlaceSubject = null!;
    [Inject] private readonly MyArea.ContractCompleteSubject myAreaContractCompleteSubject = null!;
    [Inject("AchievementButtonDot")] private readonly BramblewayNotificationDot achievementButtonNotificationDot = null!;

    public void Report(string name) => socials.ReportAchievement(name, 100);

    public void Report(string name, int currentProgress, int maxProgress) =>
        socials.ReportAchievement(name, maxProgress == 0 ? 0 : Math.Min(currentProgress, maxProgress) * 100 / maxProgress);

    public void ReportToTheNewWildlifeZone() => ReportOnce("IsWildlifeAreaUnlockFirstTime");

    public void ReportPurchaseCafeDeco() => ReportOnce("IsPurchaseCafeDecoFirstTime");

    public void ReportUseCellPhone() => ReportOnce("IsCellPhoneUseFirstTime");

    public void ReportUseFlyer() => ReportOnce("IsFlyerUseFirstTime");

    public void ReportPurchaseIceCreamFlavor() => ReportOnce("IsPurchaseIceCreamFlavorFirstTime");

    public void ReportChangeIceCreamStand() => ReportOnce("IsChangeIceCreamStandFirstTime");

    public void ReportFastDelivery() => ReportOnce("IsFastDeliveryFirstTime");

    public void ReportBuff() => ReportOnce("IsBuffFirstTime");

    public void ReportRandomBox() => ReportOnce("IsRandomBoxFirstTime");

    public void ReportSpecialFriend() => ReportOnce("IsSpecialFriendFirstTime");

    public void ReportNamingCafe() => ReportOnce("IsNamingCafeFirstTime");

    public void ReportTakeAPhoto() => ReportOnce("IsTakeAPhotoFirstTime");

    protected override void Created()
    {
        Own(petTamingSubject.Stream.Subscribe(_ => OnPetTaming()));
        Own(fencePlaceSubject.Stream.Subscribe(_ => ReportOnce("IsPlaceFenceFirstTime")));
        Own(tilePlaceSubject.Stream.Subscribe(_ => ReportOnce("IsPlaceTileFirstTime")));
        Own(myAreaContractCompleteSubject.Stream.Subscribe(_ => ReportOnce("IsMyAreaContractCompleteFirstTime")));
    }

    private void OnPetTaming()
    {
        Report("Make a first friend");
        Report("Make 5 friends", pet.GetOwnNum(), 5);
        Report("Make 10 friends", pet.GetOwnNum(), 10);
    }

    private void ReportOnce(string flag)
    {
        if (!preferences.Get(flag, true))
            return;
        Report(FirstTimes[flag]);
        preferences.Set(flag, false);
        achievementButtonNotificationDot.Show();
    }
}
