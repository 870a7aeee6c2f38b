using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

/// <summary>Sells the daily ad skips; once owned, it shows how many of today's are used.</summary>
public sealed class ShopNoAds() : StoreRow(IAP.Id.SkipAdsDaily, new WideCard(CardStyles.NoAds))
{
    private readonly Label usedToday = new("NoAdsDaily")
    {
        Pin = new(1, 0, -14, 6),
        Color = Theme.Paper,
        Rim = Theme.Text,
        Wraps = false,
        Active = false,
        Components = [new NoAdsDailyView()],
    };

    /// <summary>With this seed, none covers the moon or the letters above the sleeping ad.</summary>
    private readonly Sparkles stars = new(5, seed: 9220) { Inset = new(30, 160, 30, 30) };

    [Inject] private readonly Ads ads = null!;

    protected override void Created()
    {
        base.Created();
        Card.Scenery = StorePictures.AdsAsleep();
        Card.SetMarks(stars, usedToday);
    }

    protected override void Describe()
    {
        base.Describe();
        Card.Title = Language.GetTranslatedNoAdsDescription(ads.GetNoAdsDailyRecharge()).Replace('\n', ' ');
        Card.Remark = Language.Id.SkipAdsDescription.Text();
        stars.Active = State == RowState.Open;
        usedToday.Active = State == RowState.Owned;
    }
}
