/*
 * Checks that what the player owns is the same after the game is closed and opened again,
 * including after failed writes and unreadable records. Start must come first in each test: it
 * closes the running game, opens another on the same folder and loads it. A test changes the
 * stores, calls Save or lets time pass, and calls Start again to look at what reached the disk.
 * Objects fetched before a Start belong to the closed game, so the stores are fetched anew
 * afterwards. Failed writes are staged with a folder at the path of a ".new" file.
 */
using System.Diagnostics;
using Engine;
using Player;
using Vesk.Persistence;
using Vesk.Serializable;
using Vesk.Tutorial;

namespace Brambleway.Tests;

/// <summary>What the player owns, from one start of the game to the next.</summary>
public sealed class ItemStorageTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("brambleway");
    private ScenePlayer play = null!;

    /// <summary>
    /// Looked up at each use, so it follows the current game after a Start. It shares its name with
    /// its type, and C# lets Furniture.Id mean the type while Furniture.Create means this property.
    /// </summary>
    private Furniture Furniture => Get<Furniture>();

    [Theory]
    [InlineData(IndexedPersistenceType.Preferences)]
    [InlineData(IndexedPersistenceType.Files)]
    public void Everything_is_where_the_player_left_it(IndexedPersistenceType place)
    {
        Start(place);
        var tile = Get<Tile>().Create(Tile.Id.Wood);
        var fence = Get<Fence>().Create(Fence.Id.Brick);
        var tent = Furniture.Create(Furniture.Id.Tent);
        var box = new FurnitureGameObject { Data = Furniture.Create(Furniture.Id.Box) };
        Furniture.Create(Furniture.Id.Mouse);
        // The details are set before PlaceAndSave and Save, since they have to be part of what is
        // written.
        tile.WorldCellIndex = (-3, 7);
        fence.IsFlipped = true;
        Get<Tile>().PlaceAndSave(tile);
        Get<Fence>().PlaceAndSave(fence);
        tent.IsManufact = true;
        tent.ManufacturingDate = new DateTime(2024, 1, 1, 9, 30, 0, DateTimeKind.Local);
        Furniture.PlaceAndSave(tent);
        Furniture.Delete(box);
        Furniture.Save(box.Data);
        Save();

        Start();
        Assert.Equal((Tile.Id.Wood, (-3, 7)), (Get<Tile>().Placed[0].Id, Get<Tile>().Placed[0].WorldCellIndex));
        Assert.True(Get<Fence>().Placed[0].IsFlipped);
        Assert.Equal(new DateTime(2024, 1, 1, 9, 30, 0), Furniture.Placed[0].ManufacturingDate);
        // Pieces are numbered in order of creation: tent 0, box 1, mouse 2. The deleted box keeps
        // number 1, and the mouse is the one piece neither placed nor deleted.
        Assert.Equal(Furniture.Id.Box, Furniture.Deleted[1].Id);
        Assert.Equal([Furniture.Id.Mouse], Furniture.InInventory.Select(record => record.Id));
        // A deleted box still counts as having been created once, unlike the pond, which nobody
        // made.
        Assert.False(Furniture.IsCreateFirst(Furniture.Id.Box));
        Assert.True(Furniture.IsCreateFirst(Furniture.Id.Pond));
    }

    [Theory]
    [InlineData(IndexedPersistenceType.Preferences)]
    [InlineData(IndexedPersistenceType.Files)]
    public void Unreadable_records_are_left_out(IndexedPersistenceType place)
    {
        using var errors = new ExpectedErrors("Furniture : ", "cannot be read");
        Start(place);
        for (var i = 0; i < 5; i++)
            Furniture.Create(Furniture.Id.Box);
        // Follows boxes 0 to 4 with a piece of an unknown kind as number 5.
        Furniture.Save(new() { Id = (Furniture.Id)400, InstanceId = 5 });
        // The broken texts go into both places, since the case decides which of them is read.
        foreach (var (key, text) in (KeyValuePair<string, string>[])[new("FurnitureData1", ""), new("FurnitureData2", "AAEAAAD/////"), new("FurnitureData4", "Box")])
        {
            Get<Preferences>().Set(key, text);
            play.Application.Get<FileKV>("furnitureFileKV").SetString(key, text);
        }
        Save();

        Start();
        // Numbers 1, 2 and 4 are broken and 5 is of an unknown kind, which leaves 0 and 3. The
        // next piece gets 6, so numbers of unreadable records are not used again.
        Assert.Equal([0, 3], Furniture.All.Keys);
        Assert.Equal(6, Furniture.Create(Furniture.Id.Tent).InstanceId);
    }

    /// <summary>
    /// The place is chosen at the first load: preferences for a player who has already finished the
    /// welcome tutorial, files for a newcomer.
    /// </summary>
    [Theory]
    [InlineData(false, IndexedPersistenceType.Files)]
    [InlineData(true, IndexedPersistenceType.Preferences)]
    public void Records_stay_where_players_of_earlier_versions_have_them(bool hasPlayed, IndexedPersistenceType place)
    {
        play = new ScenePlayer(dataFolder: folder.FullName);
        if (hasPlayed)
            Get<TutorialManager>().DoneTutorialSequence(TutorialManager.Sequence.Welcome);
        Get<GameDataLoader>().Load();
        // Finishing the tutorial after the first load must not move a newcomer's records, so the
        // second load has to keep the choice.
        Get<TutorialManager>().DoneTutorialSequence(TutorialManager.Sequence.Welcome);
        Get<GameDataLoader>().Load();
        // The fallback of -1 makes the test fail if no choice was stored.
        Assert.Equal((int)place, play.Application.Get<Preferences>("PlainPreferences").Get(nameof(IndexedPersistenceType), -1));
    }

    [Theory]
    [InlineData("")]
    [InlineData("""{"data":[{"key":"FurnitureData0","val""")]
    [InlineData("""{"data":[{"key":"FurnitureData0","value":null}]}""")]
    [InlineData("""[{"name":"another game's file"}]""")]
    public void A_damaged_file_gives_way_to_its_last_good_copy(string content)
    {
        using var errors = new ExpectedErrors("is set aside", "initialize temp null");
        Start();
        Furniture.Create(Furniture.Id.Tent);
        // This save becomes the last good copy once the second one is written, and it holds the
        // tent without the box.
        Save();
        Furniture.Create(Furniture.Id.Box);
        Get<Tile>().Create(Tile.Id.Wood);
        Save();
        File.WriteAllText(PathOf("furniture.json"), content);

        Start();
        Assert.Equal([Furniture.Id.Tent], Furniture.InInventory.Select(record => record.Id));
        // The tile came with the same save as the lost box but sits in a file of its own, so
        // damage to the furniture must not cost it.
        Assert.Single(Get<Tile>().All);

        Furniture.Create(Furniture.Id.Mouse);
        Save();
        Start();
        // The mouse gets number 2 although the box with number 1 is lost, because the next number
        // did not go back with the file.
        Assert.Equal([0, 2], Furniture.All.Keys);
    }

    /// <summary>A folder at a file's path makes the save stop there, as a crash would.</summary>
    [Theory]
    [InlineData("furniture.json")]
    [InlineData("preferences.json")]
    public void An_interrupted_purchase_is_neither_delivered_nor_paid(string obstructed)
    {
        using var errors = new ExpectedErrors("is not saved");
        Start();
        Furniture.Create(Furniture.Id.Tent);
        Save();
        // Blocks one file of the purchase per case. Whether goods or coins cannot be written, both
        // must stay as in the save before: 1700 coins and one piece.
        Directory.CreateDirectory(PathOf(obstructed + ".new"));

        Get<CoinPersistence>().SubstractValue(700);
        Furniture.Create(Furniture.Id.Box);
        Save();

        Directory.Delete(PathOf(obstructed + ".new"));
        Start();
        Assert.Equal(1700, Get<CoinPersistence>().Value);
        Assert.Equal(1, Furniture.GetOwnNum());
    }

    [Fact]
    public void Paid_tiles_are_delivered_although_the_furniture_was_locked()
    {
        using var errors = new ExpectedErrors("is not saved");
        Start();
        Furniture.Create(Furniture.Id.Tent);
        Directory.CreateDirectory(PathOf("furniture.json.new"));
        Get<CoinPersistence>().SubstractValue(700);
        Get<Tile>().Create(Tile.Id.Wood);
        Save();
        Directory.Delete(PathOf("furniture.json.new"));
        // Save is not called again after the folder is gone, so the game has to repeat the failed
        // save on its own within these 16 seconds.
        play.Wait(seconds: 16);

        Start();
        // 1700 less the 700 paid; the tile has to be there in return.
        Assert.Equal(1000, Get<CoinPersistence>().Value);
        Assert.Equal(1, Get<Tile>().GetOwnNum());
    }

    [Fact]
    public void The_layout_is_saved_outside_tutorials_and_editing_and_when_the_player_leaves()
    {
        Start();
        GameStates.FinishTutorials(play.Application);
        PlayScene.Open(play.Application);
        play.Step();
        var (tent, fence) = (Furniture.Create(Furniture.Id.Tent), Get<Fence>().Create(Fence.Id.Brick));
        play.Step();
        // Taken after both pieces were created but before they are placed, so a later difference
        // shows that the layout was saved.
        var (furniture, fences) = (Read("furniture.json"), Read("fence.json"));
        Furniture.PlaceAndSave(tent);
        play.Get<TutorialManager>().StartTutorialSequence(TutorialManager.Sequence.SnowingCandy);
        play.Wait(seconds: 31);
        play.Get<TutorialManager>().DoneTutorialSequence(TutorialManager.Sequence.SnowingCandy);
        play.Wait(seconds: 28);
        // No save during the 31 seconds of the tutorial nor in the 28 after it; two seconds later
        // the file must have changed.
        Assert.Equal(furniture, Read("furniture.json"));
        play.Wait(seconds: 2);
        Assert.NotEqual(furniture, Read("furniture.json"));

        // Puts the game into editing. The 70 seconds below exceed the 61 in which the layout was
        // saved above, so an unchanged file shows that editing holds the save back until the quit.
        play.Get<BaseEditor.TransitSubject>().Publish(new());
        Get<Fence>().PlaceAndSave(fence);
        play.Wait(seconds: 70);
        Assert.Equal(fences, Read("fence.json"));
        play.Stage.Tell(ApplicationEvent.Quitting);

        Start();
        Assert.Single(Furniture.Placed);
        Assert.Single(Get<Fence>().Placed);

        string Read(string file) => File.ReadAllText(PathOf(file));
    }

    [Fact]
    public void A_kill_while_decorating_does_not_leave_the_stand_inside_a_piece()
    {
        Start();
        GameStates.FinishTutorials(play.Application);
        new Gardener(play.Application).Put(Furniture.Id.Fountain, 3, 3);
        Save();
        OpenPark();
        var fountain = play.Find("Fountain").Get<FurnitureGameObject>();
        var free = fountain.WorldCellIndex;
        play.Tap("EditButton");
        // The fountain goes first, because the stand moves into the cell it leaves.
        Move(fountain, free + (0, -10));
        Move(play.Get<IceCreamStand>(), free);
        play.Wait(seconds: 16);

        // Starting without Quitting acts as the kill. If the stand's place had been saved without
        // the fountain's, both would now be on the same cell.
        Start();
        OpenPark();
        Assert.Equal(free, play.Get<IceCreamStand>().WorldCellIndex);
        Assert.True(play.Get<IceCreamStand>().IsPlacable());

        void OpenPark()
        {
            PlayScene.Open(play.Application);
            play.Wait(seconds: 1.5);
        }

        static void Move(Editable thing, Vector2Int cell)
        {
            thing.Translator.Translate(cell);
            thing.Place();
            // Shows that Place accepted the new cell, so the test does not go on with a thing
            // still in the air.
            Assert.False(thing.IsMoved);
        }
    }

    [Fact]
    public void What_a_pet_gives_is_not_lost_while_the_preferences_cannot_be_written()
    {
        using var errors = new ExpectedErrors("is not saved");
        Start();
        GameStates.FinishTutorials(play.Application);
        PlayScene.Open(play.Application);
        var pet = Get<Pet>().Create(BreedScriptableDictionary.Key.Tom).InstanceId;
        Get<Pet>().SetFurball(pet, 1);
        Save();
        // From here the coming change of the purse cannot be written, while the pet's record lies
        // elsewhere.
        Directory.CreateDirectory(PathOf("preferences.json.new"));
        Get<FurBallPersistence>().Value = 1;
        Get<Pet>().SetFurball(pet, 0);
        Save();
        play.Wait(seconds: 40);
        Directory.Delete(PathOf("preferences.json.new"));

        Start();
        // The furball is back with the pet and not in the purse. Had the pet's 0 been saved alone,
        // it would be in neither.
        Assert.Equal(0, Get<FurBallPersistence>().Value);
        Assert.Equal(1, Get<Pet>().All[pet].Furball);
    }

    [Fact]
    public void A_copy_replaces_everything_or_nothing()
    {
        using var errors = new ExpectedErrors("initialize temp null");
        Start();
        Furniture.Create(Furniture.Id.Tent);
        Furniture.Create(Furniture.Id.Box);
        var copy = Furniture.SaveToCloud();
        Furniture.Reset();
        Furniture.Initialize();
        Furniture.Create(Furniture.Id.Mouse);

        // The first entry is good and "Box" is not valid Base64, so the load fails after a
        // readable record. The mouse must still be there, with no tent beside it.
        Assert.Throws<FormatException>(() => Furniture.LoadFromCloud(2, [copy[0], "Box"]));
        Furniture.Initialize();
        Assert.Equal([Furniture.Id.Mouse], Furniture.InInventory.Select(record => record.Id));

        // A null entry stands for a gap in the numbering and is passed over. Initialize then reads
        // the records that were loaded.
        Furniture.LoadFromCloud(3, [copy[0], null, copy[1]]);
        Furniture.Initialize();
        Assert.Equal([Furniture.Id.Tent, Furniture.Id.Box], Furniture.InInventory.Select(record => record.Id));
    }

    [Fact]
    public void A_full_park_loads_within_the_splash()
    {
        Start();
        for (var i = 0; i < 10_000; i++)
            Get<Tile>().PlaceAndSave(Get<Tile>().Create(Tile.Id.Wood));
        Save();

        // The watch starts after the tiles are saved, so only the loading counts towards the
        // limit.
        var watch = Stopwatch.StartNew();
        Get<GameDataLoader>().Load();
        Assert.Equal(10_000, Get<Tile>().Placed.Count);
        Assert.InRange(watch.Elapsed.TotalSeconds, 0, 1.5); // Takes a fifth of this on an idle machine.
    }

    public void Dispose()
    {
        play.Dispose();
        folder.Delete(recursive: true);
    }

    private T Get<T>() => play.Application.Get<T>();

    private void Save() => Get<ItemStores>().Save();

    private string PathOf(string file) => Path.Combine(folder.FullName, file);

    /// <summary>
    /// Does not save the game it closes. A given place is written before the load, which reads it
    /// to find the records; later calls without one use what is stored in the folder.
    /// </summary>
    private void Start(IndexedPersistenceType? place = null)
    {
        play?.Dispose();
        play = new ScenePlayer(dataFolder: folder.FullName);
        if (place != null)
        {
            var plain = play.Application.Get<Preferences>("PlainPreferences");
            plain.Set(nameof(IndexedPersistenceType), (int)place);
            plain.Save();
        }
        Get<GameDataLoader>().Load();
    }
}
