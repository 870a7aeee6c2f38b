/*
 * Stacks a track, a sliced fill, a rim and words. The track is painted by Draw beneath the
 * children, which are added in the order they cover each other. Value stretches the fill through
 * its anchors, and FillTo animates by setting Value again and again.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A bar that fills, with words on it if there are any.</summary>
public sealed class Progress : Layers
{
    /// <summary>A colon with thin spaces: otherwise the digits' outlines would hide it.</summary>
    private const string Colon = "\u2009:\u2009";

    private readonly Surface track;
    private readonly Image fill = new("Fill") { Mode = ImageMode.Sliced, Inset = 0 };
    private readonly Label label;
    private readonly SKColor color;
    private readonly float thick;

    public Progress(float value, SKColor color, float thick = 44)
        : base("Progress")
    {
        this.color = color;
        this.thick = thick;
        track = new(this);
        track.Set("Progress track", (pen, box) => pen.Hollow(box, thick, Theme.Hollow));
        label = new("Words", size: MathF.Max(FontSize.Small, thick * .68f))
        {
            Color = Theme.Paper,
            Rim = Theme.Text,
            Wraps = false,
            Inset = 0,
        };
        // The round ends, each half the thickness wide, keep their shape while the middle
        // stretches.
        fill.Margins = new(thick / 2, 0);
        Height = thick;
        Add(fill);
        Add(new Drawing("Progress rim", (pen, box) =>
        {
            using var line = Bodies.Round(box, thick);
            pen.Line(line, Tone.Sand.Line(), 4);
        }));
        Add(label);
        Value = value;
    }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            // At 0 the fill must be hidden, since the size below would still leave a round blob.
            fill.Active = field > 0;
            fill.AnchorMax = new(MathF.Max(field, .001f), 1);
            // Adds to the anchored share so that the fill is never narrower than it is high, and
            // the shift keeps its left end in place. With a bar of 300, thickness 44 and value .5,
            // it is 150 + 22 = 172 wide and moves by 11.
            fill.SizeDelta = new(thick * (1 - field), 0);
            fill.AnchoredPosition = new(thick * (1 - field) / 2, 0);
        }
    } = -1;

    public string Words
    {
        // Returns the words as they were set, with plain colons; only the label gets the spaced
        // ones.
        get;
        set
        {
            field = value;
            label.Text = value.Replace(":", Colon, StringComparison.Ordinal);
        }
    } = "";

    /// <summary>Plain ink instead of white with a rim, which is hard to read on a thin bar.</summary>
    public bool HasInkWords
    {
        // False keeps the colours that the constructor gave the label.
        init => (label.Color, label.Rim) = value ? (Theme.Text, SKColor.Empty) : (label.Color, label.Rim);
    }

    public Tween FillTo(float value, float seconds) =>
        this.Animate("Value", seconds, () => Value, value, next => Value = next).InRealTime();

    /// <summary>
    /// Asks for no width of its own, so the layout around it has to provide one.
    /// </summary>
    protected override Vector2 Measure(float room) => new(0, thick);

    protected override void Draw(Painter painter)
    {
        track.Draw(painter);
        // Waits for the first drawing because the sprite cache is reached through the scene.
        fill.Sprite ??= PictureOf(Scene!.Stage.SpriteCache, color, thick);
    }

    /// <summary>Static, since the cache keeps the drawing.</summary>
    private static Sprite PictureOf(SpriteCache spriteCache, SKColor color, float thick) => Surface.Picture(
        spriteCache, $"Progress fill {color}", new(thick * 3, thick), (pen, box) => Paint(pen, box, color));

    private static void Paint(Pen pen, SKRect box, SKColor color)
    {
        var thick = box.Height;
        using var path = Bodies.Round(box, thick);
        pen.Fill(path, color.Light(.35f), color.Shade(.05f));
        pen.Rect(
            thick * .4f, thick * .2f, box.Width - thick * .8f, thick * .17f, thick * .1f, SKColors.White.Opacity(.6f));
    }
}
