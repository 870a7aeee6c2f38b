/*
 * Opens the catalog at its top and at two chosen fences, then returns to the top so that each
 * language is photographed from the same place.
 */
using Brambleway;
using Player;

namespace Tour;

public sealed class CatalogStops : Stops
{
    public override string Name => "shop-catalog";

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        foreach (var (name, target) in new (string, Enum?)[] { ("top", null), ("level7", Fence.Id.RedRoseBush), ("locked", Fence.Id.Iron) })
        {
            Play.Get<Catalog>().Open(target);
            Play.Wait(seconds: 2);
            Photograph(name);
        }
        Play.Get<Catalog>().Open();
        InEveryLanguage("top");
    }
}
