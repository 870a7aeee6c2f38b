using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A text that wraps at its width and shrinks rather than being cut off. It may contain tags; see <see cref="Markup"/>.
/// </summary>
public class Label(string name, string text = "", float size = 36) : Element(name)
{
    /// <summary>Added to measured widths, so that a label fits into the room that it has asked for.</summary>
    private const float Slack = 2;

    /// <summary>A last line that is no longer than this share of the others holds a word by itself.</summary>
    private const float LoneWord = .3f;

    /// <summary>The baseline offset that centres capitals in their line, as a share of the text size.</summary>
    private const float Baseline = .355f;

    private Markup? markup;
    private Paragraph? paragraph;
    private Label[] neighbours = [];

    public string Text { get; set => Set(ref field, value); } = text;

    /// <summary>The size of the type, in design units.</summary>
    public float TextSize { get; set => Set(ref field, value); } = size;

    /// <summary>The text becomes no smaller than this where it has too little room.</summary>
    public float Smallest { get; set => Set(ref field, value); } = 28;

    /// <summary>Warm brown by default: the game uses no black text.</summary>
    public SKColor Color { get; set; } = new(0x5B, 0x3A, 0x35);

    /// <summary>
    /// For text on a pale ground whose tags are meant for a dark one: white parts get the label's colour, and other
    /// coloured parts this one.
    /// </summary>
    public SKColor Accent { get; set; }

    /// <summary>The colour of a line around the letters; text on pictures and on coloured things has one.</summary>
    public SKColor Rim { get; set; }

    /// <summary>The colour of the drop shadow.</summary>
    public SKColor Shadow { get; set; }

    /// <summary>0 left, 0.5 centred, 1 right.</summary>
    public float Align { get; set; } = .5f;

    /// <summary>0 at the top, 0.5 in the middle, 1 at the bottom.</summary>
    public float VerticalAlign { get; set; } = .5f;

    /// <summary>Otherwise the text stays on one line, unless it is too long even in its smallest size.</summary>
    public bool Wraps { get; set => Set(ref field, value); } = true;

    /// <summary>Shows line breaks in the text as spaces, except in Japanese and Chinese.</summary>
    public bool JoinsLines { get; set => Set(ref field, value); }

    /// <summary>The distance of lines as a share of the size.</summary>
    public float LineHeight { get; set => Set(ref field, value); } = 1.22f;

    /// <summary>Shows tags literally: for everything that a player has typed.</summary>
    public bool IsPlain { get; set => Set(ref field, value); }

    /// <summary>How many characters show. The text is laid out whole, so that no word jumps to the next line.</summary>
    public int Shown { get; set; } = int.MaxValue;

    /// <summary>The text without its tags.</summary>
    public string Words => Marked.Text;

    public int Length => Words.Length;

    /// <summary>The width of the longest line as it is drawn.</summary>
    public float TextWidth => Fitted?.Size.X ?? 0;

    /// <summary>The height of all lines as they are drawn.</summary>
    public float TextHeight => Fitted?.Size.Y ?? 0;

    /// <summary>The size of the type as it is drawn, which is smaller than that asked for where the text has too little room.</summary>
    public float ShownSize => Fitted is { } shown ? shown.LineHeight / LineHeight : 0;

    public override bool CanNarrow => true;

    /// <summary>Overrides the stage's typefaces.</summary>
    public Typefaces? Typefaces { get; set => Set(ref field, value); }

    /// <summary>For text that explains, beside names and numbers.</summary>
    public bool IsLight { get; set => Set(ref field, value); }

    private Markup Marked => markup ??= IsPlain ? Markup.None(Text) : Markup.Read(JoinsLines ? LineBreaks.Join(Text) : Text, Scene?.Stage.Words);

    private Typefaces? Faces
    {
        get
        {
            var faces = Typefaces ?? Scene?.Stage.Typefaces;
            return IsLight ? faces?.Lighter ?? faces : faces;
        }
    }

    /// <summary>The text at the size at which it fits into the label.</summary>
    private Paragraph? Fitted => paragraph ??= Text.Length == 0 || Faces is not { } faces ? null : Fit(faces, Size);

    /// <summary>Gives labels beside each other one size: the largest at which each of them fits.</summary>
    public static void ShareSize(params Label[] labels)
    {
        foreach (var label in labels)
        {
            label.neighbours = [.. labels.Where(other => other != label)];
            label.Renew();
        }
    }

    /// <summary>The position after the given number of characters of a line, relative to the label's centre.</summary>
    public float EndOf(int characters)
    {
        if (Faces is not { } faces || Fitted is not { Lines: [var line, ..] } shown)
            return 0;
        var part = Marked.Text.AsSpan(0, Math.Min(characters, line.End));
        return Area.Left + (Width - line.Width) * Align + faces.Measure(part, shown.LineHeight / LineHeight);
    }

    /// <summary>Lays out every label below an object again.</summary>
    internal static void Renew(SceneObject place)
    {
        (place as Label)?.Renew();
        foreach (var child in place.Children)
            Renew(child);
    }

