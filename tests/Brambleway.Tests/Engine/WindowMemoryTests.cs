/*
 * Plays several sessions of a window against one file: a WindowMemory follows the window frame by
 * frame and saves, and a new one on the same file recalls the place for the screens of that
 * moment. Other tests write the file by hand, with places off the screen or damaged text, and
 * check what Recall makes of it. Each test has its own temporary folder, deleted at the end.
 */
using System.Drawing;
using Desktop;
using Player;

namespace Brambleway.Tests;

public sealed class WindowMemoryTests : IDisposable
{
    private static readonly Rectangle Laptop = new(0, 0, 1366, 728);
    /// <summary>
    /// Adjoins the laptop on the right, so a window at x = 1500 lies on this screen alone.
    /// </summary>
    private static readonly Rectangle Monitor = new(1366, 0, 2560, 1400);

    private readonly string folder = Directory.CreateTempSubdirectory("brambleway").FullName;

    /// <summary>
    /// Hides System.IO.File inside this class, which is why calls to that are written in full.
    /// </summary>
    private string File => Path.Combine(folder, "window.json");

    [Fact]
    public void The_window_opens_where_it_was_and_a_maximised_one_returns_to_its_former_size()
    {
        var first = new WindowMemory(File);
        var place = new WindowPlace(1500, 100, 1280, 800, IsMaximized: false);
        Assert.Null(first.Recall([Laptop, Monitor]));
        Follow(first, place, frames: 60);
        first.Save();
        var second = new WindowMemory(File);
        Assert.Equal(place, second.Recall([Laptop, Monitor]));

        // As X11 reports it: the new size comes first.
        Follow(second, new(1366, 0, 2560, 1400, IsMaximized: false), frames: 2);
        // The large size was seen for 2 frames before the window counted as maximised. It must not
        // replace 1280 x 800 as the size to return to.
        Follow(second, new(1366, 0, 2560, 1400, IsMaximized: true), frames: 60);
        second.Save();
        Assert.Equal(place with { IsMaximized = true }, new WindowMemory(File).Recall([Laptop, Monitor]));
    }

    [Fact]
    public void Full_screen_is_remembered_with_the_place_to_which_it_returns()
    {
        var place = new WindowPlace(200, 100, 960, 600, IsMaximized: false);
        var first = new WindowMemory(File);
        Follow(first, place, frames: 60);
        first.IsFullScreen = true;
        first.Save();

        // The second session is in full screen from its first frame to its last.
        var second = new WindowMemory(File);
        Assert.Equal(place with { IsFullScreen = true }, second.Recall([Laptop]));
        second.IsFullScreen = true;
        // Follow was never called in this session, so Save has to keep the place that Recall read.
        second.Save();

        var third = new WindowMemory(File);
        Assert.Equal(place with { IsFullScreen = true }, third.Recall([Laptop]));
        Follow(third, place, frames: 60);
        third.Save();
        // The third session was not in full screen, so its save clears the mark.
        Assert.Equal(place, new WindowMemory(File).Recall([Laptop]));
    }

    /// <summary>
    /// The cases are a place on a screen that is gone, sizes too large or too small, numbers whose
    /// sums overflow an int, negative sizes, a window larger than the screen, and a file without
    /// values. Recall has to return a place for each of them, not null.
    /// </summary>
    [Theory]
    [InlineData("""{"X":1500,"Y":100,"Width":1280,"Height":800}""")]
    [InlineData("""{"X":-9000,"Y":-9000,"Width":90000,"Height":3}""")]
    [InlineData("""{"X":2147483647,"Y":-2147483648,"Width":2147483647,"Height":2147483647}""")]
    [InlineData("""{"X":100,"Y":0,"Width":-5,"Height":0}""")]
    [InlineData("""{"X":-100,"Y":-100,"Width":5000,"Height":5000}""")]
    [InlineData("""{}""")]
    public void A_place_that_is_on_no_screen_any_more_is_moved_to_one(string saved)
    {
        System.IO.File.WriteAllText(File, saved);
        var place = new WindowMemory(File).Recall([Laptop])!;
        var window = new Rectangle(place.X, place.Y, place.Width, place.Height);
        Assert.True(Laptop.Contains(window) && window.Height >= WindowPlace.Least.Height, $"{window}");
    }

    [Fact]
    public void On_a_screen_lower_than_the_smallest_window_the_title_bar_stays_in_reach()
    {
        var screen = new Rectangle(0, 0, 1024, 570);
        System.IO.File.WriteAllText(File, """{"X":100,"Y":200,"Width":1280,"Height":800}""");
        var place = new WindowMemory(File).Recall([screen])!;
        // The least height holds even where the screen is lower, so the bottom may hang over; the
        // top edge must stay near the top of the screen.
        Assert.Equal((0, WindowPlace.Least.Height), (place.X, place.Height));
        Assert.InRange(place.Y, 0, 60);
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("""{"X":"left"}""")]
    [InlineData("""{"X":99999999999}""")]
    public void A_damaged_file_is_like_none(string saved)
    {
        // The text null is valid JSON and is read without an error, while the other cases have to
        // report one.
        using var errors = saved == "null" ? null : new ExpectedErrors("SafeFile : ");
        System.IO.File.WriteAllText(File, saved);
        Assert.Null(new WindowMemory(File).Recall([Laptop]));
    }

    /// <summary>
    /// On the first screen 972 is nine tenths of the height and 1555 is 1.6 times that. On the
    /// upright one the width is the limit, so the height follows from it. A height other than 0 is
    /// taken as given: 600 makes 960.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, 0, 1555, 972)]
    [InlineData(1080, 1920, 0, 971, 607)]
    [InlineData(1920, 1080, 600, 960, 600)]
    public void The_first_window_is_in_landscape_and_fits(int screenWidth, int screenHeight, int height, int expectedWidth, int expectedHeight)
    {
        var place = WindowPlace.In(new(0, 0, screenWidth, screenHeight), height);
        Assert.Equal((expectedWidth, expectedHeight), (place.Width, place.Height));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// Reports the same place once a frame, like a window that rests there; the number of frames
    /// decides whether it counts as settled.
    /// </summary>
    private static void Follow(WindowMemory memory, WindowPlace place, int frames)
    {
        for (var i = 0; i < frames; i++)
            memory.Follow(place);
    }
}
