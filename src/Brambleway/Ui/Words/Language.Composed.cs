/*
 * Fills the placeholders of translated rows with numbers and words. The public methods pair a word
 * with its parts and pass them to Compose, which takes the row in the selected language; spans of
 * time are first joined by Duration.
 */
using System.Globalization;

namespace Vesk.Localize;

/// <content>Texts that contain numbers or other words, put together by the placeholders in their rows.</content>
public sealed partial class Language
{
    /// <summary>
    /// The order of the parts must match the placeholders in every language's row; a placeholder
    /// numbered beyond the parts throws a FormatException.
    /// </summary>
    public string Compose(Id id, params object[] parts) => string.Format(GetTranslated(id), parts);

    public string GetTranslatedNoAdsDescription(int dailyNoAds) => Compose(Id.SkipAdsEveryDay, dailyNoAds);

    public string GetTranslatedProOfflinePartTimerDescription(int workHour, int maxEarnableCoin) =>
        Compose(Id.ProPartTimerWorks, workHour, maxEarnableCoin);

    public string GetTranslatedIsYourFriendNow(Id name) => Compose(Id.NameIsYourFriendNow, GetTranslated(name));

    public string GetTranslatedComboDescription(int dailyNoAds, int clover) => Compose(Id.ComboContains, dailyNoAds, clover);

    public string GetTranslatedFurnitureBoxDescription(int level) => Compose(Id.FurnitureUpToLevel, level);

    public string GetTranslatedFlavorName(Id flavorName) => Compose(Id.FlavorOf, GetTranslated(flavorName));

    public string GetTranslatedUnlockLevel(int level) => Compose(Id.UnlockAtLevel, level);

    /// <summary>Shows seconds only if there is no larger unit.</summary>
    public string GetTranslatedYouWereOffFor(int day, int hour, int minute, int second) => day + hour + minute == 0
        ? Compose(Id.YouWereOffForSeconds, second)
        : Compose(Id.YouWereOffFor, Duration(Id.DaysHoursMinutesOff, day, hour, minute));

    /// <summary>
    /// If the units read "h |m", 2 hours and 0 minutes give "2h"; when both are 0, the span is
    /// empty.
    /// </summary>
    public string GetTranslatedIWorkedForYouEarned(int hour, int minute) =>
        Compose(Id.IWorkedForYouEarned, Duration(Id.HoursMinutesWorked, hour, minute));

    /// <summary>
    /// The pattern comes from the translation, while the invariant culture keeps the device's own
    /// separators and month names out.
    /// </summary>
    public string GetTranslatedDate(DateOnly date) => date.ToString(GetTranslated(Id.ShortDate), CultureInfo.InvariantCulture);

    /// <summary>Leaves out the units of which there are none.</summary>
    private string Duration(Id units, params int[] numbers) => string
        .Concat(numbers.Zip(GetTranslated(units).Split('|'), (number, unit) => number > 0 ? $"{number}{unit}" : ""))
        .TrimEnd();
}
