/*
 * Builds a furnished park with pets on chosen seats, for pictures. Open first writes the records
 * through Furnish, then lets the caller change them, opens the park, and seats the guests on the
 * pieces that now exist as objects. Pieces is read twice, once to place the furniture and once to
 * seat its guests. Dress adds costumes last, before the final paint and wait.
 */
using System.Numerics;
using Brambleway;
using Engine;
using Player;
using Vesk.Isometric;
using static Brambleway.Furniture.Id;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using F = Brambleway.Fence.Id;
using T = Brambleway.Tile.Id;

namespace Tour;

/// <summary>A yard laid out for its animals: tall things at the back, and room around every seat.</summary>
public static class PetYard
{
    private const int PetLevel = 4;

    /// <summary>
    /// A piece with guests must have an id that occurs once, since Open finds it by that name.
    /// RosePot can stand here twice because nobody sits on it.
    /// </summary>
    private static readonly Piece[] Pieces =
    [
        new(CherryBlossomTree, 10, 1),
        new(AppleTree, 1, 9, Guests: [Breed.Curry, Breed.Tabby]),
        new(IceCreamBoard, 4, 7),
        new(BalloonSet, 8, 2),
        new(RedVintageStool, 7, 6, Guests: [Breed.BonBon]),
        new(RedVintageTable, 7, 11, Guests: [Breed.Peanut]),
        new(Furniture.Id.RockingChair, 11, 6, Guests: [Breed.BeBe]),
        new(Fountain, 10, 10, Guests: [Breed.Milo, Breed.Tom]),
        new(YellowSofa, 15, 8, Guests: [Breed.Goldie, Breed.Cheese]),
        new(HotTub, 8, 15, Guests: [Breed.Prince, Breed.Milky]),
        new(TennisBall, 18, 18, Guests: [Breed.Skipy]),
        new(NuggetBed, 19, 13, Guests: [Breed.Nugget, Breed.DoDo]),
        new(ButterBreadCushion, 13, 20, Guests: [Breed.Corgi]),
        new(RedCheckMat, 20, 20, Guests: [Breed.Vanilla, Breed.Snow]),
        new(PinkFlower, 24, 18),
        new(YellowFlower, 18, 24),
        new(WhiteFlower, 24, 16),
        new(RosePot, 16, 24),
        new(RosePot, 24, 24),
        new(BlackStreetLight, 2, 22),
        new(PalmTreeHammock, 16, 1, Guests: [Breed.Toffee]),
        new(YellowBlueParasol, 21, 7, Guests: [Breed.Leo]),
        new(Tent, 1, 16, Guests: [Breed.Buddy]),
        new(CampFire, 6, 21),
    ];

    /// <summary>Opens the park at level 7, with every guest on its seat. The records can be changed before.</summary>
    public static void Open(ScenePlayer play, Action? prepare = null)
    {
        Furnish(play.Application);
        // Runs after Furnish, so that its changes win, and before the park opens, so that they are
        // in place by then.
        prepare?.Invoke();
        play.OpenPark();
        play.Get<SnowingPlayer>().Stop();
        // Stops the pets from taking seats or changing them by themselves, which would upset the
        // seating below.
        play.Get<PetAttacher>().StopAttachWaiting();
        play.Get<PetAttacher>().StopMoveToOtherAttachable();
        var stand = play.Get<IceCreamStand>();
        stand.WorldCellIndex = play.Application.Get<Isometric>().ConvertToWorldCell(new Gardener(play.Application).CellOf(2, 2, new(3, 5)));
        stand.InvitePenny();
        foreach (var piece in Pieces)
        {
            // A piece without guests is skipped, so decorations need not be attachable furniture.
            foreach (var breed in piece.Guests ?? [])
                play.Seat(breed, play.Find($"{piece.Id}").Get<AttachableFurnitureGameObject>(), PetLevel);
        }
        Dress(play.Application);
        play.Paint();
        play.Wait(seconds: 6);
    }

    /// <summary>The place in the world of a cell, counted from the back corner of the yard.</summary>
    public static Vector2 CellAt(float x, float y) =>
        Isometric.PositionOf(Yard.Of(MyArea.Id.Default).Center + new Vector2(13 - y, 13 - x));

    /// <summary>
    /// The breed comes from the costume's own entry, so the list names only costumes. Each is
    /// marked as owned before it is put on.
    /// </summary>
    private static void Dress(Container application)
    {
        foreach (var id in (Costume.Id[])[Costume.Id.IceCreamShopHat, Costume.Id.RedScarf, Costume.Id.ChristmasBowTie1])
        {
            application.Get<Costume>().SetOwn(id);
            application.Get<Pet>().AddCostume(application.Get<CostumeScriptableDictionary>().Get(id).Breed, id);
        }
    }

    private static void Furnish(Container application)
    {
        // The level is set after the tutorials are finished, and the records are all written
        // before the yard is planted.
        GameStates.FinishTutorials(application);
        GameStates.SetLevel(application, 7);
        GameStates.StockKitchen(application, GameState.Level7WithFriends);
        application.Get<CoinPersistence>().Value = 8400;
        application.Get<CloverPersistence>().Value = 120;
        application.Get<FlyerPersistence>().Value = 3;
        application.Get<Cafe.NamePersistence>().Value = "Sunny Scoops";
        var yard = new Gardener(application);
        // Steps of two from 0 to 24 give 13 by 13 tiles for a yard of 26 by 26 cells.
        for (var x = 0; x < 26; x += 2)
        {
            for (var y = 0; y < 26; y += 2)
                yard.Put(FloorAt(x, y), x, y);
        }
        // Twelve pieces a side, at 1, 3 and so on up to 23. The rose bushes take the two sides at
        // 0, which meet in the back corner, and the white fence the two at 25.
        for (var i = 1; i < 25; i += 2)
        {
            yard.Put(F.RedRoseBush, i, 0);
            yard.Put(F.RedRoseBush, 0, i, flipped: true);
            yard.Put(F.WhiteWood, 25, i, flipped: true);
            yard.Put(F.WhiteWood, i, 25);
        }
        foreach (var piece in Pieces)
            yard.Put(piece.Id, piece.X, piece.Y);
    }

    /// <summary>
    /// The first matching arm wins: (6, 6) fits both brick and stone and becomes brick, while (8,
    /// 8) is stone. Elsewhere the remainders scatter the second grass: at (16, 2), 112 % 5 and 2 %
    /// 5 are both 2, so it gets SummerGrass2.
    /// </summary>
    private static T FloorAt(int x, int y) => (x, y) switch
    {
        ( < 10, < 8) or ( < 8, < 10) => T.Brick,
        ( >= 6 and < 16, >= 6 and < 16) => T.Stone,
        _ => x * 7 % 5 == y % 5 ? T.SummerGrass2 : T.SummerGrass,
    };

    /// <summary>
    /// Guests sit in the order given; null means that nobody does.
    /// </summary>
    private sealed record Piece(Furniture.Id Id, int X, int Y, Breed[]? Guests = null);
}
