/*
 * Checks single stored values, the events they publish and the delayed saving of their file. Start
 * builds a new container over the same file; as nothing is saved on the way, this acts as a launch
 * after the game was killed. Containers share one Clocks object, which Wait moves frame by frame,
 * and that lets a PrefsOptimizer save 15 seconds after a change. Recovery tests save twice first,
 * because the second save leaves the first as the previous copy.
 */
using Engine;
using Microsoft.Extensions.Time.Testing;
using R3;
using Vesk.Persistence;

namespace Brambleway.Tests;

public sealed class StoredValueTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();
    private readonly Clocks clocks = new(new FakeTimeProvider());
    private readonly List<object> events = [];

    private string StoreFile => Path.Combine(folder.FullName, "preferences.json");

    private enum Yard
    {
        Default,
        Pond,
        Hill,
        Wood,
    }

    [Fact]
    public void Earned_coins_are_there_again_when_the_game_is_killed_after_the_save()
    {
        var coins = Start().Get<Coins>();
        coins.Value = 2000;
        Wait(seconds: 15);
        // This change is still waiting for its save when the next container reads the file, so it
        // is lost and 2000 remains.
        coins.Value = 2005;

        Assert.Equal(2000, Start().Get<Coins>().Value);
    }

    [Fact]
    public void Any_number_of_changes_lead_to_one_save_15_seconds_after_the_first()
    {
        // Saving must go on while the game's clock is held.
        clocks.Hold(this);
        var coins = Start().Get<Coins>();
        coins.AddValue(1);
        Wait(seconds: 14.9);
        coins.AddValue(1);
        Assert.False(File.Exists(StoreFile));

        // 15.1 seconds after the first change but only 0.2 after the second, so a later change
        // does not restart the wait. It needs no save of its own either, as the deleted file does
        // not come back.
        Wait(seconds: 0.2);
        Assert.True(File.Exists(StoreFile));

        File.Delete(StoreFile);
        Wait(seconds: 20);
        Assert.False(File.Exists(StoreFile));
    }

    [Fact]
    public async Task A_file_that_another_program_holds_for_a_moment_is_not_damaged()
    {
        var container = Start();
        foreach (var balance in (int[])[10, 20])
        {
            container.Get<Coins>().Value = balance;
            container.Get<PrefsOptimizer>().SaveImmediately();
        }
        // Locks the file for 200 milliseconds. Reading has to wait for it: taking the lock for
        // damage would fall back to the previous copy and give 10 instead of 20.
        var scanner = File.Open(StoreFile, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        var scan = Task.Run(async () =>
        {
            await Task.Delay(200);
            scanner.Dispose();
        });
        Assert.Equal(20, Start().Get<Coins>().Value);
        // The file must be released before Dispose deletes the folder.
        await scan;
    }

    [Fact]
    public void A_save_that_fails_is_tried_again()
    {
        // A directory with the name of the temporary file makes each save fail. Once it is gone,
        // the save succeeds without another change of the value.
        var blocker = Directory.CreateDirectory(StoreFile + ".new");
        Start().Get<Coins>().AddValue(1);
        Wait(seconds: 16);
        Assert.False(File.Exists(StoreFile));

        blocker.Delete();
        Wait(seconds: 15);
        Assert.True(File.Exists(StoreFile));
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{\"CoinBalance\": \"20")]
    [InlineData("[1, 2]")]
    public void A_damaged_file_costs_the_last_save_and_is_kept_aside(string content)
    {
        var container = Start();
        container.Get<Coins>().Value = 10;
        container.Get<PrefsOptimizer>().SaveImmediately();
        container.Get<Coins>().Value = 20;
        container.Get<PrefsOptimizer>().SaveImmediately();
        File.WriteAllText(StoreFile, content);

        Assert.Equal(10, Start().Get<Coins>().Value);
        Assert.Equal(content, File.ReadAllText(StoreFile + ".damaged"));
    }

    [Fact]
    public void Values_that_were_repaired_at_the_start_are_saved_too()
    {
        foreach (var amount in (int[])[10, 20])
        {
            var coins = Start().Get<Coins>();
            coins.Value = amount;
            Wait(seconds: 15);
        }
        File.WriteAllText(StoreFile, "{}");
        // No value is changed after this start. What the start itself fills in must be enough to
        // bring about a save.
        Start();
        Wait(seconds: 15);

        Assert.Contains("CoinBalance", File.ReadAllText(StoreFile));
    }

    [Fact]
    public void A_number_is_clamped_and_publishes_only_changes()
    {
        var coins = Start().Get<Coins>();
        using var subscription = coins.ValueChangeAsObservable.Subscribe(change => events.Add((change.From, change.To, coins.Value)));

        // Equals the initial value, so no event follows.
        coins.Value = 1700;
        coins.SubstractValue(5000);
        coins.SubstractValue(1);
        coins.Value = int.MaxValue;
        // The sum exceeds int and must stay at the maximum instead of wrapping round. The same
        // holds for the next line, as int.MinValue has no positive counterpart in int.
        coins.AddValue(int.MaxValue);
        coins.SubstractValue(int.MinValue);

        Assert.Equal([(1700, 0, 0), (0, int.MaxValue, int.MaxValue)], events);
    }

    [Fact]
    public void A_stored_value_outside_the_range_reads_back_unchanged()
    {
        var container = Start();
        // 7 is above the maximum of 5 and is still read as 7, for which IsMax is false. Only the
        // next change clamps: 7 + 1 becomes 5.
        container.Get<Preferences>().Set("Charge", 7);
        var charge = container.Get<Charge>();

        Assert.Equal((7, false), (charge.Value, charge.IsMax()));
        charge.AddValue(1);
        Assert.Equal((5, true), (charge.Value, charge.IsMax()));
    }

    [Fact]
    public void A_flag_publishes_every_write_and_a_text_only_changes()
    {
        var container = Start();
        using var flags = container.Get<Combo>().ValueChangeAsObservable.Subscribe(value => events.Add(value));
        using var names = container.Get<CafeName>().ValueChangeAsObservable.Subscribe(value => events.Add(value));

        // Writes the value that the flag already has, twice, and both writes are published. The
        // same kind of write to the name below publishes nothing.
        container.Get<Combo>().Value = false;
        container.Get<Combo>().Value = false;
        container.Get<CafeName>().Value = "Brambleway";
        container.Get<CafeName>().Value = "Café \"北\"";
        container.Get<Preferences>().Save();

        Assert.Equal([false, false, "Café \"北\""], events);
        Assert.Equal("Café \"北\"", Start().Get<CafeName>().Value);
    }

    [Fact]
    public void What_is_owned_is_listed_from_one_and_announced_once()
    {
        var container = Start();
        var yards = container.Get<Yards>();
        using var subscription = yards.OwnAsObservable.Subscribe(yard => events.Add(yard));

        foreach (var yard in (Yard[])[Yard.Wood, Yard.Default, Yard.Pond, Yard.Wood])
            yards.SetOwn(yard);

        Assert.Equal([Yard.Wood, Yard.Default, Yard.Pond], events);
        // Sorted by value, not by the order of buying, and without Default, whose value is 0.
        Assert.Equal([Yard.Pond, Yard.Wood], yards.Available);
        // The key is the prefix followed by the number of the value; Wood is 3.
        Assert.True(container.Get<Preferences>().Get("IsOwnMyArea3", false));
    }

    public void Dispose() => folder.Delete(recursive: true);

    private Container Start()
    {
        var container = new Container().Instance(clocks).Instance(new Preferences(StoreFile)).Single<PrefsOptimizer>();
        return container.Single<Coins>().Single<Charge>().Single<Combo>().Single<CafeName>().Single<Yards>().Start();
    }

    private void Wait(double seconds)
    {
        // Counts frames and rounds a fraction up. The time provider itself is not moved.
        for (var i = seconds * Clocks.FramesPerSecond; i > 0; i--)
            clocks.NextFrame();
    }

    private sealed class Coins() : IntPersistence("CoinBalance", initial: 1700);

    private sealed class Charge() : IntPersistence("Charge", max: 5);

    private sealed class Combo() : BoolPersistence("Combo", initial: false);

    private sealed class CafeName() : StringPersistence("CafeName", initial: "Brambleway");

    private sealed class Yards() : EnumOwnPersistence<Yard>("IsOwnMyArea");
}
