/*
 * Follows a catalogue entry through its three looks and checks what recycling a piece pays. The
 * catalogue test sets level and ownership directly and lets a helper reopen the entry and read its
 * marks, while the recycling test goes through the dialog and, for the higher payment, an
 * advertisement.
 */
using Engine;
using Player;
using SkiaSharp;

namespace Brambleway.Tests;

public sealed class CatalogAndRecyclingTests : IDisposable
{
    private readonly ScenePlayer play = new();

    public CatalogAndRecyclingTests() => play.Begin(GameState.Level7WithFriends);

    [Fact]
    public void An_entry_goes_from_locked_to_unknown_to_owned_with_a_dot()
    {
        Assert.Equal(["Lock"], MarksOnIronFence());
        play.Get<User.LevelPersistence>().Value = 11;
        Assert.Equal(["Question", "tint"], MarksOnIronFence());
        Assert.False(IsMenuDotLit());
        play.Get<Fence>().Create(Fence.Id.Iron);
        // Read before the helper opens the catalogue again, so the dot must come from gaining the
        // fence; reaching the unlock level did not light it.
        Assert.True(IsMenuDotLit());
        Assert.Equal(["Badge"], MarksOnIronFence());
        var items = Enum.GetValues<Furniture.Id>().Length + Enum.GetValues<Fence.Id>().Length + Enum.GetValues<Tile.Id>().Length;
        Assert.Equal(items, play.Find("Catalog").GetBelow<CatalogListElement>().Count());
        play.Tap("FenceIron");
        Assert.True(play.Get<EditableInfoPopUp>().IsShowing);

        bool IsMenuDotLit() => play.Find("DropDownMenu/Button").Get<BramblewayNotificationDot>().IsShowing;
    }

    [Theory]
    [InlineData("OriginCoin", false, 10)]
    [InlineData("MoreCoin", true, 15)]
    [InlineData("MoreCoin", false, 0)]
    public void Recycling_pays_what_the_button_says_and_an_aborted_advertisement_nothing(string answer, bool watches, int paid)
    {
        var coins = play.Get<RecycleCoinPersistence>();
        var furniture = play.Get<Furniture>();
        var before = coins.Value;
        play.PickUp("Bench1");
        play.TapRecycle();
        var button = $"RecycleDialog/Container/Panel/Answers/{answer}";
        Assert.Equal(answer == "MoreCoin" ? "15" : "10", ((Button)play.Find(button)).Words);
        play.Tap(button);
        if (watches)
            play.WatchAd();
        else if (answer == "MoreCoin")
            play.AbortAd();
        play.Wait(seconds: 1);
        // An aborted advertisement must neither pay nor delete the piece. The dialog closes in
        // either case, but the base editor is the current menu just after a payment.
        Assert.Equal((paid, paid > 0 ? 1 : 0), (coins.Value - before, furniture.Deleted.Count));
        Assert.False(play.Get<RecycleDialog>().IsShowing);
        Assert.Equal(paid > 0, play.Get<ContextMenus>().CurrentMenu is BaseEditor);
    }

    public void Dispose() => play.Dispose();

    private string[] MarksOnIronFence()
    {
        play.Get<Catalog>().Open(Fence.Id.Iron);
        play.Wait(seconds: 1);
        Assert.True(((Card)play.Find("FenceIron")).IsChosen);
        var card = play.Find("FenceIron");
        // Keeps the marks in this fixed order, so a test can compare whole arrays. The tint comes
        // last, when the photo is not drawn in plain white.
        var marks = ((string[])["Lock", "Question", "Badge"]).Where(mark => card.FindActive(mark) is Element);
        return [.. marks, .. ((Element)card.Find("Picture/Photo")).Tint == SKColors.White ? [] : (string[])["tint"]];
    }
}
