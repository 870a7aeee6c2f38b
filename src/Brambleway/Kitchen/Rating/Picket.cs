/*
 * Runs the rating show on the guest's sign as a chain in which each step starts the next. After
 * the ice cream is taken the sign rises, pure hearts pop one by one, bonus hearts pop together,
 * the verdict is typed, and the hearts fly to the friendship bar. The subjects declared at the end
 * tell other components how far the show has come. Numbers and text come from Evaluator, and a
 * kitchen transit puts the sign back below.
 */
using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Tween;

namespace Brambleway;

/// <summary>The guest's sign: it pops the hearts, types the verdict and flies the hearts to the friendship bar.</summary>
public sealed class Picket(PicketSign sign) : Component
{
    /// <summary>From <see cref="AdsHeartShowCompleteSubject"/> to the payment and the guest's reaction.</summary>
    public const float PayDelay = .2f;

    private const float PopSeconds = .22f;
    /// <summary>
    /// Longer than PopSeconds, so a heart has been at rest for .06 s when the next one starts.
    /// </summary>
    private const float PopInterval = .28f;
    private const float BonusPopSeconds = .18f;
    private const float FlightInterval = .08f;

    /// <summary>To which side the path of each heart bends.</summary>
    private static readonly int[] CurveDir = [-1, -1, 1, 1, 1];
    private static readonly Curve RiseRotationCurve = new(new(0, 0, 3), new(.5f, 1.5f), new(1, 1));
    private static readonly Curve HeartShowCurveY = new(new(0, 0, 5), new(.4f, 1.45f), new(.75f, .9f), new(1, 1));
    private static readonly Curve HeartShowCurveX = new(new(0, 0, 2), new(.4f, .9f), new(.7f, 1.3f), new(1, 1));

    [Inject] private readonly Evaluator evaluator = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly OrderPayment payment = null!;
    [Inject] private readonly FriendshipProgress friendshipProgress = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;
    [Inject] private readonly HeartShowSubject heartShowSubject = null!;
    [Inject] private readonly AdsHeartShowCompleteSubject adsHeartShowCompleteSubject = null!;
    [Inject] private readonly ShowCompleteSubject showCompleteSubject = null!;
    [Inject] private readonly HeartArriveSubject heartArriveSubject = null!;
    [Inject] private readonly HeartMoveCompleteSubject heartMoveCompleteSubject = null!;

    private Routine? typingSound;

