/*
 * Draws its frame through a Surface only while TextInset is null; a field with an inset gets its
 * light fitted around the text instead. StateChanged switches the caret and the light with the
 * selection, and a change of selection or of text ends in PlaceCaret, which also lays the mark
 * over marked text.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A single-line text input with a frame.</summary>
public sealed class Input : TextField
{
    /// <summary>Beside the text of a field without a frame.</summary>
    private const float LightMargin = 12;

    private readonly Surface surface;
    private readonly Drawing caret = new("Caret", 5, 44, (pen, box) => pen.Rect(0, 0, box.Width, box.Height, 2.5f, Theme.Go))
    {
        Active = false,
    };

    /// <summary>Lights the field up while it waits for letters.</summary>
    private readonly Drawing light = new("Light", PaintLight) { Active = false, IsTouchable = false, Inset = 0 };

    private readonly Fill mark = new("Mark", Theme.Go) { Active = false, Opacity = .3f, Height = 48 };

    public Input(string name, string text = "")
        : base(name, text)
    {
        surface = new(this);
        surface.Set("Input", (pen, box) =>
        {
            pen.Hollow(box, 30, Theme.Paper);
            using var line = Bodies.Round(box, 30);
            pen.Line(line, Tone.Sand.Line(), 4);
        });
        Height = Gaps.Touch;
        Add(light);
        // First among the siblings, so that the light is painted before the text and not over it.
        light.SiblingIndex = 0;
        Label.Inset = new(30, 0);
        Label.Add(caret);
        Label.Add(mark);
    }

    /// <summary>Puts the text into a part of the field, which then has no frame.</summary>
    public Insets? TextInset
    {
        get;
        init
        {
            field = value;
            if (value is not { } inset)
                return;
            Label.Inset = inset;
            light.Inset = new(inset.Left - LightMargin, inset.Bottom + 2, inset.Right - LightMargin, inset.Top);
        }
    }

    protected override void Draw(Painter painter)
    {
        if (TextInset == null)
            surface.Draw(painter);
    }

    protected override void StateChanged()
    {
        // The caret's own state remembers the last selection, so a call without a change leaves
        // the blinking undisturbed.
        if (caret.Active == IsSelected)
            return;
        caret.Active = light.Active = IsSelected;
        // A stopped blink can leave the caret invisible, hence the full opacity before the next
        // one starts.
        caret.StopTweens();
        caret.Opacity = 1;
        if (IsSelected)
            caret.FadeTo(0, .5f).By(static share => share < .5f ? 0 : 1).Loop(swings: true).InRealTime();
        PlaceCaret();
    }

    protected override void TextChanged() => PlaceCaret();

    private static void PaintLight(Pen pen, SKRect box)
    {
        using var shape = Bodies.Round(SKRect.Inflate(box, -3, -3), MathF.Min(box.Height / 2 - 3, 30));
        pen.Fill(shape, Theme.Sunny.Light(.55f));
        pen.Line(shape, Theme.Go, 5);
    }

    private void PlaceCaret()
    {
        mark.Active = IsMarked;
        if (IsMarked)
        {
            // The mark spans the whole text, and its position is its middle, half a width from the
            // label's left edge.
            mark.Width = Label.EndOf(Text.Length) - Label.Area.Left;
            mark.AnchoredPosition = new(Label.Area.Left + mark.Width / 2, 0);
        }
        // Letters still being composed count too: with Caret 3 and two such letters, it stands 4
        // behind the end of the fifth.
        if (IsSelected)
            caret.AnchoredPosition = new(Text.Length + Composition.Length == 0 ? Label.Area.Left : Label.EndOf(Caret + Composition.Length) + 4, 0);
    }
}
