/*
 * Tests of the item tables and of the rules that choose what is offered from them. The first test
 * walks the tables with the private checks below, which add sentences to a shared list instead of
 * failing on the spot, and asserts once at its end that this list is empty. The other two assert
 * directly on draws, shop lists and seats. xUnit builds a new instance of the class for each test,
 * so the fault list starts empty every time.
 */
using Art;

namespace Brambleway.Tests;

/// <summary>Checks the item tables for what the compiler cannot. Lists all faults at once, each with its row.</summary>
public sealed class CatalogTests
{
    /// <summary>
    /// Serves as the upper bound of unlock levels and as the last level for which the draws are
    /// checked, so raising it widens both checks at once.
    /// </summary>
    private const int HighestLevel = 13;
    /// <summary>
    /// Used as an exclusive bound: a piece may require level 1 to 5, so an animal at the top level
    /// is above every requirement.
    /// </summary>
    private const int HighestPetLevel = 6;

    /// <summary>
    /// Filled through Check and CheckIds. It has to stay empty until the final assertion of the
    /// table test, which joins its entries into one message.
    /// </summary>
    private readonly List<string> faults = [];
    private readonly FurnitureScriptableDictionary furniture = new();
    private readonly FenceScriptableDictionary fences = new();
    private readonly TileScriptableDictionary tiles = new();
    private readonly FurniturePackScriptableDictionary packs = new();

    [Fact]
    public void The_tables_hold_what_the_game_relies_on()
    {
        CheckIds(furniture.KeysToList());
        CheckIds(fences.KeysToList());
        CheckIds(tiles.KeysToList());
        CheckIds(packs.KeysToList());
        foreach (var id in furniture.KeysToList())
            CheckFurniture(furniture.Get(id));
        foreach (var id in fences.KeysToList())
            CheckBundle(fences.Get(id));
        foreach (var id in tiles.KeysToList())
            CheckBundle(tiles.Get(id));
        foreach (var id in packs.KeysToList())
        {
            // The pattern binds the price only if it is at least 20, and the remainder is then
            // taken from it: 20 and 30 pass, while 10 and 25 are reported.
            Check(packs.Get(id).Price is >= 20 and var price && price % 10 == 0, $"{id} costs {packs.Get(id).Price}");
            // Backdrops are looked up by the text of the pack's id, so renaming an enum member
            // without renaming its backdrop set is reported here.
            Check(SetBackdrops.Sets.Contains($"{id}"), $"{id} has no backdrop");
        }
        CheckStart();
        for (var level = 1; level <= HighestLevel; level++)
            CheckDraws(level);
        // The only assertion of this test. It comes last so that one run reports the faults of all
        // tables together.
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Fact]
    public void What_is_offered_follows_the_level_and_the_source()
    {
        // The tent unlocks at level 4: it is missing from the draw at 3 and present at 4, so the
        // unlock level itself counts as unlocked.
        Assert.DoesNotContain(Furniture.Id.Tent, DrawnAt(3, Grade.Unique));
        Assert.Contains(Furniture.Id.Tent, DrawnAt(4, Grade.Unique));
        Assert.Contains(Furniture.Id.CampFire, DrawnAt(4, Grade.Rare));
        Assert.Contains(Furniture.Id.CampFire, furniture.GetPicnicBoxList(4));
        // Level cannot be the reason here, since the highest one is asked for: the tent's source
        // keeps it out of the picnic box.
        Assert.DoesNotContain(Furniture.Id.Tent, furniture.GetPicnicBoxList(HighestLevel));
        // Changes the row in this table, so it must follow the assertions that need the campfire
        // at level 4. Raised to 5, the piece drops out of the same draw.
        furniture.SetUnlockLevel(Furniture.Id.CampFire, 5);
        Assert.DoesNotContain(Furniture.Id.CampFire, DrawnAt(4, Grade.Rare));
        Assert.DoesNotContain(Fence.Id.GingerBreadMan, fences.GetShopList(HighestLevel));
        // The literal 0 converts to the enum's zero value. Its row must exist, and its delivery
        // time, width and seat count must add up to nothing.
        Assert.Equal(0, furniture.Get(0).DeliverySeconds + furniture.Get(0).Size.x + furniture.Get(0).SlotNumber);
    }

    [Fact]
    public void One_piece_may_have_seats_of_different_kinds()
    {
        var (cat, dog) = (BreedScriptableDictionary.Species.Cat, BreedScriptableDictionary.Species.Dog);
        var (goldie, corgi) = (BreedScriptableDictionary.Key.Goldie, BreedScriptableDictionary.Key.Corgi);
        // The with expression copies the row, so the table keeps its own seats. The three seats
        // are one without a rule, one for cats and one for Goldie alone.
        var pool = furniture.Get(Furniture.Id.BigSwimmingPool) with { Seats = [new(), new(cat), new(OwnerPet: goldie)] };

        // Goldie is passed as a dog: the open seat and her own admit her, the cat seat does not.
        // Corgi, also a dog, gets only the open seat.
        Assert.Equal([true, false, true], Enumerable.Range(0, 3).Select(seat => pool.SeatAt(seat).Admits(goldie, dog)));
        Assert.Equal([true, false, false], Enumerable.Range(0, 3).Select(seat => pool.SeatAt(seat).Admits(corgi, dog)));
    }

