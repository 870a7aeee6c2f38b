using Engine;

namespace Brambleway;

/// <summary>A short instruction on a yellow pill, which stands out from the park and from every window.</summary>
public sealed class GuideCaption : Board
{
    private readonly Label label = new("Words", size: FontSize.Label) { Wraps = false };

    public GuideCaption(string name)
        : base(name)
    {
        (Wide, Tall, IsTouchable) = (false, false, false);
        Pad = new(38, 24, 38, 16);
        Wear(nameof(GuideCaption), (pen, box) => pen.Slab(box, 46, Theme.Sunny, 7, 4.5f, .3f));
        Add(label);
    }

    public string Words
    {
        get => label.Text;
        set => label.Text = value;
    }
}
