using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// The cells of one tab of the album: a list in two columns in a phone-shaped window, the pages of an open book in a wide one. A
/// cell's content is built when it first comes near the view and is active only there, so that opening the album costs the same with
/// any number of animals.
/// </summary>
public sealed class AlbumGrid : Component
{
    private const int Columns = 2;

    /// <summary>The cells in view at an opening are built at once, so that they can be painted ahead.</summary>
    private const int FirstCells = 4;

    /// <summary>Fewer cells would leave the list's first page half empty.</summary>
    private const int FewestInList = 6;

    private readonly List<Cell> cells = [];
    private readonly Vector2 cellSize;
    private readonly float rowGap;
    private readonly Column list;
    private readonly Table table;
    private readonly AlbumSpread spread;

    /// <summary>The cell to which the list scrolls as soon as it is laid out.</summary>
    private Cell? awaited;

    /// <summary>The size is that of a cell in the list.</summary>
    public AlbumGrid(string name, Vector2 cellSize, float rowGap, bool hasCraftPaper = false)
    {
        this.cellSize = cellSize;
        this.rowGap = rowGap;
        table = new("Cells", Columns) { Gap = 72, RowGap = rowGap };
        list = new($"{name}Page") { Scrolls = true, Inset = new(30, 46, 30, 32), Pad = new(Gaps.M - 4, Gaps.XL), Children = [table] };
        spread = new(cellSize, hasCraftPaper) { Active = false };
    }

    public int Count => cells.Count;

    /// <summary>The cell in which the player is writing a name, or -1.</summary>
    private int Written => Stage.Keyboard.Field == null ? -1 : cells.FindIndex(static cell => cell.IsWritten);

    /// <summary>How many cells fill the pages, if there are so many animals.</summary>
    public int CountWithBlanks(int animals) => spread.Active ? spread.CountWithBlanks(animals) : Math.Max(FewestInList, animals);

    public Layers Build(string name, Component owner) => new(name) { Components = [owner, this], Children = [list, spread] };

    public Element AddCell(string name, Func<Element> buildContent)
    {
        var cell = new Cell(name, buildContent) { SizeDelta = cellSize, Wide = false, Tall = false };
        cells.Add(cell);
        table.Add(cell);
        spread.IsOutdated = true;
        if (cells.Count <= FirstCells)
            cell.Show();
        return cell;
    }

    public void RemoveLastCell()
    {
        var last = cells[^1];
        cells.Remove(last);
        last.Destroy();
        spread.IsOutdated = true;
        if (awaited == last)
            awaited = cells.LastOrDefault();
    }

    public void GoToStart()
    {
        Arrange();
        awaited = null;
        list.Scroller!.GoTo(0, atOnce: true);
        spread.Open(0);
    }

    public void GoTo(Element cell)
    {
        Arrange();
        awaited = null;
        spread.Open(cells.FindIndex(other => other == cell));
        if (!spread.Active)
            list.Scroller!.Centre(cell, atOnce: true);
    }

    protected override void FirstFrame() => Arrange();

    /// <summary>Activates at most one cell a frame, the nearest to the middle of the view first.</summary>
    protected override void Updated(float seconds)
    {
        if (awaited != null)
            list.Scroller!.Centre(awaited, atOnce: true);
        awaited = null;
        if (Written is >= 0 and var written)
            spread.Focus = written;
        Arrange();
        if (spread.Active)
            cells.Find(static cell => cell is { IsActive: true, IsShown: false })?.Show();
        else if (awaited == null)
            ShowNearest();
    }

    /// <summary>
    /// Moves the cells into the list or the book when the window's shape has changed. Both are active meanwhile: a name that the player is
    /// writing ends when its field is hidden.
    /// </summary>
    private void Arrange()
    {
        var isBook = Stage.View.IsLandscape;
        if (isBook)
        {
            if (!spread.Active)
                OpenWhatIsInSight();
            spread.Active = true;
            spread.Arrange(cells);
            list.Active = false;
            return;
        }
        if (!spread.Active)
            return;
        list.Active = true;
        foreach (var cell in cells)
        {
            cell.MoveTo(table);
            cell.SizeDelta = cellSize;
        }
        spread.Active = false;
        spread.IsOutdated = true;
        awaited = cells.ElementAtOrDefault(spread.Focus);
    }

    /// <summary>The book opens at the profile that was opened in the list, or else at the one in the middle of the view.</summary>
    private void OpenWhatIsInSight()
    {
        if (Written < 0 && cells.Count > 0 && DistanceFromMiddle(spread.Focus) > list.Height / 2)
            spread.Open(Enumerable.Range(0, cells.Count).MinBy(DistanceFromMiddle));
    }

    private float DistanceFromMiddle(int cell) =>
        MathF.Abs((cell / Columns + .5f) * (cellSize.Y + rowGap) - list.Scroller!.Offset - list.Height / 2);

    private void ShowNearest()
    {
        var halfView = list.Height / 2;
        var (nearest, nearestDistance) = ((Cell?)null, halfView + cellSize.Y);
        for (var i = 0; i < cells.Count; i++)
        {
            var distance = DistanceFromMiddle(i);
            if (distance > halfView + cellSize.Y)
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

        public bool IsWritten => FindActive(nameof(PetNameInputField)) is TextField { IsSelected: true };

        public void Show()
        {
            if (content == null)
                Add(content = buildContent());
            content.Active = true;
        }

        public void Hide() => content?.Active = false;
    }
}
