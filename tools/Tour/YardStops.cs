/*
 * Photographs a furnished yard at several zooms, then with guests, with the ball tapped and in
 * snow. Furniture, name and level are set before the scene opens. Snowfall is stopped early and
 * brought back only for the last picture.
 */
using Brambleway;
using Player;

namespace Tour;

public sealed class YardStops : Stops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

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
        Zoom(-4);
        Photograph("whole");
        Seat();
        Zoom(7);
        Play.Wait(seconds: 2);
        Photograph();
        Zoom(-2);
        Photograph("guests");
        Play.Paint();
        Play.Tap("BasketBall/Ball/Sprite");
        Play.Wait(seconds: .3);
        Photograph("ball");
        LetItSnow();
        Photograph("snow");
    }

    /// <summary>Puts an animal on every seat.</summary>
    private void Seat()
    {
        // Takes the breeds from the dictionary, so a new breed joins the guests without a change
        // here.
        foreach (var breed in Play.Application.Get<BreedScriptableDictionary>().KeysToList())
            Play.Application.GivePet(breed, level: 6);
    }
}
