/*
 * Sets up a yard with a fountain and some things in the inventory, and gives editor tests their
 * means to tap, drag, measure and check. Cells are counted from the front corner of the yard; the
 * helpers turn them into world positions and then, through the camera, into window points. Every
 * window point holds for the present view and has to be computed again after the camera moves.
 * AssertNothingIsLost compares the models, the lists and the scene, and can be called at any point
 * of a test.
 */
using System.Numerics;
using Engine;
using Player;
using R3;
using Vesk.Event;
using Vesk.Isometric;

namespace Brambleway.Tests;

/// <summary>The player arranges a yard with a lawn, with some things in the inventory.</summary>
public abstract class EditorTest : IDisposable
{
    /// <summary>
    /// Play is created by its initializer before this body runs. The things are handed out before
    /// Open, so that the scene is built with them. The test framework makes a new instance for each
    /// test, so none sees the yard of another.
    /// </summary>
    protected EditorTest()
    {
        var things = Play.Application;
        things.Get<Furniture>().Give(Furniture.Id.Bench1, Furniture.Id.Bench1, Furniture.Id.LittleTree);
        things.Get<Fence>().Give(Enumerable.Repeat(Fence.Id.Brick, 6));
        new Gardener(things).Put(Furniture.Id.Fountain, 12, 12);
        Open();
    }

    protected ScenePlayer Play { get; set; } = new();

    /// <summary>What was selected last.</summary>
    protected Editable Held => Selected.Last();

    /// <summary>
    /// Skips selected things that are not Editable. Held takes the last of these and throws when
    /// there are none, so something must be selected before DragTo or DragOn.
    /// </summary>
    protected IEnumerable<Editable> Selected =>
        Play.Get<SelectSubject>().Selected.Select(thing => thing.TryGet<Editable>()).OfType<Editable>();

    public void Dispose()
    {
        Play.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static bool IsRed(Editable thing) => IsRed(thing.TouchSelectableSpriteRenderer);

    protected static bool IsRed(Picture picture) => picture.Tint.Red > picture.Tint.Green + 50;

    /// <summary>All that a flip changes.</summary>
    protected static string Look(FurnitureGameObject thing) => string.Join('\n', thing.Object.GetBelow<Picture>().Select(picture =>
        $"{picture.Object.Path} {picture.Sprite?.Name} {picture.Object.WorldPosition:F3}")
        .Append($"{thing.IsFlipped} {thing.Object.Get<IsoSpriteSorting>().SorterPositionOffset:F3}"));

    protected void Open()
    {
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 1.5);

        // The cells that these tests tap lie around the middle of the yard.
        Play.Get<MainCamera>().Focus(Isometric.PositionOf(Yard.Of(MyArea.Id.Default).Center));
        Play.Paint();
    }

    /// <summary>A cell counted from the front corner of the yard comes to the middle of the view.</summary>
    protected void LookAt(int x, int y)
    {
        var cells = Yard.Of(MyArea.Id.Default).Cells;
        Play.Get<MainCamera>().Focus(Isometric.PositionOf(new(cells.Left + .5f + x, cells.Bottom + .5f + y)));
        Play.Wait(seconds: .5);
        Play.Paint();
    }

    protected void Tap(string path)
    {
        Play.Tap(path);
        Play.Wait(seconds: .5);
        Play.Paint();
    }

    /// <summary>Drags the selected thing to a cell, counted from the front corner of the yard.</summary>
    protected void DragTo(int x, int y)
    {
        var cells = Yard.Of(MyArea.Id.Default).Cells;
        var to = Isometric.PositionOf(new((int)(cells.Left + .5f) + x, (int)(cells.Bottom + .5f) + y));
        var camera = Play.Get<MainCamera>().Camera;
        var from = PixelOf(Held);
        // The drag starts on the middle of the picture, but its length is measured from the
        // position of the object to the target. The offset between the two thus does not move the
        // thing to a wrong cell.
        Play.Drag(from, from + camera.WorldToWindow(to) - camera.WorldToWindow(Held.Object.WorldPosition));
        Play.Wait(seconds: .2);
    }

