/*
 * Drives one session as a loop: clear the screen until the park is at rest, run the first errand
 * that is both rested and due, book its time, and start over. Errands signal with a
 * CoveredException that something is in the way; the run then ends early, and the next return to
 * the park deals with the obstacle. The timeline is shared with the waiter, which counts its
 * orders there, while this class books time and milestones.
 */
using Brambleway;
using Vesk.Engage;
using Vesk.Event;
using Vesk.Tutorial;
using Vesk.UI;

namespace Player;

/// <summary>
/// Plays one session by real input only, and reads the models to decide what to do next. Needs a started
/// <see cref="ScenePlayer"/> in newcomer mode; the calendar advances with the frames.
/// </summary>
public sealed class Regular
{
    /// <summary>Pop-ups and tutorials interrupt errands; one that fails so often in a row is a fault.</summary>
    private const int MostInterruptions = 4;

    private readonly ScenePlayer play;
    private readonly Timeline timeline;
    private readonly Hand hand;
    private readonly Novice novice;
    private readonly Waiter waiter;
    private readonly Notice notice;
    private readonly Errand[] errands;
    /// <summary>
    /// An errand without an entry has not ended a run yet. Interruptions counts failures in a row,
    /// and a completed run sets it back to 0.
    /// </summary>
    private readonly Dictionary<Errand, (double Time, int Interruptions)> lastRuns = [];

    public Regular(ScenePlayer play, Timeline? timeline = null, bool watchesAds = true)
    {
        this.play = play;
        this.timeline = timeline ?? new();
        hand = new(play);
        novice = new(play);
        play.IsCalendarRunning = true;
        this.timeline.Follow(play);
        waiter = new(play, hand, this.timeline);
        notice = play.Find("Play").GetBelow<Notice>().Single();
        var shopper = new Shopper(play, hand);
        var decorator = new Decorator(play, hand);
        var collector = new Collector(play, hand);
        // The order is the priority, since PlayUntil takes the first errand that is due: a missing
        // ingredient beats everything, and the waiter's work fills what time is left.
        errands =
        [
            shopper.Ingredients,
            .. new GuideFollower(play, hand, shopper, decorator, waiter).Errands,
            .. collector.Errands,
            .. watchesAds ? [collector.Advertisement] : Array.Empty<Errand>(),
            .. decorator.Errands,
            .. shopper.Errands,
            .. new Dresser(play, hand, shopper).Errands,
            .. waiter.Errands,
        ];
    }

    /// <summary>Receives every errand and interruption with its time, for debugging.</summary>
    public Action<string>? Trace { get; init; }

    private double Now => play.Stage.Clocks.Real.Seconds;

    private Overlay? Top => play.Get<OverlayList>().Top;

    /// <summary>The time counts from the start of the game. The errand under way is finished first.</summary>
    public void PlayUntil(TimeSpan time, Func<bool>? isDone = null)
    {
        play.WaitUntil(() => play.Get<GameStarter>().IsTransitEnd, "the opening");
        play.Wait(seconds: 1);
        // ReturnToPark stands in both the initializer and the iterator, so the time limit and
        // isDone are tested only with the park at rest.
        for (ReturnToPark(); Now < time.TotalSeconds && isDone?.Invoke() != true; ReturnToPark())
        {
            // Taken after the return to the park, so time spent on tutorials and pop-ups between
            // errands is booked to no errand.
            var began = Now;
            var errand = Array.Find(errands, errand => IsRested(errand) && errand.IsDue());
            if (errand == null)
                play.Wait(seconds: 1);
            else
                Run(errand);
            timeline.Spend(errand?.Name ?? Timeline.Idle, Now - began);
            play.Audio.Played.Clear();
        }
    }

    /// <summary>
    /// An interrupted errand may be retried at once. With RestSeconds 240, one completed at second
    /// 1000 is held back until 1240.
    /// </summary>
    private bool IsRested(Errand errand) =>
        !lastRuns.TryGetValue(errand, out var last) || last.Interruptions > 0 || Now - last.Time >= errand.RestSeconds;