    protected internal override void Draw(Painter painter)
    {
        if (Fitted is not { } shown)
            return;
        var area = Area;
        var top = (area.Height - shown.Size.Y) * VerticalAlign - area.Top;
        var size = shown.LineHeight / LineHeight;
        var baseline = top + shown.LineHeight / 2 + size * Baseline;
        if (Shadow.Alpha > 0)
            Draw(painter, shown, area, baseline + size * .08f, Shadow, Rim.Alpha > 0 ? 4 + size * .1f : 0);
        if (Rim.Alpha > 0)
        {
            Draw(painter, shown, area, baseline + size * .05f, Rim, 4 + size * .1f);
            Draw(painter, shown, area, baseline, Rim, 4 + size * .1f);
        }
        Draw(painter, shown, area, baseline, null, 0);
    }

    protected override Vector2 Measure(float room)
    {
        if (Faces is not { } faces || Text.Length == 0)
            return new(0, Text.Length == 0 ? 0 : TextSize * LineHeight);
        var size = Lay(faces, TextSize, room).Size;
        return size with { X = MathF.Max(size.X, MathF.Min(size.X + Slack, room)) };
    }

    protected override void Resized() => Forget();

    private protected override void Entered() => Renew();

    private void Draw(Painter painter, Paragraph shown, in Area area, float baseline, SKColor? color, float stroke)
    {
        var pieces = shown.Pieces;
        for (var i = 0; i < pieces.Count; i++)
        {
            var piece = pieces[i];
            if (piece.Glyphs(Shown) is not { } glyphs)
                continue;
            var x = area.Left + (area.Width - shown.Lines[piece.Line].Width) * Align + piece.X;
            var y = baseline + piece.Line * shown.LineHeight;
            painter.Draw(glyphs, x, y, Multiply(color ?? ColorOf(piece.Color), Tint), stroke);
        }
    }

    private SKColor ColorOf(SKColor? marked)
    {
        if (Accent.Alpha == 0)
            return marked ?? Color;
        return marked == null || marked == SKColors.White ? Color : Accent;
    }

    private Paragraph Fit(Typefaces faces, Vector2 room)
    {
        var (size, fitted) = Shrink(faces, room);
        foreach (var neighbour in neighbours)
        {
            if (neighbour.Text.Length == 0 || neighbour.Shrink(faces, neighbour.Size).Size is var other && other >= size)
                continue;
            size = other;
            fitted = Lay(faces, size, room.X);
        }

        // Wrap to two small lines rather than overflow.
        var isTooLong = !Wraps && room.X > 0 && fitted.Size.X > room.X + 1;
        return isTooLong ? new(faces, Marked, size, LineHeight, room.X) : Balance(faces, fitted, size);
    }

    private (float Size, Paragraph Fitted) Shrink(Typefaces faces, Vector2 room)
    {
        var size = TextSize;
        var fitted = Lay(faces, size, room.X);
        while (size > Smallest && room.X > 0 && (fitted.Size.X > room.X + 1 || (Wraps && fitted.Size.Y > room.Y + 1)))
        {
            var ratio = Wraps ? .94f : MathF.Min(.99f, room.X / fitted.Size.X);
            size = MathF.Max(Smallest, MathF.Floor(size * ratio * 2) / 2);
            fitted = Lay(faces, size, room.X);
        }
        return (size, fitted);
    }

    /// <summary>Evens out line lengths if the text is centred, or if the last line would be a single word.</summary>
    private Paragraph Balance(Typefaces faces, Paragraph fitted, float size)
    {
        var isEven = Align != .5f && fitted.Lines[^1].Width > fitted.Size.X * LoneWord;
        if (!Wraps || fitted.Lines.Count == 1 || isEven)
            return fitted;
        if (Align != .5f)
            return LengthenEnd(faces, fitted, size);
        for (var room = fitted.Lines.Average(static line => line.Width) + size; room < fitted.Size.X; room += size)
        {
            var balanced = Lay(faces, size, room);
            if (balanced.Lines.Count == fitted.Lines.Count && balanced.CutWords == fitted.CutWords)
                return balanced;
        }
        return fitted;
    }

    /// <summary>Moves a few words to the last line; the others stay as wide as possible.</summary>
    private Paragraph LengthenEnd(Typefaces faces, Paragraph fitted, float size)
    {
        for (var room = fitted.Size.X - size; room > fitted.Size.X / 2; room -= size)
        {
            var narrower = Lay(faces, size, room);
            if (narrower.Lines.Count > fitted.Lines.Count || narrower.CutWords > fitted.CutWords)
                return fitted;
            if (narrower.Lines[^1].Width > narrower.Size.X * LoneWord)
                return narrower;
        }
        return fitted;
    }

    private Paragraph Lay(Typefaces faces, float size, float room) =>
        new(faces, Marked, size, LineHeight, Wraps && room > 0 ? room : float.PositiveInfinity);

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Renew();
    }

    private void Renew()
    {
        markup = null;
        Forget();
        Change();
    }

    private void Forget()
    {
        paragraph = null;
        foreach (var neighbour in neighbours)
            neighbour.paragraph = null;
    }

    private static SKColor Multiply(SKColor one, SKColor other) => other == SKColors.White
        ? one
        : new(
            (byte)(one.Red * other.Red / 255),
            (byte)(one.Green * other.Green / 255),
            (byte)(one.Blue * other.Blue / 255),
            (byte)(one.Alpha * other.Alpha / 255));
}
