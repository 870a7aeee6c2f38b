using Art;
using Engine;

namespace Brambleway;

/// <summary>A dark background for white and cream text.</summary>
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
