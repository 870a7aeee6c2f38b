/*
 * Shows the range for the top of the cream as two lines and a band that spread from its middle.
 * Show starts the spread, TintFor colours all three, and Clear or a delayed Hide takes them away.
 * Position and scale tweens run on the objects and colour tweens on the pictures, so Hide stops
 * the first kind and Clear both.
 */
using Engine;
using SkiaSharp;
using Status = Brambleway.IceCreamSizeEvaluator.LineStatusEnum;

namespace Brambleway;

/// <summary>The two lines between which the guest wants the top of the cream, and the band between them.</summary>
public sealed class MeasuringLines(SceneObject fromLine, SceneObject toLine, SceneObject band) : Component
{
    public static readonly SKColor NormalColor = SKColors.White;

    private const float ColorSeconds = .06f;

    private static readonly SKColor PositiveColor = new(0xB6, 0xF0, 0x92);
    private static readonly SKColor NegativeColor = new(0xFF, 0x86, 0x80);

    [Inject] private readonly IceCreamMachineHolder.ReleaseIceCreamSubject releaseSubject = null!;

    /// <summary>
    /// Read while the component is constructed, so the three objects need their Picture by then.
    /// </summary>
    private readonly Picture[] pictures = [band.Get<Picture>(), fromLine.Get<Picture>(), toLine.Get<Picture>()];

    /// <summary>The height of the lower line in the world.</summary>
    public float From => fromLine.WorldPosition.Y;

    /// <summary>The height of the upper line in the world.</summary>
    public float To => toLine.WorldPosition.Y;

    public static SKColor ColorOf(Status status) => status switch
    {
        Status.Positive => PositiveColor,
        Status.Negative => NegativeColor,
        _ => NormalColor,
    };

    public void Show(float from, float to)
    {
        const float delay = .1f;
        const float seconds = .3f;
        // A hide may still be pending from the last release and would otherwise take the new lines
        // away.
        CancelCall(Hide);
        // All three start at the middle with a flat band: for 2 to 3 they start at 2.5, the lines
        // move to 2 and 3, and the band's Y scale grows to 1.
        fromLine.Position = toLine.Position = band.Position = new(0, (from + to) / 2);
        band.Scale = new(1, 0);
        fromLine.MoveYTo(from, seconds).After(delay).OnStart(() => fromLine.Active = true);
        toLine.MoveYTo(to, seconds).After(delay).OnStart(() => toLine.Active = true);
        band.ScaleYTo(to - from, seconds).After(delay).OnStart(() => band.Active = true);
    }

    /// <summary>Hides them, and makes them white for the next pour.</summary>
    public void Clear()
    {
        foreach (var picture in pictures)
        {
            // A tint still running would colour the picture again after the reset.
            picture.StopTweens();
            picture.Tint = NormalColor;
        }
        Hide();
    }

    public void HideAfter(float seconds) => CallLater(Hide, seconds);

    public void TintFor(Status status)
    {
        foreach (var picture in pictures)
            picture.TintTo(ColorOf(status), ColorSeconds);
    }

    protected override void Created() => Own(releaseSubject.Stream.Subscribe(_ => HideAfter(.8f)));

    private void Hide()
    {
        foreach (var picture in pictures)
        {
            picture.Object.StopTweens();
            picture.Object.Active = false;
        }
    }
}
