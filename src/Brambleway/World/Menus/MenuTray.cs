using Art;
using Engine;

namespace Brambleway;

/// <summary>A row of buttons on a plate, which sets them apart from the park behind them.</summary>
public sealed class MenuTray : Row
{
    /// <summary>The plate reaches past the lower edge of the screen.</summary>
    private const float Below = 150;

    private readonly Surface surface;

    public MenuTray(string name)
        : base(name)
    {
        surface = new(this);
        surface.Set(nameof(MenuTray), (pen, box) =>
            pen.Slab(box with { Top = box.Top - Gaps.M, Bottom = box.Bottom + Below }, 56, Tone.Sand.Light(.55f), 9, 4.5f, .3f));
        (Wide, Gap, Pad) = (false, 2 * Gaps.XL, new(Gaps.XL + Gaps.M, Gaps.XL - 8, Gaps.XL + Gaps.M, 0));
    }

    protected override void Draw(Painter painter)
    {
        if (Children.Count > 0)
            surface.Draw(painter);
    }
}
