/*
 * Follows whole visits to the editor: opening it from the park, the first tutorial, closing the
 * window halfway, and a long run of random taps. The tests work through the window with the
 * helpers of EditorTest, then look at the selection, the current scene and the models. The closing
 * test replaces Play with a second player on the same data folder, and the random one checks after
 * every move that no thing is lost or doubled.
 */
using System.Numerics;
using Engine;
using Player;
using R3;
using Vesk.Touch;
using Vesk.Tutorial;
using Vesk.UI;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway.Tests;

/// <summary>The player opens the editor, arranges things and leaves.</summary>
public sealed class EditorTests : EditorTest
{
    [Fact]
    public void The_editor_opens_on_what_is_selected_in_the_park()
    {
        var fountain = Play.Find("Fountain").Get<FurnitureGameObject>();
        Play.TapAt(PixelOf(fountain));
        Play.Wait(seconds: .5);
        Tap("EditableContextMenu/Container/Edit");
        Assert.Equal(SubScene.Scene.BaseEditor, Play.Get<SubScene>().Current);
        Assert.Equal([fountain], Selected);
    }

    /// <summary>It selected the floor behind them.</summary>
    [Theory]
    [InlineData(540, 960)]
    [InlineData(1280, 800)]
    [InlineData(2400, 1000)]
    public void A_click_between_two_tabs_does_nothing(int width, int height)
    {
        Play.Stage.View.Resize(width, height);
        LookAt(13, 18);
        Tap("EditButton");
        var tabs = Play.Find("EditorTabs");
        var (first, last) = (Play.PixelOf(tabs.Children[0].Get<HitArea>()), Play.PixelOf(tabs.Children[^1].Get<HitArea>()));
        // Walks along the row of tabs pixel by pixel, from the middle of the first to the middle
        // of the last, and keeps those where no Touchable would be hit. If there were none, the
        // loop below would test nothing, hence the check that some exist.
        var between = Enumerable.Range((int)first.X, (int)(last.X - first.X)).Select(x => new Vector2(x, last.Y))
            .Where(pixel => Play.Stage.Input.AreaAt(pixel)?.Object is not Touchable).ToArray();
        Assert.NotEmpty(between);
        foreach (var pixel in between)
        {
            Play.TapAt(pixel);
            Play.Wait(seconds: .5);
            Assert.Empty(Selected);
        }
        Assert.True(Play.Get<BaseEditor>().IsShowing);
    }

    [Fact]
    public void The_first_tutorial_is_to_put_down_a_mat()
    {
        Play.Application.Get<Furniture>().Give(Furniture.Id.GreenMat);
        var tutorials = Play.Application.Get<TutorialManager>();
        var reported = Play.RecordEvents();
        tutorials.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        tutorials.Step(Step.ClickEditButton);
        // Each tap is followed by the step expected after it. Another card or an early Done must
        // not lead on, and putting the mat back into the box returns to the step that asks for it,
        // from where the card leads on again.
        foreach (var (tapped, next) in new[]
        {
            ("EditButton", Step.ClickGreenMat),
            ("Bench1Card", Step.ClickGreenMat),
            ("GreenMatCard", Step.ClickPlaceButton),
            ("DoneButton", Step.ClickPlaceButton),
            ("EditFlippableFurnitureContextMenu/Container/OldBox", Step.ClickGreenMat),
            ("GreenMatCard", Step.ClickPlaceButton),
        })
        {
            Tap(tapped);
            Assert.Equal(next, tutorials.CurrentTutorial);
        }
        // The constructor puts the fountain at 12, 12 as well. Confirming there does not place the
        // mat, so the tutorial goes back to asking for it. On the second try the mat stays where
        // it appears and Enter puts it down.
        DragTo(12, 12);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Assert.Equal(Step.ClickGreenMat, tutorials.CurrentTutorial);
        Tap("GreenMatCard");
        Play.Stage.Keyboard.Press(EditKey.Enter);
        Tap("DoneButton");
        Assert.Equal(Step.Great, tutorials.CurrentTutorial);
        Assert.Equal(SubScene.Scene.World, Play.Get<SubScene>().Current);
        Assert.Contains("done_tutorial_place_green_mat", reported.Select(sent => sent.Name));
    }

