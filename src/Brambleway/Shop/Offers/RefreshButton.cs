/*
 * Lets the player replace offers by watching a video. A click passes the wait in OnClick and asks
 * the purchaser for the video; its callback then runs the given refresh, notes the time, saves and
 * updates the button. Purchaser, ads button and this component all sit on the one element in
 * Button.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>Replaces a set of offers for a video. It is off until a tutorial is done.</summary>
public sealed class RefreshButton : UpdatableUIView
{
    private readonly AdsButton adsButton;
    private readonly AdsPurchaser purchaser;
    private readonly string words;
    /// <summary>
    /// Negative infinity makes the time since the last refresh infinite, so the first click passes
    /// however early it comes.
    /// </summary>
    private double lastRefresh = double.NegativeInfinity;

    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly ItemStores stores = null!;

    public RefreshButton(Payment payment, Action refresh, Language.Id words = Language.Id.UpdateNow)
    {
        this.words = words.Text();
        adsButton = new(this.words);
        // The payment must be one with Ads; with null the next line would throw.
        purchaser = payment.Ads!;
        purchaser.WatchedLastAds = () => OnWatched(refresh);
        Button = new("Refresh", this.words, Theme.Extra, Icons.Ad)
        {
            Height = ShopCard.ButtonHeight,
            TextSize = FontSize.Body - 2,
            Components = [purchaser, adsButton, this],
            Clicked = OnClick,
        };
    }

    public Button Button { get; }

    public TutorialManager.Sequence OpensAfter { get; init; } = TutorialManager.Sequence.Welcome;

    public override void UpdateView()
    {
        adsButton.IsLock = !tutorialManager.IsDoneTutorialSequence(OpensAfter);
        if (adsButton.IsLock)
        {
            Button.IsInteractable = false;
            Button.Words = words;
        }
        adsButton.UpdateView();
    }

    /// <summary>With ad skips, a double click would replace the new offers before the player has seen them.</summary>
    private void OnClick()
    {
        if (Stage.Clocks.Real.Seconds - lastRefresh >= ShopRow.RestockSeconds)
            purchaser.RequestAds();
    }

    private void OnWatched(Action refresh)
    {
        refresh();
        lastRefresh = Stage.Clocks.Real.Seconds;
        // Saving comes after the refresh, so that what the refresh changed is included.
        stores.Save();
        UpdateView();
    }
}
