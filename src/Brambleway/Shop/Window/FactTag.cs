using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A small pill as wide as its content, usually cream, for a fact about the goods on a card.</summary>
public sealed class FactTag : Row
{
    private readonly Surface surface;

    public FactTag(string name, params Element[] content)
        : base(name)
    {
        surface = new(this);
        Color = Theme.Paper;
        Wide = false;
        Tall = false;
        Height = 48;
        Pad = new(11, 3, 11, 0);
        Active = false;
        Children = content;
    }

    public override bool CanNarrow => true;

    public SKColor Color { set => surface.Set($"FactTag {value}", (pen, box) => pen.Slab(box, 40, value, 3, 2.5f, .1f)); }

    /// <summary>Without the pill: a line of text.</summary>
    public bool IsPlain { get; set; }

    protected override void Draw(Painter painter)
    {
        if (!IsPlain)
            surface.Draw(painter);
    }
}
