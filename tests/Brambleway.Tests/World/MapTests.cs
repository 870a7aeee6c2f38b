using System.Numerics;
using Player;
using Vesk.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway.Tests;

public sealed class MapTests : IDisposable
{
    private const string Places = "Map/Container";

    private readonly ScenePlayer play = new();

    public MapTests()
    {
        PlayScene.Open(play.Application);
        play.Wait(seconds: 3);
    }

    private ContextMenu? Menu => play.Get<ContextMenus>().CurrentMenu;

    private TutorialManager Tutorials => play.Application.Get<TutorialManager>();

    private Vector2 Sight => play.Get<MainCamera>().Object.WorldPosition;

    [Fact]
    public void The_map_leads_to_owned_places_and_home()
    {
        var (home, park) = (Sight, Menu);
        play.Drag(new(100, 300), new(400, 500));
        play.Wait(seconds: 1);
        Assert.NotEqual(home, Sight);

        Tap("MapButton");
        Assert.IsType<Map>(Menu);
        Tap($"{Places}/Fountain");
        Assert.Equal("negative", play.Audio.Played[^1]);
        Assert.NotEqual(home, Sight);
        play.Application.Get<WildlifeArea.Persistence>().SetOwn(WildlifeArea.Id.Fountain);
        Tap($"{Places}/Fountain");
        Assert.Equal(WildlifeAreaCatalog.PositionOf(WildlifeArea.Id.Fountain), Sight);
        Assert.Same(park, Menu);
        Tap("EditButton");
        Assert.Equal(home, Sight);
        Tap("DoneButton");

        Tap("MapButton");
        Tap($"{Places}/HomeFastTravelButton");
        Assert.Equal(home, Sight);

        Tap("MapButton");
        play.TapAt(new(440, 130));
        play.Wait(seconds: 1);
        Assert.Same(park, Menu);
        Assert.Null(play.Find("Map").FindActive("Container"));
    }

    [Fact]
    public void Tutorials_say_when_the_map_opens()
    {
        Tutorials.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        Tutorials.Step(Step.ClickEditButton);
        Tap("MapButton");
        Assert.IsNotType<Map>(Menu);
        Tutorials.Step(Step.ClickMapButton);
        Tap("MapButton");
        Assert.Equal(Step.ClickBenchButton, Tutorials.CurrentTutorial);
        play.TapAt(new(440, 130));
        Assert.Equal(Step.ClickMapButton, Tutorials.CurrentTutorial);
    }

    [Fact]
    public void Only_the_first_pet_lights_the_dot_of_the_home_button()
    {
        var dot = play.Find("Map").GetBelow<BramblewayNotificationDot>(alsoInactive: true).Single();
        play.Get<PetCreator>().Create(BreedScriptableDictionary.Key.Goldie);
        Assert.True(dot.IsShowing);
        dot.Hide();
        play.Get<PetCreator>().Create(BreedScriptableDictionary.Key.Cheese);
        Assert.False(dot.IsShowing);
    }

    public void Dispose() => play.Dispose();

    private void Tap(string path)
    {
        play.Tap(path);
        play.Wait(seconds: 1);
    }
}
