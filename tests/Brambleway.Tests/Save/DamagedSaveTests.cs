/*
 * Checks how much of a save survives damage to its files. The constructor leaves a good save whose
 * files have a ".previous" copy beside them; a test then edits, cuts or deletes files on disk and
 * calls Restart, which must mend the damage while loading. Owned sums up the result as text, to be
 * compared with Whole or with a variant of it. The game that made the save is still open during
 * the edit, so the tests depend on closing it without writing the files again.
 */
using System.Diagnostics;
using System.Runtime.Serialization;
using System.Text.Json.Nodes;
using Desktop;
using Engine;
using Player;
using Vesk.Persistence;
using Vesk.Test;
using Vesk.Third;
using Vesk.Tutorial;
using static Vesk.Util.Util;

namespace Brambleway.Tests;

/// <summary>A game with a tent and 900 coins, saved twice, is damaged in one place and started again.</summary>
public sealed class DamagedSaveTests : IDisposable
{
    /// <summary>
    /// What Owned returns for the undamaged save; the wording must match its format exactly,
    /// including "1 pieces".
    /// </summary>
    private const string Whole = "900 coins, 1 pieces, 169 tiles, 32 fences";

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("brambleway");

    /// <summary>Some damage is mended without a word.</summary>
    private readonly ExpectedErrors errors =
        new("Preferences : ", "LostPreferences : ", "SafeFile : ", "FileKV : ", "IndexedPersistence : ", "initialize temp null") { AreOptional = true };

    private ScenePlayer play;

    public DamagedSaveTests()
    {
        play = new(dataFolder: folder.FullName);
        Get<GameDataLoader>().Load();
        GameStates.Prepare(play.Application, GameState.TutorialsDone);
        Get<CoinPersistence>().Value = 900;
        Get<Furniture>().Create(Furniture.Id.Tent);
        Get<ItemStores>().Save();
        // Gives the second save a changed value to write, so the two copies of the preferences
        // differ in this key.
        Get<Preferences>().Set("Later", 1);
        Get<ItemStores>().Save();
    }

    /// <summary>
    /// Tents are counted wherever they are, placed or in the inventory, but tiles and fences count
    /// only when placed.
    /// </summary>
    private string Owned =>
        $"{Get<CoinPersistence>().Value} coins, {Get<Furniture>().All.Values.Count(piece => piece.Id == Furniture.Id.Tent)} pieces, "
        + $"{Get<Tile>().Placed.Count} tiles, {Get<Fence>().Placed.Count} fences";

    /// <summary>
    /// Near misses such as a letter O in a number, and values that parse but cannot be right.
    /// 2147483647 is the largest int, so one more would overflow, while 0 and 109 would hand out
    /// numbers that some of the 169 tiles already have.
    /// </summary>
    [Theory]
    [InlineData("preferences.json", "TutorialManagerWelcome", "Trve")]
    [InlineData("preferences.json", "CoinBalance", "9O0")]
    [InlineData("preferences.json", "TileDataNextIndex", "2147483647")]
    [InlineData("preferences.json", "TileDataNextIndex", "NaN")]
    [InlineData("preferences.json", "TileDataNextIndex", "")]
    [InlineData("preferences.json", "TileDataNextIndex", "0")]
    [InlineData("preferences.json", "TileDataNextIndex", "109")]
    [InlineData("preferences.json", "OfflineTimerStartDeviceLocalStamp", "4611686018427387903")]
    [InlineData("plain.json", "retentionStamp", "4611686018427387903")]
    [InlineData("plain.json", "IndexedPersistenceType", "0")]
    public void A_damaged_value_costs_nothing(string file, string key, string value)
    {
        Edit(file, text => With(text, key, value));
        Restart();
        Assert.Equal(Whole, Owned);
    }

