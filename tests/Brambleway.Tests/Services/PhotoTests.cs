/*
 * Checks photo mode from the menu button to the picture file on disk. The constructor begins a
 * park with friends, and Open enters photo mode through the drop-down menu as a player would.
 * Photo mode opens on the square with a logo, and SwitchModeButton steps from there through four
 * modes, so two taps reach the whole window with a logo. Pictures are judged by reading the files
 * in Folder, the print and the interface by looking up their elements in the scene.
 */
using System.Numerics;
using Engine;
using Player;
using SkiaSharp;
using Vesk.Engage;
using Vesk.Event;
using Vesk.Tutorial;

namespace Brambleway.Tests;

public sealed class PhotoTests : IDisposable
{
    private readonly ScenePlayer play = new(width: 360, height: 640);

    public PhotoTests() => play.Begin(GameState.Level7WithFriends);

    private ScreenCapture Camera => play.Get<ScreenCapture>();

    private string Folder => play.Get<Screenshots>().Folder;

    /// <summary>
    /// The folder need not exist before the first photo, so a missing one counts as empty.
    /// </summary>
    private string[] Photos => Directory.Exists(Folder) ? Directory.GetFiles(Folder) : [];

    public void Dispose() => play.Dispose();

    /// <summary>A small window's photo is enlarged to a width of 1600 pixels. The logo comes with a border of paper.</summary>
    [Theory]
    [InlineData(360, 640, 0, 112, 360, 360)]
    [InlineData(1000, 600, 230, 30, 540, 540)]
    [InlineData(600, 640, 142, 130, 315, 315)]
    public void A_photo_in_each_frame_is_what_was_framed_without_the_buttons(int width, int height, int left, int top, int framedWidth, int framedHeight)
    {
        // The square depends on the window. In 1000 by 600 it is 540 wide, which is nine tenths of
        // the height, and stands at (1000 - 540) / 2 = 230 from the left and 30 from the top.
        var (framed, full) = (SKRectI.Create(left, top, framedWidth, framedHeight), SKRectI.Create(width, height));
        play.Stage.View.Resize(width, height);
        Open();
        // The pairs stand in the order in which SwitchModeButton goes through the modes. The tap
        // that ends the fourth round leads back to the first mode, which is checked after the
        // loop.
        foreach (var (part, hasLogo) in new[] { (framed, true), (framed, false), (full, true), (full, false) })
        {
            Assert.Equal(part, Camera.Crop);
            play.Paint();
            var before = Photos;
            Camera.CaptureAndShare();
            // Only the file that was not there before the capture is read. Single also fails when
            // a capture writes no file or two.
            using var photo = SKBitmap.Decode(Assert.Single(Photos.Except(before)));
            // The reference shows the world layer alone, at the same scale as the saved photo. For
            // a part 360 wide the scale is 1600 / 360, about 4.44, so a window 640 high gives
            // about 2844 rows.
            using var plain = play.Stage.Photograph(part, Layer.World, 1600f / part.Width);
            using var expected = SKBitmap.FromImage(plain);

            Assert.Equal((1600, expected.Height), (photo.Width, photo.Height));
            var (pixels, bare) = (photo.Pixels, expected.Pixels);
            // Pixels that differ from the bare world can only come from the logo and its border,
            // so without a logo the list must be empty. A button caught in the picture would show
            // up here as well.
            var marked = Enumerable.Range(0, pixels.Length).Where(i => pixels[i] != bare[i]).ToArray();
            Assert.Equal(hasLogo, marked.Length > 0);
            // The middle of the photo must stay unmarked. In a square of 1600 that is x from 80 to
            // 1520 and y from 160 to 1280. Pixels are stored row by row, so i % Width is the
            // column and i / Width the row.
            var park = SKRectI.Create(photo.Width / 20, photo.Height / 10, photo.Width * 9 / 10, photo.Height * 7 / 10);
            Assert.DoesNotContain(marked, i => park.Contains(i % photo.Width, i / photo.Width));
            play.Tap("SwitchModeButton");
        }

        Assert.Equal(ScreenCapture.ModeType.SquareLogo, Camera.Mode);
        Assert.StartsWith(play.DataFolder, Folder, StringComparison.Ordinal);
        Assert.Equal(Path.Combine(Path.GetFileName(play.DataFolder), "Photos"), ((Label)play.Find("PhotoPrint").FindActive("Folder")!).Text);
        Assert.True(play.HasAchieved(Achievement.Id.Photo));
    }

