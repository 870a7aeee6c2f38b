using Art;
using Engine;
using SkiaSharp;
using Vesk.Scheduler;

namespace Brambleway;

/// <summary>A ring around a buff's sign that empties as its time runs out, and blinks for the last seconds.</summary>
public sealed class BuffProgressCircle(Buffer.Id id, Layers container, BuffProgressCircle.Ring ring)
    : HudPiece(-HudLayout.ColumnX, -HudLayout.HiddenX)
{
    private const int BlinkingSeconds = 8;
    private const float Size = 104;

    [Inject] private readonly Buffer buffer = null!;

    private Tween? blink;

    private MemorableTimer Timer => buffer.GetTimer(id)!;

    public static Element Build(Buffer.Id id, Action<Pen> sign, Pin place)
    {
        var ring = new Ring();
        var container = new Layers("Container")
        {
            Children =
            [
                new Drawing("Buff plate", (pen, box) => pen.Slab(box, box.Width, Theme.Paper, 0, 4.5f, .25f)),
                ring,
                new Icon(sign, Size * .6f),
            ],
        };
        return new Layers($"{id}Circle")
        {
            Pin = place,
            Width = Size,
            Height = Size,
            Components = [new BuffProgressCircle(id, container, ring)],
            Children = [container],
        };
    }

    protected override bool? IsShownAfter(object happened) => IsAboutFlyer(happened) ? null : base.IsShownAfter(happened);

    protected override void Created()
    {
        base.Created();
        container.Active = Timer.IsRunning();
        Own(Timer.OnStart.Subscribe(_ => SetRunning(true)));
        Own(Timer.OnComplete.Subscribe(_ => SetRunning(false)));
        Own(Timer.OnChangeTotalSeconds.Subscribe(ShowRest));
    }

    private void SetRunning(bool isRunning)
    {
        blink?.Stop();
        (blink, container.Opacity, container.Active, ring.Fill) = (null, 1, isRunning, 1);
    }

    private void ShowRest(int seconds)
    {
        ring.Fill = (float)seconds / Timer.Time;
        if (seconds <= BlinkingSeconds && container.IsActive)
            blink ??= container.FadeTo(.4f, 1).By(Easing.InOutSine).Loop(swings: true).InRealTime();
    }

    /// <summary>An arc from the top, clockwise.</summary>
    public sealed class Ring() : Layers("Progress")
    {
        private readonly SKPaint paint = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 11, StrokeCap = SKStrokeCap.Round };

        public float Fill { get; set; } = 1;

        protected override void Draw(Painter painter)
        {
            var box = SKRect.Inflate(new(Area.Left, -Area.Top, Area.Right, -Area.Bottom), -12, -12);
            paint.Color = Theme.Hollow.Opacity(painter.Opacity);
            painter.Canvas.DrawOval(box, paint);
            paint.Color = Theme.Free.Opacity(painter.Opacity);
            painter.Canvas.DrawArc(box, -90, 360 * Fill, useCenter: false, paint);
        }
    }
}
