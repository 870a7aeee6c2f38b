/*
 * Checks the ways into and out of the shop window: the shop button, the back key, the link from
 * the inventory and the two tutorials that restrict the player. The tests act on the stage through
 * Play and then read Shop.CurrentTab, Shop.IsShowing and the toasts. Waits follow the taps that
 * open or close something, because the windows take time to change.
 */
using Engine;
using Player;
using Vesk.Persistence;
using Vesk.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway.Tests;

public sealed class ShopWindowTests : ShopVisit
{
    private TutorialManager Tutorial => Get<TutorialManager>();

    [Fact]
    public void The_button_opens_today_while_time_runs_on_and_the_back_key_closes()
    {
        Enter(ShopTab.Id.Furniture);
        Assert.Equal(1, Play.Stage.Clocks.GameSpeed);
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .6);
        Assert.False(Shop.IsShowing);

        // The furniture tab was open last, yet the button must lead to Today.
        Play.Tap(nameof(ShopButton));
        Assert.Equal(ShopTab.Id.Today, Shop.CurrentTab!.Kind);
        Assert.Null(Play.Stage.Find("GreenMatRow"));
    }

    [Fact]
    public void The_inventory_leads_to_the_same_kind_of_goods_however_many_pages_it_has()
    {
        // Owning all tiles but one makes the inventory long and leaves the stone free to be added
        // later.
        Get<Tile>().Give(Enum.GetValues<Tile.Id>().Except([Tile.Id.Stone]));
        Play.OpenPark();
        Play.Tap("EditButton");
        Play.Wait(seconds: 1);
        Assert.False(Play.Find(nameof(ComboPackagePromotionButton)).Get<HudPiece>().IsShowing);
        Play.Tap("<word=Tiles>");
        Play.Wait(seconds: .5);
        Play.Tap("TileShopButton");
        Play.Wait(seconds: .75);

        var ribbon = (Element)Play.Find("ShopFurnitureTab").FindActive("Tile")!.FindActive(nameof(Ribbon))!;
        // Finding the ribbon is not enough, since it may exist outside the visible part. Its
        // middle must lie within the list's area, which shows that the page has scrolled to the
        // tiles.
        Assert.True(Shop.CurrentTab!.List.WorldArea.Contains(ribbon.WorldArea.Middle));
        Assert.NotEqual(0, ribbon.Rotation);

        // Added behind the open shop, so the inventory has to take in the new tile when the back
        // key returns to it.
        Get<Tile>().Create(Tile.Id.Stone);
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: 1);
        Assert.NotNull(Play.Stage.Find("StoneCard"));
    }

    [Fact]
    public void The_first_tutorial_keeps_the_player_at_the_furniture_until_the_mat_is_bought()
    {
        Play.OpenPark();
        Get<Preferences>().Remove("TutorialManagerWelcome");
        // Recording starts before the tutorial, so the closing checks cover its whole course,
        // including the tap on the fence slot.
        var events = Play.RecordEvents();
        Tutorial.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        Tutorial.Step(Step.ClickShopButton);
        Play.Wait(seconds: .5);
        Play.Tap(nameof(ShopButton));
        Play.Wait(seconds: .6);
        Assert.Equal(Step.BuyFurnitureBox, Tutorial.CurrentTutorial);
        Assert.Equal(ShopTab.Id.Furniture, Shop.CurrentTab!.Kind);

        // Leaving by another tab and leaving by the back key are both refused, with different
        // words.
        Play.Tap("TodayTitle");
        AssertToast(Word.BossFurnitureFirst);
        Play.Stage.Input.PressBack();
        AssertToast(Word.BossDontForgetFurniture);
        Play.Buy("FenceSlot0");
        Assert.Equal(8400, Get<CoinPersistence>().Value);

        Play.Buy("GreenMatRow");
        Play.Stage.Input.PressBack();
        Assert.False(Shop.IsShowing);
        // After the mat is bought, the back key closes the shop and completes this step. The sum
        // relies on the order of the enum's values.
        Assert.Equal(Step.ClickBackWorld + 1, Tutorial.CurrentTutorial);
        Assert.Contains(events, logged => logged.Name == "done_tutorial_buy_green_mat");
        Assert.DoesNotContain(events, logged => logged.Name == "purchase_furniture");
    }

    [Fact]
    public void The_christmas_tutorial_allows_only_the_returns_tab()
    {
        Play.OpenPark();
        Tutorial.StartTutorialSequence(TutorialManager.Sequence.SnowingCandy);
        Tutorial.Step(Step.ClickShopButtonForChristmas);
        Play.Tap(nameof(ShopButton));
        Play.Wait(seconds: .6);
        // Both ways out are tried before the check: the shop must still be showing, and on the
        // same tab.
        Play.Tap("FurnitureTitle");
        Play.Stage.Input.PressBack();
        Assert.Equal((true, ShopTab.Id.Returns), (Shop.IsShowing, Shop.CurrentTab!.Kind));
        AssertToast(Word.NotNow);
    }
}
