/*
 * Turns two status streams of the injected game into virtual methods that a subclass overrides as
 * needed. Enabled subscribes to both streams and Disabled ends both subscriptions, so handlers
 * follow the component's enabled state. A status passes through one of the two OnReceive methods,
 * which picks the matching handler.
 */
using Engine;

namespace Brambleway;

/// <summary>Receives the game's current status and its changes while it is enabled.</summary>
public abstract class GameBehaviour : Component
{
    [Inject] private readonly Game game = null!;

    /// <summary>
    /// Both subscriptions are null until the first Enabled, which is why Disabled disposes them
    /// conditionally.
    /// </summary>
    private IDisposable? gameStatus;
    private IDisposable? pauseStatus;

    /// <summary>
    /// An override that does not call this base method cuts off the separate stage, slice and carve
    /// handlers.
    /// </summary>
    protected virtual void OnReceiveGameEvent(Game.Status status)
    {
        // OnStageStart is overloaded; Action takes no argument, so the parameterless one is
        // chosen. A status without a row gives null and is ignored.
        Action? handler = status switch
        {
            Game.Status.GameStart => OnGameStart,
            Game.Status.StageStart => OnStageStart,
            Game.Status.SliceStart => OnSliceStart,
            Game.Status.SliceFail => OnSliceFail,
            Game.Status.SliceEnd => OnSliceEnd,
            Game.Status.CarveStart => OnCarveStart,
            Game.Status.CarveFail => OnCarveFail,
            Game.Status.CarveEnd => OnCarveEnd,
            Game.Status.StageEnd => OnStageEnd,
            Game.Status.GameEnd => OnGameEnd,
            _ => null,
        };
        handler?.Invoke();
    }

    protected virtual void OnReceiveGamePauseEvent(Game.PauseStatus status)
    {
        if (status == Game.PauseStatus.GamePause)
            OnGamePause();
        else if (status == Game.PauseStatus.GameResume)
            OnGameResume();
    }

    /// <summary>
    /// Bridges to the overridable version, which therefore receives stage id 0 from the status
    /// stream.
    /// </summary>
    protected void OnStageStart() => OnStageStart(0);

    protected virtual void OnGameStart() { }

    protected virtual void OnStageStart(int stageId) { }

    protected virtual void OnSliceStart() { }

    protected virtual void OnSliceFail() { }

    protected virtual void OnSliceEnd() { }

    protected virtual void OnCarveStart() { }

    protected virtual void OnCarveFail() { }

    protected virtual void OnCarveEnd() { }

    protected virtual void OnStageEnd() { }

    protected virtual void OnGameEnd() { }

    protected virtual void OnGamePause() { }

    protected virtual void OnGameResume() { }

    /// <summary>
    /// An override has to call the base method, or no status arrives.
    /// </summary>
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
