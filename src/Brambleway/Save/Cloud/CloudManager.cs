using System.Globalization;
using Brambleway;
using Engine;
using Vesk.Localize;

namespace Vesk.Persistence;

/// <summary>Keeps one copy of the game with the saved-games service, and the reservation to load it at the next start.</summary>
public abstract class CloudManager
{
    /// <summary>The oldest format that can be read.</summary>
    public const int OldestVersionCode = 100;
    public const int VersionCode = 106;
    public const string FileName = "json_data";

    private const string ReserveKey = "IsReserveCloudLoad";

    /// <summary>The general patterns of ja-JP, zh-CN, ko-KR and en-US are spelled out: a machine may have no culture data.</summary>
    private static readonly DateTimeFormatInfo Korean = new() { AMDesignator = "오전", PMDesignator = "오후" };

    [Inject] private readonly ISavedGames savedGames = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly PrefsOptimizer optimizer = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Clocks clocks = null!;

    private SavedGame? game;
    private Action<bool>? onSaveCompleteAction;
    private bool isCloudDataExist;

    public bool IsSynchronizing { get; private set; }

    public bool IsReachable => savedGames.IsReachable;

    public bool IsReserveLoad
    {
        get => preferences.Get(ReserveKey, false);
        set => preferences.Set(ReserveKey, value);
    }

    /// <summary>Whether the last read found exactly what was saved last.</summary>
    protected bool IsSaveSuccess { get; set; }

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

    public abstract bool IsCurrentDataVersionCodeBiggerThanOrEqualCloud();

    public string GetLastSaveDateTimeText()
    {
        var stamp = GetLastSaveDateTime();
        if (stamp == 0)
            return "-";
        var date = DateTime.FromBinary(stamp);
        return language.SelectedLanguage switch
        {
            SystemLanguage.Japanese => date.ToString("yyyy/MM/dd H:mm:ss", CultureInfo.InvariantCulture),
            SystemLanguage.ChineseTraditional => date.ToString("yyyy/M/d H:mm:ss", CultureInfo.InvariantCulture),
            SystemLanguage.Korean => date.ToString("yyyy. M. d. tt h:mm:ss", Korean),
            _ => date.ToString("M/d/yyyy h:mm:ss tt", CultureInfo.InvariantCulture),
        };
    }

    /// <summary>Needs an earlier successful read. The read-back always reports; a failed or late commit reports as well.</summary>
    public void Save(Action<bool>? onSaveComplete)
    {
        onSaveCompleteAction = onSaveComplete;
        BuildData();
        SaveGameData();
        Synchronize(isRead => onSaveComplete?.Invoke(isRead && IsSaveSuccess));
    }

    public void ReserveLoad()
    {
        IsReserveLoad = true;
        optimizer.SaveImmediately();
    }

    /// <summary>Replaces the local game with the fetched record. False if the local game stays.</summary>
    public bool Load()
    {
        var isLoaded = LoadGameData();
        IsReserveLoad = false;
        return isLoaded;
    }

    protected abstract void BuildData();

    protected abstract void SaveGameData();

    protected virtual bool LoadGameData() => true;

    /// <summary>Decodes what was read; true if it is usable.</summary>
    protected abstract bool FetchData(byte[] data);

    /// <summary>The timestamp of the record in memory; 0 if there is none.</summary>
    protected abstract long GetLastSaveDateTime();

    protected void SaveGame(byte[] savedData, TimeSpan totalPlaytime)
    {
        if (game == null)
            OnSavedGameWritten(false);
        else
            savedGames.Commit(game, savedData, totalPlaytime, $"Saved game at {clocks.Now}", OnSavedGameWritten);
    }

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

    private void OnSavedGameWritten(bool isSuccess)
    {
        if (isSuccess)
            Synchronize(_ => onSaveCompleteAction?.Invoke(true));
        else
            onSaveCompleteAction?.Invoke(false);
    }
}
