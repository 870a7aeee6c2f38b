/*
 * Drives a whole game through ScenePlayer to check the furniture, fences and tiles that stand in
 * the park: they come back after a restart, react to taps where they are painted, and show in the
 * view from afar. The tests change the yard's data while the scene is closed and then call Open,
 * since the objects they look at belong to the opened scene. The play field holds the current
 * game, and the helpers read it on each call, so they follow along when the restart test puts a
 * second game there.
 */
using System.Numerics;
using Player;
using SkiaSharp;
using Vesk.Event;
using Vesk.Persistence;

namespace Brambleway.Tests;

/// <summary>The player's things as they stand in the park.</summary>
public sealed class ParkThingsTests : IDisposable
{
    /// <summary>
    /// Not readonly, because the restart test replaces it. xUnit builds a new instance of the class
    /// for each test case, so no yard is carried over from one case to the next.
    /// </summary>
    private ScenePlayer play = new();

    [Theory]
    [InlineData(IndexedPersistenceType.Preferences)]
    [InlineData(IndexedPersistenceType.Files)]
    public void A_furnished_yard_stands_again_after_a_restart(IndexedPersistenceType place)
    {
        // The storage type is written as its number before the yard is furnished, so that both the
        // furnishing and the later save happen under the type being tested.
        var plain = play.Application.Get<Preferences>("PlainPreferences");
        plain.Set(nameof(IndexedPersistenceType), (int)place);
        plain.Save();
        ShowYard.Furnish(play.Application);
        Open();
        var before = Standing();
        // Two empty lists would be equal as well, so this makes sure that the comparison after the
        // restart has something to compare.
        Assert.True(before.Count > 240);

        play.Application.Get<ItemStores>().Save();
        // The field moves on to the second game, which Dispose closes at the end, while this using
        // closes the first one. The second game knows the yard only from the shared data folder,
        // hence the save before it.
        using (var earlier = play)
        {
            play = new(dataFolder: earlier.DataFolder);
            play.Application.Get<GameDataLoader>().Load();
            Open();
            // The lists are compared element by element, so the things must also come back in the
            // same sequence.
            Assert.Equal(before, Standing());
        }
    }

    /// <summary>The crown of a tree takes a tap, the air beside its trunk does not.</summary>
    [Fact]
    public void A_tap_hits_only_the_painted_parts_of_an_item()
    {
        var yard = new Gardener(play.Application);
        yard.Put(Furniture.Id.Bench1, 4, 8);
        yard.Put(Furniture.Id.CherryBlossomTree, 12, 13);
        yard.Put(Tile.Id.Wood, 20, 20);
        Open();
        play.Wait(seconds: 1.5);
        play.Paint();
        // Forgets the sounds made so far, so that the list below holds exactly the one click of
        // the first tap.
        play.Audio.Played.Clear();

        play.Tap("CherryBlossomTree/SortingGroup/Sprite");
        Assert.Equal(["CherryBlossomTree"], Selected());
        Assert.Equal(["button_click"], play.Audio.Played);
        play.Tap("Bench1/SortingGroup/Sprite");
        Assert.Equal(["Bench1"], Selected());

        // The bench is still selected at this point, so the empty list after the tap also shows
        // that a miss clears the selection.
        var foot = play.Find("CherryBlossomTree").WorldPosition;
        TapAt(foot + new Vector2(-1.8f, 1.55f));
        Assert.Empty(Selected());
        TapAt(play.Find("Wood").WorldPosition);
        Assert.Empty(Selected());

        IEnumerable<string> Selected() => play.Get<SelectSubject>().Selected.Select(thing => thing.Name);

        void TapAt(Vector2 place) => play.TapAt(play.Get<MainCamera>().Camera.WorldToWindow(place));
    }

    /// <summary>From afar all tiles of a yard are one picture.</summary>
    [Fact]
    public void The_floor_seen_from_afar_is_the_one_that_lies_there_now()
    {
        var yard = new Gardener(play.Application);
        yard.Put(Tile.Id.Black, 2, 2);
        // One tile lies apart from the measured point, so the yard has already been seen from afar
        // before it is paved. A picture kept from that first look would give the lawn's colour
        // again and fail the comparison.
        var lawn = ColorOfTheMiddle();
        yard.Pave(Tile.Id.Black, 10, 10, 18, 18);
        Assert.NotEqual(lawn, ColorOfTheMiddle());

        SKColor ColorOfTheMiddle()
        {
            Open();
            play.Wait(seconds: 3);

            // The weather is drawn at random, and here the lawn still lies below the floor.
            play.Get<SnowingPlayer>().Stop();
            play.WaitForWorkers(() => play.Get<SnowingPlayer>().IsSteady, "the summer");
            var camera = play.Get<MainCamera>();
            camera.Zoom(MainCamera.ZoomMin * 3);
            // The pixel is computed after this step, with the camera already zoomed, so that it
            // fits the photograph taken next.
            play.Step();
            var pixel = camera.Camera.WorldToWindow(play.Get<YardFloors>().At(default).Extent.Middle);
            using var picture = play.Photograph();
            using var bitmap = SKBitmap.FromImage(picture);
            // Closes the last scene, so that the next call opens the park anew with the tiles put
            // down in between. The bitmap is already filled and can still be read.
            play.Stage.Close(play.Stage.Scenes[^1]);
            return bitmap.GetPixel((int)pixel.X, (int)pixel.Y);
        }
    }

    public void Dispose() => play.Dispose();

    private void Open()
    {
        PlayScene.Open(play.Application);
        play.Step(3);
    }

    /// <summary>Every item with its position, orientation and draw order.</summary>
    private List<(string Name, Vector2 Place, bool IsFlipped, int Order)> Standing() =>
    [
        .. play.Application.Get<FurnitureGameObjectList>().PlacedIn(MyArea.Id.Default)
            .Select(thing => ($"{thing.Id}", thing.Object.WorldPosition, thing.IsFlipped, thing.SortingGroupOrder)),
        .. play.Application.Get<FenceGameObjectList>().PlacedIn(MyArea.Id.Default)
            .Select(thing => ($"{thing.Id}", thing.Object.WorldPosition, thing.IsFlipped, thing.SortingGroupOrder)),
        .. play.Application.Get<TileGameObjectList>().PlacedIn(MyArea.Id.Default)
            .Select(thing => ($"{thing.Id}", thing.Object.WorldPosition, thing.IsFlipped, 0)),
    ];
}
