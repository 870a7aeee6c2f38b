/*
 * Overlays the screen with a dimmer, a walking dog and typed text while an answer is awaited.
 * Build wires the container and label into the component. A caller may chain SetFromText and
 * SetToText, but must do so before Show, which reads both once. Hide undoes what Show did to the
 * dimming and the back key and clears the texts.
 */
using Engine;
using Vesk.Android;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>A loading indicator with a running dog and typed text, which locks the back key. Its settings apply to the next showing only.</summary>
public sealed class LoadingDog(Element container, Label text) : Loading(container)
{
    private const string Dots = "......";
    private const float TextDuration = 1.5f;

    /// <summary>It comes in slowly, so that nothing flashes if the answer is there after a frame or two.</summary>
    private const float FadeSeconds = .3f;

    [Inject] private readonly Language language = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly AndroidUIStacker androidUIStacker = null!;

    private string? fromText;
    private string? toText;
    private float textDuration = TextDuration;

    public static Element Build()
    {
        var text = new Label("Text", size: FontSize.Heading) { Wraps = false, Height = 70 };
        var container = new Layers("Container")
        {
            Children =
            [
                new Dimmer(),
                new Drawing("Plate", 640, 330, Dock.PaintPlate) { Pin = new(.5f, .5f) },
                new Column("Dog")
                {
                    Pin = new(.5f, .5f),
                    Width = 600,
                    Gap = Gaps.S,
                    Children = [new AnimalImage(BreedScriptableDictionary.Key.PomPom, 205, Art.Pose.Walk) { Height = 170 }, text],
                },
            ],
        };
        return new Layers("Loading") { Components = [new LoadingDog(container, text)], Children = [container] };
    }

    public LoadingDog SetFromText(string value)
    {
        fromText = value;
        return this;
    }

    public LoadingDog SetToText(string value)
    {
        toText = value;
        return this;
    }

    public override void Show(float during = 0)
    {
        // With a nonzero time, the base class starts a routine that ends in the virtual Hide, so
        // the override below also runs when the time is up.
        base.Show(during);
        container.Opacity = 0;
        container.FadeTo(1, FadeSeconds).By(Easing.InQuad).InRealTime();
        overlays.SetDimming(this, true);
        androidUIStacker.Hold(this);
        var from = fromText ?? language.GetTranslated(Language.Id.Loading);
        // With only the from text set to "Saving", the label is typed from "Saving" to
        // "Saving......" over 1.5 seconds. With neither set, the translated loading text takes
        // that place.
        text.TypeDots(from, toText ?? from + Dots, textDuration);
    }

    public override void Hide()
    {
        base.Hide();
        overlays.SetDimming(this, false);
        androidUIStacker.Release(this);
        text.StopTweens();
        // Null brings back the defaults, so a text left here would turn up in the next showing.
        fromText = null;
        toText = null;
        textDuration = TextDuration;
    }
}
