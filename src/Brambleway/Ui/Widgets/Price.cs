/*
 * Lays an icon and a label side by side in a Row and paints the pill behind them through a
 * Surface. Gap, padding, height and icon all derive from the text size, so one number scales the
 * whole.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>A currency and an amount on a light pill.</summary>
public sealed class Price : Row
{
    private readonly Surface surface;
    private readonly Icon icon;
    private readonly Label amount;

    public Price(Action<Pen> currency, string amount, float size = FontSize.Body)
        : base("Price")
    {
        surface = new(this);
        surface.Set("Price", (pen, box) => pen.Slab(box, 40, Theme.Paper, 5, 3.5f, .15f));
        this.amount = new("Amount", amount, size) { Wraps = false };
        Wide = false;
        Tall = false;
        Gap = size * .1f;
        // The 5 at the bottom matches the slab's lip, which keeps the content centred on its face.
        Pad = new(size * .3f, 5, size * .5f, 0);
        Height = size * 1.7f;
        icon = new(currency, size * 1.35f);
        Add(icon);
        Add(this.amount);
    }

    public string Amount
    {
        get => amount.Text;
        set => amount.Text = value;
    }

    public Icon Currency => icon;

    protected override void Draw(Painter painter) => surface.Draw(painter);
}