    /// <summary>What lies below them is taken, too.</summary>
    [Fact]
    public void Buttons_that_lie_on_a_wide_picture_let_it_shine_through_while_the_mouse_is_elsewhere()
    {
        play.Stage.View.Resize(1600, 900);
        Open();
        // In the square mode the buttons stay opaque although the mouse is away from them. They
        // turn translucent only after the two taps, when the picture fills the window beneath
        // them.
        Assert.Equal(1, OpacityWithMouseAt(new(600, 400)));
        play.Tap("SwitchModeButton");
        play.Tap("SwitchModeButton");
        Assert.Equal(1, OpacityWithMouseAt(new(1526, 450)));
        Assert.InRange(OpacityWithMouseAt(new(600, 400)), .1f, .5f);

        float OpacityWithMouseAt(Vector2 pixel)
        {
            play.Stage.Input.Move(pixel);
            // The opacity is read after half a second, so that a gradual change has time to end.
            play.Wait(seconds: .5);
            return ((Element)play.Find("ScreenCapture/Container/Buttons")).Opacity;
        }
    }

    [Fact]
    public void The_title_leaves_with_the_first_photo_and_returns_at_the_next_opening()
    {
        Open();
        Assert.Equal(1, Title().Opacity);
        play.Tap("ShutterButton");
        play.Wait(seconds: .5);
        Assert.Equal(0, Title().Opacity);

        play.Tap("HideButton");
        play.Wait(seconds: .5);
        Open();
        Assert.Equal(1, Title().Opacity);

        // The ribbon is looked up at each call, because photo mode is closed and opened again
        // between the checks.
        Element Title() => (Element)play.Find("TopPanel/Decorations/Ribbon");
    }

    [Fact]
    public void The_print_fits_into_a_window_that_has_become_narrower()
    {
        play.Stage.View.Resize(1600, 900);
        Open();
        play.Tap("SwitchModeButton");
        play.Tap("SwitchModeButton");
        Camera.CaptureAndShare();
        play.Wait(seconds: .5);
        // The print was laid out for a width of 1600. It stays open while the window shrinks, so
        // its size has to follow the window and not just the moment of opening.
        play.Stage.View.Resize(400, 800);
        play.Paint();
        var (print, card) = ((Element)play.Find("PhotoPrint"), (Element)play.Find("PhotoPrint/Card"));
        // Width alone ignores the scaling of the card, so the product is compared. The lower bound
        // rules out a card that fits only because it became tiny.
        Assert.InRange(card.Width * card.Scale.X, print.Width / 2, print.Width);
    }

    [Theory]
    [InlineData(700, 1150)]
    [InlineData(800, 1000)]
    [InlineData(900, 960)]
    [InlineData(1440, 900)]
    public void The_panels_cover_neither_the_print_nor_its_note(int width, int height)
    {
        play.Stage.View.Resize(width, height);
        Open();
        Camera.CaptureAndShare();
        play.Wait(seconds: .5);
        // The shade's area stands for the room that the panels leave free. A part lies wholly
        // inside when cutting it to that room changes nothing.
        var room = ((Element)play.Find("PhotoPrint/Shade")).WorldArea;
        foreach (var part in new[] { "PhotoPrint/Card", "PhotoPrint/Card/Note" })
        {
            var area = ((Element)play.Find(part)).WorldArea;
            Assert.Equal(area, area.Intersect(room));
        }
    }

