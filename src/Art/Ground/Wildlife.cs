using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The places where wild animals gather. Each has a seat for every animal that comes there.</summary>
public static class Wildlife
{
    private static readonly SKColor Marble = Hex("F6EDE8");

    /// <summary>The wind blows through a tree that has always leaned over this bench.</summary>
    public static readonly Item WindBlowBench = new(6, 5, iso =>
    {
        iso.Bar((1.5f, 1.3f, 0), (2.1f, .9f, 2.6f), .42f, DarkWood, bend: -.5f);
        iso.Bar((1.95f, 1, 1.7f), (3.4f, .4f, 2.9f), .2f, DarkWood);
        iso.Leaves(1.2f, 1.6f, 2.9f, .85f, Hex("86CB5F"), seed: 1, squash: .7f);
        iso.Leaves(2.4f, .7f, 3.35f, 1.15f, Hex("92D468"), seed: 2, squash: .66f);
        iso.Leaves(3.6f, .1f, 3.1f, .8f, Hex("86CB5F"), seed: 3, squash: .6f);
        iso.Leaves(4.4f, -.3f, 2.95f, .45f, Hex("92D468"), seed: 4, squash: .6f);
        iso.Put(Sofas.Park, (1, 2.2f, 0));
        iso.Put(Wilds.Lavender, (0, 3, 0));
        Wilds.Tuft(iso, 5.4f, 2.2f);
        Wilds.Tuft(iso, 3.1f, 4.6f);
        Breeze(iso);
    })
    { Seats = On(Sofas.Park, (1, 2.2f, 0)) };

    public static readonly Item DogStatue = new(8, 8, iso =>
    {
        iso.Drum(4, 4, 3.75f, 0, .1f, Hex("F1E3CF"));
        iso.Drum(4, 4, 2.3f, .1f, .22f, Marble);
        Ring(iso, 1.85f, front: false);
        iso.Put(Statues.Dog, (3, 3, .32f));
        Ring(iso, 1.85f, front: true);
        foreach (var (x, y) in new[] { (.9f, 2.2f), (2.2f, .9f) })
            iso.Put(Lamps.Post, (x, y, .1f));
    })
    { Seats = Around((1.2f, 4.7f), (4.3f, 7.1f), (7.1f, 4.3f), (4.7f, 1.2f)) };

    /// <summary>Three basins, one above the other; its jets never rest.</summary>
    public static readonly Item Fountain = new(8, 8, iso =>
    {
        iso.Drum(4, 4, 3.85f, 0, .12f, Hex("EADDD6"));
        iso.Drum(4, 4, 3.2f, .12f, .55f, Marble);
        iso.Water(Foot.Circle(4, 4, 2.75f), .67f, .16f, Stone, Water);
        iso.Drum(4, 4, .6f, .5f, 1.1f, Marble, taper: .7f);
        iso.Drum(4, 4, .8f, 1.5f, .35f, Marble, taper: 2);
        iso.Water(Foot.Circle(4, 4, 1.38f), 1.85f, .08f, Stone, Water);
        iso.Drum(4, 4, .28f, 1.75f, .95f, Marble, taper: .8f);
        iso.Drum(4, 4, .35f, 2.65f, .25f, Marble, taper: 2);
        iso.Water(Foot.Circle(4, 4, .56f), 2.9f, .05f, Stone, Water);
    })
    {
        Seats = Around((1.5f, 6.4f), (4, 7.3f), (7.3f, 4), (6.4f, 1.5f)),
        Frames = [.. Enumerable.Range(0, 4).Select<int, Action<Iso>>(i => iso => Jets(iso, i / 4f))],
    };

