/*
 * Puts a test panel on the HUD of a freshly opened play scene, with a photo of a corgi as the
 * thing to be moved. Show opens the scene and adds the component; Created then builds two purses,
 * the photo and the buttons. A tap first runs Restore, which brings the photo back to rest, and
 * then the action from the table that Presets or Effects returns. Presets act on the photo itself,
 * while coins and clovers only start from its place and fly to a purse.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Animation;
using Vesk.Effect;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// Every shared move and effect at the tap of a button, over the real park: they were made by numbers and want to be judged
/// by eye, with time running and standing still.
/// </summary>
public sealed class EffectsBoard : Component
{
    /// <summary>
    /// Injected fields are filled after construction, so they can be read from Created on, but not
    /// in field initialisers.
    /// </summary>
    [Inject] private readonly Clocks clocks = null!;
    [Inject] private readonly AnimationPreset preset = null!;
    [Inject] private readonly AnimationPreset.Settings curves = null!;
    [Inject] private readonly UIRewardEffects rewards = null!;
    [Inject] private readonly FeedbackEffect praise = null!;
    [Inject] private readonly NumberEffect number = null!;
    [Inject] private readonly GetBalloons balloons = null!;
    [Inject] private readonly Fireworks fireworks = null!;
    [Inject] private readonly SingleOptionDialog dialog = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;

    private readonly Purse coins = new("CoinPurse", Currency.Coin, 480);
    private readonly Purse clovers = new("CloverPurse", Currency.Clover, 20);
    private Photo subject = null!;
    /// <summary>
    /// Raised before it is shown, so the first tap gives 1 and the second 2; Restore leaves it
    /// alone.
    /// </summary>
    private int counted;

    public static void Show(App game)
    {
        var play = PlayScene.Open(game.Application);
        var board = new Layers("EffectsBoard") { Components = [new EffectsBoard()] };
        play.Root.Find("Screen/Hud").Add(board);
        board.SiblingIndex = 0;
    }

    protected override void Created()
    {
        var corgi = new Animal(Breeds.Get("Corgi"), Pose.Sit);
        subject = new("Effects Corgi", scale => corgi.Render(scale * 2.5f));
        Object.Add(new Row("Purses")
        {
            Pin = new(.5f, 1, 0, -Gaps.M),
            Height = Gaps.Touch,
            Align = 0,
            Gap = Gaps.M,
            Pad = new(Gaps.M, 0),
            Children = [coins, clovers],
        });
        // The wrapper holds the offset of 330, so the photo's own position is zero at rest.
        // Restore relies on that when it sets the position to default.
        Object.Add(new Layers("Subject") { Width = 300, Height = 300, AnchoredPosition = new(0, 330), Children = [subject] });
        Object.Add(new Panel
        {
            Pin = new(.5f, 0, 0, Gaps.L),
            Width = 1060,
            Children = [Switch(), Buttons("Presets", Theme.Go, Presets()), Buttons("Effects", Theme.Pay, Effects())],
        });
    }

    private Row Switch() => new("Time")
    {
        Gap = Gaps.M,
        Height = Gaps.Touch,
        Children =
        [
            new Label("Words", "Time runs", Letter.Label),
            new Toggle("Runs", isOn: true) { Changed = runs => clocks.GameSpeed = runs ? 1 : 0 },
        ],
    };

    private (string Name, Action Play)[] Presets() =>
    [
        ("Show up", () =>
        {
            // Restore has just set the scale to one, so without this line the photo would have
            // nothing to grow from.
            subject.Scale = Vector2.Zero;
            subject.ScaleTo(1, .3f).By(curves.ShowUp);
        }),
        ("Punch", () => preset.PunchScale(subject)),
        ("Jump", () => preset.Jump(subject)),
        ("Jelly", () => preset.JellyY(subject)),
        ("Shake", () => preset.ShakeLocalRotationZ(subject)),
        ("Shake longly", () => preset.ShakeLocalRotationZLongly(subject)),
        ("Blink", () => preset.Blink(subject, from: 1, to: .3f)),
        ("Leave", () => preset.HighLightAndHide(subject)),
    ];

    /// <summary>
    /// The places are read inside the lambdas, at the tap, and not while the table is being built.
    /// </summary>
    private (string Name, Action Play)[] Effects() =>
    [
        ("Coins", () => rewards.FlyCoins(subject.WorldPosition, coins.Goal)),
        ("Clovers", () => rewards.FlyClovers(subject.WorldPosition, clovers.Goal)),
        ("Great", () => praise.Play(FeedbackEffect.FeedbackType.Great, subject.WorldPosition)),
        ("Good", () => praise.Play(FeedbackEffect.FeedbackType.Good, subject.WorldPosition)),
        ("Oops", () => praise.Play(FeedbackEffect.FeedbackType.Oops, subject.WorldPosition)),
        ("Number", () => number.Play(subject.WorldPosition, ++counted)),
        ("Balloon", () => balloons.Show(mainCamera.Object.WorldPosition, 5, sortingOrder: 150_000, Currency.Coin)),
        ("Fireworks", fireworks.Play),
        ("News", ShowNews),
    ];

    /// <summary>Fireworks behind a dialog, and coins over it.</summary>
    private void ShowNews()
    {
        // The dialog's button is what ends the show: LeaveNews stops the fireworks and hides the
        // dialog together.
        dialog.SetDetailText("Coins fly over everything.").SetOption(new("Hooray!", LeaveNews, Theme.Pay));
        dialog.Show();
        fireworks.Play();
        rewards.FlyCoins(subject.WorldPosition, coins.Goal);
    }

    private void LeaveNews()
    {
        fireworks.Stop();
        dialog.Hide();
    }

    private Table Buttons(string name, SKColor color, (string Name, Action Play)[] plays) => new(name, columns: 3)
    {
        Gap = Gaps.S,
        Children =
        [
            .. plays.Select(play => new Button(play.Name, play.Name, color)
            {
                TextSize = Letter.Small,
                Wide = true,
                Clicked = () =>
                {
                    // A tap in the middle of a move must start from rest, or the next move would
                    // begin with a half-turned or half-faded photo.
                    Restore();
                    play.Play();
                },
            }),
        ],
    };

    private void Restore()
    {
        // Running moves are stopped first, since they would write over the values set below.
        subject.StopMoves();
        (subject.AnchoredPosition, subject.Scale, subject.Rotation, subject.Opacity) = (default, Vector2.One, 0, 1);
    }
}
