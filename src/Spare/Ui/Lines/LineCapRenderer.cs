using System.Numerics;
using Engine;
using SkiaSharp;

namespace Vesk.Renderer;

/// <summary>Puts a cap on each end of its object's line. Cap sprites point up, away from the line.</summary>
public sealed class LineCapRenderer(Sprite? startCapSprite = null, Sprite? endCapSprite = null) : Component
{
    private readonly Picture startCap = new(startCapSprite);
    private readonly Picture endCap = new(endCapSprite);
    private Line line = null!;
    private LineTaper? taper;

    public Sprite? StartCapSprite { get => startCap.Sprite; set => startCap.Sprite = value; }

    public Sprite? EndCapSprite { get => endCap.Sprite; set => endCap.Sprite = value; }

    /// <summary>The caps are as wide as the line; otherwise they have widths of their own.</summary>
    public bool AutoWidth { get; init; } = true;

    public float StartWidth
    {
        get => AutoWidth ? line.Width : field;
        set;
    } = 1;

    public float EndWidth
    {
        get => AutoWidth ? taper?.EndWidth ?? line.Width : field;
        set;
    } = 1;

    /// <summary>How many points in from each end its direction is taken.</summary>
    public int CreateDirectionVectorIndex { get; init; } = 1;

    public int OrderInLayer
    {
        get => line.Order;
        set => startCap.Order = endCap.Order = value;
    }

    public SKColor Color
    {
        get => startCap.Tint;
        set => startCap.Tint = endCap.Tint = value;
    }

    /// <summary>A line whose two ends lie on each other has no caps.</summary>
    public bool IsLineRendering() => line.Points is not [var one, var other] || one != other;

    public void ShowStartCap() => startCap.On = true;

    public void HideStartCap() => startCap.On = false;

    public void ShowEndCap() => endCap.On = true;

    public void HideEndCap() => endCap.On = false;

    protected override void Created()
    {
        line = Object.Get<Line>();
        taper = Object.TryGet<LineTaper>();
        Object.Add(new SceneObject("StartCap") { Components = [startCap] });
        Object.Add(new SceneObject("EndCap") { Components = [endCap] });
        OrderInLayer = line.Order;
    }

    protected override void LateUpdated(float seconds)
    {
        startCap.Object.Active = endCap.Object.Active = IsLineRendering();
        Put(startCap, line.Points[0], line.Points[CreateDirectionVectorIndex], StartWidth);
        Put(endCap, line.Points[^1], line.Points[^(1 + CreateDirectionVectorIndex)], EndWidth);
        Color = line.Tint;
    }

    private static void Put(Picture cap, Vector2 end, Vector2 inner, float width)
    {
        var away = end - inner;
        cap.Object.Position = end;
        cap.Object.Rotation = MathF.Atan2(away.Y, away.X) * 180 / MathF.PI - 90;
        cap.Object.Scale = new(width);
    }
}
