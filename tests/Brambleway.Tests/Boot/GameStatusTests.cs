using Engine;
using Player;
using R3;

namespace Brambleway.Tests;

public sealed class GameStatusTests : IDisposable
{
    private readonly ScenePlayer play = new();
    private readonly Game game = new();

    public GameStatusTests()
    {
        PlayScene.Open(play.Application);
        play.Stage.Scenes[^1].Container.Instance(game);
        play.Find("World").Add(game);
    }

    [Fact]
    public void An_enabled_behaviour_receives_the_current_status_and_each_change()
    {
        var listener = new Listener();
        play.Find("World").Add(listener);
        game.StartGame();
        play.Step(3);
        game.Pause();
        game.Pause();
        Assert.Equal(0, play.Stage.Clocks.GameSpeed);
        listener.On = false;
        game.Resume();
        listener.On = true;

        Assert.Equal(1, play.Stage.Clocks.GameSpeed);
        Assert.Equal(["GameStart", "StageStart0", "GamePause", "StageStart0", "GameResume"], listener.Log);
    }

    [Fact]
    public void A_panel_comes_and_goes_with_the_status()
    {
        var panel = new UIPanel
        {
            OnStatus = [(Game.Status.StageStart, true), (Game.Status.SliceStart, true), (Game.Status.SliceStart, false)],
            OnPauseStatus = [(Game.PauseStatus.GamePause, false)],
        };
        var log = new List<bool>();
        panel.StatusAsObservable.Subscribe(log.Add);
        play.Find("World").Add(new SceneObject("Panel") { Components = [panel], Children = [new("Board") { Active = false }] });
        game.StartGame();
        play.Step(3);
        game.StartSlice();
        game.Pause();
        game.StartStage();
        Assert.Equal([true, false, true], log);
        Assert.True(panel.Object.Find("Board").Active);
    }

    public void Dispose() => play.Dispose();

    private sealed class Listener : GameBehaviour
    {
        public List<string> Log { get; } = [];

        protected override void OnGameStart() => Log.Add("GameStart");

        protected override void OnStageStart(int stageId) => Log.Add($"StageStart{stageId}");

        protected override void OnGamePause() => Log.Add("GamePause");

        protected override void OnGameResume() => Log.Add("GameResume");
    }
}
