using System.Runtime.Serialization;
using Vesk.Persistence;

namespace Vesk.Util;

public static partial class Util
{
    /// <summary>Far above the largest record, and small enough that a foreign text cannot fill the memory.</summary>
    private const int LongestRecord = 100_000;

    /// <summary>
    /// The text in which a record is stored: Base64 over a .NET binary object stream. A record is an enumeration value or
    /// a type whose fields are numbers, flags, texts, dates, records, or lists of records.
    /// </summary>
    public static string SerializeObjToString(object obj)
    {
        ArgumentNullException.ThrowIfNull(obj);
        return Convert.ToBase64String(RecordWriter.Write(obj));
    }

    /// <summary>
    /// No text gives the default. Fails with a <see cref="FormatException"/>, a <see cref="SerializationException"/> or,
    /// if the text holds something else than a <typeparamref name="T"/>, an <see cref="InvalidCastException"/>.
    /// </summary>
    public static T? DeserializeStringSerializedToObj<T>(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return default;
        if (text.Length > LongestRecord)
            throw new SerializationException($"{text.Length} characters are no record: it has at most {LongestRecord}.");
        return (T)RecordReader.Read(Convert.FromBase64String(text), Nullable.GetUnderlyingType(typeof(T)) ?? typeof(T));
    }

    /// <summary>Null if the key is absent or its text is no such record.</summary>
    public static T? FindRecord<T>(this Preferences preferences, string key)
        where T : struct
    {
        try
        {
            return DeserializeStringSerializedToObj<T?>(preferences.Get(key, ""));
        }
        catch (Exception exception) when (exception is FormatException or SerializationException or InvalidCastException)
        {
            Logger.Warning($"{key} cannot be read: {exception.Message}", nameof(Util));
            return null;
        }
    }
}