    [Fact]
    public void Closing_the_window_keeps_what_is_confirmed_and_puts_the_rest_back()
    {
        var furniture = Play.Application.Get<Furniture>();
        Tap("EditButton");
        Tap("Bench1Card");
        DragTo(12, 4);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Tap("Bench1Card");
        DragTo(12, 2);
        // Now two things are unsettled when the game closes: a bench that was not confirmed, and a
        // placed thing dragged away to 20, 20. The records kept below are what the next session
        // must show.
        Play.TapAt(PixelOf(Play.Application.Get<FurnitureGameObjectList>().PlacedIn(MyArea.Id.Default).First()));
        DragTo(20, 20);
        var (placed, waiting) = (Records(furniture.Placed.Values), Records(furniture.InInventory));
        Play.Stage.Tell(ApplicationEvent.Quitting);
        using (var earlier = Play)
        {
            // The second player reads the folder of the first, so it has to load before Open
            // builds the scene. The first is disposed at the end of the block, and the new one by
            // Dispose, as Play refers to it from here on.
            Play = new(dataFolder: earlier.DataFolder);
            Play.Application.Get<GameDataLoader>().Load();
            Open();
            furniture = Play.Application.Get<Furniture>();
            Assert.Equal((placed, waiting), (Records(furniture.Placed.Values), Records(furniture.InInventory)));
            AssertNothingIsLost();
        }

        static string Records(IEnumerable<Furniture.Data> records) => string.Join('\n', records
            .OrderBy(record => record.InstanceId)
            .Select(record => $"{record.InstanceId} {record.Id} {(record.Status == ItemStatus.Placed ? record.WorldCellIndex : default)}"));
    }

    [Fact]
    public void Whatever_the_player_taps_nothing_is_lost_or_doubled()
    {
        Play.Application.Get<Furniture>().Give(Furniture.Id.Tent, Furniture.Id.YellowSofa, Furniture.Id.RockingChair);
        // The fixed seed makes a failure repeatable. At least 400 moves are made, and up to 4000
        // if a kind was not put down by then; the count at the end fails if one is still missing.
        var random = new Random(7);
        var placed = new HashSet<string>();
        Play.Application.Get<Furniture.PlaceSubject>().Stream.Subscribe(_ => placed.Add("furniture"));
        Play.Application.Get<Fence.PlaceSubject>().Stream.Subscribe(_ => placed.Add("fence"));
        Play.Application.Get<Tile.PlaceSubject>().Stream.Subscribe(_ => placed.Add("tile"));

        // Until something of each kind was put down.
        for (var i = 0; i < 400 || (i < 4000 && placed.Count < 3); i++)
        {
            if (Play.Get<SubScene>().Current == SubScene.Scene.World)
                Play.Get<BaseEditor>().Open();
            if (i % 100 == 0)
                Play.Paint();
            switch (random.Next(4))
            {
                case 0:
                    // Picks a tag first and then one thing with that tag, so that the many fences
                    // and tiles do not crowd out the few pieces of furniture.
                    var kind = Any(Play.Find("Park").GetBelow<TouchSelectable>().GroupBy(thing => thing.Tag));
                    Play.TapAt(Play.PixelOf(Any(kind).Object.Get<HitArea>()));
                    break;
                // With nothing selected there is nothing to drag, and the move becomes a tap on
                // the controls, like 2 and 3.
                case 1 when Selected.Any():
                    Play.Drag(PixelOf(Any(Selected)), new(random.Next(540), random.Next(960)), seconds: .1);
                    break;
                default:
                    Play.TapAt(Play.PixelOf(Any(Play.Find("Hud").GetBelow<HitArea>().Where(area => area.Object is Touchable))));
                    break;
            }
            Play.Step(random.Next(20));
            // The random taps can open an overlay or lead to another area. Both are undone here,
            // and the editor is opened again at the top of the loop, so the run does not get stuck
            // outside it.
            if (Play.Get<OverlayList>().Showing.Count > 0)
                Play.Stage.Input.PressBack();
            Play.Get<Areas>().Move(Areas.Id.My);
            AssertNothingIsLost();
        }

        Assert.Equal(3, placed.Count);

        // Goes through the sequence twice, once to count and once to pick, and throws if it is
        // empty, which is why the drag asks Selected.Any first.
        T Any<T>(IEnumerable<T> all) => all.ElementAt(random.Next(all.Count()));
    }
}
