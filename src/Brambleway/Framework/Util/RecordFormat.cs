using System.Collections;
using System.Reflection;

namespace Vesk.Util;

/// <summary>What the writer and the reader of records agree on.</summary>
internal static class RecordFormat
{
    public const string Library = "Brambleway";
    public const string EnumValue = "value__";
    public const string ListItems = "_items";
    public const string ListSize = "_size";

    private static readonly Dictionary<Type, FieldInfo[]> Fields = [];

    /// <summary>The public fields in the order of their declaration.</summary>
    public static FieldInfo[] FieldsOf(Type type)
    {
        if (!Fields.TryGetValue(type, out var fields))
            Fields[type] = fields = type.GetFields(BindingFlags.Instance | BindingFlags.Public);
        return fields;
    }

    /// <summary>Stored names do not know the game's own namespace, so that it can change: "Tile+Data".</summary>
    public static string NameOf(Type type) => type.FullName!.Replace("Brambleway.", "");

    public static bool IsList(Type type) => typeof(IList).IsAssignableFrom(type);

    public static Type ItemOf(Type list) => list.GetGenericArguments()[0];
}
