/*
 * Decides between sun and snow and passes the result to SnowingPlayer. Each start or reload goes
 * through ResumeNeedToLoad, which resets to sunny and draws only if the welcome tutorial is done.
 * A sunny result reserves a later draw, while snow sets a flag that blocks draws until the next
 * reset.
 */
using Engine;
using Vesk.Application;
using Vesk.Tutorial;
using Vesk.Util;

namespace Brambleway;

/// <summary>Draws the weather at each start and after a long absence; a sunny first draw is followed by a second one.</summary>
public sealed class WeatherSystem : Component
{
    /// <summary>
    /// Also the position of this weather's weight in the arrays handed to
    /// IndexOfProbabilisticRandom, so numbers and order must change together.
    /// </summary>
    public const int Sunny = 0;
    public const int Snowing = 1;

    [Inject] private readonly SnowingPlayer snowingPlayer = null!;
    [Inject] private readonly SaveDataDispatcher dispatcher = null!;
    [Inject] private readonly Forecast forecast = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly ResumeLoadNotifier.NeedToLoadSubject needToLoadSubject = null!;
    [Inject] private readonly Random random = null!;

    /// <summary>Whether snow has been drawn since the last start or long absence; there is no further draw then.</summary>
    private bool isThisSessionPlayWeather;

    private Routine? secondDraw;

    /// <summary><see cref="Sunny"/> or <see cref="Snowing"/>.</summary>
    public int CurrentWeatherIndex { get; private set; }

    /// <summary>The second draw has weights of its own.</summary>
    public void DrawWeather(bool isFirst)
    {
        // A second draw still waiting from before a reset can arrive after the new first draw
        // brought snow; it ends here.
        if (isThisSessionPlayWeather)
            return;
        CurrentWeatherIndex = isFirst ? forecast.Take() : random.IndexOfProbabilisticRandom(
            [dispatcher.GetIntValue(TuningKey.WeatherSunnyProb2), dispatcher.GetIntValue(TuningKey.WeatherSnowingProb2)]);
        PlayCurrentWeatherIndex();
    }

    public void ReserveDrawWeather()
    {
        var least = dispatcher.GetIntValue(TuningKey.WeatherStartRandomMinSec);
        // Next leaves out its upper bound and throws if that is below the lower one, hence the
        // Max. Settings of 30 and 60 give 30 to 59; 60 and 30 become Next(60, 60), which gives 60.
        var seconds = random.Next(least, Math.Max(least, dispatcher.GetIntValue(TuningKey.WeatherStartRandomMaxSec)));
        StartRoutine(ref secondDraw, DrawAgainAfter(seconds));
    }

    public void PlaySunny()
    {
        CurrentWeatherIndex = Sunny;
        snowingPlayer.Stop();
    }

    public void PlayCurrentWeatherIndex()
    {
        isThisSessionPlayWeather = CurrentWeatherIndex == Snowing;
        if (isThisSessionPlayWeather)
            snowingPlayer.Play(dispatcher.GetIntValue(TuningKey.WeatherDuringSec));
        else
            snowingPlayer.Stop();
    }

    public void ResumeNeedToLoad()
    {
        PlaySunny();
        // PlaySunny leaves this flag as it is. Without the reset, DrawWeather would return at once
        // after a session with snow.
        isThisSessionPlayWeather = false;
        if (!tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome))
            return;
        DrawWeather(isFirst: true);
        if (CurrentWeatherIndex == Sunny)
            ReserveDrawWeather();
    }

    protected override void Created() => Own(needToLoadSubject.Stream.Subscribe(_ => ResumeNeedToLoad()));

    protected override void FirstFrame() => ResumeNeedToLoad();

    private IEnumerable<Wait> DrawAgainAfter(int seconds)
    {
        yield return Wait.RealSeconds(seconds);
        DrawWeather(isFirst: false);
    }
}
