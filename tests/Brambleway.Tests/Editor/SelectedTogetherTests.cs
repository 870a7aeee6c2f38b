/*
 * Checks what becomes of several selected pieces when one of them is moved onto the place of
 * another and the player then taps Confirm or Done. Each test notes the cells first, selects the
 * pieces, moves them by a drag or through their Translator, and compares cells and status at the
 * end. A piece without room must go back to its noted cell, while two floors exchange theirs.
 */
using Player;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway.Tests;

/// <summary>Several pieces are selected, and some of them are dragged over others.</summary>
public sealed class SelectedTogetherTests : EditorTest
{
    [Theory]
    [InlineData("EditOldBoxConfirmContextMenu/Container/Confirm")]
    [InlineData("DoneButton")]
    public void A_piece_that_was_dragged_over_another_returns_and_the_other_one_keeps_its_place_and_its_guest(string button)
    {
        Play.Dispose();
        Play = new();
        // The yard is furnished before Open, while the game objects are looked up only after it,
        // since Shown finds them by their records.
        var yard = new Gardener(Play.Application);
        var (seat, table) = (yard.Put(Furniture.Id.Bench1, 14, 10), yard.Put(Furniture.Id.YellowRoundTable, 10, 16));
        Play.Application.GivePet(Breed.Tom);
        Open();
        Play.Get<PetAttacher>().Attach(Play.Application.Get<Pet>().Find(Breed.Tom)!, (AttachableFurnitureGameObject)Shown(seat));
        var before = (CellOf(seat), CellOf(table));
        Tap("EditButton");
        Shown(seat).ForceSelect();
        Play.TapAt(PixelOf(Shown(table)));
        Play.Wait(seconds: .5);
        Assert.Equal([Shown(seat), Shown(table)], Selected);
        // The target is the bench's own cell, 14, 10, so the table is held over a piece that is
        // selected along with it and turns red.
        DragTo(before.Item1.X, before.Item1.Y);
        Assert.True(IsRed(Held));

        Tap(button);
        Assert.Equal(before, (CellOf(seat), CellOf(table)));
        Assert.Equal((ItemStatus.Placed, ItemStatus.Placed), (seat.Status, table.Status));
        Assert.Same(Shown(seat), Play.Seated(Breed.Tom).Attachable);
        AssertNothingIsLost();

        FurnitureGameObject Shown(Furniture.Data record) => Play.Application.Get<FurnitureGameObjectList>().Find(record)!;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_piece_without_room_returns_although_another_one_is_held_over_its_old_place(bool isOtherFirst)
    {
        Tap("EditButton");
        Tap("Bench1Card");
        Click(20, 4);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        var fountain = Play.Find("Fountain").Get<FurnitureGameObject>();
        var bench = Play.Find("Bench1").Get<FurnitureGameObject>();
        var before = (fountain.WorldCellIndex, bench.WorldCellIndex);
        // Both orders of selection are tried, so the result may not depend on which piece is
        // handled first.
        FurnitureGameObject[] both = isOtherFirst ? [bench, fountain] : [fountain, bench];
        foreach (var piece in both)
            piece.ForceSelect();
        fountain.Translator.Translate(fountain.WorldCellIndex with { x = -400 });
        bench.Translator.Translate(fountain.WorldCellIndex);
        // Makes sure that the bench could stay where it is held. It still has to return, as the
        // comparison with both old cells below demands.
        Assert.True(bench.HasRoom());
        Tap("DoneButton");

        Assert.Equal(before, (fountain.WorldCellIndex, bench.WorldCellIndex));
        Assert.Equal((ItemStatus.Placed, ItemStatus.Placed), (fountain.Data.Status, bench.Data.Status));
        AssertNothingIsLost();
    }

    /// <summary>With all floors selected, a drag that was meant for the view takes up the one under the finger.</summary>
    [Fact]
    public void A_floor_that_was_dragged_over_another_one_of_many_changes_places_with_it()
    {
        var tiles = Play.Application.Get<Tile>();
        // Sorted, because an exchange changes which floor lies on which cell, but not the set of
        // cells.
        var before = tiles.Placed.Values.Select(CellOf).Order().ToArray();
        Tap("EditButton");
        Tap("<word=Tiles>");
        Click(8, 8);
        Tap("EditTileContextMenu/Container/SelectAll");
        var (first, last) = (Selected.OfType<TileGameObject>().ElementAt(1), (TileGameObject)Held);
        var cells = (CellOf(first.Data), CellOf(last.Data));
        last.Translator.Translate(first.WorldCellIndex);
        Tap("EditOldBoxConfirmContextMenu/Container/Confirm");

        // The pair is compared crosswise: with the first floor on A and the last on B, they must
        // end on B and A.
        Assert.Equal((cells.Item2, cells.Item1), (CellOf(first.Data), CellOf(last.Data)));
        Assert.Equal(before, tiles.Placed.Values.Select(CellOf).Order());
        AssertNothingIsLost();
    }
}
