using Engine;

namespace Brambleway;

/// <summary>
/// Cells of one height on the album's left and right page. A cell's content is built when it first comes near the view and
/// is active only there, so that opening the album costs the same with any number of animals.
/// </summary>
public sealed class AlbumGrid(float cellHeight, float rowGap) : Component
{
    private const int Columns = 2;

    /// <summary>The cells in view at an opening are built at once, so that they can be painted ahead.</summary>
    private const int FirstCells = 4;

    private readonly List<Cell> cells = [];

    private Scroller scroller = null!;

    public int Count => cells.Count;

    public Table Build(string name) => new(name, Columns) { Gap = 72, RowGap = rowGap, Components = [this] };

    public Element AddCell(string name, Func<Element> buildContent)
    {
        var cell = new Cell(name, buildContent) { Height = cellHeight };
        cells.Add(cell);
        Object.Add(cell);
        if (cells.Count <= FirstCells)
            cell.Show();
        return cell;
    }

    protected override void Created() => scroller = Object.GetAbove<Scroller>()!;

    /// <summary>Activates at most one cell a frame, the nearest to the middle of the view first.</summary>
    protected override void Updated(float seconds)
    {
        var halfView = ((Element)scroller.Object).Height / 2;
        var (nearest, nearestDistance) = ((Cell?)null, halfView + cellHeight);
        for (var i = 0; i < cells.Count; i++)
        {
            var distance = MathF.Abs((i / Columns + .5f) * (cellHeight + rowGap) - scroller.Offset - halfView);
            if (distance > halfView + cellHeight)
            {
                cells[i].Hide();
            }
            else if (!cells[i].IsShown && distance < nearestDistance)
            {
                nearest = cells[i];
                nearestDistance = distance;
            }
        }
        nearest?.Show();
    }

    private sealed class Cell(string name, Func<Element> buildContent) : Layers(name)
    {
        private Element? content;

        public bool IsShown => content is { Active: true };

        public void Show()
        {
            if (content == null)
                Add(content = buildContent());
            content.Active = true;
        }

        public void Hide() => content?.Active = false;
    }
}
