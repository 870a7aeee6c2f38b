/*
 * Checks what reaches the screen and how the sprite cache paints, keeps and frees pictures. The
 * tests of drawing build a small scene with Painted and compare the colour names that ColorsAt
 * finds at given points. The tests of the cache often replace its Paint function, which lets them
 * count paintings or hold them up with an event, and set MostBytes to 0 so that pictures are freed
 * as soon as the rules allow. Request only queues a picture and Finish waits for the queue, while
 * Step, Wait and Frame let the time pass after which unused pictures go. The helpers at the end
 * build squares, scenes whose pictures depend on the size of the window, and large pictures in
 * albums of their own.
 */
using System.Collections.Concurrent;
using Engine;
using Player;
using SkiaSharp;
using static SkiaSharp.SKColors;

namespace Brambleway.Tests;

public sealed class DrawingTests
{
    /// <summary>So much memory that no picture has to be freed.</summary>
    private const long Plenty = 1L << 40;

    /// <summary>
    /// Hides the green of SKColors, which is only (0, 128, 0). With the full value, red and green
    /// light add up to exactly yellow.
    /// </summary>
    private static readonly SKColor Green = new(0, 255, 0);

    /// <summary>A red square of 4 x 4 units with a mask of 2 x 2 units over its middle, on black.</summary>
    [Theory]
    [InlineData(MaskBehavior.None, "red red")]
    [InlineData(MaskBehavior.VisibleInside, "red black")]
    [InlineData(MaskBehavior.VisibleOutside, "black red")]
    public void A_mask_shows_a_part(MaskBehavior behavior, string middleAndEdge)
    {
        using var painted = new Painted(spriteCache =>
        [
            Square(spriteCache, Black, 9, order: -1),
            new("Group")
            {
                Components = [new SortingGroup()],
                Children =
                [
                    new("Masked") { Components = [new Picture(Painted.Square(spriteCache, Red, 4)) { MaskBehavior = behavior }] },
                    new("Mask") { Components = [new Mask(Painted.Square(spriteCache, White, 2))] },
                ],
            },
        ]);
        // The mask reaches 1 unit from the middle and the red square 2. So the first point lies
        // under both, and the second, at 1.5, only in the red square.
        Assert.Equal(middleAndEdge, painted.ColorsAt((0, 0), (1.5f, 0)));
    }

    [Fact]
    public void Closing_waits_for_the_picture_that_is_being_painted()
    {
        // Tells that the worker has begun. Without waiting for it, the cache could be closed
        // before the painting starts, and there would be nothing to wait for.
        using var painting = new ManualResetEventSlim();
        var isPainted = false;
        var spriteCache = new SpriteCache(new MemoryWindow(), cores: 1);
        spriteCache.Request(spriteCache.Get("Slow", scale =>
        {
            painting.Set();
            // The condition is never true, so this simply takes 100 milliseconds, in which a
            // Dispose that did not wait would return.
            SpinWait.SpinUntil(static () => false, 100);
            isPainted = true;
            return (SKImage.Create(new(4, 4)), default);
        }));
        painting.Wait();
        spriteCache.Dispose();
        Assert.True(isPainted);
    }

    [Fact]
    public void Light_adds_to_what_it_falls_on_and_a_silhouette_has_one_colour()
    {
        using var painted = new Painted(spriteCache =>
        [
            Square(spriteCache, Black, 9, order: -2),
            Square(spriteCache, Red, 4, order: -1),
            new("Light") { Components = [new Picture(Painted.Square(spriteCache, Green, 2)) { Look = Look.Light }] },
            new("Shape")
            {
                Position = new(-3, 3),
                Components = [new Picture(Painted.Square(spriteCache, Green, 2)) { Look = Look.SilhouetteOf(Blue) }],
            },
        ]);
        // In the middle, red (255, 0, 0) and green light (0, 255, 0) give yellow. At 1.5 the light
        // has ended, as it reaches only 1 unit, and red is left. The green square at (-3, 3) is
        // drawn as a silhouette and so comes out blue.
        Assert.Equal("yellow red blue black", painted.ColorsAt((0, 0), (1.5f, 0), (-3, 3), (3, 3)));
    }

    /// <summary>If each square faded on its own, the black ones would show through the white one.</summary>
    [Fact]
    public void A_group_fades_as_one_picture()
    {
        // Four black squares lie under a white one. Faded singly at .35, the black ones would
        // leave .65 to the fourth power, or .18, of the white ground, and the white one would
        // raise that only to .47, a grey. As one picture, the group is white on white.
        using var painted = new Painted(spriteCache =>
        [
            Square(spriteCache, White, 9, order: -1),
            new("Group")
            {
                Components = [new SortingGroup { Opacity = .35f }],
                Children = [.. Enumerable.Range(0, 5).Select(i => Square(spriteCache, i < 4 ? Black : White, 4, order: i))],
            },
        ]);
        Assert.Equal("white", painted.ColorsAt((0, 0)));
    }

    /// <summary>Sprites of one page are drawn together, unless another one lies between them.</summary>
    [Fact]
    public void What_is_in_front_covers_what_is_behind_whatever_page_it_is_on()
    {
        // The green square is in another album and lies between the red and the blue one. Drawing
        // those two together would put blue under green or red over it. The yellow square overlaps
        // none of them.
        using var painted = new Painted(spriteCache =>
        [
            Square(spriteCache, Black, 9, order: -1),
            Square(spriteCache, Red, 6, order: 0),
            new("Between") { Components = [new Picture(Painted.Square(spriteCache, Green, 4, album: "Other")) { Order = 1 }] },
            Square(spriteCache, Blue, 2, order: 2),
            new("Aside") { Position = new(4, 4), Components = [new Picture(Painted.Square(spriteCache, Yellow, 1)) { Order = 3 }] },
        ]);
        // The squares reach 1, 2, 3 and 4.5 units from the middle, so each of the first four
        // points shows a different one.
        Assert.Equal("blue green red black yellow", painted.ColorsAt((0, 0), (1.5f, 0), (2.5f, 0), (3.5f, 0), (4, 4)));
    }

    /// <summary>From (-3, 0) to (3, 0), two units wide.</summary>
    [Theory]
    [InlineData(true, "red red black")]
    [InlineData(false, "red black black")]
    public void A_line_ends_round_or_straight(bool hasRoundCaps, string expected)
    {
        using var painted = new Painted(spriteCache =>
        [
            Square(spriteCache, Black, 9, order: -1),
            new("Line") { Components = [new Line(new(-3, 0), new(3, 0)) { Width = 2, HasRoundCaps = hasRoundCaps, Tint = Red }] },
        ]);
        // The body ends at x = 3, and a round cap has a radius of 1. The first point is in the
        // body, and the second is .5 into the cap. The third is 1.13 from the end, so a round cap
        // misses it, while a square one would cover it.
        Assert.Equal(expected, painted.ColorsAt((2.9f, .9f), (3.5f, 0), (3.8f, .8f)));
    }

