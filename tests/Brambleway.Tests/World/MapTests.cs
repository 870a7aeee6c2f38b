/*
 * Plays the map of the park as a player would: opens it by its button, taps places, and checks
 * where the camera, the current menu and the played sounds end up. The constructor opens the play
 * scene and lets it settle before each test, and Dispose ends that game afterwards. Tests about
 * painting first install a gate with HoldBack, close it, look at the picture shown meanwhile, then
 * open the gate and compare with the finished one. Window sizes vary, since the map lays itself
 * out by the shape of the window.
 */
using System.Collections.Concurrent;
using System.Numerics;
using Engine;
using Player;
using SkiaSharp;
using Vesk.Localize;
using Vesk.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway.Tests;

public sealed class MapTests : IDisposable
{
    private const string Places = "Map/Container";

    private readonly ScenePlayer play = new();

    public MapTests()
    {
        PlayScene.Open(play.Application);
        play.Wait(seconds: 3);
    }

    /// <summary>
    /// Read anew at each use, so an assertion sees the menu of that moment. A test that needs to
    /// compare must keep the earlier one, as with the park's menu.
    /// </summary>
    private ContextMenu? Menu => play.Get<ContextMenus>().CurrentMenu;

    private TutorialManager Tutorials => play.Application.Get<TutorialManager>();

    private Vector2 Sight => play.Get<MainCamera>().Object.WorldPosition;

