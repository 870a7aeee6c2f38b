/*
 * Plays the park editor, the counter of decor points and the ladder of rewards through taps, then
 * compares what is shown with what is stored. Points holds the current value and the highest one
 * reached; the ladder pays by the highest. Tests that need a certain record or claimed rungs use
 * Prepare, set those values and only then call OpenPark; the others that open the park start with
 * Begin. The Tap helper waits half a second, so a test that must look earlier calls play.Tap.
 */
using Engine;
using Player;

namespace Brambleway.Tests;

public sealed class DecorPointsTests : IDisposable
{
    private const string Menu = "EditFlippableFurnitureContextMenu/Container";

    private readonly ScenePlayer play = new();

    private (int Now, int Top) Points => (play.Get<DecorPoints.Persistence>().Value, play.Get<DecorPoints.TopRecordPersistence>().Value);

    private int Counter => ((Purse)play.Find("MainDecorPointsView/Container")).Amount;

    [Fact]
    public void Placing_earns_once_and_putting_away_lowers_the_points_but_not_the_record()
    {
        play.Begin(GameState.TutorialsDone);
        play.Get<Furniture>().Give(Furniture.Id.WoodenStool);
        Tap("EditButton");
        Tap("WoodenStoolCard");
        // Tapped without the helper's wait, because the counter must still show 0 while the 30
        // points are already stored.
        play.Tap($"{Menu}/Confirm");
        Assert.Equal(((30, 30), 0), (Points, Counter));
        play.Wait(seconds: 3);
        Assert.Equal(30, Counter);

        // Selecting and confirming the same stool again must not earn a second 30.
        Select();
        Tap($"{Menu}/Confirm");
        Assert.Equal((30, 30), Points);
        Select();
        Tap($"{Menu}/OldBox");
        Assert.Equal(((0, 30), 0), (Points, Counter));
    }

    [Fact]
    public void The_counter_appears_where_it_stays()
    {
        play.Begin(GameState.Level7WithFriends);
        var counter = (Element)play.Find("MainDecorPointsView").Find("Container");
        play.Tap("EditButton");
        play.WaitUntil(() => counter is { Active: true, Opacity: > 0 }, "the counter");
        // Notes the place as soon as the counter is visible, so a slide into position would make
        // the comparison a second later fail.
        var place = counter.AnchoredPosition;
        play.Wait(seconds: 1);
        Assert.Equal(place, counter.AnchoredPosition);

        // The tray loses its buttons to the shop, which has not covered the counter yet.
        play.Tap(nameof(ShopButton));
        play.Step(5);
        Assert.Equal(place, counter.AnchoredPosition);
    }

    /// <summary>
    /// A placed stool takes its 30 points with it. In the other case the first stool stays and the
    /// second is recycled before it was confirmed, so 30 points remain. The record is 30 both
    /// times.
    /// </summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 30)]
    public void Recycling_takes_only_the_points_that_the_piece_had_earned(bool wasPlaced, int left)
    {
        play.Begin(GameState.TutorialsDone);
        for (var i = 0; i < (wasPlaced ? 1 : 2); i++)
            play.Get<Furniture>().Give(Furniture.Id.WoodenStool);
        Tap("EditButton");
        Tap("WoodenStoolCard");
        Tap($"{Menu}/Confirm");
        if (wasPlaced)
            Select();
        else
            Tap("WoodenStoolCard");
        play.TapRecycle();
        Tap("RecycleDialog/Container/Panel/Answers/OriginCoin");
        play.Wait(seconds: 3);
        Assert.Equal(((left, 30), left), (Points, Counter));
    }

    [Fact]
    public void The_editor_counts_what_stands_in_the_park_but_sets_no_record()
    {
        play.Begin(GameState.Level7WithFriends);
        Tap("DecorPointsDialogButton");
        // Opening the ladder alone counts nothing; the park's total enters once the editor opens.
        Assert.Equal((0, 0), Points);
        play.Get<DecorPointsDialog>().Hide();
        play.Wait(seconds: .5);
        Tap("EditButton");
        Assert.InRange(play.Get<ParkDecor>().Total, 300, 5000);
        Assert.Equal((play.Get<ParkDecor>().Total, 0), Points);
    }

    [Fact]
    public void The_ladder_and_the_counter_agree_after_a_plot_was_paved_at_once()
    {
        play.Begin(GameState.TutorialsDone);
        play.Get<Tile>().Give(Enumerable.Repeat(Tile.Id.Stone, 170));
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        Tap("EditTileContextMenu/Container/FillYard");
        Tap("DecorPointsDialogButton");
        // Demands four equal numbers: the counter, the stored points, the record and the total of
        // what stands in the park.
        Assert.Equal(((Counter, Counter), Counter), (Points, play.Get<ParkDecor>().Total));
        Assert.StartsWith($"{Counter} ", ((Price)play.Find("PennyDecorPointsView")).Amount, StringComparison.Ordinal);
    }

