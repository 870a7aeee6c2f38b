/*
 * Derives, by reflection over StoredAttribute, the names and the member order that RecordWriter
 * puts into the stream and RecordReader looks up. MembersOf walks the base classes through
 * Declared, and NameOf reads the mark of the type itself. Both keep their results in static
 * dictionaries, so reflection runs once per type.
 */
using System.Reflection;
using System.Runtime.Serialization;

namespace Vesk.Util;

/// <summary>What the writer and the reader of records agree on.</summary>
internal static class RecordFormat
{
    public const string Library = "Brambleway";
    public const string EnumValue = "value__";
    public const string ListItems = "_items";
    public const string ListSize = "_size";

    private static readonly Dictionary<Type, Member[]> Members = [];
    private static readonly Dictionary<Type, string> TypeNames = [];

    /// <summary>All fields, the base class's first.</summary>
    public static Member[] MembersOf(Type type)
    {
        // OrderBy is stable, so only marked fields move: base fields a and b (last) with subclass
        // field c give a, c, b.
        if (!Members.TryGetValue(type, out var members))
            Members[type] = members = [.. Declared(type).OrderBy(static member => member.IsLast)];
        return members;
    }

    /// <summary>The stored name of a type.</summary>
    public static string NameOf(Type type)
    {
        if (!TypeNames.TryGetValue(type, out var name))
            TypeNames[type] = name = MarkOf(type).Name;
        return name;
    }

    public static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    public static Type ItemOf(Type list) => list.GetGenericArguments()[0];

    /// <summary>
    /// Each level lists only its own fields, because GetFields on a subclass would omit private
    /// base fields. An enum's single instance field needs no mark; any other unmarked field throws.
    /// </summary>
    private static IEnumerable<Member> Declared(Type? type) => type == null ? [] : Declared(type.BaseType).Concat(type
        .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        .Select(field => type.IsEnum ? new Member(EnumValue, false, field) : new Member(MarkOf(field).Name, MarkOf(field).IsLast, field)));

    private static StoredAttribute MarkOf(MemberInfo member) => member.GetCustomAttribute<StoredAttribute>(inherit: false)
        ?? throw new SerializationException($"{member.DeclaringType?.Name}.{member.Name} has no stored name.");

    public readonly record struct Member(string Name, bool IsLast, FieldInfo Field);
}
