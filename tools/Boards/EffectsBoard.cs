/*
 * Adds a panel of buttons to a freshly opened park, with a corgi on which the tweens and effects
 * play. Show attaches the board, and Created places the corgi and then builds the switch for game
 * time and a strip of three pages. The lists from Presets and Effects become buttons in Page, and
 * each click first restores the corgi and then plays its entry. Controls fills the third page with
 * widgets that need no corgi. The corgi and the counter are the state that clicks share.
 */
using System.Numerics;
using Art;
using Brambleway;
using Engine;
using SkiaSharp;
using Vesk.Animation;
using Vesk.Effect;
using Vesk.Scheduler;
using Vesk.Tween;
using Vesk.UI;

namespace Boards;

/// <summary>Plays each shared tween and effect over the real park, for visual review with game time running or paused.</summary>
public sealed class EffectsBoard : Component
{
    /// <summary>
    /// Shared by the two button pages and the controls, so that each takes the same width in the
    /// strip. The panel adds its margins to it.
    /// </summary>
    private const float PageWidth = 956;

    [Inject] private readonly Clocks clocks = null!;
    [Inject] private readonly AnimationPreset preset = null!;
    [Inject] private readonly AnimationPreset.Settings curves = null!;
    [Inject] private readonly UIRewardEffects rewards = null!;
    [Inject] private readonly FeedbackEffect praise = null!;
    [Inject] private readonly NumberEffect number = null!;
    [Inject] private readonly GetBalloons balloons = null!;
    [Inject] private readonly Fireworks fireworks = null!;
    [Inject] private readonly SingleOptionDialog dialog = null!;
    [Inject] private readonly MainCoinStatusBarView coins = null!;
    [Inject] private readonly MainCloverStatusBarView clovers = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;

    private AnimalImage subject = null!;
    private int counted;

    /// <summary>Where words appear, so that they do not cover the face.</summary>
    private Vector2 Overhead => Vector2.Transform(new(0, 330), subject.Parent!.ToWorld);

    public static void Show(App game)
    {
        var play = PlayScene.Open(game.Application);
        play.Root.Find("Screen/Windows").Add(new Layers("EffectsBoard") { Components = [new EffectsBoard()] });
    }

    protected override void Created()
    {
        ShowSubject();
        // The strip and the navigator below it must get the same view, or the navigator would
        // steer another one.
        var view = new UIXScrollView();
        var strip = UIXScrollView.Build(
            "Pages", view, Gaps.L, Page("Presets", Theme.Go, Presets()), Page("Effects", Theme.Pay, Effects()), Controls());
        strip.Height = 380;
        Object.Add(new Panel
        {
            Pin = new(.5f, 0, 0, Gaps.L),
            Width = PageWidth + 2 * Gaps.XL + Gaps.M,
            Gap = Gaps.M,
            Children = [Switch(), strip, UIXScrollVewNavigator.Build(view)],
        });
    }

    private void ShowSubject()
    {
        subject = new AnimalImage(BreedScriptableDictionary.Key.Corgi, height: 250, Pose.Sit, Facing.Front);
        var place = new Layers("Subject") { Width = 250, Height = 250, AnchoredPosition = new(0, 170), Children = [subject] };
        Object.Scene!.Root.Find("Screen/Hud").Add(place);
        // First among the children of the Hud, ahead of the status bars and whatever else is
        // there.
        place.SiblingIndex = 0;
    }

    private void Praise(FeedbackEffect.FeedbackType type, Mood mood)
    {
        subject.Actor.Mood = mood;
        praise.Play(type, Overhead);
        // Restore does not touch the mood, so the way back to calm is arranged here.
        CallLater(() => subject.Actor.Mood = Mood.Calm, 1.4f);
    }

    private Row Switch() => new("Time")
    {
        Gap = Gaps.M,
        Height = Gaps.Touch,
        Children =
        [
            new Label("Words", "Time runs", FontSize.Label),
            new Toggle("Runs", isOn: true) { Changed = Run },
        ],
    };

    private void Run(bool runs)
    {
        // The board itself is the token for both calls, so a release ends the hold that this
        // switch began. The switch starts on, which matches a board that holds nothing yet.
        if (runs)
            clocks.Release(this);
        else
            clocks.Hold(this);
    }

    private (string Name, Action Play)[] Presets() =>
    [
        ("Show up", () =>
        {
            // The tween grows from the present scale, so without this a corgi at full size would
            // show no change.
            subject.Scale = Vector2.Zero;
            subject.ScaleTo(1, .3f).By(curves.ShowUp);
        }),
        ("Punch", () => preset.PunchScale(subject)),
        ("Jump", () => preset.Jump(subject)),
        ("Jelly", () => preset.JellyY(subject)),
        ("Shake", () => preset.ShakeLocalRotationZLongly(subject)),
        ("Blink", () => preset.Blink(subject, from: 1, to: .3f)),
        ("Leave", () => preset.HighLightAndHide(subject)),
        ("Reset", Restore),
    ];