    [Fact]
    public void The_ladder_has_its_boxes_and_pets_at_the_full_thousands()
    {
        var rungs = play.Application.Get<DecorLadder>().Rungs;
        Assert.Equal(52, rungs.Count);
        // The comparison also covers the order of the rungs.
        Assert.Equal([3000, 7000, 10_000, 14_000, 17_000], rungs.Where(rung => rung.Reward.Breed != null).Select(rung => rung.DecorPoints));
        Assert.Equal([4000, 11_000], rungs.Where(rung => rung.Reward.Type == Gift.RewardType.UniqueFurnitureBox).Select(rung => rung.DecorPoints));
    }

    [Fact]
    public void A_rung_at_the_record_pays_once_and_the_list_opens_on_it()
    {
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        var ladder = play.Application.Get<DecorLadder>();
        // With the first ten rungs claimed and the record at 3300, rung 3300 is the only one open,
        // as the badge of 0 after its claim shows.
        foreach (var rung in ladder.Rungs.Take(10))
            ladder.SetRewarded(rung);
        play.Application.Get<DecorPoints.TopRecordPersistence>().Value = 3300;
        play.OpenPark();
        Assert.NotEqual(0, ((IconButton)play.Find("DecorPointsDialogButton")).Badge);

        Tap("DecorPointsDialogButton");
        Assert.False(((Button)play.Find("Rung3700/Card/Content/Offer/Claim")).IsInteractable);
        var claim = play.PixelOf(play.Find("Rung3300/Card/Content/Offer/Claim").Get<HitArea>());
        play.TapAt(claim);
        play.TapAt(claim);
        // Two taps bring the 100 coins once: 1700 + 100.
        Assert.Equal((1800, 0), (play.Get<CoinPersistence>().Value, play.Get<CloverPersistence>().Value));
        Assert.Equal(0, ((IconButton)play.Find("DecorPointsDialogButton")).Badge);
    }

    [Fact]
    public void The_arrow_scrolls_on_and_a_claim_leads_to_the_next_one()
    {
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        play.Application.Get<DecorPoints.TopRecordPersistence>().Value = 3300;

        // A gift box would open over the dialog.
        var ladder = play.Application.Get<DecorLadder>();
        foreach (var rung in ladder.Rungs.Where(static rung => rung.DecorPoints % 1000 == 0))
            ladder.SetRewarded(rung);
        play.OpenPark();
        Tap("DecorPointsDialogButton");
        var scroller = ((ScrollList)play.Find("DecorPointsDialog/Container").GetBelow<Scroller>().Single().Object).Scroller!;
        // ToArray fixes the list now. Left as a query, it would run again after the claim and
        // already miss the first rung.
        var claimable = ladder.Rungs.Where(ladder.IsRewardable).ToArray();
        // Enter has to claim the first open rung and no other. The rest are then tapped in order,
        // without any scrolling by the test.
        play.Stage.Keyboard.Press(EditKey.Enter);
        play.Wait(seconds: 1);
        Assert.Equal(claimable[1..], ladder.Rungs.Where(ladder.IsRewardable));
        foreach (var rung in claimable[1..])
            Tap($"Rung{rung.DecorPoints}/Card/Content/Offer/Claim");

        var before = scroller.Offset;
        Tap("MoreBelow");
        Assert.InRange(scroller.Offset, before + 300, before + 1000);
    }

    [Fact]
    public void The_highest_rung_stays_in_sight_when_the_window_becomes_upright()
    {
        play.Stage.View.Resize(1280, 720);
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        foreach (var rung in play.Application.Get<DecorLadder>().Rungs)
            play.Application.Get<DecorLadder>().SetRewarded(rung);
        play.OpenPark();
        Tap("DecorPointsDialogButton");
        play.Stage.View.Resize(720, 1280);
        play.Wait(seconds: .5);
        var highest = (Element)play.Find("Rung17000");
        // The lower limit decides: the rung's bottom edge may not lie below that of its parent.
        // The upper limit is the rung's own top edge.
        Assert.InRange(highest.WorldArea.Bottom, ((Element)highest.Parent!).WorldArea.Bottom, highest.WorldArea.Top);
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// A tap needs a place in the window, so the camera converts the centre of the stool's sprite
    /// after a frame has been painted. The stool is found by name and must already stand in the
    /// park.
    /// </summary>
    private void Select()
    {
        play.Paint();
        play.TapAt(play.Get<MainCamera>().Camera.WorldToWindow(play.Find("WoodenStool").Get<FurnitureGameObject>().GetSpriteCenter()));
        play.Wait(seconds: .5);
    }

    private void Tap(string path)
    {
        play.Tap(path);
        play.Wait(seconds: .5);
    }
}
