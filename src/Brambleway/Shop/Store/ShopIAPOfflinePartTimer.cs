/*
 * Sells the pro part-timer as a store product on a wide card, whose extra plate states the hours
 * worked and the coins they bring.
 */
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

public sealed class ShopIAPOfflinePartTimer() : StoreRow(IAP.Id.ProPartTimer, new WideCard(CardStyles.ProPartTimer))
{
    private readonly Label desText = new("Description", size: FontSize.Small) { LineHeight = 1.1f, Accent = Theme.Gain, IsLight = true };

    [Inject] private readonly OfflinePartTimer.Settings settings = null!;
    [Inject] private readonly Balance.Settings balance = null!;

    protected override Element BuildPicture() => StorePictures.PartTimer(isPro: true);

    protected override void Created()
    {
        base.Created();
        var plate = FactPlate.Around(desText);
        Card.Details.Add(plate);
        // The padding depends on the orientation, 14 in landscape and 8 otherwise, so it is set in
        // a callback and not once.
        FitToWindow(() => plate.Pad = new(Gaps.M, Stage.View.IsLandscape ? 14 : 8));
        Card.Title = Language.Id.ProOfflinePartTimer.Text();
        Card.Scenery = StorePictures.WorkPlace(isPro: true);
    }

    protected override void Describe()
    {
        base.Describe();
        // The hourly coins are cut to a whole number before multiplying: 12 hours at 10.5 would
        // show 120, not 126.
        desText.Text = Language.GetTranslatedProOfflinePartTimerDescription(
            settings.IapHour, settings.IapHour * (int)balance.OfflinePartTimerHourCoin);
    }
}
