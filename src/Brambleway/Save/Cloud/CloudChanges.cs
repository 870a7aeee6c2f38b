using System.Globalization;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>The preference changes that a cloud record implies, collected so that none is written before all are validated.</summary>
public sealed class CloudChanges(DateTime now)
{
    /// <summary>Null removes the key.</summary>
    private readonly Dictionary<string, string?> values = [];

    public DateTime Now => now;

    public IReadOnlyCollection<string> Keys => values.Keys;

    public void Set<T>(string key, T value) => values[key] = Convert.ToString(value, CultureInfo.InvariantCulture);

    /// <summary>An absent record or stamp travels as "", which removes the key. Null changes nothing.</summary>
    public void SetRecord(string key, string? text)
    {
        if (text != null)
            values[key] = text == "" ? null : text;
    }

    public void WriteTo(Preferences preferences)
    {
        foreach (var (key, text) in values)
        {
            if (text == null)
                preferences.Remove(key);
            else
                preferences.Set(key, text);
        }
    }
}
