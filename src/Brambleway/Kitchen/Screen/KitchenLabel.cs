using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Text among the kitchen's sprites.</summary>
public static class KitchenLabel
{
    /// <summary>12 pixels in a window 720 high.</summary>
    private const float Least = 40;

    /// <summary>The label is measured as the drawings are, 100 to a kitchen unit; its text shrinks to fit the size.</summary>
    public static SceneObject Build(string name, Label label, Vector2 place, Vector2 size, int order)
    {
        (label.Width, label.Height) = (size.X, size.Y);
        label.Smallest = MathF.Max(label.Smallest, Least);
        label.Add(new Canvas { Order = order });
        return new(name) { Position = place, Scale = new(.01f), Children = [label] };
    }
}
