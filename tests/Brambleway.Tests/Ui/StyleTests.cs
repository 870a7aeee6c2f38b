/*
 * Checks the common parts of the interface: windows, dimmer, tabs, purse, long lists, painted
 * drawings and the colours of words. Most tests show elements on the stage of a ScenePlayer and
 * tap them by name; their callbacks write to the list events, which is compared at the end. One
 * test puts its own function in place of the sprite cache's Paint to hold a picture back, and
 * another counts the bytes allocated per frame. The contrast test needs no scene and only
 * calculates with the colours of the theme.
 */
using Art;
using Engine;
using Player;
using SkiaSharp;

namespace Brambleway.Tests;

public sealed class StyleTests : IDisposable
{
    private readonly ScenePlayer play = new();
    private readonly List<string> events = [];

    [Fact]
    public void Nothing_behind_a_window_can_be_touched()
    {
        play.Show(new RoundButton("Map", Icons.Map, Theme.Go) { Clicked = () => events.Add("map") });
        // Proves that the button works while nothing covers it; otherwise the refusals below would
        // mean little.
        play.Tap("Map");
        var window = play.Show(Windows.Screen("Shop", Tone.Coral, () => events.Add("closed"), []));
        Assert.Throws<CoveredException>(() => play.Tap("Map"));
        play.Tap("Close");
        // The callback of the close button only notes the tap, so the test has to remove the
        // window itself before it tries the dialog.
        play.Stage.Close(window.Scene!);

        play.Show(new Dimmer(), Windows.Dialog("Buy", "A bigger park?", Theme.Love, () => { }, guest: null));
        Assert.Throws<CoveredException>(() => play.Tap("Map"));
        Assert.Equal(["map", "closed"], events);
    }

    /// <summary>Windows are closed for so long that their pictures are freed. Text alone would float over the park when they open again.</summary>
    [Fact]
    public void Content_waits_for_its_background_also_when_that_has_to_be_painted_again()
    {
        // A gate before the painting of the card, open at first. The semaphore counts the
        // paintings of other pictures, here the word.
        using var mayPaint = new ManualResetEventSlim(true);
        using var words = new SemaphoreSlim(0);
        var spriteCache = play.Stage.SpriteCache;
        var paint = spriteCache.Paint;
        // With no bytes allowed, the cache frees pictures that have been out of use for long
        // enough.
        spriteCache.MostBytes = 0;
        // The gate blocks whoever paints. That must not be the thread of the test, which goes on
        // stepping while the card is held back.
        spriteCache.Paint = (name, scale, draw) =>
        {
            if (name.StartsWith("Card", StringComparison.Ordinal))
                mayPaint.Wait();
            else
                words.Release();
            return paint(name, scale, draw);
        };
        var card = new Drawing("Card", 500, 500, static (pen, _) => pen.Canvas.Clear(SKColors.Green));
        card.Add(new Drawing("Word", static (pen, _) => pen.Canvas.Clear(SKColors.Red)));
        play.Show(card);
        play.Step();
        play.Paint();
        Assert.Equal(SKColors.Red, Middle());
        // Uses up the signal of the first painting, so that the wait further down needs a new one.
        words.Wait();
        card.Active = false;
        play.Step(700);

        mayPaint.Reset();
        card.Active = true;
        play.Step(3);
        // The colour is of no interest here. Taking the photograph draws the stage, and that
        // requests the freed pictures again.
        Middle();
        Assert.True(words.Wait(TimeSpan.FromSeconds(10)));
        // Goes on until the held card is the only picture left to paint. The word is then ready
        // and could be drawn, which makes its absence from the middle meaningful.
        while (spriteCache.Pending > 1)
            play.Step();
        Assert.NotEqual(SKColors.Red, Middle());
        mayPaint.Set();
        play.Paint();
        Assert.Equal(SKColors.Red, Middle());

        SKColor Middle()
        {
            using var picture = SKBitmap.FromImage(play.Stage.Photograph());
            return picture.GetPixel(picture.Width / 2, picture.Height / 2);
        }
    }

    [Fact]
    public void Tabs_report_the_taps_of_the_player_and_leave_the_choice_to_their_owner()
    {
        var tabs = new Tabs("Tabs", ("Chairs", Icons.Chair), ("Tiles", Icons.Tile)) { Requested = tab => events.Add($"{tab}") };
        play.Show(tabs);
        // The owner has chosen tab 1. A tap on tab 0 is reported as "0" but must not move the
        // choice.
        tabs.Chosen = 1;
        play.Tap("Chairs");
        Assert.Equal(["0"], events);
        Assert.Equal(1, tabs.Chosen);
    }

