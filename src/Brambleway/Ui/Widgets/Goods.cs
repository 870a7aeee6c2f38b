using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A piece for the park as shop and inventory show it: on a lawn or the colour of its grade, with its number.</summary>
public sealed class Goods : Layers
{
    private readonly Well ground = new() { Color = Theme.Lawn };
    private readonly Photo photo;
    private readonly Label count;
    private readonly bool isFlat;

    /// <summary>
    /// The key names the drawing, for example "Fences/Private". A piece that is still locked is drawn in shades of the
    /// given ink. With more detail it stays sharp where it is shown larger than in the park. Guests rest on its first seats.
    /// </summary>
    public Goods(string key, Item item, SKColor? ink = null, int detail = 1, Animal[]? guests = null)
        : base("Goods")
    {
        isFlat = item.Flat;
        photo = new(
            $"Goods/{key}/{ink}/{detail}/{guests?.Length}",
            scale => Render(item, scale, hasShadow: ink == null, detail: detail, ink: ink, guests: guests))
        {
            Inset = Gaps.S,
        };
        count = new("Count") { Pin = new(1, 0, -14, 4), Color = Theme.Paper, Rim = Theme.Text, Wraps = false };
        Add(ground);
        Add(photo);
        Add(count);
        Height = 168;
    }

    /// <summary>Room below the piece, for words.</summary>
    public float Foot
    {
        init => photo.Inset = photo.Inset with { Bottom = value };
    }

    /// <summary>Whether the piece and its ground can be seen.</summary>
    public bool IsPainted => ground.HasPicture && photo.Sprite is { IsPainted: true } or { HasFailed: true };

    /// <summary>The colour that tints the piece itself.</summary>
    public SKColor PieceTint
    {
        set => photo.Tint = value;
    }

    public SKColor Color
    {
        set => ground.Color = value;
    }

    /// <summary>For example "x10"; empty hides the number.</summary>
    public string Count
    {
        get => count.Text;
        set => count.Text = value;
    }

    /// <summary>For a large picture: a scene behind the piece, and more room around it. What is flat lies lower.</summary>
    public Element Scenery
    {
        set
        {
            Add(value);
            value.SiblingIndex = photo.SiblingIndex;
            photo.Inset = new(Gaps.XL, MathF.Max(Gaps.XL, photo.Inset.Bottom), Gaps.XL, isFlat ? 3 * Gaps.XL : Gaps.XL);
        }
    }

    /// <summary>The piece alone, with its animation.</summary>
    public static MovingPhoto PhotoOf(IDrawn value, int detail = 1) => new(value, detail) { Inset = Gaps.S };

    internal static (SKImage Image, SKPoint Pivot) Render(
        Item item, float scale, bool hasShadow, int frame = 0, int detail = 1, SKColor? ink = null, Animal[]? guests = null)
    {
        using var recording = new Recording(item, outlineScale: detail == 1 ? 1 : .6f) { LightReach = .5f, HasEvenOutline = true };
        return recording.Render(scale * detail * Enlargement(item), canvas =>
        {
            using var shades = new SKPaint();
            if (ink is { } color)
            {
                shades.ColorFilter = OneTone.Between(color.Shade(.85f), color.Light(.85f));
                canvas.SaveLayer(shades);
            }
            if (item.Flat)
                DrawEdge(new Pen(canvas), item);
            else if (hasShadow)
                DrawFoot(new Pen(canvas), recording.Contact);
            recording.DrawBody(canvas);
            recording.DrawFrame(canvas, frame);
            Ground.DrawGuests(canvas, item, guests ?? []);
            recording.DrawFront(canvas);
            if (ink != null)
                canvas.Restore();
        });
    }

    /// <summary>Small pieces are shown larger than in the park, and need more pixels.</summary>
    private static float Enlargement(Item item) => MathF.Max(1, 5f / (item.Width + item.Depth));

    /// <summary>
    /// The long shadow of the park would push the piece out of the middle, so it has one only where it stands: a circle, or a strip with
    /// round ends below a long piece.
    /// </summary>
    internal static void DrawFoot(Pen pen, SKRect cells)
    {
        const int corners = 24;
        var (right, down) = (cells.Width * .5f + .14f, cells.Height * .5f + .14f);
        var radius = MathF.Min(right, down);
        using var foot = Paths.Poly(1, [.. Enumerable.Range(0, corners).SelectMany(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners);
            var at = Grid.Point(
                cells.MidX + cos * radius + MathF.Sign(cos) * (right - radius), cells.MidY + sin * radius + MathF.Sign(sin) * (down - radius));
            return new[] { at.X, at.Y };
        })]);
        pen.Soft(foot, Tone.Hex("2B4A68").Opacity(.26f), 6);
    }

    /// <summary>A tile alone has an edge, or it would look like a stain.</summary>
    private static void DrawEdge(Pen pen, Item item)
    {
        using var top = Paths.Build(path => path.AddPoly(
        [
            Grid.Point(0, 0), Grid.Point(item.Width, 0), Grid.Point(item.Width, item.Depth), Grid.Point(0, item.Depth),
        ]));
        var line = Tone.DarkWood.Shade(.4f);
        pen.At(0, 13, 0, 1, () => pen.Soft(top, Tone.Hex("5E8F3A").Opacity(.5f), 4));
        for (var drop = 10; drop > 0; drop--)
            pen.At(0, drop, 0, 1, () => pen.Line(top, line, 3));
        for (var drop = 9; drop > 0; drop--)
            pen.At(0, drop, 0, 1, () => pen.Fill(top, Tone.Wood.Shade(drop * .035f)));
        pen.Line(top, line, 3);
    }
}
