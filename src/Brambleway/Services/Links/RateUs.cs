/*
 * Shows a dialog that leads to the store. Show is the gate: it does nothing once the stored flag
 * is set. Rate sets that flag, while Later only hides the dialog and lets it come back at the next
 * Show.
 */
using Art;
using Brambleway;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.UI;

namespace Vesk.Engage;

/// <summary>Asks for a rating in the store, until the player has gone there once.</summary>
public sealed class RateUs : Dialog
{
    private const string RatedKey = "WasRateClick";

    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly LinkSettings settings = null!;
    [Inject] private readonly ILinks links = null!;

    public override void Show()
    {
        if (!preferences.Get(RatedKey, false))
            base.Show();
    }

    public void Rate()
    {
        links.Open(settings.Store, LinkTarget.Store);
        // Records the click, not a rating: the flag is set whatever the player then does in the
        // store.
        preferences.Set(RatedKey, true);
        Hide();
    }

    protected override DialogBody Build() => Windows.Dialog(
        "Container",
        Language.Id.GoRate.Text(),
        Theme.Free,
        Hide,
        guest: null,
        new Vignette(ParkIllustrations.Stars),
        new Label("Words", Language.Id.RateUsMention.Text(), FontSize.Label),
        Windows.Answers(
            new Button("Later", Language.Id.RateLater.Text(), Theme.Extra) { Clicked = Hide },
            new Button("Rate", Language.Id.GoRate.Text(), Theme.Pay, Icons.Star) { Clicked = Rate }));
}
