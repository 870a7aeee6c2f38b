using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Shape = Art.ParcelShape;

namespace Brambleway;

/// <summary>
/// Draws a parcel whose tape peels off and whose flaps open. Its position is the middle of its base. Children are drawn
/// inside it, between the tissue and the front wall.
/// </summary>
public sealed class Parcel : Element
{
    /// <summary>The tape is a chain of slices, so that it can bend.</summary>
    private const int Slices = 40;
    private const float Slice = Shape.Width / Slices;
    private const int SlicesPerPrint = (int)(Parcels.TapePeriod / Slice);

    /// <summary>Slices overlap by this much, or the background would show between them.</summary>
    private const float Overlap = 3;

    /// <summary>The number of slices that start loose, as a tab to pull.</summary>
    private const float LooseSlices = 2;

    /// <summary>The number of rays that rise from the gap between the flaps.</summary>
    private const int Beams = 7;

    /// <summary>Half of the line lies under the tape.</summary>
    private const float FoldWidth = 10;

    /// <summary>The tape counts as seen from the edge when a slice covers less than this share of its own area.</summary>
    private const float EdgeOn = .16f;

    private static readonly SKColor WarmLight = Tone.Sun.Light(.55f);
    private static readonly Matrix3x2 FlipY = Matrix3x2.CreateScale(1, -1);

    private readonly SKPaint foldPaint = new() { IsAntialias = true, StrokeWidth = FoldWidth };
    private Pictures? pictures;
    private Matrix3x2 space;

    public Parcel()
        : base("Parcel") => (Width, Height) = (0, 0);

