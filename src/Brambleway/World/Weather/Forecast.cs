using Vesk.Tutorial;
using Vesk.Util;

namespace Brambleway;

/// <summary>Draws the first weather ahead, so that the splash shows the season in which the park will open.</summary>
public sealed class Forecast(SaveDataDispatcher dispatcher, TutorialManager tutorialManager, Random random)
{
    private int? drawn;

    /// <summary>A new game begins in summer, and the winter event's tutorial in snow.</summary>
    public bool OpensInSnow => tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome)
        && (!tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.SnowingCandy) || Next == WeatherSystem.Snowing);

    private int Next => drawn ??= random.IndexOfProbabilisticRandom(
        [dispatcher.GetIntValue(TuningKey.WeatherSunnyProb), dispatcher.GetIntValue(TuningKey.WeatherSnowingProb)]);

    /// <summary>An index of <see cref="WeatherSystem"/>; each call has a draw of its own.</summary>
    public int Take()
    {
        var weather = Next;
        drawn = null;
        return weather;
    }
}
