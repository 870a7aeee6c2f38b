using Art;
using Engine;
using Vesk.Third;

namespace Brambleway;

/// <summary>The panel that offers no-ads in a dialog. It hides its element while no-ads is owned.</summary>
public sealed class NoAdsSuggestion : Component
{
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly Ads.NoAdsChangeSubject noAdsChangeSubject = null!;

    public static Card Build(Action? onBought = null)
    {
        var purchaser = new NoAdsPurchaser();
        purchaser.Rewarded = () =>
        {
            // A later restore reports to this purchaser again, when its dialog is closed.
            if (purchaser.Object.Parent!.IsActive)
                onBought?.Invoke();
        };
        var buy = purchaser.BuildButton();
        buy.TextSize = FontSize.Small;
        return new("NoAdsSuggestion")
        {
            Components = [new NoAdsSuggestion(), purchaser],
            Children =
            [
                new Row("Offer")
                {
                    Height = Gaps.Touch,
                    Gap = Gaps.M,
                    Pad = new(Gaps.S, 0),
                    Children =
                    [
                        new Icon(Picture, 72),
                        new Label("Description", size: FontSize.Small)
                        {
                            Grow = 1,
                            Align = 0,
                            Color = Theme.Hint,
                            Components = [new NoAdsTextView()],
                        },
                        buy,
                    ],
                },
            ],
        };
    }

    /// <summary>The ad sign with a "skip" badge.</summary>
    public static void Picture(Pen pen)
    {
        pen.At(-6, -6, -6, .88f, () => Icons.Ad(pen));
        pen.Rect(2, 2, 50, 50, 25, Theme.Go.Line());
        pen.Rect(6, 6, 42, 42, 21, Theme.Go);
        pen.At(21, 27, 0, .26f, () => Icons.Play(pen));
        pen.At(35, 27, 0, .26f, () => Icons.Play(pen));
    }

    protected override void Created() => Own(noAdsChangeSubject.Stream.Subscribe(isOwned => Object.Active = !isOwned));

    protected override void FirstFrame() => Object.Active = !ads.IsPurchaseNoAds();
}