    /// <summary>An arch is flat at its highest point where it bends, and pointed where it does not.</summary>
    [Theory]
    [InlineData(true, "red black")]
    [InlineData(false, "black red")]
    public void A_line_bends_through_its_points(bool isCurved, string besideTheTopAndBelow)
    {
        using var painted = new Painted(spriteCache =>
        [
            Square(spriteCache, Black, 9, order: -1),
            new("Line")
            {
                Components = [new Line(new(-4, -2), new(0, 2), new(4, -2)) { Width = .3f, IsCurved = isCurved, Tint = Red }],
            },
        ]);
        // The straight line falls from (0, 2) to (4, -2) and passes through (1, 1). The point
        // above that is .39 away from it, more than half the width of .15. The curve is still near
        // its top there, so it covers the upper point and leaves the lower one free.
        Assert.Equal(besideTheTopAndBelow, painted.ColorsAt((1, 1.55f), (1, 1)));
    }

    [Fact]
    public void A_line_grows_and_is_found_by_its_bounds()
    {
        var line = new Line(new(0, 0), new(2, 0)) { Width = 1, Tint = Red };
        using var painted = new Painted(_ => [new("Line") { Components = [line] }]);
        line.SetPoint(1, new(4, 0));
        // The width grows over half a second, just the time that is waited for below. The line
        // then runs from 0 to 4, and half its width of 2 is added on each side, which gives -1 to
        // 5 and -1 to 1.
        line.WidthTo(2, seconds: .5f);
        painted.Play.Wait(seconds: .5);
        Assert.Equal(new Area(-1, -1, 5, 1), line.WorldExtent);
    }

    /// <summary>The small version is never freed, so another sprite of the same name would add a second one.</summary>
    [Fact]
    public void A_sprite_stays_in_the_cache_when_only_its_full_version_is_freed()
    {
        using var painted = new Painted(spriteCache =>
            [.. Large(spriteCache).Select(static sprite => new SceneObject("Large") { Components = [new Picture(sprite)] })]);
        var scene = painted.Play.Stage.Scenes[^1].Root;
        var spriteCache = painted.Play.Stage.SpriteCache;
        var sprites = Large(spriteCache);
        // Asks for the full versions, beside the small ones.
        Array.ForEach(sprites, sprite => spriteCache.Request(sprite));
        painted.ColorsAt((0, 0));
        // Once hidden, the sprites are no longer used, so their full versions can be freed during
        // the steps that follow.
        foreach (var shown in scene.Children)
            shown.Active = false;
        painted.Play.Step(100);
        painted.ColorsAt((0, 0));
        painted.Play.Step(600);
        // Asking again by the same names must find the entries that are already there. Had they
        // been dropped along with their full versions, new sprites would come back.
        Assert.Equal(sprites, Large(spriteCache));

        static Sprite[] Large(SpriteCache spriteCache) =>
            [.. Enumerable.Range(0, 8).Select(i => Painted.Square(spriteCache, new((byte)i, 0, 0), side: 25))];
    }

    [Fact]
    public void Pictures_of_many_sizes_share_a_page_without_touching_each_other()
    {
        const int side = 9;
        // A fixed seed gives the same sizes and colours each time the test is run, so a failure
        // can be repeated.
        var random = new Random(1);
        SKColor[] colors = [Red, Green, Blue, White];
        // The squares stand on a grid of 9 x 9 places from -4 to 4, one unit apart. They are .6 to
        // .95 wide, so they never overlap in the scene, and a wrong colour can only come from the
        // page they share.
        var squares = Enumerable.Range(0, side * side)
            .Select(i => (X: i % side - side / 2, Y: i / side - side / 2, Size: .6f + .35f * random.NextSingle(), Color: random.GetItems(colors, 1)[0]))
            .ToArray();
        using var painted = new Painted(spriteCache => [.. squares.Select(square => new SceneObject("Square")
        {
            Position = new(square.X, square.Y),
            Components = [new Picture(Painted.Square(spriteCache, square.Color, square.Size, album: "Squares"))],
        })]);

        // Four points in each square, at .3 of its size from its middle, where its edge is at .5.
        // They reveal a neighbour on the page that covers a corner.
        float[] ends = [-.3f, .3f];
        var corners = squares.SelectMany(square =>
            from x in ends from y in ends select (square.X + x * square.Size, square.Y + y * square.Size));
        var names = squares.Select(square => Painted.NameOf(square.Color));
        // The points come square by square, four for each, so each name is repeated four times in
        // the same order.
        Assert.Equal(string.Join(' ', names.SelectMany(name => Enumerable.Repeat(name, 4))), painted.ColorsAt([.. corners]));
    }

    /// <summary>On a slow machine, an animal would else wait for hundreds of pictures of the closed kitchen.</summary>
    [Fact]
    public void What_comes_into_view_is_painted_before_what_may_be_needed_later()
    {
        var workers = Environment.ProcessorCount;
        using var mayPaint = new ManualResetEventSlim();
        var painted = new ConcurrentQueue<string>();
        using var play = new ScenePlayer();
        var spriteCache = play.Stage.SpriteCache;
        // Clears the queue of whatever the new player has asked for, so that only the squares of
        // this test are recorded.
        spriteCache.Finish();
        spriteCache.Paint = (name, scale, draw) =>
        {
            // Holds the workers until everything has been requested. Otherwise the order of
            // painting would depend on how fast they are.
            mayPaint.Wait();
            painted.Enqueue(name);
            return draw(scale);
        };
        var sprites = Enumerable.Range(0, 4 * workers).Select(i => Painted.Square(spriteCache, new((byte)i, 9, 9), side: 1, album: "Later")).ToArray();
        foreach (var sprite in sprites)
            spriteCache.Request(sprite, isLater: true);

        // The last of the queue is requested again, now as needed at once. It must move forward
        // and not be queued a second time, which the two counts below check.
        spriteCache.Request(sprites[^1]);
        mayPaint.Set();
        spriteCache.Finish();

        Assert.Equal(sprites.Length, painted.Distinct().Count());
        Assert.Equal(sprites.Length, painted.Count);
        // Each worker may already hold one of the earlier pictures when the urgent request
        // arrives. The urgent one must then be among the next, so twice the number of workers is
        // the limit.
        Assert.Contains(sprites[^1].Name, painted.Take(2 * workers));
    }

