using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A small ribbon with the name of a grade, which glows for a unique piece, and its stars beside it.</summary>
public static class GradeTag
{
    private const float StarSize = 56;

    public static Row Build(Grade grade) => new("Grade")
    {
        Gap = Gaps.S,
        Height = 68,
        Children =
        [
            new Row("Name")
            {
                Wide = false,
                Children =
                [
                    new Drawing("Glow", PaintGlow) { Floats = true, Inset = -8, Active = grade == Grade.Unique },
                    new Ribbon(grade.Name.Text(), grade.Color, FontSize.Body),
                ],
            },
            new Stars(grade.Stars, grade.Stars, StarSize),
        ],
    };

    private static void PaintGlow(Pen pen, SKRect box)
    {
        using var around = Paths.Rect(box.Left, box.Top, box.Width, box.Height, box.Height / 2);
        pen.Soft(around, Tone.Sun, 14);
    }
}