    /// <summary>The cell of a record, counted from the front corner of the yard.</summary>
    protected (int X, int Y) CellOf<TId>(ItemData<TId> record)
        where TId : struct, Enum
    {
        // The reverse of what WindowOf adds: if Left were -13.5, cell 3 would lie at -10, and -10
        // + 13.5 - .5 gives 3 again.
        var cell = Play.Get<Isometric>().ConvertToIsometricCell(record.WorldCellIndex);
        var cells = Yard.Of(MyArea.Id.Default).Cells;
        return ((int)(cell.x - cells.Left - .5f), (int)(cell.y - cells.Bottom - .5f));
    }

    protected void Click(int x, int y)
    {
        Play.TapAt(WindowOf(x, y));
        Play.Wait(seconds: .5);
        Play.Paint();
    }

    /// <summary>Where the middle of a cell is in the window, counted from the front corner of the yard.</summary>
    protected Vector2 WindowOf(float x, float y)
    {
        // Fractions are allowed: 4 is the middle of a cell, and 4.5 is the line between it and the
        // next.
        var cells = Yard.Of(MyArea.Id.Default).Cells;
        return Play.Get<MainCamera>().Camera.WorldToWindow(Isometric.PositionOf(new(cells.Left + .5f + x, cells.Bottom + .5f + y)));
    }

    /// <summary>
    /// Goes by the cell where the thing stands on screen and not by its record, so it also serves
    /// for a thing in the hand. The result is a world position; PixelOf gives window points.
    /// </summary>
    protected Vector2 MiddleOf(Editable thing) =>
        Isometric.PositionOf(thing.FootprintAt(Play.Get<Isometric>().ConvertToIsometricCell(thing.TranslatorWorldCellIndex)).Middle);

    protected Vector2 PixelOf(Editable thing) => PixelOf(thing.TouchSelectableSpriteRenderer);

    protected Vector2 PixelOf(Picture picture) => Play.Get<MainCamera>().Camera.WorldToWindow(picture.WorldExtent.Middle);

    protected void AssertNothingIsLost()
    {
        var things = Play.Application;
        Check(things.Get<Furniture>(), things.Get<FurnitureGameObjectList>());
        Check(things.Get<Fence>(), things.Get<FenceGameObjectList>());
        Check(things.Get<Tile>(), things.Get<TileGameObjectList>());
    }

    private void Check<TId, TData, TObject>(ItemModel<TId, TData, TObject> model, GameObjectList<TId, TData, TObject> list)
        where TId : struct, Enum
        where TData : ItemData<TId>, new()
        where TObject : ItemGameObject<TId, TData, TObject>
    {
        // Every id must be either placed or in the inventory. An id in both or in neither makes
        // the two sorted lists differ.
        Assert.Equal(model.All.Keys.Order(), model.Placed.Keys.Concat(model.InInventory.Select(record => record.InstanceId)).Order());
        var shown = Play.Find("Park").GetBelow<TObject>().ToArray();
        Assert.Equal(shown.Length, shown.DistinctBy(thing => thing.Data).Count());
        // A thing in the hand may be shown without being placed, as one fresh from its card is.
        // Anything else in the park needs a placed record.
        Assert.All(shown.Where(thing => !thing.IsSelected()), thing => Assert.Contains(thing.InstanceId, model.Placed.Keys));
        Assert.Equal(model.Placed.Keys.Order(), list.PlacedIn(MyArea.Id.Default).Select(thing => thing.InstanceId).Order());
        // A held thing may lie over others until it is put down, so overlaps are checked when the
        // hand is empty. The data for the cloud must then match each placed record as well, which
        // shows a change that was made without being stored.
        if (Play.Get<SelectSubject>().Selected.Count == 0)
        {
            Assert.All(list.PlacedIn(MyArea.Id.Default), thing => Assert.True(thing.IsPlacable(), $"{thing.Object.Name} overlaps"));
            var stored = model.SaveToCloud();
            Assert.All(model.Placed.Values, record => Assert.Equal(Vesk.Util.Util.SerializeObjToString(record), stored[record.InstanceId]));
        }
    }
}