    /// <summary>A yard takes as long as a hundred pieces of furniture, which would stay blurred meanwhile.</summary>
    [Fact]
    public void In_a_larger_window_small_pictures_are_painted_anew_before_large_ones_and_only_for_the_last_size()
    {
        // Declared before the player and therefore disposed after it, so that it outlives the
        // workers that wait for it.
        using var mayPaint = new ManualResetEventSlim();
        var painted = new ConcurrentQueue<(string Name, float Scale)>();
        using var play = new ScenePlayer(width: 135, height: 240);
        play.Show(new Element("Anything"));
        var spriteCache = play.Stage.SpriteCache;
        Sprite[] large = [.. Enumerable.Range(0, 2 * Environment.ProcessorCount).Select(i => Sized($"Large {i}", 1100))];
        Sprite[] small = [.. Enumerable.Range(0, 9).Select(i => Sized($"Small {i}", 100))];
        // Paints everything once for the small window, before Paint is replaced. What is recorded
        // later is thus only the painting anew.
        RequestAll();
        spriteCache.Finish();
        spriteCache.Paint = (name, scale, draw) =>
        {
            mayPaint.Wait();
            painted.Enqueue((name, scale));
            return draw(scale);
        };

        // The window grows twice while the workers are held up, so the requests for the size in
        // between are out of date before most of them could begin.
        play.Stage.View.Resize(270, 480);
        RequestAll();
        play.Stage.View.Resize(540, 960);
        RequestAll();
        mayPaint.Set();
        spriteCache.Finish();

        // The window only grows, so the greatest scale is that of its last size.
        var lastScale = painted.Max(picture => picture.Scale);
        var names = painted.Where(picture => picture.Scale == lastScale).Select(picture => picture.Name).ToList();
        Assert.Equal(large.Length + small.Length, names.Count);
        // Compares average places in the queue, not each single one, because several workers
        // finish in no fixed order.
        Assert.InRange(small.Average(sprite => names.IndexOf(sprite.Name)), 0, large.Average(sprite => names.IndexOf(sprite.Name)));
        // The other scale may appear only for pictures that a worker had already taken when the
        // window changed again, thus at most one for each processor.
        Assert.InRange(painted.Count - names.Count, 0, Environment.ProcessorCount);

        void RequestAll() => Array.ForEach([.. large, .. small], sprite => spriteCache.Request(sprite));

        // The side in pixels follows from the scale: a side of 1100 units at a scale of .5 gives
        // 550 pixels.
        Sprite Sized(string name, float side) => spriteCache.Get(name, scale =>
        {
            using var surface = SKSurface.Create(new SKImageInfo((int)(side * scale), (int)(side * scale)));
            return (surface.Snapshot(), default);
        });
    }

    [Fact]
    public void A_picture_that_waited_does_not_replace_a_finer_one()
    {
        const float between = .7f;
        using var play = new ScenePlayer();
        play.Show(new Element("Anything"));
        var spriteCache = play.Stage.SpriteCache;
        spriteCache.Finish();
        // The shape tells which version is on the page: the coarse picture is twice as wide as
        // high, the fine one is square.
        var sprite = spriteCache.Get("Square", scale =>
        {
            using var surface = SKSurface.Create(new SKImageInfo(scale < between ? 40 : 20, 20));
            return (surface.Snapshot(), default);
        });
        spriteCache.Paint = (_, scale, draw) =>
        {
            // Holds the coarse picture back until the fine one is there, so that it arrives last.
            // The limit of two minutes keeps a failure from hanging the test.
            if (scale < between)
                SpinWait.SpinUntil(() => sprite.IsPainted, TimeSpan.FromMinutes(2));
            return draw(scale);
        };

        spriteCache.Request(sprite, isLater: true);
        // The larger window raises the scale above the limit between the versions, so this request
        // asks for the square one while the coarse one still waits.
        play.Stage.View.Resize(1080, 1920);
        spriteCache.Request(sprite);
        spriteCache.Finish();

        // Had the late coarse picture replaced the fine one, the width would be twice the height.
        Assert.Equal(sprite.Extent.Height, sprite.Extent.Width, .01f);
    }

    /// <summary>The picture on the page is still that of the smaller window.</summary>
    [Fact]
    public void The_frame_of_a_panel_keeps_its_corners_while_it_is_painted_anew()
    {
        using var mayPaint = new ManualResetEventSlim(true);
        using var play = new ScenePlayer(width: 281, height: 500);
        var spriteCache = play.Stage.SpriteCache;
        spriteCache.Paint = (_, scale, draw) =>
        {
            mayPaint.Wait();
            return draw(scale);
        };
        // A red border of 40 units around a blue middle of 40. Sliced with margins of 40, only the
        // blue part and the sides may stretch, and the corners keep their size.
        var frame = spriteCache.Get("Frame", static scale =>
        {
            using var surface = SKSurface.Create(new SKImageInfo((int)(120 * scale), (int)(120 * scale)));
            surface.Canvas.Clear(Red);
            surface.Canvas.DrawRect(SKRect.Create(40 * scale, 40 * scale, 40 * scale, 40 * scale), new() { Color = Blue });
            return (surface.Snapshot(), default);
        });
        play.Show(new Image("Panel", frame) { Mode = ImageMode.Sliced, Margins = 40, Width = 800, Height = 800 });
        play.Step();
        play.Paint();

        // From here on nothing can be painted, so the photograph has to use the picture made for
        // half this size.
        mayPaint.Reset();
        play.Stage.View.Resize(562, 1000);
        play.Step();
        using var picture = play.Stage.Photograph();
        // Opened before anything is checked, because the player could otherwise be disposed while
        // a worker is still held up.
        mayPaint.Set();

        using var pixels = SKBitmap.FromImage(picture);
        // A unit is half a pixel here, so the panel reaches 200 pixels from the middle and its
        // border covers the last 20. At 185 it must be red and at 150 blue. With margins taken
        // from the old scale, the border would be only 10 pixels wide, and 185 would be blue.
        Assert.Equal((Red, Blue), (pixels.GetPixel(281 - 185, 500), pixels.GetPixel(281 - 150, 500)));
    }

    /// <summary>A blue square stands in the middle of red scenery, which becomes twice as wide.</summary>
    [Fact]
    public void Scenery_of_a_new_size_is_cut_and_not_stretched_while_it_is_painted()
    {
        using var mayPaint = new ManualResetEventSlim(true);
        using var play = new ScenePlayer(width: 562, height: 1000);
        play.Stage.SpriteCache.Paint = (_, scale, draw) =>
        {
            mayPaint.Wait();
            return draw(scale);
        };
        var scenery = new Drawing("Scenery", 400, 400, static (pen, box) =>
        {
            pen.Rect(box.Left, box.Top, box.Width, box.Height, 0, Red);
            pen.Rect(box.MidX - 50, box.MidY - 50, 100, 100, 0, Blue);
        })
        {
            IsScenery = true,
        };
        play.Show(scenery);
        play.Step();
        play.Paint();

        mayPaint.Reset();
        // The drawing needs a picture of 800 x 400 units now, but only the one of 400 x 400 is
        // there. It is enlarged twofold in both directions to fill the width, and what stands out
        // above and below is cut off.
        scenery.Width = 800;
        play.Step(2);
        using var picture = play.Stage.Photograph();
        mayPaint.Set();

        // In pixels, the square is now 100 wide and high, and nothing reaches over the edge, 100 above the middle.
        using var pixels = SKBitmap.FromImage(picture);
        // The blue square reaches 50 pixels from the middle in both directions, so 40 is inside
        // and 60 outside. Had it been stretched only sideways, the point 40 below the middle would
        // be red.
        var colors = new[] { (281 + 40, 500), (281 + 60, 500), (281, 500 + 40), (281, 500 + 60) }.Select(at => pixels.GetPixel(at.Item1, at.Item2));
        Assert.Equal([Blue, Red, Blue, Red], colors);
        Assert.NotEqual(Red, pixels.GetPixel(281, 500 + 110));
    }

