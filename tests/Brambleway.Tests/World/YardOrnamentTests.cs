/*
 * Plays a real scene through ScenePlayer and checks which ornament names a yard shows after
 * furniture, tiles, snow or a tap have changed it. Each test gets its own player with the scene
 * already opened, and most first sell a yard that isn't owned yet. Put and Lay place a spare item
 * and step the scene, so that Shown can be read right after them; a drop into the old box needs
 * its own steps. The lists are compared by name, against a copy taken before the change.
 */
using Engine;
using Player;
using Vesk.Isometric;

namespace Brambleway.Tests;

/// <summary>What decorates the grass of a yard goes only where something covers it.</summary>
public sealed class YardOrnamentTests : IDisposable
{
    /// <summary>
    /// Not owned when a test starts: it shows no ornaments until YardSale has sold it.
    /// </summary>
    private const MyArea.Id Behind = MyArea.Id.BuyableArea7;

    private readonly ScenePlayer play = new();

    public YardOrnamentTests()
    {
        // Objects are looked up in the open scene, so this comes before any Get or Find of a test.
        PlayScene.Open(play.Application);
        play.Wait(seconds: 1);
    }

    public void Dispose() => play.Dispose();

    [Fact]
    public void A_new_yard_loses_only_what_is_covered_and_gets_it_back()
    {
        Assert.Empty(Shown(Behind));
        // In the snow tests Shown also has Print and Lights names. Without snow the list kept in
        // all stays comparable to the end.
        play.Get<SnowingPlayer>().Stop();
        play.Application.Get<CoinPersistence>().Value = 1500;
        play.Get<YardSale>().Sell(Yard.Of(Behind), isDiscounted: false);
        play.Wait(seconds: 7);
        var all = Shown(Behind);
        Assert.Equal((4, 1), (all.Count(IsStep), all.Count(IsRibbon)));

        // The control case: a pot on a cell without an ornament changes nothing, so later losses
        // come from the place and not from the mere presence of furniture.
        Put(Furniture.Id.RosePot, Behind, 3, 3);
        Assert.Equal(all, Shown(Behind));

        // Except lists the names that were in all and are now gone, so exactly one may be missing.
        // It wouldn't notice a name that was added.
        var inFlowers = Put(Furniture.Id.RosePot, Behind, 14, 14);
        Assert.Single(all.Except(Shown(Behind)));

        // In the middle of the path, which would be left in pieces
        var onPath = Put(Furniture.Id.RosePot, Behind, 13, 22);
        Assert.Equal((0, 1), (Shown(Behind).Count(IsStep), Shown(Behind).Count(IsRibbon)));

        inFlowers.DropToOldBox();
        onPath.DropToOldBox();
        play.Step(2);
        Assert.Equal(all, Shown(Behind));

        // Too many pots clear the yard even where they cover nothing: one at this end of the yard
        // left everything in place, the whole row leaves nothing.
        for (var i = 0; i < 6; i++)
            Put(Furniture.Id.RosePot, Behind, 3 + i, 3);
        Assert.Empty(Shown(Behind));
        // All but one go, which brings the full list back. ToArray fixes the set before the first
        // drop, so the loop doesn't enumerate a yard that is being emptied.
        foreach (var pot in play.Get<FurnitureGameObjectList>().PlacedIn(Behind).Skip(1).ToArray())
            pot.DropToOldBox();
        play.Step(2);
        Assert.Equal(all, Shown(Behind));

        // Its gate
        Lay(Tile.Id.Stone, Behind, 12, 24);
        // At the end of the path a single step goes, 4 to 3, and the rest stays in one piece. The
        // pot in the middle took all four but left the ribbon.
        Assert.Equal((3, 0), (Shown(Behind).Count(IsStep), Shown(Behind).Count(IsRibbon)));
    }

    [Fact]
    public void A_ribbon_hangs_only_where_a_fence_stands()
    {
        play.Application.Get<CoinPersistence>().Value = 1500;
        play.Get<YardSale>().Sell(Yard.Of(Behind), isDiscounted: false);
        play.Wait(seconds: 7);
        Assert.Single(Shown(Behind), IsRibbon);
        foreach (var fence in play.Get<FenceGameObjectList>().PlacedIn(Behind).ToArray())
            fence.DropToOldBox();
        // Dropping doesn't step the scene, unlike Put, so the ornaments get two steps to follow.
        play.Step(2);
        Assert.DoesNotContain(Shown(Behind), IsRibbon);
    }

