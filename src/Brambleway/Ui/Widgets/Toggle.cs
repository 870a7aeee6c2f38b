/*
 * Draws a switch as a painted track with a separate knob as its child. StateChanged paints the
 * track for the present state and moves the knob, gliding while the switch is active and jumping
 * otherwise.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A switch; its knob slides over.</summary>
public sealed class Toggle : Togglable
{
    private const float Way = 34;

    private readonly Surface surface;
    private readonly Drawing knob = new("Knob", 80, 80, (pen, box) => pen.Slab(box, 40, Theme.Paper, 7));

    public Toggle(string name, bool isOn)
        : base(name)
    {
        surface = new(this);
        (Width, Height) = (152, Gaps.Touch);
        Add(knob);
        Add(new ButtonClickSoundEffector(SoundId.Toggle));
        IsOn = isOn;
        // Gives the track its first painting and the knob its first place, so the surface and knob
        // must exist by now.
        StateChanged();
    }

    protected override void Draw(Painter painter) => surface.Draw(painter);

    protected override void StateChanged()
    {
        var isOn = IsOn;
        surface.Set($"Toggle {isOn}", (pen, box) => Paint(pen, box, isOn));
        if (IsActive)
            knob.AnchoredXTo(isOn ? Way : -Way, .25f).InRealTime();
        else
            knob.AnchoredPosition = new(isOn ? Way : -Way, 0);
    }

    private static void Paint(Pen pen, SKRect box, bool isOn)
    {
        var track = SKRect.Create(box.MidX - 72, box.MidY - 34, 144, 68);
        pen.Hollow(track, 34, isOn ? Theme.Pay.Light(.1f) : Theme.Off);
        using var line = Bodies.Round(track, 34);
        pen.Line(line, (isOn ? Theme.Pay : Theme.Off).Line(), 4);
        Action<Pen> sign = isOn ? Icons.Check : Icons.Cross;
        // The sign sits on the side that the knob leaves free: 30 left of the middle when on, 30
        // right of it when off.
        pen.At(isOn ? track.Left + 42 : track.Right - 42, track.MidY, 0, .42f, () => sign(pen));
    }
}
