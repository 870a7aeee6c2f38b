using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// Shows on the right of a list how far it is scrolled. The thumb follows the pointer, and a press above or below it scrolls a page. Both
/// work in all the room beside the content, which is wider than the bar.
/// </summary>
public sealed class ScrollBar : Component
{
    public const float Width = 16;

    /// <summary>How far a press beside the thumb scrolls, as a share of what is in sight.</summary>
    private const float PageShare = .8f;

    private readonly SKPaint paint = new() { IsAntialias = true, StrokeWidth = Width, StrokeCap = SKStrokeCap.Round };

    /// <summary>The one that it answers. Others may touch the list meanwhile.</summary>
    private Finger? finger;

    /// <summary>Where the thumb was pressed, and how far the list was scrolled then.</summary>
    private (Pointing At, float Offset)? grip;

    private ScrollList List => (ScrollList)Object;

    private Scroller Scroller => List.Scroller!;

    private bool IsShown => List.ShowsBar && Scroller.End > 0;

    /// <summary>From its upper end down.</summary>
    private float Length => Top - List.Area.Bottom - Width;

    private float Top => List.Area.Top - List.HiddenTop - Width;

    private float ThumbLength => Length * Length / (Length + Scroller.End);

    private float ThumbTop => Top - (Length - ThumbLength) * Math.Clamp(Scroller.Offset / Scroller.End, 0, 1);

    public void Draw(Painter painter)
    {
        if (!IsShown)
            return;
        DrawLine(painter, opacity: .2f, Top, Length);
        DrawLine(painter, opacity: 1, ThumbTop, ThumbLength);
    }

    protected override void Created()
    {
        var area = Object.Get<HitArea>();
        Own(area.Pressed.Subscribe(Press));
        Own(area.Released.Where(at => at.Finger == finger).Subscribe(_ =>
        {
            Follow();
            LetGo();
        }));
    }

    protected override void Updated(float seconds) => Follow();

    protected override void Disabled() => LetGo();

    private void DrawLine(Painter painter, float opacity, float top, float length)
    {
        var x = List.Area.Right - List.BarMargin - Width / 2;
        paint.Color = Theme.Hollow.Shade(.55f).Opacity(opacity * painter.Opacity);
        painter.Canvas.DrawLine(x, -top, x, length - top, paint);
    }

    private void Press(Pointing at)
    {
        var point = List.FromWorld(at.Point);
        if (finger != null || !IsShown || point.X < List.Area.Right - List.Pad.Right)
            return;
        if (point.Y > ThumbTop)
            Scroller.GoTo(Scroller.Offset - Length * PageShare);
        else if (point.Y < ThumbTop - ThumbLength)
            Scroller.GoTo(Scroller.Offset + Length * PageShare);
        else
            grip = (at, Scroller.Offset);
        finger = at.Finger;
        Scroller.IsSteered = true;
    }

    private void Follow()
    {
        if (!IsShown || grip is not var (at, offset))
            return;
        var way = List.FromWorld(at.Point).Y - List.FromWorld(at.Camera.WindowToWorld(at.Finger.Position)).Y;
        Scroller.GoTo(offset + way * Scroller.End / (Length - ThumbLength), atOnce: true);
    }

    private void LetGo()
    {
        finger = null;
        grip = null;
        Scroller.IsSteered = false;
    }
}