    [Fact]
    public void A_purse_counts_to_its_new_amount()
    {
        var purse = new Purse("Coins", Currency.Coin, 900);
        play.Show(purse);
        purse.CountTo(2_000);
        // A tenth of a second is too short for the count to arrive, which shows that the amount
        // does not jump.
        play.Wait(.1);
        Assert.NotEqual("2000", ((Label)play.Find("Coins/Amount")).Text);
        play.Wait(1);
        Assert.Equal("2000", ((Label)play.Find("Coins/Amount")).Text);
    }

    /// <summary>A long list draws only its visible rows, and an idle window allocates nothing.</summary>
    [Fact]
    public void A_window_draws_only_what_is_visible()
    {
        var rows = Enumerable.Range(0, 240).Select(i => new Row($"Row {i}")).ToArray();
        play.Show(Windows.Screen("Shop", Tone.Coral, () => { }, [], new ScrollList { Children = rows }));
        play.Step();
        play.Photograph().Dispose();
        // The 240 rows of 120 units are many times higher than the window. A count from 5 to 20
        // allows for different spacing but not for drawing the whole list, and the lower bound
        // catches an empty one.
        Assert.InRange(rows.Count(row => row.Draws > 0), 5, 20);

        using var surface = SKSurface.Create(new SKImageInfo(540, 960));
        // Ten frames go first, so that what is created once and then kept does not enter the
        // measurement.
        for (var i = 0; i < 10; i++)
            play.Stage.Frame(surface.Canvas);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
            play.Stage.Frame(surface.Canvas);
        // An average of up to 200 bytes per frame is tolerated. The counter covers this thread
        // only, so work on others is not included.
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / 10, 0, 200);
    }

    /// <summary>Plain words, each on the palest or darkest ground on which a screen puts them.</summary>
    [Fact]
    public void Words_without_a_rim_can_be_read_on_their_ground()
    {
        (string Pair, SKColor Words, SKColor Ground)[] pairs =
        [
            ("a hint on a page", Theme.Hint, Theme.Page),
            ("a hint in a hollow", Theme.Hint, Theme.Hollow),
            ("a hint on a disabled button", Theme.Hint, Theme.Off),
            ("a gain in a hollow", Theme.Gain, Theme.Hollow),
            ("a price that is too high", Theme.HighPrice, Theme.Unaffordable),
            ("a level that is too low", Theme.Hint, Theme.LevelChip),
            ("a refused price", Theme.NewsPlate, Theme.Unaffordable),
            ("the name of a unique thing", Theme.Text, Theme.Unique.Mix(Theme.Paper, .4f)),
            ("a level", Theme.Paper, Theme.LovePlate),
            ("a discount", Theme.Paper, Theme.NewsPlate),
        ];
        // A ratio of 4.5 is the least allowed. Each pair below it is listed with its ratio, so one
        // run shows them all.
        Assert.Empty(pairs.Select(pair => $"{pair.Pair}: {Contrast(pair.Words, pair.Ground):F1}").Where((_, i) =>
            Contrast(pairs[i].Words, pairs[i].Ground) < 4.5));
    }

    public void Dispose() => play.Dispose();

    private static double Contrast(SKColor one, SKColor other)
    {
        // The order of the colours does not matter, as the lighter is always divided by the
        // darker. Black and white give 1.05 / .05 = 21, equal colours give 1.
        var (first, second) = (Luminance(one) + .05, Luminance(other) + .05);
        return Math.Max(first, second) / Math.Min(first, second);
    }

    /// <summary>As defined by the Web Content Accessibility Guidelines.</summary>
    private static double Luminance(SKColor color)
    {
        // The three weights add up to 1, so white has a luminance of 1 and black 0.
        return .2126 * Linear(color.Red) + .7152 * Linear(color.Green) + .0722 * Linear(color.Blue);

        // Turns a channel into linear light. The two branches nearly meet at their border: 10
        // gives about .0030 and 11 about .0033.
        static double Linear(byte channel) =>
            channel <= 10 ? channel / 255.0 / 12.92 : Math.Pow((channel / 255.0 + .055) / 1.055, 2.4);
    }

    /// <summary>
    /// A shop row that counts how often it is drawn, which tells the test which rows the list has
    /// left out.
    /// </summary>
    private sealed class Row : Layers
    {
        public Row(string name)
            : base(name)
        {
            Height = 120;
            Add(new Card { Children = [new Label("Name", name), new Button("Buy", "480", Theme.Pay, Currency.Coin)] });
        }

        public int Draws { get; private set; }

        protected override void Draw(Painter painter) => Draws++;
    }
}
