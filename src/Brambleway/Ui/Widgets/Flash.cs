using Art;
using Engine;

namespace Brambleway;

/// <summary>A starburst with a discount, for the corner of a card.</summary>
public sealed class Flash : Drawing
{
    /// <summary>For a number and a word, which may stand below each other.</summary>
    public const float Large = 136;

    private const float UsualSize = 104;

    private readonly Label label;

    public Flash(string words, float size = UsualSize)
        : base("Flash", size, size, (pen, box) => pen.At(box.MidX, box.MidY, 10, box.Width / UsualSize, () =>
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
            // Within the star's inner corners.
            Inset = size == Large ? 18 : 9,
            Wraps = size == Large,
            Smallest = FontSize.Least,
        });
    }

    public string Words { set => label.Text = value; }

    /// <summary>For a badge that is drawn larger.</summary>
    public float SmallestWords { init => label.Smallest = value; }
}
