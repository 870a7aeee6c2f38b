using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Shows a balance, with a plus sign if a tap opens the shop.</summary>
public sealed class Purse : Touchable
{
    private readonly Surface surface;
    private readonly Icon icon;
    private readonly Label label;
    private readonly Drawing plus;
    private int amount;
    private Tween? counting;

    public Purse(string name, Action<Pen> currency, int amount)
        : base(name)
    {
        surface = new(this);
        surface.Set("Purse", (pen, box) => pen.Slab(
            new(box.Left + 22, box.MidY - 34, box.Right - 10, box.MidY + 38), 40, Theme.Paper, 8, 4, .25f));
        icon = new(currency, 92) { Pin = new(0, .5f, -4) };
        label = new("Amount", size: FontSize.Label) { Wraps = false };
        plus = new("Plus", 52, 52, (pen, box) =>
        {
            pen.Slab(box, 26, Theme.Pay, 5, 3.5f, 0);
            pen.At(box.MidX, box.MidY - 2, 0, .44f, () => Icons.Plus(pen));
        })
        {
            Pin = new(1, .5f, -16),
        };
        Add(label);
        Add(new ButtonClickSoundEffector());
        Add(icon);
        Add(plus);
        Wide = false;
        Tall = false;
        Clicked = null;
        Amount = amount;
    }

    public override Action? Clicked
    {
        get;
        set
        {
            field = value;
            plus.Active = IsInteractable = value != null;
            label.Inset = plus.Active ? new(88, 0, 72, 0) : new(94, 0, 30, 0);
        }
    }

    public int Amount
    {
        get => amount;
        set
        {
            counting?.Stop();
            Write(value);
        }
    }

    /// <summary>Room for the number, however short it is, so that the purse's neighbours keep their place while it changes.</summary>
    public float LeastNumberWidth { get; init; }

    /// <summary>The target of flying reward icons.</summary>
    public Vector2 Goal => icon.WorldArea.Middle;

    /// <summary>Hops once, and counts from the amount that is shown then to a new one.</summary>
    public Tween CountTo(int value, float seconds = .5f) => counting = this
        .Animate("Amount", seconds, () => amount, value, shown => Write((int)MathF.Round(shown)))
        .InRealTime()
        .OnStart(Hop)
        .OnEnd(() => Write(value));

    protected override Vector2 Measure(float room) => new(
        MathF.Max(LeastNumberWidth, label.PreferredSize(float.PositiveInfinity).X) + label.Inset.Size.X + 8, Gaps.Touch);

    protected override void Draw(Painter painter) => surface.Draw(painter);

    private void Hop() => icon.Punch(.2f, .25f).InRealTime();

    private void Write(int value)
    {
        amount = value;
        label.Text = $"{value}";
    }
}
