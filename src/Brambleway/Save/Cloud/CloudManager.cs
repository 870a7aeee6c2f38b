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
    public const int VersionCode = 106;
    public const string FileName = "json_data";

    private const string ReserveKey = "IsReserveCloudLoad";

    [Inject] private readonly ISavedGames savedGames = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly PrefsOptimizer optimizer = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Clocks clocks = null!;

    private SavedGame? game;

    /// <summary>The record that was last read.</summary>
    private BramblewayData? bramblewayData;

    /// <summary>What the last read gave.</summary>
    private string? readJson;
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
        if (IsSynchronizing)
            return;
        isCloudDataExist = false;
        IsSynchronizing = true;
        savedGames.Open(FileName, opened =>
        {
            if (opened == null)
                EndSynchronizing(null, onComplete);
            else
                savedGames.Read(game = opened, data => EndSynchronizing(data, onComplete));
        });
    }

    /// <summary>Whether the last read gave a usable record.</summary>
    public bool IsCloudDataExist() => isCloudDataExist;

    public bool IsCurrentDataVersionCodeBiggerThanOrEqualCloud() => !(bramblewayData?.VersionCode > VersionCode);

    public string GetLastSaveDateTimeText()
    {
        if (bramblewayData is not { Date: not 0 and var stamp })
            return "-";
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
        var json = recorder.Build().ToJson();
        var data = Encoding.UTF8.GetBytes(GzipCompressor.Compress(json));
        savedGames.Commit(game, data, TimeSpan.Zero, $"Saved game at {clocks.Now}", isWritten =>
        {
            if (isWritten)
                Synchronize(isRead => onComplete(isRead && readJson == json));
            else
                onComplete(false);
        });
    }

    public void ReserveLoad()
    {
        IsReserveLoad = true;
        optimizer.SaveImmediately();
    }

    /// <summary>Replaces the local game with the fetched record. False if the local game stays.</summary>
    public bool Load()
    {
        var isLoaded = bramblewayData != null && recorder.BeginRestore(bramblewayData);
        IsReserveLoad = false;
        return isLoaded;
    }

    /// <summary>Decodes what was read; true if it is usable.</summary>
    private bool FetchData(byte[] data)
    {
        readJson = GzipCompressor.Decompress(Encoding.UTF8.GetString(data));
        bramblewayData = BramblewayData.Parse(readJson);
        return IsUsable(bramblewayData);
    }

    /// <summary>A newer build's record cannot be checked here. It counts as data, so that no save replaces it.</summary>
    private bool IsUsable(BramblewayData? record) =>
        record is { Date: not 0, VersionCode: >= OldestVersionCode } && (record.VersionCode > VersionCode || recorder.IsSound(record));

    private void EndSynchronizing(byte[]? data, Action<bool>? onComplete)
    {
        try
        {
            isCloudDataExist = data != null && FetchData(data);
            onComplete?.Invoke(data != null);
        }
        finally
        {
            IsSynchronizing = false;
        }
    }
}
