using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A drawing of something outdoors, which lies under snow while the park does.</summary>
public class OutdoorDrawing : Drawing
{
    private readonly string look;
    private readonly Action<Pen, SKRect, Ramp?> paint;
    private bool isWinter;

    public OutdoorDrawing(string look, Action<Pen, SKRect, Ramp?> paint)
        : base(look, (pen, box) => paint(pen, box, null))
    {
        this.look = look;
        this.paint = paint;
    }

    /// <summary>Hidden elements, which are painted ahead, are drawn but never updated.</summary>
    protected override void Draw(Painter painter)
    {
        var season = Scene!.Container.Get<Season>();
        if (isWinter != season.IsWinter)
        {
            isWinter = season.IsWinter;
            Ramp? snow = isWinter ? Ramp.Snow : null;
            Change(isWinter ? $"{look} in snow" : look, (pen, box) => paint(pen, box, snow));
        }
        base.Draw(painter);
    }
}
