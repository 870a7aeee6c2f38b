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
    private IDisposable? timedStop;

    public bool IsPlaying { get; private set; }

    /// <summary>How much snow lies, from 0 to 1.</summary>
    public float Settled { get; private set; }

    /// <summary>Whether most of the land is white.</summary>
    public bool IsWinter => Settled > .5f;

    /// <summary>Whether the snow that lies grows no more, and does not melt.</summary>
    public bool IsSteady => Settled == (IsPlaying ? 1 : 0);

    /// <summary>Published when it begins or stops to snow.</summary>
    public R3.Observable<R3.Unit> Changes => changes;

    public void Play(int duringSec)
    {
        Switch(on: true);
        timedStop?.Dispose();
        if (duringSec == Endless)
            return;
        timedStop = Observable.Timer(TimeSpan.FromSeconds(Math.Max(0, duringSec)), Stage.Clocks.Real).Subscribe(_ => Stop());
    }

    public void Stop() => Switch(on: false);

    /// <summary>
    /// All the snow settles at once behind winter's loading page, so that the park begins white, and behind a dialog, which stops game
    /// time and shows a still picture of the park.
    /// </summary>
    protected override void Updated(float seconds)
    {
        var step = seconds == 0 || (!gameStarter.IsTransitEnd && WeatherSystem.IsWinter(Stage.Clocks)) ? 1 : seconds / SettleSeconds;
        Settled = Math.Clamp(Settled + (IsPlaying ? step : -step), 0, 1);
    }

    protected override void Destroyed() => timedStop?.Dispose();

    private void Switch(bool on)
    {
        IsPlaying = on;
        foreach (var particlePlayer in Object.Children)
            particlePlayer.Active = on;
        changes.OnNext(default);
    }
}
