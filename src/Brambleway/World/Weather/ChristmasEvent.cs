using Engine;
using Vesk.Tutorial;
using static Vesk.Tutorial.TutorialManager.Sequence;

namespace Brambleway;

/// <summary>The winter event. Until its tutorial is done, it starts that tutorial with snow and the winter tune.</summary>
public sealed class ChristmasEvent : Component
{
    private const int WinterTrack = 1;
    private const int FramesAfterWelcome = 10;
    private const float MusicFadeSeconds = .5f;

    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialManager.DoneSubject doneSubject = null!;
    [Inject] private readonly ChristmasDailyRewardDialog dialog = null!;
    [Inject] private readonly SnowingPlayer snowingPlayer = null!;
    [Inject] private readonly SaveDataDispatcher dispatcher = null!;

    public enum EventStatus
    {
        Live,
        End,
    }

    public EventStatus Status { get; set; } = EventStatus.Live;

    /// <summary>Part of the calendar's stored keys. Only this year's calendar travels in the cloud record.</summary>
    public int Year { get; init; } = 2023;

    /// <summary>In candies, before a membership's discount.</summary>
    public int SpecialBoxPrice { get; init; } = 25;

    private bool IsTutorialDue =>
        Status == EventStatus.Live && tutorialManager.IsDoneTutorialSequence(Welcome) && !tutorialManager.IsDoneTutorialSequence(SnowingCandy);

    /// <summary>A calendar that was started can be finished after the event's end.</summary>
    public bool IsLive() => Status == EventStatus.Live || dialog.RewardIndex != 0;

    protected override void FirstFrame()
    {
        if (IsTutorialDue)
        {
            PlayWinterTune();
            if (!tutorialManager.IsInTutorialProgress())
                StartTutorial();
        }
        else if (Status == EventStatus.Live && !tutorialManager.IsDoneTutorialSequence(Welcome))
        {
            Own(doneSubject.Stream.Where(static done => done == Welcome).Take(1).DelayFrame(FramesAfterWelcome)
                .Subscribe(_ => OnWelcomeTutorialDone()));
        }
    }

    protected override void Resumed() => StartRoutine(StartIfDue());

    /// <summary>After a long absence the weather is drawn anew in this frame, which would end the event's snow.</summary>
    private IEnumerable<Wait> StartIfDue()
    {
        yield return Wait.NextFrame;
        if (!IsTutorialDue || tutorialManager.IsInTutorialProgress())
            yield break;
        PlayWinterTune();
        StartTutorial();
    }

    private void OnWelcomeTutorialDone()
    {
        if (!IsTutorialDue)
            return;
        StartTutorial();
        soundPlayer.FadeToTrack(WinterTrack, MusicFadeSeconds);
    }

    private void PlayWinterTune()
    {
        soundPlayer.MuteBGM = false;
        soundPlayer.CurrentBGM = WinterTrack;
        soundPlayer.PlayBGM();
    }

    private void StartTutorial()
    {
        snowingPlayer.Play(dispatcher.GetIntValue(TuningKey.WeatherDuringSec));
        tutorialManager.StartTutorialSequence(SnowingCandy);
    }
}
