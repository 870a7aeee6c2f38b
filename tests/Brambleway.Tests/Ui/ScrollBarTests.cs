/*
 * Drives the scroll bars of real lists with simulated presses, drags and wheel turns. Open brings
 * up the window that holds a list, PixelAt turns a spot on that list into a window pixel, and
 * DragTo moves the held pointer there and lets the scene react. Results are read from the list's
 * scroller, whose offset runs from 0 at the beginning to End. Pixels depend on the window size and
 * the list's position, so a test resizes and opens first and computes them afterwards.
 */
using System.Numerics;
using Engine;
using Player;

namespace Brambleway.Tests;

/// <summary>Every list that shows a bar, with the mouse on it.</summary>
public sealed class ScrollBarTests : IDisposable
{
    /// <summary>Design units from the right edge: at that edge, which may be the window's, on the bar, and beside it.</summary>
    private const float AtEdge = 1;
    private const float OnBar = 12;
    private const float BesideBar = 28;

    private readonly ScenePlayer play = new();

    public ScrollBarTests() => play.Begin(GameState.Level7WithFriends);

    public void Dispose() => play.Dispose();

    [Theory]
    [InlineData("ShopFurnitureTab", 1600, 900)]
    [InlineData("ShopIceCreamTab", 1024, 768)]
    [InlineData("ShopReturnsTab", 1280, 720)]
    [InlineData("CostumeShopMainTab", 1280, 720)]
    [InlineData("Catalog", 1600, 900)]
    [InlineData("BoxItemListDialog", 1600, 900)]
    [InlineData("BoxItemListDialog", 960, 960)]
    [InlineData("AchievementsView", 1600, 900)]
    [InlineData("AchievementsView", 540, 960)]
    public void The_thumb_follows_the_pointer_and_a_press_beside_it_scrolls_a_page(string place, int width, int height)
    {
        play.Stage.View.Resize(width, height);
        Open(place);
        // Single fails the test if the place holds no scroller or more than one.
        var list = (ScrollList)play.Find(place).GetBelow<Scroller>().Single().Object;
        var scroller = list.Scroller!;
        // All three distances have to behave alike, so the area that takes the pointer is wider
        // than the bar and reaches the edge.
        foreach (var fromEdge in (float[])[AtEdge, OnBar, BesideBar])
        {
            // Local y grows upwards. The upper point lies 40 units below what is hidden at the
            // top, the lower one 40 units above the bottom edge.
            var (top, bottom) = (PixelAt(list, fromEdge, list.Area.Top - list.HiddenTop - 40), PixelAt(list, fromEdge, list.Area.Bottom + 40));
            play.Stage.Input.Press(top);
            DragTo(Vector2.Lerp(top, bottom, .1f));
            var tenth = scroller.Offset;
            Assert.True(tenth > 0);
            DragTo(Vector2.Lerp(top, bottom, .2f));
            // Offset must grow in proportion to the way of the pointer: if a tenth of the way
            // gives 50, two tenths give 100, give or take 1.
            Assert.Equal(tenth * 2, scroller.Offset, tolerance: 1);
            DragTo(bottom);
            Assert.Equal(scroller.End, scroller.Offset, tolerance: 1);
            // Without lifting the pointer, the way back must lead to the beginning again.
            DragTo(top);
            play.Stage.Input.Release();
            play.Wait(seconds: .5);
            Assert.Equal(0, scroller.Offset, tolerance: 1);

            play.TapAt(bottom);
            play.Wait(seconds: 1);
            // A page is between 60 % and 100 % of the list's height. A short list cannot go that
            // far: with height 500 and End 200 the lower limit is 200, not 300.
            Assert.InRange(scroller.Offset, MathF.Min(scroller.End, list.Height * .6f), list.Height);
            // Starts from the very end, so that the page back is measured as the distance from
            // End.
            scroller.GoTo(scroller.End, atOnce: true);
            play.TapAt(top);
            play.Wait(seconds: 1);
            Assert.InRange(scroller.End - scroller.Offset, MathF.Min(scroller.End, list.Height * .6f), list.Height);
            // The next distance from the edge expects to start at the beginning.
            scroller.GoTo(0, atOnce: true);
        }

        // A drag downwards in the middle of the list, already at its beginning, pulls the content
        // past it and makes the offset negative.
        play.Drag(PixelAt(list, list.Width / 2, 0), PixelAt(list, list.Width / 2, -list.Height / 4));
        Assert.True(scroller.Offset < 0, "The content still follows the finger.");
    }

