/*
 * Rebuilds an object of a requested type from the bytes of a binary object stream. Read decodes
 * them, and Make checks each value against the type expected at that place. Records go on to
 * MakeRecord and lists to MakeList, which both call Make again for what they hold. Failures leave
 * Read as SerializationException or InvalidCastException.
 */
using System.Collections;
using System.Formats.Nrbf;
using System.Runtime.CompilerServices;
using System.Runtime.Serialization;

namespace Vesk.Util;

/// <summary>
/// Reads one record of an expected type. The stream only fills fields: type names in it never decide which types are created.
/// </summary>
internal static class RecordReader
{
    private const int LongestList = 10_000;

    public static object Read(byte[] bytes, Type type)
    {
        try
        {
            return Make(NrbfDecoder.Decode(new MemoryStream(bytes)), type);
        }
        catch (Exception exception) when (exception is not (SerializationException or InvalidCastException))
        {
            // The decoder throws many kinds of exception on damaged bytes.
            throw new SerializationException($"The text holds no whole {type.Name}.", exception);
        }
    }

    /// <summary>
    /// The list case must come first, since NameOf throws for a List type, which has no stored
    /// name. Plain values need exactly the expected type: a stored long does not fit an int field.
    /// </summary>
    private static object Make(object? value, Type type) => value switch
    {
        ClassRecord record when RecordFormat.IsList(type) => MakeList(record, type),
        ClassRecord record when record.TypeName.FullName == RecordFormat.NameOf(type) => MakeRecord(record, type),
        not null when value.GetType() == type => value,
        SerializationRecord other => throw new InvalidCastException($"{other.TypeName.FullName} is no {type.Name}."),
        _ => throw new InvalidCastException($"{value ?? "Nothing"} is no {type.Name}."),
    };

    /// <summary>A field that an older record lacks stays empty. An unknown member shows that the record is damaged.</summary>
    private static object MakeRecord(ClassRecord record, Type type)
    {
        if (type.IsEnum)
            return Enum.ToObject(type, record.GetInt32(RecordFormat.EnumValue));
        // No constructor or field initialiser runs, so a field missing from the record stays 0 or
        // null.
        var made = RuntimeHelpers.GetUninitializedObject(type);
        // Counts down for each known member found: three stored members of which the type knows
        // two leave 1, and the record is refused.
        var unknown = record.MemberNames.Count();
        foreach (var (name, _, field) in RecordFormat.MembersOf(type))
        {
            if (!record.HasMember(name))
                continue;
            unknown--;
            var value = record.GetRawValue(name);
            // A null leaves a reference field empty, but for a value type it goes to Make, which
            // throws.
            if (value != null || field.FieldType.IsValueType)
                field.SetValue(made, Make(value, field.FieldType));
        }
        return unknown == 0 ? made : throw new SerializationException($"The text holds more than a {type.Name}.");
    }

    private static IList MakeList(ClassRecord record, Type type)
    {
        var list = (IList)Activator.CreateInstance(type)!;
        var stored = record.GetArrayRecord(RecordFormat.ListItems);
        // The length is checked before GetArray allocates the array.
        if (stored is not SZArrayRecord<SerializationRecord> { Length: <= LongestList } items)
            throw new SerializationException($"The text holds no {type.Name} of a sensible length.");
        // The stored array may be longer than the list: with 4 slots and a size of 3, the last
        // slot is ignored.
        foreach (var item in items.GetArray().Take(record.GetInt32(RecordFormat.ListSize)))
            list.Add(Make(item, RecordFormat.ItemOf(type)));
        return list;
    }
}
