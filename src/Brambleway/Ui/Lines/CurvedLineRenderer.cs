/*
 * Keeps a curved Line running through the active children of its object, by collecting them on
 * creation and then following their positions in every late update.
 */
using Engine;

namespace Vesk.Renderer;

/// <summary>Draws the line beside it smoothly through the objects below, in their order, wherever they go.</summary>
public sealed class CurvedLineRenderer : Component
{
    private Line line = null!;
    private SceneObject[] linePoints = [];

    protected override void Created()
    {
        line = Object.Get<Line>();
        line.IsCurved = true;
        linePoints = [.. Object.Children.Where(static child => child.Active)];
        UpdateLinePositions();
    }

    protected override void LateUpdated(float seconds)
    {
        // Both arrays share the index, because UpdateLinePositions makes one point per child. Only
        // points whose child has moved are set again.
        for (var i = 0; i < linePoints.Length; i++)
        {
            if (line.Points[i] != linePoints[i].Position)
                line.SetPoint(i, linePoints[i].Position);
        }
    }

    private void UpdateLinePositions() => line.Points = Array.ConvertAll(linePoints, static point => point.Position);
}
