/*
 * Shows the guest's remaining patience as a percentage, a face and a coloured disc. Build puts the
 * timer, the countdown and the gauge on one element; the countdown raises Changed, and the gauge
 * then redraws itself from Left and IsTimeToWarn. Move adapts place, size and tag to the window,
 * while Show and Hide take the OrderNote along.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Animation;
using Vesk.Localize;
using Vesk.Scheduler;

namespace Brambleway;

/// <summary>
/// The gauge at the edge of the screen that shows the <see cref="PatienceCountdown"/>. The animal is <see cref="GuestFigure"/>.
/// </summary>
public sealed class WaitingGuest() : EdgePiece(shownX: 449.2f, hiddenX: 650)
{
    /// <summary>In landscape it lies beside the balances, with the percentage on the right of the face.</summary>
    public const float WidthInStatusBar = (144 + PercentReach) * ScaleInStatusBar;

    private const float ScaleInStatusBar = .86f;

    /// <summary>How far the percentage reaches beyond the face there.</summary>
    private const float PercentReach = 112;

    private const float FaceSeconds = .6f;
    private const float TopInPhone = -284;

    /// <summary>A wide window shows the machine smaller, and the gauge would cover its lever.</summary>
    private const float TopInWideWindow = -186;
    private const float TopInStatusBar = -Gaps.M;

    /// <summary>One for each <see cref="SatisfactionType"/>.</summary>
    private static readonly (SKColor Color, Action<Pen> Face)[] Faces =
    [
        (Tone.Grass, static pen => Stationery.Face(pen, 2)),
        (Tone.Sun, static pen => Stationery.Face(pen, 0)),
        (Tone.Coral, static pen => Stationery.Face(pen, -1)),
    ];

    [Inject] private readonly PatienceCountdown countdown = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly OrderNote note = null!;
    [Inject] private readonly CommonStatusBar statusBar = null!;

    private readonly Label percent = new("WaitingPercentText", "100%") { Wraps = false, Inset = new(8, 4, 8, 0) };
    private readonly Drawing tag = new("WaitingPercent", 140, 60, static (pen, box) => pen.Slab(box, 30, Theme.Paper, 5, 4, .2f));
    private readonly Drawing disc = new("Face", 112, 112, PaintDisc) { Tint = Faces[0].Color };
    private readonly Icon[] faces = [.. Faces.Select(static (face, i) => new Icon(face.Face, 112) { Active = i == 0 })];

    /// <summary>For the mouse, which shows names in wide windows only. In a phone's window it would take the swipes that begin here.</summary>
    private readonly HitArea hover = new();

    /// <summary>
    /// Null while nothing blinks, which keeps a second loop from starting on top of the first.
    /// </summary>
    private Tween? blink;

    /// <summary>
    /// The values are indexes into Faces and faces, so their order must match.
    /// </summary>
    public enum SatisfactionType
    {
        Satisfied,
        Neither,
        Dissatisfied,
    }

    /// <summary>
    /// Worked out from Left at each reading. With 7 of 20 seconds left, the share is .35, which is
    /// not above SatisfiedAbove, so the guest is already Neither.
    /// </summary>
    public SatisfactionType Satisfaction => Patience.SatisfactionAt(countdown.Left);

    public static Element Build()
    {
        var timer = new Timer { RealTime = false };
        var gauge = new WaitingGuest();
        gauge.tag.Add(gauge.percent);
        return new(nameof(WaitingGuest))
        {
            Pin = new(.5f, 1, 0, TopInPhone),
            Width = 144,
            Height = 150,
            Components = [timer, new PatienceCountdown(timer), gauge, gauge.hover, new HoverName(Language.Id.Patience.Text())],
            Children =
            [
                new Drawing("Background", 144, 150, static (pen, box) => pen.Slab(box, 80, Theme.Paper, 7, 4, .25f)),
                new Layers("Faces") { AnchoredPosition = new(0, 4), Children = [gauge.disc, .. gauge.faces] },
                gauge.tag,
            ],
        };
    }

    public override void Show(Action? whenThere)
    {
        base.Show(whenThere);
        note.ShowForOrder();
    }

    public override void Hide()
    {
        base.Hide();
        StopBlink();
        note.Hide();
    }

    protected override bool StaysInCorner => true;

    protected override float CornerMargin => IsInStatusBar ? statusBar.BalancesWidth : base.CornerMargin;

    /// <summary>
    /// From the middle of the face, 72 from its left edge, to the end of the percentage: (256 - 72)
    /// * .86 = 158.24.
    /// </summary>
    protected override float Reach => IsInStatusBar ? WidthInStatusBar - 72 * ScaleInStatusBar : base.Reach;

    private bool IsInStatusBar => Stage.View.IsLandscape;

    protected override Tween Move()
    {
        // Besides enabling the hover area, this is the test for a wide window on the next line.
        // Landscape overrides that choice of top.
        hover.On = Stage.View.WindowShare.X > 1;
        var top = hover.On ? TopInWideWindow : TopInPhone;
        Element.AnchoredPosition = Element.AnchoredPosition with { Y = IsInStatusBar ? TopInStatusBar : top };
        Element.Scale = new(IsInStatusBar ? ScaleInStatusBar : 1);
        tag.Pin = IsInStatusBar ? new(1, .5f, PercentReach, 0) : new(.5f, 0, 0, -42);
        return base.Move();
    }

    /// <summary>
    /// Whatever the HUD state, the gauge needs a running countdown: it doesn't belong before the
    /// start delay is over, after the hand-over, or in the welcome tutorial.
    /// </summary>
    protected override bool BelongsIn(HudState hud) => countdown.IsRunning;

    protected override void Created()
    {
        base.Created();
        countdown.Changed += OnCountdownChange;
    }

    private void OnCountdownChange()
    {
        percent.Text = $"{(int)MathF.Round(countdown.Left * 100)}%";
        // With 20 seconds in all, the blink starts at 12 and ends at 7, when ShowFace stops it for
        // the new face. At 6 it starts again, as a warning of the next change at 2.
        if (blink == null && countdown.IsTimeToWarn)
            blink = animPreset.Blink(disc, duration: 2, from: .6f).Loop();
        // The countdown also raises Changed with Left at 1 when a guest comes, so this brings the
        // satisfied face back.
        if (!faces[(int)Satisfaction].Active)
            ShowFace((int)Satisfaction);
    }

    private void ShowFace(int index)
    {
        for (var i = 0; i < faces.Length; i++)
            faces[i].Active = i == index;
        // The blink warned of the change that has now happened. Stopping it also restores the
        // opacity before the new tint fades in.
        StopBlink();
        disc.TintTo(Faces[index].Color, FaceSeconds);
    }

    /// <summary>A lit ball in greys, to be tinted.</summary>
    private static void PaintDisc(Pen pen, SKRect box)
    {
        using var disc = Paths.Oval(box.MidX, box.MidY, 55, 55);
        // The gradient's centre lies up and to the left of the middle, as if lit from there. White
        // and greys let the tint decide the colour.
        pen.Fill(disc, new(box.MidX - 18, box.MidY - 24), 92, SKColors.White, Tone.Hex("F4F4F4"), Tone.Hex("BDBDBD"));
        pen.Line(disc, Tone.Hex("8C8C8C"), 3);
    }

    private void StopBlink()
    {
        blink?.Stop();
        blink = null;
        // A stopped blink can leave the disc partly faded.
        disc.Opacity = 1;
    }
}
