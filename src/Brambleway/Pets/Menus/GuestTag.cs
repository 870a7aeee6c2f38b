using Art;
using Engine;

namespace Brambleway;

/// <summary>The name of the selected animal, and how far its friendship has come.</summary>
public sealed class GuestTag : Row
{
    private readonly Surface surface;
    private readonly Label name = new("Name", size: FontSize.Label) { IsPlain = true, Wraps = false };
    private readonly Progress friendship = new(0, Theme.Love, thick: 44) { Width = 190 };

    public GuestTag()
        : base(nameof(GuestTag))
    {
        surface = new(this);
        surface.Wear("GuestTag", (pen, box) => pen.Slab(box, 44, Theme.Paper, 7, 4, .25f));
        (Wide, Tall, Height, Gap) = (false, false, 88, Gaps.S);
        Pad = new(Gaps.L, 7, Gaps.M, 0);
        Add(name);
        Add(new Icon(Icons.Heart, 52));
        Add(friendship);
    }

    public void Show(string animal, float share, string words) => (name.Text, friendship.Value, friendship.Words) = (animal, share, words);

    protected override void Draw(Painter painter) => surface.Draw(painter);
}
