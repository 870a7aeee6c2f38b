/*
 * Defines the scenes where animals gather, as items with a lambda that draws them and a list of
 * seats. Positions in Seats are in the same grid units as the drawing, so moving a bench, floor or
 * deck means moving its seats too. On borrows the seats of a piece of furniture placed in the
 * scene, while Around makes seats from bare places and works out which way each one looks. The
 * fountain adds Frames for its moving water, and the gazebo a Front for what must cover those
 * inside. Drawing runs from back to front.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The places where wild animals gather. Each has a seat for every animal that comes there.</summary>
public static partial class Wildlife
{
    private static readonly SKColor Marble = Hex("F6EDE8");

    /// <summary>The wind blows through a tree that has always leaned over this bench.</summary>
    public static readonly Item WindBlowBench = new(6, 5, iso =>
    {
        iso.Trunk((1.5f, 1.3f, 0), (2.1f, .9f, 2.8f), .46f, DarkWood, bend: -.5f);
        iso.Branch((1.72f, 1.16f, 1.55f), (3.4f, .4f, 2.9f), .28f, DarkWood);
        iso.Leaves(1.2f, 1.6f, 2.9f, .85f, Hex("86CB5F"), seed: 1, squash: .7f);
        iso.Leaves(2.4f, .7f, 3.35f, 1.15f, Hex("92D468"), seed: 2, squash: .66f);
        iso.Leaves(3.6f, .1f, 3.1f, .8f, Hex("86CB5F"), seed: 3, squash: .6f);
        iso.Leaves(4.4f, -.3f, 2.95f, .45f, Hex("92D468"), seed: 4, squash: .6f);
        iso.Put(Sofas.Park, (1, 2.2f, 0));
        iso.Put(Wilds.Lavender, (0, 3, 0));
        Wilds.Tuft(iso, 5.4f, 2.2f);
        Wilds.Tuft(iso, 3.1f, 4.6f);
        // Comes last so that the leaves blow in front of bench and tree.
        Breeze(iso);
    })
    { Seats = On(Sofas.Park, (1, 2.2f, 0)) };

    public static readonly Item DogStatue = new(8, 8, iso =>
    {
        iso.Drum(4, 4, 3.75f, 0, .1f, Hex("F1E3CF"));
        iso.Drum(4, 4, 2.3f, .1f, .22f, Marble);
        // The statue stands between the two halves, so the back bushes are hidden by it and the
        // front ones cover its foot.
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
        // Each water lies at the top of the drum below it: .12 + .55 = .67, then 1.5 + .35 = 1.85
        // and 2.65 + .25 = 2.9. A change to a drum must be carried to its water and to Jets.
        iso.Water(Foot.Circle(4, 4, 2.75f), .67f, .16f, Stone, Water);
        iso.Drum(4, 4, .6f, .5f, 1.1f, Marble, taper: .7f);
        // A taper of 2 widens the drum upwards to 1.6, which leaves a rim round the water of 1.38.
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
        // The height .45 is the top of the floor, .25 + .2, and also that of the three seats
        // inside.
        iso.Lying(4, 4, .45f, () =>
        {
            iso.Line(Paths.Oval(0, 0, 230, 230), Hex("F6D3C8"), 12);
            Flowers.Blossom(iso, 0, 0, 70, Hex("FBE1DA"));
        });
        Columns(iso, front: false);
        Railing(iso);
    })
    {
        // Two separate calls, so the place outside on the ground doesn't shift the middle of the
        // three inside. A single place is its own middle and so looks left.
        Seats = [.. Around(.45f, (3.3f, 6.2f), (5.6f, 5.6f), (6.2f, 3.3f)), .. Around((.9f, 6.9f))],
        Front = iso =>
        {
            Columns(iso, front: true);
            // The roof rests at 4.9, just within the capitals, which end at 4.91.
            iso.Canopy(4, 4, 4.9f, 3.75f, 2.5f, 16, .3f, Hex("F7A8B8"), White);
            iso.Ball(4, 4, 7.5f, .22f, Sun);
        },
    };

    public static readonly Item Pond = new(9, 7, iso =>
    {
        iso.Box(.1f, .1f, 8.8f, 6.8f, 0, .08f, Hex("CFE8A0"), round: 3.3f);
        iso.Water(Foot.Rect(.6f, .6f, 7.8f, 5.8f, round: 2.8f), .08f, .16f, Hex("C3A783"), Waters.Lake);
        Waters.Reeds(iso, 1.3f, 1.5f);
        Waters.Reeds(iso, 2, .8f);
        foreach (var (x, y, size) in new[]
            { (2, 3.6f, .5f), (2.9f, 4.6f, .38f), (3.3f, 3.7f, .3f), (6.6f, 1.9f, .45f), (7.3f, 2.6f, .3f) })
        {
            Waters.Lily(iso, x, y, size);
        }
        // Painted after the lilies, because the pad at x = 6.6 with radius .45 reaches to 6.15,
        // under the deck that ends at 6.4.
        Bridge(iso);
        Scenery.Duck(iso, 6.7f, 3.5f, .12f, White);
        Scenery.Duck(iso, 7.3f, 4.2f, .04f, Sun);
        Waters.Stones(
            iso, (.55f, 4.2f, .3f), (.9f, 4.9f, .22f), (8.2f, 4.6f, .34f), (7.7f, 5.4f, .24f), (8.4f, 1.7f, .22f));
        Waters.Reeds(iso, 7.2f, 6);
    })
    { Seats = Around((1, 6.1f), (3.4f, 6.6f), (8.1f, 6.1f), (8.4f, 3.2f)) };

    /// <summary>A small stage; the hat in front of it is still hungry.</summary>
    public static readonly Item Busking = new(8, 6, iso =>
    {
        // The base ends at .4 and the planks add .1, which gives the .5 used for the poles, the
        // guitar and the seats.
        iso.Box(.3f, .3f, 7.4f, 4, 0, .4f, Hex("C58A63"), round: .06f);
        iso.Planks(.2f, .2f, 7.6f, 4.2f, .4f, .1f, Hex("EDBE8B"), count: 8);
        foreach (var x in new[] { .6f, 7.4f })
            iso.Bar((x, .5f, .5f), (x, .5f, 4.1f), .13f, Cream);
        // The cloth hangs at y = .5 behind everything on the stage, so it precedes lights,
        // speakers and microphone.
        iso.Cloth(
            (.6f, .5f, 4), (7.4f, .5f, 4), (7.4f, .5f, 1.4f), (.6f, .5f, 1.4f),
            sag: 0, stripes: 10, hem: .2f, Lilac.Light(.15f), Cream);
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
        iso.Water(Foot.Rect(.9f, .8f, 12.2f, 8.3f, round: 4), .08f, .14f, Hex("E8CFA0"), Waters.Lake);
        foreach (var (x, y) in new[] { (2.2f, 2.6f), (2.9f, 1.7f), (11.6f, 1.9f), (12.3f, 2.8f) })
            Waters.Reeds(iso, x, y);
        foreach (var (x, y, size) in new[] { (3.6f, 2.8f, .5f), (4.6f, 2.2f, .36f), (11, 3.4f, .46f), (10.2f, 2.6f, .3f) })
            Waters.Lily(iso, x, y, size);
        Scenery.Duck(iso, 6.4f, 2.6f, .12f, White);
        Scenery.Duck(iso, 7.6f, 2.2f, .06f, Sun);
        Scenery.Duck(iso, 8.3f, 2.9f, .06f, Sun);
        Boat(iso, 8, 4.6f);
        Jetty(iso);
        Waters.Stones(
            iso, (.8f, 6.4f, .34f), (1.4f, 7.3f, .24f), (12.9f, 6.9f, .36f), (12.2f, 7.8f, .24f), (13.2f, 3.6f, .24f));
    })
    { Seats = [.. Around(.42f, (4.4f, 5.2f), (4.4f, 7.9f)), .. Around((1.1f, 7.4f), (7.6f, 9.4f), (11.4f, 8.9f))] };

    /// <summary>
    /// Copies the seats, moved by the place where the item is put; the item's own list stays
    /// unchanged.
    /// </summary>
    private static IReadOnlyList<Seat> On(Item item, Point3 at) =>
        [.. item.Seats.Select(seat => seat with { At = seat.At.Plus(at) })];

    private static IReadOnlyList<Seat> Around(params (float X, float Y)[] places) => Around(0, places);

    /// <summary>Who sits on the left looks to the right.</summary>
    private static IReadOnlyList<Seat> Around(float z, params (float X, float Y)[] places)
    {
        // x - y grows from left to right. For the lake's shore the values are -6.3, -1.8 and 2.5
        // with a mean of about -1.87, so just the first looks right. With no places Average
        // throws.
        var middle = places.Average(place => place.X - place.Y);
        return [.. places.Select(place => new Seat((place.X, place.Y, z), LooksRight: place.X - place.Y < middle))];
    }
}
