/*
 * Shows reached achievements as cards that drop in from above the upper edge, one at a time.
 * Enqueue puts a listing in the queue and starts the ShowAll routine if none is running. A running
 * routine needs no second start, because it looks at the queue again after each card and so picks
 * up later arrivals itself.
 */
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Slides reached achievements in from the upper edge, one after the other. It takes no touches.</summary>
public sealed class AchievementBanner : Component
{
    private const float SlideSeconds = .35f;
    private const float ShownSeconds = 2.6f;
    /// <summary>
    /// Offset above the upper edge at which a card starts and ends. It has to exceed the card's
    /// height, which is a row of 140 plus padding, or a strip of the card would show.
    /// </summary>
    private const float HiddenY = 220;

    private readonly Queue<AchievementListing> waiting = [];
    private Routine? showing;

    public void Enqueue(AchievementListing listing)
    {
        waiting.Enqueue(listing);
        // A second routine beside a running one would lay two cards over each other. While the
        // component is disabled the listing just stays in the queue.
        if (IsEnabled && showing is not { IsRunning: true })
            showing = StartRoutine(ShowAll());
    }

    private static Card Build(AchievementListing listing) => new("AchievementBanner")
    {
        Pin = new(.5f, 1, 0, HiddenY),
        Width = 1056,
        Pad = new(Gaps.M, 6),
        IsTouchable = false,
        Children =
        [
            new Row
            {
                Height = 140,
                Gap = Gaps.M,
                Children =
                [
                    listing.Picture(isReached: true),
                    new Column("Words")
                    {
                        Grow = 1,
                        Tall = false,
                        Children =
                        [
                            new Label("Heading", Language.Id.AchievementReached.Text(), FontSize.Small) { Align = 0, Wide = true, Color = Theme.Hint },
                            new Label("Title", listing.Title.Text(), FontSize.Label) { Align = 0, Wraps = false, Wide = true },
                        ],
                    },
                ],
            },
        ],
    };

    private IEnumerable<Wait> ShowAll()
    {
        while (waiting.TryDequeue(out var listing))
        {
            var card = Build(listing);
            Object.Add(card);
            card.AnchoredYTo(-Gaps.S, SlideSeconds).By(PopTweens.Curve).InRealTime();
            // The slide is not waited for, so this time includes it: the card stands still for
            // about 2.6 - .35 = 2.25 seconds.
            yield return Wait.RealSeconds(ShownSeconds);
            card.AnchoredYTo(HiddenY, SlideSeconds).InRealTime();
            // Lets the slide out finish before the card is destroyed, and keeps the next card from
            // coming in meanwhile.
            yield return Wait.RealSeconds(SlideSeconds);
            card.Destroy();
        }
    }
}
