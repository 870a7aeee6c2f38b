using System.Runtime.CompilerServices;
using Engine;
using Player;
using SkiaSharp;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class PlaySceneTests
{
    /// <summary>
    /// Both containers create everything they bind, so a missing binding fails here. So does a component that never unsubscribes
    /// from a longer-lived publisher, which would leak the whole scene.
    /// </summary>
    [Fact]
    public void Opens_twice_without_leftovers()
    {
        using var play = new ScenePlayer();
        play.Application.Start();
        var first = OpenAndClose(play);
        OpenAndClose(play);
        GC.Collect();
        Assert.False(first.IsAlive);
    }

    /// <summary>The sprite cache keeps the drawings of all windows: one that refers to its element or component would keep the whole scene.</summary>
    [Theory]
    [InlineData(540, 960)]
    [InlineData(1600, 900)]
    public void Leaves_nothing_behind_after_all_windows_have_been_painted(int width, int height)
    {
        using var play = new ScenePlayer(width: width, height: height);
        play.Application.Start();
        play.Stage.SpriteCache.Paint = static (_, _, _) => (SKImage.Create(new SKImageInfo(1, 1)), default);
        var first = OpenAndClose(play, ShowWindows);
        OpenAndClose(play);
        GC.Collect();
        Assert.False(first.IsAlive);
    }

    [Fact]
    public void Opens_after_some_seconds_of_the_game()
    {
        using var play = new ScenePlayer();
        play.Application.Start();
        play.Stage.Show(new Container(play.Application), new SceneObject("Before")
        {
            Components = [new LazySceneStarter(() => PlayScene.Build(play.Application), laziness: 1)],
        });
        play.Stage.Clocks.Hold(this);
        play.Wait(seconds: 2);
        Assert.Null(play.Stage.Find("Play"));
        play.Stage.Clocks.Release(this);
        play.Wait(seconds: 1.1);
        Assert.Equal((null, "Play"), (play.Stage.Find("Before")?.Name, play.Stage.Find("Play")?.Name));
    }

    [Theory]
    [InlineData(590, 1280)]
    [InlineData(1280, 720)]
    [InlineData(1600, 900)]
    [InlineData(1680, 720)]
    [InlineData(2560, 1440)]
    public void The_opening_clouds_cover_a_window_that_has_changed_and_none_vanishes_in_sight(int width, int height)
    {
        using var play = new ScenePlayer();
        PlayScene.Open(play.Application);
        play.Step();
        play.Stage.View.Resize(width, height);
        var screen = (Element)play.Find("CloudTransition");
        var groups = screen.Children.Where(static child => child.Name.StartsWith("Clouds", StringComparison.Ordinal)).ToArray();
        play.Stage.Photograph().Dispose();
        play.Stage.SpriteCache.Finish();
        Assert.All(groups, group =>
        {
            Assert.InRange(screen.Width / 2, 0, Clouds(group).Max(static cloud => cloud.Right));
            Assert.InRange(-screen.Width / 2, Clouds(group).Min(static cloud => cloud.Left), 0);
        });
        play.Wait(seconds: 2);
        Assert.All(groups, group =>
        {
            Assert.False(group.Active);
            Assert.All(Clouds(group), cloud => Assert.InRange(MathF.Max(cloud.Left, -cloud.Right), screen.Width / 2, float.MaxValue));
        });

        static IEnumerable<(float Left, float Right)> Clouds(SceneObject row) =>
            from Element column in row.Children
            where column.Active
            from image in column.Children.OfType<Image>()
            let middle = ((Element)row).AnchoredPosition.X + column.AnchoredPosition.X + image.AnchoredPosition.X
            let half = image.Sprite!.Extent.Width / 2 * image.Scale.X
            select (middle - half, middle + half);
    }

    /// <summary>A separate method, so that no stack variable refers to the scene afterwards.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference OpenAndClose(ScenePlayer play, Action<ScenePlayer>? visit = null)
    {
        var scene = PlayScene.Open(play.Application);
        play.Wait(seconds: .5);
        Assert.Equal("MainCamera", play.Find("MainCamera").Name);
        Assert.DoesNotContain("window_open", play.Audio.Played);
        visit?.Invoke(play);
        play.Stage.Close(scene);
        Assert.Null(play.Stage.Find("MainCamera"));
        Assert.Equal(0, play.Stage.Tweens.Count);
        return new(scene.Root);
    }

    private static void ShowWindows(ScenePlayer play)
    {
        var prewarmer = play.Find("Screen").Get<Prewarmer>();
        play.WaitForWorkers(
            () =>
            {
                play.Stage.Photograph().Dispose();
                return prewarmer.IsDone;
            },
            "the last prewarming");
        foreach (var window in play.Stage.Scenes[^1].Root.GetBelow<Window>().Where(static window => window is not Closet).ToArray())
        {
            window.Show();
            play.Wait(seconds: 1);
            play.Stage.Photograph().Dispose();
            window.Hide();
            play.Wait(seconds: .5);
        }
    }
}
