using Art;
using Engine;

namespace Brambleway;

/// <summary>Builds the stand with the two helpers behind its counter.</summary>
public static class StandScene
{
    /// <summary>Between the back of the stand and its counter.</summary>
    private const int HelperOrder = 2;

    public static SceneObject Build(SpriteCache spriteCache)
    {
        var look = new ItemLook(spriteCache, "Stands/Green", Stands.Green);
        var stand = ItemTemplates.Standing(
            "IceCreamStand", Tag.IceCreamStandSelectable, [new IceCreamStand(), new IceCreamStandPlacableChecker()], look);
        stand.Find("SortingGroup").Add(Helper("Penny", Stands.Penny, look.Seats[0]));
        stand.Find("SortingGroup").Add(Helper("Leonard", Stands.Leonard, look.Seats[1]));
        return stand;

        SceneObject Helper(string name, Animal animal, Seat seat) => new(name)
        {
            Position = look.PlaceOf(seat),
            Components = [new Picture(spriteCache.Get($"Stands/{name}", animal.Render, ItemLook.Unit, Layer.World)) { Order = HelperOrder }],
        };
    }
}
