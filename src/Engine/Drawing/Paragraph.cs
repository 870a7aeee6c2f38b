/*
 * Lays out text with colours at a given width and prepares it for drawing. The constructor does
 * the measuring: it splits the text at line feeds and has Break fill one line after another, with
 * LineBreaks naming the places where a line may end. Glyphs follow only when Pieces is first read:
 * Cut then divides the finished lines by colour and typeface. Lines and pieces hold indices into
 * the markup's text, so it must stay as it was when measured.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Text broken into lines, each line into runs of one colour and one typeface.</summary>
internal sealed class Paragraph
{
    private readonly Typefaces typefaces;
    private readonly Markup markup;
    private readonly float size;
    private readonly List<Line> lines = [];
    private List<Piece>? pieces;

    /// <summary>Wraps lines at the available width.</summary>
    public Paragraph(Typefaces typefaces, Markup markup, float size, float lineHeight, float room)
    {
        this.typefaces = typefaces;
        this.markup = markup;
        this.size = size;
        LineHeight = size * lineHeight;
        var text = markup.Text;
        // The <= gives a line to an empty text too, and to the empty rest after a final line feed,
        // so the Max below has at least one line.
        for (var start = 0; start <= text.Length;)
        {
            var end = text.IndexOf('\n', start);
            if (end < 0)
                end = text.Length;
            Break(text, start, end, room);
            start = end + 1;
        }
        Size = new(lines.Max(static line => line.Width), lines.Count * LineHeight);
    }

    public Vector2 Size { get; }

    public float LineHeight { get; }

    public IReadOnlyList<Line> Lines => lines;

    /// <summary>How many words are longer than a line, and were cut.</summary>
    public int CutWords { get; private set; }

    /// <summary>The glyphs are made when the text is first drawn.</summary>
    public List<Piece> Pieces => pieces ??= Cut();

    /// <summary>Breaks a paragraph after spaces, and between the characters of languages that write none.</summary>
    private void Break(string text, int start, int end, float room)
    {
        var whole = Measure(text, start, end);
        if (whole <= room)
        {
            lines.Add(new(start, end, whole));
            return;
        }
        var (lineStart, lineEnd) = (start, start);
        var width = 0f;
        var wordEnd = start;
        for (var at = start; at < end;)
        {
            var next = LineBreaks.Next(text, at, end, cutsWords: at < wordEnd);
            // Only a word wider than a whole line is cut. Until its end is reached, the steps stay
            // small and this test is skipped, so it counts once.
            if (at >= wordEnd && Measure(text, at, next) > room)
            {
                wordEnd = next;
                next = LineBreaks.Next(text, at, end, cutsWords: true);
                // A long Latin word offers no place inside it: next is wordEnd again, and the word
                // stays whole on a line wider than the room.
                if (next < wordEnd)
                    CutWords++;
            }
            // Measured from the line's start instead of added up, since spaces left out at the end
            // count once a word follows.
            var longer = Measure(text, lineStart, next);
            // With a room of 100, words that bring the line to 40, 90 and 120 close it at 90, and
            // the third begins the next. A line's first word is taken however wide it is, or an
            // empty line would be added before it.
            if (longer > room && lineEnd > lineStart)
            {
                lines.Add(new(lineStart, lineEnd, width));
                lineStart = at;
                longer = Measure(text, lineStart, next);
            }
            lineEnd = next;
            width = longer;
            at = next;
        }
        lines.Add(new(lineStart, lineEnd, width));
    }

    private float Measure(string text, int start, int end) =>
        typefaces.Measure(text.AsSpan(start, end - start).TrimEnd(' '), size);

    private List<Piece> Cut()
    {
        var found = new List<Piece>();
        for (var i = 0; i < lines.Count; i++)
        {
            var x = 0f;
            for (var at = lines[i].Start; at < lines[i].End;)
            {
                var color = markup.ColorAt(at, out var end);
                // A colour may run on over several lines, so the piece is clipped at the end of
                // this one.
                var text = markup.Text.AsSpan(at, Math.Min(end, lines[i].End) - at);
                var length = typefaces.FirstPiece(text, out var face);
                var font = typefaces.Font(face, size);
                found.Add(new(markup.Text.Substring(at, length), at, i, x, color, font));
                x += font.MeasureText(text[..length]);
                // The loop ends only if each piece has at least one character.
                at += length;
            }
        }
        return found;
    }

    internal readonly record struct Line(int Start, int End, float Width);

    internal sealed class Piece(string text, int start, int line, float x, SKColor? color, SKFont font)
    {
        private readonly SKTextBlob? glyphs = SKTextBlob.Create(text, font);
        private (int Length, SKTextBlob? Glyphs) part;

        public int Line { get; } = line;

        public float X { get; } = x;

        public SKColor? Color { get; } = color;

        /// <summary>The piece's glyphs when only the given number of characters of the whole text is shown.</summary>
        public SKTextBlob? Glyphs(int shown)
        {
            // The number counts from the start of the whole text: of a piece of 5 characters
            // starting at 10, 12 shows the first 2, 15 shows all, and 10 none.
            var length = shown - start;
            if (length >= text.Length)
                return glyphs;
            if (length <= 0)
                return null;
            // Glyphs are made again only when the number changes. The initial length of 0 cannot
            // match, as length is at least 1 here.
            if (part.Length != length)
                part = (length, SKTextBlob.Create(text[..length], font));
            return part.Glyphs;
        }
    }
}
