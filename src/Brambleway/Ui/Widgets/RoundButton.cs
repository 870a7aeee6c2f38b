/*
 * Draws a round slab with a coloured face, and sinks the face and the icon together while it is
 * pressed. StateChanged derives the tone and the depth from the current state, names both in the
 * surface's look and moves the icon to match. The setters of Color and LooksOff go through it,
 * while the caption is styled apart from the painting.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A round button: on the park with a caption below, in a window without.</summary>
public class RoundButton : Touchable
{
    private readonly Surface surface;
    private readonly float lip;
    private readonly Icon icon;
    private readonly Label caption;

    public RoundButton(string name, Action<Pen> icon, SKColor color, float size = 124)
        : base(name)
    {
        lip = LipOf(size);
        surface = new(this);
        this.icon = new(icon, size * .64f) { Pin = new(.5f, .5f, 0, lip / 2) };
        caption = new("Caption", size: FontSize.Small)
        {
            Color = Theme.Paper,
            Rim = Theme.Text,
            Wraps = false,
            Pin = new(.5f, 0, 0, -17),
            Width = 200,
            Height = 36,
        };
        (Width, Height) = (size, size);
        Add(this.icon);
        Add(new ButtonClickSoundEffector());
        Add(caption);
        // Comes last because the setter runs StateChanged, which needs the surface and the icon.
        Color = color;
    }

    public SKColor Color
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            StateChanged();
        }
    }

    public string Caption
    {
        get => caption.Text;
        set => caption.Text = value;
    }

    /// <summary>On paper the caption is plain ink.</summary>
    public bool IsOnPaper
    {
        // False restores the caption values that the constructor sets, so a change there belongs
        // here too.
        set
        {
            caption.Color = value ? Theme.Text : Theme.Paper;
            caption.Rim = value ? SKColor.Empty : Theme.Text;
            caption.Pin = new(.5f, 0, 0, value ? -52 : -17);
            caption.TextSize = value ? FontSize.Small + 2 : FontSize.Small;
            caption.Width = value ? 244 : 200;
            caption.Height = value ? 44 : 36;
        }
    }

    /// <summary>Looks disabled, but still takes taps.</summary>
    public bool LooksOff
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            StateChanged();
        }
    }

    public Action<Pen> Sign
    {
        set => icon.Sign = value;
    }

    protected override void Draw(Painter painter) => surface.Draw(painter);

    protected override void StateChanged()
    {
        var down = IsPressed ? lip * .73f : 0;
        var isOn = IsInteractable && !LooksOff;
        var tone = isOn ? Color : Theme.Off;
        // Paint depends on tone and down besides the size, so both are in the look; with an
        // unchanged look, Set would keep the old drawing.
        surface.Set($"RoundButton {tone} {down}", (pen, box) => Paint(pen, box, tone, down));
        icon.Opacity = isOn ? 1 : .45f;
        // The middle of the face lies lip / 2 above that of the box and sinks by down. With a lip
        // of 11, the icon goes from 5.5 to about -2.5. While inactive, no tween is started.
        if (IsActive)
            icon.AnchoredYTo(lip / 2 - down, .05f).InRealTime();
    }

    private static float LipOf(float size) => MathF.Min(11, size * .09f);

    private static void Paint(Pen pen, SKRect box, SKColor tone, float down)
    {
        var lip = LipOf(box.Width);
        var margin = MathF.Min(9, box.Width * .08f);
        // Only the top sinks. The lip shrinks by the same amount, so the foot of the button stays
        // in place.
        var body = box with { Top = box.Top + down };
        pen.Slab(body, box.Width, Theme.Paper.Mix(tone, .12f), lip - down, 4.5f, down > 0 ? 0 : .3f);
        // Adding down at the bottom as well moves the face without squashing it: at size 124 it is
        // 95 high, pressed or not.
        var face = new SKRect(body.Left + margin, body.Top + margin, body.Right - margin, body.Bottom - margin - lip + down);
        using var circle = Bodies.Round(face, box.Width);
        pen.Fill(circle, tone.Light(.45f), tone);
        pen.Line(circle, tone.Shade(.35f), 3);
    }
}
