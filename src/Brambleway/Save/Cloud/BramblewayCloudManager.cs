using System.Text;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Gives the cloud manager the game's record, its encoding and its version rules.</summary>
public sealed class BramblewayCloudManager(CloudRecorder recorder) : CloudManager
{
    /// <summary>The record that was last built or read.</summary>
    private BramblewayData? bramblewayData;
    private string? saveValidateData;

    public override bool IsCurrentDataVersionCodeBiggerThanOrEqualCloud()
    {
        const string name = nameof(IsCurrentDataVersionCodeBiggerThanOrEqualCloud);
        if (bramblewayData is not { VersionCode: var version })
            return true;
        Log($"{name} CLOUD_DATA_VERSION_CODE_REFACTORING <= bramblewayData.versionCode : {version >= OldestVersionCode}");
        Log($"{name} bramblewayData.versionCode <= CLOUD_DATA_VERSION_CODE : {version <= VersionCode}");
        return version <= VersionCode;
    }

    protected override void BuildData()
    {
        Logger.Debug("============================== BramblewayCloudManager Brambleway BuildData ==============================", nameof(CloudManager));
        bramblewayData = recorder.Build();
    }

    protected override void SaveGameData()
    {
        saveValidateData = bramblewayData!.ToJson();
        SaveGame(Encoding.UTF8.GetBytes(GzipCompressor.Compress(saveValidateData)), TimeSpan.Zero);
    }

    protected override bool LoadGameData()
    {
        LogStep("BramblewayCloudManager Load Json");
        return bramblewayData != null && recorder.BeginRestore(bramblewayData);
    }

    protected override bool FetchData(byte[] data)
    {
        LogStep("CloudManager Fetch Data");
        Log($"CloudManager Fetch Data json is null : {data.Length == 0}");
        var json = GzipCompressor.Decompress(Encoding.UTF8.GetString(data));
        IsSaveSuccess = json == saveValidateData;
        if (saveValidateData != null)
            LogStep("CloudManager saveValidateData is matched with decompressed");
        bramblewayData = BramblewayData.Parse(json);
        Log($"CloudManager Fetch Data json date : {GetLastSaveDateTimeText()}");
        var fault = data.Length == 0 ? "json null" : FindFault();
        LogStep(fault == null ? "CloudManager Fetch Data Success" : $"CloudManager Fetch Data Fail {fault}");
        return fault == null;
    }

    protected override long GetLastSaveDateTime()
    {
        Log($"GetLastSaveDateTime bramblewayData == null? {bramblewayData == null} {bramblewayData?.Date}");
        return bramblewayData?.Date ?? 0;
    }

    private static void LogStep(string step) => Log($"{step} *******=============");

    /// <summary>A newer build's record cannot be checked here. It counts as data, so that no save replaces it.</summary>
    private string? FindFault() => bramblewayData switch
    {
        null => "bramblewayData null",
        { Date: 0 } => "bramblewayData.date 0",
        { VersionCode: < OldestVersionCode } => "bramblewayData.versionCode smaller than CLOUD_DATA_VERSION_CODE_REFACTORING",
        { VersionCode: <= VersionCode } when !recorder.IsSound(bramblewayData) => "bramblewayData damaged",
        _ => null,
    };
}
