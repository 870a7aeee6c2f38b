/*
 * Checks the text form in which records are saved: Base64 around .NET's binary record format. Copy
 * writes a value and reads it back, which most round trips use. The types at the end declare their
 * stored names with attributes, and two of them share a name so that one can be read as the other.
 * Further tests hold the format to texts saved earlier, to the errors for foreign input and to a
 * time limit.
 */
using System.Diagnostics;
using System.Formats.Nrbf;
using System.Reflection;
using System.Runtime.Serialization;
using Vesk.Util;
using static Vesk.Util.Util;

namespace Brambleway.Tests;

public sealed class RecordTests
{
    [Stored("Costume")]
    public enum Costume
    {
        None,
        Hat,
        Scarf,
    }

    /// <summary>
    /// The texts fail at different steps. The first is not Base64. The cut record and the long run
    /// of letters have lengths divisible by four, so they pass as Base64 and fail as records. Cell
    /// and Costume are sound records of the wrong type, which only the cast refuses.
    /// </summary>
    public static TheoryData<string, Type> Foreign => new()
    {
        { "{}", typeof(FormatException) },
        { "AAEAAAD/////", typeof(SerializationException) },
        { SerializeObjToString(new Pet())[..100], typeof(SerializationException) },
        { SerializeObjToString(new Cell()), typeof(InvalidCastException) },
        { SerializeObjToString(Costume.Hat), typeof(InvalidCastException) },
        { new string('A', 200_000), typeof(SerializationException) },
    };

    [Fact]
    public void A_record_reads_back_with_all_that_it_holds()
    {
        var born = new DateTime(2024, 1, 1, 9, 0, 0, DateTimeKind.Local);
        var pet = Copy(new Pet { name = "Möhre", born = born, cell = new Cell { x = -3, y = 7 }, costumes = [Costume.Scarf, Costume.Hat], isTame = true, weight = 4.5f });

        Assert.Equal("Möhre", pet.name);
        Assert.Equal(born, pet.born);
        Assert.True(pet.isTame);
        Assert.Equal(4.5f, pet.weight);
        // Comparing two DateTime values ignores their kind, so it needs a check of its own.
        Assert.Equal(DateTimeKind.Local, pet.born.Kind);
        Assert.Equal(-3, pet.cell.x);
        Assert.Equal(7, pet.cell.y);
        Assert.Equal([Costume.Scarf, Costume.Hat], pet.costumes!);

        // A missing name must stay null and an empty list must stay empty; the two may not be
        // confused.
        var plain = Copy(new Pet { costumes = [] });
        Assert.Null(plain.name);
        Assert.Empty(plain.costumes!);
    }

    [Fact]
    public void Single_values_read_back_and_no_text_is_the_default()
    {
        Assert.Equal(Costume.Scarf, Copy(Costume.Scarf));
        // A value stored as a plain enum must also be readable as a nullable one.
        Assert.Equal(Costume.Scarf, DeserializeStringSerializedToObj<Costume?>(SerializeObjToString(Costume.Scarf)));
        Assert.Equal(9, Copy(new Cell { y = 9 }).y);
        // Empty or missing text yields the default of the type: null for a class, zeros for a
        // struct.
        Assert.Null(DeserializeStringSerializedToObj<Pet>(""));
        Assert.Equal(0, DeserializeStringSerializedToObj<Cell>(null).x);
    }

    [Fact]
    public void Properties_read_back_and_what_would_not_is_refused()
    {
        Assert.Equal(new Tag("Rex", 3), Copy(new Tag("Rex", 3)));
        // The array member is refused when writing, so the error appears before a save exists that
        // could not be read.
        Assert.Throws<SerializationException>(() => SerializeObjToString(new Scores([1, 2])));
    }

    [Fact]
    public void A_record_from_before_a_field_was_added_is_read_but_not_one_with_an_unknown_field()
    {
        // Both structs are stored as "Cell". The missing y becomes 0, whereas a y that the type
        // does not know is refused instead of being dropped silently.
        var cell = DeserializeStringSerializedToObj<Cell>(SerializeObjToString(new EarlierCell { x = 7 }));
        Assert.Equal((7, 0), (cell.x, cell.y));
        Assert.Throws<SerializationException>(() => DeserializeStringSerializedToObj<EarlierCell>(SerializeObjToString(new Cell())));
    }

    [Fact]
    public void An_item_record_stores_its_id_first_and_its_cell_last()
    {
        var bytes = Convert.FromBase64String(SerializeObjToString(new Fence.Data()));
        // The comparison includes the order, so moving or renaming a stored member makes this
        // fail.
        Assert.Equal(
            ["id", "instanceId", "flipStatus", "status", "worldCellIndex"],
            NrbfDecoder.DecodeClassRecord(new MemoryStream(bytes)).MemberNames);
    }

