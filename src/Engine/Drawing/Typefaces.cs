using SkiaSharp;

namespace Engine;

/// <summary>The typefaces of a language; each character takes the first one that has it.</summary>
public sealed class Typefaces(params Typefaces.Face[] faces)
{
    private const float AnySize = 36;

    /// <summary>From this size on, text is a title.</summary>
    private const float HeadingSize = 56;

    private readonly Dictionary<int, int> faceOf = [];
    private readonly Dictionary<(int Face, float Size), SKFont> fonts = [];

    /// <summary>
    /// A typeface with a scale that matches it to the others, and a heavier cut if headings have one. It is loaded when the earlier ones
    /// lack a character.
    /// </summary>
    public readonly record struct Face(Lazy<SKTypeface> Typeface, float Scale = 1, Lazy<SKTypeface>? Heading = null)
    {
        /// <summary>Whether its strokes are thickened, because it has no cut as heavy as the others.</summary>
        public bool IsThin { get; init; }

        internal SKTypeface For(float size) => (size >= HeadingSize && Heading != null ? Heading : Typeface).Value;
    }

    /// <summary>The same letters with thinner strokes, for text that explains.</summary>
    public Typefaces? Lighter { get; init; }

    public bool HasAll(string text)
    {
        foreach (var character in text.EnumerateRunes())
        {
            if (character.Value > ' ' && FindFace(character.Value) < 0)
                return false;
        }
        return true;
    }

    /// <summary>How wide a line is.</summary>
    public float Measure(ReadOnlySpan<char> text, float size)
    {
        var width = 0f;
        while (text.Length > 0 && faces.Length > 0)
        {
            var length = FirstPiece(text, out var face);
            width += Font(face, size).MeasureText(text[..length]);
            text = text[length..];
        }
        return width;
    }

    /// <summary>How many leading characters use the same typeface. Spaces take that of the character before them.</summary>
    internal int FirstPiece(ReadOnlySpan<char> text, out int face)
    {
        face = -1;
        var length = 0;
        foreach (var character in text.EnumerateRunes())
        {
            if (character.Value != ' ' || face < 0)
            {
                var next = FaceOf(character.Value);
                if (face >= 0 && next != face)
                    break;
                face = next;
            }
            length += character.Utf16SequenceLength;
        }
        return length;
    }

    /// <summary>Without hinting, letters are spaced more evenly, and a page of new text is drawn sooner.</summary>
    internal SKFont Font(int face, float size)
    {
        if (!fonts.TryGetValue((face, size), out var font))
        {
            fonts[(face, size)] = font = new(faces[face].For(size), size * faces[face].Scale)
            {
                Subpixel = true,
                Embolden = faces[face].IsThin,
                Hinting = SKFontHinting.None,
            };
        }
        return font;
    }

    private int FaceOf(int character)
    {
        if (!faceOf.TryGetValue(character, out var face))
        {
            face = Math.Max(0, FindFace(character));
            faceOf[character] = face;
        }
        return face;
    }

    private int FindFace(int character)
    {
        for (var face = 0; face < faces.Length; face++)
        {
            if (Font(face, AnySize).ContainsGlyph(character))
                return face;
        }
        return -1;
    }
}
