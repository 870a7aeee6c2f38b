/*
 * Builds one entry per dictionary id, groups the entries by unlock level and counts what is owned.
 * Build fills elements, groups and list, which the rest of the class relies on. Each Open
 * refreshes the groups, since ownership may have changed, and can send a routine to a target
 * entry; Close stops that routine. Meanwhile the three create subjects lead to OnCreate, which
 * puts a dot on an entry when its piece is first created.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Event;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>A window that lists every piece of furniture, fence and tile by the level that unlocks it.</summary>
public sealed class Catalog(NotificationDot buttonDot) : Window
{
    private const float FocusDelay = .6f;

    [Inject] private readonly CloseSubject closeSubject = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;
    [Inject] private readonly TileScriptableDictionary tileDic = null!;
    [Inject] private readonly Furniture.CreateSubject furnitureCreateSubject = null!;
    [Inject] private readonly Fence.CreateSubject fenceCreateSubject = null!;
    [Inject] private readonly Tile.CreateSubject tileCreateSubject = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private readonly Progress total = new(0, Theme.Free, thick: 52) { Name = "Total", Width = 170 };
    private readonly Label totalWords = new("TotalWords", size: FontSize.Label) { Wraps = false };
    private Dictionary<Enum, CatalogListElement> elements = null!;
    private CatalogElementGroup[] groups = null!;
    private ScrollList list = null!;
    /// <summary>
    /// The entry that wears the ring, kept so that the next Open can take the ring off again.
    /// </summary>
    private CatalogListElement? marked;
    private Routine? snap;

    /// <summary>The target is the id of a piece of furniture, a fence or a tile; the list scrolls to it, rings it and shakes it.</summary>
    public void Open(Enum? target = null)
    {
        // Comes first because the groups, the elements and the list used below exist only once
        // Build has run.
        Show();
        soundPlayer.PlayOneShotEffect(SoundId.Map);
        var owned = groups.Sum(group => group.Refresh());
        // The cast keeps the fraction: 3 of 12 gives .25, where whole numbers would give 0.
        total.Value = (float)owned / elements.Count;
        totalWords.Text = $"{owned}/{elements.Count}";
        list.Scroller!.GoTo(0, atOnce: true);
        marked?.IsMarked = false;
        // An id that the catalog does not hold gives null, and the window then just opens at the
        // top.
        marked = target == null ? null : elements.GetValueOrDefault(target);
        if (marked == null)
            return;
        marked.IsMarked = true;
        StartRoutine(ref snap, SnapTo(marked));
    }

    public override void Close()
    {
        // Stopped before hiding, or a window closed within the delay would still centre and shake
        // its entry.
        snap?.Stop();
        Hide();
        closeSubject.Publish(new());
    }

    protected override Element Build()
    {
        CatalogListElement[] all =
        [
            .. furnitureDic.KeysToList().Select(id => new CatalogListElement(id, furnitureDic.Get(id), buttonDot)),
            .. fenceDic.KeysToList().Select(id => new CatalogListElement(id, fenceDic.Get(id), buttonDot)),
            .. tileDic.KeysToList().Select(id => new CatalogListElement(id, tileDic.Get(id), buttonDot)),
        ];
        // The keys are boxed enums, which are equal only if both type and value match, so a fence
        // and a tile with the same number don't collide. A duplicate id within one dictionary
        // would throw here.
        elements = all.ToDictionary(element => element.Id);
        var levels = all.GroupBy(element => element.UnlockLevel).OrderBy(level => level.Key);
        // Levels ascend, and within a level furniture comes before fences and fences before tiles,
        // because GroupBy keeps the order of its source. At least one entry is needed, as the
        // first group is placed on its own below.
        groups = [.. levels.Select(level => new CatalogElementGroup(level.Key, [.. level]))];
        var laterLevels = new Table("LaterLevels", columns: 1) { ColumnWidth = 1300, Gap = 2 * Gaps.L, RowGap = Gaps.XL, Children = groups[1..] };
        list = new() { Gap = Gaps.XL, Ground = CatalogElementGroup.Ground, Children = [groups[0], laterLevels] };
        var title = new Row("Title")
        {
            Pad = new(Gaps.L, 22, Gaps.L, 0),
            Gap = Gaps.S,
            Children =
            [
                new Ribbon(Language.Id.Catalog.Text(), Theme.Close, FontSize.Title),
                new Space { Grow = 1 },
                new Icon(Icons.Chair, 84),
                total,
                totalWords,
            ],
        };
        var top = new Layers("Top") { Height = 142, Children = [new Drawing("Strip", PaintStrip), title] };
        Element[] purses =
        [
            new StatusBarView(PaymentMethod.Coin).Build("CatalogCoinStatusBarView"),
            new StatusBarView(PaymentMethod.Clover).Build("CatalogCloverStatusBarView"),
        ];
        return Windows.Screen("Container", Theme.Go, Close, purses, top, list);
    }

    protected override void Created()
    {
        base.Created();
        Own(furnitureCreateSubject.Stream.Subscribe(created => OnCreate(created.Id, created.IsFirstCreate)));
        Own(fenceCreateSubject.Stream.Subscribe(created => OnCreate(created.Id, created.IsFirstCreate)));
        Own(tileCreateSubject.Stream.Subscribe(created => OnCreate(created.Id, created.IsFirstCreate)));
    }

    /// <summary>Reaches up behind the awning; the list scrolls out of sight below its edge.</summary>
    private static void PaintStrip(Pen pen, SKRect box)
    {
        var around = new SKRect(box.Left - 20, box.Top - 60, box.Right + 20, box.Bottom);
        pen.Rect(around.Left, around.Top, around.Width, around.Height, 0, Theme.Go.Mix(Theme.Paper, .45f));
        pen.Rect(around.Left, around.Bottom - 5, around.Width, 5, 0, Theme.Go.Shade(.1f));
    }

    /// <summary>
    /// Further copies of a piece are ignored, and so are ids without an entry.
    /// </summary>
    private void OnCreate(Enum id, bool isFirstCreate)
    {
        if (isFirstCreate)
            elements.GetValueOrDefault(id)?.OnThisElementFirstCreate();
    }

    /// <summary>
    /// The first wait lets a frame pass after Open has shown and refreshed the window, before the
    /// list is centred on the entry. The second separates the jump from the shake, so that the two
    /// don't run together.
    /// </summary>
    private IEnumerable<Wait> SnapTo(CatalogListElement element)
    {
        yield return Wait.NextFrame;
        list.Scroller!.Centre((Element)element.Object, atOnce: true);
        yield return Wait.RealSeconds(FocusDelay);
        element.Focus();
    }

    /// <summary>The catalog begins to close.</summary>
    public sealed class CloseSubject : Subject<CloseSubject.Event>
    {
        public readonly record struct Event;
    }
}
