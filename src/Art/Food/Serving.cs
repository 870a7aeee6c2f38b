using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A finished ice cream in one drawing, as the kitchen makes it from parts. The cone's mouth is at (0, 0).</summary>
public static class Serving
{
    private const float FloorStep = 56;
    private const float FirstFloor = -40;
    private const float Tilt = -8;

    /// <summary>Of the widest turn, where a piece still sits in the cream with its whole foot.</summary>
    private const float CreamHalfWidth = 160;

    /// <summary>Where pieces sit, in the order of use: across the cream from -1 to 1, and up it from 0 to 1.</summary>
    private static readonly (float X, float Y)[] Places =
    [
        (-.4f, .52f), (.55f, .3f), (-.6f, .08f), (.45f, .76f), (.1f, -.02f), (-.45f, .92f), (.85f, 0), (.05f, .3f), (-.95f, .32f),
        (1, .55f), (.3f, 1.12f), (-1, .68f), (.2f, .54f), (-.25f, .14f), (.5f, .1f), (-1, 0),
    ];

    /// <summary>The same for what lies flat on the cream.</summary>
    private static readonly (float X, float Y)[] FlatPlaces =
        [(-.5f, .2f), (.4f, .52f), (.55f, .1f), (-.3f, .72f), (0, .3f), (-.7f, .45f), (.2f, .9f), (-.1f, 0)];

    /// <summary>How far the tip of so many floors lies above the mouth.</summary>
    public static float HeightOf(int floors) => 150 - FirstFloor + FloorStep * floors;

    /// <summary>The cone is 330 wide and reaches up to 430 down.</summary>
    public static void Draw(
        Pen pen,
        ConeShape? cone,
        Swirl? swirl,
        IReadOnlyList<(ToppingPiece Piece, int Amount)> toppings,
        int floors = 5,
        float pieceScale = 1)
    {
        cone?.Whole(pen);
        if (swirl == null)
            return;
        Cream(pen, swirl, floors, rim: 5);
        var pieces =
            toppings.SelectMany(topping => Enumerable.Repeat(topping.Piece, topping.Amount)).ToLookup(piece => piece.Foot == 0);
        var placed = pieces[true].Zip(FlatPlaces).Concat(pieces[false].Zip(Places).OrderByDescending(pair => pair.Second.Y));
        foreach (var (piece, (x, y)) in placed)
        {
            var halfWidth = CreamHalfWidth * WidthAt(y);
            var reach = MathF.Max(0, 1 - piece.HalfWidth * pieceScale / halfWidth);
            var across = Math.Clamp(x, -reach, reach);
            pen.At(across * halfWidth, FirstFloor - y * FloorStep * floors, across * 30, pieceScale, () => piece.Sunk(pen));
        }
    }

    /// <summary>An icon of 100 around (0, 0): a large swirl with a few pieces of each topping, on a cone that is shortened to fit.</summary>
    public static void Sign(Pen pen, ConeShape? cone, Swirl? swirl, IReadOnlyList<ToppingPiece> toppings)
    {
        const int floors = 2;
        const float coneLength = 150;
        const float largestPiece = 1.9f;
        pen.At(0, 15, 0, .2f, () =>
        {
            if (swirl == null)
                NoCream(pen);
            Finish.Outlined(pen.Canvas, 11, new SKRect(-400, -HeightOf(floors) - 160, 400, coneLength + 40), () =>
            {
                if (cone != null)
                    pen.At(0, 0, 0, 1, coneLength / cone.Length, () => cone.Whole(pen));
                Draw(
                    pen,
                    cone: null,
                    swirl,
                    [.. toppings.Select(piece => (piece with { Size = MathF.Min(piece.Size, largestPiece) }, piece.Size < 1.1f ? 3 : 1))],
                    floors,
                    pieceScale: 1.4f);
            });
        });
    }

    /// <summary>The dashed outline of the cream that a guest does not want.</summary>
    private static void NoCream(Pen pen)
    {
        using var cream = Paths.Curve(
            false, -146, -36, -162, -90, -128, -150, -74, -196, 0, -240, 74, -196, 128, -150, 162, -90, 146, -36);
        using var paint = pen.Paint(Ink.Opacity(.55f), 13);
        using var dashes = SKPathEffect.CreateDash([32, 34], 0);
        paint.PathEffect = dashes;
        pen.Canvas.DrawPath(cream, paint);
    }

    /// <summary>The cream alone, with an outline of the given width.</summary>
    public static void Cream(Pen pen, Swirl swirl, int floors, float rim)
    {
        Stack(pen, floors, () => swirl.CoilRim(pen, rim), () => swirl.TipRim(pen, rim));
        Stack(pen, floors, () => swirl.Coil(pen), () => swirl.Tip(pen));
    }

    private static void Stack(Pen pen, int floors, Action coil, Action tip)
    {
        for (var i = 0; i < floors; i++)
            pen.At(0, FirstFloor - FloorStep * i, i == 0 ? -3 : Tilt, WidthAt((float)i / floors), i == floors - 1 ? .8f : .95f, coil);
        pen.At(0, FirstFloor - FloorStep * floors - 6, 0, 1, tip);
    }

    /// <summary>As a share of the widest turn.</summary>
    private static float WidthAt(float height) => 1 - .66f * height * height - .04f * height;
}
