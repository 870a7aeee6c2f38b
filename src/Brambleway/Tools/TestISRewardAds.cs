/*
 * Requests a rewarded video when its card is clicked and shows the progress in the label, which
 * falls back to "Status" two seconds after a result.
 */
using Engine;
using Vesk.Third;

namespace Brambleway;

/// <summary>Shows an advertisement on a click, and writes the result into a label.</summary>
public sealed class TestISRewardAds(Label text) : Component
{
    private const float ShownSeconds = 2;

    [Inject] private readonly Ads ads = null!;

    public void OnClick()
    {
        // Without this, the timer of an earlier result could overwrite the new request's text.
        CancelCall(Reset);
        text.Text = "Request Show";
        ads.ShowRewardedVideo(
            isSuccess =>
            {
                // Success writes nothing here; the label keeps "Request Show" until the second
                // callback reports the reward.
                if (!isSuccess)
                    Tell("Show Fail. See log cat");
            },
            isSuccess => Tell(isSuccess ? "Reward Success" : "Reward Fail. See log cat"),
            "WelcomeBack");
    }

    protected override void FirstFrame() => Reset();

    private void Tell(string result)
    {
        text.Text = result;
        CallLater(Reset, ShownSeconds);
    }

    private void Reset() => text.Text = "Status";
}