    /// <summary>
    /// The filter sees the count from before this run: 0 to 3 are caught and stored as 1 to 4, so a
    /// fifth interruption in a row escapes and ends PlayUntil.
    /// </summary>
    private void Run(Errand errand)
    {
        Trace?.Invoke($"{timeline.Now:h\\:mm\\:ss} {errand.Name}");
        var interruptions = lastRuns.GetValueOrDefault(errand).Interruptions;
        try
        {
            errand.Run();
            lastRuns[errand] = (Now, 0);
        }
        catch (CoveredException covered) when (interruptions < MostInterruptions)
        {
            Trace?.Invoke($"{timeline.Now:h\\:mm\\:ss} interrupted: {covered.Message}");
            lastRuns[errand] = (Now, interruptions + 1);
        }
        play.Step();
    }

    /// <summary>Follows tutorials and answers or closes whatever is open, until the park is at rest.</summary>
    private void ReturnToPark()
    {
        // The way back is chosen afresh after each move, because a move can uncover something
        // else. Covered moves count too, so after 61 moves a further one throws.
        for (var moves = 0; NextWayBack() is { } move; moves++)
        {
            if (moves > 60)
                throw new TimeoutException($"No way back to the park from {Top?.Object.Path ?? $"{play.Get<SubScene>().Current}"}.");
            try
            {
                move();
            }
            catch (CoveredException)
            {
                play.Wait(seconds: .5);
            }
        }
        timeline.Observe();
    }

    /// <summary>
    /// The first matching arm wins, so a running tutorial is followed before an open window is
    /// closed. Below the arm for any other overlay, Top is null. The result null means that the
    /// park is at rest.
    /// </summary>
    private Action? NextWayBack() => (Top, play.Get<SubScene>().Current) switch
    {
        _ when play.Find("PlatformCanvas").FindActive("Advertisement") != null => play.AbortAd,
        _ when play.Get<PlatformScreens>().IsAnyOpen || play.Get<AndroidQuitDialog>().IsShowing => hand.Back,
        _ when play.Get<SplashScreen>().IsShowing => () => play.Wait(seconds: .5),
        (null, _) when notice.IsShowing => () => hand.Tap(notice.Object, "Ok"),
        _ when play.Get<TutorialManager>().IsInTutorialProgress() => FollowTutorial,
        (Window, _) => hand.Back,
        ({ } top, _) => () => Answer(top),
        (_, SubScene.Scene.Kitchen) when play.Get<Paw>().IsTaking => new Cook(play).Leave,
        (_, SubScene.Scene.Kitchen) => waiter.MakeOrder,
        _ when play.Get<ScreenCapture>().IsShowing => hand.Back,
        _ when play.Get<Map>().IsShowing => () => hand.Tap(play.Get<Map>().Object, "Close"),
        (_, SubScene.Scene.BaseEditor) => () => hand.Tap("DoneButton"),
        _ when play.Get<SelectSubject>().Selected.Count > 0 || !play.Get<DropDownMenu>().IsClose => hand.Back,
        _ when play.Get<TamedDirector>().IsStaging => () => play.Wait(seconds: .5),
        _ => null,
    };

    private void FollowTutorial()
    {
        timeline.Note($"Tutorial {play.Get<TutorialManager>().CurrentSequence}");
        novice.Reads = () => play.Wait(seconds: 1.5);
        novice.Finish();
        play.Wait(seconds: 1);
    }

    /// <summary>
    /// Ends as soon as another overlay, or none, is on top; a follow-up pop-up is left to the next
    /// round of ReturnToPark.
    /// </summary>
    private void Answer(Overlay overlay)
    {
        play.Wait(seconds: 1.5);
        novice.FollowUntil(() => Top != overlay);
        play.Wait(seconds: .6);
    }
}
