/*
 * Builds the yard as one tree of scene objects. Build gathers floor, fence, furniture, guests and
 * moving pieces; the helpers place them with At, which turns cells into world units, and get
 * sprites from the studio by a name and a function that renders them. What covers what is settled
 * by numbers: Ground lies lowest, OrderAt grows towards the viewer, and Air is on top. Motion
 * comes from looping animators, except for guests and yarn, whose own components answer to taps.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A yard with guests that answer to a tap, a ball of yarn, and somebody who looks out of a hole.</summary>
public sealed class GalleryPark(Studio studio)
{
    /// <summary>The cell in the middle of the yard.</summary>
    public const int Middle = 13;

    /// <summary>How many cells the lawn reaches in all four directions.</summary>
    private const int Reach = 26;

    /// <summary>The length of a pixel of the drawings in the world.</summary>
    private const float Unit = .01f;

    /// <summary>
    /// OrderAt gives values from 130 for the backmost fence pieces to 370 for the yarn, so -1000
    /// and 1000 stay clear of it on both sides. A larger yard must keep within these bounds.
    /// </summary>
    private const int Ground = -1000;
    private const int Air = 1000;

    /// <summary>Where a cell has its back corner.</summary>
    public static Vector2 At(float x, float y)
    {
        var point = Art.Grid.Point(x, y);
        // Y is negated because drawings count downwards and the world upwards: a point at (100,
        // 50) becomes (1, -0.5).
        return new Vector2(point.X, -point.Y) * Unit;
    }

    /// <summary>
    /// The yarn finds "Thread" through its parent, so both must stay direct children here.
    /// </summary>
    public SceneObject Build() => new("Park")
    {
        Children =
        [
            .. Floor(),
            .. Fence(),
            Thing("Fountain", 12, 11, Playing("Fountain")),
            Thing("Tent", 7, 8),
            Thing("CampFire", 11, 7, Playing("CampFire")),
            Thing("PicnicTable", 17, 9),
            Thing("AppleTree", 8, 17),
            Thing("CherryBlossomTree", 18, 6.5f),
            Thing("WhiteStreetLight", 18.5f, 14),
            Glow(19, 14.6f),
            Guest("Tabby", Pose.Sit, 11, 17),
            Guest("Corgi", Pose.Stand, 16.5f, 14.5f),
            Guest("Marshmallow", Pose.Beg, 9.5f, 12.5f),
            Hole(14.5f, 18.5f),
            Thread(),
            Yarn(),
            Butterfly(Tone.Sky, new(-2, 1)),
            Butterfly(Tone.Sun, new(2.5f, -1.5f)),
        ],
    };

    private IEnumerable<SceneObject> Floor()
    {
        // Runs from -12 to 38 in steps of two, as each tile covers two by two cells: 26 tiles a
        // side.
        for (var x = Middle - Reach + 1; x < Middle + Reach; x += 2)
        {
            for (var y = Middle - Reach + 1; y < Middle + Reach; y += 2)
            {
                // Scatters the second grass by a fixed rule, so the lawn looks the same each time:
                // x = 4 and y = 6 give 22, a multiple of 11. The stone test below matches 10 to
                // 16, which makes four by four tiles.
                var grass = (x + 3 * y) % 11 == 0 ? "SummerGrass2" : "SummerGrass";
                yield return Tile(x is >= 10 and < 18 && y is >= 10 and < 18 ? "Stone" : grass, x, y);
            }
        }
    }

    /// <summary>The pattern runs on from one tile to the next.</summary>
    private SceneObject Tile(string name, int x, int y)
    {
        (int X, int Y) phase = ((x + Reach) % Art.Floor.Period, (y + Reach) % Art.Floor.Period);
        // The phase is where the tile falls within the repeating pattern. Reach is added first
        // because % keeps the sign of a negative number: -12 becomes 14. The drawing is made at
        // the phase and shifted back by this corner, so the tile still begins at its own origin.
        var corner = Art.Grid.Point(phase.X, phase.Y);
        var tile = new Item(
            2, 2, iso => iso.At(-corner.X, -corner.Y, 0, 1, () => Tiles.Draw(iso.Canvas, name, phase.X, phase.Y)), Flat: true);
        var sprite = studio.Get($"Tile {name} {phase}", tile.Render, Unit, Layer.World, album: "Floors");
        return new("Tile") { Position = At(x, y), Components = [new Picture(sprite) { Order = Ground }] };
    }

    private IEnumerable<SceneObject> Fence()
    {
        var along = Art.Fences.All["WhiteWood"];
        for (var i = 6; i < 22; i += 2)
        {
            yield return Thing("FenceLeft", 5, i, Still("Fence", along));
            yield return Thing("FenceRight", i, 5, Still("Fence flipped", along.Flip()));
        }
    }

    private SceneObject Thing(string name, float x, float y) => Thing(name, x, y, Still(name, Furnishings.All[name]));

    /// <summary>
    /// Both coordinates are raised by one cell for the order: the fountain at (12, 11) gets (13 +
    /// 12) * 10 = 250 and covers the tent with 170.
    /// </summary>
    private static SceneObject Thing(string name, float x, float y, params Component[] look) => new(name)
    {
        Position = At(x, y),
        Components = [new SortingGroup { Order = OrderAt(x + 1, y + 1) }, .. look],
    };

    /// <summary>What is farther below on the screen covers what is above.</summary>
    private static int OrderAt(float x, float y) => (int)((x + y) * 10);

    private Picture Still(string name, Item item) => new(studio.Get($"Gallery {name}", item.Render, Unit, Layer.World));

    /// <summary>Water and flames take turns.</summary>
    private Component[] Playing(string name)
    {
        var item = Furnishings.All[name];
        // Frame i starts at i times 0.15 seconds, so four frames start at 0, 0.15, 0.3 and 0.45 in
        // a loop of 0.6. An item without frames still gets one, or the loop would have no length
        // and the picture no sprite.
        var frames = Enumerable.Range(0, Math.Max(1, item.Frames.Count)).Select(i => (i * .15f, (Sprite?)Frame(name, item, i)));
        return
        [
            new Picture(),
            new Animator(("anim_idle", new Animation(.15f * Math.Max(1, item.Frames.Count))
            {
                Loops = true,
                Tracks = [Track.Sprites("", [.. frames])],
            })),
        ];
    }

    private Sprite Frame(string name, Item item, int index) => studio.Get(
        $"Gallery {name} {index}",
        scale =>
        {
            using var recording = new Recording(item);
            return recording.Render(scale, canvas =>
            {
                // From back to front: the changing frame lies over the body but behind the front
                // parts.
                recording.DrawShadow(canvas);
                recording.DrawBody(canvas);
                recording.DrawFrame(canvas, index);
                recording.DrawFront(canvas);
            });
        },
        Unit,
        Layer.World);

    /// <summary>
    /// Half a cell is added to the place, so a guest stands in the middle of its cell, while Thing
    /// uses the back corner.
    /// </summary>
    private SceneObject Guest(string breed, Pose pose, float x, float y) => new(breed)
    {
        Position = At(x + .5f, y + .5f),
        Components =
        [
            new SortingGroup { Order = OrderAt(x + 1, y + 1) },
            new HitArea(new(-.5f, 0), new(.5f, 0), new(.5f, 1.4f), new(-.5f, 1.4f)),
            new GalleryGuest(),
        ],
        Children =
        [
            new("Body") { Components = [Still(breed, pose)] },
            new("Hearts")
            {
                Active = false,
                Position = new(0, 1.2f),
                Components =
                [
                    new Particles(Sign("Heart", Icons.Heart, .35f))
                    {
                        Burst = 7,
                        Lifetime = 1.1f,
                        Speed = (1, 2.2f),
                        Direction = (40, 140),
                        Pull = new(0, -1.2f),
                        Size = (.5f, 1),
                        Spin = 60,
                        Order = 1,
                    },
                ],
            },
        ],
    };

    private Picture Still(string breed, Pose pose) =>
        new(studio.Get($"Gallery {breed} {pose}", new Animal(Breeds.Get(breed), pose).Render, Unit, Layer.World));

    /// <summary>
    /// The canvas reaches from -60 to 60, and 100 of its units measure width in the world. The
    /// whole square is thus 1.2 times width: 0.42 for the heart of 0.35.
    /// </summary>
    private Sprite Sign(string name, Action<Pen> draw, float width) => studio.Get(
        $"Gallery {name}",
        scale => Finish.Render(new(-60, -60, 60, 60), scale, canvas => draw(new Pen(canvas))),
        width / 100,
        Layer.World);

    /// <summary>Light lies over everything and brightens it.</summary>
    private SceneObject Glow(float x, float y) => new("Glow")
    {
        Position = At(x, y) + new Vector2(0, 2.1f),
        Components =
        [
            new Picture(Sign("Glow", pen => pen.Glow(0, 0, 55, Tone.Orange, .45f), 2)) { Order = Air, Look = Look.Light },
            new Animator(("anim_idle", new Animation(3)
            {
                Loops = true,
                Tracks = [Track.Alpha("", Curve.Through((0, 1), (1.5f, .55f), (3, 1)))],
            })),
        ],
    };

    /// <summary>The animal shows only where the mask is: in the opening, and above it.</summary>
    private SceneObject Hole(float x, float y) => new("Hole")
    {
        Position = At(x, y),
        Components = [new SortingGroup { Order = OrderAt(x + 1, y + 1) }],
        Children =
        [
            new("Opening") { Components = [new Picture(Sign("Hole", DrawHole, 1)) { Order = -1 }] },
            new("Mask") { Components = [new Mask(Sign("Hole mask", DrawHoleMask, 2))] },
            new("Hamsta")
            {
                Components =
                [
                    Masked(Still("Hamsta", Pose.Sit)),
                    new Animator(("anim_idle", new Animation(5)
                    {
                        Loops = true,
                        Tracks = [Track.Y("", Curve.Through((0, -.12f), (2, -.12f), (2.4f, -1.1f), (4.5f, -1.1f), (5, -.12f)))],
                    })),
                ],
            },
        ],
    };

    private static Picture Masked(Picture picture)
    {
        picture.MaskBehavior = MaskBehavior.VisibleInside;
        return picture;
    }

    private static void DrawHole(Pen pen)
    {
        pen.Oval(0, 0, 58, 27, Tone.Hex("C99A74"));
        // Drawn over the first oval and a little lower, which leaves a rim of 8 at the back and 4
        // at the front.
        pen.Oval(0, 2, 50, 21, Tone.Hex("6E4A3C"));
    }

    private static void DrawHoleMask(Pen pen)
    {
        // The mask is made at width 2 and the opening at 1, so halved numbers meet the dark oval:
        // 25 and 10.5 here are 50 and 21 there. The larger width gives room above: the rectangle
        // rises to -59, which is 1.18 in the world, for the animal to look out.
        pen.Oval(0, 1, 25, 10.5f, SKColors.White);
        pen.Rect(-25, -59, 50, 60, 0, SKColors.White);
    }

    /// <summary>The thread that the ball of yarn leaves behind.</summary>
    private static SceneObject Thread() => new("Thread")
    {
        Components =
        [
            new Line(At(14, 21), At(14, 21), At(14, 21)) { IsCurved = true, Width = .07f, Tint = Tone.Clay, Order = Ground + 1 },
        ],
    };

    private SceneObject Yarn() => new("Yarn")
    {
        Position = At(14, 21),
        Components =
        [
            new Picture(Sign("Yarn", Currency.BronzeYarn, .7f)) { Order = OrderAt(15, 22) },
            new HitArea(new(-.4f, -.4f), new(.4f, -.4f), new(.4f, .4f), new(-.4f, .4f)),
            new GalleryYarn(),
        ],
    };

    /// <summary>
    /// This animator carries the child round a loop of 8 seconds, and the child's own one flaps the
    /// wings. The loop starts at way, passes (+2, +1), (0, +2) and (-2, +1) from there and ends
    /// where it began, so the repeat has no jump.
    /// </summary>
    private SceneObject Butterfly(SKColor color, Vector2 way) => new("Butterfly")
    {
        Position = At(Middle, Middle),
        Components =
        [
            new Animator(("anim_idle", new Animation(8)
            {
                Loops = true,
                Tracks =
                [
                    Track.X("Wings", Curve.Through((0, way.X), (2, way.X + 2), (4, way.X), (6, way.X - 2), (8, way.X))),
                    Track.Y("Wings", Curve.Through((0, way.Y), (2, way.Y + 1), (4, way.Y + 2), (6, way.Y + 1), (8, way.Y))),
                ],
            })),
        ],
        Children =
        [
            new("Wings")
            {
                Components =
                [
                    new Picture(Sign($"Butterfly {color}", pen => Scenery.Butterfly(pen, color), .9f)) { Order = Air },
                    new Animator(("anim_fly", new Animation(.3f)
                    {
                        Loops = true,
                        Tracks = [Track.Scale("", Curve.Through((0, 1), (.15f, .35f), (.3f, 1)), Curve.Through((0, 1), (.3f, 1)))],
                    })),
                ],
            },
        ],
    };
}
