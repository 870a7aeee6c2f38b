using System.Numerics;
using Art;
using Engine;
using Vesk.Isometric;
using Vesk.Localize;

namespace Brambleway;

/// <summary>
/// Shows what waits in the inventory, a card for each kind, the newest kind last. A tap takes a piece out and puts it into
/// the middle of the view, ready to be dragged. A drag from a card out of the panel brings it out under the finger.
/// </summary>
public abstract class InventoryTab<TId, TData, TObject> : EditorTab
    where TId : struct, Enum
    where TData : ItemData<TId>, new()
    where TObject : ItemGameObject<TId, TData, TObject>
{
    /// <summary>The cards are in place by then.</summary>
    private const float NewsSeconds = .1f;

    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly EditableDragger editableDragger = null!;
    [Inject] private readonly SpotInView spotInView = null!;

    private readonly Dictionary<TId, StockCard> cards = [];
    private readonly List<Row> pages = [];
    private readonly List<EmptyPlace> emptyPlaces = [];

    /// <summary>The order of the cards. It stays while the tab is open, so that none moves away under the pointer.</summary>
    private readonly List<TId> order = [];

    /// <summary>The kinds whose cards are marked as new. They are no longer new when the tab is opened again.</summary>
    private readonly HashSet<TId> marked = [];

    private int cardsOnPage;

    /// <summary>The card that stays in sight when the window changes: the first of the page that was turned to.</summary>
    private int focus;

    private Row? pageOfNews;

    /// <summary>The card that was pressed last.</summary>
    private (TId Id, Pointing At)? pressed;

    public sealed override int CardCount => ListKinds().Length;

    public sealed override bool HasNews => Model.InInventory.Any(record => Model.News.Contains(record.Id));

    protected abstract ItemModel<TId, TData, TObject> Model { get; }

    protected virtual bool MarksNews => true;

    /// <summary>Whether a kind that is used up leaves its place free while the tab is open, so that the other cards keep theirs.</summary>
    protected virtual bool KeepsPlaces => true;

    public sealed override bool Holds(Editable? editable) => editable is TObject;

    public override void Show()
    {
        order.Clear();
        marked.Clear();
        base.Show();
    }

    public override void UpdateView()
    {
        Model.SortInInventoryLastToTail();
        var isOpening = order.Count == 0;
        if (isOpening)
            focus = 0;
        else if (Pages.GetNearestElementIndex() is var page && page != focus / cardsOnPage)
            focus = page * cardsOnPage;
        var kinds = ListKinds();
        order.AddRange(kinds.Except(order));
        foreach (var card in cards.Values)
            card.Active = false;
        marked.UnionWith(Model.News);
        baseEditor.FitCards();
        var isRearranged = cardsOnPage != baseEditor.CardsOnPage;
        cardsOnPage = baseEditor.CardsOnPage;
        var empty = 0;
        for (var i = 0; i < kinds.Length || i % cardsOnPage > 0; i++)
            Place(i < kinds.Length && Model.IsInInventory(kinds[i]) ? FillCard(kinds[i]) : EmptyPlaceAt(empty++), i);
        for (; empty < emptyPlaces.Count; empty++)
            emptyPlaces[empty].Active = false;
        ShowPages(kinds.Length, isOpening || isRearranged);
        if (Array.FindIndex(kinds, Model.News.Contains) is >= 0 and var first)
        {
            pageOfNews = pages[first / cardsOnPage];
            CallLater(ShowNews, NewsSeconds);
        }
        Model.News.Clear();
        EmptyListGuide.Active = kinds.Length == 0;
        ((Label)EmptyListGuide.Find("Title")).Text = (Model.Placed.Count > 0 ? Language.Id.AllIsPlaced : Language.Id.EmptyList).Text();
    }

    protected abstract IItemValue ValueOf(TId id);

    protected abstract TObject? Spawn(TId id);

    /// <summary>Whether the player may have such a piece now.</summary>
    protected virtual bool IsAllowed(TId id) => true;

    /// <summary>Called before a piece comes out.</summary>
    protected virtual void Prepare(TData record) { }

    /// <summary>A new piece comes to the free spot that is nearest to the middle of the view.</summary>
    protected virtual void Offer(TObject thing)
    {
        if (spotInView.Find(thing) is { } spot)
            thing.WorldCellIndex = isometric.ConvertToWorldCell(spot);
    }

    protected override void Created()
    {
        base.Created();
        Own(Stage.Input.Held.Subscribe(OnHeld));
        Own(Stage.Input.Released.Subscribe(OnReleased));
    }

    /// <summary>Inside the panel, a drag scrolls the cards.</summary>
    private void OnHeld(Finger finger)
    {
        if (pressed is not var (id, at) || at.Finger != finger || IsOverPanel(at.Camera.WindowToWorld(finger.Position)))
            return;
        pressed = null;
        Pages.SnapToNearest();
        OnItemDrag(id, finger);
    }

    /// <summary>A drag that is too short to turn the page is a click.</summary>
    private void OnReleased(Finger finger)
    {
        if (pressed is not var (id, at) || at.Finger != finger)
            return;
        pressed = null;
        var way = Object.FromWorld(at.Camera.WindowToWorld(finger.Position)) - Object.FromWorld(at.Point);
        if (finger.HasMoved && !finger.IsCancelled && MathF.Abs(way.X) < Pages.SwipeThreshold)
            OnItemClick(id);
    }

    /// <summary>In the order of their cards. Those between others may be used up.</summary>
    private TId[] ListKinds()
    {
        TId[] kinds = [.. order.Union(Model.InInventory.Select(static record => record.Id)).Where(id => KeepsPlaces || Model.IsInInventory(id))];
        return kinds[..(Array.FindLastIndex(kinds, Model.IsInInventory) + 1)];
    }

    private void ShowNews() => Pages.SnapTo(pageOfNews!);

    private bool IsOverPanel(Vector2 place) => ((Element)Object).Area.Contains(Object.FromWorld(place));

    private void OnItemClick(TId id)
    {
        pressed = null;
        if (TakeOut(id, mainCamera.Camera.Sight.Middle) is not { } thing)
            return;
        Offer(thing);
        thing.TakeInHand();
    }

    /// <summary>The piece comes out with the middle of its footprint under the finger, and follows it.</summary>
    private void OnItemDrag(TId id, Finger finger)
    {
        var middle = Isometric.PositionOf(Model.CalculateIsoBoundaryAt(id, default).Middle);
        if (TakeOut(id, mainCamera.Camera.WindowToWorld(finger.Position) - middle) is not { } thing)
            return;
        thing.TakeInHand();
        editableDragger.BeginDrag(thing, finger);
    }

    /// <summary>Ignores the second of two quick taps, while the panel is sliding out.</summary>
    private TObject? TakeOut(TId id, Vector2 place)
    {
        if (!baseEditor.IsShowing || !IsAllowed(id) || Model.FindSpare(id) is not { } record || Spawn(id) is not { } thing)
            return null;
        marked.Remove(id);
        Prepare(record);
        thing.ShowAt(record, isometric.GetNearWorldCell(place));
        return thing;
    }

    private StockCard CardOf(TId id)
    {
        if (!cards.TryGetValue(id, out var card))
        {
            cards[id] = card = new StockCard($"{id}Card", ValueOf(id))
            {
                Clicked = () => OnItemClick(id),
                Pressed = at => pressed = (id, at),
            };
        }
        return card;
    }

    private StockCard FillCard(TId id)
    {
        var card = CardOf(id);
        card.Count = Model.InventoryCountOf(id);
        card.IsNew = MarksNews && marked.Contains(id);
        card.Active = true;
        return card;
    }

    private EmptyPlace EmptyPlaceAt(int index)
    {
        if (index == emptyPlaces.Count)
            emptyPlaces.Add(new(Tone.Wood) { Width = StockCard.UsualWidth, Height = StockCard.UsualHeight });
        emptyPlaces[index].Active = true;
        return emptyPlaces[index];
    }

    private void AddPage() => pages.Add(new("Page") { Gap = Gaps.S, Align = 0, Pad = new(Gaps.M, 0) });

    private void Place(Element card, int index)
    {
        if (pages.Count * cardsOnPage <= index)
            AddPage();
        card.MoveTo(pages[index / cardsOnPage]);
        card.SiblingIndex = index % cardsOnPage;
    }

    private void ShowPages(int kindCount, bool atOnce)
    {
        var count = Math.Max(1, (kindCount + cardsOnPage - 1) / cardsOnPage);
        if (pages.Count == 0)
            AddPage();
        Pages.ClearElement();
        for (var i = 0; i < pages.Count; i++)
        {
            pages[i].Active = i < count;
            pages[i].Width = baseEditor.Width;
            if (i < count)
                Pages.AddElement(pages[i]);
        }
        var page = Math.Min(focus, Math.Max(kindCount - 1, 0)) / cardsOnPage;
        if (atOnce)
            Pages.ResetTo(page);
        else
            Pages.SnapTo(page);
        Dots.Active = count > 1;
    }
}
