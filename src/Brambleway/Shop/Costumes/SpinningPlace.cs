/*
 * Draws the spinning room and shows in it how far the making of yarn has come. The constructor
 * builds the scene once; after that Show switches and moves its parts from the share done, the
 * basket's fill and the words. Measure gives the room a fixed ratio of width to height, and
 * Resized then fits the scene into whatever size was granted. The room behind is painted by this
 * drawing itself, while all that moves stands in the scene, which is scaled as one.
 */
using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Penny at her spinning wheel, between a basket of fur and what she has to say.</summary>
public sealed class SpinningPlace : Drawing
{
    private const float WheelSize = SpinningRoom.WheelRadius * 2;
    private const float MostWidth = 1500;

    /// <summary>On a page that is wider still, it has a row of its own, and leaves room for the costumes below.</summary>
    private const float WidthAlone = 1240;

    /// <summary>From the top of what she says to her hat. A longer text grows upwards.</summary>
    private const float HeadRoom = 148;

    private readonly Actor spinner = new(Helpers.Penny) { Facing = Facing.Right, Costumes = Helpers.PennyUniform };
    /// <summary>
    /// Starts switched off; Show turns it on only while something is made.
    /// </summary>
    private readonly Spin spin = new(degreesPerSecond: 170) { On = false };
    private readonly Drawing thread = new("Thread", SpinningRoom.Width, SpinningRoom.Height, static (pen, _) => SpinningRoom.Thread(pen));
    private readonly Icon ball = new(static pen => Currency.Yarn(pen, Tone.Coral), 150);
    private readonly Label words = new("Words");
    private readonly Progress progress = new(0, Tone.Lilac, thick: 26) { Width = 320 };
    private readonly AnimalImage penny;
    private readonly Balloon balloon;
    private readonly Basket basket = new() { Pin = new(0, 0, 36, 44) };

    /// <summary>Everything that stands in the room; larger in a wider one, and further from the edge in a higher one.</summary>
    private readonly Layers scene;

    public SpinningPlace()
        : base(nameof(SpinningPlace), static (pen, box) => SpinningRoom.Draw(pen, box, isWinter: false))
    {
        Wide = Tall = false;
        CutAround = new(.5f, 0);
        // The base call paints the room without winter; this callback swaps name and painter
        // together for the season it is given.
        Components =
        [
            new SeasonalView(isWinter => Change($"{nameof(SpinningPlace)} {isWinter}", (pen, box) => SpinningRoom.Draw(pen, box, isWinter))),
        ];
        Children =
        [
            scene = new("Scene")
            {
                Pin = Pin.Bottom,
                Width = SpinningRoom.Width,
                Height = SpinningRoom.Height,
                Children =
                [
                new Drawing("SpinningWheel", WheelSize, WheelSize, (pen, box) => pen.At(box.MidX, box.MidY, 0, 1, () => SpinningRoom.Wheel(pen)))
                {
                    // SpinningRoom counts from the top left with y downwards, the position from
                    // the middle with y upwards. A hub in the exact middle of the room would give
                    // (0, 0). Show places the ball by the same sum.
                    AnchoredPosition = new(SpinningRoom.Hub.X - SpinningRoom.Width / 2, SpinningRoom.Height / 2 - SpinningRoom.Hub.Y),
                    Components = [spin],
                },
                thread,
                basket,
                ball,
                penny = new(spinner, height: 350),
                new Layers("Speech")
                {
                    Pin = new(.5f, 1, 0, -56),
                    Width = 520,
                    Height = HeadRoom,
                    Children =
                    [
                        balloon = new("MentionBalloon", tail: .45f, length: 40)
                        {
                            Pin = Pin.Bottom,
                            Gap = Gaps.S,
                            Align = .5f,
                            Children = [words, progress],
                        },
                    ],
                },
                ],
            },
        ];
    }

    /// <summary>
    /// Only shows or hides the balloon. Show sets the words either way, so the two can be called in
    /// any order.
    /// </summary>
    public bool IsSpeaking { set => balloon.Active = value; }

    /// <param name="made">The share of the making that is done; null while nothing is made.</param>
    public void Show(float? made, int basketFill, string speech)
    {
        // Null and 0 differ: at 0 the making has begun, so wheel, thread, ball and progress bar
        // are already on.
        var isMaking = made != null;
        words.Text = speech;
        spin.On = isMaking;
        thread.Active = isMaking;
        progress.Active = isMaking;
        ball.Active = isMaking;
        progress.Value = made ?? 0;
        // The ball grows with the progress: .45 of its size at 0, .725 at one half and full size
        // at 1.
        ball.Scale = new(.45f + .55f * progress.Value);
        ball.AnchoredPosition = new(SpinningRoom.Ball.X - SpinningRoom.Width / 2, SpinningRoom.Height / 2 - SpinningRoom.Ball.Y);
        // Making outranks the basket: she taps whatever the fill. Otherwise a fill of 2 or more
        // makes her wave, and 1 or 0 has her hold yarn.
        penny.Pin = new(.5f, 0, isMaking ? 28 : -20, 62);
        (spinner.Pose, spinner.Prop) = (isMaking, basketFill) switch
        {
            (true, _) => (Pose.Tap, Prop.Usual),
            (_, > 1) => (Pose.Wave, Prop.Usual),
            _ => (Pose.Hold, Prop.Yarn),
        };
        basket.Show(basketFill);
    }

    protected override Vector2 Measure(float room)
    {
        // The step is abrupt: a room of 1500 is filled whole, while one of 1501 gets a width of
        // 1240.
        var width = room > MostWidth ? WidthAlone : room;
        return new(width, width * SpinningRoom.Height / SpinningRoom.Width);
    }

    protected override void Resized()
    {
        // The scale has to be taken from the final size, since the scene keeps the fixed measures
        // of SpinningRoom, in which its children are placed.
        var (scale, above) = SpinningRoom.PlaceIn(Width, Height);
        scene.Scale = new(scale);
        scene.AnchoredPosition = new(0, above);
    }

    private sealed class Basket() : Drawing("Basket 0", 230, 290, Paint(0))
    {
        /// <summary>
        /// Name and painter change together, so each fill is drawn under a name of its own, as the
        /// base call does for 0.
        /// </summary>
        public void Show(int fill) => Change($"Basket {fill}", Paint(fill));

        private static PaintSurface Paint(int fill) => (pen, box) => pen.At(box.MidX, box.Bottom, 0, 1, () => SpinningRoom.Basket(pen, fill));
    }
}
