/*
 * Runs the game without a window of its own and watches which pieces of land are painted, when,
 * and at what scale. Both tests replace the sprite cache's paint function with one that takes
 * notes and then calls the former one. The first also holds painting back with an event, to
 * photograph the land while only its coarse picture exists. Concurrent collections hold the notes
 * because painting may happen on worker threads.
 */
using System.Collections.Concurrent;
using Engine;
using Player;
using SkiaSharp;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class LandTests
{
    /// <summary>The country around the park would take 60 MB. Until it is painted anew, the coarse picture must leave no hole.</summary>
    [Fact]
    public void Land_is_painted_coarsely_until_the_player_comes_near()
    {
        var finest = new ConcurrentDictionary<string, float>();
        using var mayPaint = new ManualResetEventSlim(true);
        using var play = new ScenePlayer();
        play.SetWeather(isSnowing: false);
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        var paint = play.Stage.SpriteCache.Paint;
        play.Stage.SpriteCache.Paint = (name, scale, draw) =>
        {
            // Blocks the painting thread while the event is reset, so the event must be set again
            // before the test waits for painting to finish.
            mayPaint.Wait();
            // Keeps the largest scale seen per name: after 1, 2 and 1 again, the entry stays 2.
            finest.AddOrUpdate(name, scale, (_, other) => MathF.Max(scale, other));
            return paint(name, scale, draw);
        };
        play.OpenPark();
        var camera = play.Get<MainCamera>();
        camera.GlideToSize(camera.ZoomMax);
        play.Wait(seconds: 1);
        play.Paint();
        // The list must be fixed here, since the camera moves later and the query would then find
        // other lots in sight.
        var lots = play.Stage.Scenes[^1].Root.GetBelow<Lot>().Where(lot => lot.Object.Get<Picture>().IsSeen).ToList();
        var coarse = lots.Min(ScaleOf);
        Assert.Contains(lots, lot => ScaleOf(lot) > 1.9f * coarse);

        var far = lots.First(lot => ScaleOf(lot) == coarse);
        // Closed before the camera moves, so that the finer picture cannot be ready when the first
        // photograph is taken.
        mayPaint.Reset();
        camera.Focus(far.Middle);
        play.Step(2);
        using var before = play.Stage.Photograph();
        mayPaint.Set();
        play.Paint();
        using var after = play.Photograph();
        // Coming near doubles the scale, and the limit below lets the two photographs differ by 25
        // of 255 steps on average.
        Assert.Equal(2 * coarse, ScaleOf(far), .01f);
        Assert.InRange(DifferenceInTheMiddle(before, after), 0, 25);

        float ScaleOf(Lot lot) => finest.GetValueOrDefault($"{lot.Object.Get<Picture>().Sprite!.Name} small");
    }

    /// <summary>The player would wait for it a second time. A new game begins in summer, also in December.</summary>
    [Theory]
    [InlineData(6, true)]
    [InlineData(12, true)]
    [InlineData(12, false)]
    public void Land_is_painted_before_the_play_scene_is_shown(int month, bool isNewGame)
    {
        using var play = new ScenePlayer(calendar: new(new DateTimeOffset(2026, month, 27, 9, 0, 0, TimeSpan.Zero))) { IsNewcomer = isNewGame };
        // Only a returning player gets a prepared game state; a newcomer starts from nothing.
        if (!isNewGame)
            GameStates.Prepare(play.Application, GameState.TutorialsDone);
        var painted = new ConcurrentQueue<string>();
        var paint = play.Stage.SpriteCache.Paint;
        play.Stage.SpriteCache.Paint = (name, scale, draw) =>
        {
            if (name.StartsWith("Lot/Garden", StringComparison.Ordinal) || name.StartsWith("Lot/Woods", StringComparison.Ordinal))
                painted.Enqueue(name);
            return paint(name, scale, draw);
        };
        play.Game.Start();
        play.WaitForWorkers(() => play.Stage.Find("Play") != null, "the play scene");
        Assert.NotEmpty(painted);
        // From here on, only land painted between the arrival of the play scene and the end of the
        // splash screen is counted, and there must be none.
        painted.Clear();
        play.WaitForWorkers(() => !play.Application.Get<SplashScreen>().IsShowing, "the park");
        Assert.Empty(painted);
    }

    /// <summary>The mean difference of a colour channel.</summary>
    private static double DifferenceInTheMiddle(SKImage one, SKImage other)
    {
        using var pixels = one.PeekPixels();
        using var otherPixels = other.PeekPixels();
        // Walks a square of 100 by 100 pixels around the middle, row by row: i = 250 is column 50
        // of row 2, which lies at the middle column and 48 pixels above the middle. Both pictures
        // must cover the pixels that the first one's size selects.
        return Enumerable.Range(0, 100 * 100).Average(i =>
        {
            var (x, y) = (one.Width / 2 - 50 + i % 100, one.Height / 2 - 50 + i / 100);
            var (color, otherColor) = (pixels.GetPixelColor(x, y), otherPixels.GetPixelColor(x, y));
            return (Math.Abs(color.Red - otherColor.Red) + Math.Abs(color.Green - otherColor.Green) + Math.Abs(color.Blue - otherColor.Blue)) / 3.0;
        });
    }
}
