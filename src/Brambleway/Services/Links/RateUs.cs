using Art;
using Brambleway;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.UI;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Vesk.Engage;

/// <summary>Asks for a rating in the store, until the player has gone there once.</summary>
public sealed class RateUs : Dialog
{
    private const string RatedKey = "WasRateClick";

    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly PrefsOptimizer optimizer = null!;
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
        preferences.Set(RatedKey, true);
        optimizer.Save();
        Hide();
    }

    protected override DialogBody Build() => Windows.Dialog(
        "Container",
        Language.Id.GoRate.Text(),
        Theme.Free,
        Hide,
        guest: null,
        new Vignette(
            Vignettes.Stars,
            520,
            Vignette.Figure(Breed.Cheese, Pose.Beg, 230, -250),
            Vignette.Figure(Breed.Corgi, Pose.Beg, 230, 250),
            Vignette.Figure(Breed.Goldie, Pose.Wave, 300, 0, y: 20)),
        new Label("Words", Language.Id.RateUsMention.Text(), FontSize.Label),
        Windows.Answers(
            new Button("Later", Language.Id.RateLater.Text(), Theme.Go) { Clicked = Hide },
            new Button("Rate", Language.Id.GoRate.Text(), Theme.Pay, Icons.Star) { Clicked = Rate }));
}
