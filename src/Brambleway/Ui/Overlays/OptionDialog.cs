using Art;
using Brambleway;
using Engine;
using SkiaSharp;

namespace Vesk.UI;

/// <summary>A general question dialog. An answer runs its callback and nothing else.</summary>
public abstract class OptionDialog : Dialog
{
    private const float IconHeight = 260;

    private readonly Layers titleImage = new("TitleImage") { Height = IconHeight, Active = false };
    private readonly Label detailText = new("DetailText", size: FontSize.Heading);
    private readonly Column footer = new("Footer") { Active = false };
    private Row answers = null!;
    private Action? closed;

    public override void Hide()
    {
        // A restored purchase must not give the reward of a closed question.
        footer.Active = false;
        base.Hide();
        var call = closed;
        closed = null;
        call?.Invoke();
    }

    /// <summary>The containers of the answer buttons.</summary>
    protected abstract Layers[] Places { get; }

    protected void Ask(Question question, bool hasVerb = false)
    {
        answers.Height = hasVerb ? 164 : 128;
        var picture = question.Picture;
        var isVignette = picture is Vignette;
        titleImage.ReplaceChildren(picture == null ? [] : [picture]);
        titleImage.Active = picture != null;
        titleImage.Height = isVignette ? picture!.Height : IconHeight;
        Container.ShowsGuest = picture is not (Vignette or Portrait);
        Container.LeftPart = isVignette ? 1 : 0;
        Container.Title = question.Title;
        detailText.Text = question.Text;
        footer.ReplaceChildren(question.Footer == null ? [] : [question.Footer]);
        footer.Active = question.Footer != null;
        closed = question.Closed;
        Show();
    }

    protected static Layers PlaceOf(string name, float share) => new(name) { Grow = share };

    protected override DialogBody Build() => Windows.Dialog(
        "Container",
        title: "",
        Theme.Go,
        Hide,
        Breeds.Get("Brandy"),
        titleImage,
        detailText,
        answers = new Row("Answers") { Gap = Gaps.M, Align = .5f, Children = Places },
        footer);

    /// <summary>The main answer is also given by Enter.</summary>
    protected static Button SetOption(Layers place, Option option, bool isMain)
    {
        var button = new Button(place.Name, option.Text, option.Color, option.Icon)
        {
            Tall = true,
            Wide = true,
            IsUnaffordable = option.IsUnaffordable,
            Clicked = option.OnOptionClick,
            Components = option.Rule == null ? [] : [option.Rule],
        };
        if (isMain)
            button.Add(new AnswersEnter());
        if (option.Verb != "")
            button.FirstLine = option.IsUnaffordable ? new Label("Verb", option.Verb) { Height = 56, Wraps = false } : Windows.Verb(option.Verb);
        place.ReplaceChildren(button);
        return button;
    }

    /// <summary>An answer.</summary>
    public readonly record struct Option(string Text, Action OnOptionClick, SKColor Color, Action<Pen>? Icon = null, bool IsUnaffordable = false)
    {
        /// <summary>What happens for the price that is its text. It stands above that.</summary>
        public string Verb { get; init; } = "";

        /// <summary>Whether it is narrow and quiet, unless the other answer refuses.</summary>
        public bool IsMinor { get; init; }

        /// <summary>Goes on the button, and decides for example when it can be clicked.</summary>
        public Component? Rule { get; init; }
    }
}
