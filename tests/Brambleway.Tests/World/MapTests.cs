using System.Numerics;
using Player;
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

    private ContextMenu? Menu => play.Get<ContextMenus>().CurrentMenu;

    private TutorialManager Tutorials => play.Application.Get<TutorialManager>();

    private Vector2 Sight => play.Get<MainCamera>().Object.WorldPosition;

    [Fact]
    public void The_map_leads_home_and_nowhere_else_yet()
    {
        var (home, park) = (Sight, Menu);
        play.Drag(new(100, 300), new(400, 500));
        play.Wait(seconds: 1);
        Assert.NotEqual(home, Sight);

        Tap("MapButton");
        Assert.IsType<Map>(Menu);
        Tap($"{Places}/Fountain");
        Assert.Equal("negative", play.Audio.Played[^1]);
        Assert.NotEqual(home, Sight);
        Tap($"{Places}/HomeFastTravelButton");
        Assert.Equal(home, Sight);
        Assert.IsType<Map>(Menu);

        play.TapAt(new(270, 250));
        play.Wait(seconds: 1);
        Assert.Same(park, Menu);
        Assert.Null(play.Find("Map").FindActive("Container"));
    }

    [Fact]
    public void Tutorials_say_when_the_map_opens()
    {
        Tutorials.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        Tutorials.Step(Step.ClickEditButton);
        Tap("MapButton");
        Assert.IsNotType<Map>(Menu);
        Tutorials.Step(Step.ClickMapButton);
        Tap("MapButton");
        Assert.Equal(Step.ClickBenchButton, Tutorials.CurrentTutorial);
        play.TapAt(new(270, 250));
        Assert.Equal(Step.ClickMapButton, Tutorials.CurrentTutorial);
    }

    public void Dispose() => play.Dispose();

    private void Tap(string path)
    {
        play.Tap(path);
        play.Wait(seconds: 1);
    }
}