    [Fact]
    public void An_item_record_that_was_stored_in_the_earlier_order_still_loads()
    {
        // Must stay exactly as it is. The members have to be matched by name, since their order
        // differs from the one written today.
        const string stored =
            "AAEAAAD/////AQAAAAAAAAAMAgAAAApCcmFtYmxld2F5BQEAAAAKRmVuY2UrRGF0YQUAAAAKZmxpcFN0YXR1cwZzdGF0dXMCaWQKaW5zdGFuY2VJ"
            + "ZA53b3JsZENlbGxJbmRleAQEBAAEFUZlbmNlK0RhdGErRmxpcFN0YXR1cwIAAAAMRmVuY2UrU3RhdHVzAgAAAAhGZW5jZStJZAIAAAAIHFZlc2su"
            + "U2VyaWFsaXphYmxlLlZlY3RvcjJJbnQCAAAAAgAAAAUDAAAAFUZlbmNlK0RhdGErRmxpcFN0YXR1cwEAAAAHdmFsdWVfXwAIAgAAAAAAAAAFBAAA"
            + "AAxGZW5jZStTdGF0dXMBAAAAB3ZhbHVlX18ACAIAAAAAAAAABQUAAAAIRmVuY2UrSWQBAAAAB3ZhbHVlX18ACAIAAAAFAAAABwAAAAUGAAAAHFZl"
            + "c2suU2VyaWFsaXphYmxlLlZlY3RvcjJJbnQCAAAAAXgBeQAACAgCAAAAAwAAAP7///8L";
        var fence = DeserializeStringSerializedToObj<Fence.Data>(stored)!;
        Assert.Equal((Fence.Id.Brick, 7, 3, -2), (fence.Id, fence.InstanceId, fence.WorldCellIndex.x, fence.WorldCellIndex.y));
    }

    /// <summary>One record of each type, as games of 2026 store it.</summary>
    [Fact]
    public void Every_record_of_an_earlier_save_is_still_read_and_written_alike()
    {
        // Maps each stored name to its type. Two types of the game's assembly with the same name
        // would make ToDictionary throw; the test types are in another assembly and do not
        // collide.
        var types = typeof(Fence).Assembly.GetTypes().Where(type => type.IsDefined(typeof(StoredAttribute), false))
            .ToDictionary(type => type.GetCustomAttribute<StoredAttribute>()!.Name);
        foreach (var text in File.ReadLines(Path.Combine(AppContext.BaseDirectory, "Save", "earlier-records.txt")))
        {
            var name = NrbfDecoder.DecodeClassRecord(new MemoryStream(Convert.FromBase64String(text))).TypeName.FullName;
            // The type is known only at run time, so the generic method is built by reflection. It
            // is looked up by name alone, which an overload would make ambiguous.
            var read = typeof(Vesk.Util.Util).GetMethod(nameof(DeserializeStringSerializedToObj))!.MakeGenericMethod(types[name]);
            // Writing the record again must give the same text, character for character. The name
            // is compared only so that a failure shows which record it was.
            Assert.Equal((name, text), (name, SerializeObjToString(read.Invoke(null, [text])!)));
        }
    }

    [Theory]
    [MemberData(nameof(Foreign))]
    public void A_text_that_holds_something_else_is_refused(string text, Type error) =>
        Assert.Throws(error, () => DeserializeStringSerializedToObj<Pet>(text));

    [Fact]
    public void Ten_thousand_records_load_within_the_splash()
    {
        var text = SerializeObjToString(new Pet { name = "Möhre", costumes = [Costume.Hat] });
        // One reading before the measurement keeps the cost of the first call out of it.
        DeserializeStringSerializedToObj<Pet>(text);

        // The fastest round counts: other test processes share the machine.
        var secondsForHundred = Enumerable.Range(0, 100).Min(_ =>
        {
            var watch = Stopwatch.StartNew();
            for (var i = 0; i < 100; i++)
                DeserializeStringSerializedToObj<Pet>(text);
            return watch.Elapsed.TotalSeconds;
        });
        // The fastest round of 100 records is scaled to 10,000: at 4 milliseconds a round the
        // result is 0.4 seconds, and up to 1 passes.
        Assert.InRange(100 * secondsForHundred, 0, 1);
    }

    private static T Copy<T>(T value) => DeserializeStringSerializedToObj<T>(SerializeObjToString(value!))!;

    /// <summary>
    /// The attributes aim at the backing fields, since the stored members are fields and a record
    /// declares only properties.
    /// </summary>
    [Stored("Tag")]
    public sealed record Tag([field: Stored("name")] string Name, [field: Stored("age")] int Age);

    [Stored("Scores")]
    public sealed record Scores([field: Stored("values")] int[] Values);

    [Stored("Cell")]
    public struct Cell
    {
        [Stored("x")] public int x;
        [Stored("y")] public int y;
    }

    /// <summary>
    /// Lacks y but bears the stored name of Cell, so the text of one can be read as the other.
    /// </summary>
    [Stored("Cell")]
    public struct EarlierCell
    {
        [Stored("x")] public int x;
    }

    [Stored("Pet")]
    public sealed class Pet
    {
        [Stored("name")] public string? name;
        [Stored("born")] public DateTime born;
        [Stored("cell")] public Cell cell;
        [Stored("costumes")] public List<Costume>? costumes;
        [Stored("isTame")] public bool isTame;
        [Stored("weight")] public float weight;
    }
}
