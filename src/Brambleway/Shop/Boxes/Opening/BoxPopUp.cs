/*
 * Runs the opening of a box from falling parcel to result card. The setters collect a request,
 * Show queues it, and Arrive takes the next one, resets tape and stage and starts ShowUp. When
 * that ends, the finger subscriptions are let through: they move the tape, and a release with the
 * tape off starts Reveal, which ends in ShowCard and its Ok button. One routine field holds
 * whichever sequence is running, so Leave can stop it at any step. Subclasses supply the greeting,
 * grade and pictures of the reward.
 */
using Engine;
using Vesk.Animation;
using Vesk.Localize;
using Vesk.UI;
using BoxType = Brambleway.FurnitureBox.BoxType;

namespace Brambleway;

/// <summary>
/// Reveals a reward: a parcel drops in, the player pulls its tape off to the left, and a card shows what was inside. The
/// caller grants the reward itself, so a game that ends before loses nothing. Call the setters, then <see cref="Show"/>.
/// </summary>
public abstract class BoxPopUp<TSelf, TReward> : PopUp
    where TSelf : BoxPopUp<TSelf, TReward>
    where TReward : struct
{
    private const float IdleSeconds = .5f;
    private const float SettleSeconds = .25f;
    private const float LightSeconds = .65f;
    private const float SquashSeconds = .2f;

    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly Fingers fingers = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    /// <summary>
    /// Holds requests shown but not yet arrived, in order, so that several rewards in a row keep
    /// their own box, badge and reward.
    /// </summary>
    private readonly Queue<Request> waiting = [];
    private readonly TapePull tape = new();
    private readonly Layers result = new("Result");
    private BoxStage stage = null!;
    /// <summary>
    /// Null when no setter has been called since the last Show.
    /// </summary>
    private Request? next;
    private Routine? animation;

    /// <summary>Whether fingers drive the tape.</summary>
    public bool IsPullable { get; private set; }

    protected Request Current { get; private set; }

    protected abstract string Greeting { get; }

    protected abstract Grade Grade { get; }

    /// <summary>
    /// The setters may come in any order, as each changes its own part of the pending request.
    /// Parts that are not set keep their defaults: a Normal box, no badge, the default reward.
    /// </summary>
    public TSelf SetBox(BoxType type) => Set(next.GetValueOrDefault() with { Type = type });

    public TSelf SetNewBadge(bool isShow) => Set(next.GetValueOrDefault() with { IsNew = isShow });

    public TSelf SetReward(TReward reward) => Set(next.GetValueOrDefault() with { Reward = reward });

    /// <summary>Runs again, with the same settings, when a queued pop-up is finally shown.</summary>
    public override void Show()
    {
        // Clearing next after queuing keeps a second run of Show from adding the same request
        // again.
        if (next is { } request)
            waiting.Enqueue(request);
        next = null;
        base.Show();
    }

    protected abstract Element BuildPicture();

    /// <summary>The reward as it stands in the open box; its lowest part is hidden by tissue.</summary>
    protected abstract Element BuildGift();

    protected abstract Element[] BuildDetails();

    /// <summary>The tape can be pulled from now on, or no longer.</summary>
    protected virtual void OnPullableChange() { }

    protected override Element Build() => stage = new(result);

    protected override void Arrive()
    {
        // With nothing waiting, Current keeps the previous request.
        if (waiting.TryDequeue(out var request))
            Current = request;
        tape.Reset();
        stage.Reset(Current.Type.Style, BuildGift());
        soundPlayer.PlayOneShotEffect(Greeting);
        StartRoutine(ref animation, ShowUp());
    }

    protected override void Leave()
    {
        // The pop-up can close in the middle of a sequence. The routine is stopped first, so it
        // cannot go on to add a card or make the tape pullable after the cleanup.
        animation?.Stop();
        SetPullable(false);
        result.DestroyChildren();
        base.Leave();
    }

    protected override void Created()
    {
        base.Created();
        // The subscriptions last as long as the pop-up; the IsPullable filter makes them ignore
        // fingers during the drop, the reveal and the card.
        Own(fingers.Pressed.Where(_ => IsPullable).Subscribe(_ => stage.Grip()));
        Own(fingers.Held.Where(_ => IsPullable).Subscribe(OnFingerSet));
        Own(fingers.Released.Where(_ => IsPullable).Subscribe(OnFingerUp));
    }

    private TSelf Set(Request request)
    {
        next = request;
        return (TSelf)this;
    }

    private void SetPullable(bool isPullable)
    {
        // Skips repeated values, so OnPullableChange runs on real changes only.
        if (IsPullable == isPullable)
            return;
        IsPullable = stage.IsPullable = isPullable;
        OnPullableChange();
    }

    /// <summary>
    /// The tape becomes pullable after .5 + .3 + .25 = 1.05 seconds. The second wait is as long as
    /// the stage's fall, so that dust and sound come at the moment of landing.
    /// </summary>
    private IEnumerable<Wait> ShowUp()
    {
        yield return Wait.RealSeconds(IdleSeconds);
        stage.Drop();
        yield return Wait.RealSeconds(BoxStage.DropSeconds);
        stage.Land();
        soundPlayer.PlayOneShotEffect(SoundId.FurnitureBoxLanding);
        yield return Wait.RealSeconds(SettleSeconds);
        SetPullable(true);
    }

    private void Open()
    {
        // Switched off before the routine starts, so a further release cannot open the parcel
        // twice.
        SetPullable(false);
        StartRoutine(ref animation, Reveal());
    }

    private IEnumerable<Wait> Reveal()
    {
        // The card's pictures are prepared while the parcel opens.
        var card = new BoxResultCard(Grade, Current.IsNew, BuildPicture(), BuildDetails()) { Opacity = Canvas.Unseen };
        result.Add(card);
        stage.DiscardTape();
        // Shows one light for each star beyond the first, from the second grade upwards. A grade
        // with 3 stars gets two lights, 1.3 seconds in all; one with a single star goes straight
        // to the squash.
        foreach (var light in BoxTypes.Grades.Skip(1).Take(Grade.Stars - 1))
        {
            stage.Shine(light, LightSeconds);
            soundPlayer.PlayOneShotEffect(LightSoundOf(light));
            yield return Wait.RealSeconds(LightSeconds);
        }
        stage.Squash(SquashSeconds);
        yield return Wait.RealSeconds(SquashSeconds);
        stage.Burst(Grade);
        soundPlayer.PlayOneShotEffect(SoundId.FurnitureBoxOpen);
        // Waits .95 seconds, long enough for the gift to finish rising before the card covers the
        // scene.
        yield return Wait.RealSeconds(BoxStage.RiseSeconds + .45f);
        ShowCard(card);
    }

    private void ShowCard(BoxResultCard card)
    {
        stage.MakeRoom();
        card.Opacity = 1;
        card.Play(soundPlayer, animPreset);
        var ok = Windows.OnlyAnswer("Ok", Language.Id.OkCheck.Text(), Theme.Pay, Hide);
        ok.AnchoredPosition = new(0, -890);
        // The button joins the card in result, so Leave removes both.
        result.Add(ok);
        ok.PopUp();
        soundPlayer.PlayOneShotEffect(Grade switch
        {
            Grade.Unique => SoundId.FurnitureBoxOpenUnique,
            Grade.Rare => SoundId.FurnitureBoxOpenRare,
            _ => SoundId.FurnitureBoxOpenNormal,
        });
    }

    private string LightSoundOf(Grade light)
    {
        // The rare light sounds the same in all boxes; the Christmas sound replaces just that of
        // the light above it.
        if (light == Grade.Rare)
            return SoundId.FurnitureBoxOpenRareLight;
        return Current.Type.IsChristmasBox ? SoundId.SantaHoho : SoundId.FurnitureBoxOpenUniqueLight;
    }

    private void OnFingerSet(Finger finger)
    {
        // A finger that rests causes no tape movement and no new stage animation.
        if (finger.Position == finger.Previous)
            return;
        var pointer = uiCamera.WindowToWorld(finger.Position);
        var before = tape.Frame;
        tape.Move(pointer.X - uiCamera.WindowToWorld(finger.Previous).X);
        // Plays when the tape leaves its starting frame, not on each later movement.
        if (before == 0 && tape.Frame > 0)
            soundPlayer.PlayOneShotEffect(SoundId.RemoveTape1);
        stage.Pull(tape.Share, pointer);
    }

    private void OnFingerUp(Finger finger)
    {
        // A quick flick has moved on since the last frame.
        OnFingerSet(finger);
        // A release has three outcomes: tape off opens the parcel, partly pulled rolls it back,
        // and not moved counts as a click and makes the parcel wobble. The pull is then reset, so
        // the next one starts from zero.
        if (tape.IsOff)
        {
            Open();
        }
        else if (tape.Share > 0)
        {
            stage.RollBack();
        }
        else
        {
            stage.Twitch();
        }
        tape.Reset();
    }

    /// <summary>
    /// A value type, so that an absent request can be read as one with default parts.
    /// </summary>
    protected readonly record struct Request(BoxType Type, bool IsNew, TReward Reward);
}
