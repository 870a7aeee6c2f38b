using Engine;
using Player;

namespace Brambleway.Tests;

public sealed class SnowTests
{
    /// <summary>No frame is drawn here, as for land out of sight: only what is requested ahead gets painted.</summary>
    [Fact]
    public void Land_that_comes_into_view_in_winter_is_never_green()
    {
        using var play = new ScenePlayer();
        play.OpenPark();
        play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        play.Wait(seconds: 1);
        play.Stage.SpriteCache.Finish();
        play.Wait(seconds: 6);
        play.Tap("EditButton");

        var land = play.Stage.Scenes[^1].Root.GetBelow<SettledSnow>()
            .Select(snow => snow.Object.Parent!)
            .Where(ground => ground.Name is "Lot" or "Plants")
            .ToLookup(ground => ground.Name, ground => ground.Get<Picture>().IsEnabled);
        Assert.Equal(8, land["Plants"].Count());
        Assert.DoesNotContain(true, land["Plants"].Concat(land["Lot"]));
    }
}