    [Fact]
    public void The_print_has_the_shape_of_the_photo_after_one_of_another_shape()
    {
        Open();
        // Two taps choose the whole window, so the photo takes the window's shape. In the square
        // mode each ratio would be 1 and the test would show nothing.
        play.Tap("SwitchModeButton");
        play.Tap("SwitchModeButton");
        // The shape goes from tall to wide and back, about 0.56, 1.78 and 0.56, so a thumbnail
        // that kept the shape of the photo before it fails in the second round.
        foreach (var (width, height) in new[] { (360, 640), (1600, 900), (360, 640) })
        {
            play.Stage.View.Resize(width, height);
            Camera.CaptureAndShare();
            play.Wait(seconds: .5);
            var photo = (Element)play.Find("PhotoPrint/Card/Thumbnail");
            Assert.Equal((float)width / height, photo.Width / photo.Height, precision: 2);
        }
    }

    [Fact]
    public void The_interface_leaves_and_returns_and_nothing_is_selected_meanwhile()
    {
        // The stand's place and the visible pieces are noted before photo mode hides the
        // interface. Pieces that were hidden already are left out, since they are not expected to
        // return.
        var stand = play.Get<MainCamera>().Camera.WorldToWindow(play.Get<IceCreamStand>().GetSpriteCenter());
        var shown = play.Find("Hud").GetBelow<HudPiece>().Where(piece => piece.IsShowing).ToArray();
        var bar = play.Find("CommonStatusBar").Get<CommonStatusBar>();
        Open();
        play.Tap("SwitchModeButton");
        play.Tap("SwitchModeButton");
        play.Paint();
        play.TapAt(stand);
        play.Wait(seconds: .5);
        Assert.Empty(play.Get<SelectSubject>().Selected);
        Assert.DoesNotContain(shown, piece => piece.IsShowing);
        Assert.False(bar.IsShowing);
        Assert.Equal("EmptyContextMenu", play.Get<ContextMenus>().CurrentMenu!.Object.Name);

        play.Stage.Input.PressBack();
        play.Wait(seconds: .5);
        Assert.All(shown, piece => Assert.True(piece.IsShowing, piece.Object.Name));
        Assert.True(bar.IsShowing);
        Assert.Equal("DefaultContextMenu", play.Get<ContextMenus>().CurrentMenu!.Object.Name);
        // The same tap selects the stand now, which proves that the earlier one missed because of
        // photo mode and not because of its place.
        play.TapAt(stand);
        play.Wait(seconds: .5);
        Assert.NotEmpty(play.Get<SelectSubject>().Selected);

        Open();
        Assert.Equal(ScreenCapture.ModeType.SquareLogo, Camera.Mode);
        // Entering photo mode also drops a selection that was made before.
        Assert.Empty(play.Get<SelectSubject>().Selected);
    }

    [Fact]
    public void A_folder_that_cannot_be_written_gives_a_toast()
    {
        // A file under the folder's name keeps the directory from being created, so saving fails
        // on any system.
        File.WriteAllText(Folder, "a file in the folder's place");
        Open();
        play.Tap("ShutterButton");

        Assert.Equal("<word=PhotoSaveFail>", ((Label)play.Find("Messages").FindActive("Toast")!.FindActive("MessageText")!).Text);
        Assert.Null(play.Stage.Find("PhotoPrint"));
    }

    [Fact]
    public void The_camera_button_does_nothing_during_a_tutorial()
    {
        // The menu is opened before the tutorial starts, so the tap on the capture button is the
        // only step that the tutorial can stop. Open would do both taps without a tutorial between
        // them.
        play.Tap("DropDownMenu/Button");
        play.Wait(seconds: .6);
        play.Get<TutorialManager>().StartTutorialSequence(TutorialManager.Sequence.Furball);
        play.Tap("DropDownMenu/CaptureButton");

        Assert.False(Camera.IsShowing);
    }

    /// <summary>
    /// The menu has to be open before its capture button can be tapped. Each wait lets the movement
    /// end, so that the next tap meets its target.
    /// </summary>
    private void Open()
    {
        play.Tap("DropDownMenu/Button");
        play.Wait(seconds: .6);
        play.Tap("CaptureButton");
        play.Wait(seconds: .6);
    }
}
