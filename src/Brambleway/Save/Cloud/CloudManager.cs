/*
 * Fetches, checks and replaces the one cloud copy of the game, and holds the flag that asks for it
 * at the next start. Synchronize opens and reads the saved game and, through EndSynchronizing and
 * FetchData, sets the fields that Save, Load and the queries work from, so it has to run before
 * they can say anything about the cloud. Save commits a record built by CloudRecorder, then
 * synchronizes again to compare what arrived. Load passes the fetched record to CloudRecorder,
 * which fills the stores later. Results come back through callbacks.
 */
using System.Globalization;
using System.Text;
using Brambleway;
using Engine;
using Vesk.Localize;

namespace Vesk.Persistence;

/// <summary>Keeps one copy of the game with the saved-games service, and the reservation to load it at the next start.</summary>
public sealed class CloudManager(CloudRecorder recorder)
{
    /// <summary>The oldest format that can be read.</summary>
    public const int OldestVersionCode = 100;
    /// <summary>
    /// Written into the records that CloudRecorder builds. Versions 100 to 106 are checked for
    /// damage; a 107 counts as data but is refused by
    /// IsCurrentDataVersionCodeBiggerThanOrEqualCloud.
    /// </summary>
    public const int VersionCode = 106;
    public const string FileName = "json_data";

    private const string ReserveKey = "IsReserveCloudLoad";

    [Inject] private readonly ISavedGames savedGames = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly PrefsOptimizer optimizer = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Clocks clocks = null!;

    /// <summary>
    /// Set once opening succeeds and kept if a later opening fails. Save commits to it.
    /// </summary>
    private SavedGame? game;

    /// <summary>The record that was last read.</summary>
    private BramblewayData? bramblewayData;

    /// <summary>What the last read gave.</summary>
    private string? readJson;
    /// <summary>
    /// Reset when a read starts, whereas bramblewayData and readJson keep their earlier values if
    /// that read fails. Check this flag before relying on the record.
    /// </summary>
    private bool isCloudDataExist;

    public bool IsSynchronizing { get; private set; }

    public bool IsReachable => savedGames.IsReachable;

    public bool IsReserveLoad
    {
        get => preferences.Get(ReserveKey, false);
        set => preferences.Set(ReserveKey, value);
    }

    /// <summary>Reads the saved game. While a read is in flight, another request is dropped without an answer.</summary>
    public void Synchronize(Action<bool>? onComplete)
    {
        Log($"CloudManager Synchronize isSynchronizing : {IsSynchronizing}");
        if (IsSynchronizing)
            return;
        isCloudDataExist = false;
        IsSynchronizing = true;
        Log("CloudManager OpenSavedGame ");
        savedGames.Open(FileName, opened =>
        {
            // Null means that opening failed. Otherwise the opened game is kept for Save before
            // its data is read.
            if (opened == null)
                EndSynchronizing(null, onComplete);
            else
                savedGames.Read(game = opened, data => OnSavedGameDataRead(data, onComplete));
        });
    }

    /// <summary>Whether the last read gave a usable record.</summary>
    public bool IsCloudDataExist()
    {
        Log($"isCloudDataExist {isCloudDataExist}");
        return isCloudDataExist;
    }

    public bool IsCurrentDataVersionCodeBiggerThanOrEqualCloud()
    {
        const string name = nameof(IsCurrentDataVersionCodeBiggerThanOrEqualCloud);
        // With no record there is nothing newer to protect, so a save may go ahead.
        if (bramblewayData is not { VersionCode: var version })
            return true;
        Log($"{name} CLOUD_DATA_VERSION_CODE_REFACTORING <= bramblewayData.versionCode : {version >= OldestVersionCode}");
        Log($"{name} bramblewayData.versionCode <= CLOUD_DATA_VERSION_CODE : {version <= VersionCode}");
        return version <= VersionCode;
    }

    public string GetLastSaveDateTimeText()
    {
        Log($"GetLastSaveDateTime bramblewayData == null? {bramblewayData == null} {bramblewayData?.Date}");
        // A record without a date shows the same dash as no record.
        if (bramblewayData is not { Date: not 0 and var stamp })
            return "-";
        // The translation must hold two parts, as in "AM|PM", which gives halves[0] = "AM" and
        // halves[1] = "PM".
        var halves = language.GetTranslated(Language.Id.MorningAfternoon).Split('|');
        var names = new DateTimeFormatInfo { AMDesignator = halves[0], PMDesignator = halves[1] };
        return DateTime.FromBinary(stamp).ToString(language.GetTranslated(Language.Id.DateAndTime), names);
    }