    /// <summary>
    /// Covers files that are empty, missing or without records, a misspelt property name, and a
    /// record of tiles inside the file of fences.
    /// </summary>
    [Theory]
    [InlineData("preferences.json", "{}")]
    [InlineData("plain.json", "")]
    [InlineData("plain.json", null)]
    [InlineData("tile.json", """{"data":[]}""")]
    [InlineData("fence.json", """{"data":[{"key":"FenceData0","valud":"AAEA"}]}""")]
    [InlineData("fence.json", """{"data":[{"key":"TileData0","value":"AAEA"}]}""")]
    public void A_damaged_file_costs_nothing_that_its_previous_copy_holds(string file, string? content)
    {
        // Without this copy, the two plain.json cases have to be mended from something other than
        // a backup of that file.
        File.Delete(PathOf("plain.json.previous"));
        if (content == null)
            File.Delete(PathOf(file));
        else
            File.WriteAllText(PathOf(file), content);
        Restart();
        Assert.Equal(Whole, Owned);

        // A mended save must also accept new goods: the fence is saved and has to be there after
        // another restart.
        Get<Fence>().Create(Fence.Id.Brick);
        Get<ItemStores>().Save();
        Restart();
        Assert.Contains(Get<Fence>().InInventory, fence => fence.Id == Fence.Id.Brick);
    }

    /// <summary>The lawn of the second yard, 169 to 337, is not in the previous copy.</summary>
    [Theory]
    [InlineData("\"TileData5\",\"value\":\"AAEA", "\"TileData5\",\"value\":\"AB\0A", 338)]
    [InlineData("\"TileData5\",\"value\":\"AAEA", "\"TileData5\",\"value\":\"AAFA", 338)]
    [InlineData("\"TileData5\"", "\"TileData6\"", 338)]
    [InlineData("\"TileData105\"", "\"TileData305\"", 338)]
    [InlineData("\"TileData337\",\"value\":\"", "\"TileData337\",\"value\":\"?", 337)]
    [InlineData("\"TileData169\"", null, 169)]
    public void Only_the_damaged_records_of_a_file_come_from_its_previous_copy(string text, string? damage, int tiles)
    {
        // Saved once, the second yard is in the current file while the previous copy still ends at
        // 168.
        play.Application.Make<YardFitter>().LayTiles(Yard.Of(MyArea.Id.BuyableArea3));
        Get<ItemStores>().Save();
        Edit("tile.json", json => damage == null ? json[..json.IndexOf(text, StringComparison.Ordinal)] : json.Replace(text, damage, StringComparison.Ordinal));
        Restart();
        // Counts cells and not records, so a tile loaded twice on one cell cannot make up for a
        // missing one.
        Assert.Equal(tiles, Get<Tile>().Placed.Values.DistinctBy(tile => tile.WorldCellIndex).Count());
    }

    [Fact]
    public void A_record_that_holds_another_thing_comes_from_the_previous_copy()
    {
        var box = SerializeObjToString(Get<Furniture>().Create(Furniture.Id.Box));
        Get<ItemStores>().Save();
        // The first record now reads without error but describes the box, which has a number of
        // its own. The tent must therefore come from the previous copy, and the box must not
        // appear twice.
        Edit("furniture.json", json => json.Replace(SerializeObjToString(Get<Furniture>().All[0]), box, StringComparison.Ordinal));
        Restart();
        Assert.Equal([Furniture.Id.Tent, Furniture.Id.Box], Get<Furniture>().InInventory.Select(piece => piece.Id));
    }

    [Fact]
    public void A_recycled_piece_does_not_come_back_from_the_previous_copy()
    {
        var tent = Get<Furniture>().All[0];
        Get<Furniture>().Delete(new FurnitureGameObject { Data = tent });
        Get<Furniture>().Save(tent);
        Get<ItemStores>().Save();
        // The tent is serialized after its deletion, so this text matches the record saved last.
        // The previous copy still has the tent as owned, and taking it from there would undo the
        // recycling.
        Edit("furniture.json", json => json.Replace(SerializeObjToString(tent), "?", StringComparison.Ordinal));
        Restart();
        Assert.Empty(Get<Furniture>().InInventory);
    }

    [Fact]
    public void What_an_earlier_game_had_does_not_come_back_from_the_previous_copy()
    {
        // Starts the furniture afresh, as a new game would. Emptying the file then tempts the
        // loader to use the previous copy, which still holds the old tent.
        Get<Furniture>().Reset();
        Get<Furniture>().Initialize();
        Get<ItemStores>().Save();
        File.WriteAllText(PathOf("furniture.json"), "");
        Restart();
        Assert.Empty(Get<Furniture>().All);
    }