    /// <summary>Eight columns carry its roof; the front ones stand before whoever rests inside.</summary>
    public static readonly Item Gazebo = new(8, 8, iso =>
    {
        iso.Prism(Octagon(3.8f), 0, .25f, Hex("E8D6CB"));
        iso.Prism(Octagon(3.5f), .25f, .2f, Hex("FFF4EA"));
        iso.Lying(4, 4, .45f, () =>
        {
            iso.Line(Paths.Oval(0, 0, 230, 230), Hex("F6D3C8"), 12);
            Flowers.Blossom(iso, 0, 0, 70, Hex("FBE1DA"));
        });
        Columns(iso, front: false);
        Railing(iso);
    })
    {
        Seats = [.. Around(.45f, (3.3f, 6.2f), (5.6f, 5.6f), (6.2f, 3.3f)), .. Around((.9f, 6.9f))],
        Front = iso =>
        {
            Columns(iso, front: true);
            iso.Canopy(4, 4, 4.9f, 3.75f, 2.5f, 16, .3f, Hex("F7A8B8"), White);
            iso.Ball(4, 4, 7.5f, .22f, Sun);
        },
    };

    public static readonly Item Pond = new(9, 7, iso =>
    {
        iso.Box(.1f, .1f, 8.8f, 6.8f, 0, .08f, Hex("CFE8A0"), round: 3.3f);
        iso.Water(Foot.Rect(.6f, .6f, 7.8f, 5.8f, round: 2.8f), .08f, .16f, Hex("C3A783"), Wilds.Lake);
        Wilds.Reeds(iso, 1.3f, 1.5f);
        Wilds.Reeds(iso, 2, .8f);
        foreach (var (x, y, size) in new[] { (2, 3.6f, .5f), (2.9f, 4.6f, .38f), (3.3f, 3.7f, .3f), (6.6f, 1.9f, .45f), (7.3f, 2.6f, .3f) })
            Wilds.Lily(iso, x, y, size);
        Scenery.Duck(iso, 4.6f, 2.2f, .12f, White);
        Scenery.Duck(iso, 5.5f, 3.1f, .06f, Sun);
        Bridge(iso);
        Wilds.Stones(iso, (.55f, 4.2f, .3f), (.9f, 4.9f, .22f), (8.2f, 4.6f, .34f), (7.7f, 5.4f, .24f), (8.4f, 1.7f, .22f), (3, 6.5f, .2f));
        Wilds.Reeds(iso, 7.2f, 6);
    })
    { Seats = Around((1, 6.1f), (3.4f, 6.6f), (8.1f, 6.1f), (8.4f, 3.2f)) };

    /// <summary>A small stage; the hat in front of it is still hungry.</summary>
    public static readonly Item Busking = new(8, 6, iso =>
    {
        iso.Box(.3f, .3f, 7.4f, 4, 0, .4f, Hex("C58A63"), round: .06f);
        iso.Planks(.2f, .2f, 7.6f, 4.2f, .4f, .1f, Hex("EDBE8B"), count: 8);
        foreach (var x in new[] { .6f, 7.4f })
            iso.Bar((x, .5f, .5f), (x, .5f, 4.1f), .13f, Cream);
        iso.Cloth((.6f, .5f, 4), (7.4f, .5f, 4), (7.4f, .5f, 1.4f), (.6f, .5f, 1.4f), 0, 10, .2f, Lilac.Light(.15f), Cream);
        Lights(iso);
        Speaker(iso, .6f);
        Speaker(iso, 6.4f);
        Microphone(iso, 3.7f, 1.7f);
        iso.At((5.7f, 1.5f, .5f), () => Guitar(iso), turn: 14);
        iso.At((4, 5.3f, 0), () => Hat(iso));
    })
    { Seats = Around(.5f, (.9f, 3.4f), (2.9f, 3.2f), (5, 3.2f), (6.8f, 2.8f)) };