    /// <summary>Needs an earlier successful read. It has succeeded if the same record can be read back.</summary>
    public void Save(Action<bool> onComplete)
    {
        if (game == null)
        {
            onComplete(false);
            return;
        }
        Logger.Debug("============================== BramblewayCloudManager Brambleway BuildData ==============================", nameof(CloudManager));
        // The record contains the current time, so building it twice would give different texts.
        // The read-back must be compared with this very text.
        var json = recorder.Build().ToJson();
        var data = Encoding.UTF8.GetBytes(GzipCompressor.Compress(json));
        savedGames.Commit(game, data, TimeSpan.Zero, $"Saved game at {clocks.Now}", isWritten =>
        {
            // A finished commit is not yet a success: the data is read again, which also renews
            // the record, its date and the opened game.
            if (isWritten)
                Synchronize(isRead => onComplete(isRead && IsSaved(json)));
            else
                onComplete(false);
        });
    }

    public void ReserveLoad()
    {
        // The flag must be saved at once, as ReservedCloudLoad looks for it only after a restart.
        IsReserveLoad = true;
        optimizer.SaveImmediately();
    }

    /// <summary>Replaces the local game with the fetched record. False if the local game stays.</summary>
    public bool Load()
    {
        LogStep("BramblewayCloudManager Load Json");
        // This only leaves a pending file. The stores change when GameDataLoader.Load calls
        // CloudRecorder.FinishRestore.
        var isLoaded = bramblewayData != null && recorder.BeginRestore(bramblewayData);
        IsReserveLoad = false;
        return isLoaded;
    }

    private static void Log(string line) => Logger.Debug($"=============******* {line}", nameof(CloudManager));

    private static void LogStep(string step) => Log($"{step} *******=============");

    private bool IsSaved(string json)
    {
        LogStep("CloudManager saveValidateData is matched with decompressed");
        Log($"CloudManager Save isSaveSuccess {readJson == json}");
        return readJson == json;
    }

    /// <summary>Decodes what was read; true if it is usable.</summary>
    private bool FetchData(byte[] data)
    {
        LogStep("CloudManager Fetch Data");
        Log($"CloudManager Fetch Data json is null : {data.Length == 0}");
        // Both fields are set before the check, so even a refused record can still give its date
        // and version.
        readJson = GzipCompressor.Decompress(Encoding.UTF8.GetString(data));
        bramblewayData = BramblewayData.Parse(readJson);
        Log($"CloudManager Fetch Data json date : {GetLastSaveDateTimeText()}");
        // The first matching case decides: no record, no date, too old, then damaged.
        var fault = data.Length == 0 ? "json null" : FindFault();
        LogStep($"CloudManager Fetch Data {(fault == null ? "Success" : $"Fail {fault}")}");
        return fault == null;
    }

    /// <summary>A newer build's record cannot be checked here. It counts as data, so that no save replaces it.</summary>
    private string? FindFault() => bramblewayData switch
    {
        null => "bramblewayData null",
        { Date: 0 } => "bramblewayData.date 0",
        { VersionCode: < OldestVersionCode } => "bramblewayData.versionCode smaller than CLOUD_DATA_VERSION_CODE_REFACTORING",
        { VersionCode: <= VersionCode } when !recorder.IsSound(bramblewayData) => "bramblewayData damaged",
        _ => null,
    };

    private void OnSavedGameDataRead(byte[]? data, Action<bool>? onComplete)
    {
        Log($"CloudManager OnSavedGameDataRead status {(data == null ? "InternalError" : "Success")}");
        EndSynchronizing(data, onComplete);
    }

    private void EndSynchronizing(byte[]? data, Action<bool>? onComplete)
    {
        try
        {
            // Must be set before the callback, which may ask IsCloudDataExist.
            isCloudDataExist = data != null && FetchData(data);
            // Reports whether reading worked, not whether the record is usable: empty data gives
            // true here while isCloudDataExist is false.
            onComplete?.Invoke(data != null);
        }
        finally
        {
            // Cleared even if decoding or the callback throws, or later requests would be dropped.
            // During the callback it is still true.
            IsSynchronizing = false;
        }
    }
}
