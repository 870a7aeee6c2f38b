/*
 * Clicks things in the scenery and films how they answer. The shape decides the route: the wide
 * game visits the park, first without snow and then with it, and the dog statue, while the phone's
 * game goes to three other places without snow. Both send each thing through Click, which finds
 * the picture by its sprite, taps it and films around it.
 */
using System.Numerics;
using Brambleway;
using Engine;
using Player;

namespace Tour;

/// <summary>Things of the scenery that answer a click: the snowman of the park, and animals, plants and landmarks of the wild places.</summary>
public sealed class SceneryStops : Stops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        GameStates.Prepare(Play.Application, GameState.TutorialsDone);
        Play.OpenPark();
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 7);
        if (Shape == Shape.Phone)
        {
            VisitPlacesInSummer();
            return;
        }
        Click("burrow", "GardenThing/Burrow");
        LetItSnow();
        Click("snowman", "Snowman");
        Play.Travel(WildlifeArea.Id.DogStatue);
        Play.Wait(seconds: 2);
        Click("squirrel", "Place/Squirrel");
        Click("pigeon", "Place/Pigeon");
        Click("statue", "Place/Dog statue");
    }

    private void VisitPlacesInSummer()
    {
        foreach (var (place, name, sprite) in new[]
        {
            (WildlifeArea.Id.Gazebo, "songbird", "Place/Songbird"),
            (WildlifeArea.Id.Gazebo, "wisteria", "Place/Wisteria"),
            (WildlifeArea.Id.Pond, "carp", "Place/Carp"),
            (WildlifeArea.Id.Lake, "sailboat", "Place/Sailboat"),
        })
        {
            // Travels only on a change of place, so the two entries for the gazebo share one trip
            // as long as they stay together.
            if (Play.Get<Areas>().Current != (Areas.Id)place)
                Play.Travel(place);
            Play.Wait(seconds: 2);
            Click(name, sprite);
        }
    }

    /// <summary>A film of the second after the click.</summary>
    private void Click(string name, string sprite)
    {
        Play.Paint();
        // Searches the topmost scene by the start of the sprite's name; First throws if nothing
        // matches.
        var picture = Play.Stage.Scenes[^1].Root.GetBelow<Picture>()
            .First(picture => picture.Sprite?.Name.StartsWith(sprite, StringComparison.Ordinal) == true);
        var camera = Play.Get<MainCamera>().Camera;
        var at = camera.WorldToWindow(picture.WorldExtent.Middle);
        Play.TapAt(at);
        // Half of the film's 380 x 420. Clamping keeps the whole frame in the window: a tap at x =
        // 50 is filmed around x = 190, from the left edge on.
        var half = new Vector2(190, 210);
        Film(name, Around(Vector2.Clamp(at, half, 2 * Middle - half), 380, 420), seconds: 1, moments: 4);
        Play.Wait(seconds: 1);
    }
}
