using Engine;

namespace Brambleway;

/// <summary>A small cream pill as wide as its content, for a fact about the goods on a card.</summary>
public sealed class FactTag : Row
{
    private readonly Surface surface;

    public FactTag(string name, params Element[] content)
        : base(name)
    {
        surface = new(this);
        surface.Set("FactTag", (pen, box) => pen.Slab(box, 40, Theme.Paper, 3, 2.5f, .1f));
        Wide = false;
        Tall = false;
        Height = 48;
        Pad = new(11, 3, 11, 0);
        Active = false;
        Children = content;
    }

    /// <summary>Without the pill: a line of text.</summary>
    public bool IsPlain { get; set; }

    protected override void Draw(Painter painter)
    {
        if (!IsPlain)
            surface.Draw(painter);
    }
}
