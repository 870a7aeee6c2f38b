using System.Buffers.Binary;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Engine;
using Player;
using Vesk.Application;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway.Tests;

public sealed partial class CloudSaveTests : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("brambleway").FullName;

    private string Blob => Path.Combine(root, "cloud", CloudManager.FileName);

    public void Dispose() => Directory.Delete(root, recursive: true);

    [Fact]
    public void AGameTravelsToAnEmptyFolderThroughTheDialogs()
    {
        Dictionary<string, string> saved;
        string[] forgotten;
        using (var play = Machine("first"))
        {
            play.Application.Get<GameDataLoader>().Load();
            play.Begin(GameState.OwnsEverything);
            play.Get<MyArea.Persistence>().SetOwn(MyArea.Id.Default);
            foreach (var window in (Vesk.UI.Overlay[])[play.Get<Shop>(), play.Get<CostumeShop>()])
            {
                window.Show();
                play.Wait(seconds: 1);
                window.Hide();
            }
            play.Wait(seconds: 2);
            play.OpenCloud();
            Assert.False(((Button)play.Find(CloudTaps.LoadButton)).IsInteractable);
            play.ConfirmCloud(CloudTaps.SaveButton);
            Assert.Equal(1, CountTexts(play, Language.Id.SaveCloudDataSuccess));

            var carried = CarriedKeys(play);
            forgotten = [.. play.Get<Preferences>().Keys.Where(key => !carried.Contains(key) && !LeftOut().IsMatch(key))];
            saved = Members(JsonNode.Parse(GzipCompressor.Decompress(File.ReadAllText(Blob)))!);
            Assert.Equal(151 - 2, saved.Count);
        }

        using (var play = Machine("second"))
        {
            play.Begin(GameState.TutorialsDone);
            play.OpenCloud();
            play.ConfirmCloud(CloudTaps.LoadButton);
            play.Wait(seconds: 6.5);
            play.Tap("Option/Option");
            Assert.True(play.Stage.HasQuit);
        }

        using var next = Machine("second");
        next.Game.Start();
        next.WaitForWorkers(() => next.Application.Get<GameDataLoader>().IsDone, "the load");
        Assert.Empty(Members(Record(next)).Except(saved).Select(member => member.Key));
        Assert.Equal(next.Application.Get<BreedScriptableDictionary>().KeysToList().Count, next.Application.Get<Pet>().All.Count);
        Assert.False(next.Application.Get<CloudManager>().IsReserveLoad);
        Assert.Single(Directory.GetDirectories(next.DataFolder, "before-cloud-load-*"));
        next.WaitForWorkers(() => next.Stage.Find("Play") != null, "the park");
        next.Wait(seconds: 3);
        Assert.Equal(987_650, next.Get<CoinPersistence>().Value);
        Assert.Empty(forgotten);
    }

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
    public void AnUnusableBlobLeavesTheLocalGame(string damage)
    {
        using var play = Machine("first");
        var record = Prepare(play);
        var before = Members(record);
        record["cloverBalance"] = 7;
        if (damage.Split('=') is [var name, var value])
            record[name] = JsonNode.Parse(value);
        var blob = GzipCompressor.Compress(record.ToJsonString());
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
    public void AnOldRecordWithoutListsLoadsWithTheFallbacks()
    {
        using var play = Machine("first");
        var record = Prepare(play).AsObject();
        foreach (var list in record.Where(member => member.Value is JsonArray).ToArray())
            record.Remove(list.Key);
        (record["versionCode"], record["playTime"], record["lastHungerTimeStamp"]) = (100, 777, "");
        record["wildlifeHunger"] = JsonNode.Parse("""[{"key":"CoinBalance","value":1}]""");
        Upload(GzipCompressor.Compress(record.ToJsonString()));

        Assert.True(RunReservedLoad(play));
        var preferences = play.Application.Get<Preferences>();
        Assert.True(preferences.Get("IsOwnMyArea0", false));
        Assert.False(preferences.Get("IsOwnCostume1", true));
        Assert.False(preferences.Has("lastHungerTimeStamp"));
        Assert.Equal(8400, preferences.Get("CoinBalance", 0));
        Assert.Equal(777, play.Application.Get<Status>().TotalPlayTime);
        Assert.Empty(play.Application.Get<Pet>().All);
    }

    [Fact]
    public void ARestoreThatWasCutOffIsRepeated()
    {
        using (var play = Machine("first"))
        {
            var record = Prepare(play);
            record["coinBalance"] = 55;
            Assert.True(play.Application.Get<CloudRecorder>().BeginRestore(BramblewayData.Parse(record.ToJsonString())!));
        }
        using var next = Machine("first");
        next.Application.Get<GameDataLoader>().Load();
        Assert.Equal(55, next.Application.Get<CoinPersistence>().Value);
        Assert.Equal(8, next.Application.Get<Pet>().All.Count);
        Assert.Empty(Directory.GetFiles(next.DataFolder, "*.pending"));
    }

    [Fact]
    public void AFailedLoadIsToldAndKeepsRecordsThatLivedInThePreferences()
    {
        using (var play = Machine("first"))
        {
            play.Application.Get<Preferences>("PlainPreferences").Set(nameof(IndexedPersistenceType), 0);
            GameStates.Prepare(play.Application, GameState.Level7WithFriends);
            Assert.True(play.Application.Get<Preferences>().Has("PetData0"));
            play.Application.Get<CloudManager>().ReserveLoad();
            play.Application.Get<RecordPlace>().MoveToFiles();
        }
        using var next = Machine("first");
        next.Application.Get<LocalGameServices>().Mode = StandInMode.Silent;
        next.Start();
        next.WaitUntil(() => CountTexts(next, Language.Id.LoadCloudDataFail) == 1, "the toast");
        Assert.Equal(8, next.Get<Pet>().All.Count);
        Assert.False(next.Get<Preferences>().Has("PetData0"));
    }

    [Fact]
    public void ANewerRecordIsNotSavedOver()
    {
        using var play = Machine("first");
        var record = Prepare(play);
        record["versionCode"] = 107;
        var blob = GzipCompressor.Compress(record.ToJsonString());
        Upload(blob);
        play.OpenPark();
        play.OpenCloud();
        play.ConfirmCloud(CloudTaps.SaveButton);
        Assert.Equal(1, CountTexts(play, Language.Id.PleaseUpdateTheAppToTheLatestVersion));
        Assert.Equal(blob, File.ReadAllText(Blob));
    }

    [Fact]
    public void TheBlobCountsBytesBeforeItsGzipMember()
    {
        var blob = GzipCompressor.Compress("카페+");
        Assert.Equal([7, 0, 0, 0, 0x1F, 0x8B], Convert.FromBase64String(blob)[..6]);
        Assert.Equal("카페+", GzipCompressor.Decompress(blob));
    }

    /// <summary>What belongs to the machine, or is made anew, and so does not travel.</summary>
    [GeneratedRegex(@"^(lastStampBuff\w+|\w+Display(FurniturePack|Fence|Tile|Costume)Counter|lastFurballTimeStamp"
        + "|IsRandomCostumeFirstAwake|lastStamprandomShopCostume|DRUILastUpdateDaycostumeRandomBox)$")]
    private static partial Regex LeftOut();

    private static int CountTexts(ScenePlayer play, Language.Id id) =>
        CountTexts(play.Find("Screen/Messages"), play.Get<Language>().GetTranslated(id));

    private static int CountTexts(SceneObject part, string words) =>
        (part is Label { IsActive: true } label && label.Words == words ? 1 : 0) + part.Children.Sum(child => CountTexts(child, words));

    private static HashSet<string> CarriedKeys(ScenePlayer play)
    {
        var (record, changes) = (Record(play), new CloudChanges(default));
        foreach (var field in CloudFields.All)
            field.Read(record[field.Name], changes);
        return [.. changes.Keys, "totalPlayTime", "FurnitureDataNextIndex", "FenceDataNextIndex", "TileDataNextIndex", "PetDataNextIndex"];
    }

    private static JsonNode Record(ScenePlayer play) => JsonNode.Parse(play.Application.Get<CloudRecorder>().Build().ToJson())!;

    /// <summary>Without those that run on with the clock.</summary>
    private static Dictionary<string, string> Members(JsonNode record) => record.AsObject()
        .Where(member => member.Key is not ("date" or "playTime"))
        .ToDictionary(member => member.Key, member => member.Value!.ToJsonString());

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
        foreach (var _ in load.Run())
            play.Step(5);
        play.Application.Get<GameDataLoader>().Load();
        return !load.HasFailed;
    }

    private static string Claiming(int length, string blob)
    {
        var bytes = Convert.FromBase64String(blob);
        BinaryPrimitives.WriteInt32LittleEndian(bytes, length);
        return Convert.ToBase64String(bytes);
    }

    private void Upload(string blob) => WholeFile.Write(Blob, System.Text.Encoding.UTF8.GetBytes(blob));

    private ScenePlayer Machine(string name)
    {
        var play = new ScenePlayer(dataFolder: Path.Combine(root, name));
        play.Application.Get<LocalSavedGames>().Folder = Path.GetDirectoryName(Blob)!;
        return play;
    }
}
