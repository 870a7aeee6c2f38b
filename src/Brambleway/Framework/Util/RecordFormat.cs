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

    /// <summary>All fields but those marked NonSerialized, also those behind properties, the base class's first.</summary>
    public static FieldInfo[] FieldsOf(Type type)
    {
        if (!Fields.TryGetValue(type, out var fields))
            Fields[type] = fields = [.. Declared(type).OrderBy(field => field.IsDefined(typeof(StoredLastAttribute)))];
        return fields;
    }

    /// <summary>Stored type names omit the game's namespace, so that it can be renamed: "Tile+Data".</summary>
    public static string NameOf(Type type) => type.FullName!.Replace("Brambleway.", "");

    public static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    public static Type ItemOf(Type list) => list.GetGenericArguments()[0];

    private static IEnumerable<FieldInfo> Declared(Type? type) => type == null ? [] : Declared(type.BaseType).Concat(type
        .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        .Where(field => !field.IsDefined(typeof(NonSerializedAttribute))));
}