    [Fact]
    public void The_map_leads_to_owned_places_and_home()
    {
        var home = Sight;
        var park = Menu;
        // Moves the camera away first; otherwise a return to home could not be told from standing
        // still.
        play.Drag(new(100, 300), new(400, 500));
        play.Wait(seconds: 1);
        Assert.NotEqual(home, Sight);

        Tap("MapButton");
        Assert.IsType<Map>(Menu);
        // The fountain is not owned yet: the tap is refused with a sound, the map closes and the
        // camera does not go home.
        Tap($"{Places}/Fountain");
        Assert.Equal("negative", play.Audio.Played[^1]);
        Assert.NotEqual(home, Sight);
        Assert.Same(park, Menu);
        play.Application.Get<WildlifeArea.Persistence>().SetOwn(WildlifeArea.Id.Fountain);
        Tap("MapButton");
        Tap($"{Places}/Fountain");
        Assert.Equal(WildlifeAreaCatalog.PositionOf(WildlifeArea.Id.Fountain), Sight);
        Assert.Same(park, Menu);
        // Editing happens in the home park, so the button also brings the camera back from the
        // fountain.
        Tap("EditButton");
        Assert.Equal(home, Sight);
        Tap("DoneButton");

        Tap("MapButton");
        Tap($"{Places}/HomeFastTravelButton");
        Assert.Equal(home, Sight);

        // On the park above the map, and on its land
        foreach (var place in (Vector2[])[new(440, 130), new(270, 950)])
        {
            Tap("MapButton");
            play.TapAt(place);
            play.Wait(seconds: 1);
            Assert.Same(park, Menu);
            Assert.Null(play.Find("Map").FindActive("Container"));
        }
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1000, 900)]
    [InlineData(1280, 1024)]
    [InlineData(1600, 900)]
    [InlineData(1728, 720)]
    public void Every_place_can_be_clicked_in_any_window(int width, int height)
    {
        play.Stage.View.Resize(width, height);
        play.Wait(seconds: 1);
        // Nomads are left out because this test expects a clickable place on the map for the other
        // rows only.
        foreach (var row in WildlifeAreaCatalog.Rows.Where(row => !WildlifeArea.IsNomad(row.Id)))
        {
            // Must come before the tap, since a place that is not owned refuses the visit.
            play.Application.Get<WildlifeArea.Persistence>().SetOwn(row.Id);
            Tap("MapButton");
            Tap($"{Places}/{row.Id}");
            // The cast works because both enums give the same number to the same place.
            Assert.Equal((Areas.Id)row.Id, play.Get<Areas>().Current);
        }
        Tap("MapButton");
        Tap($"{Places}/HomeFastTravelButton");
        Assert.Equal(Areas.Id.My, play.Get<Areas>().Current);
    }

    [Theory]
    [InlineData(0, -1)]
    [InlineData(0, 1)]
    [InlineData(-1, 0)]
    [InlineData(1, 0)]
    public void A_place_can_be_clicked_at_its_edges(int x, int y)
    {
        // The bench can be visited without being made the player's own first, unlike the fountain.
        Tap("MapButton");
        var place = play.Find($"{Places}/WindBlowBench").Get<HitArea>();
        var way = new Vector2(x, y);
        var edge = play.PixelOf(place);
        // Steps one pixel at a time while the next pixel still belongs to the place, so the walk
        // ends on the last pixel inside. For (1, 0) that is the right edge at the height of the
        // starting pixel.
        while (play.Stage.Input.AreaAt(edge + way) == place)
            edge += way;
        // Pressed by pixel and not by path, since a tap by path would not aim at the edge just
        // found.
        play.Stage.Input.Press(edge);
        play.Wait(seconds: .2);
        play.Stage.Input.Release();
        Assert.Equal(Areas.Id.WindBlowBench, play.Get<Areas>().Current);
    }

    [Fact]
    public void A_pin_marks_the_locked_place_that_opens_first()
    {
        var owned = play.Application.Get<WildlifeArea.Persistence>();
        // The array is needed: the loop below changes ownership, and a lazy query would ask again
        // who owns what. Its order is that of the catalog, which is also the order in which the
        // pin moves on.
        var locked = WildlifeAreaCatalog.Rows.Select(row => row.Id).Where(id => !WildlifeArea.IsNomad(id) && !owned.IsOwn(id)).ToArray();
        Tap("MapButton");
        Assert.NotEmpty(locked);
        foreach (var id in locked)
        {
            // The map stays open during the loop, so the pin has to move as soon as ownership
            // changes, with no frame or wait between.
            Assert.Equal([$"{id}"], Marked());
            owned.SetOwn(id);
        }
        Assert.Empty(Marked());

        IEnumerable<string> Marked() =>
            play.Find(Places).Children.OfType<MapPlace>().Where(place => place.FindActive("NextPin") != null).Select(place => place.Name);
    }

    [Fact]
    public void Beside_a_place_stands_one_of_its_animals_until_all_are_pets()
    {
        // The bench shows Goldie first. Once Goldie is a pet, the next opening shows Cheese, and
        // after Cheese nobody is left, which null stands for.
        foreach (var breed in new[] { "Goldie", "Cheese", null })
        {
            Tap("MapButton");
            // SingleOrDefault also fails the test if two animals stand there at once.
            Assert.Equal(breed, play.Find($"{Places}/WindBlowBench/Resident").Children.SingleOrDefault()?.Name);
            if (breed != null)
                play.Get<PetCreator>().Create(Enum.Parse<BreedScriptableDictionary.Key>(breed));
            // The map is closed and opened again in the next round, which is when the new resident
            // is expected.
            play.Get<Map>().GoBack();
            play.Wait(seconds: 1);
        }
    }

    [Theory]
    [InlineData(620, 720)]
    [InlineData(720, 720)]
    [InlineData(540, 960)]
    [InlineData(960, 960)]
    [InlineData(1280, 1024)]
    [InlineData(1280, 720)]
    [InlineData(1728, 720)]
    public void The_signs_of_the_map_are_readable_and_apart(int width, int height)
    {
        play.Application.Get<Language>().ChangeLanguage(SystemLanguage.Spanish);
        play.Stage.View.Resize(width, height);
        Tap("MapButton");
        var window = play.Find("Map").Parent is Element canvas ? canvas.WorldArea : default;
        var places = play.Find(Places).Children.OfType<MapPlace>().ToArray();
        var signs = places.Select(place => (Element)place.Find("Sign")).ToArray();
        var residents = places.Select(place => place.Resident).Where(resident => resident.Active).ToArray();
        Assert.Equal(8, signs.Length);
        Assert.All(signs, sign =>
        {
            // Two opposite corners suffice: if both lie in the window, so does the whole upright
            // rectangle between them.
            Assert.True(window.Contains(sign.WorldArea.Middle - sign.WorldArea.Size / 2), $"{sign.Parent!.Name} begins outside");
            Assert.True(window.Contains(sign.WorldArea.Middle + sign.WorldArea.Size / 2), $"{sign.Parent!.Name} ends outside");
            Assert.DoesNotContain(signs, other => other != sign && other.WorldArea.Overlaps(sign.WorldArea));
            // A sign may touch the animal of its own place, but not that of a neighbour.
            Assert.DoesNotContain(residents, other => other.Parent != sign.Parent && other.WorldArea.Overlaps(sign.WorldArea));
            var label = (Label)sign.Find("Plate/Name");
            // Turns the text size into pixels: size times vertical scale gives world units, and
            // dividing by the window's world height and multiplying by its pixel height gives the
            // rest. With .2 of 10 units in a window 720 high, that is 14.4 pixels.
            Assert.InRange(label.TextSize * label.ToWorld.M22 / window.Height * height, 12, 30);
        });
    }

    [Theory]
    [InlineData(620, 720)]
    [InlineData(540, 960)]
    [InlineData(960, 960)]
    [InlineData(1600, 900)]
    public void No_name_on_the_map_covers_an_animal_or_a_pin(int width, int height)
    {
        play.Application.Get<Language>().ChangeLanguage(SystemLanguage.Spanish);
        play.Stage.View.Resize(width, height);
        foreach (var row in WildlifeAreaCatalog.Rows)
            play.Application.Get<WildlifeArea.Persistence>().SetOwn(row.Id);
        Tap("MapButton");
        var places = play.Find(Places).Children.OfType<MapPlace>().ToArray();
        // Sets pins on all places but home at once, more than the game's own order would show, so
        // that each name is tested against each of them.
        foreach (var place in places.Where(place => place.Name != nameof(HomeFastTravelButton)))
            place.IsNext = true;

        // While the pins bounce
        for (var i = 0; i < 6; i++)
        {
            play.Wait(seconds: .1);
            var others = places.SelectMany(place => new[] { place.Resident, (Element)place.Find("NextPin").Children[0] }).ToArray();

            // An animal's paws may touch the name below it.
            Assert.All(places, place => Assert.DoesNotContain(others, other => other.WorldArea.Overlaps(place.Plate.WorldArea.Grow(-.02f))));
        }
    }

    [Fact]
    public void An_open_map_follows_the_window()
    {
        Tap("MapButton");
        foreach (var (width, height) in new[] { (1600, 900), (540, 960), (1024, 768) })
        {
            play.Stage.View.Resize(width, height);
            play.Wait(seconds: .5);
            // The fountain is still locked, so the tap proves that the place is hit at its new
            // position, and it closes the map. It is opened again for the next size, and is
            // therefore open after the loop.
            Tap($"{Places}/Fountain");
            Assert.Equal("negative", play.Audio.Played[^1]);
            Tap("MapButton");
        }
        Tap($"{Places}/WindBlowBench");
        Assert.Equal(Areas.Id.WindBlowBench, play.Get<Areas>().Current);

        // A hidden map of another shape still waits below the window.
        play.Stage.View.Resize(540, 960);
        Tap("MapButton");
        play.Stage.View.Resize(1600, 900);
        // Opened in a tall window and closed in a wide one, the map must switch off its container
        // even though its shape changed in between.
        Tap($"{Places}/Close");
        Assert.IsNotType<Map>(Menu);
        Assert.Null(play.Find("Map").FindActive("Container"));
    }

    [Fact]
    public void Tutorials_say_when_the_map_opens()
    {
        Tutorials.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        Tutorials.Step(Step.ClickEditButton);
        play.Wait(seconds: 1);
        // The step about editing hides the map button; the next step brings it back before it can
        // be tapped.
        Assert.False(play.Get<MapButton>().IsShowing);
        Tutorials.Step(Step.ClickMapButton);
        play.Wait(seconds: 1);
        Tap("MapButton");
        Assert.Equal(Step.ClickBenchButton, Tutorials.CurrentTutorial);
        // A tap on the park above closes the map without a choice, and the tutorial goes back a
        // step to ask for the map again.
        play.TapAt(new(440, 130));
        Assert.Equal(Step.ClickMapButton, Tutorials.CurrentTutorial);
    }

    [Fact]
    public void A_tutorial_darkens_the_wallpaper_beside_a_very_wide_park_too()
    {
        play.Stage.View.Resize(3200, 900);
        play.Wait(seconds: 1);
        var before = BrightnessAtEdges();
        Tutorials.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        Tutorials.Step(Step.ClickEditButton);
        play.Wait(seconds: 2);
        // Zip pairs each column with itself before and after. An edge of brightness .5 may have .4
        // at most afterwards.
        Assert.All(before.Zip(BrightnessAtEdges()), edge => Assert.InRange(edge.Second, 0, edge.First * .8f));

        float[] BrightnessAtEdges()
        {
            using var picture = SKBitmap.FromImage(play.Photograph());
            // Both columns lie 60 pixels from a side of the 3200 wide window. The 80 samples in
            // each run from y = 11 to 880, inside its height of 900.
            int[] columns = [60, 3140];
            return [.. columns.Select(x => Enumerable.Range(1, 80).Average(i => picture.GetPixel(x, i * 11).Green / 255f))];
        }
    }

    [Fact]
    public void Only_the_first_pet_lights_the_dot_of_the_home_button()
    {
        // The map is closed here, so the search has to include inactive elements.
        var dot = play.Find("Map").GetBelow<BramblewayNotificationDot>(alsoInactive: true).Single();
        play.Get<PetCreator>().Create(BreedScriptableDictionary.Key.Goldie);
        Assert.True(dot.IsShowing);
        // Without this, the dot would still show from the first pet and the last check could not
        // tell whether the second one lit it.
        dot.Hide();
        play.Get<PetCreator>().Create(BreedScriptableDictionary.Key.Cheese);
        Assert.False(dot.IsShowing);
    }

    [Fact]
    public void The_map_of_the_other_season_is_not_shown_while_this_one_is_being_painted()
    {
        using var mayPaint = new ManualResetEventSlim(true);
        HoldBack("Map", mayPaint);
        play.Get<SnowingPlayer>().Stop();
        play.Wait(seconds: 8);
        Tap("MapButton");
        play.Paint();
        using var summer = SKBitmap.FromImage(play.Photograph());
        play.Get<Map>().GoBack();

        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Wait(seconds: 8);
        // The gate closes before the map opens, so the photograph below shows what stands in for
        // the unpainted winter map. It opens again before Paint, which would otherwise have
        // pictures to wait for that cannot be finished.
        mayPaint.Reset();
        Tap("MapButton");
        using var waiting = SKBitmap.FromImage(play.Stage.Photograph());
        mayPaint.Set();
        play.Paint();
        using var winter = SKBitmap.FromImage(play.Photograph());

        // The waiting picture must resemble neither season. The two seasons themselves may share
        // up to half of the samples.
        Assert.InRange(ShareInCommon(summer, waiting), 0, .2f);
        Assert.InRange(ShareInCommon(waiting, winter), 0, .2f);
        Assert.InRange(ShareInCommon(summer, winter), 0, .5f);

        static float ShareInCommon(SKBitmap one, SKBitmap other)
        {
            var (same, all) = (0, 0);
            for (var x = 20; x < 520; x += 10)
            {
                // Counts each sample in the loop header: 50 columns by 70 rows make 3500. Only
                // exactly equal colours count as the same.
                for (var y = 200; y < 900; y += 10, all++)
                    same += one.GetPixel(x, y) == other.GetPixel(x, y) ? 1 : 0;
            }
            return (float)same / all;
        }
    }

    [Fact]
    public void The_map_is_painted_before_it_is_opened_in_a_new_season_also_when_the_park_fills_the_memory()
    {
        var painted = new ConcurrentBag<string>();
        var paint = play.Stage.SpriteCache.Paint;
        play.Stage.SpriteCache.Paint = (name, scale, draw) =>
        {
            painted.Add(name);
            return paint(name, scale, draw);
        };
        // Leaves the cache no room at all, the hardest case of a park that fills the memory.
        play.Stage.SpriteCache.MostBytes = 0;
        play.Get<SnowingPlayer>().Stop();
        play.Wait(seconds: 8);
        play.Photograph().Dispose();
        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Wait(seconds: 8);
        play.Photograph().Dispose();

        // The map was not opened in this test, so its winter ground can only have been painted
        // ahead of time.
        Assert.Contains(painted, static name => name.StartsWith("MapGround Winter", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(540, 960, 1600, 900)]
    [InlineData(1280, 960, 1728, 720)]
    [InlineData(1600, 900, 540, 960)]
    public void An_open_map_stays_whole_while_it_is_painted_for_a_window_of_another_shape(int width, int height, int newWidth, int newHeight)
    {
        using var mayPaint = new ManualResetEventSlim(true);
        HoldBack("Map", mayPaint);
        play.Get<SnowingPlayer>().Stop();
        play.Stage.View.Resize(width, height);
        play.Wait(seconds: 8);
        Tap("MapButton");
        play.Paint();
        var sheet = (Element)play.Find(Places);
        var fountain = sheet.Find("Fountain");
        // The position on the old layout serves twice: it must hold while painting waits, and must
        // have changed once the new map is there.
        var onOldLand = fountain.Position;

        mayPaint.Reset();
        play.Stage.View.Resize(newWidth, newHeight);
        // Several frames are drawn with the gate closed, so a layout that changes too early, even
        // a few frames late, would show.
        for (var i = 0; i < 3; i++)
        {
            play.Wait(seconds: .3);
            play.Stage.Photograph().Dispose();
        }
        var meanwhile = fountain.Position;
        // The share of the window that the old sheet fills in each direction. The larger one must
        // be about 1, so shares of .32 and 1 pass: the sheet fits one side and leaves the other
        // free.
        var share = sheet.WorldArea.Size / ((Element)play.Find("Map").Parent!).WorldArea.Size;
        Tap($"{Places}/Fountain");
        mayPaint.Set();
        play.Paint();
        play.Step();

        // The checks come after the gate is open, so a failing one does not leave painting threads
        // waiting.
        Assert.Equal(onOldLand, meanwhile);
        Assert.InRange(MathF.Max(share.X, share.Y), .9f, 1.001f);
        Assert.Equal("negative", play.Audio.Played[^1]);
        Assert.NotEqual(onOldLand, fountain.Position);
        // While waiting, the old sheet may be scaled to fit; the newly painted one must be back at
        // its own size.
        Assert.Equal(1, sheet.Scale.X);
    }

    [Fact]
    public void The_map_keeps_its_old_picture_while_it_is_painted_for_a_window_of_another_size()
    {
        using var mayPaint = new ManualResetEventSlim(true);
        HoldBack("Map", mayPaint);
        play.Get<SnowingPlayer>().Stop();
        play.Stage.View.Resize(1600, 900);
        play.Wait(seconds: 8);
        Tap("MapButton");
        play.Paint();
        Tap($"{Places}/Close");
        mayPaint.Reset();
        // Both sizes have the shape 16 to 9, so the old picture can be shown smaller without a
        // change of layout.
        play.Stage.View.Resize(1280, 720);
        Tap("MapButton");
        using var waiting = SKBitmap.FromImage(play.Stage.Photograph());
        mayPaint.Set();
        play.Paint();
        using var painted = SKBitmap.FromImage(play.Photograph());

        var (alike, all) = (0, 0);
        for (var x = 40; x < 1240; x += 10)
        {
            // Two colours are alike if their channels differ by less than 60 in sum, so 20 in each
            // is already too much. This forgives the blur of a scaled picture.
            for (var y = 40; y < 680; y += 10, all++)
                alike += Difference(waiting.GetPixel(x, y), painted.GetPixel(x, y)) < 60 ? 1 : 0;
        }
        Assert.InRange((float)alike / all, .85f, 1);

        static int Difference(SKColor one, SKColor other) =>
            Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue);
    }

    [Fact]
    public void Clouds_cover_a_place_until_its_ground_is_painted_and_take_the_clicks()
    {
        // Created closed, unlike the other gates, so the ground of the place cannot be painted
        // before the journey begins.
        using var mayPaint = new ManualResetEventSlim();
        HoldBack("Place/", mayPaint);
        play.Application.Get<WildlifeArea.Persistence>().SetOwn(WildlifeArea.Id.Fountain);
        Tap("MapButton");
        Tap($"{Places}/Fountain");
        Assert.NotNull(play.Find("CloudTransition").FindActive("Sky"));
        // The pixel is kept so that both taps hit the same point: under the clouds nothing opens,
        // and once they are gone the map does.
        var button = play.PixelOf(play.Find("MapButton").Get<HitArea>());
        play.TapAt(button);
        Assert.IsNotType<Map>(Menu);

        mayPaint.Set();
        play.Paint();
        play.Wait(seconds: 2);
        Assert.Null(play.Find("CloudTransition").FindActive("Sky"));
        play.TapAt(button);
        Assert.IsType<Map>(Menu);
    }

    /// <summary>Without them, it would show for a moment with words in the air where signs are still to be painted.</summary>
    [Fact]
    public void Clouds_cover_a_place_from_the_first_frame_when_the_player_comes_there_for_the_first_time()
    {
        var travel = play.Get<TravelClouds>();
        travel.TravelTo(Areas.Id.Fountain);
        play.Step();
        Assert.NotNull(play.Find("CloudTransition").FindActive("Sky"));

        play.Paint();
        play.Wait(seconds: 2);
        // The way home needs no clouds after a single frame, since the park has been shown before.
        travel.TravelTo(Areas.Id.My);
        play.Step();
        Assert.Null(play.Find("CloudTransition").FindActive("Sky"));
    }

    public void Dispose() => play.Dispose();

    /// <summary>Pictures whose names begin so are painted only while the event is set.</summary>
    private void HoldBack(string names, ManualResetEventSlim mayPaint)
    {
        var paint = play.Stage.SpriteCache.Paint;
        play.Stage.SpriteCache.Paint = (name, scale, draw) =>
        {
            // Blocks whichever thread paints. The test's own thread opens the gate, so it must not
            // be the one that waits here.
            if (name.StartsWith(names, StringComparison.Ordinal))
                mayPaint.Wait();
            return paint(name, scale, draw);
        };
    }

    private void Tap(string path)
    {
        play.Tap(path);
        // Gives menus and journeys a second to finish, so callers can check the outcome at once.
        play.Wait(seconds: 1);
    }
}
