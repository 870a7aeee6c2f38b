/*
 * Offers one decoration, paid by the method that its catalogue entry names. PaymentOf builds the
 * payment before the row exists, so it works from the entry alone. ShowPicture puts the decoration
 * on the card, then has ShowGain add the benefit and the scenery. After a payment the base class
 * acts first, then the achievement and the event follow.
 */
using Art;
using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Third;

namespace Brambleway;

/// <summary>Sells a decoration of the café for coins or videos.</summary>
public sealed class ShopDeco(DecoScriptableDictionary.Value deco)
    : UnlockRow<Deco.Id>($"{deco.Id}Deco", deco.Id, PaymentOf(deco), CardStyles.Deco)
{
    [Inject] private readonly Deco.Persistence decoPersistence = null!;
    [Inject] private readonly AchievementReporter achievementReporter = null!;
    [Inject] private readonly Analytics analytics = null!;

    /// <summary>
    /// For videos, deco.Price is the number to watch: an entry of 3 takes three videos and gives 0
    /// here. In a currency it costs 3, without a membership discount.
    /// </summary>
    public override int Price => Method == PaymentMethod.Ads ? 0 : deco.Price;

    protected override EnumOwnPersistence<Deco.Id> Owned => decoPersistence;

    protected override void ShowPicture()
    {
        var picture = StorePictures.Decoration(deco.Sprite, stands: !deco.IsSticker);
        picture.Inset = 30;
        Card.SetPicture(picture);
        ShowGain();
    }

    protected override void Describe()
    {
        Card.Title = deco.Name.Text();
        Card.Remark = deco.Description.Text();
    }

    protected override void OnPaymentSuccess()
    {
        base.OnPaymentSuccess();
        achievementReporter.Report(Achievement.Id.CafeDeco);
        // The English name keeps the event the same in whatever language the player uses.
        analytics.LogEvent("purchase_deco", ("name", Language.GetTranslated(deco.Name, SystemLanguage.English)));
    }

    /// <summary>The cloud record carries the videos left under these ids.</summary>
    private static Payment PaymentOf(DecoScriptableDictionary.Value deco) => deco.PaymentMethod == PaymentMethod.Ads
        ? Payment.ByAds($"{deco.Id}_shop".ToLowerInvariant(), AdsPlacement.BuyDeco, deco.Price)
        : deco.PaymentMethod;

    /// <summary>The place behind the decoration has a colour of its own for each gain.</summary>
    private void ShowGain()
    {
        // The first match wins, so one gain is shown: a tip hides a waiting time, and a sticker
        // shows its tip even at 0. A rate of .05 reads +5%.
        var (sign, gain, place) = deco switch
        {
            { IsSticker: true } => (Currency.Coin, $"+{deco.FlatTip}", StorePictures.Nook(CafeNook.Cupboard, Tone.Lilac)),
            { FlatTip: > 0 } => (Currency.Coin, $"+{deco.FlatTip}", StorePictures.Nook(CafeNook.Windowsill, Tone.Lilac)),
            { WaitingSeconds: > 0 } => (Icons.Patience, $"+{deco.WaitingSeconds}", StorePictures.Nook(CafeNook.Table, Tone.Pink)),
            _ => ((Action<Pen>)Icons.Medal, $"+{deco.ExperienceRate * 100:0}%", StorePictures.Nook(CafeNook.Shelf, Tone.Mint)),
        };
        Card.AddGain(sign, gain);
        Card.Scenery = place;
    }
}
