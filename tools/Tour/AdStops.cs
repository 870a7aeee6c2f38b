/*
 * Starts a rewarded video once for each entry of AdSpots.All, photographs it and watches it to the
 * end before the next.
 */
using Brambleway;
using Player;
using Vesk.Third;
using Vesk.UI;

namespace Tour;

/// <summary>Every commercial, the first one at its end.</summary>
public sealed class AdStops : Stops
{
    public override string Name => "service-ad";

    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        for (var i = 0; i < AdSpots.All.Length; i++)
        {
            // The index isn't passed on, so the loop relies on the game to move to another
            // commercial each time.
            Play.Get<RewardedVideo>().Watch(AdsPlacement.Buff, _ => { });
            Play.Wait(seconds: i == 0 ? 6 : 1.5);
            Photograph($"{i}");
            Play.WatchAd();
        }
    }
}
