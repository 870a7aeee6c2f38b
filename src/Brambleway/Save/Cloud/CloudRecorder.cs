using System.Runtime.Serialization;
using System.Text.Json.Nodes;
using Engine;
using Vesk.Application;
using Vesk.Persistence;
using Vesk.Third;
using static Vesk.Util.Util;

namespace Brambleway;

/// <summary>
/// Builds the cloud record from the stores, and restores one. The record is first written to a file that is deleted once all
/// stores are saved, so an interrupted restore is repeated at the next start.
/// </summary>
public sealed class CloudRecorder(Preferences preferences, [Inject("PlainPreferences")] Preferences plain)
{
    private const string RetentionKey = "retentionStamp";

    /// <summary>
    /// Identifies the last file that was restored or given up. The preferences are saved last, so with it the whole restore is saved.
    /// </summary>
    private const string RestoredKey = "restoredCloudFile";

    private readonly string pendingFile = Path.Combine(preferences.Folder, "restore.pending");

    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly RecordPlace place = null!;
    [Inject] private readonly SaveBackup backup = null!;
    [Inject] private readonly Status status = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Clocks clocks = null!;

    /// <summary>Whether a waiting record could not be restored. The local game then stays.</summary>
    public bool HasRestoreFailed { get; private set; }

    private Model[] Models =>
    [
        new("furniture", furniture.SaveToCloud, furniture.LoadFromCloud, DeserializeStringSerializedToObj<Furniture.Data>),
        new("fence", fence.SaveToCloud, fence.LoadFromCloud, DeserializeStringSerializedToObj<Fence.Data>),
        new("tile", tile.SaveToCloud, tile.LoadFromCloud, DeserializeStringSerializedToObj<Tile.Data>),
        new("pet", pet.SaveToCloud, pet.LoadFromCloud, DeserializeStringSerializedToObj<Pet.Data>),
    ];

    public BramblewayData Build()
    {
        var members = new JsonObject(CloudFields.All.Select(field => KeyValuePair.Create(field.Name, (JsonNode?)field.Build(preferences))))
        {
            ["playTime"] = status.TotalPlayTime,
            [RetentionKey] = plain.Get(RetentionKey, ""),
            ["date"] = clocks.Now.ToBinary(),
            ["versionCode"] = CloudManager.VersionCode,
        };
        foreach (var model in Models)
        {
            var texts = model.Save();
            members[model.Name + "NextIndex"] = texts.Length;
            members[model.Name + "Data"] = CloudField.ListOf(texts.Select(text => (JsonNode)(text ?? "")));
        }
        return new(members);
    }

    public bool IsSound(BramblewayData record) => Decode(record) != null;

    /// <summary>Copies the old files and leaves the record for <see cref="FinishRestore"/>. False if nothing will change.</summary>
    public bool BeginRestore(BramblewayData record)
    {
        if (!IsSound(record) || !backup.Keep("before-cloud-load"))
            return false;
        return TryFile(() => SafeFile.Replace(pendingFile, System.Text.Encoding.UTF8.GetBytes(record.ToJson())));
    }

    /// <summary>
    /// Writes a waiting record into the loaded stores. The models read them afterwards. If they were saved only later, or if the file
    /// cannot be read or deleted now, it is still there at the next start, but must not replace the game that was played since.
    /// </summary>
    public void FinishRestore()
    {
        if (!File.Exists(pendingFile))
            return;
        var file = $"{File.GetLastWriteTimeUtc(pendingFile).Ticks}";
        if (preferences.Get(RestoredKey, "") != file)
        {
            // Moving the records saves the preferences, which must not call the file restored yet.
            var game = ReadPending() is { } waiting && place.MoveToFiles() ? waiting : null;
            preferences.Set(RestoredKey, file);
            HasRestoreFailed = game == null;
            if (game != null && !Write(game))
                return;
        }
        TryFile(() => File.Delete(pendingFile));
    }

    private static bool TryFile(Action access) => SafeFile.Try(
        access, reason => Logger.Error($"The cloud record cannot be restored: {reason}", nameof(CloudRecorder)));

    private static string?[] TextsOf(BramblewayData record, Model model)
    {
        CloudField.InRange(record[model.Name + "NextIndex"], least: 0);
        string?[] texts = [.. (record[model.Name + "Data"]?.AsArray() ?? []).Select(text => (string?)text)];
        foreach (var text in texts)
            model.Decode(text);
        return texts;
    }

    private Decoded? Decode(BramblewayData record)
    {
        try
        {
            var changes = new CloudChanges(clocks.Now);
            foreach (var field in CloudFields.All)
                field.Read(record[field.Name], changes);
            var playTime = CloudField.InRange(record["playTime"], least: 0);
            return new(changes, playTime, (string?)record[RetentionKey] ?? "", [.. Models.Select(model => (model, TextsOf(record, model)))]);
        }
        catch (Exception exception) when (exception
            is FormatException or InvalidOperationException or ArgumentException or SerializationException or InvalidCastException)
        {
            Logger.Warning($"The cloud record is damaged: {exception.Message}", nameof(CloudRecorder));
            return null;
        }
    }

    private Decoded? ReadPending()
    {
        string? json = null;
        TryFile(() => json = new SafeFile(pendingFile).Read(static stream => new StreamReader(stream).ReadToEnd()));
        return json != null && BramblewayData.Parse(json) is { } record ? Decode(record) : null;
    }

    private bool Write(Decoded game)
    {
        preferences.Set(IAP.RestoreKey, true);
        status.TotalPlayTime = game.PlayTime;
        status.StorePlayTime();
        plain.Set(RetentionKey, game.RetentionStamp);
        status.UpdateRetentionDay();
        game.Changes.WriteTo(preferences);
        soundPlayer.ApplySavedSetting();
        stores.Clear();
        foreach (var (model, texts) in game.Items)
            model.Load(texts.Length, texts);

        // The preferences, which the stores save last, call the file restored.
        return plain.Save() && stores.Save();
    }

    private sealed record Model(string Name, Func<string?[]> Save, Action<int, IReadOnlyList<string?>> Load, Func<string?, object?> Decode);

    private sealed record Decoded(CloudChanges Changes, int PlayTime, string RetentionStamp, (Model Model, string?[] Texts)[] Items);
}
