using Player;

namespace Tour;

public sealed class RecycleStops : Stops
{
    public override string Name => "shop-recycle";

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        Play.PickUp("Bench1");
        Photograph("menu");
        Play.TapRecycle();
        InEveryLanguage("dialog");
    }
}
