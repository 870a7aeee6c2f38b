/*
 * Tests of the furniture model: its records, the events it publishes and the lists of placed
 * things. Listen subscribes to the event streams and writes what arrives into one shared list, and
 * After narrows that list to what a single action caused. Placing needs a scene object as well as
 * a record, so ObjectOf opens the scene and binds a pooled object to the record. Subscriptions
 * have to exist before the action that they are meant to observe.
 */
using Player;
using R3;
using Vesk.Serializable;

namespace Brambleway.Tests;

public sealed class ItemModelTests : IDisposable
{
    private readonly ScenePlayer play = new();
    /// <summary>
    /// Holds tuples, plain words and flags side by side, so one comparison checks the kind, the
    /// content and the order of the events.
    /// </summary>
    private readonly List<object> events = [];

    private Furniture Furniture => play.Application.Get<Furniture>();

    [Fact]
    public void A_thing_goes_from_the_box_to_the_park_and_back_and_away()
    {
        // Has to come before Create, or the first event would be missed.
        Listen();
        var record = Furniture.Create(Furniture.Id.Tent);
        var tent = ObjectOf(record);
        Assert.Equal([(Furniture.Id.Tent, 0, true)], events);

        Assert.Equal([(tent, true)], After(() => Furniture.Place(tent)));
        // Placing a thing that is already placed is reported again, but the flag now says that it
        // did not come from the inventory.
        Assert.Equal([(tent, false)], After(() => Furniture.Place(tent)));
        Assert.True(Furniture.IsPlaced(Furniture.Id.Tent));
        Assert.Empty(Furniture.InInventory);

        Assert.Equal(["returned"], After(() => Furniture.ReturnToInventory(tent)));
        // Returning it a second time publishes nothing. The same holds after deletion, both for
        // deleting again and for placing.
        Assert.Empty(After(() => Furniture.ReturnToInventory(tent)));
        Assert.Equal(ItemStatus.InInventory, record.Status);

        Assert.Equal(["deleted"], After(() => Furniture.Delete(tent)));
        Assert.Empty(After(() => Furniture.Delete(tent)));
        Assert.Empty(After(() => Furniture.Place(tent)));
        // Ownership outlasts the thing: after deletion the tent still counts as owned, in both
        // totals, while the inventory holds none.
        Assert.True(Furniture.IsOwn(Furniture.Id.Tent));
        Assert.Equal(0, Furniture.InventoryCountOf(Furniture.Id.Tent));
        Assert.Equal(1, Furniture.GetOwnNum());
        Assert.Equal(1, Furniture.GetUniqueOwnNum());
    }

    [Fact]
    public void Only_the_first_of_each_kind_is_new_and_the_latest_kind_lies_last()
    {
        Listen();
        foreach (var id in (Furniture.Id[])[Furniture.Id.Tent, Furniture.Id.Box, Furniture.Id.Tent])
            Furniture.Create(id);
        Assert.Equal([(Furniture.Id.Tent, 0, true), (Furniture.Id.Box, 1, true), (Furniture.Id.Tent, 2, false)], events);

        // The latest piece is a tent, so both tents move behind the box and keep their order: 0,
        // 1, 2 becomes 1, 0, 2.
        Furniture.SortInInventoryLastToTail();
        Assert.Equal([1, 0, 2], Furniture.InInventory.Select(record => record.InstanceId));
    }

    /// <summary>
    /// The bench measures 2 by 4. From the corner at 2.5 and 3.5 it reaches 4.5 and 7.5; flipped,
    /// the sides swap around the same corner and it reaches 6.5 and 5.5.
    /// </summary>
    [Theory]
    [InlineData(false, 2.5f, 3.5f, 4.5f, 7.5f)]
    [InlineData(true, 2.5f, 3.5f, 6.5f, 5.5f)]
    public void A_footprint_turns_with_its_thing(bool isFlipped, float left, float bottom, float right, float top) =>
        Assert.Equal(new(left, bottom, right, top), Furniture.CalculateIsoBoundary(Furniture.Id.Bench1, (-1, 7), isFlipped));

    [Fact]
    public void A_thing_is_listed_in_every_yard_that_it_touches()
    {
        var lists = play.Application.Get<FurnitureGameObjectList>();
        var neighbour = Yard.All.Single(yard => yard.Ring == 1 && yard.Direction == Yard.Side.Right).Id;
        var bench = ObjectOf(Furniture.Create(Furniture.Id.Bench1));

        // Moves the bench across the border one cell at a time: at 11 it is only at home, at 12 it
        // touches both yards, at 13 it is only next door.
        Assert.Equal((1, 0), PlacedAt((11, 0)));
        Assert.Equal((1, 1), PlacedAt((12, 0)));
        Assert.Equal((0, 1), PlacedAt((13, 0)));
        // Three placings of the same bench must leave one entry, not three.
        Assert.Single(lists.PlacedAttachable);

        Furniture.ReturnToInventory(bench);
        Assert.Empty(lists.PlacedIn(neighbour));
        Assert.Empty(lists.PlacedAttachable);

        (int Home, int Neighbour) PlacedAt(Vector2Int isometric)
        {
            // The position is set before Place, which files the bench under the yards that it
            // touches there and drops it from those it has left.
            bench.WorldCellIndex = play.Application.Get<Vesk.Isometric.Isometric>().ConvertToWorldCell(isometric);
            Furniture.Place(bench);
            return (lists.PlacedIn(MyArea.Id.Default).Count, lists.PlacedIn(neighbour).Count);
        }
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Opens the scene and steps it once before taking an object from the pools. SetData then ties
    /// that object to the record, which the model's methods rely on.
    /// </summary>
    private FurnitureGameObject ObjectOf(Furniture.Data record)
    {
        PlayScene.Open(play.Application);
        play.Step();
        var made = play.Get<Pools>().Spawn(record.Id)!;
        made.SetData(record);
        return made;
    }

    [Fact]
    public void A_kind_is_new_until_all_have_heard_of_its_first_piece()
    {
        // Asks the model from inside the event: the kind still counts as new while subscribers are
        // being told, and no longer once Create has returned.
        play.Application.Get<Furniture.CreateSubject>().Stream.Subscribe(made => events.Add(Furniture.IsCreateFirst(made.Id)));
        Furniture.Create(Furniture.Id.Tent);
        Assert.False(Furniture.IsCreateFirst(Furniture.Id.Tent));
        Furniture.CreateToPlace(Furniture.Id.Pond);
        Assert.Equal([true, true], events);
        // The pond was announced as new too, but a piece made to be placed at once does not appear
        // among the news.
        Assert.Equal([Furniture.Id.Tent], Furniture.News);
    }

    private void Listen()
    {
        play.Application.Get<Furniture.CreateSubject>().Stream.Subscribe(made => events.Add((made.Id, made.InstanceId, made.IsFirstCreate)));
        play.Application.Get<Furniture.PlaceSubject>().Stream.Subscribe(placed => events.Add((placed.GameObject, placed.FromInventory)));
        play.Application.Get<Furniture.ReturnToInventorySubject>().Stream.Subscribe(_ => events.Add("returned"));
        play.Application.Get<Furniture.DeleteSubject>().Stream.Subscribe(_ => events.Add("deleted"));
    }

    /// <summary>
    /// Returns the shared list itself and not a copy, so a result must be compared before the next
    /// call clears it.
    /// </summary>
    private List<object> After(Action action)
    {
        events.Clear();
        action();
        return events;
    }
}
