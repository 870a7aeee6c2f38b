/*
 * Listens for step changes and, for a step with an entry in Speeches, runs a routine that waits
 * for a free view, checks that the step is still current and opens the message box. As the box
 * turns to each text, the pose, mood and picture prepared by SpeechLooks are applied to the
 * portrait and the topic. Closing the box moves the tutorial on to the next step.
 */
using Art;
using Engine;
using Vesk.Animation;
using Vesk.Localize;
using Vesk.Tutorial;
using static Vesk.Localize.Language.Id;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>The part-timer's speeches at the message steps. Each waits for an open box to close, and for clouds to part.</summary>
public sealed class PartTimerScript : Component
{
    /// <summary>
    /// The filter in Created lets only steps with an entry through, so the lookup in SpeakAt can't
    /// fail. Each array needs at least one word, because Speak reads the first one at once.
    /// </summary>
    public static readonly IReadOnlyDictionary<Step, Word[]> Speeches = new Dictionary<Step, Word[]>
    {
        [Step.WelcomeMessage] = [HelloBoss, OurPicnicArea, WeedNeedFurniture, LetsGoToShop],
        [Step.Gift] = [Good, PutGreenMat, Word.Gift],
        [Step.Great] = [LooksGreat, TimeToSellIceCream, LetsMoveToBench],
        [Step.DoneSellMessage] = [CongratsGoldieFriend, HeartMaxInvitePicnic, SeeYouOnShift],
        [Step.MoreContentDev1Message] = [CongratsMaxLevel, UpdateSoonNewWildlifeZone, GiftFromDev, TakeCarePicnic],
        [Step.NoPlaceForFriendMessage] = [NoPlaceForFriend, InstallMoreFurniture, BuyMoreFurnitureAtShop],
        [Step.BossItsSnowing] = [BossItsSnowing, YouCanGetChristmasCandies],
        [Step.BossYouGetBestFriendCoupon] =
            [BossYouReceivedBestFriendCoupon, TrySellIceCreamYouCanReceiveCoupon, CollectCoupons, PurchaseSpecialItems],
        [Step.CongratsLevel3] =
        [
            CongratsLevel3, NowYouCanUseCostumeShop, PurchaseCostumeWithFurball, YouCanWearCostumeToYourAnimalFriends,
            YouCanGetFurballFrom, ThisTimeIllGiveYouMyFurball,
        ],
    };

    private const float PortraitHeight = 420;

    /// <summary>Sitting on the ground, he would be hidden by the ribbon with his name, but for his head and the tip of his tail.</summary>
    private const float SeatHeight = 50;

    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialManager.ChangeSubject changeSubject = null!;
    [Inject] private readonly NPCMessageBox messageBox = null!;
    [Inject] private readonly TravelClouds travelClouds = null!;
    [Inject] private readonly CloudTransition clouds = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    /// <summary>
    /// Runs from the step change until the box has been opened. The routine ends there, so
    /// IsWaiting is false while the player reads.
    /// </summary>
    private Routine? pending;

    /// <summary>Whether a speech is about to begin.</summary>
    public bool IsWaiting => pending is { IsRunning: true };

    protected override void Created() =>
        Own(changeSubject.Stream.Where(Speeches.ContainsKey).Subscribe(step => StartRoutine(ref pending, SpeakAt(step))));

    private IEnumerable<Wait> SpeakAt(Step step)
    {
        yield return Wait.Seconds(step == Step.WelcomeMessage ? .3f : .6f);
        yield return Wait.Until(() => !messageBox.IsShowing && !travelClouds.IsCovering && !clouds.IsInSight);
        // The wait above has no time limit, so the step may have changed meanwhile; its speech is
        // then dropped.
        if (tutorialManager.CurrentTutorial == step)
            Speak(Speeches[step], () => tutorialManager.StepNextFrom(step));
    }

    private void Speak(Word[] words, Action whenRead)
    {
        var portrait = PartTimers.Clumsy(PortraitHeight);
        // Keyed by text because the box reports the text it shows, not the word. Two words of one
        // speech with the same text would make ToDictionary throw.
        var looks = words.ToDictionary(word => word.Text(), SpeechLooks.Of);

        // He comes into view before the first text begins.
        Act(words[0].Text());
        messageBox.OnChangeMessage = text => messageBox.SetTopic(Act(text));
        messageBox.SetNPC(portrait, PartTimerName.Text()).SetMessage([.. words.Select(word => word.Text())]).Show(() =>
        {
            // Detached before the step moves on. Otherwise a later user of the box would have its
            // texts looked up in this speech's table, where a missing key throws.
            messageBox.OnChangeMessage = null;
            whenRead();
        });
        soundPlayer.PlayOneShotEffect(SoundId.CatMeow);

        // Changes the portrait and returns the picture. The first call drops that picture, while
        // the box's callback passes it on as the topic.
        Action<Pen>? Act(string text)
        {
            (portrait.Actor.Pose, portrait.Actor.Mood, var topic) = looks[text];
            portrait.AnchoredPosition = new(0, portrait.Actor.Pose == Pose.Proud ? SeatHeight : 0);
            return topic;
        }
    }
}
