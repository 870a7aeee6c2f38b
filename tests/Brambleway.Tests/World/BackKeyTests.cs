/*
 * Presses the back key in a played park and checks what closes, what stays, and when the question
 * about quitting comes up. The constructor places a fountain and gives a bench before the park
 * opens, then centres the first yard and paints it, so each test starts from the same bare park.
 * The tests act through Tap and Back, which let half a second pass after the input, and read the
 * outcome through AsksToQuit, Selected and the dialogs. Several end with one more press that must
 * ask, which proves that nothing was left open.
 */
using System.Numerics;
using Player;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway.Tests;

/// <summary>The back key closes what is open, one thing at a time, and asks whether to quit only in the bare park and in the kitchen.</summary>
public sealed class BackKeyTests : IDisposable
{
    private readonly ScenePlayer play = new();

    public BackKeyTests()
    {
        new Gardener(play.Application).Put(Furniture.Id.Fountain, 12, 12);
        play.Application.Get<Furniture>().Give(Furniture.Id.Bench1);
        play.OpenPark();
        play.Get<MainCamera>().Focus(Isometric.PositionOf(Yard.Of(MyArea.Id.Default).Center));
        play.Paint();
    }

    private bool AsksToQuit => play.Get<AndroidQuitDialog>().IsShowing;

    /// <summary>
    /// Goes from the selected things to their Editable parts, so that a test can compare the result
    /// with the pieces it placed; an empty array means that nothing is selected.
    /// </summary>
    private Editable[] Selected => [.. play.Get<SelectSubject>().Selected.Select(thing => thing.Get<Editable>())];

    private FurnitureGameObject Fountain => play.Find("Fountain").Get<FurnitureGameObject>();

    [Fact]
    public void It_closes_the_map_and_the_menu()
    {
        Tap("MapButton");
        Back();
        Assert.False(play.Get<Map>().IsShowing);
        Assert.False(AsksToQuit);
        Tap("DropDownMenu/Button");
        Assert.False(play.Get<DropDownMenu>().IsClose);
        Back();
        Assert.True(play.Get<DropDownMenu>().IsClose);
        Assert.False(AsksToQuit);
        Back();
        Assert.True(AsksToQuit);
    }

    [Fact]
    public void It_returns_from_the_saved_games_to_the_settings()
    {
        play.Get<SettingsDialog>().Show();
        play.Wait(seconds: .5);
        // The saved games take two seconds to arrive, but the key is pressed about one second
        // after the tap. The press therefore falls into the loading, and the list must still come
        // up afterwards.
        play.Application.Get<LocalSavedGames>().Delay = 2;
        Tap("CloudButton");
        play.Wait(seconds: .5);
        Back();
        play.Wait(seconds: 3);
        Assert.True(play.Get<CloudSaveSelectDialog>().IsShowing);
        Back();
        Assert.False(play.Get<CloudSaveSelectDialog>().IsShowing);
        Assert.NotNull(play.Find("SettingsDialog").FindActive("Container"));
        Back();
        Assert.False(play.Get<SettingsDialog>().IsShowing);
    }

    [Fact]
    public void It_ends_a_selection_in_the_park()
    {
        play.TapAt(PixelOf(Fountain));
        play.Wait(seconds: .3);
        Assert.Equal([Fountain], Selected);
        Back();
        Assert.Empty(Selected);
        Assert.False(AsksToQuit);
        Back();
        Assert.True(AsksToQuit);
    }

