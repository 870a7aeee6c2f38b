using Art;
using Engine;

namespace Brambleway;

/// <summary>A starburst with a discount, for the corner of a card.</summary>
public sealed class Flash : Drawing
{
    private readonly Label label;

    public Flash(string words)
        : base("Flash", 104, 104, (pen, box) => pen.At(box.MidX, box.MidY, 10, 1, () =>
        {
            using var star = Paths.Star(54, .84f, 12);
            pen.Shadow(star, .25f, 7);
            pen.Shape(star, Theme.NewsPlate, 4);
        }))
    {
        Floats = true;
        Pin = new(1, 1, 16, 20);
        Add(label = new("Words", words, FontSize.Small + 2)
        {
            Color = Theme.Paper,
            Rotation = -10,
            Inset = 2,
            Wraps = false,
            Smallest = FontSize.Least,
        });
    }

    public string Words { set => label.Text = value; }
}
