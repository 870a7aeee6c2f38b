using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The three bodies that all windows share. A feature only brings its content.</summary>
public static class Windows
{
    public const float HeaderHeight = 192;

    /// <summary>
    /// A full screen under the awning: its colour tells the place. The header, mostly purses, stands in front of it, the
    /// content below.
    /// </summary>
    public static Layers Screen(string name, SKColor color, Action close, Element[] header, params Element[] content) => new Page(color.Mix(Theme.Paper, .6f))
    {
        Name = name,
        Components = [new HitArea()],
        Children =
        [
            new Column("Content") { Pad = new(0, 0, 0, HeaderHeight), Children = content },
            new Awning(color),
            new Row("Header")
            {
                Pin = new(.5f, 1, 0, -Gaps.M),
                Width = 1076,
                Height = 104,
                Gap = Gaps.M,
                Children = [.. header, new Space { Grow = 1 }, new CloseButton(close)],
            },
        ],
    };

    /// <summary>
    /// A ribbon over the upper edge, the way out in the corner, the answers at the end; an animal may look over it.
    /// </summary>
    public static DialogBody Dialog(string name, string title, SKColor color, Action close, Breed? guest, params Element[] content) =>
        new(name, title, color, close, guest, content);

    /// <summary>The large button of a dialog that has only one answer.</summary>
    public static Button OnlyAnswer(string name, string words, SKColor color, Action clicked) =>
        new(name, words, color) { Width = 520, Height = 128, TextSize = FontSize.Heading, Clicked = clicked };

    /// <summary>The answers of a dialog: what the player should like stands on the right and is wider.</summary>
    public static Row Answers(Button other, Button best)
    {
        (other.Grow, best.Grow) = (.7f, 1);
        other.Tall = best.Tall = true;
        return new("Answers") { Gap = Gaps.M, Height = 128, Children = [other, best] };
    }
}