    [Fact]
    public void It_takes_back_a_move_and_then_leaves_the_editor()
    {
        var furniture = play.Application.Get<Furniture>();
        Tap("EditButton");
        Tap("Bench1Card");
        // The bench hangs in the hand here, taken from its card but not yet placed. Going back
        // must return it, hence the single piece in the inventory.
        Back();
        Assert.Empty(Selected);
        Assert.Single(furniture.InInventory);

        var place = Fountain.Object.WorldPosition;
        play.TapAt(PixelOf(Fountain));
        // Window pixels count downwards, so -90 drags the fountain up the window. The check after
        // it makes sure that it moved; otherwise the comparison with the old place would prove
        // nothing.
        play.Drag(PixelOf(Fountain), PixelOf(Fountain) + new Vector2(0, -90));
        play.Step(5);
        Assert.NotEqual(place, Fountain.Object.WorldPosition);
        Back();
        Assert.Equal(place, Fountain.Object.WorldPosition);
        Assert.Empty(Selected);
        // Taking back the move uses up the whole key press: the editor is still open, and only the
        // next press leads to the world.
        Assert.Equal(SubScene.Scene.BaseEditor, play.Get<SubScene>().Current);

        Back();
        Assert.False(AsksToQuit);
        Assert.Equal(SubScene.Scene.World, play.Get<SubScene>().Current);
        Back();
        Assert.True(AsksToQuit);
    }

    [Fact]
    public void It_leads_home_from_a_wild_place_but_not_out_of_the_kitchen()
    {
        play.Travel(WildlifeArea.Id.WindBlowBench);
        Tap("MapButton");
        Back();
        // Area and question are compared as one pair, because the key could go wrong in two ways:
        // by leaving the place or by asking too early.
        Assert.Equal((Areas.Id.WindBlowBench, false), (play.Get<Areas>().Current, AsksToQuit));

        play.TakeOrder(BreedScriptableDictionary.Key.Goldie);
        Back();
        Assert.Equal((Areas.Id.WindBlowBench, true), (play.Get<Areas>().Current, AsksToQuit));
        // This press closes the question that the one before it opened, so that the kitchen can be
        // left without a dialog in the way.
        Back();
        play.Get<Kitchen>().MoveOut();
        play.Wait(seconds: 4);

        // Two presses without any time between them: the first starts the way home, and the second
        // must not bring up the question during the journey.
        play.Stage.Input.PressBack();
        play.Stage.Input.PressBack();
        play.Wait(seconds: 2);
        Assert.Equal((Areas.Id.My, false), (play.Get<Areas>().Current, AsksToQuit));

        play.WaitForClouds();
        Back();
        Assert.True(AsksToQuit);
    }

    [Fact]
    public void It_neither_asks_nor_leads_away_from_a_guest_that_a_tutorial_or_an_order_is_about()
    {
        play.Travel(WildlifeArea.Id.WindBlowBench);
        var tutorials = play.Application.Get<TutorialManager>();
        tutorials.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        tutorials.Step(TutorialManager.Tutorial.ClickGoldie);
        Back();
        Assert.Equal((Areas.Id.WindBlowBench, false), (play.Get<Areas>().Current, AsksToQuit));

        GameStates.FinishTutorials(play.Application);
        play.TapWild(BreedScriptableDictionary.Key.Goldie);
        Tap(nameof(TakingOrderButton));
        Back();
        Assert.Equal((Areas.Id.WindBlowBench, false), (play.Get<Areas>().Current, AsksToQuit));
    }

    [Fact]
    public void It_goes_on_with_a_speech_and_closes_a_notice()
    {
        var speech = play.Get<NPCMessageBox>();
        speech.SetMessage("Hello", "Bye").Show();
        play.Wait(seconds: 3);
        // The speech has two messages. The first press goes on from "Hello" to "Bye", so the box
        // still shows; the second press has nothing left to go on to and closes it.
        Back();
        Assert.True(speech.IsShowing);
        play.Wait(seconds: 3);
        Back();
        Assert.False(speech.IsShowing);

        var notice = play.Get<GetItemNotifier>();
        notice.SetName("Bench").Show();
        play.Wait(seconds: .8);
        Back();
        Assert.False(notice.IsShowing);
        Assert.False(AsksToQuit);
        Back();
        Assert.True(AsksToQuit);
    }

    public void Dispose() => play.Dispose();

    private void Tap(string path)
    {
        play.Tap(path);
        play.Wait(seconds: .5);
    }

    private void Back()
    {
        // The time after the press lets a closing or opening animation get far enough for the
        // checks that follow.
        play.Stage.Input.PressBack();
        play.Wait(seconds: .5);
    }

    private Vector2 PixelOf(Editable thing) => play.Get<MainCamera>().Camera.WorldToWindow(thing.GetSpriteCenter());
}
