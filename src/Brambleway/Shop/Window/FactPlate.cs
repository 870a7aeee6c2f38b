using Engine;

namespace Brambleway;

/// <summary>A pale background for a line about what an offer changes.</summary>
public static class FactPlate
{
    public static Well Around(params Element[] content) => new("Plate")
    {
        Tall = false,
        Pad = new(Gaps.M, 8),
        Children = [new Row { Gap = Gaps.S, Children = content }],
    };
}
