using Brambleway;
using Player;

namespace Tour;

public sealed class YardStops : Stops
{
    protected override void Visit()
    {
        ShowYard.Furnish(Play.Application);
        Play.Application.Get<Cafe.NamePersistence>().Value = "Sunny Scoops";
        GameStates.SetLevel(Play.Application, 12);
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 1);
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 3);
        Photograph("furnished");
        Play.Stage.Input.Wheel(new(360, 640), turns: -4);
        Play.Wait(seconds: 1);
        Photograph("whole");
        Play.Stage.Input.Wheel(new(360, 640), turns: 9);
        Play.Wait(seconds: 1);
        Photograph("near");
        Play.Stage.Input.Wheel(new(360, 640), turns: -4);
        Seat();
        Play.Wait(seconds: 1);
        Photograph("guests");
        Play.Tap("BasketBall/Ball/Sprite");
        Play.Wait(seconds: .3);
        Photograph("ball");
    }

    /// <summary>Puts an animal on every seat.</summary>
    private void Seat()
    {
        foreach (var breed in Play.Application.Get<BreedScriptableDictionary>().KeysToList())
            Play.Application.GivePet(breed, level: 6);
    }
}
