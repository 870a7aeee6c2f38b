/*
 * Draws a centred row of stars, the first ones lit up to the count and the rest in the off colour.
 */
using Art;

namespace Brambleway;

/// <summary>Ratings and grades.</summary>
public sealed class Stars(int count, int of, float size = 60) : Drawing(
    $"Stars {count}/{of}",
    of * size * 1.02f,
    size,
    (pen, box) =>
    {
        for (var i = 0; i < of; i++)
        {
            // With five stars, the offsets run from -2 to 2 steps.
            pen.At(box.MidX + (i - (of - 1) / 2f) * size * 1.02f, box.MidY + size * .03f, 0, size / 96, () =>
            {
                if (i < count)
                    Icons.Star(pen);
                else
                    pen.Shape(Paths.Star(44, .56f), Theme.Off, 5, .3f);
            });
        }
    });
