/*
 * Spins three boxes of the shop's first offers and photographs each while it runs and when it has
 * stopped, then spins one again after an advertisement. Finish ends both kinds of spin and closes
 * the dialog, so the next box can open.
 */
using Brambleway;
using Player;
using Vesk.Localize;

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
        Play.Tap("SlotRewardAdsDialog/Container/Panel/Buttons/Answers/Spin");
        Play.WatchAd();
        // The language is still the last one of InEveryLanguage here, so the prize is photographed
        // in it; the default returns only afterwards.
        Finish("again");
        Speak(Language.DefaultLanguage);
        Photograph("cards-waiting");
    }

    private void Spin(string name, SlotBox box)
    {
        box.Open();
        Play.Wait(seconds: 2.5);
        Photograph($"{name}-running");
        Finish(name);
    }

    private void Finish(string name)
    {
        Play.WaitUntil(() => !Play.Get<SlotRewardAdsDialog>().IsSpinning, "the spin");
        Play.Wait(seconds: 1.4);
        Photograph($"{name}-won");
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .5);
    }
}