    [Fact]
    public void After_the_game_was_closed_the_previous_copy_has_what_was_bought_last()
    {
        play.OpenPark();
        Get<CoinPersistence>().SubstractValue(700);
        Get<Furniture>().Create(Furniture.Id.Tent);
        // No save is called in this test, so the quit has to write the purchase, and into both
        // copies of each file.
        play.Stage.Tell(ApplicationEvent.Quitting);
        foreach (var file in (string[])["furniture.json", "preferences.json"])
            Edit(file, text => text[..100]);
        Restart();
        Assert.Equal("200 coins, 2 pieces, 169 tiles, 32 fences", Owned);
    }

    /// <summary>
    /// Null stands for a missing file; the other cases leave a file with nothing in it.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("{}")]
    public void Pieces_pets_yards_and_purchases_survive_the_loss_of_both_copies_of_the_preferences(string? content)
    {
        Buy("skipadsdaily");
        play.Application.GivePet(BreedScriptableDictionary.Key.Cheese, level: 2);
        play.Application.Make<YardFitter>().LayTiles(Yard.Of(MyArea.Id.BuyableArea3));
        Get<ItemStores>().Save();
        foreach (var file in (string[])["preferences.json", "preferences.json.previous"])
        {
            File.Delete(PathOf(file));
            if (content != null)
                File.WriteAllText(PathOf(file), content);
        }
        Restart();
        // Restart runs a single step, so the test waits for the park to open before it looks.
        play.WaitUntil(() => play.Get<GameStarter>().IsTransitEnd, "the park");
        // The 900 coins were in the lost preferences, so the balance is the 1700 of a game without
        // saved coins. The rest comes from other files, with 338 tiles because the second yard was
        // laid.
        Assert.Equal("1700 coins, 1 pieces, 338 tiles, 32 fences", Owned);
        Assert.NotNull(Get<Pet>().Find(BreedScriptableDictionary.Key.Cheese));
        Assert.Equal([MyArea.Id.BuyableArea3], Get<MyArea.Persistence>().Available);
        Assert.True(Get<Ads>().IsPurchaseNoAds());
        Assert.Equal(FeatureGuide.Feature.Id.GetCoinFromTipJar, Get<FeatureGuide>().CurrentFeature?.Key);
    }

    [Fact]
    public void A_removed_value_does_not_come_back_from_the_previous_copy()
    {
        Get<Preferences>().Remove("Later");
        Get<Preferences>().Save();
        // Reads the file directly, without a restart. The save before this one still held the key
        // and must not supply it.
        Assert.False(new Preferences(PathOf("preferences.json")).Has("Later"));
    }

    [Fact]
    public void A_save_that_shows_progress_is_kept_aside_before_it_is_reset()
    {
        // Both copies claim that the welcome tutorial was not done, as for a new player, although
        // the furniture shows progress. The kept copy must equal the furniture file as read before
        // the restart.
        foreach (var file in (string[])["preferences.json", "preferences.json.previous"])
            Edit(file, text => With(text, "TutorialManagerWelcome", "False"));
        var tent = File.ReadAllText(PathOf("furniture.json"));
        Restart();
        Assert.Equal(tent, File.ReadAllText(Path.Combine(folder.GetDirectories("before-reset-*").Single().FullName, "furniture.json")));
    }

    [Fact]
    public void The_purse_is_not_saved_ahead_of_goods_that_could_not_be_saved()
    {
        play.OpenPark();
        // A folder at the path of the new file makes writing the furniture fail. The coins must
        // then stay unsaved too, or the player would have paid 700 for a tent that is gone.
        Directory.CreateDirectory(PathOf("furniture.json.new"));
        Get<CoinPersistence>().SubstractValue(700);
        Get<Furniture>().Create(Furniture.Id.Tent);
        play.Wait(seconds: 16);
        play.Stage.Tell(ApplicationEvent.Quitting);
        Restart();
        Assert.Equal(Whole, Owned);
    }

