/*
 * Fills the display over the park with the café's name, the coin supporter, the buffs, a tip and a
 * hunger wave, then photographs it at four window sizes in one game.
 */
using Brambleway;
using Player;

namespace Tour;

/// <summary>The HUD with everything on it that can be there at once, in three shapes of the window.</summary>
public sealed class ProgressHudStops : Stops
{
    public override string Name => "progress-hud";

    public override Shape[] Shapes => [Shape.Phone];

    protected override bool TurnsWindow => true;

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        Play.Get<Cafe.NamePersistence>().Value = "Sundae Paws";
        // Waits a second at a time for at most 301 seconds; if the supporter has not come by then,
        // the visit goes on without it.
        for (var seconds = 0; !Play.Get<CoinSupporter>().IsShowing && seconds < 301; seconds++)
            Play.Wait(seconds: 1);
        foreach (var buff in Enum.GetValues<Brambleway.Buffer.Id>())
            Play.Get<Brambleway.Buffer>().Buff(buff);
        Play.Get<TipJar>().Put(128);
        Play.Get<PetHunger>().MakeWave();
        Play.Wait(seconds: 40);
        foreach (var (width, height) in new[] { (720, 1280), (590, 1280), (1280, 720), (405, 720) })
        {
            Play.Stage.View.Resize(width, height);
            Play.Wait(seconds: .5);
            Photograph($"{width}x{height}");
        }
    }
}
