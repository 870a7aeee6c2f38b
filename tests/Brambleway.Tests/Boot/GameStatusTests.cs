using Player;

namespace Brambleway.Tests;

public sealed class GameStatusTests
{
    [Fact]
    public void Whoever_is_enabled_hears_of_the_present_status_and_of_each_new_one()
    {
        using var play = new ScenePlayer();
        PlayScene.Open(play.Application);
        var listener = new Listener();
        play.Find("World").Add(listener);
        var game = play.Get<Game>();
        game.StartGame();
        play.Step(3);
        game.Pause();
        game.Pause();
        Assert.Equal(0, play.Stage.Clocks.GameSpeed);
        listener.On = false;
        game.Resume();
        listener.On = true;

        Assert.Equal(1, play.Stage.Clocks.GameSpeed);
        Assert.Equal(["Boot", "None", "GameStart", "StageStart", "GamePause", "StageStart", "GameResume"], listener.Log);
    }

    private sealed class Listener : GameBehaviour
    {
        public List<string> Log { get; } = [];

        protected override void OnReceiveGameEvent(Game.Status status) => Log.Add($"{status}");

        protected override void OnReceiveGamePauseEvent(Game.PauseStatus status) => Log.Add($"{status}");
    }
}