    /// <summary>A blue square stands in the middle of red scenery, which becomes twice as wide. Here it always has the same size.</summary>
    [Fact]
    public void Scenery_of_a_fixed_size_keeps_it_and_only_its_edges_are_stretched_while_it_is_painted()
    {
        using var mayPaint = new ManualResetEventSlim(true);
        using var play = new ScenePlayer(width: 562, height: 1000);
        play.Stage.SpriteCache.Paint = (_, scale, draw) =>
        {
            mayPaint.Wait();
            return draw(scale);
        };
        var scenery = new Drawing("Scenery", 400, 400, static (pen, box) =>
        {
            pen.Rect(box.Left, box.Top, box.Width, box.Height, 0, Red);
            pen.Rect(box.MidX - 50, box.MidY - 50, 100, 100, 0, Blue);
        })
        {
            StretchesEdges = true,
        };
        play.Show(scenery);
        play.Step();
        play.Paint();

        mayPaint.Reset();
        // Unlike scenery that is enlarged and cut, this picture keeps its scale, and only its
        // outer edges are drawn out to fill the new width.
        scenery.Width = 800;
        play.Step(2);
        using var picture = play.Stage.Photograph();
        mayPaint.Set();

        // In pixels, the square is still 50 wide and high, and the red reaches over the whole width of 400.
        using var pixels = SKBitmap.FromImage(picture);
        // The blue square reaches 25 pixels from the middle, so 20 is inside and 30 outside. The
        // points at 190 lie in the stretched edges, just within the 200 pixels on each side.
        var colors = new[] { (281 + 20, 500), (281 + 30, 500), (281, 500 + 20), (281 - 190, 500), (281 + 190, 500 + 90) }
            .Select(at => pixels.GetPixel(at.Item1, at.Item2));
        Assert.Equal([Blue, Red, Blue, Red, Red], colors);
        Assert.NotEqual(Red, pixels.GetPixel(281, 500 + 110));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_speech_bubble_that_comes_back_with_other_words_is_not_stretched_to_their_length(bool isGuide)
    {
        using var mayPaint = new ManualResetEventSlim(true);
        using var play = new ScenePlayer(width: 562, height: 1000);
        play.Stage.SpriteCache.Paint = (_, scale, draw) =>
        {
            mayPaint.Wait();
            return draw(scale);
        };
        var words = new Element("Words") { Width = 300, Height = 200 };
        Board bubble = isGuide ? new GuideBubble("Bubble") { Children = [words] } : new Balloon { Children = [words] };
        play.Show(bubble);
        play.Step();
        play.Paint();
        // The colour of the bubble itself, taken from the first picture. The one without a bubble
        // follows below, and the two serve as measures for the later photographs.
        var paper = Middle();

        bubble.Active = false;
        play.Step();
        var ground = Middle();
        // The bubble comes back wider, for words of 700 units and not 300, at a time when no new
        // picture can be made.
        mayPaint.Reset();
        words.Width = 700;
        bubble.Active = true;
        play.Step(2);
        var first = Middle();
        mayPaint.Set();
        play.Paint();

        // If both colours were the same, the next check would prove nothing.
        Assert.NotEqual(ground, paper);
        // While its picture is missing, the bubble is not shown at all. A stretched old one would
        // show the colour of the paper. Once painted, it appears.
        Assert.Equal((ground, paper), (first, Middle()));

        // Reads the pixel in the middle of the window, which the bubble covers when it is shown.
        SKColor Middle()
        {
            using var picture = play.Stage.Photograph();
            using var pixels = SKBitmap.FromImage(picture);
            return pixels.GetPixel(281, 500);
        }
    }

    /// <summary>If the atlas has no room for pictures that are painted ahead, they are only packed.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_painted_ahead_is_shown_in_a_window_of_another_size_until_it_is_painted_anew(bool hasRoom)
    {
        var paintedHeights = new ConcurrentBag<float>();
        using var mayPaint = new ManualResetEventSlim(true);
        using var play = new ScenePlayer(width: 281, height: 500);
        var spriteCache = play.Stage.SpriteCache;
        spriteCache.Paint = static (_, scale, draw) => draw(scale);
        // Leaves the atlas no room, so what is painted ahead can only be kept in packed form and
        // has to be unpacked when it is shown.
        if (!hasRoom)
            spriteCache.MostBytes = 0;
        // The gate is in the drawing itself, and the height is noted only behind it, so a painting
        // that is held up leaves no trace in paintedHeights.
        var page = new Drawing("Page painted ahead", (pen, box) =>
        {
            mayPaint.Wait();
            paintedHeights.Add(box.Height);
            pen.Rect(box.Left, box.Top, box.Width, box.Height, 0, Red);
        })
        {
            Active = false,
        };
        var screen = play.Show(page);
        play.Step(60);
        // The page is not active, so only this call has it painted. The frame drawn next, onto a
        // canvas that keeps nothing, lets the work begin.
        screen.Get<Canvas>().Prewarm(page);
        using var nowhere = new SKNoDrawCanvas(281, 500);
        play.Stage.Draw(nowhere);
        Assert.True(SpinWait.SpinUntil(() => !spriteCache.IsPackingAhead, TimeSpan.FromSeconds(20)));
        spriteCache.Finish();

        mayPaint.Reset();
        // The new window has another shape as well as another size, so the page gets another
        // height, by which the new painting is recognised at the end.
        play.Stage.View.Resize(700, 1000);
        page.Active = true;
        // Painting is held up, so red in the middle can only come from the picture that was made
        // ahead.
        var isShown = DrawUntil(static pixels => pixels.GetPixel(350, 500) == Red);
        mayPaint.Set();
        Assert.True(isShown);
        Assert.True(DrawUntil(_ => paintedHeights.Any(height => MathF.Abs(height - page.Height) < 1)));

        // The condition does the work: each try steps the scene by a frame, draws it and looks at
        // the result. So the scene moves on while the test waits, for at most 20 seconds.
        bool DrawUntil(Func<SKBitmap, bool> isDone) => SpinWait.SpinUntil(
            () =>
            {
                play.Step();
                using var picture = play.Stage.Photograph();
                using var pixels = SKBitmap.FromImage(picture);
                return isDone(pixels);
            },
            TimeSpan.FromSeconds(20));
    }

    /// <summary>A tutorial's light has the shape of what is seen, not of what a frame hides.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_frame_cuts_its_content_and_its_silhouette(bool isSilhouette)
    {
        using var play = new ScenePlayer(width: 562, height: 1000);
        var content = new Drawing("Content", 400, 400, static (pen, box) => pen.Rect(box.Left, box.Top, box.Width, box.Height, 0, Red));
        // The frame is half as wide and high as its content, so most of the red square lies
        // outside it and has to be cut off.
        var frame = new Layers("Frame") { Width = 200, Height = 200, Clips = true, Children = [content] };
        play.Show([frame, .. isSilhouette ? [new SilhouetteOf(content)] : Array.Empty<Element>()]);
        play.Step();
        play.Paint();

        using var picture = play.Stage.Photograph();
        using var pixels = SKBitmap.FromImage(picture);
        Assert.Equal(isSilhouette ? Blue : Red, pixels.GetPixel(281, 500));
        // In pixels, the frame reaches 50 from the middle and the content 100. The point at 90
        // lies in the content but outside the frame, so it must look like the one at 150, where
        // there is nothing.
        Assert.Equal(pixels.GetPixel(281 + 150, 500 + 150), pixels.GetPixel(281 + 90, 500 + 90));
    }

    /// <summary>Some pictures are always out of sight after a change, such as an animal's last pose.</summary>
    [Fact]
    public void A_window_that_changes_its_size_again_and_again_takes_no_more_memory_each_time()
    {
        const int passing = 6;
        // Each round ends at 1200, whatever came before, so the bytes measured after the rounds
        // can be compared.
        int[] heights = [960, 1060, 1160, 1300, 1500, 1800, 1200];
        var window = new MemoryWindow();
        using var play = new ScenePlayer(window);
        var spriteCache = play.Stage.SpriteCache;
        spriteCache.MostBytes = 0;
        var things = Enumerable.Range(0, 20 + passing).Select(i => Square(spriteCache, new((byte)i, 9, 9), side: 1.8f, order: i)).ToList();
        ShowInSizeOfWindow(play, things);
        var bytes = new List<long>();
        for (var round = 0; round < passing; round++)
        {
            // Shows another one of the first six squares in each round. The one from the round
            // before is then out of sight and leaves pictures of old sizes behind.
            foreach (var (i, thing) in things[..passing].Index())
                thing.Active = i == round;
            foreach (var height in heights)
            {
                play.Stage.View.Resize(height, height);
                play.Paint();
            }
            // Unused pictures are freed only after some time, so the memory is measured after 12
            // seconds, with a painting in between.
            play.Wait(seconds: 11);
            play.Paint();
            play.Wait(seconds: 1);
            bytes.Add(window.TextureBytes);
        }

        // On a busy machine, a picture that was painted late is freed late.
        for (var i = 0; i < 12 && window.TextureBytes > bytes[1]; i++)
        {
            play.Wait(seconds: 1);
            play.Paint();
        }
        // Measured against the second round, as the first one starts from a scene that has not yet
        // been through these sizes.
        Assert.InRange(window.TextureBytes, 0, bytes[1]);
    }

    [Fact]
    public void What_is_in_view_stays_visible_in_a_window_of_another_size_however_long_it_takes_to_paint()
    {
        using var mayPaint = new ManualResetEventSlim(true);
        using var play = new ScenePlayer();
        var spriteCache = play.Stage.SpriteCache;
        spriteCache.MostBytes = 0;
        spriteCache.Paint = (_, scale, draw) =>
        {
            mayPaint.Wait();
            return draw(scale);
        };
        // The second square is in an album of its own, so that it can be freed without regard to
        // the one in view.
        var (shown, hidden) = (Painted.Square(spriteCache, Red, 1), Painted.Square(spriteCache, Blue, 1, album: "Hidden"));
        ShowInSizeOfWindow(play, [new("Shown") { Components = [new Picture(shown)] }, new("Hidden") { Components = [new Picture(hidden)] }]);
        play.Paint();

        mayPaint.Reset();
        play.Find("Hidden").Active = false;
        play.Stage.View.Resize(1800, 1800);
        // Takes the drawing calls without making pixels, which keeps 700 frames cheap.
        using var nowhere = new SKNoDrawCanvas(1800, 1800);
        for (var i = 0; i < 700; i++)
            play.Stage.Frame(nowhere);
        mayPaint.Set();
        // The visible square keeps its old picture while the new one is held up. The hidden one
        // was given up, although both were painted at the same time.
        Assert.Equal((true, false), (shown.IsPainted, hidden.IsPainted));
    }

    /// <summary>Otherwise the lawn would be bare when a dialog closes that was open for long.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_the_world_showed_last_stays_painted_while_it_is_hidden(bool isRequestedMeanwhile)
    {
        // Set while the scene is being built, inside the constructor of Painted, so it has its
        // value before it is used below.
        Sprite tile = null!;
        using var painted = new Painted(spriteCache =>
            [new("Tile") { Components = [new Picture(tile = Painted.Square(spriteCache, Red, 4, album: "Tiles"))] }]);
        var scene = painted.Play.Stage.Scenes[^1].Root;
        var spriteCache = painted.Play.Stage.SpriteCache;
        spriteCache.MostBytes = 0;
        painted.ColorsAt((0, 0));
        // Without its camera the world is not drawn, as behind a dialog that covers it. The tile
        // is then unused, but it is still part of what the world showed last.
        scene.Get<Camera>().On = false;
        painted.Play.Step(5);
        // A request during that time must not turn the tile into an ordinary picture that is freed
        // when the request grows old.
        if (isRequestedMeanwhile)
            spriteCache.Request(tile);
        painted.Play.Step(700);
        Assert.True(tile.IsPainted);

        scene.Get<Camera>().On = true;
        // Now the world is drawn again without the tile, so it no longer belongs to the last view
        // and can be freed within 60 steps.
        scene.Children[0].Active = false;
        painted.ColorsAt((0, 0));
        painted.Play.Step(60);
        Assert.False(tile.IsPainted);
    }

    /// <summary>The next season needs the memory while it is painted.</summary>
    [Fact]
    public void Pictures_that_moved_out_of_sight_are_freed_at_once_only_when_their_season_has_gone()
    {
        using var painted = new Painted(_ => []);
        var spriteCache = painted.Play.Stage.SpriteCache;
        spriteCache.MostBytes = 0;
        var land = PaintLand(painted);
        // The land was requested but is not in the scene. With no memory to spare it still stays
        // for these 120 steps, as its season lasts.
        painted.Play.Step(120);
        Assert.True(land.IsPainted);

        spriteCache.LeaveSeason();
        painted.Play.Step(60);
        // Leaving the season is not enough. The world must first be drawn again, which shows that
        // the land is no longer in sight, and that happens only below.
        Assert.True(land.IsPainted);

        painted.ColorsAt((0, 0));
        painted.Play.Step(60);
        Assert.False(land.IsPainted);
    }

    [Fact]
    public void Pictures_of_a_place_make_room_for_the_next_one_even_if_they_are_painted_after_the_player_has_left()
    {
        using var painted = new Painted(_ => []);
        using var hasLeft = new ManualResetEventSlim();
        var spriteCache = painted.Play.Stage.SpriteCache;
        spriteCache.MostBytes = 0;
        var land = PaintLand(painted);
        painted.ColorsAt((0, 0));
        // The painting waits for hasLeft, so this picture is finished only after the player has
        // gone. The land, by contrast, is there already and is freed by LeavePlace itself.
        var late = RequestLand(painted, "Late", hasLeft.Wait);
        spriteCache.LeavePlace();
        Assert.False(land.IsPainted);

        // A frame passes after the place was left and before the late picture is finished, so it
        // arrives when the clearing is already over.
        painted.Play.Step();
        hasLeft.Set();
        spriteCache.Finish();
        // The late picture does arrive and is not thrown away. It goes only after the world was
        // drawn without it.
        Assert.True(late.IsPainted);
        painted.ColorsAt((0, 0));
        painted.Play.Step(60);
        Assert.False(late.IsPainted);
    }

    [Fact]
    public void The_home_is_still_painted_when_the_player_returns_from_another_place()
    {
        using var painted = new Painted(_ => []);
        var spriteCache = painted.Play.Stage.SpriteCache;
        // With so much memory, leaving the home frees nothing, so both places are painted when the
        // limit falls to 0.
        spriteCache.MostBytes = Plenty;
        var home = PaintLand(painted);
        spriteCache.LeavePlace();
        painted.Play.Step(100);
        var place = RequestLand(painted, "Place", static () => { });
        spriteCache.Finish();
        painted.ColorsAt((0, 0));

        spriteCache.MostBytes = 0;
        spriteCache.LeavePlace();
        // Even with no memory to spare, the second leaving frees only the place the player comes
        // from and spares the home.
        Assert.Equal((true, false), (home.IsPainted, place.IsPainted));
    }

    /// <summary>Otherwise clouds would cover the home after a visit to the shop of another place.</summary>
    [Fact]
    public void Pictures_of_a_closed_window_are_freed_before_what_the_last_place_shows_from_afar()
    {
        using var painted = new Painted(_ => []);
        var spriteCache = painted.Play.Stage.SpriteCache;
        spriteCache.MostBytes = Plenty;

        // Both take some 35 MB.
        var window = spriteCache.Get("Window", static _ => (SKImage.Create(new(3000, 3000)), default));
        var home = Enumerable.Range(0, 40)
            .Select(i => spriteCache.Get($"{i}", static _ => (SKImage.Create(new(360, 360)), default), layer: Layer.World, storage: new() { Album = "Home" }))
            .ToArray();
        Array.ForEach([window, .. home], sprite => spriteCache.Request(sprite));
        spriteCache.Finish();
        spriteCache.LeavePlace();
        painted.Play.Step(160);
        painted.ColorsAt((0, 0));

        // The information about the heap is that of the last collection, so one is made just
        // before it is read.
        GC.Collect();
        // The present size of the heap is added, so that some 25 MB remain for the pictures. That
        // is too little for the window and the home together, so one of them has to go.
        spriteCache.MostBytes = GC.GetGCMemoryInfo(GCKind.Any).HeapSizeBytes + (25 << 20);
        painted.Play.Step(60);
        Assert.False(window.IsPainted);
        Assert.All(home, sprite => Assert.True(sprite.IsPainted));
    }

    /// <summary>The land in snow takes 80 MB, which nobody needs after the snow has melted.</summary>
    [Fact]
    public void Large_pictures_of_a_set_stay_painted_as_long_as_they_are_requested()
    {
        using var painted = new Painted(_ => []);
        var spriteCache = painted.Play.Stage.SpriteCache;
        spriteCache.MostBytes = 0;
        var (summer, winter) = (Paint("Summer", set: ""), Paint("Winter", set: "Winter"));
        // The winter is requested in each of 700 frames and has to stay. Later, the same number of
        // frames without a request is enough to free it.
        for (var i = 0; i < 700; i++)
        {
            spriteCache.Request(winter);
            painted.Play.Step();
        }
        Assert.True(summer.IsPainted);
        Assert.True(winter.IsPainted);
        painted.Play.Step(700);
        // Nobody has asked for the summer since it was painted, so only its membership in another
        // set explains why it is still there.
        Assert.True(summer.IsPainted);
        Assert.False(winter.IsPainted);

        Sprite Paint(string name, string set)
        {
            var large = new SKImageInfo(1100, 1100);
            var sprite = spriteCache.Get(name, _ => (SKImage.Create(large), default), layer: Layer.World, storage: new() { Set = set });
            spriteCache.Request(sprite);
            spriteCache.Finish();
            return sprite;
        }
    }

    [Fact]
    public void A_button_that_is_always_shown_does_not_keep_the_pictures_of_closed_windows()
    {
        using var painted = new Painted(_ => []);
        var spriteCache = painted.Play.Stage.SpriteCache;
        spriteCache.MostBytes = 0;
        var icon = new SKImageInfo(100, 100);
        var sprites = Enumerable.Range(0, 20).Select(i => spriteCache.Get($"{i}", _ => (SKImage.Create(icon), default))).ToArray();
        Array.ForEach(sprites, sprite => spriteCache.Request(sprite));
        spriteCache.Finish();
        for (var i = 0; i < 1400; i++)
        {
            spriteCache.Request(sprites[0]);
            // Checked in each frame and not just at the end, as the button must not vanish even
            // for a moment while the others are freed.
            Assert.True(sprites[0].IsPainted);
            spriteCache.Finish();
            painted.Play.Step();
        }
        // The other 19 were requested only once, at the start, and must have gone, although the
        // first one was painted along with them.
        Assert.Equal([sprites[0]], sprites.Where(static sprite => sprite.IsPainted));
    }

    /// <summary>A yard takes half a second to paint, and ten milliseconds to read.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_picture_that_was_freed_is_painted_again_only_if_it_could_not_be_written_to_the_disk(bool hasDisk)
    {
        var paintings = 0;
        using var painted = new Painted(spriteCache =>
        {
            // The second folder is meant not to exist, so writing fails there. It is set while the
            // scene is being built, before the sprite is requested, so it holds from the first
            // writing on.
            TemporaryFile.Folder = hasDisk ? Path.GetTempPath() : Path.Combine(Path.GetTempPath(), "Missing");
            return [new("Shown") { Components = [new Picture(spriteCache.Get("Red", Paint, layer: Layer.World))] }];
        });
        var spriteCache = painted.Play.Stage.SpriteCache;
        spriteCache.MostBytes = 0;
        // The square reaches 2 units from its middle. The points at 1.9 and 2.1 show whether it
        // comes back with the same size and in the same place.
        var before = painted.ColorsAt(new(0, 0), new(1.9f, 1.9f), new(2.1f, 0));
        var (shown, first) = (painted.Play.Find("Shown"), paintings);
        shown.Active = false;
        using var nowhere = new SKNoDrawCanvas(100, 100);
        // Lets the picture, now hidden, grow old enough to be freed. The check after the loop
        // makes sure that it really has to be fetched again.
        for (var i = 0; i < 700; i++)
            painted.Play.Stage.Frame(nowhere);
        Assert.False(shown.Get<Picture>().Sprite!.IsPainted);

        shown.Active = true;
        painted.Play.Step();
        painted.Play.Paint();
        Assert.Equal(before, painted.ColorsAt(new(0, 0), new(1.9f, 1.9f), new(2.1f, 0)));
        // With a disk, the picture is read back and the number of paintings stays the same.
        // Without one, exactly one painting is added.
        Assert.Equal(hasDisk ? first : first + 1, paintings);

        (SKImage Image, SKPoint Pivot) Paint(float scale)
        {
            Interlocked.Increment(ref paintings);
            var side = (int)(4 * scale);
            using var surface = SKSurface.Create(new SKImageInfo(side, side));
            surface.Canvas.Clear(Red);
            return (surface.Snapshot(), new(side / 2f, side / 2f));
        }
    }

    /// <summary>When the season changes, that is half of the work.</summary>
    [Fact]
    public void A_large_picture_is_painted_once_for_its_two_copies()
    {
        using var painted = new Painted(_ => []);
        var spriteCache = painted.Play.Stage.SpriteCache;
        var paintings = 0;
        var sprite = spriteCache.Get("Large", Paint, layer: Layer.World, storage: new() { HasQuarter = true });
        // Asks for the copy for near views first. When that is finished, the ordinary one must be
        // there too, so the next request starts no work and the cache is not busy.
        spriteCache.RequestNear(sprite);
        spriteCache.Finish();
        spriteCache.Request(sprite);
        Assert.Equal((false, true, 1), (spriteCache.IsBusy, sprite.IsPainted, paintings));

        (SKImage Image, SKPoint Pivot) Paint(float scale)
        {
            Interlocked.Increment(ref paintings);
            return (SKImage.Create(new SKImageInfo(900, 900)), default);
        }
    }

    /// <summary>Each takes ten times its memory meanwhile.</summary>
    [Fact]
    public void Large_pictures_of_the_world_are_painted_two_at_once_and_small_ones_beside_them()
    {
        using var spriteCache = new SpriteCache(new MemoryWindow(), cores: 5);
        using var isSmallPainted = new ManualResetEventSlim();
        using var areTwoBegun = new ManualResetEventSlim();
        var atOnce = new ConcurrentBag<int>();
        var (now, isHeldUp) = (0, false);
        // Nine large pictures are requested before the small one. If they took all the workers,
        // the small one would have to wait for them.
        for (var i = 0; i < 9; i++)
            Request($"Large {i}", PaintLarge, expected: new(-1000, -1000, 1000, 1000));
        Request("Small", PaintSmall, expected: null);
        spriteCache.Finish();
        // Read only after Finish, when no painting is left that could still change it.
        Assert.False(isHeldUp);
        Assert.Equal(2, atOnce.Max());

        void Request(string name, DrawPicture draw, Area? expected) =>
            spriteCache.Request(spriteCache.Get(name, draw, layer: Layer.World, expected: expected));

        (SKImage Image, SKPoint Pivot) PaintLarge(float scale)
        {
            var begun = Interlocked.Increment(ref now);
            atOnce.Add(begun);
            // The second painting that runs beside another one shows that two are allowed. Were
            // only one allowed, this event would never be set here, and the wait below would run
            // out.
            if (begun == 2)
                areTwoBegun.Set();
            // Each large picture stays in work until the small one is painted and a second large
            // one has begun. Both can only happen if other workers are free for them.
            if (!isSmallPainted.Wait(TimeSpan.FromSeconds(20)) || !areTwoBegun.Wait(TimeSpan.FromSeconds(20)))
            {
                isHeldUp = true;
                // Opens both gates after a failure, so that the other large pictures do not each
                // wait 20 seconds as well.
                isSmallPainted.Set();
                areTwoBegun.Set();
            }
            Interlocked.Decrement(ref now);
            // Only the image is wanted here. By now the event for the small picture has been set,
            // so setting it again changes nothing.
            return PaintSmall(scale);
        }

        (SKImage Image, SKPoint Pivot) PaintSmall(float scale)
        {
            isSmallPainted.Set();
            return (SKImage.Create(new(9, 9)), default);
        }
    }

    [Fact]
    public void A_drawing_failure_is_reported_once_and_hides_nothing_else()
    {
        using var painted = new Painted(spriteCache =>
        [
            Square(spriteCache, Red, 9, order: -1),
            new("Broken") { Components = [new Broken()] },
            new("Blue") { Position = new(3, 0), Components = [new Picture(Painted.Square(spriteCache, Blue, 2)) { Order = 1 }] },
        ]);
        // The failure surfaces only once, with the path of the object in its message. The same
        // scene then draws without an exception.
        var error = Assert.Throws<AggregateException>(() => painted.ColorsAt((0, 0)));
        Assert.Contains("Scene/Broken", error.Message);
        Assert.Equal("red blue", painted.ColorsAt((0, 0), (3, 0)));
    }

    [Fact]
    public void A_photograph_shows_a_part_of_the_park_without_the_interface()
    {
        using var painted = new Painted(spriteCache =>
        [
            Square(spriteCache, Red, 9, order: 0),
            new("Curtain")
            {
                Layer = Layer.Interface,
                Components = [new Camera(Layer.Interface) { Size = 9, Order = 3000 }],
                Children = [Square(spriteCache, Blue, 9, order: 0)],
            },
        ]);
        Assert.Equal("blue", painted.ColorsAt((0, 0)));

        using var photograph = painted.Play.Stage.Photograph(SKRectI.Create(40, 80, 20, 10), Layer.World);
        using var pixels = SKBitmap.FromImage(photograph);
        // The photograph has the size of the rectangle that was asked for, 20 x 10 pixels, and its
        // middle is red, so the curtain is not in it.
        Assert.Equal((20, 10, Red), (pixels.Width, pixels.Height, pixels.GetPixel(10, 5)));
    }

    [Fact]
    public void A_camera_that_is_still_shows_what_it_saw_last()
    {
        using var painted = new Painted(spriteCache => [Square(spriteCache, Black, 9, order: -1), Square(spriteCache, Red, 4, order: 0)]);
        var scene = painted.Play.Stage.Scenes[^1].Root;
        // Set before the first comparison, so the camera must still draw once, as it has no
        // picture yet that it could repeat.
        scene.Get<Camera>().IsStill = true;
        Assert.Equal("red black", painted.ColorsAt((0, 0), (3, 0)));
        // The red square moves to the second point. The still camera must go on showing it in the
        // old place until IsStill is taken back.
        scene.Children[1].Position = new(3, 0);
        painted.Play.Step();
        Assert.Equal("red black", painted.ColorsAt((0, 0), (3, 0)));
        scene.Get<Camera>().IsStill = false;
        Assert.Equal("black red", painted.ColorsAt((0, 0), (3, 0)));
    }

    /// <summary>The light of the tutorials takes layers of that size.</summary>
    [Fact]
    public void A_recording_encloses_just_the_sprites_in_it()
    {
        Recorder recorder = null!;
        using var painted = new Painted(spriteCache =>
            [new("Recorded") { Position = new(3, 0), Components = [recorder = new(Painted.Square(spriteCache, Red, 2))] }]);
        // Only the drawing matters, as it runs the recorder, so the photograph itself is thrown
        // away.
        painted.Play.Photograph().Dispose();
        // A unit is 10 pixels in this view, so the sprite of 2 x 2 units must give bounds of 20 x
        // 20 and not those of the whole canvas.
        Assert.Equal((20, 20), (MathF.Round(recorder.Bounds.Width), MathF.Round(recorder.Bounds.Height)));
    }

    /// <summary>
    /// Draws its sprite three times into a recording and keeps only the bounds of that. Three
    /// copies at the same place must not make them larger than one.
    /// </summary>
    private sealed class Recorder(Sprite sprite) : Renderer
    {
        public SKRect Bounds { get; private set; }

        public override Area Extent => sprite.Extent;

        protected override void Draw(Painter painter)
        {
            painter.BeginRecording();
            for (var i = 0; i < 3; i++)
                painter.Draw(sprite, White);
            using var recording = painter.EndRecording();
            Bounds = recording.CullRect;
        }
    }

    /// <summary>
    /// Fails in the worst state: the canvas is saved but not restored, and an empty clip hides
    /// whatever is drawn next. The blue square of the test appears only if the painter undoes both.
    /// </summary>
    private sealed class Broken : Renderer
    {
        public override Area Extent => new(-1, -1, 1, 1);

        protected override void Draw(Painter painter)
        {
            painter.Canvas.Save();
            painter.Canvas.ClipRect(SKRect.Empty);
            throw new InvalidOperationException("broken");
        }
    }

    /// <summary>So many large pictures that their shared page becomes higher many times.</summary>
    [Fact]
    public void Pictures_stay_whole_while_their_page_grows()
    {
        const int Side = 4;
        using var painted = new Painted(spriteCache =>
        {
            var sprites = Enumerable.Range(0, 60).Select(i => Painted.Square(spriteCache, ColorOf(i), Side, album: "Growing")).ToArray();
            // Waiting after each picture makes the page grow step by step. Requested all together,
            // the pictures could be placed on a page that is large from the start.
            foreach (var sprite in sprites)
            {
                spriteCache.Request(sprite);
                spriteCache.Finish();
            }
            // The first, the middle and the last picture, so that one has been through nearly all
            // the growth, one through half of it and one through none.
            return [Show(sprites[0], left: -4), Show(sprites[30], left: -1), Show(sprites[59], left: 2)];
        });
        // The squares are 4 wide and begin at -4, -1 and 2, so these points are their middles.
        // They overlap by 1 unit, but the points lie clear of that.
        Assert.Equal("red green blue", painted.ColorsAt((-2, 0), (1, 0), (4, 0)));

        // Only the three squares that are shown get clear colours. The others differ in their red
        // part, so each counts as a picture of its own.
        static SKColor ColorOf(int number) => number switch { 0 => Red, 30 => Green, 59 => Blue, _ => new((byte)number, 9, 9) };

        static SceneObject Show(Sprite sprite, int left) => new("Large")
        {
            Position = new(left + Side / 2f, 0),
            Components = [new Picture(sprite) { Order = left }],
        };
    }

    /// <summary>Full-size pictures take four times the memory.</summary>
    [Fact]
    public void Zooming_in_brings_full_size_pictures_only_of_what_is_in_sight_in_the_end()
    {
        using var play = new ScenePlayer();
        var spriteCache = play.Stage.SpriteCache;
        var painted = new ConcurrentBag<string>();
        spriteCache.Paint = (name, scale, draw) =>
        {
            painted.Add(name);
            return draw(scale);
        };
        // One square is in the middle and stays in sight. The other one is 4 units away and leaves
        // the view as the camera comes closer.
        var (near, beside) = (Painted.Square(spriteCache, Red, side: 1), Painted.Square(spriteCache, Blue, side: 1));
        ShowInSizeOfWindow(play, [new("Near") { Components = [new Picture(near)] }, new("Beside") { Position = new(0, 4), Components = [new Picture(beside)] }]);
        play.Paint();
        var camera = play.Stage.Scenes[^1].Root.Get<Camera>();
        // Ten steps of .25 lead from 5 to 2.5, each with a painting. Full pictures requested on
        // the way would therefore show up in the record.
        for (; camera.Size > camera.Closest; camera.Size -= .25f)
            play.Paint();
        play.Paint();
        play.Paint();
        // Names that end in " small" are those of the small versions. What is left are the full
        // pictures, and there may be one only for the square still in sight.
        Assert.Equal([near.Name], painted.Where(static name => !name.EndsWith(" small", StringComparison.Ordinal)).Distinct());
    }

    /// <summary>Through a camera for which pictures are painted anew when the window changes its size.</summary>
    private static void ShowInSizeOfWindow(ScenePlayer play, IEnumerable<SceneObject> things)
    {
        // Closest is half of Size, so the camera can come twice as near, which the test of zooming
        // uses. The step at the end lets the scene settle before pictures are asked for.
        play.Stage.Show(new Container(play.Application), new("Scene")
        {
            Components = [new Camera(Layer.World) { Size = 5, Closest = 2.5f, Order = 2000 }],
            Children = [.. things],
        });
        play.Step();
    }

    /// <summary>A picture so large that it gets a page of its own.</summary>
    private static Sprite PaintLand(Painted painted)
    {
        var sprite = RequestLand(painted, "Land", static () => { });
        painted.Play.Stage.SpriteCache.Finish();
        return sprite;
    }

    /// <summary>
    /// Only queues the picture, so the caller has to call Finish. The name serves as the album too,
    /// which keeps each land apart from the others. The action runs on a thread of the cache before
    /// the image is made, so one that waits delays the picture.
    /// </summary>
    private static Sprite RequestLand(Painted painted, string name, Action draw)
    {
        var spriteCache = painted.Play.Stage.SpriteCache;
        var sprite = spriteCache.Get(name, Draw, layer: Layer.World, storage: new() { Album = name });
        spriteCache.Request(sprite);
        return sprite;

        (SKImage Image, SKPoint Pivot) Draw(float scale)
        {
            draw();
            return (SKImage.Create(new(700, 700)), default);
        }
    }

    /// <summary>
    /// The object stands at the origin unless it is moved, and the square reaches half its side
    /// from there. Order decides what covers what, with higher numbers in front.
    /// </summary>
    private static SceneObject Square(SpriteCache spriteCache, SKColor color, float side, int order) => new("Square")
    {
        Components = [new Picture(Painted.Square(spriteCache, color, side)) { Order = order }],
    };

    /// <summary>
    /// Draws the shape of another element in blue over its place, through the camera of its own
    /// canvas. It therefore has to stand on a canvas that has a camera.
    /// </summary>
    private sealed class SilhouetteOf(Element shown) : Element("Silhouette")
    {
        protected override void Draw(Painter painter)
        {
            var canvas = Canvas.Over(this)!;
            canvas.DrawShape(shown, canvas.Camera!, Blue, painter);
        }
    }
}
