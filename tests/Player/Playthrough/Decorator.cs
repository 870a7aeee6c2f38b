/*
 * Drives the yard editor with taps and drags. Placing, buying and recycling first bring up the
 * editor on the tab they need through Open. Placing then selects a card, tries the held piece on
 * the cells of the owned yards, and confirms it or puts it back. A piece that finds no room in
 * PlaceAll marks the yards as full, which stops further placing and makes a new yard due once it
 * can be paid.
 */
using System.Numerics;
using Brambleway;
using Engine;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Player;

/// <summary>Works in the editor: places what waits in the inventory, buys yards and recycles.</summary>
public sealed class Decorator(ScenePlayer play, Hand hand)
{
    /// <summary>
    /// In the order of the tab buttons, because Open uses the index here as the index of the child
    /// to tap.
    /// </summary>
    private static readonly Type[] TabTypes = [typeof(FurnitureTab), typeof(FenceTab), typeof(TileTab)];

    /// <summary>The number of yards at which a piece last found no room.</summary>
    private int fullAt = -1;

    /// <summary>
    /// At a price of 500, 700 coins buy a yard only once the others are full, while 1000 buy one
    /// regardless.
    /// </summary>
    public Errand[] Errands =>
    [
        new("Buy a yard", () => CanPayYard && (IsFull || Coins >= 2 * Yards.GetOriginPrice()), BuyYard),
        new("Place", () => !IsFull && Furniture.InInventory.Count > 0, PlaceAll, RestSeconds: 120),
    ];

    /// <summary>
    /// Needs no reset: a bought yard raises the owned count, which then differs from the noted one.
    /// </summary>
    public bool IsFull => fullAt == Yards.GetOwnNum();

    public bool CanPayYard => !Yards.IsAllContract() && Coins >= Yards.GetOriginPrice();

    private int Coins => play.Get<CoinPersistence>().Value;

    private MyArea Yards => play.Get<MyArea>();

    private Furniture Furniture => play.Get<Furniture>();

    private BaseEditor Editor => play.Get<BaseEditor>();

    private SceneObject Menu => play.Get<ContextMenus>().CurrentMenu!.Object;

    private Editable Held =>
        play.Get<SelectSubject>().Selected is [.., var held] ? held.Get<Editable>() : throw new CoveredException("a card");

    public void BuyYard()
    {
        Open<FurnitureTab>();
        var yard = Yard.All.First(yard => !Yards.IsOwn(yard.Id));
        hand.Tap(play.Find($"{yard.Id}"), "Board");
        hand.Tap("OriginPrice");
        play.Wait(seconds: 3);
    }

    public void PlaceAll()
    {
        // Copied first, because placing takes pieces out of the inventory while the loop runs. One
        // failure does not end the loop, since a later piece may still fit.
        foreach (var id in Furniture.InInventory.Select(piece => piece.Id).ToArray())
        {
            if (!Place<FurnitureTab>($"{id}"))
                fullAt = Yards.GetOwnNum();
        }
    }

    /// <summary>Takes a thing out of the inventory and puts it on the first free spot. False if there is none.</summary>
    public bool Place<TTab>(string id, int gap = 1)
        where TTab : EditorTab
    {
        Open<TTab>();
        hand.Tap(Editor.Object, $"{id}Card");
        var held = Held;
        // The cast lets a failed search give null; the plain default would be cell (0, 0), which
        // looks like a real spot.
        var spot = Cells().Cast<Vector2Int?>().FirstOrDefault(cell => HasRoom(held, cell!.Value, gap));
        if (spot is { } cell)
            hand.Carry(held, Isometric.PositionOf(new(cell.x, cell.y)));
        hand.Tap(Menu, spot == null ? "OldBox" : "Confirm");
        return spot != null;
    }

    /// <summary>A new yard is covered with grass, so one tile is put away first.</summary>
    public void ReplaceTile(Tile.Id id)
    {
        Open<TileTab>();
        var middle = Isometric.PositionOf(Yard.Of(MyArea.Id.Default).Center);
        var tiles = play.Get<TileGameObjectList>().PlacedIn(MyArea.Id.Default).Where(tile => tile.Id != id);
        hand.Tap(tiles.MinBy(tile => Vector2.Distance(tile.Object.WorldPosition, middle))!.GetTouchCollider().Object);
        hand.Tap(Menu, "OldBox");
        Place<TileTab>($"{id}", gap: 0);
    }

    /// <summary>Recycles the cheapest piece that has no seat and is not hidden behind others.</summary>
    public void Recycle()
    {
        var catalog = play.Get<FurnitureScriptableDictionary>();
        Open<FurnitureTab>();
        // False sorts before true, so delivered pieces come first, then those with the lowest slot
        // number, then the lowest grade.
        hand.TapFirst(play.Find("Play").GetBelow<FurnitureGameObject>()
            .OrderBy(piece => (!piece.IsDelivered, catalog.Get(piece.Id).SlotNumber, catalog.Get(piece.Id).Grade))
            .Select(piece => piece.GetTouchCollider()));
        hand.Tap(Menu, "Recycle");
        hand.Tap(play.Get<RecycleDialog>().Object, "OriginCoin");
    }

    /// <summary>
    /// For cell (4, 7) and a gap of 1 the piece must also fit at (3, 6) and (5, 8); a gap of 0
    /// tests just the cell itself.
    /// </summary>
    private static bool HasRoom(Editable thing, Vector2Int cell, int gap) =>
        new[] { 0, -gap, gap }.All(shift => thing.IsPlacable(new(cell.x + shift, cell.y + shift)));

    /// <summary>
    /// Adding half a cell turns an edge into the first cell number: 9.5 gives 10. The cells are
    /// made lazily, so a search stops at the first fit.
    /// </summary>
    private IEnumerable<Vector2Int> Cells() =>
        from yard in Yard.All
        where Yards.IsOwn(yard.Id)
        from x in Enumerable.Range((int)(yard.Cells.Left + .5f), Yard.Size)
        from y in Enumerable.Range((int)(yard.Cells.Bottom + .5f), Yard.Size)
        select new Vector2Int(x, y);

    private void Open<TTab>()
        where TTab : EditorTab
    {
        if (play.Get<SubScene>().Current != SubScene.Scene.BaseEditor)
        {
            hand.Travel(Areas.Id.My);
            hand.Tap("EditButton");
        }
        if (Editor.CurrentTab is not TTab)
            hand.Tap(play.Find("EditorTabs").Children[Array.IndexOf(TabTypes, typeof(TTab))]);
    }
}
