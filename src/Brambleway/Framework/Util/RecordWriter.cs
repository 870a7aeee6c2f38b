/*
 * Turns one record object into the bytes of a binary object stream that RecordReader can read.
 * Write puts down the header and the root record, then empties the queue of postponed lists and
 * closes the stream. WriteRecord and WriteValue call each other, so nested records stand inside
 * their owner, while a list leaves only a reference there. Ids come from one counter for the whole
 * stream, so each call of Write makes its own writer.
 */
using System.Collections;
using System.Runtime.Serialization;

namespace Vesk.Util;

/// <summary>Writes the .NET binary object format, which .NET itself no longer does, as far as our records need it.</summary>
internal sealed class RecordWriter
{
    private const int RootId = 1;
    private const int LibraryId = 2;

    private readonly MemoryStream bytes = new();
    private readonly BinaryWriter writer;

    /// <summary>Lists are written after the record that refers to them.</summary>
    private readonly Queue<Action> behind = new();

    /// <summary>
    /// Ids 1 and 2 belong to the root and the library, so the first one handed out is 3.
    /// </summary>
    private int lastId = LibraryId;

    private RecordWriter() => writer = new BinaryWriter(bytes);

    /// <summary>
    /// The byte that opens each part of the stream. The format fixes these numbers, and the decoder
    /// tells the parts apart by them.
    /// </summary>
    private enum Mark : byte
    {
        Header = 0,
        SystemClass = 4,
        Class = 5,
        Text = 6,
        Array = 7,
        Reference = 9,
        Null = 10,
        End = 11,
        Library = 12,
    }

    private enum Kind : byte
    {
        Primitive = 0,
        Text = 1,
        SystemClass = 3,
        Class = 4,
    }

    public static byte[] Write(object record)
    {
        var writer = new RecordWriter();
        writer.WriteHeader();
        writer.WriteRecord(record, RootId);
        // A queued step may queue more: a list adds its item array, and the items may hold lists
        // of their own. Hence the loop runs until nothing is left.
        while (writer.behind.TryDequeue(out var write))
            write();
        writer.Write(Mark.End);
        return writer.bytes.ToArray();
    }

    private static Kind KindOf(Type type)
    {
        if (type == typeof(string))
            return Kind.Text;
        if (RecordFormat.IsList(type))
            return Kind.SystemClass;
        // Enums count as classes because PrimitiveOf gives null for them. So does an unsupported
        // type such as byte, which then fails in NameOf for want of a stored name.
        return PrimitiveOf(type) == null ? Kind.Class : Kind.Primitive;
    }

    /// <summary>The format's own number of a primitive type.</summary>
    private static byte? PrimitiveOf(Type type) => type.IsEnum ? null : Type.GetTypeCode(type) switch
    {
        TypeCode.Boolean => 1,
        TypeCode.Double => 6,
        TypeCode.Int32 => 8,
        TypeCode.Int64 => 9,
        TypeCode.Single => 11,
        TypeCode.DateTime => 13,
        _ => null,
    };

    /// <summary>
    /// Items stored as "Foo" give System.Collections.Generic.List`1[[Foo, Brambleway]].
    /// </summary>
    private static string ListNameOf(Type list) =>
        $"System.Collections.Generic.List`1[[{RecordFormat.NameOf(RecordFormat.ItemOf(list))}, {RecordFormat.Library}]]";

    /// <summary>Rejects types that could not be read back.</summary>
    private static void RequireRecord(Type type)
    {
        // List itself lies in a System namespace, so a list can be neither the root nor an item of
        // another list. Lists of numbers or texts are refused too.
        if (type.IsArray || type.Namespace?.Split('.')[0] == nameof(System))
            throw new SerializationException($"A {type.Name} cannot be stored in a record.");
    }

    private void WriteHeader()
    {
        Write(Mark.Header);
        // The root's id, the header's id and the format version 1.0. The library follows at once,
        // because classes refer to it by its id.
        foreach (var number in (int[])[RootId, -1, 1, 0])
            writer.Write(number);
        Write(Mark.Library);
        writer.Write(LibraryId);
        writer.Write(RecordFormat.Library);
    }

    private void WriteRecord(object record, int id)
    {
        RequireRecord(record.GetType());
        var members = RecordFormat.MembersOf(record.GetType());
        // The full layout is repeated for every record, even of a type written before. An object
        // reached twice is written twice and read back as two.
        Write(Mark.Class);
        WriteClass(id, RecordFormat.NameOf(record.GetType()), [.. members.Select(member => (member.Name, member.Field.FieldType))]);
        writer.Write(LibraryId);
        foreach (var (_, _, field) in members)
            WriteValue(field.GetValue(record), field.FieldType);
    }

