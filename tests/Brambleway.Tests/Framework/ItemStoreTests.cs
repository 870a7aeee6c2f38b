/*
 * Checks the numbered item records and the key-value file that can hold them. Start builds a
 * container over files in one temporary folder, so calling it again acts as a new launch that sees
 * only what was saved. The other tests use FileKV directly and check its exact text, when it
 * writes, and how Recover combines a damaged file with the copy from the save before.
 */
using System.Text.Json;
using Engine;
using Vesk.Persistence;
using Vesk.Util;

namespace Brambleway.Tests;

public sealed class ItemStoreTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    private string ItemFile => Path.Combine(folder.FullName, "Tiles.json");

    [Theory]
    [InlineData(IndexedPersistenceType.Preferences)]
    [InlineData(IndexedPersistenceType.Files)]
    public void Records_last_in_either_place(IndexedPersistenceType place)
    {
        var container = Start(place);
        var tiles = container.Get<Tiles>();
        tiles[tiles.NextIndex] = new Tile { id = 3 };
        tiles[tiles.NextIndex] = new Tile { id = 4 };
        tiles[0] = new Tile { id = 5 };
        // Index 7 lies beyond the next free index, so the record is kept but Length stays 2.
        tiles[7] = new Tile { id = 6 };
        // Both stores are saved because the place under test decides which of them holds the
        // records.
        container.Get<Preferences>().Save();
        container.Get<FileKV>().Save();

        tiles = Start(place).Get<Tiles>();
        Assert.Equal(2, tiles.Length);
        Assert.Equal([5, 4, null, 6, null], ((int[])[0, 1, 2, 7, -1]).Select(i => tiles[i]?.id));

        // Reset takes back the count but not the records: after one new write Length is 1, and the
        // old record with id 4 can still be read at index 1.
        tiles.Reset();
        tiles[0] = new Tile { id = 8 };
        Assert.Equal((1, 4), (tiles.Length, tiles[1]!.id));
    }

    [Fact]
    public void The_file_lists_its_entries_in_the_order_of_their_first_writing()
    {
        var store = new FileKV(ItemFile);
        store.SetString("b", "1");
        // Reading a missing key also stores the default, which is why "a" appears in the file. The
        // second write of "b" keeps its first position. The plus sign must stay as it is, although
        // the default JSON encoder would escape it.
        store.GetString("a", "+/=");
        store.SetString("b", "2");
        store.Save();

        Assert.Equal("""{"data":[{"key":"b","value":"2"},{"key":"a","value":"+/="}]}""", File.ReadAllText(ItemFile));
    }

    [Fact]
    public void Only_a_changed_store_is_written()
    {
        var store = new FileKV(ItemFile);
        // Loading without a file is no error and does not count as a change.
        store.Load();
        store.Save();
        Assert.False(File.Exists(ItemFile));

        store.ForceSave();
        Assert.Equal("""{"data":[]}""", File.ReadAllText(ItemFile));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{}")]
    [InlineData("""{"data":[{"key":"a","val""")]
    public void A_damaged_file_fails_to_load_and_the_store_goes_back_to_the_last_good_one(string content)
    {
        var store = new FileKV(ItemFile);
        store.SetString("a", "good");
        store.ForceSave();
        store.SetString("a", "lost");
        // The second save turns the first into the previous copy, so Recover can bring back
        // "good". The failed Load before it leaves the values in memory untouched.
        store.ForceSave();
        File.WriteAllText(ItemFile, content);

        Assert.Throws<JsonException>(store.Load);
        Assert.Equal("lost", store.GetString("a", ""));

        store.Recover();
        Assert.Equal("good", store.GetString("a", ""));
        Assert.Equal(content, File.ReadAllText(ItemFile + ".damaged"));
    }

    [Fact]
    public void Only_what_is_damaged_comes_from_the_previous_copy()
    {
        var store = new FileKV(ItemFile);
        store.SetString("a", "1");
        store.SetString("b", "2");
        store.ForceSave();
        store.SetString("a", "3");
        store.SetString("c", "4");
        store.ForceSave();
        // The entries now read a=3, a=2, c=4 and the closing brackets are missing. The later "a"
        // wins with 2, "c" is still taken from the damaged file, and only the lost "b" comes from
        // the previous copy.
        File.WriteAllText(ItemFile, File.ReadAllText(ItemFile).Replace("\"b\"", "\"a\"", StringComparison.Ordinal)[..^2]);

        Assert.Throws<JsonException>(store.Load);
        store.Recover();
        Assert.Equal(["2", "2", "4"], ((string[])["a", "b", "c"]).Select(key => store.GetString(key, "")));
    }

    public void Dispose() => folder.Delete(recursive: true);

    private Container Start(IndexedPersistenceType place)
    {
        var settings = new Preferences(Path.Combine(folder.FullName, "plain.json"));
        // These settings are never saved, so the place has to be set at each start.
        settings.Set(nameof(IndexedPersistenceType), (int)place);
        var files = new FileKV(ItemFile);
        files.Load();
        return new Container()
            .Instance(new Preferences(Path.Combine(folder.FullName, "preferences.json")))
            .Instance(settings, "PlainPreferences")
            .Instance(files)
            .Single<Tiles>();
    }

    private sealed class Tiles(FileKV files) : IndexedPersistence<Tile>("TileData", files);

    [Stored("Tile")]
    private sealed class Tile : IRecord
    {
        [Stored("id")] public int id;

        public bool IsSoundAt(int index) => true;
    }
}
