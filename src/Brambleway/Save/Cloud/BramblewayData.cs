using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brambleway;

/// <summary>A cloud record: one JSON object with the members of <see cref="CloudFields"/>.</summary>
public sealed class BramblewayData(JsonObject members)
{
    private static readonly JsonSerializerOptions Format = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>When it was saved, in the form of <see cref="DateTime.ToBinary"/>; 0 means never.</summary>
    public long Date { get; } = (long?)members["date"] ?? 0;

    public int VersionCode { get; } = (int?)members["versionCode"] ?? 0;

    public JsonNode? this[string name] => members[name];

    /// <summary>Null if the text is not a record with a possible date and version.</summary>
    public static BramblewayData? Parse(string json)
    {
        try
        {
            var record = JsonNode.Parse(json) is JsonObject members ? new BramblewayData(members) : null;
            _ = DateTime.FromBinary(record?.Date ?? 0);
            return record;
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or FormatException or ArgumentException)
        {
            return null;
        }
    }

    public string ToJson() => members.ToJsonString(Format);
}
