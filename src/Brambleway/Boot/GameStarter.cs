using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>Opens play: the camera comes down to the player's yard, and then the game begins.</summary>
public sealed class GameStarter : Component
{
    private const float TransitionSeconds = 1.2f;

    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly StartGameSubject startGameSubject = null!;
    [Inject] private readonly TransitEndSubject transitEndSubject = null!;

    public bool IsStart { get; private set; }

    protected override void FirstFrame()
    {
        areas.Move(Areas.Id.My);
        mainCamera.Camera.Size = mainCamera.ZoomMax;
        mainCamera.Camera.ZoomTo(MainCamera.ZoomDefault, TransitionSeconds);
        CallLater(OnTransitionEnd, TransitionSeconds);
    }

    private void OnTransitionEnd()
    {
        IsStart = true;
        startGameSubject.subject.OnNext(default);
        transitEndSubject.subject.OnNext(default);
    }

    /// <summary>Play has begun.</summary>
    public sealed class StartGameSubject : Subject<StartGameSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>The opening has come to its end.</summary>
    public sealed class TransitEndSubject : Subject<TransitEndSubject.Event>
    {
        public readonly record struct Event;
    }
}
