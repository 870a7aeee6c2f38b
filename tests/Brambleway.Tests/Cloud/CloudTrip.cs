/*
 * Carries a game through a cloud save and load with three players in turn. The given player saves
 * through the dialog, a second one reserves the load and quits, and a third one starts on the
 * second one's data folder and performs the load. OtherMachine makes the last two, giving them a
 * common data folder and the saved-games folder of the first player, through which the saved file
 * passes. What is compared comes from the moment of the save: the record in the file, the stored
 * preferences and the possessions.
 */
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Engine;
using Player;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway.Tests;

/// <summary>Saves a running game through the dialogs, loads it into an empty data folder and compares the two.</summary>
internal static partial class CloudTrip
{
    public static void AssertGameTravels(ScenePlayer play)
    {
        // The first yard is owned without its flag, but a load sets it.
        play.Get<Preferences>().Set("IsOwnMyArea0", true);
        play.OpenCloud();
        // The load button has to be disabled before the save, so a play that could already load
        // would fail here.
        Assert.False(((Button)play.Find(CloudTaps.LoadButton)).IsInteractable);
        play.TapAndWait(CloudTaps.SaveButton);
        play.Tap("RightOption/RightOption");

        // Taken in the frame of the save: the shop's timers run on under the dialog.
        var carried = CarriedKeys(play);
        var stored = StoredValues(play);
        var possessions = Possessions(play);
        play.Wait(seconds: .5);
        Assert.Equal(1, play.CountToasts(Language.Id.SaveCloudDataSuccess));
        // Reads the written file instead of building a second record, so the comparison covers
        // compression and writing too.
        var blob = File.ReadAllText(Path.Combine(play.Application.Get<LocalSavedGames>().Folder, CloudManager.FileName));
        var saved = Members(JsonNode.Parse(GzipCompressor.Decompress(blob))!);
        // Members drops the two clock values, hence the subtraction: 152 members in the record
        // leave 150 here. A field added to the record or taken from it changes the first number.
        Assert.Equal(152 - 2, saved.Count);

        // Has to come before the next player is made, since both work on the same data folder and
        // the reservation must be stored there first.
        ReserveLoad(play);
        using var next = OtherMachine(play);
        next.Game.Start();
        next.WaitForWorkers(() => next.Application.Get<GameDataLoader>().IsDone, "the load");

        // Whole pairs are compared, so a key is listed as soon as its value differs from the saved
        // one.
        Assert.Empty(Members(Record(next)).Except(saved).Select(member => member.Key));
        // Goes the other way, from the old preferences to the new ones, and only for keys that the
        // record carries.
        Assert.Empty(stored.Where(value => carried.Contains(value.Key)).Except(StoredValues(next)));
        Assert.False(next.Application.Get<CloudManager>().IsReserveLoad);
        Assert.Single(Directory.GetDirectories(next.DataFolder, "before-cloud-load-*"));
        next.WaitForWorkers(() => next.Stage.Find("Play") != null, "the park");
        next.Wait(seconds: 3);
        Assert.Equal(possessions, Possessions(next));
        Assert.Null(next.Stage.Find("AchievementBanner"));
        // A stored key must be carried or match LeftOut. A new preference therefore fails here, by
        // name, until it has a cloud field or a place in the pattern.
        string[] forgotten = [.. stored.Keys.Where(key => !carried.Contains(key) && !LeftOut().IsMatch(key))];
        Assert.True(forgotten.Length == 0, $"The record does not carry: {string.Join(' ', forgotten)}");
    }

    public static JsonNode Record(ScenePlayer play) => JsonNode.Parse(play.Application.Get<CloudRecorder>().Build().ToJson())!;

    /// <summary>Omits the values that change with the clock.</summary>
    public static Dictionary<string, string> Members(JsonNode record) => record.AsObject()
        .Where(member => member.Key is not ("date" or "playTime"))
        .ToDictionary(member => member.Key, member => member.Value!.ToJsonString());

    public static int CountToasts(this ScenePlayer play, Language.Id id) =>
        CountTexts(play.Find("Screen/Messages"), play.Get<Language>().GetTranslated(id));

