using SkiaSharp;

namespace Art;

/// <summary>A finished ice cream in one drawing, as the kitchen makes it from parts. The cone's mouth is at (0, 0).</summary>
public static class Serving
{
    private const float FloorStep = 56;
    private const float FirstFloor = -40;
    private const float Tilt = -8;

    /// <summary>Where pieces sit: across the cream from -1 to 1, and up it from 0 to 1. Each topping takes one row.</summary>
    private static readonly (float X, float Y)[][] Places =
    [
        [(-.55f, .22f), (.4f, .5f), (.55f, .1f), (-.3f, .72f), (0, .28f), (-.75f, .02f), (.2f, .9f), (-.1f, 0)],
        [(.6f, .3f), (-.45f, .52f), (.05f, .08f), (.3f, .75f), (-.8f, .15f), (0, .5f), (.85f, .05f), (-.2f, .9f)],
        [(-.1f, .42f), (.75f, .6f), (-.7f, .36f), (.3f, .2f), (-.4f, .05f), (-.5f, .8f), (.5f, .85f), (.8f, .2f)],
        [(.1f, .7f), (-.3f, .15f), (.8f, .12f), (-.75f, .6f), (.35f, .38f), (0, .95f), (.3f, 0), (-.85f, .3f)],
    ];

    /// <summary>How far the tip of so many floors lies above the mouth.</summary>
    public static float HeightOf(int floors) => 150 - FirstFloor + FloorStep * floors;

    /// <summary>The cone is 330 wide and reaches up to 430 down.</summary>
    public static void Draw(
        Pen pen, ConeShape? cone, Swirl? swirl, IReadOnlyList<(ToppingPiece Piece, int Amount)> toppings, int floors = 5, float rim = 5)
    {
        cone?.Whole(pen);
        if (swirl == null)
            return;
        Cream(pen, swirl, floors, rim);
        for (var i = 0; i < toppings.Count; i++)
            Strew(pen, toppings[i].Piece, Places[i % Places.Length].Take(toppings[i].Amount), floors);
    }

    /// <summary>The same, 100 high around (0, 0), with a few pieces of each topping.</summary>
    public static void Sign(Pen pen, ConeShape? cone, Swirl? swirl, IReadOnlyList<ToppingPiece> toppings)
    {
        const int floors = 5;
        if (swirl == null)
        {
            cone?.Sign(pen);
            return;
        }
        var (top, bottom) = (HeightOf(floors), cone?.Length ?? 40);
        var scale = 98 / (top + bottom);
        pen.At(0, (top - bottom) / 2 * scale, 0, scale, () => Finish.Outlined(
            pen.Canvas,
            9,
            new SKRect(-280, -top - 80, 280, bottom + 40),
            () => Draw(pen, cone, swirl, [.. toppings.Select(piece => (piece, piece.Foot == 0 ? 5 : piece.Size < 1 ? 3 : 1))], floors)));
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

    private static void Strew(Pen pen, ToppingPiece piece, IEnumerable<(float X, float Y)> places, int floors)
    {
        foreach (var (x, y) in places.OrderByDescending(place => place.Y))
            pen.At(x * 160 * WidthAt(y), FirstFloor - y * FloorStep * floors, x * 30, 1, () => piece.Sunk(pen));
    }
}
