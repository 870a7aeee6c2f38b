using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A small ribbon with the name of a grade, and its stars beside it.</summary>
public static class GradeTag
{
    private const float StarSize = 56;

    public static Row Build(Grade grade) => new("Grade")
    {
        Gap = Gaps.S,
        Height = 68,
        Children = [new Ribbon(grade.Name.Text(), grade.Color, FontSize.Body), new Stars(grade.Stars, grade.Stars, StarSize)],
    };
}
