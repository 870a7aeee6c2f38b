using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// The open book of a wide window: two pages at a time, with as many cells on each as fit. Buttons at its edges and the mouse wheel turn
/// the pages.
/// </summary>
public sealed class AlbumSpread : Layers
{
    public const float Gap = 40;

    private const float TurnSeconds = .4f;

    /// <summary>In a low window, a row may be that much lower than in the list.</summary>
    private const float LowestRow = .89f;

    /// <summary>A wide page has wider photos than the list, up to this.</summary>
    private const float WidestCell = 1.13f;

    private readonly Vector2 cellSize;
    private readonly bool hasCraftPaper;
    private readonly Layers leafPlace = new("Leaves");
    private readonly RoundButton previousButton;
    private readonly RoundButton nextButton;
    private readonly List<AlbumLeaf> leaves = [];
    private int cellsOnLeaf = 1;
    private Vector2 arrangedSize;

    /// <summary>Takes the size of a cell in the list.</summary>
    public AlbumSpread(Vector2 cellSize, bool hasCraftPaper)
        : base("Spread")
    {
        this.cellSize = cellSize;
        this.hasCraftPaper = hasCraftPaper;
        Inset = new(32, 44, 32, 30);
        Add(new HitArea());
        Add(new Wheel(this));
        Add(leafPlace);
        Add(new Drawing(nameof(AlbumBook.Seam), AlbumBook.Seam) { Pin = new(.5f, .5f), Width = 20, Tall = true });
        Add(previousButton = new("PreviousPage", Icons.Left, Theme.Go, Gaps.Touch) { Pin = new(0, .5f, -42), Clicked = () => Turn(-1) });
        Add(nextButton = new("NextPage", Icons.Right, Theme.Go, Gaps.Touch) { Pin = new(1, .5f, 42), Clicked = () => Turn(1) });
    }

    /// <summary>Whether cells were added or taken away since they were last arranged.</summary>
    public bool IsOutdated { get; set; } = true;

    /// <summary>The number of the left page, from 0.</summary>
    public int LeftPage { get; private set; }

    /// <summary>
    /// The cell that stays in sight when the window's shape changes: the last one opened or written in, or the first of the pages turned to.
    /// </summary>
    public int Focus { get; set; }

    private int CellsInView => 2 * cellsOnLeaf;

    public int CountWithBlanks(int animals) => Math.Max(1, (animals + CellsInView - 1) / CellsInView) * CellsInView;

    /// <summary>Distributes the cells among the pages if their number or the size of the book has changed.</summary>
    public void Arrange(IReadOnlyList<Element> cells)
    {
        if (Size == arrangedSize && !IsOutdated)
            return;
        arrangedSize = Size;
        IsOutdated = false;
        var room = new Vector2(Width / 2, Height) - AlbumLeaf.Margins.Size;
        var rows = Math.Max(1, (int)((room.Y + Gap) / (cellSize.Y * LowestRow + Gap)));
        var height = (room.Y - Gap * (rows - 1)) / rows;
        var width = height * cellSize.X / cellSize.Y;

        // No narrower than in the list, where the stickers below a photo just fit.
        var columns = Math.Max(1, (int)((room.X + Gap) / (MathF.Max(width, cellSize.X) + Gap)));
        width = MathF.Min((room.X - Gap * (columns - 1)) / columns, width * WidestCell);
        cellsOnLeaf = rows * columns;
        var leavesNeeded = CountWithBlanks(cells.Count) / cellsOnLeaf;
        while (leaves.Count < leavesNeeded)
        {
            leaves.Add(new(leaves.Count));
            leafPlace.Add(leaves[^1]);
        }
        var focus = Math.Clamp(Focus, 0, Math.Max(0, cells.Count - 1));

        // The player may be writing in it, which ends when it is hidden.
        leaves[focus / cellsOnLeaf].Active = true;
        for (var i = 0; i < cells.Count; i++)
        {
            cells[i].MoveTo(leaves[i / cellsOnLeaf].Cells);
            cells[i].SiblingIndex = i % cellsOnLeaf;
            cells[i].SizeDelta = new(width, height);
        }
        leaves.Skip(leavesNeeded).ToList().ForEach(static leaf => leaf.Destroy());
        leaves.RemoveRange(leavesNeeded, leaves.Count - leavesNeeded);
        leaves.ForEach(leaf => leaf.Arrange(columns, rows, hasCraftPaper));
        Open(focus);
    }

    /// <summary>Shows the pages with this cell at once.</summary>
    public void Open(int cell)
    {
        Focus = cell;
        LeftPage = cell / cellsOnLeaf / 2 * 2;
        ShowPages();
    }

    /// <summary>Turns one leaf: its front folds up to the spine, then its back comes down on the other side.</summary>
    public void Turn(int step)
    {
        var (former, next) = (LeftPage, LeftPage + 2 * step);
        if (next < 0 || next >= leaves.Count)
            return;
        ShowPages();
        LeftPage = next;
        Focus = next * cellsOnLeaf;
        ShowButtons();
        var (front, back, below) = step > 0
            ? (leaves[former + 1], leaves[next], leaves[next + 1])
            : (leaves[former], leaves[next + 1], leaves[next]);
        below.Active = true;
        below.SiblingIndex = 0;
        Flatten(front, 0).By(Easing.InQuad).OnEnd(() =>
        {
            front.Active = false;
            back.Active = true;
            back.SiblingIndex = int.MaxValue;
            back.Flatness = 0;
            Flatten(back, 1).By(Easing.OutQuad).OnEnd(ShowPages);
        });
    }

    private static Tween Flatten(AlbumLeaf leaf, float to) =>
        leaf.Animate(nameof(AlbumLeaf.Flatness), TurnSeconds / 2, () => leaf.Flatness, to, flatness => leaf.Flatness = flatness).InRealTime();

    private void ShowPages()
    {
        foreach (var (page, leaf) in leaves.Index())
        {
            leaf.StopTweens();
            leaf.Flatness = 1;
            leaf.Active = page / 2 == LeftPage / 2;
        }
        ShowButtons();
    }

    private void ShowButtons()
    {
        previousButton.Active = LeftPage > 0;
        nextButton.Active = LeftPage + 2 < leaves.Count;
    }

    /// <summary>Turns a page for a step of the wheel, unless one is turning.</summary>
    private sealed class Wheel(AlbumSpread spread) : Component, IScrollable
    {
        public bool IsPaged => true;

        public void Scroll(float turns)
        {
            if (spread.leaves.TrueForAll(static leaf => leaf.Scale.X == 1))
                spread.Turn(-Math.Sign(turns));
        }
    }
}
