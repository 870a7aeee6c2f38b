/*
 * Tests what is stored about a pet: friendship, costumes, nickname and the files and cloud copy
 * behind them. No park is opened; the tests change records through Pet and, where storage matters,
 * load or initialize again to see what was really kept. Instance ids are given out from 0 in the
 * order of GivePet, and some checks rely on that.
 */
using Player;
using R3;
using Vesk.Persistence;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class PetRecordTests : IDisposable
{
    private readonly ScenePlayer play = new();

    private Pet Pet => play.Application.Get<Pet>();

    /// <summary>
    /// Level 1 takes 10 points, level 2 another 20 and level 3 another 30. So 15 points are (15 -
    /// 10) / 20 = .25 of level 2, and 55 are 25 / 30 of level 3. A gain over two levels is told as
    /// one event, and 170 is the ceiling.
    /// </summary>
    [Theory]
    [InlineData(0, 9, 9, 1, .9f, "")]
    [InlineData(0, 15, 15, 2, .25f, "1>2")]
    [InlineData(5, 50, 55, 3, 25 / 30f, "1>3")]
    [InlineData(160, 100, 170, 6, 0, "5>6")]
    [InlineData(170, 5, 170, 6, 0, "")]
    public void Friendship_makes_levels(int before, int gain, int after, int level, float rate, string events)
    {
        var record = play.Application.GivePet(Breed.Tom);
        var told = "";
        record.Friendship = before;
        using var listening = play.Application.Get<Pet.LevelUpSubject>().Stream.Subscribe(up => told += $"{up.From}>{up.To}");
        Pet.AddFriendship(record, gain);
        Assert.Equal(after, record.Friendship);
        Assert.Equal(level, Pet.GetPetLevel(record));
        Assert.Equal(rate, Pet.LevelFriendshipRate(record));
        Assert.Equal(events, told);
    }

    [Fact]
    public void A_pet_wears_only_owned_costumes_and_one_of_each_category()
    {
        var changes = 0;
        using var listening = play.Application.Get<Pet.ChangeCostumeSubject>().Stream.Subscribe(_ => changes++);
        play.Application.GivePet(Breed.Goldie);
        Costume.Id[] owned = [Costume.Id.LionMane, Costume.Id.RedScarf, Costume.Id.Ketchup, Costume.Id.IceCreamShopHat];
        Array.ForEach(owned, play.Application.Get<Costume>().SetOwn);
        foreach (var id in owned.Append(Costume.Id.WitchHat))
            Pet.AddCostume(Breed.Goldie, id);
        // Tom is not owned here, so this has to change nothing, like the WitchHat that was not
        // owned either.
        Pet.AddCostume(Breed.Tom, Costume.Id.RedScarf);
        Pet.RemoveCostume(Breed.Goldie, Costume.Id.LionMane);
        Assert.Equal(owned[1..], Pet.GetCostume(Breed.Goldie));
        // The four changes are the four owned costumes. The shop hat takes the place of LionMane,
        // so removing LionMane afterwards finds nothing and raises no event.
        Assert.Equal(4, changes);
    }

    [Fact]
    public void A_new_name_takes_one_write_also_while_the_preferences_wait_for_theirs()
    {
        play.Application.Get<GameDataLoader>().Load();
        play.Begin(GameState.Level7WithFriends);
        // Saving first clears what is pending. The coin then leaves the preferences waiting for a
        // write that the new name must not bring forward.
        play.Application.Get<ItemStores>().Save();
        play.Application.Get<CoinPersistence>().AddValue(1);
        var written = new List<string?>();
        SafeFile.Written += Note;
        Pet.SetNickName(Pet.All[0].Breed, "Rex");
        play.Step();
        // The event is static, so a handler left behind would go on noting the writes of other
        // tests.
        SafeFile.Written -= Note;
        Assert.Equal(["pet.json"], written);

        void Note(string path) => written.Add(Path.GetFileName(path));
    }

    [Fact]
    public void A_damaged_record_costs_only_its_pet_who_can_be_won_again()
    {
        play.Application.Get<GameDataLoader>().Load();
        foreach (var breed in new[] { Breed.Goldie, Breed.Tom, Breed.Milo })
            play.Application.GivePet(breed);
        play.Application.Get<Costume>().SetOwn(Costume.Id.NeswboyCap);
        Pet.AddCostume(Breed.Milo, Costume.Id.NeswboyCap);
        Pet.SetNickName(Breed.Milo, "Rex");
        // Id 0 is Goldie, which leaves Milo as the one invited pet whose record can be read.
        // PetData1 below is Tom's record.
        Pet.Disinvite(0);
        play.Application.Get<FileKV>("petFileKV").SetString("PetData1", "damaged");
        play.Application.Get<ItemStores>().Save();

        using (new ExpectedErrors("Pet record 1", "cannot be read"))
            play.Application.Get<GameDataLoader>().Load();
        Assert.Equal([Breed.Goldie, Breed.Milo], Pet.All.Select(record => record.Breed));
        var milo = Assert.Single(Pet.Invited);
        Assert.Equal(("Rex", Costume.Id.NeswboyCap), (milo.NickName, Assert.Single(milo.Costumes!)));
        var counts = play.Application.Get<BreedOwnableCountPersistence>();
        Assert.True(counts.IsMoreOwnable(Breed.Tom));
        Assert.False(counts.IsMoreOwnable(Breed.Milo));
        // The new Tom gets the next id, 3, and not the 1 of the damaged record.
        Assert.Equal(3, play.Application.GivePet(Breed.Tom).InstanceId);
    }

    [Fact]
    public void A_damaged_counter_costs_no_pet()
    {
        play.Application.Get<GameDataLoader>().Load();
        play.Application.GivePet(Breed.Goldie);
        play.Application.GivePet(Breed.Tom);
        play.Application.Get<Pet.Persistence>().NextIndex = -5;

        using (new ExpectedErrors("PetDataNextIndex"))
            Pet.Initialize();
        Assert.Equal(2, Pet.GetOwnNum());
    }

    [Fact]
    public void The_cloud_copy_replaces_all_records_or_none()
    {
        play.Application.GivePet(Breed.Goldie);
        // The copy is taken before the name and the second pet, so loading it later has to undo
        // both.
        var copy = Pet.SaveToCloud();
        Pet.SetNickName(Breed.Goldie, "Rex");
        play.Application.GivePet(Breed.Tom);

        // The first record is readable and the second is not. Nothing may be replaced in that
        // case, which the renewed Initialize shows from the stored records.
        Assert.ThrowsAny<FormatException>(() => Pet.LoadFromCloud(2, [copy[0], "damaged"]));
        Pet.Initialize();
        Assert.Equal(2, Pet.GetOwnNum());
        Assert.Equal("Rex", Pet.GetNickName(Breed.Goldie));

        Pet.LoadFromCloud(1, copy);
        Pet.Initialize();
        Assert.Equal(1, Pet.GetOwnNum());
        Assert.Equal("", Pet.GetNickName(Breed.Goldie));
    }

    public void Dispose() => play.Dispose();
}
