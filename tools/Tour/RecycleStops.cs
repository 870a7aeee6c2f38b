/*
 * Picks up a bench in the park and photographs its menu, then the recycling dialog in every
 * language.
 */
using Player;
using Editable = Brambleway.Editable;

namespace Tour;

public sealed class RecycleStops : Stops
{
    public override string Name => "shop-recycle";

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        Play.PickUp("Bench1");
        LookAt(Play.Find("Bench1").Get<Editable>().GetSpriteCenter(), size: 9);
        Photograph("menu");
        Play.TapRecycle();
        InEveryLanguage("dialog");
    }
}
