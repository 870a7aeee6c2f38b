/*
 * Assembles the stand's object tree from the green look. The keeper, Leonard and Penny are all
 * created here and handed to IceCreamStand, which later switches them on or off by invitation,
 * while its Load replaces the green drawing with the saved skin.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>Builds the stand with those who may work behind its counter.</summary>
public static class StandScene
{
    /// <summary>Between the back of the stand and its counter.</summary>
    private const int HelperOrder = 2;

    public static SceneObject Build(SpriteCache spriteCache)
    {
        var look = new ItemLook(spriteCache, "Stands/Green", Stands.Green);
        // The seat indexes give each figure a place of its own, which matters because Leonard and
        // Penny can be shown together.
        var keeper = Helper(Helpers.Keeper, Helpers.KeeperUniform, Pose.Model, look.Seats[2]);
        // StandKeeper gets the very actor that the view draws, so the poses it sets appear on
        // screen.
        keeper.Add(new StandKeeper(keeper.Get<AnimalView>().Actor));
        var leonard = Helper(Helpers.Leonard, Helpers.LeonardUniform, Pose.Beg, look.Seats[0]);
        var penny = Helper(Helpers.Penny, Helpers.PennyUniform, Pose.Wave, look.Seats[1]);
        var snow = spriteCache.Get("Stands/Snow", Stands.Snow.Render, ItemLook.Unit, Layer.World);
        var stand = ItemTemplates.Standing(
            "IceCreamStand", Tag.IceCreamStandSelectable, [new IceCreamStand(keeper, penny, leonard), new IceCreamStandPlacableChecker()], look);
        var group = stand.Get<ItemSprites>().Group;
        // Children of the sprite group, not of the stand itself, so they are sorted together with
        // its drawing.
        group.Add(keeper);
        group.Add(leonard);
        group.Add(penny);
        group.Add(SettledSnow.Build(() => snow, ItemTemplates.FrontOrder + 1, look.Corner));
        return stand;

        SceneObject Helper(Breed figure, Art.Costume[] uniform, Pose pose, Seat seat) => new(figure.Key)
        {
            Position = look.PlaceOf(seat),
            Components = [new AnimalView(new Actor(figure, pose) { Costumes = uniform }) { Order = HelperOrder }],
        };
    }
}
