using Engine;

namespace Vesk.Renderer;

/// <summary>
/// Draws its object's line as a smooth curve through the <see cref="CurvedLinePoint"/>s below it, and follows them when they
/// move.
/// </summary>
public sealed class CurvedLineRenderer : Component
{
    private Line line = null!;
    private SceneObject[] linePoints = [];

    public void UpdateLinePoints()
    {
        linePoints = [.. Object.GetBelow<CurvedLinePoint>().Select(static point => point.Object)];
        line.Points = Array.ConvertAll(linePoints, static point => point.Position);
    }

    protected override void Created()
    {
        line = Object.Get<Line>();
        line.IsCurved = true;
        UpdateLinePoints();
    }

    protected override void LateUpdated(float seconds)
    {
        for (var i = 0; i < linePoints.Length; i++)
        {
            if (line.Points[i] != linePoints[i].Position)
                line.SetPoint(i, linePoints[i].Position);
        }
    }
}
