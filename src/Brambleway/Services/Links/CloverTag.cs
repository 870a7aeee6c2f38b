/*
 * Draws a paper badge with a clover and an amount, which its owner places and shows.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>The badge on a button whose first use pays clovers.</summary>
public sealed class CloverTag : Drawing
{
    public CloverTag(int amount)
        : base("CloverTag", 124, 52, static (pen, box) => pen.Panel(box.Left + 2, box.Top + 2, box.Width - 4, box.Height - 4, 24, Theme.Paper))
    {
        Name = "Tag";
        Pin = new(1, 1, 56, 18);
        // Hidden until the owner finds that the reward is still unpaid and activates it.
        Active = false;
        Add(new Icon(Currency.Clover, 44) { Pin = new(0, .5f, 6, 0) });
        Add(new Label("Amount", $"{amount}", FontSize.Small) { Wraps = false, Inset = new(46, 0, 8, 0) });
    }
}