    private (string Name, Action Play)[] Effects() =>
    [
        ("Coins", () => rewards.FlyCoins(Overhead, coins.IconPosition)),
        ("Clovers", () => rewards.FlyClovers(Overhead, clovers.IconPosition)),
        ("Great", () => Praise(FeedbackEffect.FeedbackType.Great, Mood.Happy)),
        ("Good", () => Praise(FeedbackEffect.FeedbackType.Good, Mood.Love)),
        ("Oops", () => Praise(FeedbackEffect.FeedbackType.Oops, Mood.Upset)),
        ("Number", () => number.Play(Overhead, ++counted)),
        ("Gain", () => balloons.Show(mainCamera.Object.WorldPosition + new Vector2(0, mainCamera.Size / 3), 5, sortingOrder: 150_000, Currency.Coin)),
        ("Fireworks", fireworks.Play),
        ("News", ShowNews),
    ];

    /// <summary>A repeating button, a glinting one, one with a ten-second cooldown, and two looping icons.</summary>
    private static Column Controls()
    {
        var count = new Label("Count", "0", FontSize.Heading) { Width = 120 };
        // Timer, digits and cooldown belong together: the cooldown is given the other two, and all
        // of them must also be put into the tree below, the timer on the row, the cooldown on the
        // button and the digits beside it.
        var timer = new MemorableTimer("EffectsBoard") { Time = 10, RestartOnComplete = false };
        var seconds = new PositiveIntUITextAggregator("Seconds", 2, static () => new Label("Digit", size: FontSize.Label) { Width = 30 });
        var rest = new ButtonInteractableTimer(timer, sec: seconds);
        return new("Controls")
        {
            Wide = false,
            Width = PageWidth,
            Gap = Gaps.L,
            Align = .5f,
            Children =
            [
                new Row("Hold")
                {
                    Gap = Gaps.L,
                    Children =
                    [
                        new Label("Words", "Hold me", FontSize.Label),
                        new RoundButton("More", Icons.Plus, Theme.Pay)
                        {
                            Components = [new PressingButton(() => Count(count))],
                        },
                        count,
                        Moving(Icons.Bell, Tweened.Rotation(-12, 12)),
                        Moving(Icons.Heart, Tweened.Scale(1, 1.2f)),
                    ],
                },
                new Row("Rest")
                {
                    Gap = Gaps.L,
                    Components = [timer],
                    Children =
                    [
                        new Button("Gift", "Once in 10 s", Theme.Pay, Icons.Gift)
                        {
                            // A click starts the ten seconds and locks the button. The timer does
                            // not restart by itself, so each click gives one cooldown.
                            Clicked = rest.StartTimerAndSetInteractableFalse,
                            Components = [rest],
                            Children = [new Glint(420)],
                        },
                        seconds,
                    ],
                },
            ],
        };
    }

    private static bool Count(Label label)
    {
        // The label's text is the counter itself, so it must stay a plain integer. It starts as
        // "0" and reads "3" after three calls.
        label.Text = $"{int.Parse(label.Text) + 1}";
        return true;
    }

    private static Icon Moving(Action<Pen> sign, Tweener.Setup way) => new(sign, 110)
    {
        Components =
        [
            new Tweener(way) { AnimCurve = new(new(0, 0), new(.5f, 1), new(1, 0)), IsLoop = true, PlayOnEnable = true },
        ],
    };

    private Table Page(string name, SKColor color, (string Name, Action Play)[] plays) => new(name, columns: 3)
    {
        Wide = false,
        Width = PageWidth,
        Gap = Gaps.M,
        Pad = new(0, Gaps.S),
        Children =
        [
            .. plays.Select(play => new Button(play.Name, play.Name, color)
            {
                TextSize = FontSize.Small,
                Wide = true,
                Clicked = () =>
                {
                    // Puts an end to the previous play first, so that tweens do not pile up and
                    // each one starts from the same pose.
                    Restore();
                    play.Play();
                },
            }),
        ],
    };

    private void Restore()
    {
        // Must come first: a tween still running would overwrite the values set below in its next
        // step.
        subject.StopTweens();
        // Zero is the corgi's place within its holder. The holder keeps its own offset of 170.
        subject.AnchoredPosition = default;
        subject.Scale = Vector2.One;
        subject.Rotation = 0;
        subject.Opacity = 1;
    }

    /// <summary>Fireworks behind a dialog, and coins over it.</summary>
    private void ShowNews()
    {
        // The fireworks go on until the button of the dialog calls LeaveNews, which stops them and
        // hides the dialog.
        dialog.Ask(new("Your guests left you a big tip!"), new("Hooray!", LeaveNews, Theme.Pay));
        fireworks.Play();
        rewards.FlyCoins(Overhead, coins.IconPosition);
    }

    private void LeaveNews()
    {
        fireworks.Stop();
        dialog.Hide();
    }
}
