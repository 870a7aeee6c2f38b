using Brambleway;
using Player;

namespace Tour;

/// <summary>The HUD with everything on it that can be there at once, in three shapes of the window.</summary>
public sealed class ProgressHudStops : Stops
{
    public override string Name => "progress-hud";

    public override Shape[] Shapes => [Shape.Phone];

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        Play.Get<Cafe.NamePersistence>().Value = "Sundae Paws";
        for (var seconds = 0; !Play.Get<CoinSupporter>().IsShowing && seconds < 301; seconds++)
            Play.Wait(seconds: 1);
        foreach (var buff in Enum.GetValues<Brambleway.Buffer.Id>())
            Play.Get<Brambleway.Buffer>().Buff(buff);
        Play.Get<TipJar>().Put(128);
        Play.Get<PetHunger>().MakeWave();
        Play.Wait(seconds: 40);
        foreach (var (name, width, height) in new[] { ("usual", 720, 1280), ("tall", 590, 1280), ("wide", 1280, 720), ("small", 405, 720) })
        {
            Play.Stage.View.Resize(width, height);
            Play.Wait(seconds: .5);
            Photograph(name);
        }
    }
}
