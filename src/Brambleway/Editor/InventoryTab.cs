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

    public sealed override int CardCount => Model.InInventory.Select(static record => record.Id).Distinct().Count();

    public sealed override bool HasNews => Model.InInventory.Any(record => Model.News.Contains(record.Id));

    protected abstract ItemModel<TId, TData, TObject> Model { get; }

    protected virtual bool MarksNews => true;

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
        order.AddRange(Model.InInventory.Select(static record => record.Id).Except(order));
        var kinds = Model.InInventory.CountBy(static record => record.Id).OrderBy(kind => order.IndexOf(kind.Key)).ToArray();
        foreach (var card in cards.Values)
            card.Active = false;
        marked.UnionWith(Model.News);
        baseEditor.FitCards();
        var isRearranged = cardsOnPage != baseEditor.CardsOnPage;
        cardsOnPage = baseEditor.CardsOnPage;
        for (var i = 0; i < kinds.Length; i++)
        {
            var card = CardOf(kinds[i].Key);
            card.Count = kinds[i].Value;
            card.IsNew = MarksNews && marked.Contains(kinds[i].Key);
            card.Active = true;
            Place(card, i);
        }
        FillLastPage(kinds.Length);
        ShowPages(kinds.Length, isOpening || isRearranged);
        if (Array.FindIndex(kinds, kind => Model.News.Contains(kind.Key)) is >= 0 and var first)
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

    private void ShowNews() => Pages.SnapTo(pageOfNews!);

    private bool IsOverPanel(Vector2 place) => ((Element)Object).Area.Contains(Object.FromWorld(place));

    private void OnItemClick(TId id)
    {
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

    /// <summary>Without any cards, the guide takes the room.</summary>
    private void FillLastPage(int cardCount)
    {
        var missing = (cardsOnPage - cardCount % cardsOnPage) % cardsOnPage;
        while (emptyPlaces.Count < missing)
            emptyPlaces.Add(new(Tone.Wood) { Width = StockCard.UsualWidth, Height = StockCard.UsualHeight });
        foreach (var (i, place) in emptyPlaces.Index())
        {
            place.Active = i < missing;
            if (i < missing)
                Place(place, cardCount + i);
        }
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
