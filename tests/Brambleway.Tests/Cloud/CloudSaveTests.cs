/*
 * Checks that a game can be saved to a cloud folder and loaded from it, and that no damaged, newer
 * or interrupted record harms the local game. Machine builds a player on a folder named after the
 * machine, so the same name used twice acts as a restart, while all machines share one cloud
 * folder. Prepare fills a machine with a known game and returns its record, which tests alter and
 * either Upload as a blob or pass to BeginRestore. BeginRestore leaves a pending file, which the
 * GameDataLoader of the next run carries out. Players must be disposed before the class deletes
 * the root folder.
 */
using System.Buffers.Binary;
using System.Text.Json.Nodes;
using Engine;
using Player;
using Sound;
using Vesk.Application;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Test;
using Vesk.Tutorial;
using Vesk.Util;
using static Brambleway.Tests.CloudTrip;

namespace Brambleway.Tests;

public sealed class CloudSaveTests : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("brambleway").FullName;

    private string Blob => Path.Combine(root, "cloud", CloudManager.FileName);

    public void Dispose() => Directory.Delete(root, recursive: true);

    [Fact]
    public void A_game_travels_to_an_empty_folder_through_the_dialogs()
    {
        using var play = Machine("first");
        play.Application.Get<GameDataLoader>().Load();
        play.Begin(GameState.OwnsEverything);
        // Both shops are opened and closed once before the trip, and then every achievement that
        // has a flag is reported, so the game that travels holds more than its prepared state.
        foreach (var window in (Vesk.UI.Overlay[])[play.Get<Shop>(), play.Get<CostumeShop>()])
        {
            window.Show();
            play.Wait(seconds: 1);
            window.Hide();
        }
        play.Wait(seconds: 2);
        foreach (var feature in Achievement.All.Where(achievement => achievement.Flag != ""))
            play.Get<AchievementReporter>().Report(feature.Key);

        AssertGameTravels(play);
    }

    /// <summary>
    /// Words without "=" damage the blob as a whole, while "name=value" leaves the blob readable
    /// and spoils one member of the record.
    /// </summary>
    [Theory]
    [InlineData("empty")]
    [InlineData("cut")]
    [InlineData("huge")]
    [InlineData("bomb")]
    [InlineData("text")]
    [InlineData("versionCode=99")]
    [InlineData("versionCode=107")]
    [InlineData("date=0")]
    [InlineData("userLevel=400")]
    [InlineData("coinBalance=-5")]
    [InlineData("isOwnDeco=[3]")]
    [InlineData("petData=[\"AAEAAAD/////\"]")]
    public void An_unusable_blob_leaves_the_local_game(string damage)
    {
        using var play = Machine("first");
        var record = Prepare(play);
        var before = Members(record);
        // Changes the uploaded record in one more place, so a load that wrongly went through would
        // show in the comparison of the members.
        record["cloverBalance"] = 7;
        // The part after "=" is parsed as JSON, so "date=0" sets a number and "isOwnDeco=[3]" a
        // list. The whole-blob cases do not match the pattern and skip this.
        if (damage.Split('=') is [var name, var value])
            record[name] = JsonNode.Parse(value);
        var blob = GzipCompressor.Compress(record.ToJsonString());
        // The "cut" case keeps about half the text, rounded down to a multiple of 4 so that it
        // remains valid Base64: of 1004 characters, 1004 / 8 * 4 = 500 stay. It therefore fails
        // later than at the decoding. "huge" exceeds the size limit, "bomb" claims the largest
        // length before 20 million spaces, and "text" unpacks well but holds no record.
        Upload(damage switch
        {
            "empty" => "",
            "cut" => blob[..(blob.Length / 8 * 4)],
            "huge" => new string('A', LocalSavedGames.MostBytes + 4),
            "bomb" => Claiming(int.MaxValue, GzipCompressor.Compress(new string(' ', 20_000_000))),
            "text" => GzipCompressor.Compress("not a record"),
            _ => blob,
        });

        Assert.False(RunReservedLoad(play));
        Assert.Equal(before, Members(Record(play)));
        Assert.False(play.Application.Get<CloudManager>().IsSynchronizing);
    }

    [Fact]
    public void An_old_record_without_lists_loads_with_the_fallbacks()
    {
        using var play = Machine("first");
        var record = Prepare(play).AsObject();
        // The members are copied to an array first, because removing from the object while
        // enumerating it would throw.
        foreach (var list in record.Where(member => member.Value is JsonArray).ToArray())
            record.Remove(list.Key);
        record.Remove("catnipLevel");
        record["versionCode"] = 100;
        record["playTime"] = 777;
        // Ten days before today in the binary form of a date, written as text; the assertion below
        // expects a RetentionDay of 10.
        record["retentionStamp"] = $"{play.Stage.Clocks.GetToday(0).AddDays(-10).ToBinary()}";
        record["vesk_loop_effect"] = 1;
        record["lastHungerTimeStamp"] = "";
        // An entry whose key is the name of another preference. The coins must still be 8400
        // afterwards, not 1.
        record["wildlifeHunger"] = JsonNode.Parse("""[{"key":"CoinBalance","value":1}]""");
        Upload(GzipCompressor.Compress(record.ToJsonString()));

        Assert.True(RunReservedLoad(play));
        var preferences = play.Application.Get<Preferences>();
        // The fallback is the opposite of the expected value here and in the next line, so each
        // assertion passes only if the load really stored the key.
        Assert.True(preferences.Get("IsOwnMyArea0", false));
        Assert.False(preferences.Get("IsOwnCostume1", true));
        Assert.False(preferences.Has("lastHungerTimeStamp"));
        Assert.Equal(8400, preferences.Get("CoinBalance", 0));
        Assert.Equal((777, 10), (play.Application.Get<Status>().TotalPlayTime, play.Application.Get<Status>().RetentionDay));
        Assert.True(play.Application.Get<SoundPlayer>().LoopEffect.IsMuted);
        Assert.Equal(1, play.Application.Get<Catnip.LevelPersistence>().Value);
        Assert.True(play.Application.Get<TutorialManager>().IsDoneTutorialSequence(TutorialManager.Sequence.Welcome));
        Assert.Empty(play.Application.Get<Pet>().All);
    }

    /// <summary>
    /// The record's names, order, defaults and inner keys are a stored format, which other machines read. New members and new entries of
    /// lists may be added to it.
    /// </summary>
    [Fact]
    public void A_new_game_is_written_as_in_2026()
    {
        using var play = Machine("first");
        var record = Record(play).AsObject();
        // These three differ from run to run, so they are overwritten with a fixed word that the
        // stored text has to hold too.
        foreach (var name in (string[])["playTime", "retentionStamp", "date"])
            record[name] = "changes";
        // The limit of 2 splits at the first ": " only, so a value that contains ": " itself stays
        // whole.
        var earlier = File.ReadLines(Path.Combine(AppContext.BaseDirectory, "Cloud", "record-of-2026.txt")).Select(line => line.Split(": ", 2)).ToArray();
        // Only the first members are compared, as many as the stored text has. New members may
        // therefore follow at the end, but one put in between shifts the names and fails.
        Assert.Equal(earlier.Select(member => member[0]), record.Select(member => member.Key).Take(earlier.Length));
        Assert.Equal(
            earlier.Select(member => string.Join(": ", member)),
            earlier.Select(member => $"{member[0]}: {WithoutNewEntries(record[member[0]]!, JsonNode.Parse(member[1])!)}"));

        static string WithoutNewEntries(JsonNode now, JsonNode earlier)
        {
            // Anything but a list is compared whole, and so is a list that was empty earlier: with
            // no entry to go by, it must still be empty.
            if (now is not JsonArray list || earlier is not JsonArray { Count: > 0 } before)
                return now.ToJsonString();
            var keys = before.Select(entry => (string?)(entry as JsonObject)?["key"]).ToHashSet();
            // Lists whose entries have keys are filtered by key: if "a" and "b" were known, then
            // "a", "c", "b" becomes "a", "b". If any earlier entry lacks a key, position decides,
            // so [1,2,3] against an earlier [1,2] keeps the first two and new entries may only be
            // appended.
            var kept = keys.Contains(null) ? list.Take(before.Count) : list.Where(entry => keys.Contains((string?)entry!["key"]));
            return $"[{string.Join(',', kept.Select(entry => entry!.ToJsonString()))}]";
        }
    }

    [Fact]
    public void A_restore_that_was_cut_off_is_repeated()
    {
        using (var play = Machine("first"))
        {
            var record = Prepare(play);
            record["coinBalance"] = 55;
            // The restore is only begun; the player is disposed before anything carries it out.
            // The next run has to finish it and remove the pending file.
            Assert.True(play.Application.Get<CloudRecorder>().BeginRestore(BramblewayData.Parse(record.ToJsonString())!));
        }
        using var next = Machine("first");
        next.Application.Get<GameDataLoader>().Load();
        Assert.Equal(55, next.Application.Get<CoinPersistence>().Value);
        Assert.Equal(8, next.Application.Get<Pet>().All.Count);
        Assert.Empty(Directory.GetFiles(next.DataFolder, "*.pending"));
    }

    [Fact]
    public void Only_the_last_copies_from_before_a_restore_are_kept()
    {
        using var play = Machine("first");
        var record = BramblewayData.Parse(Prepare(play).ToJsonString())!;
        // The calendar moves on before each restore, so the five copies date from 2 to 6 January,
        // and the last three of them must remain.
        for (var day = 1; day <= 5; day++)
        {
            play.Calendar.Advance(TimeSpan.FromDays(1));
            Assert.True(play.Application.Get<CloudRecorder>().BeginRestore(record));
        }
        Assert.Equal(
            ["before-cloud-load-20240104-090000", "before-cloud-load-20240105-090000", "before-cloud-load-20240106-090000"],
            Directory.GetDirectories(play.DataFolder, "before-*").Select(Path.GetFileName).Order());

        // With the clock set back a year, the new copy has the earliest name of all. It must still
        // exist, so the clean-up may not simply drop the lowest names.
        play.Calendar.AdjustTime(play.Calendar.GetUtcNow().AddYears(-1));
        Assert.True(play.Application.Get<CloudRecorder>().BeginRestore(record));
        Assert.True(Directory.Exists(Path.Combine(play.DataFolder, "before-cloud-load-20230106-090000")));
    }

    [Fact]
    public void A_restore_that_is_saved_late_is_not_repeated_over_the_game_that_followed()
    {
        using var errors = new ExpectedErrors("SafeFile : ", "FileKV : ");
        string blocked;
        using (var play = Machine("first"))
        {
            blocked = Path.Combine(play.DataFolder, "furniture.json.new");
            var record = Prepare(play);
            record["coinBalance"] = 55;
            Assert.True(play.Application.Get<CloudRecorder>().BeginRestore(BramblewayData.Parse(record.ToJsonString())!));
        }
        // A folder under this name keeps the furniture file from being written, so the second run
        // can load the restored game but cannot save it completely.
        Directory.CreateDirectory(blocked);
        using (var play = Machine("first"))
        {
            play.Application.Get<GameDataLoader>().Load();
            Assert.Equal(55, play.Application.Get<CoinPersistence>().Value);
            Directory.Delete(blocked);
            play.Application.Get<CoinPersistence>().Value = 900;
            // The way is free again, so this save must succeed and also settle the pending
            // restore. If it stayed, the third run would set the coins back from 900 to 55.
            Assert.True(play.Application.Get<ItemStores>().Save());
        }
        using var next = Machine("first");
        next.Application.Get<GameDataLoader>().Load();
        Assert.Equal(900, next.Application.Get<CoinPersistence>().Value);
        Assert.Empty(Directory.GetFiles(next.DataFolder, "*.pending"));
    }

    [Fact]
    public async Task A_restore_waits_for_a_program_that_reads_the_record()
    {
        var pending = ReserveRestore();
        // Opened without sharing, the file cannot be read by anyone else until the task closes it
        // after 200 milliseconds of real time. Load has to outlast that instead of giving up.
        var scanner = File.Open(pending, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        var scan = Task.Run(async () =>
        {
            await Task.Delay(200);
            scanner.Dispose();
        });
        using var next = Machine("first");
        next.Application.Get<GameDataLoader>().Load();
        Assert.Equal(55, next.Application.Get<CoinPersistence>().Value);
        await scan;
    }

    /// <summary>The file is put back, as if it could not be deleted either: on Windows a held file stays.</summary>
    [Theory]
    [InlineData(IndexedPersistenceType.Files, "restore.pending")]
    [InlineData(IndexedPersistenceType.Preferences, "tile.json.new")]
    public void A_restore_that_fails_is_reported_and_never_replaces_the_game_that_follows(IndexedPersistenceType place, string held)
    {
        using var errors = new ExpectedErrors("cannot be restored", "is not saved");
        var pending = ReserveRestore(place);
        // The copy is taken now because the run below is expected to remove the pending file.
        var copy = pending + ".copy";
        File.Copy(pending, copy);
        using (var play = Machine("first"))
        {
            // The file is held only while the game starts. OpenOrCreate is needed since the ".new"
            // file need not exist yet.
            using (File.Open(Path.Combine(play.DataFolder, held), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None))
                play.Start();
            play.WaitUntil(() => play.CountToasts(Language.Id.LoadCloudDataFail) == 1, "the toast");
            Assert.Equal(8400, play.Application.Get<CoinPersistence>().Value);
            Assert.Equal(8, play.Get<Pet>().All.Count);
            play.Application.Get<CoinPersistence>().Value = 900;
            play.Application.Get<ItemStores>().Save();
        }
        // File.Move throws if the target exists, so this line also proves that the failed restore
        // left no pending file behind.
        File.Move(copy, pending);
        using var next = Machine("first");
        next.Application.Get<GameDataLoader>().Load();
        // The 900 coins were saved after the failure, so the record that was put back is out of
        // date and must be dropped, not applied.
        Assert.Equal(900, next.Application.Get<CoinPersistence>().Value);
        Assert.False(File.Exists(pending));
    }

    [Theory]
    [InlineData(StandInMode.Silent, 50)]
    [InlineData(StandInMode.Fails, 20)]
    public void A_failed_load_is_reported_and_keeps_records_that_lived_in_the_preferences(StandInMode mode, double mostSeconds)
    {
        using (var play = Machine("first"))
        {
            // With 0 stored here the records are kept in the preferences, which the check for
            // "PetData0" confirms. They move to files only after the load is reserved.
            play.Application.Get<Preferences>("PlainPreferences").Set(nameof(IndexedPersistenceType), 0);
            GameStates.Prepare(play.Application, GameState.Level7WithFriends);
            Assert.True(play.Application.Get<Preferences>().Has("PetData0"));
            play.Application.Get<CloudManager>().ReserveLoad();
            play.Application.Get<RecordPlace>().MoveToFiles();
        }
        using var next = Machine("first");
        next.Application.Get<LocalGameServices>().Mode = mode;
        next.Start();
        // Measured on the clock of the stage: a silent service may delay the start by 50 seconds
        // at most, one that fails at once by 20.
        Assert.InRange(next.Stage.Clocks.Real.Seconds, 0, mostSeconds);
        next.WaitUntil(() => next.CountToasts(Language.Id.LoadCloudDataFail) == 1, "the toast");
        Assert.Equal(8, next.Get<Pet>().All.Count);
        Assert.False(next.Get<Preferences>().Has("PetData0"));
    }

    /// <summary>A listener that throws stands for any failure in that step.</summary>
    [Fact]
    public void The_local_game_is_loaded_although_a_reserved_load_throws()
    {
        using var errors = new ExpectedErrors(nameof(SaveBackup), nameof(DataLoading));
        using (var play = Machine("first"))
        {
            Upload(GzipCompressor.Compress(Prepare(play).ToJsonString()));
            play.Application.Get<CloudManager>().ReserveLoad();
            // A file now occupies the name of the copy that would be made at the calendar's first
            // moment, so the folder cannot be created. The error logged for that calls Throw,
            // which turns it into an exception in the middle of the load.
            File.WriteAllText(Path.Combine(play.DataFolder, "before-cloud-load-20240101-090000"), "a file in the folder's place");
        }
        using var next = Machine("first");
        Logger.ErrorLogged += Throw;
        // The event is static, so the listener is removed even if Start throws. Removing it a
        // second time does nothing.
        try
        {
            next.Start();
        }
        finally
        {
            Logger.ErrorLogged -= Throw;
        }
        Assert.Equal(8, next.Get<Pet>().All.Count);

        static void Throw(string error)
        {
            Logger.ErrorLogged -= Throw;
            throw new InvalidOperationException("An unforeseen failure.");
        }
    }

    [Fact]
    public void A_failed_save_says_so_once_and_keeps_the_date_of_the_last_good_one()
    {
        using var play = Machine("first");
        Upload(GzipCompressor.Compress(Prepare(play).ToJsonString()));
        play.OpenPark();
        play.OpenCloud();
        var date = play.Application.Get<CloudManager>().GetLastSaveDateTimeText();
        // A day passes before the failing save, so a date that was wrongly renewed would differ
        // from the one read above.
        play.Calendar.Advance(TimeSpan.FromDays(1));
        play.Application.Get<LocalSavedGames>().Mode = StandInMode.Fails;
        play.ConfirmCloud(CloudTaps.SaveButton);
        play.WaitUntil(() => play.CountToasts(Language.Id.SaveCloudDataFail) > 0, "the toast");
        // Leaves time for a second toast, which the count of 1 would reveal.
        play.Step(10);
        Assert.Equal(1, play.CountToasts(Language.Id.SaveCloudDataFail));
        Assert.Equal(date, play.Application.Get<CloudManager>().GetLastSaveDateTimeText());
    }

    /// <summary>A folder answers after two frames.</summary>
    [Fact]
    public void A_quick_save_neither_darkens_the_screen_for_a_moment_nor_sounds_as_if_a_dialog_opened()
    {
        using var play = Machine("first");
        Prepare(play);
        play.OpenPark();
        play.OpenCloud();
        play.TapAndWait(CloudTaps.SaveButton);
        // The first tap opens a confirmation, which may sound. Clearing the list afterwards leaves
        // only the sounds of the save itself.
        play.Audio.Played.Clear();
        var overlay = (Element)play.Find("Screen/Messages/Loading").Children[0];
        var opacities = new List<float>();
        // Sampled after every step, with an inactive overlay counted as 0, so even a flash of a
        // single frame raises the maximum.
        play.AfterStep = () => opacities.Add(overlay.IsActive ? overlay.Opacity : 0);
        play.TapAndWait("RightOption/RightOption");

        Assert.Equal(1, play.CountToasts(Language.Id.SaveCloudDataSuccess));
        Assert.InRange(opacities.Max(), 0, .05f);
        Assert.DoesNotContain(SoundId.WindowOpen, play.Audio.Played);
    }

    /// <summary>While the dialog connects, its buttons say so in a shorter word.</summary>
    [Theory]
    [InlineData(SystemLanguage.Korean)]
    [InlineData(SystemLanguage.Japanese)]
    public void The_buttons_show_their_words_to_the_last_letter(SystemLanguage language)
    {
        using var play = Machine("first");
        play.Application.Get<Language>().ChangeLanguage(language);
        play.OpenPark();
        play.OpenCloud();
        Assert.All((string[])[CloudTaps.SaveButton, CloudTaps.LoadButton], button =>
        {
            var label = ((Button)play.Find(button)).Label;
            // The label must show at least as many characters as its text has, so none is cut off.
            Assert.InRange(label.Shown, label.Text.Length, int.MaxValue);
        });
    }

    [Fact]
    public void A_newer_record_is_not_saved_over()
    {
        using var play = Machine("first");
        var record = Prepare(play);
        record["versionCode"] = 107;
        var blob = GzipCompressor.Compress(record.ToJsonString());
        Upload(blob);
        play.OpenPark();
        play.OpenCloud();
        play.ConfirmCloud(CloudTaps.SaveButton);
        Assert.Equal(1, play.CountToasts(Language.Id.PleaseUpdateTheAppToTheLatestVersion));
        // The blob is compared as text, so even a rewrite with equal content but other bytes would
        // fail.
        Assert.Equal(blob, File.ReadAllText(Blob));
    }

    [Fact]
    public void The_blob_counts_bytes_before_its_gzip_member()
    {
        var blob = GzipCompressor.Compress("카페+");
        // The length counts UTF-8 bytes, not characters: two Korean letters of 3 bytes and "+"
        // make 7, stored with the lowest byte first. 1F 8B is the mark that begins gzip data.
        Assert.Equal([7, 0, 0, 0, 0x1F, 0x8B], Convert.FromBase64String(blob)[..6]);
        Assert.Equal("카페+", GzipCompressor.Decompress(blob));
    }

    /// <summary>Leaves a record with 55 coins beside a game with 8400, and returns its path.</summary>
    private string ReserveRestore(IndexedPersistenceType place = IndexedPersistenceType.Files)
    {
        using var play = Machine("first");
        // Set before the game is prepared, so its records are written to the place under test.
        play.Application.Get<Preferences>("PlainPreferences").Set(nameof(IndexedPersistenceType), (int)place);
        var record = Prepare(play);
        record["coinBalance"] = 55;
        Assert.True(play.Application.Get<CloudRecorder>().BeginRestore(BramblewayData.Parse(record.ToJsonString())!));
        // Single throws unless the restore left exactly one pending file.
        return Directory.GetFiles(play.DataFolder, "*.pending").Single();
    }

    /// <summary>
    /// Loads, fills and saves the game before it reads the record, so the disk and the returned
    /// record describe the same state: 8400 coins and 8 pets, which the tests count on.
    /// </summary>
    private static JsonNode Prepare(ScenePlayer play)
    {
        play.Application.Get<GameDataLoader>().Load();
        GameStates.Prepare(play.Application, GameState.Level7WithFriends);
        play.Application.Get<ItemStores>().Save();
        return Record(play);
    }

    private static bool RunReservedLoad(ScenePlayer play)
    {
        play.Application.Get<CloudManager>().ReserveLoad();
        var load = play.Application.Get<ReservedCloudLoad>();
        // The load runs as a sequence that pauses between its stages; five steps at each pause let
        // the services answer.
        foreach (var _ in load.Run())
            play.Step(5);
        // Runs after a failed load too, as at a normal start, so the assertions see the game that
        // the loader ends up with.
        play.Application.Get<GameDataLoader>().Load();
        return !load.HasFailed;
    }

    private static string Claiming(int length, string blob)
    {
        // Overwrites only the four bytes of the length in front of the gzip data, so the packed
        // content stays intact while its announced size is false.
        var bytes = Convert.FromBase64String(blob);
        BinaryPrimitives.WriteInt32LittleEndian(bytes, length);
        return Convert.ToBase64String(bytes);
    }

    private void Upload(string blob) => SafeFile.Replace(Blob, System.Text.Encoding.UTF8.GetBytes(blob));

    private ScenePlayer Machine(string name)
    {
        var play = new ScenePlayer(dataFolder: Path.Combine(root, name));
        // Set on each new player, since otherwise it would not look in the folder that Upload
        // writes to.
        play.Application.Get<LocalSavedGames>().Folder = Path.GetDirectoryName(Blob)!;
        return play;
    }
}