    [Fact]
    public void A_click_on_the_ribbon_of_a_new_yard_cuts_it_for_good()
    {
        play.Application.Get<CoinPersistence>().Value = 1500;
        play.Get<YardSale>().Sell(Yard.Of(Behind), isDiscounted: false);
        play.Wait(seconds: 8);
        play.Paint();
        Assert.Single(Shown(Behind), IsRibbon);
        // Kept from before the tap, so that the last hand check looks at the same spot once the
        // ribbon is gone.
        var pixel = play.PixelOf(play.Find($"Ornaments {Behind}/Ribbon").Get<HitArea>());
        Assert.True(play.ShowsHandAt(pixel));

        play.TapAt(pixel);
        play.Paint();
        play.Wait(seconds: 4);
        Assert.DoesNotContain(Shown(Behind), IsRibbon);
        Assert.False(play.ShowsHandAt(pixel));

        // It doesn't come back with the next change, nor with the next start.
        Put(Furniture.Id.RosePot, Behind, 3, 3);
        Assert.DoesNotContain(Shown(Behind), IsRibbon);
        // Opens the scene again on the same Application, so only what was stored there can keep
        // the ribbon away. The four steps show that the other ornaments did return.
        PlayScene.Open(play.Application);
        play.Wait(seconds: 1);
        Assert.Equal((4, 0), (Shown(Behind).Count(IsStep), Shown(Behind).Count(IsRibbon)));
    }

    [Fact]
    public void The_path_of_the_first_yard_leaves_no_single_stones()
    {
        Assert.Equal(8, Shown(MyArea.Id.Default, "Stone").Length);
        Lay(Tile.Id.Stone, MyArea.Id.Default, 8, 20);
        // Stone3 and Stone4 go, which leaves two runs of three. The next tile ends the whole first
        // run and doesn't touch the second.
        Assert.Equal(["Stone0", "Stone1", "Stone2", "Stone5", "Stone6", "Stone7"], Shown(MyArea.Id.Default, "Stone"));
        Lay(Tile.Id.Stone, MyArea.Id.Default, 6, 18);
        Assert.Equal(["Stone5", "Stone6", "Stone7"], Shown(MyArea.Id.Default, "Stone"));
    }

    [Fact]
    public void Furniture_stands_on_the_paw_in_the_snow_of_a_new_yard_and_a_floor_hides_it_whole()
    {
        play.Application.Get<CoinPersistence>().Value = 1500;
        play.Get<YardSale>().Sell(Yard.Of(Behind), isDiscounted: false);
        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Wait(seconds: 8);
        Put(Furniture.Id.RosePot, Behind, 14, 14);
        Assert.Single(Shown(Behind, "Print"));
        // Same cell as the pot, which left the print alone; only the floor makes it disappear.
        Lay(Tile.Id.Stone, Behind, 14, 14);
        Assert.Empty(Shown(Behind, "Print"));
    }

    [Fact]
    public void Lights_in_the_snow_go_only_where_something_stands()
    {
        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Wait(seconds: 8);
        var all = Shown(MyArea.Id.Default, "Lights");
        Assert.Equal(16, all.Length);
        var pot = Put(Furniture.Id.RosePot, MyArea.Id.Default, 23, 4);
        // Each light stands for itself: one pot takes one of the 16, without the loss of
        // neighbours that a path has.
        Assert.Single(all.Except(Shown(MyArea.Id.Default, "Lights")));
        pot.DropToOldBox();
        play.Step(2);
        Assert.Equal(all, Shown(MyArea.Id.Default, "Lights"));
    }

    private static bool IsStep(string name) => name.Contains("Step", StringComparison.Ordinal);

    private static bool IsRibbon(string name) => name.Contains("Ribbon", StringComparison.Ordinal);

    /// <summary>
    /// Returns a new array of the names that begin with kind, in the order of YardOrnaments, so a
    /// result kept earlier doesn't change with the yard.
    /// </summary>
    private string[] Shown(MyArea.Id yard, string kind = "") =>
        [.. play.Find($"Ornaments {yard}").Get<YardOrnaments>().Shown.Where(name => name.StartsWith(kind, StringComparison.Ordinal))];

    private FurnitureGameObject Put(Furniture.Id id, MyArea.Id yard, int x, int y)
    {
        // Give comes first, so that FindSpare has a record to return for the spawned object.
        var furniture = play.Application.Get<Furniture>();
        furniture.Give(id);
        return Put(play.Get<Pools>().Spawn(id)!, furniture.FindSpare(id)!, new Gardener(play.Application, yard).CellOf(x, y, new(1, 1)));
    }

    private void Lay(Tile.Id id, MyArea.Id yard, int x, int y)
    {
        var tiles = play.Application.Get<Tile>();
        tiles.Give(id);
        Put(play.Get<Pools>().Spawn(id)!, tiles.FindSpare(id)!, new Gardener(play.Application, yard).CellOf(x, y, new(2, 2)));
    }

    /// <summary>
    /// Shared by furniture and tiles. The two steps after Place let the ornaments react before the
    /// caller reads them.
    /// </summary>
    private TObject Put<TId, TData, TObject>(ItemGameObject<TId, TData, TObject> thing, TData record, Vesk.Serializable.Vector2Int cell)
        where TId : struct, Enum
        where TData : ItemData<TId>, new()
        where TObject : ItemGameObject<TId, TData, TObject>
    {
        thing.ShowAt(record, play.Get<Isometric>().ConvertToWorldCell(cell));
        thing.Place();
        play.Step(2);
        return (TObject)thing;
    }
}
