using Engine;

namespace Brambleway;

/// <summary>
/// A row of buttons on a plate, which sets them apart from the park and keeps a near miss from changing the selection.
/// </summary>
public sealed class MenuTray : Row
{
    public const float ButtonSize = 132;

    /// <summary>As many as fit beside each other on a narrow screen.</summary>
    private const int MostButtons = 4;

    /// <summary>The plate reaches past the lower edge of the screen.</summary>
    private const float Below = 150;

    public MenuTray(string name, params Element[] buttons)
        : base(name)
    {
        Wide = false;
        Gap = 2 * Gaps.XL;
        Pad = new(Gaps.XL + Gaps.M, Gaps.XL - 8, Gaps.XL + Gaps.M, 0);
        if (buttons.Length > 0)
            Children = [Plate(), .. buttons];
    }

    /// <summary>The last button has the same place in all such trays, however many there are before it.</summary>
    public bool KeepsEnd
    {
        init
        {
            if (!value)
                return;
            Pivot = Pivot with { X = 1 };
            AnchoredPosition = AnchoredPosition with { X = (MostButtons * (ButtonSize + Gap) - Gap + Pad.Size.X) / 2 };
        }
    }

    private static Drawing Plate() => new("MenuPlate", Dock.PaintPlate)
    {
        Floats = true,
        Inset = new(0, -Below, 0, -Gaps.M),
        Components = [new HitArea()],
    };
}
