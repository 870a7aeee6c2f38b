/*
 * Lets snow settle and melt in the park and photographs it near, from afar and at two wild places.
 * Play and Stop of the snow alternate, and each film covers the six seconds after such a change.
 * Film waits those seconds even when its picture is not wanted, so later pictures keep their
 * timing.
 */
using Brambleway;
using Player;
using Vesk.Touch;

namespace Tour;

/// <summary>The park and two wild places in snow.</summary>
public sealed class SnowStops : Stops
{
    public override string Name => "progress-snow";

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 7);
        Play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        Film("settling", Around(Middle, 480, 460), seconds: 6, moments: 4);
        Play.Wait(seconds: 6);
        Photograph("park");
        Play.Get<SnowingPlayer>().Stop();
        Film("thaw", Around(Middle, 960, 640), seconds: 6, moments: 4);
        Play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        Play.Wait(seconds: 7);
        // ClampSize cuts the huge value down to the largest size that the camera allows.
        Play.Get<PinchToZoom>().ZoomTo(Play.Get<MainCamera>().ClampSize(float.MaxValue));
        Play.Wait(seconds: 2);
        Photograph("afar");
        foreach (var area in (WildlifeArea.Id[])[WildlifeArea.Id.Pond, WildlifeArea.Id.Fountain])
        {
            Play.Travel(area);
            Play.Wait(seconds: 3);
            Photograph($"{area}");
        }
        Play.Get<SnowingPlayer>().Stop();
        Film("melting", Around(Middle, 640, 460), seconds: 6, moments: 4);
    }
}