    public static SceneObject Build(KitchenSprites sprites, float x, float y)
    {
        var sign = new PicketSign(sprites);
        return new(nameof(Picket)) { Position = new(x, y), Components = [new Picket(sign)], Children = [sign] };
    }

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(_ =>
        {
            // The parked place below, slightly tilted, from which Rise lifts and straightens the
            // sign.
            sign.Position = new(0, -9.33f);
            sign.Rotation = -5;
        }));
        Own(takeIceCreamSubject.Stream.Subscribe(_ => CallLater(Rise, .8f)));
    }

    private void Rise()
    {
        // Must come before any pop: it hides the last guest's hearts and spaces the bonus hearts
        // for this count.
        sign.Clear(orderPad.Guest.Species, evaluator.AdsRate);
        sign.Verdict.Text = evaluator.FeedbackText;
        // The whole text is set now but stays invisible until TypeVerdict reveals it.
        sign.Verdict.Shown = 0;
        sign.MoveYTo(-2.32f, .3f);
        // Turning takes .4 s and lifting .3 s, so the hearts wait for the turn, the later of the
        // two to end.
        sign.RotateTo(0, .4f).By(RiseRotationCurve).OnEnd(ShowHearts);
        soundPlayer.PlayOneShotEffect(SoundId.PicketShow, delay: .1f);
    }

    private void ShowHearts()
    {
        var count = evaluator.PureRate;
        // With no pure heart there is no last pop to continue the chain, so it goes on directly.
        if (count == 0)
            ShowBonusHearts();
        for (var i = 0; i < count; i++)
        {
            var isFirst = i == 0;
            var pop = Pop(sign.Pure[i], PopSeconds, .3f + PopInterval * i).OnStart(() =>
            {
                soundPlayer.PlayOneShotEffect(SoundId.HeartShow);
                // Time from the first pop's start to the last one's end: 5 hearts give 4 * .28 +
                // .22 = 1.34 s.
                if (isFirst)
                    heartShowSubject.Publish(new((count - 1) * PopInterval + PopSeconds));
            });
            if (i == count - 1)
                pop.OnEnd(ShowBonusHearts);
        }
    }

    private void ShowBonusHearts()
    {
        var count = evaluator.AdsRate;
        // Without bonus hearts the array below would be empty and pops[0] would throw.
        if (count == 0)
        {
            TypeVerdict();
            return;
        }
        var pops = sign.Bonus.Take(count).Select(heart => Pop(heart, BonusPopSeconds, .2f)).ToArray();
        // 1 heart makes 1 sound, 2 or 3 make 2, and 4 or 5 make 3, spread over the one pop that
        // all hearts share.
        var sounds = count / 2 + 1;
        pops[0].OnStart(() => soundPlayer.PlayIntervalEffect(SoundId.AdsHeartShow, sounds, BonusPopSeconds / sounds));
        pops[^1].OnEnd(TypeVerdict);
    }

    private static Tween Pop(SceneObject heart, float seconds, float delay)
    {
        heart.Active = true;
        // Active but of no size, so the heart stays unseen during its delay.
        heart.Scale = Vector2.Zero;
        heart.ScaleXTo(1, seconds).By(HeartShowCurveX).After(delay);
        // Width and height follow different curves for a squashy look. Both take equally long, so
        // callers can hang their start and end on the height alone.
        return heart.ScaleYTo(1, seconds).By(HeartShowCurveY).After(delay);
    }

    private void TypeVerdict()
    {
        var speed = sign.Verdict.Length <= 15 ? 18 : 30;
        // Replaces the speed chosen by length.
        if (language.SelectedLanguage == SystemLanguage.Korean)
            speed = 12;
        sign.Verdict.Type(speed).After(.2f).OnStart(() => StartRoutine(ref typingSound, PlayTextSound())).OnEnd(() =>
        {
            StopRoutines();
            CallLater(FlyHearts, 1.6f);
            showCompleteSubject.Publish(new());
        });
        // Published while the typing is only scheduled, so the guest reacts as its verdict
        // appears.
        adsHeartShowCompleteSubject.Publish(new());
    }

    /// <summary>A dialog that pauses the game pauses the typing too.</summary>
    private IEnumerable<Wait> PlayTextSound()
    {
        while (true)
        {
            // The wait below runs in real time and goes on during a pause, so the ticks must be
            // muted here. The loop ends only when TypeVerdict stops the routine.
            if (Stage.Clocks.GameSpeed > 0)
                soundPlayer.PlayOneShotEffect(SoundId.HighTick);
            yield return Wait.RealSeconds(.1f);
        }
    }

    private void FlyHearts()
    {
        var (pure, total) = (evaluator.PureRate, evaluator.TotalRate);
        if (!payment.HasGainedFriendship)
        {
            // Hearts stay on the sign, yet listeners still get their signal that the flight is
            // over.
            heartMoveCompleteSubject.Publish(new());
            return;
        }

        // Bonus hearts fly without scattering first, so the last to start is not always the last to arrive.
        var flying = total;
        for (var i = 0; i < pure; i++)
        {
            var heart = sign.Pure[i];
            var bend = CurveDir[i];
            // The square root favors the outer part of the circle: .25 becomes a radius of .5.
            // Scaled by .2 to .4, the heart shifts by .4 at most.
            var scatter = Vector2.Transform(new(MathF.Sqrt(random.NextSingle()), 0), Matrix3x2.CreateRotation(random.NextSingle() * MathF.Tau));
            heart.MoveTo(heart.Position + scatter * random.Within(new(.2f, .4f)), .3f)
                .After(i * FlightInterval)
                .OnEnd(() => Fly(heart, bend, 0));
        }
        // After 3 pure hearts the first bonus heart leaves at .24 s, while the first pure one
        // scatters until .3 s. CurveDir has five entries, which limits each kind to five hearts.
        for (var i = 0; i < evaluator.AdsRate; i++)
            Fly(sign.Bonus[i], CurveDir[i], (pure + i) * FlightInterval);

        void Fly(SceneObject heart, int bend, float delay) => heart
            .DOBezierPath(friendshipProgress.GetHeartDestinationPosition(), 20 * bend, .6f, -10 * bend, .3f, .2f)
            .After(delay)
            .OnEnd(() => heart.ScaleTo(0, .06f).OnEnd(Arrive));

        void Arrive()
        {
            soundPlayer.PlayOneShotEffect(SoundId.HeartArrive);
            heartArriveSubject.Publish(new());
            // Counts arrivals rather than trusting the start order. This needs TotalRate to be the
            // sum of pure and bonus hearts.
            if (--flying == 0)
                heartMoveCompleteSubject.Publish(new());
        }
    }

    /// <summary>The first pure heart starts to pop; all of them take the duration.</summary>
    public sealed class HeartShowSubject : Subject<HeartShowSubject.Event>
    {
        public readonly record struct Event(float Duration);
    }

    /// <summary>All hearts have popped.</summary>
    public sealed class AdsHeartShowCompleteSubject : Subject<R3.Unit>;

    /// <summary>The verdict has been typed.</summary>
    public sealed class ShowCompleteSubject : Subject<R3.Unit>;

    /// <summary>A heart has reached the friendship bar.</summary>
    public sealed class HeartArriveSubject : Subject<R3.Unit>;

    /// <summary>The last heart has arrived, or none flies.</summary>
    public sealed class HeartMoveCompleteSubject : Subject<R3.Unit>;
}
