using Brambleway;
using Engine;
using Player;
using R3;

/// <summary>
/// Has the random player play one game for each seed, in turn from a new, a middle and a late park.
/// Without restarts it plays late parks only, and watches for growth.
/// </summary>
internal sealed class RandomGames(TimeSpan length, bool restarts, bool traces)
{
    private const int Parts = 8;

    private static readonly GameState?[] Starts = [null, GameState.Level7WithFriends, GameState.OwnsEverything];

    private readonly Dictionary<string, int> touches = [];

    /// <summary>The number of games that ended in a fault.</summary>
    public int Play(int firstSeed, TimeSpan total)
    {
        ObservableTracker.EnableTracking = !restarts;
        var seeds = Enumerable.Range(firstSeed, (int)Math.Ceiling(total / length)).ToArray();
        var clean = seeds.Select(Play).OfType<TimeSpan>().ToArray();
        File.WriteAllLines($"artifacts/random/touched-{firstSeed}.txt", touches.Select(kind => $"{kind.Key} {kind.Value}").Order());
        Console.Out.WriteLine($"{clean.Length} of {seeds.Length} games without a fault, {clean.Sum(game => game.TotalHours):0.0} hours; "
            + $"{touches.Count} kinds of things touched.");
        return seeds.Length - clean.Length;
    }

    /// <summary>Null after a fault; its folder then keeps the game and a picture.</summary>
    private TimeSpan? Play(int seed)
    {
        var folder = Path.GetFullPath($"artifacts/random/{seed}");
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);
        var start = restarts ? Starts[seed % Starts.Length] : GameState.OwnsEverything;
        using var player = new RandomPlayer(seed, start, folder)
        {
            Sitting = restarts ? TimeSpan.FromMinutes(6) : null,
            Trace = traces ? Console.Out.WriteLine : null,
        };
        var name = $"Seed {seed} ({start?.ToString() ?? "new"})";
        try
        {
            if (restarts)
                player.PlayUntil(length);
            else
                WatchGrowth(player);
            Console.Out.WriteLine($"{name}: {player.Played:h\\:mm\\:ss}, {player.Restarts} restarts, no fault");
            return player.Played;
        }
        catch (Exception fault)
        {
            Console.Out.WriteLine($"{name}: FAULT at {player.Played:h\\:mm\\:ss}\n  {string.Join("\n  ", player.LastDeeds)}\n{fault}");
            player.Play.Stage.View.Resize(540, 960);
            using var errors = new ExpectedErrors("") { AreOptional = true };
            player.Play.Step();
            player.Play.Photograph(Path.Combine(folder, "fault.png"));
            return null;
        }
        finally
        {
            foreach (var (kind, count) in player.Touches)
                touches[kind] = touches.GetValueOrDefault(kind) + count;
        }
    }

    /// <summary>Every yard and piece that is bought adds objects, which would hide a leak.</summary>
    private static void PlayWithoutMoney(RandomPlayer player)
    {
        player.PlayUntil(player.Played);
        foreach (var purse in Belongings.Purses(player.Play.Application))
            purse.Value = 0;
    }

    /// <summary>Lists build their rows when they are first scrolled into view, which would look like growth.</summary>
    private static void SeeEverything(ScenePlayer play)
    {
        var shop = play.Get<Shop>();
        var costumes = play.Get<CostumeShop>();
        var album = play.Get<Album>();
        foreach (var tab in Enum.GetValues<ShopTab.Id>())
            SeeAll(play, shop, () => shop.Open(tab));
        shop.Close();
        foreach (var tab in Enum.GetValues<Album.Tab>())
            SeeAll(play, album, () => album.Open(tab));
        album.Close();
        SeeAll(play, costumes, costumes.Open);
        costumes.Close();
        SeeAll(play, play.Get<Catalog>(), () => play.Get<Catalog>().Open());
        play.Get<Catalog>().Close();
        play.Wait(seconds: 1);
    }

    private static void SeeAll(ScenePlayer play, Component window, Action open)
    {
        open();
        play.Wait(seconds: .6);
        foreach (var scroller in window.Object.GetBelow<Scroller>())
        {
            for (; scroller.Offset < scroller.End; play.Step(2))
                scroller.GoTo(scroller.Offset + 300, atOnce: true);
        }
    }

    /// <summary>Judges the second half: in the first, pools fill and windows are built on first use.</summary>
    private void WatchGrowth(RandomPlayer player)
    {
        PlayWithoutMoney(player);
        SeeEverything(player.Play);
        var counts = new List<Census>();
        for (var part = 1; part <= Parts; part++)
        {
            while (player.Played < length * part / Parts)
                PlayWithoutMoney(player);
            ObservableTracker.EnableStackTrace = traces;
            counts.Add(Census.Take(player.Play.Stage));
            Console.Out.WriteLine(counts is [.., var before, var now] ? now.DescribeGrowthSince(before) : $"{counts[0]}");
        }
        if (counts[^1].GrowsTooFast(counts[Parts / 2 - 1], length / 2))
            throw new InvalidOperationException($"Growth: {counts[^1].DescribeGrowthSince(counts[Parts / 2 - 1])}");
    }
}
