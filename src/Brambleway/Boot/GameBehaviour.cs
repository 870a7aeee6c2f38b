using Engine;

namespace Brambleway;

/// <summary>Follows the status of the game while it is enabled, from the present one on.</summary>
public abstract class GameBehaviour : Component
{
    [Inject] private readonly Game game = null!;

    private IDisposable? gameStatus;
    private IDisposable? pauseStatus;

    protected virtual void OnReceiveGameEvent(Game.Status status) { }

    protected virtual void OnReceiveGamePauseEvent(Game.PauseStatus status) { }

    protected override void Enabled()
    {
        gameStatus = game.GameStatus.Subscribe(OnReceiveGameEvent);
        pauseStatus = game.GamePauseStatus.Subscribe(OnReceiveGamePauseEvent);
    }

    protected override void Disabled()
    {
        gameStatus?.Dispose();
        pauseStatus?.Dispose();
    }
}
