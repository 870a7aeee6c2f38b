/*
 * Follows the timer of one buff and shows the time left as an arc. Build makes the ring and its
 * container and hands both to the component, which subscribes to the timer once it is created.
 * Start and completion show or hide the container, and each change of the seconds sets the ring's
 * Fill, which Ring reads when it draws. The blink is a looping tween on the container's opacity,
 * held in a field so that it can be stopped.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Animation;
using Vesk.Localize;
using Vesk.Scheduler;

namespace Brambleway;

/// <summary>A ring around a buff's icon that empties as its time runs out, and blinks for the last seconds.</summary>
public sealed class BuffProgressCircle(Buffer.Id id, Layers container, BuffProgressCircle.Ring ring) : HudPiece
{
    private const int BlinkingSeconds = 8;
    private const float Size = 104;

    [Inject] private readonly Buffer buffer = null!;
    [Inject] private readonly AnimationPreset animationPreset = null!;

    private Tween? blink;

    /// <summary>
    /// Relies on the buffer having a timer for this id; there is no fallback for null.
    /// </summary>
    private MemorableTimer Timer => buffer.GetTimer(id)!;

    public static Element Build(Buffer.Id id, Action<Pen> sign, Language.Id title)
    {
        var ring = new Ring();
        var container = new Layers("Container")
        {
            Width = Size,
            Height = Size,
            Components = [new HitArea(), new HoverName(title.Text())],
            Children =
            [
                new Drawing("Buff plate", (pen, box) => pen.Slab(box, box.Width, Theme.Paper, 0, 4.5f, .25f)),
                ring,
                new Icon(sign, Size * .53f),
            ],
        };
        return new Layers($"{id}Circle")
        {
            Wide = false,
            Tall = false,
            Components = [new BuffProgressCircle(id, container, ring)],
            Children = [container],
        };
    }

    /// <summary>It stays through orders and in the kitchen, where the doubled experience is earned.</summary>
    protected override bool BelongsIn(HudState hud) =>
        hud.HasReached(FirstStep) && hud is { IsInEditor: false, IsWindowOpen: false, IsPhotoMode: false };

    protected override void Created()
    {
        base.Created();
        // The timer may already be running, in which case its start would not be reported to the
        // subscriptions below.
        container.Active = Timer.IsRunning();
        Own(Timer.OnStart.Subscribe(_ => SetRunning(true)));
        Own(Timer.OnComplete.Subscribe(_ => SetRunning(false)));
        Own(Timer.OnChangeTotalSeconds.Subscribe(ShowRest));
    }

    private void SetRunning(bool isRunning)
    {
        blink?.Stop();
        blink = null;
        // A stopped blink can leave the container half faded, so the opacity is restored.
        container.Opacity = 1;

        // After a video, or a return to the game, the timer starts again in the middle of its period.
        if (!container.Active)
            ring.Fill = 1;
        // Set last, since the check above needs to know whether the circle was visible before this
        // call.
        container.Active = isRunning;
    }

    private void ShowRest(int seconds)
    {
        // With 15 of 60 seconds left, Fill is .25.
        ring.Fill = (float)seconds / Timer.Time;
        // This runs again at each change of the seconds; ??= keeps the blink that is already going
        // instead of stacking another on it.
        if (seconds <= BlinkingSeconds && container.IsActive)
            blink ??= animationPreset.Blink(container, duration: 2, from: .6f).Loop().InRealTime();
    }

    /// <summary>An arc from the top, clockwise.</summary>
    public sealed class Ring() : Layers("Progress")
    {
        private readonly SKPaint paint = new()
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 9,
            StrokeCap = SKStrokeCap.Round,
        };

        public float Fill { get; set; } = 1;

        protected override void Draw(Painter painter)
        {
            // The area's vertical axis points up and the canvas's down, hence the minus signs. The
            // inset of 10 exceeds half the stroke's width, 4.5, so the line stays within the area.
            var box = SKRect.Inflate(new(Area.Left, -Area.Top, Area.Right, -Area.Bottom), -10, -10);
            paint.Color = Theme.Hollow.Opacity(painter.Opacity);
            painter.Canvas.DrawOval(box, paint);
            paint.Color = Theme.Free.Opacity(painter.Opacity);
            // Skia counts angles from the right, so -90 is the top. A Fill of .25 sweeps 90
            // degrees and ends at the right.
            painter.Canvas.DrawArc(box, -90, 360 * Fill, useCenter: false, paint);
        }
    }
}