    [Fact]
    public void No_change_of_one_byte_in_a_record_escapes_as_an_unknown_exception()
    {
        var bytes = Convert.FromBase64String(SerializeObjToString(Get<Furniture>().All[0]));
        for (var i = 0; i < bytes.Length; i++)
        {
            foreach (var value in (byte[])[0, 1, 5, 9, 11, 15, 0x7F, 0xFF])
            {
                // A fresh copy for each value, so exactly one byte differs from the good record at
                // a time.
                var changed = bytes.ToArray();
                changed[i] = value;
                var thrown = Record.Exception(() => DeserializeStringSerializedToObj<Furniture.Data>(Convert.ToBase64String(changed)));
                // Damage may go unnoticed here or raise one of these two exceptions. Any other
                // type would be unknown to a caller that expects these.
                Assert.True(thrown is null or SerializationException or InvalidCastException, $"Byte {i} as {value}: {thrown}");
            }
        }
    }

    /// <summary>Each damage is first met by another step. A listener that throws stands for any failure in that step.</summary>
    [Theory]
    [InlineData(nameof(GameIniter), "IsOwnWildlifeArea1")]
    [InlineData(nameof(DataLoading), "TileDataNextIndex")]
    public void The_park_opens_although_a_step_of_the_start_throws(string step, string key)
    {
        using var thrown = new ExpectedErrors(step, nameof(GameDataLoader));
        Edit("preferences.json", text => With(text, key, "?"));
        Logger.ErrorLogged += Throw;
        try
        {
            Restart();
        }
        finally
        {
            // The listener removes itself at the first error, so one step fails and the rest run
            // on. Removing it again does nothing, and covers the case that no error was logged.
            Logger.ErrorLogged -= Throw;
        }
        Assert.NotNull(play.Stage.Find("Play"));

        static void Throw(string error)
        {
            Logger.ErrorLogged -= Throw;
            throw new InvalidOperationException("An unforeseen failure.");
        }
    }

    [Fact]
    public async Task A_second_copy_of_the_game_says_so_and_ends()
    {
        // Holds the folder for the whole test, so the process started next finds it taken.
        using var first = DataFolder.Open(folder.FullName);
        using var second = Process.Start(new ProcessStartInfo("dotnet", [typeof(DataFolder).Assembly.Location, "--data", folder.FullName])
        {
            RedirectStandardError = true,
            Environment = { ["SDL_VIDEO_DRIVER"] = "none" },
        })!;
        // The error output is read to its end before waiting for the exit; a process that fills
        // the pipe with nobody reading would never end.
        Assert.Contains("already running", await second.StandardError.ReadToEndAsync());
        await second.WaitForExitAsync();
        Assert.Equal(1, second.ExitCode);
    }

    [Fact]
    public void A_second_copy_of_the_game_is_refused_until_the_first_has_ended()
    {
        // Open returns null while another holder has the folder. Leaving the block releases it, so
        // the next call succeeds.
        using (var first = DataFolder.Open(folder.FullName))
            Assert.Equal((folder.FullName, null), (first?.Path, DataFolder.Open(folder.FullName)));
        using var next = DataFolder.Open(folder.FullName);
        Assert.NotNull(next);
    }

    public void Dispose()
    {
        // The game closes first, so that errors it logs on the way out still meet the expected
        // ones.
        play.Dispose();
        errors.Dispose();
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// Writes the value as a JSON string whatever type it had, and adds the key if it is missing.
    /// </summary>
    private static string With(string json, string key, string value)
    {
        var values = JsonNode.Parse(json)!;
        values[key] = value;
        return values.ToJsonString();
    }

    /// <summary>
    /// Writes a confirmed purchase straight into the receipts file, for the next start to find.
    /// Single requires that no other receipt is unconfirmed.
    /// </summary>
    private void Buy(string productId)
    {
        var receipts = new Receipts(PathOf("receipts.json"));
        receipts.TryAdd(productId, price: 5, lasts: true);
        receipts.Confirm(receipts.Unconfirmed().Single().TransactionId);
    }

    private T Get<T>() => play.Application.Get<T>();

    private string PathOf(string file) => Path.Combine(folder.FullName, file);

    /// <summary>
    /// A Replace that finds nothing returns the text unchanged, so search texts must follow the
    /// saved format exactly.
    /// </summary>
    private void Edit(string file, Func<string, string> change) => File.WriteAllText(PathOf(file), change(File.ReadAllText(PathOf(file))));

    private void Restart()
    {
        play.Dispose();
        play = new(dataFolder: folder.FullName);
        play.Start();
        play.Step();
    }
}
