/*
 * Plays the park in windows of many shapes and checks what can be clicked, where animals stand and
 * which parts of a painting are shown. The constructor sets the game state, level and weather
 * before it opens the park, and a test then travels, resizes, waits and paints before it asserts.
 * xUnit creates a new instance for each test, so play is not shared between them and Dispose ends
 * it. The tests about slow painting replace SpriteCache.Paint with a function that blocks on an
 * event; they must set that event before they expect the sides.
 */
using Engine;
using Player;

namespace Brambleway.Tests;

/// <summary>The wild places in landscape windows.</summary>
public sealed class WidePlaceTests : IDisposable
{
    private readonly ScenePlayer play = new(width: 1600, height: 900);

    public WidePlaceTests()
    {
        // State, level and weather are set before OpenPark, so that the park opens with them
        // already in place.
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        GameStates.SetLevel(play.Application, 11);
        play.SetWeather(isSnowing: false);
        play.OpenPark();
    }

    private MainCamera Camera => play.Get<MainCamera>();

    [Fact]
    public void Nothing_takes_the_click_on_an_animal_or_a_gift()
    {
        // Offsets from an animal's position: the click is tried at half of height, 43 up, while 34
        // to the left, 34 to the right and 86 up must only be free of the interface. Boxes use 25
        // to either side.
        const float reach = 34, height = 86, boxReach = 25;
        (int Width, int Height)[] shapes = [(540, 1170), (720, 1280), (1200, 900), (1440, 900), (1600, 900), (1730, 900), (2100, 900)];
        play.Application.Get<TipJar.TipCoinPersistence>().Value = 100;
        var boxes = play.Stage.Scenes[^1].Root.GetBelow<RandomBoxSpawner>(alsoInactive: true).ToList();
        // Spawn comes before Find, which takes the RandomBox object of each spawner. The same
        // hampers are then moved from place to place instead of being spawned again.
        boxes.ForEach(box => box.Spawn());
        var hampers = boxes.ConvertAll(box => box.Object.Find("RandomBox"));
        // Failures are collected, not asserted at once, so that one run lists the covered points
        // of all places and window shapes.
        var covered = new List<string>();
        foreach (var row in WildlifeAreaCatalog.Rows.Where(row => row.Slots.Count > 0))
        {
            var zones = play.Get<WildlifeAreaList>().Find(row.Id)!.Gens.Select(gen => gen.Zone).ToList();
            zones.ForEach(zone => zone.Gen());

            // All balloons are there.
            foreach (var slot in row.Slots)
                play.Wild(slot.Breed).MakePromoteHunger();
            foreach (var (i, hamper) in hampers.Index())
                hamper.Position = WildlifeAreaCatalog.BoxPositionOf(row.Id, i);
            play.Travel(row.Id);
            foreach (var (width, windowHeight) in shapes)
            {
                play.Stage.View.Resize(width, windowHeight);
                // The camera needs time to follow the new shape; points turned into pixels too
                // early would belong to the old view.
                play.Wait(seconds: .5);
                play.Paint();
                var window = $"{width} x {windowHeight}";
                foreach (var slot in row.Slots)
                    CheckAll(play.Wild(slot.Breed).Object, $"{slot.Breed}, {window}", (0, height / 2), (-reach, 0), (reach, 0), (0, height));
                CheckBoxes(window);
                if (row.Id == WildlifeArea.Id.Fountain)
                    CheckAll(play.Find(nameof(HiddenGiftDoDo)), $"the hidden parcel, {window}", (0, 0));
            }

            // The note of an empty place has a button.
            zones.ForEach(zone => zone.Clear());
            play.Wait(seconds: 1);
            // The window still has the last shape of the list, 2100 x 900, so the note is checked
            // against the boxes in that one only.
            CheckBoxes("under the note");
        }
        Assert.True(covered.Count == 0, string.Join('\n', covered));

        void CheckBoxes(string where)
        {
            foreach (var (i, hamper) in hampers.Index())
                CheckAll(hamper, $"box {i + 1}, {where}", (0, 0), (-boxReach, 0), (boxReach, 0));
        }

        // Its middle must take the click, and the HUD must leave the other points free.
        void CheckAll(SceneObject thing, string name, params (float X, float Up)[] points)
        {
            // The order of the points matters: index 0 is the one that must be clickable, the rest
            // are only compared with the interface. Up counts upwards and is therefore negated for
            // InWorld.
            foreach (var (i, (x, up)) in points.Index())
            {
                var pixel = Camera.Camera.WorldToWindow(thing.WorldPosition + PlaceView.InWorld(x, -up));
                var found = play.Stage.Input.AreaAt(pixel);
                // Comparing the start of the path lets an area on a child of the thing count as a
                // hit. When no area is found, the left side is null, which differs from true, so
                // the first point counts as covered.
                if (i == 0 ? found?.Object.Path.StartsWith(thing.Path, StringComparison.Ordinal) != true : play.Stage.Input.IsOverInterface(pixel))
                    covered.Add($"{play.Get<Areas>().Current}: {name}, {x}, {up}: {found?.Object.Path}");
            }
        }
    }