    [Fact]
    public void A_thumb_is_released_with_its_window()
    {
        play.Stage.View.Resize(1600, 900);
        Open("Catalog");
        var list = (ScrollList)play.Find("Catalog").GetBelow<Scroller>().Single().Object;
        play.Stage.Input.Press(PixelAt(list, OnBar, list.Area.Top - 40));
        // Back closes the window while the thumb is still held; the release only comes when the
        // list is no longer active.
        play.Stage.Input.PressBack();
        play.Wait(seconds: 1);
        play.Stage.Input.Release();
        Assert.False(list.IsActive);
        Open("Catalog");
        // Once reopened, the list must scroll by wheel again, which shows that the earlier press
        // no longer holds it.
        play.Stage.Input.Wheel(PixelAt(list, list.Width / 2, 0), turns: -2);
        play.Wait(seconds: 1);
        Assert.True(list.Scroller!.Offset > 0);
    }

    [Fact]
    public void A_held_thumb_ignores_other_fingers_and_survives_that_the_window_becomes_large_enough_for_the_list()
    {
        play.Stage.View.Resize(1280, 720);
        Open("ShopBuffTab");
        var list = (ScrollList)play.Find("ShopBuffTab").GetBelow<Scroller>().Single().Object;
        play.Stage.Input.Press(PixelAt(list, OnBar, list.Area.Top - list.HiddenTop - 40));
        // The second finger presses and lifts at the far end of the bar. The first one must keep
        // the thumb and still drag it to End.
        play.Stage.Input.Press(PixelAt(list, OnBar, list.Area.Bottom + 40), id: 2);
        play.Stage.Input.Release(id: 2);
        DragTo(PixelAt(list, OnBar, list.Area.Bottom + 40));
        Assert.Equal(list.Scroller!.End, list.Scroller.Offset, tolerance: 1);
        play.Stage.View.Resize(1920, 1080);
        play.Wait(seconds: .5);
        // In the larger window everything fits, so End is 0 and the offset must follow, although
        // the thumb was never released.
        Assert.Equal((0, 0), (list.Scroller.End, list.Scroller.Offset));
    }

    private void Open(string place)
    {
        switch (place)
        {
            case "Catalog":
                play.Get<Catalog>().Open();
                break;
            case "CostumeShopMainTab":
                play.Get<CostumeShop>().Open();
                break;
            case "AchievementsView":
                play.Application.Get<LocalGameServices>().ShowAchievements();
                break;
            case "BoxItemListDialog":
                play.Get<BoxItemListDialog>().Show(play.Get<SpecialBox>(), "Gift box");
                break;
            default:
                // Cuts the tab's id out of its name, as in "ShopIceCreamTab" to "IceCream".
                // Enum.Parse throws if no such id exists, so a mistyped place fails here.
                play.OpenShop(Enum.Parse<ShopTab.Id>(place["Shop".Length..^"Tab".Length]));
                break;
        }
        play.Wait(seconds: 1);
    }

    private void DragTo(Vector2 pixel)
    {
        play.Stage.Input.Move(pixel);
        // The moved pointer needs steps to take effect; callers read the offset right afterwards.
        play.Step(2);
    }

    /// <summary>
    /// Goes from the list's own units through world space and the camera of its canvas to window
    /// pixels. The result is only good for the present layout, and the list must be below a canvas
    /// with a camera.
    /// </summary>
    private static Vector2 PixelAt(ScrollList list, float fromRight, float y) =>
        list.GetAbove<Canvas>()!.Camera!.WorldToWindow(Vector2.Transform(new(list.Area.Right - fromRight, y), list.ToWorld));
}
