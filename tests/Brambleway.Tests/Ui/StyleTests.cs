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
        play.Tap("Map");
        var window = play.Show(Windows.Screen("Shop", Tone.Coral, () => events.Add("closed"), []));
        Assert.Throws<CoveredException>(() => play.Tap("Map"));
        play.Tap("Close");
        play.Stage.Close(window.Scene!);

        play.Show(new Dimmer(), Windows.Dialog("Buy", "A bigger park?", Theme.Love, () => { }, guest: null));
        Assert.Throws<CoveredException>(() => play.Tap("Map"));
        Assert.Equal(["map", "closed"], events);
    }

    [Fact]
    public void Tabs_report_the_taps_of_the_player_and_leave_the_choice_to_their_owner()
    {
        var tabs = new Tabs("Tabs", ("Chairs", Icons.Chair), ("Tiles", Icons.Tile)) { Requested = tab => events.Add($"{tab}") };
        play.Show(tabs);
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
        play.Wait(.1);
        Assert.NotEqual("2,000", ((Label)play.Find("Coins/Amount")).Text);
        play.Wait(1);
        Assert.Equal("2,000", ((Label)play.Find("Coins/Amount")).Text);
    }

    /// <summary>A long list draws only its visible rows, and an idle window allocates nothing.</summary>
    [Fact]
    public void A_window_draws_only_what_is_visible()
    {
        var rows = Enumerable.Range(0, 240).Select(i => new Row($"Row {i}")).ToArray();
        play.Show(Windows.Screen("Shop", Tone.Coral, () => { }, [], new ScrollList { Children = rows }));
        play.Step();
        play.Photograph().Dispose();
        Assert.InRange(rows.Count(row => row.Draws > 0), 5, 20);

        using var surface = SKSurface.Create(new SKImageInfo(540, 960));
        for (var i = 0; i < 10; i++)
            play.Stage.Frame(surface.Canvas);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
            play.Stage.Frame(surface.Canvas);
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / 10, 0, 200);
    }

    public void Dispose() => play.Dispose();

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
