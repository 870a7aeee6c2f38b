using Art;
using Engine;

namespace Brambleway;

/// <summary>Penny at her spinning wheel, between a basket of fur and what she has to say.</summary>
public sealed class SpinningPlace : Drawing
{
    private const float WheelSize = SpinningRoom.WheelRadius * 2;

    private readonly Actor spinner = new(Helpers.Penny) { Facing = Facing.Right, Costumes = Helpers.PennyUniform };
    private readonly Spin spin = new(degreesPerSecond: 170) { On = false };
    private readonly Label words = new("Words") { Wraps = false };
    private readonly Balloon balloon;
    private readonly Basket basket = new() { Pin = new(0, 0, 36, 44) };

    public SpinningPlace()
        : base(nameof(SpinningPlace), SpinningRoom.Width, SpinningRoom.Height, (pen, _) => SpinningRoom.Draw(pen)) => Children =
    [
        new Drawing("SpinningWheel", WheelSize, WheelSize, (pen, box) => pen.At(box.MidX, box.MidY, 0, 1, () => SpinningRoom.Wheel(pen)))
        {
            AnchoredPosition = new(SpinningRoom.Hub.X - SpinningRoom.Width / 2, SpinningRoom.Height / 2 - SpinningRoom.Hub.Y),
            Components = [spin],
        },
        basket,
        new AnimalImage(spinner, height: 350) { Pin = new(.5f, 0, -56, 62) },
        balloon = new("MentionBalloon", tail: .45f) { Pin = new(.5f, 1, -20, -76), Children = [words] },
    ];

    public bool IsSpeaking { set => balloon.Active = value; }

    public void Show(bool isMaking, int basketFill, string speech)
    {
        (spin.On, words.Text) = (isMaking, speech);
        (spinner.Pose, spinner.Prop) = isMaking ? (Pose.Knead, Prop.Usual) : basketFill > 1 ? (Pose.Wave, Prop.Usual) : (Pose.Hold, Prop.Yarn);
        basket.Show(basketFill);
    }

    private sealed class Basket() : Drawing("Basket 0", 230, 290, Paint(0))
    {
        public void Show(int fill) => Change($"Basket {fill}", Paint(fill));

        private static PaintSurface Paint(int fill) => (pen, box) => pen.At(box.MidX, box.Bottom, 0, 1, () => SpinningRoom.Basket(pen, fill));
    }
}
