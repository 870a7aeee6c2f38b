using System.Text;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Gives the cloud manager the game's record, its encoding and its version rules.</summary>
public sealed class BramblewayCloudManager(CloudRecorder recorder) : CloudManager
{
    /// <summary>The record that was last built or read.</summary>
    private BramblewayData? bramblewayData;
    private string? saveValidateData;

    public override bool IsCurrentDataVersionCodeBiggerThanOrEqualCloud() => !(bramblewayData?.VersionCode > VersionCode);

    protected override void BuildData() => bramblewayData = recorder.Build();

    protected override void SaveGameData()
    {
        saveValidateData = bramblewayData!.ToJson();
        SaveGame(Encoding.UTF8.GetBytes(GzipCompressor.Compress(saveValidateData)), TimeSpan.Zero);
    }

    protected override bool LoadGameData() => bramblewayData != null && recorder.BeginRestore(bramblewayData);

    protected override bool FetchData(byte[] data)
    {
        var json = GzipCompressor.Decompress(Encoding.UTF8.GetString(data));
        IsSaveSuccess = json == saveValidateData;
        bramblewayData = BramblewayData.Parse(json);
        return IsUsable(bramblewayData);
    }

    protected override long GetLastSaveDateTime() => bramblewayData?.Date ?? 0;

    /// <summary>A newer build's record cannot be checked here. It counts as data, so that no save replaces it.</summary>
    private bool IsUsable(BramblewayData? record) =>
        record is { Date: not 0, VersionCode: >= OldestVersionCode } && (record.VersionCode > VersionCode || recorder.IsSound(record));
}