    [Fact]
    public void Animals_use_the_sides_of_a_landscape_window_and_return_when_it_narrows()
    {
        play.Travel(WildlifeArea.Id.Pond);

        // Until she has greeted the player.
        play.Wait(seconds: 2);
        var molly = play.Wild(BreedScriptableDictionary.Key.Molly);
        var middle = WildlifeAreaCatalog.PositionOf(WildlifeArea.Id.Pond).X;
        // Molly stands further from the middle than ZoomDefault, which the narrow window below
        // must not allow.
        Assert.True(Away() > MainCamera.ZoomDefault);
        // M11 is the horizontal scale of her transform. It is read before the tap and compared
        // afterwards, so that opening her menu may not resize her.
        var size = molly.Object.ToWorld.M11;
        play.TapWild(molly.Breed);
        play.Wait(seconds: 1);
        Assert.Same(molly, play.Get<GuestContextMenu>().Guest);
        Assert.Equal(size, molly.Object.ToWorld.M11, .05f);

        play.Stage.View.Resize(540, 960);
        play.Wait(seconds: 1);
        // The limit shrinks with the shape of the window: 540 / 960 is 0.5625 of ZoomDefault, so
        // she must have come back towards the middle.
        Assert.InRange(Away(), 0, MainCamera.ZoomDefault * 540 / 960);

        float Away() => MathF.Abs(molly.Object.WorldPosition.X - middle);
    }

    [Fact]
    public void Resizing_keeps_the_zoom_and_shows_nothing_but_the_painting()
    {
        play.Travel(WildlifeArea.Id.Lake);
        // Positive turns zoom in, which makes Size smaller. The check below asks for at least 1
        // less than ZoomDefault, so that a reset to the default while resizing would be noticed.
        play.Stage.Input.Wheel(new(800, 450), turns: 3);
        play.Wait(seconds: 1);
        var size = Camera.Size;
        Assert.InRange(size, MainCamera.ZoomMin, MainCamera.ZoomDefault - 1);

        // Every width is compared with the size measured once before the loop, so small errors
        // that add up from one resize to the next are found too.
        foreach (var width in new[] { 1200, 500, 1600, 2160, 3200 })
        {
            play.Stage.View.Resize(width, 900);
            play.Wait(seconds: 1);
            Assert.Equal(size, Camera.Size, .01f);
        }

        // As far out and as far to the right as it goes
        play.Stage.Input.Wheel(new(1600, 450), turns: -30);
        play.Wait(seconds: 1);
        // Dragging from 2400 back to 600 pulls the picture left, so the view ends at the right
        // edge, where a gap beside the painting would show.
        play.Drag(new(2400, 450), new(600, 450), seconds: .1);
        play.Paint();
        var painted = play.Find("Lake/Summer/Ground/Painted").GetBelow<Picture>()
            .Where(picture => picture.Object.Name is "Backdrop" or "Side").Select(picture => picture.WorldExtent).Aggregate((all, part) => all.Union(part));
        // The union with the camera's sight equals the painted area only if the sight lies wholly
        // inside it. One strip of unpainted ground would enlarge the union.
        Assert.Equal(painted, painted.Union(Camera.Camera.Sight));
    }

    [Fact]
    public void The_sides_are_painted_only_for_wide_windows()
    {
        // The window is narrowed before the journey, because a Pond first seen at 1600 x 900 could
        // have its sides painted already.
        play.Stage.View.Resize(540, 960);
        play.Travel(WildlifeArea.Id.Pond);
        play.Paint();
        Assert.Equal([false, false], Sides());

        play.Stage.View.Resize(1600, 900);
        play.Wait(seconds: .1);
        play.Paint();
        Assert.Equal([true, true], Sides());

        // Inactive pictures are included, since the sides can be switched off in a narrow window
        // and the result would otherwise be empty instead of two times false.
        IEnumerable<bool> Sides() => play.Find("Pond/Summer/Ground/Painted/Sides").GetBelow<Picture>(alsoInactive: true)
            .Where(picture => picture.Object.Name == "Side").Select(picture => picture.Sprite!.IsPainted);
    }

