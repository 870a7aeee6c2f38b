/*
 * Photographs a large furnished park from three distances. The garden, a pet of every breed, the
 * name and the level are set before the scene opens, so that it starts with them. Snow is stopped
 * before the first photograph, and each zoom continues from the last.
 */
using Brambleway;
using Player;

namespace Tour;

/// <summary>A park of nine yards.</summary>
public sealed class EstateStops : Stops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        ShowGarden.Furnish(Play.Application);
        foreach (var breed in Play.Application.Get<BreedScriptableDictionary>().KeysToList())
            Play.Application.GivePet(breed, level: 6);
        Play.Application.Get<Cafe.NamePersistence>().Value = "Sunny Scoops";
        GameStates.SetLevel(Play.Application, 12);
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 1);
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 3);
        Photograph("home");
        Zoom(-8);
        Photograph();
        Zoom(-30);
        Photograph("farthest");
    }
}
