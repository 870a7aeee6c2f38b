using Art;
using Engine;

namespace Brambleway;

/// <summary>The ground for texts that are composed in white and cream.</summary>
public static class DarkPlate
{
    public static Well Around(params Element[] content) => new("Plate")
    {
        Color = Tone.Choco,
        Tall = false,
        Pad = new(Gaps.M, 10),
        Children = [new Row { Gap = Gaps.S, Children = content }],
    };
}