    public static readonly Item BigLake = new(14, 10, iso =>
    {
        iso.Box(.1f, .1f, 13.8f, 9.8f, 0, .08f, Hex("FBE9C4"), round: 4.6f);
        iso.Water(Foot.Rect(.9f, .8f, 12.2f, 8.3f, round: 4), .08f, .14f, Hex("E8CFA0"), Wilds.Lake);
        foreach (var (x, y) in new[] { (2.2f, 2.6f), (2.9f, 1.7f), (11.6f, 1.9f), (12.3f, 2.8f) })
            Wilds.Reeds(iso, x, y);
        foreach (var (x, y, size) in new[] { (3.6f, 2.8f, .5f), (4.6f, 2.2f, .36f), (11, 3.4f, .46f), (10.2f, 2.6f, .3f) })
            Wilds.Lily(iso, x, y, size);
        Scenery.Duck(iso, 6.4f, 2.6f, .12f, White);
        Scenery.Duck(iso, 7.6f, 2.2f, .06f, Sun);
        Scenery.Duck(iso, 8.3f, 2.9f, .06f, Sun);
        Boat(iso, 8, 4.6f);
        Jetty(iso);
        Wilds.Stones(iso, (.8f, 6.4f, .34f), (1.4f, 7.3f, .24f), (12.9f, 6.9f, .36f), (12.2f, 7.8f, .24f), (13.2f, 3.6f, .24f));
    })
    { Seats = [.. Around(.42f, (4.4f, 5.2f), (4.4f, 7.9f)), .. Around((1.1f, 7.4f), (7.6f, 9.4f), (11.4f, 8.9f))] };

    private static IReadOnlyList<Seat> On(Item item, Point3 at) =>
        [.. item.Seats.Select(seat => seat with { At = seat.At.Plus(at) })];

    private static IReadOnlyList<Seat> Around(params (float X, float Y)[] places) => Around(0, places);

    /// <summary>Who sits on the left looks to the right.</summary>
    private static IReadOnlyList<Seat> Around(float z, params (float X, float Y)[] places)
    {
        var middle = places.Average(place => place.X - place.Y);
        return [.. places.Select(place => new Seat((place.X, place.Y, z), LooksRight: place.X - place.Y < middle))];
    }

    private static void Breeze(Iso iso)
    {
        foreach (var (x, y, z, color) in new[]
        {
            (4.6f, .9f, 2.2f, "9BD86C"), (5.4f, 1.2f, 1.7f, "F7C76A"), (5.2f, .2f, 2.5f, "86CB5F"),
            (4.4f, 1.8f, 1.5f, "86CB5F"), (5.9f, .6f, 2.1f, "9BD86C"),
        })
        {
            iso.At((x, y, z), () => iso.Fill(Paths.Blob(-7, 1, 0, -4, 8, -1, 1, 3), Hex(color)), turn: 20 * z);
        }
    }

