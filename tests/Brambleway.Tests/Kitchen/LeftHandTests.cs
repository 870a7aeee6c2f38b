using Player;
using Vesk.Persistence;
using Vesk.UX;
using Cone = Brambleway.ConeScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class LeftHandTests : KitchenVisit
{
    [Theory]
    [InlineData(UserHandedUX.Mode.RightHand, -1, 0, 0)]
    [InlineData(UserHandedUX.Mode.LeftHand, 1, 0, 0)]
    [InlineData(UserHandedUX.Mode.LeftHand, 1, 1600, 900)]
    [InlineData(UserHandedUX.Mode.LeftHand, 1, 1000, 650)]
    public void An_order_is_made_with_either_hand(UserHandedUX.Mode hand, int side, int width, int height)
    {
        if (width > 0)
            Play.Stage.View.Resize(width, height);
        Play.Get<UserHandedUX>().CurrentMode = hand;
        Assert.Equal((int)hand, Play.Application.Get<Preferences>().Get("UserHandedUX", 1));
        Cook.Kitchen.MoveIn(Guest);
        Cook.Enter();
        Cook.TakeCone(Cone.Cup);
        var can = Play.Get<TrashCan>();
        var x = Cook.Kitchen.Object.FromWorld(can.Object.Find("Container").WorldPosition).X - Cook.StationX;
        Assert.Equal(side, MathF.Sign(x));
        Cook.ThrowAway();
        Cook.TakeCone(Cone.Original);
        Cook.PutOnHolder();
        Cook.Pour(LetGo.AboveTheBand);
        Cook.ThrowAway();
        Assert.Null(Cook.Maker.MakingCone);
        Cook.MakeOrder();
        Cook.HandOver();
    }
}
