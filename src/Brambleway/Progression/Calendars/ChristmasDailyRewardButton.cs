using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Opens the winter calendar, while the event is live.</summary>
public sealed class ChristmasDailyRewardButton(ChristmasDailyRewardDialog calendar)
    : DailyRewardButton(calendar, Currency.Candy, Language.Id.ChristmasReward)
{
    [Inject] private readonly ChristmasEvent christmasEvent = null!;

    protected override bool IsLive => christmasEvent.IsLive();
}
