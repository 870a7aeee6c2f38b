/*
 * Paints a flower with a disc in its middle once, in units for a size of 120 that pen.At scales to
 * the real size, and lays the level over it as a Label, so a new Level changes only the text.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>The player's level on a flower.</summary>
public sealed class Medal : Drawing
{
    private readonly Label number;

    public Medal(int level, float size = 120)
        : base("Medal", size, size, (pen, box) => pen.At(box.MidX, box.MidY, 0, size / 120, () =>
        {
            using var flower = Paths.Fluffy(Paths.Oval(0, 0, 49, 49), 34, .34f);
            pen.Shadow(flower, .3f, 8);
            pen.Shape(flower, Tone.Sun, 5 / MathF.Sqrt(size / 120));
            pen.Shape(Paths.Oval(0, 0, 40, 40), Theme.Free, 0, .5f);
        }))
    {
        number = new("Level", $"{level}", size * .45f)
        {
            Color = Theme.Paper,
            Rim = Theme.Free.Line(),
            Wraps = false,
            Inset = size * .1f,
        };
        Add(number);
    }

    public int Level
    {
        set => number.Text = $"{value}";
    }
}
