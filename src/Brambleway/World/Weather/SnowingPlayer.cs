using Engine;

namespace Brambleway;

/// <summary>Lets it snow: switches the particle players below its object on and off.</summary>
public sealed class SnowingPlayer : Component
{
    /// <summary>As a duration: snow until <see cref="Stop"/>.</summary>
    public const int Endless = -1;

    private const float SettleSeconds = 6;

    [Inject] private readonly GameStarter gameStarter = null!;

    private readonly R3.Subject<R3.Unit> changes = new();
    private Routine? timedStop;

    public bool IsPlaying { get; private set; }

    /// <summary>How much snow lies, from 0 to 1.</summary>
    public float Settled { get; private set; }

    /// <summary>Whether most of the land is white.</summary>
    public bool IsWinter => Settled > .5f;

    /// <summary>Whether it snows, or any snow lies.</summary>
    public bool HasSnow => IsPlaying || Settled > 0;

    /// <summary>Whether the snow that lies grows no more, and does not melt.</summary>
    public bool IsSteady => Settled == (IsPlaying ? 1 : 0);

    /// <summary>Published when it begins or stops to snow.</summary>
    public R3.Observable<R3.Unit> Changes => changes;

    public void Play(int duringSec)
    {
        Switch(on: true);
        timedStop?.Stop();
        if (duringSec != Endless)
            StartRoutine(ref timedStop, StopAfter(duringSec));
    }

    public void Stop() => Switch(on: false);

    /// <summary>Behind winter's loading page: the park begins white, and its summer look is never painted.</summary>
    private bool SettlesAtOnce => !gameStarter.IsTransitEnd && WeatherSystem.IsDecember(Stage.Clocks);

    /// <summary>All the snow also settles at once behind a dialog, which stops game time and shows a still picture of the park.</summary>
    protected override void Updated(float seconds)
    {
        var step = seconds == 0 || SettlesAtOnce ? 1 : seconds / SettleSeconds;
        Settled = Math.Clamp(Settled + (IsPlaying ? step : -step), 0, 1);
    }

    private IEnumerable<Wait> StopAfter(int seconds)
    {
        yield return Wait.RealSeconds(seconds);
        Stop();
    }

    private void Switch(bool on)
    {
        IsPlaying = on;
        if (SettlesAtOnce)
            Settled = on ? 1 : 0;
        foreach (var particlePlayer in Object.Children)
            particlePlayer.Active = on;
        changes.OnNext(default);
    }
}
