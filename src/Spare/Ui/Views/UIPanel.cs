using Engine;

namespace Brambleway;

/// <summary>Shows and hides its object's first child according to the game status.</summary>
public sealed class UIPanel : GameBehaviour
{
    private readonly R3.Subject<bool> status = new();
    private SceneObject panel = null!;

    /// <summary>The statuses that show it and those that hide it; one in both lists toggles it.</summary>
    public IReadOnlyList<(Game.Status Status, bool Shows)> OnStatus { get; init; } = [];

    public IReadOnlyList<(Game.PauseStatus Status, bool Shows)> OnPauseStatus { get; init; } = [];

    /// <summary>Whether it was just shown or hidden.</summary>
    public R3.Observable<bool> StatusAsObservable => status;

    public void Show() => Switch(true);

    public void Hide() => Switch(false);

    protected override void Created() => panel = Object.Children[0];

    protected override void OnReceiveGameEvent(Game.Status status) => Follow(OnStatus, (status, !panel.Active));

    protected override void OnReceiveGamePauseEvent(Game.PauseStatus status) => Follow(OnPauseStatus, (status, !panel.Active));

    private void Follow<T>(IReadOnlyList<(T, bool Shows)> rows, (T, bool Shows) change)
    {
        if (rows.Contains(change))
            Switch(change.Shows);
    }

    private void Switch(bool isShown)
    {
        panel.Active = isShown;
        status.OnNext(isShown);
    }
}
