using System.Numerics;
using Player;

namespace Brambleway.Tests;

/// <summary>The player's things as they stand in the park.</summary>
public sealed class ParkThingsTests : IDisposable
{
    private ScenePlayer play = new();

    [Fact]
    public void A_furnished_yard_stands_again_after_a_restart()
    {
        ShowYard.Furnish(play.Application);
        Open();
        var before = Standing();
        Assert.True(before.Count > 240);

        play.Application.Get<ItemStores>().Save();
        using (var earlier = play)
        {
            play = new(dataFolder: earlier.DataFolder);
            play.Application.Get<GameDataLoader>().Load();
            Open();
            Assert.Equal(before, Standing());
        }
    }

    public void Dispose() => play.Dispose();

    private void Open()
    {
        PlayScene.Open(play.Application);
        play.Step(3);
    }

    /// <summary>All things with their places and sides, and the turns in which they are drawn.</summary>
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
