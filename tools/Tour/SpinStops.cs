using Brambleway;
using Player;

namespace Tour;

public sealed class SpinStops : Stops
{
    public override string Name => "shop-spin";

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        Play.OpenShopAt(ShopTab.Id.Today);
        Photograph("cards");
        Spin("picnic", Play.Get<ShopRandomBox>());
        Spin("clover", Play.Get<ShopCloverBox>());
        Spin("costume", Play.Get<CostumeShopRandomBox>());
        Play.Get<ShopRandomBox>().Open();
        InEveryLanguage("again");
    }

    private void Spin(string name, SlotBox box)
    {
        box.Open();
        Play.Wait(seconds: 2.5);
        Photograph($"{name}-running");
        Play.WaitUntil(() => !Play.Get<SlotRewardAdsDialog>().IsSpinning, "the spin");
        Play.Wait(seconds: 1.4);
        Photograph($"{name}-won");
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .5);
    }
}
