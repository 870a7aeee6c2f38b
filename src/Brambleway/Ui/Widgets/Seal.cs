using Art;

namespace Brambleway;

/// <summary>Done, worn, received: a green seal on the corner of a card.</summary>
public sealed class Seal : Drawing
{
    public Seal()
        : base("Seal", 72, 72, (pen, box) =>
        {
            pen.Slab(box, 40, Theme.Pay, 7, 4, .2f);
            pen.At(box.MidX, box.MidY - 3, 0, .56f, () => Icons.Check(pen));
        })
    {
        Floats = true;
        Pin = new(1, 1, 12, 14);
    }
}
