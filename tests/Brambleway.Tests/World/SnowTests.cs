/*
 * Checks how the park turns white and green: when the season changes, what is painted for it, and
 * what the player sees meanwhile. Each test starts its own ScenePlayer; the weather, saved state
 * and furniture that the opening depends on are set before the park opens. Play and Stop of
 * SnowingPlayer ask for a season, which turns some seconds later behind a mist, so tests wait 7 or
 * 8 seconds of game time for it. Some wrap SpriteCache.Paint to hold pictures back and look at the
 * gap; others read pixels from a photograph and judge their hue and saturation.
 */
using System.Numerics;
using Art;
using Engine;
using Player;
using Vesk.Isometric;
using Vesk.Persistence;
using Vesk.Touch;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class SnowTests
{
    [Fact]
    public void A_park_that_opens_in_snow_is_white_from_the_splash_on_and_turns_green_later()
    {
        using var play = new ScenePlayer();
        // Set before the start, because the season must be right while the splash is still shown.
        play.SetWeather(isSnowing: true);
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        play.Game.Start();
        play.Step(2);
        Assert.True(play.Application.Get<Season>().IsWinter);
        play.WaitForWorkers(() => play.Stage.Find("Play") != null && play.Get<GameStarter>().IsTransitEnd, "the park");
        var snow = play.Get<SnowingPlayer>();
        // A mist of 0 shows that the park did not open in green and then change.
        Assert.True(snow is { IsPlaying: true, IsWinter: true, Mist: 0 });

        // The woods in summer take 50 MB.
        play.Paint();
        // The summer sprites are assigned to the lots, but even after Paint none of them may have
        // been painted.
        Assert.DoesNotContain(play.Stage.Scenes[^1].Root.GetBelow<Lot>(), lot => lot.Object.Get<Picture>().Sprite!.IsPainted);

        snow.Stop();
        play.Wait(seconds: 1);
        // Stopping the snow does not turn the season at once: a second later it is still winter,
        // and after 6 seconds in all the land is green and the mist gone.
        Assert.True(snow.IsWinter);
        play.Wait(seconds: 5);
        Assert.True(snow is { IsWinter: false, Mist: 0 });
    }

    /// <summary>Half of the land in each season would look like a fault.</summary>
    [Fact]
    public void All_changes_its_season_in_one_frame_behind_a_closed_mist()
    {
        using var play = new ScenePlayer();
        play.Begin(GameState.OwnsEverything);
        var snow = play.Get<SnowingPlayer>();
        snow.Stop();
        play.Wait(seconds: 7);
        play.Paint();
        // Winter comes first because the park has just been made green; the second round starts
        // from the winter of the first.
        foreach (var isWinter in new[] { true, false })
        {
            if (isWinter)
                snow.Play(SnowingPlayer.Endless);
            else
                snow.Stop();
            // Steps one frame at a time to halt in the very frame in which the season turns. The
            // bound of 360 frames makes a season that never turns fail instead of looping forever.
            for (var frames = 0; snow.IsWinter != isWinter; frames++)
            {
                Assert.InRange(frames, 0, 360);
                play.Step();
            }
            Assert.Equal(1, snow.Mist);
            play.Paint();
            play.Step();
            using var picture = play.Stage.Photograph();
            var root = play.Stage.Scenes[^1].Root;
            // Snow on the land and on the pieces has a sprite in winter and none in summer. One
            // that lagged behind would differ from isWinter here.
            Assert.All(root.GetBelow<WinterLook>(), each => Assert.Equal(isWinter, each.Object.Get<Picture>().Sprite != null));
            Assert.All(root.GetBelow<PieceSnow>(), each => Assert.Equal(isWinter, each.Object.Get<Picture>().Sprite != null));
            play.Wait(seconds: 1);
            // The change must be over before the next round asks for the opposite one.
            Assert.True(snow.IsSteady);
        }
    }

    /// <summary>What is seen in the park needs no snow while the player is away, but the kitchen opens there, too.</summary>
    [Fact]
    public void It_snows_behind_the_kitchens_window_also_for_a_wild_animal()
    {
        using var play = new ScenePlayer();
        play.SetWeather(isSnowing: true);
        GameStates.Prepare(play.Application, GameState.OwnsEverything);
        play.OpenPark();
        // The player leaves the park first; the order of the wild animal then opens the kitchen
        // from there.
        play.Travel(WildlifeArea.Id.WindBlowBench);
        play.Wild(BreedScriptableDictionary.Key.Cheese).MakePromoteHunger();
        play.Wild(BreedScriptableDictionary.Key.Cheese).OnTakingOrder();
        var cook = new Cook(play);
        cook.Enter();
        cook.GoTo(Station.Guest);
        // Single also demands that the window has exactly one such picture; a sprite on it means
        // that it shows winter.
        Assert.NotNull(play.Find("ServingWindow").GetBelow<WinterLook>().Single().Object.Get<Picture>().Sprite);
    }

    /// <summary>In a wide window, painting the winter takes half a minute, and the land would change in patches.</summary>
    [Fact]
    public void The_season_waits_for_its_pictures()
    {
        using var play = new ScenePlayer();
        play.SetWeather(isSnowing: false);
        play.Begin(GameState.TutorialsDone);
        var snow = play.Get<SnowingPlayer>();
        play.Paint();
        // Put well above the 20 seconds waited below, so that this limit does not run out during
        // the hold-up.
        play.Application.Get<SnowingPlayer.Settings>().MostNoticeSeconds = 45;
        using var mayPaint = HoldUp(play, static name => name.Contains("Winter"));
        snow.Play(SnowingPlayer.Endless);
        play.Wait(seconds: 20);
        Assert.False(snow.IsWinter);

        // Has to come before Finish, which could not complete while painters still wait for the
        // event.
        mayPaint.Set();
        play.Stage.SpriteCache.Finish();
        play.Wait(seconds: 2);
        Assert.True(snow.IsWinter);
    }

    /// <summary>Without it, the yard would be green for a moment.</summary>
    [Fact]
    public void Snow_lies_on_a_yard_until_its_picture_from_afar_is_painted()
    {
        using var play = new ScenePlayer();
        play.Begin(GameState.TutorialsDone);
        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Wait(seconds: 7);
        play.Paint();
        var floor = play.Find($"Tiles {MyArea.Id.Default}").Get<YardFloor>();
        // Begins after the Paint above, so the snow seen from nearby is ready and what is held
        // back is the picture that zooming out asks for.
        using var mayPaint = HoldUp(play, static name => name.Contains("in snow"));
        play.Get<PinchToZoom>().ZoomTo(28);
        play.Wait(seconds: 1);
        // The picture from afar is still missing, so the floor must keep the snow it already has.
        Assert.True(floor.Snow?.IsPainted);

        mayPaint.Set();
        play.Paint();
        using var picture = play.Photograph();
        // Once the picture from afar is painted it shows the snow itself, and the separate one is
        // given up.
        Assert.Null(floor.Snow);
    }

    /// <summary>The land below is not in memory in winter, and would have holes.</summary>
    [Fact]
    public void Snow_melts_on_the_land_once_that_is_painted()
    {
        using var play = new ScenePlayer();
        play.SetWeather(isSnowing: true);
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        // In place before the park opens, so that no summer woods slip through. Names with
        // "Winter" pass, as the park has to be white at first.
        using var mayPaint = HoldUp(play, static name => name.StartsWith("Lot/Woods", StringComparison.Ordinal) && !name.Contains("Winter"));
        play.OpenPark();
        play.Paint();
        // ToList keeps the same lots for the checks before and after the thaw.
        var woods = play.Stage.Scenes[^1].Root.GetBelow<Lot>().Where(lot => lot.Object.Get<Picture>().Sprite!.Name.StartsWith("Lot/Woods", StringComparison.Ordinal)).ToList();
        play.Get<SnowingPlayer>().Stop();
        play.Wait(seconds: 7);
        // The 7 seconds would be enough for a thaw, but the land below is held back, so its snow
        // stays.
        Assert.All(woods, lot => Assert.NotNull(SnowOn(lot).Sprite));

        mayPaint.Set();
        play.Paint();
        play.Wait(seconds: 1);
        // Both must hold: the land shows its own picture, and the snow over it is gone. Snow that
        // vanished alone would leave a hole.
        Assert.All(woods, lot => Assert.True(lot.Object.Get<Picture>().IsEnabled));
        Assert.All(woods, lot => Assert.Null(SnowOn(lot).Sprite));

        static Picture SnowOn(Lot lot) => lot.Object.Find(nameof(WinterLook)).Get<Picture>();
    }

    /// <summary>Green lawns would look wrong in front of a white park.</summary>
    [Fact]
    public void The_picture_of_a_dialog_lies_in_snow_while_the_park_does()
    {
        using var play = new ScenePlayer();
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        play.OpenPark();
        var (snow, question) = (play.Get<SnowingPlayer>(), play.Get<DoubleOptionDialog>());
        foreach (var isWinter in new[] { true, false })
        {
            if (isWinter)
                snow.Play(SnowingPlayer.Endless);
            else
                snow.Stop();
            play.Wait(seconds: 8);
            question.Ask(new("Gifts") { Picture = new Vignette(ParkIllustrations.Gifts) }, new("No", question.Hide, Theme.Close), new("Yes", question.Hide, Theme.Pay));
            play.Wait(seconds: 1);
            play.Paint();
            using var picture = play.Photograph();
            using var pixels = picture.PeekPixels();
            var vignette = (Element)play.Find("TitleImage/Vignette");
            // Takes a point 30 units in from the right and bottom edges of the vignette and
            // carries it through the world and the canvas's camera to a pixel of the window.
            var at = vignette.GetAbove<Canvas>()!.Camera!.WorldToWindow(Vector2.Transform(new(vignette.Area.Right - 30, vignette.Area.Bottom + 30), vignette.ToWorld));
            pixels.GetPixelColor((int)at.X, (int)at.Y).ToHsv(out var hue, out var saturation, out _);
            // SkiaSharp gives hue in degrees and saturation from 0 to 100. Snow is judged by low
            // saturation alone, because the hue of a near-grey means little. Hue 100 with
            // saturation 50 passes as a summer lawn and fails as snow.
            Assert.True(isWinter ? saturation < 25 : hue is > 70 and < 150 && saturation > 30, $"Hue {hue}, saturation {saturation}");
            // Hidden again before the next round, because an open dialog stops the game time in
            // which the season has to turn.
            question.Hide();
            play.Wait(seconds: 1);
        }
    }

    [Fact]
    public void A_second_draw_of_sunshine_ends_the_winter_events_snow()
    {
        using var play = new ScenePlayer();
        play.SetWeather(isSnowing: false);
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        // Marks the snow event as not yet done. It must be stored before the park opens, since the
        // opening starts the event and with it the snow, despite the dry weather.
        play.Application.Get<Preferences>().Set($"TutorialManager{TutorialManager.Sequence.SnowingCandy}", false);
        play.OpenPark();
        Assert.True(play.Get<SnowingPlayer>().IsPlaying);

        // Just over two minutes, long enough for the weather to be drawn again.
        play.Wait(seconds: 121);
        Assert.False(play.Get<SnowingPlayer>().IsPlaying);
    }

    [Fact]
    public void The_winter_events_snow_outlasts_the_draw_of_the_weather_after_a_long_absence()
    {
        using var play = new ScenePlayer();
        play.SetWeather(isSnowing: false);
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        play.OpenPark();
        Assert.False(play.Get<SnowingPlayer>().IsPlaying);

        // Here the event becomes due only after the park has opened without snow, so it is the
        // return that has to start it.
        play.Application.Get<Preferences>().Set(TutorialManager.KeyOf(TutorialManager.Sequence.SnowingCandy), false);
        play.Stage.Tell(ApplicationEvent.Paused);
        // The calendar moves on its own, apart from the game time of Wait. Between Paused and
        // Resumed it stands for an hour's absence.
        play.Calendar.Advance(TimeSpan.FromHours(1));
        play.Stage.Tell(ApplicationEvent.Resumed);
        play.Wait(seconds: 1);
        Assert.True(play.Get<TutorialManager>().IsInSequenceProgress(TutorialManager.Sequence.SnowingCandy));
        // The weather is still set to dry, so this snow comes from the event and has survived the
        // draw made on return.
        Assert.True(play.Get<SnowingPlayer>().IsPlaying);
    }

    [Fact]
    public void Each_long_absence_brings_the_weather_of_the_forecast()
    {
        using var play = new ScenePlayer();
        play.Begin(GameState.TutorialsDone);
        var forecast = play.Application.Get<Forecast>();
        // The tuple is evaluated from left to right, so the forecast is read before the day
        // passes. ToList plays the twenty days once; a lazy query would play new ones for each
        // assertion.
        var days = Enumerable.Range(1, 20).Select(_ => (forecast.OpensInSnow, SnowsOnNextDay())).ToList();
        Assert.All(days, day => Assert.Equal(day.Item1, day.Item2));
        // As both halves of each pair are equal, two distinct pairs mean that snow and dry weather
        // both occurred. A forecast that never changes would fail.
        Assert.Equal(2, days.Distinct().Count());

        bool SnowsOnNextDay()
        {
            play.Stage.Tell(ApplicationEvent.Paused);
            play.Calendar.Advance(TimeSpan.FromDays(1));
            play.Stage.Tell(ApplicationEvent.Resumed);
            return play.Get<SnowingPlayer>().IsPlaying;
        }
    }

    /// <summary>Their bare soil must not show meanwhile, nor a summer lawn in the snow.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Yards_are_green_or_white_before_their_tiles_and_their_snow_are_painted(bool isSnowing)
    {
        using var play = new ScenePlayer();
        play.SetWeather(isSnowing);
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        var paint = play.Stage.SpriteCache.Paint;
        var isHeldUp = true;
        play.Stage.SpriteCache.Paint = (name, scale, draw) =>
        {
            // Holds a painter back by the first part of the picture's name: "Tiles/..." and
            // "Floor/..." wait, "Lot/Woods..." passes. The flag is read with Volatile because
            // painters run on other threads than the test that clears it.
            SpinWait.SpinUntil(() => !Volatile.Read(ref isHeldUp) || name.Split('/')[0] is not ("Tiles" or "Floor"));
            return paint(name, scale, draw);
        };
        play.OpenPark();
        AssertSeason(MyArea.Id.Default);

        // Enough coins for the sale below, which brings a second yard into view while its pictures
        // are held back too.
        play.Application.Get<CoinPersistence>().Value = 10_000;
        play.Get<YardSale>().Sell(Yard.Of(MyArea.Id.BuyableArea8), isDiscounted: false);
        play.Wait(seconds: 2);
        AssertSeason(MyArea.Id.BuyableArea8);
        // Lets the waiting painters go on, so that none is left spinning when the scene is
        // disposed of.
        Volatile.Write(ref isHeldUp, false);

        void AssertSeason(MyArea.Id yard)
        {
            // Looks 6 cells from the centre along both axes of the grid, at lawn within the yard.
            var (hue, saturation) = ColorAt(play, Yard.Of(yard).Center + new Vector2(-6));
            Assert.True(isSnowing ? saturation < 12 : hue is > 70 and < 130 && saturation > 30, $"{yard}: hue {hue}, saturation {saturation}");
        }
    }

    [Fact]
    public void Grass_that_returns_in_winter_is_white_before_its_snow_is_painted()
    {
        using var play = new ScenePlayer();
        play.SetWeather(isSnowing: true);
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        play.OpenPark();
        play.Paint();
        var place = new Vector2(4, -6);
        var tile = play.Application.Get<TileGameObjectList>().FindIn(Area.Around(place, new(.1f))).Single();
        // Record and cell are kept before the tile is taken away, as the same grass is put back
        // from them below.
        var record = tile.Data;
        var cell = tile.WorldCellIndex;
        tile.DropToOldBox();
        play.Wait(seconds: 1);
        play.Paint();
        // Proves that the place is not white without its grass. Otherwise the last check could
        // pass on snow that was there before.
        Assert.True(ColorAt(play, place).Saturation > 12);

        // The hold-up starts only now, so the floor's earlier pictures are done and what waits is
        // the one that the returned tile needs.
        var isHeldUp = true;
        var paint = play.Stage.SpriteCache.Paint;
        play.Stage.SpriteCache.Paint = (name, scale, draw) =>
        {
            SpinWait.SpinUntil(() => !Volatile.Read(ref isHeldUp) || !name.StartsWith("Floor", StringComparison.Ordinal));
            return paint(name, scale, draw);
        };
        var returned = play.Get<Pools>().Spawn(record.Id)!;
        returned.ShowAt(record, cell);
        returned.Place();
        play.Wait(seconds: 1);
        // The snow for the new floor is still unpainted here, so something else must already make
        // the place white.
        Assert.InRange(ColorAt(play, place).Saturation, 0, 12);
        Volatile.Write(ref isHeldUp, false);
    }

    /// <summary>No frame is drawn here, as for land out of sight: only what is requested ahead gets painted.</summary>
    [Fact]
    public void Land_that_comes_into_view_in_winter_is_never_green()
    {
        using var play = new ScenePlayer();
        play.OpenPark();
        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Wait(seconds: 1);
        // Finishes what was requested in the first second, before the season turns; later requests
        // get no such help.
        play.Stage.SpriteCache.Finish();
        play.Wait(seconds: 6);
        play.Tap("EditButton");

        // Goes from each settled snow to the ground that carries it, and groups by name whether
        // the green picture of that ground is switched on.
        var land = play.Stage.Scenes[^1].Root.GetBelow<SettledSnow>()
            .Select(snow => snow.Object.Parent!)
            .Where(ground => ground.Name is "Lot" or "Plants")
            .ToLookup(ground => ground.Name, ground => ground.Get<Picture>().IsEnabled);
        // The next check would also pass on an empty group, so this one makes sure that there are
        // plants to look at.
        Assert.Equal(8, land["Plants"].Count());
        Assert.DoesNotContain(true, land["Plants"].Concat(land["Lot"]));
    }

    /// <summary>All of a full park would take 60 MB.</summary>
    [Fact]
    public void The_snow_of_a_yard_is_painted_by_itself_only_near_the_view()
    {
        using var play = new ScenePlayer();
        play.SetWeather(isSnowing: true);
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        Estate.Furnish(play.Application, yards: 49);
        play.OpenPark();
        play.Paint();
        var floors = play.Stage.Scenes[^1].Root.GetBelow<YardFloor>().ToList();
        // At least one floor has its own snow, but fewer than half of the 49 do.
        Assert.InRange(floors.Count(floor => floor.Snow != null), 1, 24);

        var last = floors.Single(floor => floor.Object.Name == $"Tiles {MyArea.Id.BuyableArea48}");
        Assert.Null(last.Snow);
        // Moving the camera to the far yard is enough to have its snow painted; nothing else about
        // the yard changes.
        play.Get<MainCamera>().Object.Position = last.BackCorner;
        play.Wait(seconds: 1);
        play.Paint();
        Assert.True(last.Snow?.IsPainted);
    }

    /// <summary>Each season of a place takes as much memory as the other.</summary>
    [Fact]
    public void A_wild_place_is_painted_only_in_its_season()
    {
        using var play = new ScenePlayer();
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        play.OpenPark();
        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Wait(seconds: 7);
        play.Travel(WildlifeArea.Id.WindBlowBench);
        play.Paint();
        Assert.False(IsPainted("Summer"));
        Assert.True(IsPainted("Winter"));

        play.Get<SnowingPlayer>().Stop();
        play.Wait(seconds: 7);
        play.Paint();
        // Paint completes the summer pictures, and one more frame lets the place switch over to
        // them.
        play.Step();
        Assert.True(IsShown("Summer"));
        Assert.False(IsShown("Winter"));

        bool IsShown(string season) => play.Find($"WindBlowBench/{season}").Active;

        // Inactive pictures are included on purpose: the season not shown is switched off, and
        // without them it would count as unpainted whatever it holds.
        bool IsPainted(string season) =>
            play.Find($"WindBlowBench/{season}").GetBelow<Picture>(alsoInactive: true).Any(picture => picture.Sprite!.IsPainted);
    }

    [Fact]
    public void Butterflies_rest_while_there_is_snow_and_a_snowman_stands_while_all_is_white()
    {
        using var play = new ScenePlayer();
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        new Gardener(play.Application).Put(Furniture.Id.ButterflyFlowerGarden, 13, 13);
        play.OpenPark();
        var snow = play.Get<SnowingPlayer>();
        var root = play.Stage.Scenes[^1].Root;
        snow.Stop();
        play.Wait(seconds: 8);
        AssertShown(butterflies: 1, isWinter: false);

        snow.Play(SnowingPlayer.Endless);
        play.Wait(seconds: 7);
        AssertShown(butterflies: 0, isWinter: true);

        snow.Stop();
        play.Wait(seconds: 8);
        AssertShown(butterflies: 1, isWinter: false);

        // Ties three signs to one season: in summer the garden's frame has a sprite and no snowman
        // stands; in winter it is the other way round. The alpha of butterflies is compared
        // exactly, so they must have finished fading.
        void AssertShown(float butterflies, bool isWinter)
        {
            Assert.All(root.GetBelow<Butterfly>(), butterfly => Assert.Equal(butterflies, butterfly.Object.Get<Picture>().Alpha));
            Assert.Equal(!isWinter, play.Find("ButterflyFlowerGarden/SortingGroup/Frame").Get<Picture>().Sprite != null);
            Assert.Equal(isWinter, root.GetBelow<Picture>().Any(picture => picture.Sprite?.Name == "Snowman"));
        }
    }

    /// <summary>A dialog stops game time and shows a still picture of the park.</summary>
    [Fact]
    public void A_dialog_is_never_open_over_the_mist()
    {
        using var play = new ScenePlayer();
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        play.OpenPark();
        play.Get<SnowingPlayer>().Stop();
        play.Wait(seconds: 7);
        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        // Stops partway into the mist, where a dialog would otherwise freeze it. The bound on
        // frames ends the test if no mist comes.
        for (var frames = 0; play.Get<SnowingPlayer>().Mist < .4f; frames++)
        {
            Assert.InRange(frames, 0, 360);
            play.Step();
        }

        play.Get<TipJarDialog>().Show();
        play.Step(5);
        Assert.True(play.Get<MainCamera>().Camera.IsStill);
        // The dialog does not wait for the mist: within five frames the change has been carried to
        // its end, with winter in place and clear air.
        Assert.True(play.Get<SnowingPlayer>() is { IsWinter: true, Mist: 0 });
    }

    [Fact]
    public void A_dialog_has_one_veil_over_the_park_in_every_season_and_another_over_the_kitchen()
    {
        using var play = new ScenePlayer();
        play.Begin(GameState.OwnsEverything);
        play.Get<SnowingPlayer>().Stop();
        play.Wait(seconds: 7);
        Assert.Equal(Theme.ParkVeil, VeilOfDialog());

        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Wait(seconds: 7);
        Assert.Equal(Theme.ParkVeil, VeilOfDialog());

        // Serving a guest brings the player into the kitchen, where the other veil is expected.
        new Cook(play).Welcome(play.Get<PetAttacher>().Attached[0], Recipes.Fountain[1]);
        Assert.Equal(Theme.Veil, VeilOfDialog());

        // Showing the dialog chooses the veil, which can still be read after hiding. It is hidden
        // at once because an open dialog would stop the game time that the next wait needs.
        SkiaSharp.SKColor VeilOfDialog()
        {
            var dialog = play.Get<TipJarDialog>();
            dialog.Show();
            dialog.Hide();
            return dialog.Veil;
        }
    }

    [Fact]
    public void Snow_lies_on_a_piece_from_whichever_side_it_is_seen()
    {
        using var play = new ScenePlayer();
        play.Begin(GameState.OwnsEverything);
        var bench = play.Stage.Scenes[^1].Root.GetBelow<ItemSprites>().First(sprites => sprites.Object.Name == "Bench1");
        var (body, snow) = (bench.Object.Find("SortingGroup/Sprite"), bench.Object.Find($"SortingGroup/{nameof(PieceSnow)}"));
        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Wait(seconds: 7);
        foreach (var isFlipped in new[] { false, true })
        {
            bench.IsFlipped = isFlipped;
            play.Step();
            // Look is read anew after each flip, so the snow must have changed to the sprite for
            // that side, at the body's position and fully opaque.
            Assert.Equal((body.Position, bench.Look.Snow, 1), (snow.Position, snow.Get<Picture>().Sprite, snow.Get<Picture>().Alpha));
        }

        play.Get<SnowingPlayer>().Stop();
        play.Wait(seconds: 7);
        Assert.Null(snow.Get<Picture>().Sprite);
    }

    /// <summary>Tulips are larger than what flowers in the snow.</summary>
    [Fact]
    public void A_flower_of_summer_does_not_look_out_behind_the_one_of_winter()
    {
        using var play = new ScenePlayer();
        GameStates.FinishTutorials(play.Application);
        new Gardener(play.Application).Put(Furniture.Id.YellowFlowerGarden, 8, 20);
        play.OpenPark();
        play.Get<SnowingPlayer>().Stop();
        play.Wait(seconds: 7);
        // Shows that the count finds the summer flower at all; without it, the near zero expected
        // in winter would prove nothing.
        Assert.InRange(YellowPixels(), 50, 2000);

        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Wait(seconds: 7);
        Assert.InRange(YellowPixels(), 0, 5);

        // Counts strong yellow in a square of 48 by 48 pixels around the flower's head. The index
        // i runs over 4 * 24 * 24 = 2304 pixels, with i % 48 as column and i / 48 as row: i = 50
        // is column 2, row 1, which lies 22 left of the head and 23 above it.
        int YellowPixels()
        {
            const int reach = 24;
            var camera = play.Get<MainCamera>();
            var head = play.Find("YellowFlowerGarden").WorldPosition + new Vector2(0, .6f);
            // Brings the head to the middle of the view, so that the whole square lies within the
            // picture.
            camera.Focus(head);
            play.Paint();
            play.Step(2);
            using var picture = play.Stage.Photograph();
            using var pixels = picture.PeekPixels();
            var at = camera.Camera.WorldToWindow(head);
            return Enumerable.Range(0, 4 * reach * reach).Count(i =>
            {
                pixels.GetPixelColor((int)at.X - reach + i % (2 * reach), (int)at.Y - reach + i / (2 * reach)).ToHsv(out var hue, out var saturation, out _);
                return hue is > 30 and < 60 && saturation > 50;
            });
        }
    }

    [Fact]
    public void The_leaf_over_a_cat_is_white_only_while_it_snows()
    {
        using var play = new ScenePlayer();
        play.Begin(GameState.TutorialsDone);
        var cat = play.Wild(BreedScriptableDictionary.Key.Chou);
        play.Travel(cat.AreaId);
        play.Get<SnowingPlayer>().Stop();
        cat.Show();
        Assert.Equal(Art.Pose.Shelter, cat.Actor.Pose);

        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        // No frame passes after Play or Stop, so the pose must follow the falling snow itself and
        // not the season, which turns later.
        Assert.Equal(Art.Pose.ShelterFromSnow, cat.Actor.Pose);

        play.Get<SnowingPlayer>().Stop();
        Assert.Equal(Art.Pose.Shelter, cat.Actor.Pose);
    }

    /// <summary>At a point of the isometric grid, which comes into the middle of the view.</summary>
    private static (float Hue, float Saturation) ColorAt(ScenePlayer play, Vector2 place)
    {
        var camera = play.Get<MainCamera>();
        camera.Focus(Isometric.PositionOf(place));
        play.Step(2);
        using var picture = play.Stage.Photograph();
        using var pixels = picture.PeekPixels();
        var at = camera.Camera.WorldToWindow(Isometric.PositionOf(place));
        pixels.GetPixelColor((int)at.X, (int)at.Y).ToHsv(out var hue, out var saturation, out _);
        return (hue, saturation);
    }

    /// <summary>Until the event is set, no picture with such a name is painted.</summary>
    internal static ManualResetEventSlim HoldUp(ScenePlayer play, Func<string, bool> isHeldUp)
    {
        var mayPaint = new ManualResetEventSlim();
        var paint = play.Stage.SpriteCache.Paint;
        play.Stage.SpriteCache.Paint = (name, scale, draw) =>
        {
            if (isHeldUp(name))
                mayPaint.Wait();
            return paint(name, scale, draw);
        };
        return mayPaint;
    }
}
