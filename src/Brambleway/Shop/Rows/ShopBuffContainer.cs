using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

/// <summary>Starts a timed buff for a video, and counts it down on the button.</summary>
public sealed class ShopBuffContainer(Buffer.Id id) : ShopRow($"{id}Buff", PaymentOf(id), new ResponsiveCard(CardStyles.Buff) { WidestFrame = 2 })
{
    [Inject] private readonly Buffer buffer = null!;

    protected override bool IsWaiting => buffer.IsBuffing(id) || buffer.IsPaused(id);

    private bool IsWeather => id == Buffer.Id.HotWheather;

    protected override void Created()
    {
        base.Created();
        var timer = buffer.GetTimer(id)!;
        Follow(timer);
        var picture = StorePictures.Decoration(IsWeather ? ShopSigns.HotWeather : ShopSigns.DogCatBook, stands: !IsWeather);

        // The book is wider than high, and a card in a column of its own is narrow.
        picture.Inset = new(48, 20);
        Card.SetPicture(picture);
        Card.AddGain(Icons.Clock, $"{timer.Time / 60}:00");
        Card.Scenery = IsWeather
            ? new("SunnyLawn", static (pen, box) => GiftScenery.Draw(pen, box, Tone.Sky, lawn: .24f))
            : StorePictures.Nook(CafeNook.Table, Tone.Sun);

        // On a card as wide as half the page, the remark would run from edge to edge.
        Card.Details.Pad = Card.Details.Pad with { Left = Gaps.S, Right = Gaps.S };
    }

    protected override void Describe()
    {
        Card.Title = (IsWeather ? Language.Id.HotWeather : Language.Id.DogCatBook).Text();
        Card.Remark = (IsWeather ? Language.Id.HotWeatherDescription : Language.Id.DogCatBookDescription).Text();
    }

    protected override void OnPaymentSuccess() => buffer.Buff(id);

    private static Payment PaymentOf(Buffer.Id id) => id == Buffer.Id.HotWheather
        ? Payment.ByAds("hot_weather_buff", AdsPlacement.HotWeatherBuff)
        : Payment.ByAds("dog_cat_book_buff", AdsPlacement.Buff);
}
