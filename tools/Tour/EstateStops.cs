using Brambleway;
using Player;

namespace Tour;

/// <summary>A park of nine yards.</summary>
public sealed class EstateStops : Stops
{
    protected override void Visit()
    {
        Estate.Landscape(Play.Application);
        foreach (var breed in Play.Application.Get<BreedScriptableDictionary>().KeysToList())
            Play.Application.GivePet(breed, level: 6);
        Play.Application.Get<Cafe.NamePersistence>().Value = "Sunny Scoops";
        GameStates.SetLevel(Play.Application, 12);
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 1);
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 3);
        Photograph("home");
        Play.Stage.Input.Wheel(new(360, 640), turns: -8);
        Play.Wait(seconds: 1);
        Photograph("far");
        Play.Stage.Input.Wheel(new(360, 640), turns: -30);
        Play.Wait(seconds: 1);
        Photograph("farthest");
    }
}
