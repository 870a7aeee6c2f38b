using Art;
using Engine;
using SkiaSharp;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>
/// Shows the numbers of a cell in both grids. Its colour tells how they are converted: blue in even rows; in odd ones red on
/// the right and grey on the left.
/// </summary>
public sealed class TestTile : Component
{
    /// <summary>On the ground, below all that stands.</summary>
    private const int Order = 940;

    /// <summary>Design units across a cell.</summary>
    private const float Width = 160;

    [Inject] private readonly Isometric isometric = null!;

    private readonly Label wText = new("WorldText", size: 27) { Pin = new(.5f, .68f), Wraps = false };
    private readonly Label iText = new("IsoText", size: 27) { Pin = new(.5f, .32f), Wraps = false };

    public static Element Build() => new Drawing("TestTile", Width, Width * Grid.Flatness, Paint)
    {
        Scale = new(Isometric.CellWidth / Width),
        Components = [new Canvas { Order = Order }, new TestTile()],
    };

    public void Place(Vector2Int worldCell)
    {
        var iso = isometric.ConvertToIsometricCell(worldCell, out var branch);
        Object.WorldPosition = isometric.GetWorldCellPosition(worldCell);
        wText.Text = $"w({worldCell.x},{worldCell.y})";
        iText.Text = $"i({iso.x},{iso.y})";
        ((Element)Object).Tint = branch switch { < 0 => Tone.Sky, 0 => Tone.Red.Light(.4f), _ => SKColors.LightGray };
    }

    protected override void Created()
    {
        Object.Add(wText);
        Object.Add(iText);
    }

    private static void Paint(Pen pen, SKRect box)
    {
        const float gap = 4;
        pen.Fill(
            Paths.Poly(3, box.MidX, box.Top + gap, box.Right - 2 * gap, box.MidY, box.MidX, box.Bottom - gap, box.Left + 2 * gap, box.MidY),
            SKColors.White.Opacity(.8f));
    }
}