    /// <summary>
    /// The format groups the layout by names, then kinds, then type details, hence three passes in
    /// the same member order. WriteRecord must write the values in that order too.
    /// </summary>
    private void WriteClass(int id, string name, (string Name, Type Type)[] members)
    {
        writer.Write(id);
        writer.Write(name);
        writer.Write(members.Length);
        foreach (var member in members)
            writer.Write(member.Name);
        foreach (var member in members)
            writer.Write((byte)KindOf(member.Type));
        foreach (var member in members)
            WriteTypeDetail(member.Type);
    }

    private void WriteTypeDetail(Type type)
    {
        // Texts have no case here because their kind already says everything.
        switch (KindOf(type))
        {
            case Kind.Primitive:
                writer.Write(PrimitiveOf(type)!.Value);
                break;
            case Kind.SystemClass:
                writer.Write(ListNameOf(type));
                break;
            case Kind.Class:
                writer.Write(RecordFormat.NameOf(type));
                writer.Write(LibraryId);
                break;
        }
    }

    private void WriteValue(object? value, Type type)
    {
        // Primitives carry no mark, since the layout has announced their type. Everything else
        // starts with a mark, which is how a null can stand in its place.
        if (PrimitiveOf(type) != null)
            WritePrimitive(value!);
        else if (value == null)
            Write(Mark.Null);
        else if (value is string text)
            WriteText(text);
        else if (value is IList list && RecordFormat.IsList(type))
            WriteReference(id => WriteList(list, id));
        else
            WriteRecord(value, ++lastId);
    }

    private void WritePrimitive(object value)
    {
        switch (value)
        {
            case bool flag:
                writer.Write(flag);
                break;
            case double number:
                writer.Write(number);
                break;
            case int number:
                writer.Write(number);
                break;
            case long number:
                writer.Write(number);
                break;
            case float number:
                writer.Write(number);
                break;
            case DateTime date:
                // The ticks fit into the lower 62 bits and the kind takes the top two: Utc, which
                // is 1, sets bit 62.
                writer.Write(date.Ticks | (long)date.Kind << 62);
                break;
        }
    }

    private void WriteText(string text)
    {
        Write(Mark.Text);
        writer.Write(++lastId);
        writer.Write(text);
    }

    private void WriteReference(Action<int> write)
    {
        // The id is taken now, so that the reference and the body written later carry the same
        // one.
        var id = ++lastId;
        Write(Mark.Reference);
        writer.Write(id);
        behind.Enqueue(() => write(id));
    }

    private void WriteList(IList list, int id)
    {
        var item = RecordFormat.ItemOf(list.GetType());
        RequireRecord(item);
        Write(Mark.SystemClass);
        writer.Write(id);
        writer.Write(ListNameOf(list.GetType()));
        // Imitates the private fields of List: the item array, the size and the version. Their
        // kinds and type details follow in the same order.
        writer.Write(3);
        writer.Write(RecordFormat.ListItems);
        writer.Write(RecordFormat.ListSize);
        writer.Write("_version");
        foreach (var kind in (Kind[])[Kind.Class, Kind.Primitive, Kind.Primitive])
            writer.Write((byte)kind);
        writer.Write(RecordFormat.NameOf(item) + "[]");
        writer.Write(LibraryId);
        writer.Write(PrimitiveOf(typeof(int))!.Value);
        writer.Write(PrimitiveOf(typeof(int))!.Value);
        // Here the values begin, in the order of the names above. The array is only referred to
        // and comes later, with exactly as many slots as the size says.
        WriteReference(items => WriteItems(list, item, items));
        writer.Write(list.Count);
        writer.Write(0);
    }

    private void WriteItems(IList list, Type item, int id)
    {
        Write(Mark.Array);
        writer.Write(id);
        // A plain array with one dimension, whose length follows.
        writer.Write((byte)0);
        writer.Write(1);
        writer.Write(list.Count);
        writer.Write((byte)KindOf(item));
        WriteTypeDetail(item);
        // Items must not be null: one would be written as a null mark, which RecordReader refuses
        // inside a list.
        foreach (var value in list)
            WriteValue(value, item);
    }

    private void Write(Mark mark) => writer.Write((byte)mark);
}
