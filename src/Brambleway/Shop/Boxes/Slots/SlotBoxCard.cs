/*
 * Shows how far a slot box has been emptied today and opens it from its button. Build makes the
 * card and attaches this component to it; Created fills in the texts and subscribes to the box and
 * to the dialog's cooldown. From then on a win, a tick or the end of the cooldown leads to
 * UpdateView.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using Vesk.Scheduler;
using Vesk.UI;

namespace Brambleway;

/// <summary>Offers a slot box in a shop and refills it once a day. The id names the stored day.</summary>
public sealed class SlotBoxCard<TBox>(string id) : DailyRefillableUIView(id)
    where TBox : SlotBox
{
    [Inject] private readonly TBox box = null!;
    [Inject] private readonly SlotRewardAdsDialog dialog = null!;
    [Inject] private readonly Toaster toaster = null!;

    /// <summary>
    /// Kept even while the card is disabled, so that the next UpdateView has the right countdown.
    /// </summary>
    private int restSeconds;

    private ShopCard Card => (ShopCard)Object;

    public ShopCard Build(SKColor ground) => new UprightCard(CardStyles.SlotBox)
    {
        Name = typeof(TBox).Name,
        Button = new("Claim", "", Theme.Pay, Icons.Ad),
        Ground = ground,
        Components = [this],
    };

    public override void UpdateView()
    {
        var taken = box.SlotRewards.Count(slot => !slot.IsOpen);
        var hasRest = box.IsOpenedRewardRest();
        Card.Stock = $"{taken}/{box.SlotRewards.Count}";
        Card.IsFaded = !hasRest;
        Card.Button.IsInteractable = hasRest;
        // A box with no slot taken still has its free spin, so the cooldown doesn't touch it. The
        // cooldown is shared: a spin in another box also makes this one wait, once a slot here is
        // taken.
        var isWaiting = hasRest && taken > 0 && dialog.Cooldown.IsRunning();
        var offer = taken == 0 ? Language.Id.FreeSpin : Language.Id.SpinAgain;
        Card.Button.ShowsSign = hasRest && taken > 0;
        Card.Button.Sign = isWaiting ? Icons.Clock : Icons.Ad;
        Card.Button.Color = taken == 0 ? Theme.Pay : Theme.Extra;
        Card.Button.Words = isWaiting ? Countdown.Format(restSeconds) : (hasRest ? offer : Language.Id.SeeYouTomorrow).Text();
    }

    protected override void RefillContents() => box.RefillContents();

    protected override void Created()
    {
        Card.Title = box.Details.Title.Text();
        Card.StockTitle = Language.Id.ShopToday.Text();
        Card.SetPicture(BoxPicture.Of(typeof(TBox).Name, box.Details.Sprite, 270));
        Card.Button.Clicked = box.Open;
        Card.Button.ClickedWhileOff = () => toaster.ToastPositive(Language.Id.RefreshTomorrow.Text());
        box.OnRewardComplete += UpdateView;
        Own(dialog.Cooldown.OnChangeTotalSeconds.Subscribe(ShowRest));
        Own(dialog.Cooldown.OnComplete.Subscribe(_ => UpdateView()));
    }

    private void ShowRest(int seconds)
    {
        restSeconds = seconds;
        if (IsEnabled)
            UpdateView();
    }
}
