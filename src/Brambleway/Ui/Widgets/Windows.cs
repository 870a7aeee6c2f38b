using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The standard layouts of windows and dialogs. A feature supplies only the content.</summary>
public static class Windows
{
    public const float HeaderHeight = 192;

    /// <summary>
    /// A full-screen window with an awning in the given colour. The header, mostly purses, lies on the awning, the content below.
    /// </summary>
    public static Layers Screen(string name, SKColor color, Action close, Element[] header, params Element[] content) =>
        new Page(color.Mix(Theme.Paper, .6f))
        {
            Name = name,
            AwningColor = color,
            Components = [new HitArea()],
            Children =
            [
                new Column("Content") { Pad = new(0, 0, 0, HeaderHeight), Children = content },
                new Awning(color),
                new Row("Header")
                {
                    Pin = new(.5f, 1, 0, -Gaps.M),
                    SizeDelta = new(-2 * Gaps.M, 104),
                    Wide = true,
                    Gap = Gaps.M,
                    Children = [.. header, new Space { Grow = 1 }, new CloseButton(close) { Components = [new HiddenBehindDialogs()] }],
                },
            ],
        };

    /// <summary>A dialog with a title ribbon, a close button and the content; an animal may look over its upper edge.</summary>
    public static DialogBody Dialog(string name, string title, SKColor color, Action close, Breed? guest, params Element[] content) =>
        new(name, title, color, close, guest, content);

    /// <summary>The large button of a dialog that has only one answer.</summary>
    public static Button OnlyAnswer(string name, string words, SKColor color, Action clicked) =>
        new(name, words, color) { Width = 520, Height = 128, TextSize = FontSize.Heading, Clicked = clicked, Components = [new AnswersEnter()] };

    /// <summary>The answer buttons of a dialog; the preferred one is on the right and wider, and answers to Enter.</summary>
    public static Row Answers(Button other, Button best)
    {
        other.Grow = .7f;
        best.Grow = 1;
        other.Tall = best.Tall = true;
        best.Add(new AnswersEnter());
        Label.ShareSize(other.Label, best.Label);
        return new("Answers") { Gap = Gaps.M, Height = 128, Children = [other, best] };
    }

    /// <summary>An answer that costs nothing comes first, is wider than one that takes an advertisement, and answers to Enter.</summary>
    public static Row AnswersWithAd(Button free, Button byAd)
    {
        free.Grow = 1;
        byAd.Grow = .6f;
        free.Tall = true;
        byAd.Height = Gaps.Touch;
        free.Add(new AnswersEnter());
        Label.ShareSize(free.Label, byAd.Label);
        return new("Answers") { Gap = Gaps.M, Height = 128, Align = .5f, Children = [free, byAd] };
    }

    /// <summary>Both buttons show an amount; above it stands how the player gets it.</summary>
    public static Row AmountsWithAd(string verb, Button free, Button byAd)
    {
        const float height = 164;
        free.FirstLine = Verb(verb);
        byAd.FirstLine = new Row("Verb")
        {
            Gap = Gaps.S,
            Height = 56,
            Wide = false,
            Children = [new Icon(Icons.Ad, 50), new Label("Words", Language.Id.WatchAd.Text(), FontSize.Body) { Wraps = false }],
        };
        var answers = AnswersWithAd(free, byAd);
        byAd.Grow = 1;
        byAd.Height = answers.Height = height;
        answers.Pad = new(Gaps.XL, 0);
        return answers;
    }

    /// <summary>For the first line of a green button.</summary>
    public static Label Verb(string words) => new("Verb", words, FontSize.Body)
    {
        Height = 56,
        Color = Theme.Paper,
        Rim = Theme.Pay.Line(),
        Wraps = false,
    };
}