    /// <summary>
    /// Walks the whole tree. An inactive label is not counted itself, but its children are still
    /// visited.
    /// </summary>
    private static int CountTexts(SceneObject part, string words) =>
        (part is Label { IsActive: true } label && label.Words == words ? 1 : 0) + part.Children.Sum(child => CountTexts(child, words));

    /// <summary>Keys that are machine-specific or regenerated, or have no field in the cloud record.</summary>
    [GeneratedRegex(@"^(totalPlayTime|(lastStamp|isComplete)randomShopCostume|lastFurballTimeStamp"
        + @"|\w+Display(FurniturePack|Fence|Tile|Costume)Counter|lastShop(FurniturePack|Fence|Tile|Costume)\d"
        + @"|Shop(Fence|Tile)RestPurchasable\d|(SpecialBox|ChristmasBox)?ContinuousDrawOwn(Num|Max)"
        + @"|IsRandomCostumeFirstAwake|OriginalTypeCone|SpecialTypeCone|CupType"
        + @"|FurnitureLastDeleted|IsRibbonCut\d+|WelcomeBackOwedPay|PocketMoney\w+|Knows(Patience|(Fence)?Rows))$")]
    private static partial Regex LeftOut();

    /// <summary>
    /// Only reserves the load: the game quits after the last tap, and the next start on this folder
    /// does the loading. The player is disposed on return, which frees the folder for its
    /// successor.
    /// </summary>
    private static void ReserveLoad(ScenePlayer first)
    {
        using var play = OtherMachine(first);
        play.Start();

        // The settings open only after the first tutorial.
        new Regular(play).PlayUntil(TimeSpan.Zero);
        play.OpenCloud();
        play.ConfirmCloud(CloudTaps.LoadButton);
        play.Wait(seconds: 6.5);
        play.Tap("Option/Option");
        Assert.True(play.Stage.HasQuit);
    }

    /// <summary>
    /// Each call returns a new player on the same "other" folder, so a later one finds what an
    /// earlier one stored. The caller disposes it.
    /// </summary>
    private static ScenePlayer OtherMachine(ScenePlayer first)
    {
        var play = new ScenePlayer(dataFolder: Path.Combine(first.DataFolder, "other"), calendar: new(first.Calendar.GetUtcNow()))
        {
            IsNewcomer = true,
        };
        play.Application.Get<LocalSavedGames>().Folder = first.Application.Get<LocalSavedGames>().Folder;
        return play;
    }

    /// <summary>
    /// Finds the keys by letting each cloud field read the fresh record into an empty set of
    /// changes and collecting what was touched. The four index keys are added by hand.
    /// </summary>
    private static HashSet<string> CarriedKeys(ScenePlayer play)
    {
        var record = Record(play);
        var changes = new CloudChanges(default);
        foreach (var field in CloudFields.All)
            field.Read(record[field.Name], changes);
        return [.. changes.Keys, "FurnitureDataNextIndex", "FenceDataNextIndex", "TileDataNextIndex", "PetDataNextIndex"];
    }

    /// <summary>An empty text stands for an absent record.</summary>
    private static Dictionary<string, string> StoredValues(ScenePlayer play)
    {
        var preferences = play.Application.Get<Preferences>();
        return preferences.Keys.Where(key => preferences.Get(key, "") != "").ToDictionary(key => key, key => preferences.Get(key, ""));
    }

    /// <summary>
    /// An anonymous type compares member by member, so two of these are equal when their values
    /// are. The achievements are joined into one text because an array would compare by reference.
    /// </summary>
    private static object Possessions(ScenePlayer play) => new
    {
        Coins = play.Get<CoinPersistence>().Value,
        Clovers = play.Get<CloverPersistence>().Value,
        Level = play.Get<User>().CurrentLevel,
        Pets = play.Get<Pet>().All.Count,
        Furniture = play.Get<Furniture>().GetOwnNum(),
        Fences = play.Get<Fence>().GetOwnNum(),
        Tiles = play.Get<Tile>().GetOwnNum(),
        Achievements = string.Join(' ', Achievement.All.Select(achievement => $"{achievement.Name}={play.ProgressOf(achievement.Key)}")),
        InThePark = play.Find("Play").GetBelow<FurnitureGameObject>().Count(piece => piece.Object.IsActive),
    };
}