    private void Check(bool isRight, string fault)
    {
        if (!isRight)
            faults.Add(fault);
    }

    /// <summary>
    /// Subtracts the listed ids from the members of the enum, so a member added without a row
    /// yields one fault. The full type name tells apart the enums that are all called Id.
    /// </summary>
    private void CheckIds<T>(List<T> listed)
        where T : struct, Enum =>
        faults.AddRange(Enum.GetValues<T>().Except(listed).Select(id => $"{typeof(T).FullName} {id} has no row"));

    private void CheckFurniture(FurnitureScriptableDictionary.Value row)
    {
        Check(row.DeliverySeconds is >= 5 and <= 120, $"{row.Id} is delivered in {row.DeliverySeconds} s");
        Check(row.UnlockLevel is >= 1 and <= HighestLevel, $"{row.Id} is unlocked at level {row.UnlockLevel}");
        Check(row.RequiredPetLevel is >= 1 and < HighestPetLevel, $"{row.Id} needs animals of level {row.RequiredPetLevel}");
        // A piece without seats must keep the AllPet slot type, because any other type would
        // describe seats that do not exist.
        Check(row.SlotNumber > 0 || row.SlotType == AttachableFurnitureGameObject.SlotType.AllPet, $"{row.Id} keeps seats that it lacks");
        // Null means that there is no such list. A list that is present needs one entry per seat,
        // as does the list of seat rules below.
        Check(row.OwnerPet == null || row.OwnerPet.Count == row.SlotNumber, $"{row.Id} has {row.SlotNumber} seats for its friends");
        Check(row.Seats == null || row.Seats.Count == row.SlotNumber, $"{row.Id} has {row.SlotNumber} seats for its rules");
        Check(row.SlotNumber == 0 || row.IsFlippable, $"{row.Id} cannot turn its guests");
    }

    private void CheckBundle<T>(BundleDictionary<T>.Value row)
        where T : struct, Enum
    {
        Check(row.Bundle > 1 && row.Price > 0, $"{row.Id} costs {row.Price} for {row.Bundle}");
        // The && binds tighter than the ||, so rows paid by other means pass at once, and coin
        // prices must be at least 20 and a multiple of ten.
        Check(row.PaymentMethod != PaymentMethod.Coin || row.Price >= 20 && row.Price % 10 == 0, $"{row.Id} costs {row.Price} coins");
        Check(Enum.IsDefined(row.Name), $"{row.Id} has no name");
    }

    /// <summary>Checks the items that the game places and gives away at its start.</summary>
    private void CheckStart()
    {
        var mat = furniture.Get(Furniture.Id.GreenMat);
        Check(mat is { SlotType: AttachableFurnitureGameObject.SlotType.AllPet, RequiredPetLevel: 1, UnlockLevel: 1 }, "GreenMat is not open to the first friend");
        Check(fences.Get(Fence.Id.WoodBasic).Size == (1, 2), "WoodBasic does not fit the border of a yard");
        Check(tiles.Get(Tile.Id.SummerGrass).Size == (2, 2), "SummerGrass does not fit a yard");
        // More than one means at least two, and more than three in the next check means at least
        // four, as the messages say.
        Check(DrawnAt(1, Grade.Rare).Count > 1, "The first deals need two rare pieces");
        Check(DrawnAt(1, Grade.Normal).Count > 3, "The first deals need four normal pieces");
        Check(furniture.GetPicnicBoxList(1).Count > 5, "The gift boxes in the park hold the same pieces");
        Check(packs.GetShopList(1).Count > 2 && fences.GetShopList(2).Count > 5 && tiles.GetShopList(2).Count > 5, "The shop's shelves stay empty");
    }

    private void CheckDraws(int level)
    {
        foreach (var grade in Enum.GetValues<Grade>())
        {
            // An empty draw would leave the box without a piece of that grade. The accepted sizes
            // are 1 to 99.
            Check(DrawnAt(level, grade).Count is > 0 and < 100, $"The furniture box draws from {DrawnAt(level, grade).Count} {grade} pieces at level {level}");
            // The Christmas and special lists do not depend on the level, so a grade missing there
            // is reported again for each level of the loop.
            Check(furniture.GetChristmasBoxKeyProbList(grade).Count > 0, $"The Christmas box has no {grade} piece");
            Check(furniture.GetSpecialBoxKeyProbList(grade).Count > 0, $"The special box has no {grade} piece");
        }
    }

    private List<Furniture.Id> DrawnAt(int level, Grade grade) =>
        [.. furniture.GetFurnitureBoxKeyProbList(grade, level).Select(row => row.Id)];
}