    public ParcelStyle Style
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                pictures = null;
            }
        }
    } = ParcelStyle.Normal;

    /// <summary>The share of the tape that is off, from the right.</summary>
    public float Peel { get; set; }

    /// <summary>Where the loose end of the tape heads, in degrees counter-clockwise from the right.</summary>
    public float PullAngle { get; set; }

    /// <summary>From 0 to 1 the peeled tape flies away.</summary>
    public float Discard { get; set; }

    /// <summary>0 is closed and 1 open; a spring may overshoot.</summary>
    public float Opening { get; set; }

    /// <summary>Multiplies the height of the rays that leave the gap.</summary>
    public float Leak { get; set; } = 1;

    public SKColor Light { get; set; }

    private float Now => (float)Scene!.Stage.Clocks.Real.Seconds;

    /// <summary>The short flaps lie under the long ones and follow them.</summary>
    private float InnerOpening => MathF.Max(0, (Opening - .3f) / .7f);

    protected override void Draw(Painter painter)
    {
        pictures ??= new(Scene!.Stage.SpriteCache, Style);
        space = painter.Space;
        Draw(painter, pictures.Shadow, Matrix3x2.Identity);
        Draw(painter, pictures.Inside, Shape.Top);
        Draw(painter, pictures.LeftFlap, Shape.LeftFlap(InnerOpening * Shape.LeftOpen));
        if (InnerOpening < .5f)
            Draw(painter, pictures.RightFlap, Shape.RightFlap(InnerOpening * Shape.RightOpen));
        Draw(painter, pictures.BackFlap, Shape.BackFlap(Opening * Shape.BackOpen));
        if (InnerOpening >= .5f)
            Draw(painter, pictures.BackTissue, Shape.Upright(Shape.Height - 170 + 300 * InnerOpening, Shape.Breadth * .62f));
        painter.Space = space;
    }

    protected override void DrawOver(Painter painter)
    {
        space = painter.Space;
        if (InnerOpening >= .5f)
        {
            Draw(painter, pictures!.GapLight, Shape.Upright(Shape.Height + 230, Shape.Breadth * .14f), WarmLight.Opacity(.7f));
            Draw(painter, pictures!.FrontTissue, Shape.Upright(Shape.Height - 150 + 280 * InnerOpening, Shape.Breadth * .14f));
        }
        Draw(painter, pictures!.Side, Shape.Side);
        Draw(painter, pictures.Front, Shape.Front);
        if (InnerOpening >= .5f)
            Draw(painter, pictures.RightFlap, Shape.RightFlap(InnerOpening * Shape.RightOpen));
        Draw(painter, pictures.FrontFlap, Shape.FrontFlap(Opening * Shape.FrontOpen));
        var stuck = Math.Clamp((Slices - LooseSlices) * (1 - Peel), 0, Slices);
        if (Opening <= 0)
            DrawGap(painter, 1 - stuck / Slices);
        if (Discard < 1)
            DrawTape(painter, stuck);
        painter.Space = space;
    }

    private static Matrix3x2 TapeAt(Vector2 middle, Vector2 along)
    {
        var corner = middle + Shape.Away * (Shape.TapeWidth / 2);
        return new(along.X, along.Y, -Shape.Away.X, -Shape.Away.Y, corner.X, corner.Y);
    }

    /// <summary>Light comes through the gap as far as the tape is off, from the right.</summary>
    private void DrawGap(Painter painter, float share)
    {
        var strength = Math.Clamp(Peel * 3, 0, 1);
        var gap = Matrix3x2.CreateScale(share, 1, new(Shape.Width, 0)) * Shape.Top;
        Draw(painter, pictures!.GapLight, gap, Light.Opacity(strength * (.9f + .1f * MathF.Sin(Now * 5))));
        for (var i = 0; i < Beams; i++)
        {
            var place = (i + .5f) / Beams;
            var height = (i % 2 == 0 ? 1 : .72f) * (.9f + .1f * MathF.Sin(Now * 2.3f + i * 1.9f)) * MathF.Min(1, share * 1.6f) * Leak;
            var lean = Matrix3x2.CreateRotation((place - .5f) * MathF.Min(1.3f, .6f * Leak) + .03f * MathF.Sin(Now * 1.1f + i * 2.4f));
            var beam = Matrix3x2.CreateScale(1 + .4f * Leak, height) * lean
                * Matrix3x2.CreateTranslation(Shape.Seam(Shape.Width * (1 - share * (1 - place))));
            Draw(painter, pictures.Beam, beam, Light.Opacity(strength * .75f), Look.Light);
        }
        Draw(painter, pictures.Gap, gap, SKColors.White.Opacity(strength));
    }

    private void DrawTape(Painter painter, float stuck)
    {
        var opacity = 1 - Discard * Discard;
        var at = Shape.Seam(0) + new Vector2(-420, -620) * Discard;
        DrawFolds(painter, at, stuck, opacity);
        for (var i = 0; i <= Slices; i++)
        {
            var along = DirectionOf(i, stuck);
            var place = TapeAt(at, along);
            var turn = place.GetDeterminant();
            var slices = turn > 0 ? pictures!.Tape : pictures!.TapeBack;

            // The white print would glitter where the tape is seen from the edge.
            var tint = SKColors.White.Mix(Style.Tape, 1 - MathF.Min(1, MathF.Abs(turn) / EdgeOn)).Opacity(opacity);
            Draw(painter, i == Slices ? pictures.TapeEnd : slices[i % SlicesPerPrint], place, tint);
            at += along * Slice;
        }
    }

    /// <summary>Where the tape turns over, its outline is the end of a slice, which has no line of its own.</summary>
    private void DrawFolds(Painter painter, Vector2 at, float stuck, float opacity)
    {
        // Shorter than the tape is wide, or the ends would show along its sides.
        var half = Shape.Away * (Shape.TapeWidth / 2 - 6);
        painter.Space = space;
        foldPaint.Color = Style.Tape.Line().Opacity(opacity * painter.Opacity);
        var canvas = painter.Canvas;
        for (var i = 0; i <= Slices; i++)
        {
            if (i > stuck)
                canvas.DrawLine(at.X - half.X, at.Y - half.Y, at.X + half.X, at.Y + half.Y, foldPaint);
            at += DirectionOf(i, stuck) * Slice;
        }
    }

    /// <summary>Flat while the tape sticks, then in a bend towards the pull, with a curl at the end.</summary>
    private Vector2 DirectionOf(int slice, float stuck)
    {
        var loose = MathF.Max(0, slice + 1 - stuck);
        var flutter = MathF.Sin(Now * 4) * 9;
        var curl = MathF.Max(0, slice - Slices + 7) * MathF.Min(1, Peel * 3) * 13;
        var wave = MathF.Sin(Now * 7 - slice * .35f) * MathF.Min(loose, 12) * (.7f + Discard * 3);
        var degrees = (PullAngle + flutter) * MathF.Min(1, loose / 6) + wave - (loose > 0 ? curl : 0);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return Shape.Across * cos - Vector2.UnitY * sin;
    }

    private void Draw(Painter painter, (Sprite Outside, Sprite Inside) flap, in Matrix3x2 place)
    {
        var showsOutside = Shape.ShowsOutside(place);

        // The hidden side is drawn invisibly, so that its picture is ready when the flap turns over.
        Draw(painter, showsOutside ? flap.Inside : flap.Outside, place, SKColors.Transparent);
        Draw(painter, showsOutside ? flap.Outside : flap.Inside, place);
    }

    private void Draw(Painter painter, Sprite sprite, in Matrix3x2 place, SKColor? tint = null, Look look = default)
    {
        painter.Space = FlipY * place * FlipY * space;
        painter.Draw(sprite, tint ?? Tint, look);
    }

    private sealed class Pictures(SpriteCache cache, ParcelStyle style)
    {
        public Sprite Shadow { get; } = cache.Get("Parcel shadow", scale =>
            Finish.Render(new(-480, -220, 520, 240), scale, canvas => Parcels.Shadow(new(canvas))));

        public Sprite Beam { get; } = cache.Get("Parcel beam", scale =>
            Finish.Render(new(-100, -450, 100, 30), scale, canvas => Parcels.Beam(new(canvas))));

        public Sprite Gap { get; } = Part(cache, style, "gap", Parcels.Gap);

        public Sprite GapLight { get; } = Part(cache, style, "gap light", Parcels.GapLight);

        public Sprite Front { get; } = Part(cache, style, "front", pen => Parcels.Front(pen, style));

        public Sprite Side { get; } = Part(cache, style, "side", pen => Parcels.Side(pen, style));

        public Sprite Inside { get; } = Part(cache, style, "inside", pen => Parcels.Inside(pen, style));

        public Sprite BackTissue { get; } = Part(cache, style, "back tissue", pen => Parcels.Tissue(pen, style, isFront: false));

        public Sprite FrontTissue { get; } = Part(cache, style, "front tissue", pen => Parcels.Tissue(pen, style, isFront: true));

        public Sprite TapeEnd { get; } = Part(cache, style, "tape end", pen => Parcels.TapeEnd(pen, style));

        public (Sprite, Sprite) FrontFlap { get; } = Flap(cache, style, "front", Shape.Width, Shape.FrontFlap, Shape.FrontOpen);

        public (Sprite, Sprite) BackFlap { get; } = Flap(cache, style, "back", Shape.Width, Shape.BackFlap, Shape.BackOpen);

        public (Sprite, Sprite) LeftFlap { get; } = Flap(cache, style, "left", Shape.Breadth, Shape.LeftFlap, Shape.LeftOpen);

        public (Sprite, Sprite) RightFlap { get; } = Flap(cache, style, "right", Shape.Breadth, Shape.RightFlap, Shape.RightOpen);

        public Sprite[] Tape { get; } = Strip(cache, style, "tape", (pen, i) => TapeSlice(pen, style, i, isOutside: true));

        public Sprite[] TapeBack { get; } = Strip(cache, style, "tape back", (pen, i) => TapeSlice(pen, style, i, isOutside: false));

        private static void TapeSlice(Pen pen, ParcelStyle style, int index, bool isOutside) =>
            Parcels.Tape(pen, style, index * Slice, (index + 1) * Slice + Overlap, isOutside);

        private static (Sprite, Sprite) Flap(
            SpriteCache cache, ParcelStyle style, string name, float length, Func<float, Matrix3x2> place, float open) => (
            Part(cache, style, $"{name} flap", pen => Parcels.Flap(pen, style, length, place(0))),
            Part(cache, style, $"{name} flap inside", pen => Parcels.Flap(pen, style, length, place(open))));

        private static Sprite[] Strip(SpriteCache cache, ParcelStyle style, string name, Action<Pen, int> draw) =>
        [
            .. Enumerable.Range(0, SlicesPerPrint).Select(i => Surface.Picture(
                cache, $"Parcel {style.Name} {name} {i}", new(Slice, Shape.TapeWidth), (pen, _) => draw(pen, i))),
        ];

        private static Sprite Part(SpriteCache cache, ParcelStyle style, string name, Action<Pen> draw) =>
            Surface.Picture(cache, $"Parcel {style.Name} {name}", new(Shape.Width, Shape.Breadth), (pen, _) => draw(pen));
    }
}
