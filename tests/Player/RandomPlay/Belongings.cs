/*
 * Gives two views of the player's property: List writes it out as text, and FindFaults returns one
 * line for each contradiction, so an empty result means that none was found. Most checks go
 * through Differences, which compares two collections as multisets: each value counts +1 on one
 * side and -1 on the other, and is reported unless the sum is 0. With A, A, B against A, B it
 * reports that A is 2 and 1 times there. Furniture, fences and tiles share the generic helpers at
 * the end.
 */
using Brambleway;
using Engine;
using Vesk.Persistence;

namespace Player;

/// <summary>Lists what the player owns, and checks that records and objects agree.</summary>
public static class Belongings
{
    /// <summary>One line for each balance, item, pet and costume.</summary>
    public static string[] List(Container game) =>
    [
        .. Purses(game).Select(balance => $"{balance.GetType().Name} {balance.Value}"),
        $"Level {game.Get<User.LevelPersistence>().Value} {game.Get<User.ExperiencePersistence>().Value}",
        .. Lines(game.Get<Furniture>()),
        .. Lines(game.Get<Fence>()),
        .. Lines(game.Get<Tile>()),
        .. game.Get<Pet>().All.Select(pet =>
            $"Pet {pet.InstanceId} {pet.Breed} \"{pet.NickName}\" {pet.Friendship} {string.Join('+', pet.Costumes ?? [])}"),
        .. Enum.GetValues<Costume.Id>().Where(game.Get<Costume>().IsOwn).Select(costume => $"Costume {costume}"),
    ];

    /// <summary>Only for the park at rest: a piece in the player's hand has an object but is not placed.</summary>
    public static IEnumerable<string> FindFaults(ScenePlayer play) =>
    [
        .. Purses(play.Application).Where(balance => balance.Value < 0).Select(balance => $"{balance.GetType().Name} is negative"),
        .. FindFaults(play, play.Get<Furniture>()),
        .. FindFaults(play, play.Get<Fence>()),
        .. FindFaults(play, play.Get<Tile>()),
        .. Differences("pet records", play.Get<Pet>().All.Select(pet => pet.Breed), play.Get<Pet>().All.Select(pet => pet.Breed).Distinct()),
        .. Differences(
            "invited pets and those seated or waiting",
            play.Get<Pet>().Invited.Select(pet => pet.Breed),
            [.. play.Find("Park").GetBelow<PetGameObject>().Select(pet => pet.Breed), .. play.Get<PetAttacher>().Waiting.Select(pet => pet.Breed)]),
    ];

    /// <summary>One line for each value that is not equally often on both sides.</summary>
    public static IEnumerable<string> Differences<T>(string what, IEnumerable<T> one, IEnumerable<T> other)
        where T : notnull => one.Select(value => (Value: value, Count: 1))
        .Concat(other.Select(value => (Value: value, Count: -1)))
        .GroupBy(entry => entry.Value, entry => entry.Count)
        .Where(counts => counts.Sum() != 0)
        .Select(counts => $"{what}: {counts.Key} is {counts.Count(count => count > 0)} and {counts.Count(count => count < 0)} times there");

    /// <summary>
    /// Both List and the check for negative balances read this array, so a currency left out here
    /// is neither listed nor checked. Its order is also the order of the first lines in List.
    /// </summary>
    public static IntPersistence[] Purses(Container game) =>
    [
        game.Get<CoinPersistence>(), game.Get<CloverPersistence>(), game.Get<RecycleCoinPersistence>(),
        game.Get<BestFriendCouponPersistence>(), game.Get<ChristmasCandyPersistence>(), game.Get<FurBallPersistence>(),
        game.Get<BronzeYarnPersistence>(), game.Get<SilverYarnPersistence>(), game.Get<GoldYarnPersistence>(),
    ];

    /// <summary>
    /// Cell and flip are written only for placed records; a piece in the inventory ends with its
    /// status.
    /// </summary>
    private static IEnumerable<string> Lines<TId, TData, TThing>(ItemModel<TId, TData, TThing> model)
        where TId : struct, Enum
        where TData : ItemData<TId>, new()
        where TThing : ItemGameObject<TId, TData, TThing> => model.All.Values.Select(record =>
        $"{model.GetType().Name} {record.InstanceId} {record.Id} {record.Status}"
        + (record.Status == ItemStatus.Placed ? $" {record.WorldCellIndex} {record.IsFlipped}" : ""));

    /// <summary>
    /// Each record must be in exactly one of the placed, deleted and inventory lists; an id found
    /// in two of them is reported as 1 and 2 times there. Placed records are then matched with the
    /// objects in the park by id, kind, cell and flip together, so a single piece whose object
    /// stands in another cell gives two lines, one for the record's values and one for the
    /// object's. The last check asks the objects themselves whether they fit where they stand.
    /// </summary>
    private static IEnumerable<string> FindFaults<TId, TData, TThing>(ScenePlayer play, ItemModel<TId, TData, TThing> model)
        where TId : struct, Enum
        where TData : ItemData<TId>, new()
        where TThing : ItemGameObject<TId, TData, TThing> =>
    [
        .. Differences(
            $"{model.GetType().Name} records and their lists",
            model.All.Keys,
            [.. model.Placed.Keys, .. model.Deleted.Keys, .. model.InInventory.Select(record => record.InstanceId)]),
        .. Differences(
            $"placed {model.GetType().Name} records and objects",
            model.Placed.Values.Select(record => (record.InstanceId, record.Id, record.WorldCellIndex, record.IsFlipped)),
            play.Find("Park").GetBelow<TThing>().Select(thing => (thing.InstanceId, thing.Id, thing.TranslatorWorldCellIndex, thing.IsFlipped))),
        .. play.Find("Park").GetBelow<TThing>().Where(thing => !thing.IsPlacable())
            .Select(thing => $"{thing.Id} {thing.InstanceId} stands where there is no room for it"),
    ];
}
