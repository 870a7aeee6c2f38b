/*
 * Supplies RewardCalendar with 25 winter gifts, storage keys and a snowy look. The base class does
 * the claiming and publishes to the ClaimSubject given here.
 */
using Engine;
using Vesk.Event;
using Vesk.Localize;
using static Brambleway.Gift.RewardType;

namespace Brambleway;

/// <summary>The calendar of the winter event. Each year of the event has keys of its own.</summary>
public sealed class ChristmasDailyRewardDialog() : RewardCalendar(Language.Id.ChristmasReward, Theme.Go, guest: "Snow", Days)
{
    private static readonly Gift[] Days =
    [
        .. Week(new(ChristmasGarland)),
        .. Week(new(ChristmasSnowman)),
        .. Week(new(ChristmasSnowFlakeSmallTree)),
        .. Week(new(ChristmasLightSmallTree)),
        .. Week(new(RecycleCoin, 120)),
    ];

    [Inject] private readonly ClaimSubject claimSubject = null!;
    [Inject] private readonly ChristmasEvent christmasEvent = null!;

    public override Subject<Gift.RewardType> Claims => claimSubject;

    protected override bool IsWinter => true;

    /// <summary>
    /// With the year in all three keys, a new Year finds no stored index or marks and starts at day
    /// 1.
    /// </summary>
    protected override string LastUpdateDayKey => $"ChristmasDRDialogLastUpdateDay{christmasEvent.Year}";

    protected override string RewardIndexKey => $"ChristmasDRDialogRewardIndex{christmasEvent.Year}";

    protected override string RewardedKey(int day) => $"{christmasEvent.Year}ChristmasIsRewardedDailyReward{day}";

    protected override DialogBody Build()
    {
        var body = base.Build();
        var drift = SnowCap.Drift(height: 72);
        body.Guest!.Wear([Art.Costumes.Get(nameof(Costume.Id.SantaCloth))]);
        body.Add(drift);
        // Puts the snow directly after the panel among the siblings; the panel exists only once
        // the base has built the body.
        drift.SiblingIndex = body.Find("Panel").SiblingIndex + 1;
        return body;
    }

    /// <summary>
    /// The fourth gift is the week's own, so these fall on days 4, 9, 14, 19 and 24.
    /// </summary>
    private static Gift[] Week(Gift gift) =>
        [new(ChristmasCandy, 10), new(Coin, 200), new(Clover, 10), gift, new(ChristmasFurnitureBox)];

    /// <summary>A day's gift was claimed.</summary>
    public sealed class ClaimSubject : Subject<Gift.RewardType>;
}
