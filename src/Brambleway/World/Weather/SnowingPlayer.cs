using Engine;

namespace Brambleway;

/// <summary>Lets it snow: switches the particle players below its object on and off, and changes the season of the land behind a mist.</summary>
public sealed class SnowingPlayer : Component
{
    /// <summary>As a duration: snow until <see cref="Stop"/>.</summary>
    public const int Endless = -1;

    /// <summary>The weather comes before its season by so long at least, and by more while pictures of that season are still being painted.</summary>
    private const float LeastNoticeSeconds = 1.5f;

    /// <summary>The time in which the mist closes, and in which it lifts again.</summary>
    private const float MistSeconds = .9f;

    [Inject] private readonly GameStarter gameStarter = null!;
    [Inject] private readonly Season season = null!;
    [Inject] private readonly Settings settings = null!;

    private readonly R3.Subject<R3.Unit> changes = new();
    private Routine? timedStop;
    private float notice;

    public bool IsPlaying { get; private set; }

    /// <summary>Whether the land is white. All of it changes in one frame.</summary>
    public bool IsWinter { get; private set => season.IsWinter = field = value; }

    /// <summary>From 0 to 1. The season changes when nothing can be seen through it.</summary>
    public float Mist { get; private set; }

    /// <summary>Whether it snows, or snow lies.</summary>
    public bool HasSnow => IsPlaying || IsWinter;

    /// <summary>Whether the season is about to change: it is time to request the pictures of the next one.</summary>
    public bool IsTurning => IsPlaying != IsWinter;

    public bool IsSteady => !IsTurning && Mist == 0;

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

    protected override void Updated(float seconds)
    {
        if (seconds == 0)
            EndMist();
        else if (!IsTurning)
            Mist = MathF.Max(0, Mist - seconds / MistSeconds);
        else if (Mist > 0 || IsNoticeOver(seconds))
            Mist = MathF.Min(1, Mist + seconds / MistSeconds);
        if (Mist == 1)
            ChangeSeason();
    }

    private void ChangeSeason()
    {
        IsWinter = IsPlaying;
        Stage.SpriteCache.LeaveSeason();
    }

    /// <summary>A dialog stops game time and shows a still picture of the park, which follows the change by a frame.</summary>
    private void EndMist()
    {
        if (IsTurning && Mist > 0)
            Mist = 1;
        else
            Mist = 0;
    }

    private bool IsNoticeOver(float seconds)
    {
        notice += seconds;
        return notice > settings.MostNoticeSeconds || (notice > LeastNoticeSeconds && !Stage.SpriteCache.IsBusy);
    }

    private IEnumerable<Wait> StopAfter(int seconds)
    {
        yield return Wait.RealSeconds(seconds);
        Stop();
    }

    /// <summary>The park opens in its season: the other one is never painted.</summary>
    private void Switch(bool on)
    {
        IsPlaying = on;
        notice = 0;
        if (!gameStarter.IsTransitEnd)
            IsWinter = on;
        foreach (var particlePlayer in Object.Children)
            particlePlayer.Active = on;
        changes.OnNext(default);
    }

    public sealed class Settings
    {
        /// <summary>
        /// For so long at most, in game time, the season waits for its pictures. A scripted player shortens it, since its seconds pass
        /// faster than pictures are painted.
        /// </summary>
        public float MostNoticeSeconds { get; set; } = 45;
    }
}