    /// <summary>Bushes and roses in a circle, the back half before the statue and the front half after it.</summary>
    private static void Ring(Iso iso, float radius, bool front)
    {
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 18 + (front ? -MathF.PI / 4 : MathF.PI * .75f));
            if (sin + cos > 0 != front)
                continue;
            var at = new Point3(4 + radius * cos, 4 + radius * sin, .5f);
            iso.Leaves(at.X, at.Y, at.Z, .4f, Hex("84CC66"), seed: i, squash: .8f);
            iso.At(at, () => Flowers.Blossom(iso, i % 3 * 4 - 4, -6, 5.4f, i % 2 == 0 ? Rose : White));
        }
    }

    private static void Jets(Iso iso, float phase)
    {
        var white = SKColors.White.Mix(Water, .2f);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 8);
            Jet((4 + .5f * cos, 4 + .5f * sin, 2.9f), (4 + 1.05f * cos, 4 + 1.05f * sin, 1.8f));
            Jet((4 + 1.35f * cos, 4 + 1.35f * sin, 1.85f), (4 + 2.1f * cos, 4 + 2.1f * sin, .52f));
        }
        iso.At((4, 4, 2.9f), () =>
        {
            var height = 34 + 6 * MathF.Sin(phase * MathF.Tau);
            iso.Stroke(white, 6, 0, 0, 0, -height);
            iso.Oval(0, -height - 3, 6.5f, 7, SKColors.White);
            foreach (var side in Paths.Sides)
                iso.Stroke(white, 4, 0, -height, 9 * side, -height - 4, 17 * side, -height + 12, 20 * side, -3);
        });

        void Jet(Point3 from, Point3 to)
        {
            var (start, end) = (iso.Point(from.X, from.Y, from.Z), iso.Point(to.X, to.Y, to.Z));
            using var jet = Paths.Build(path =>
            {
                path.MoveTo(start);
                path.QuadTo(end.X, start.Y - 5, end.X, end.Y);
            });
            iso.Line(jet, white.Opacity(.75f), 4);
            using var drops = iso.Paint(SKColors.White, 4);
            drops.PathEffect = SKPathEffect.CreateDash([9, 15], -24 * phase);
            iso.Canvas.DrawPath(jet, drops);
            iso.Line(Paths.Oval(end.X, end.Y, 7 + 5 * phase, 3 + 2 * phase), SKColors.White.Opacity(1 - phase * .8f), 1.8f);
        }
    }

    private static Foot Octagon(float radius) => new([.. Enumerable.Range(0, 8).Select(i =>
    {
        var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 8);
        return new SKPoint(4 + radius * cos, 4 + radius * sin);
    })]);

    private static void Columns(Iso iso, bool front)
    {
        foreach (var point in Octagon(3.2f).Points.Where(point => point.X + point.Y > 8 == front).OrderBy(point => point.X + point.Y))
        {
            iso.Drum(point.X, point.Y, .26f, .45f, .16f, White);
            iso.Drum(point.X, point.Y, .16f, .6f, 4.2f, White);
            iso.Drum(point.X, point.Y, .24f, 4.75f, .16f, White);
        }
    }

    /// <summary>Closes the back of the gazebo, with roses on it.</summary>
    private static void Railing(Iso iso)
    {
        var back = Octagon(3.2f).Points.Where(point => point.X + point.Y < 8).OrderBy(point => point.X - point.Y).ToArray();
        for (var i = 1; i < back.Length; i++)
        {
            var (from, to) = (new Point3(back[i - 1].X, back[i - 1].Y, 1.15f), new Point3(back[i].X, back[i].Y, 1.15f));
            for (var post = 1; post < 6; post++)
            {
                var top = from.Toward(to, post / 6f);
                iso.Bar(top with { Z = .45f }, top, .06f, White);
            }
            iso.Bar(from, to, .12f, White);
            iso.Hang(from, to, .12f, 7, k => Flowers.Blossom(iso, 0, 0, 5, k % 2 == 0 ? Rose : Hex("9BD87C")));
        }
    }

    /// <summary>Leads over the narrow end of the pond.</summary>
    private static void Bridge(Iso iso)
    {
        const int boards = 14;
        var wood = Hex("E3AC78");
        Rail(5);
        for (var i = 0; i < boards; i++)
        {
            var y = .3f + i * 6.4f / boards;
            iso.Box(5.1f, y, 1.3f, 6.4f / boards - .04f, Arch(y) - .1f, .1f, wood.Shade(i % 3 * .05f), round: .02f);
        }
        Rail(6.5f);

        static float Arch(float y) => .22f + .75f * MathF.Sin((y - .1f) / 6.8f * MathF.PI);

        void Rail(float x)
        {
            Point3? before = null;
            for (var i = 0; i <= 6; i++)
            {
                var y = .35f + i * 6.3f / 6;
                var top = new Point3(x, y, Arch(y) + .7f);
                iso.Bar((x, y, Arch(y) - .1f), top, .1f, Tone.White);
                if (before is { } last)
                    iso.Bar(last, top, .1f, Tone.White);
                before = top;
            }
        }
    }

    private static void Lights(Iso iso)
    {
        SKColor[] bulbs = [Sun, Coral, Mint, Sky, Rose];
        var (from, to) = (new Point3(.6f, .55f, 4.1f), new Point3(7.4f, .55f, 4.1f));
        iso.Rope(from, to, .3f, 2, Hex("8A6A72"));
        iso.Hang(from, to, .3f, 11, i => iso.Shape(Paths.Oval(0, 7, 6, 7.5f), bulbs[i % bulbs.Length].Light(.3f), .8f));
    }

    private static void Speaker(Iso iso, float x)
    {
        iso.Box(x, .9f, 1, .8f, .5f, 1.6f, Hex("8B7BA6"), round: .1f);
        iso.OnLeft(x, 1.7f, 2.1f, 1, () =>
        {
            foreach (var (y, radius) in new[] { (45, 24), (108, 36) })
            {
                iso.Oval(50, y, radius, radius, Hex("6A5C85"));
                iso.Oval(50, y, radius * .6f, radius * .6f, Hex("B7A9CF"));
                iso.Oval(50, y, radius * .25f, radius * .25f, Hex("6A5C85"));
            }
        });
    }

    private static void Microphone(Iso iso, float x, float y)
    {
        iso.Drum(x, y, .3f, .5f, .07f, Hex("8A7A92"));
        iso.Bar((x, y, .55f), (x, y, 2), .06f, Hex("A898B0"));
        iso.Ball(x, y, 2.1f, .15f, Hex("C9D3DE"));
    }

    private static void Guitar(Pen pen)
    {
        pen.Panel(-4.5f, -98, 9, 60, 2, DarkWood, 1);
        pen.Panel(-7, -110, 14, 17, 4, DarkWood.Shade(.2f), 1);
        pen.Shape(Paths.Mirror(0, -48, 13, -44, 13, -32, 11, -26, 20, -14, 16, 1, 0, 4), Hex("F2A65A"), 1.2f);
        pen.Oval(0, -25, 6.5f, 6.5f, Choco);
        pen.Rect(-8, -9, 16, 3.5f, 1, Choco);
        pen.Stroke(Cream, 1.1f, -1.5f, -98, -1.5f, -8);
        pen.Stroke(Cream, 1.1f, 1.5f, -98, 1.5f, -8);
    }

    /// <summary>Lies upside down, with the first coins in it.</summary>
    private static void Hat(Pen pen)
    {
        pen.Shape(Paths.Blob(-18, -12, 18, -12, 14, 4, 0, 7, -14, 4), Hex("7E6BB0"), 1);
        pen.Shape(Paths.Oval(0, -12, 28, 10), Hex("9683C6"), 1);
        pen.Oval(0, -12, 18, 6, Hex("5F4F8C"));
        foreach (var (x, y) in new[] { (-7f, -12f), (6, -11), (0, -14) })
            pen.Shape(Paths.Oval(x, y, 6, 3.6f), Sun, .8f);
    }

    private static void Boat(Iso iso, float x, float y)
    {
        using var hull = Paths.Poly(70, 0, 60, 110, 0, 300, 10, 300, 110, 110, 120);
        iso.Plate(x, y, -.05f, .42f, hull, Coral);
        using var inside = Paths.Poly(55, 40, 60, 118, 16, 284, 24, 284, 96, 118, 104);
        iso.Plate(x, y, .3f, .075f, inside, Hex("C98D62"));
        foreach (var seat in new[] { 1.3f, 2.2f })
            iso.Box(x + seat, y + .12f, .32f, .96f, .36f, .07f, Hex("F3CF9F"), round: .03f);
    }

    private static void Jetty(Iso iso)
    {
        foreach (var y in new[] { 4.6f, 6.4f, 8.2f })
        {
            iso.Bar((3.7f, y, 0), (3.7f, y, .75f), .17f, DarkWood);
            iso.Bar((5.1f, y, 0), (5.1f, y, .75f), .17f, DarkWood);
        }
        iso.Planks(3.6f, 4.4f, 1.6f, 5, .3f, .12f, Hex("EDBE8B"), count: 12, alongX: true);
    }
}
