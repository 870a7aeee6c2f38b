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
        : base(look, With(paint, snow: null))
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
            Change(isWinter ? $"{look} in snow" : look, With(paint, isWinter ? Ramp.Snow : null));
        }
        base.Draw(painter);
    }

    /// <summary>Sprites keep their painting: one that knew this element would keep its whole scene in memory.</summary>
    private static PaintSurface With(Action<Pen, SKRect, Ramp?> paint, Ramp? snow) => (pen, box) => paint(pen, box, snow);
}