    [Fact]
    public void On_arrival_the_whole_width_appears_at_once()
    {
        using var lastSide = new ManualResetEventSlim();
        // Set before Move, so that the pictures of the Fountain go through it. The one part whose
        // name ends in " still 1" blocks its painting thread until lastSide is set; the others are
        // painted at once.
        play.Stage.SpriteCache.Paint = (name, scale, draw) =>
        {
            if (name.EndsWith(" still 1", StringComparison.Ordinal))
                lastSide.Wait();
            return draw(scale);
        };
        play.Get<Areas>().Move(Areas.Id.Fountain);
        var still = play.Find("Fountain/Summer/Ground/Still");
        var parts = still.Find("Wide").GetBelow<Picture>(alsoInactive: true).Select(part => part.Sprite!).ToArray();
        // With one part held back, the count can reach only parts.Length - 1. At that point no
        // picture below Still may be active, or the player would see an incomplete width.
        StepUntil(() => parts.Count(part => part.IsPainted) == parts.Length - 1);
        Assert.Empty(still.GetBelow<Picture>());

        lastSide.Set();
        StepUntil(() => parts.All(part => part.IsPainted));
        play.Step();
        // Still may have been switched off by this time, so its wide version is demanded only
        // while it is active.
        if (still.IsActive)
            Assert.NotNull(still.FindActive("Wide"));

        // Gives up when no part has become ready for long, however slow the machine is.
        void StepUntil(Func<bool> isTrue)
        {
            var ready = 0;
            // Each round gives the painting threads up to a millisecond and then steps the game.
            // The frame count returns to 0 whenever another part is ready, so only 60,000 rounds
            // without progress fail.
            for (var frames = 0; !SpinWait.SpinUntil(isTrue, millisecondsTimeout: 1); frames++)
            {
                var now = parts.Count(part => part.IsPainted);
                if (now > ready)
                    frames = 0;
                ready = now;
                Assert.True(frames < 60_000, $"{ready} of {parts.Length} parts became ready.");
                play.Step();
            }
        }
    }

    [Fact]
    public void When_a_window_widens_clouds_cover_the_place_and_its_middle_stays_until_the_sides_are_painted()
    {
        Assert.Null(play.Find("CloudTransition").FindActive("Sky"));
        using var maySides = new ManualResetEventSlim();
        play.Stage.View.Resize(540, 960);
        play.Travel(WildlifeArea.Id.Fountain);
        play.Paint();
        // Installed only after the narrow place has been painted, so that just the pictures needed
        // for the wider window are held back.
        PaintSidesAfter(maySides);
        play.Stage.View.Resize(1600, 900);

        // However long that takes
        play.Wait(seconds: 20);
        var ground = play.Find("Fountain/Summer/Ground/Painted");
        // While the sides are blocked, the backdrop must stay active under the clouds and Sides
        // must stay inactive, even after 20 seconds.
        Assert.NotNull(ground.FindActive("Backdrop"));
        Assert.Null(ground.FindActive("Sides"));
        Assert.NotNull(play.Find("CloudTransition").FindActive("Sky"));

        // The event is set before Paint, because the held pictures cannot be finished until then.
        maySides.Set();
        play.Paint();
        play.Wait(seconds: 2);
        Assert.NotNull(ground.FindActive("Sides"));
        Assert.Null(play.Find("CloudTransition").FindActive("Sky"));
    }

    /// <summary>
    /// The two cases widen the window early in the order and well into it. Clouds must be absent in
    /// both until the kitchen is left.
    /// </summary>
    [Theory]
    [InlineData(.5)]
    [InlineData(3)]
    public void Clouds_cover_the_place_only_after_the_kitchen_when_the_window_widens_during_an_order(double secondsBefore)
    {
        using var maySides = new ManualResetEventSlim();
        play.Stage.View.Resize(540, 960);
        play.Travel(WildlifeArea.Id.WindBlowBench);
        play.Paint();
        PaintSidesAfter(maySides);
        play.Wild(BreedScriptableDictionary.Key.Goldie).OnTakingOrder();
        play.Wait(secondsBefore);
        play.Stage.View.Resize(1600, 900);
        play.Wait(seconds: 5);
        // The sides have been missing for 5 seconds, which would bring the clouds in the park.
        // During the order they have to wait for MoveOut.
        Assert.Null(play.Find("CloudTransition").FindActive("Sky"));

        play.Get<Kitchen>().MoveOut();
        play.Wait(seconds: 1);
        Assert.NotNull(play.Find("CloudTransition").FindActive("Sky"));

        maySides.Set();
        play.Paint();
        play.Wait(seconds: 2);
        Assert.Null(play.Find("CloudTransition").FindActive("Sky"));
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Wraps the present Paint so that names containing "still" or "side", in lower case, wait for
    /// the event. The old function is kept in a local first, since the lambda would otherwise call
    /// itself. The caller has to set the event, or those pictures are never finished.
    /// </summary>
    private void PaintSidesAfter(ManualResetEventSlim allowed)
    {
        var paint = play.Stage.SpriteCache.Paint;
        play.Stage.SpriteCache.Paint = (name, scale, draw) =>
        {
            if (name.Contains("still", StringComparison.Ordinal) || name.Contains("side", StringComparison.Ordinal))
                allowed.Wait();
            return paint(name, scale, draw);
        };
    }
}
