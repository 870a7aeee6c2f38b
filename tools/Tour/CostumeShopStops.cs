/*
 * Plays one making in the costume shop from the first button to the cooldown, then scrolls through
 * the offers. The steps share one running game, so each tap relies on the state that the step
 * before it left behind. English is spoken again after each round of languages, which keeps the
 * single photographs that follow in English.
 */
using Brambleway;
using Engine;
using Player;

namespace Tour;

/// <summary>The costume shop in each state of making, and from top to bottom.</summary>
public sealed class CostumeShopStops : Stops
{
    public override string Name => "costume-shop";

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        Photograph("button");
        TapAndLook(nameof(CostumeShopButton), "idle");
        InEveryLanguage("words");
        Speak(SystemLanguage.English);
        Play.Tap("MakeButton");
        Play.Calendar.Advance(TimeSpan.FromMinutes(12));
        Play.Wait(seconds: 2);
        Photograph("making");
        Play.Tap("MakeCompleteButton");
        Play.WatchAd();
        // The amounts are put in by hand, so the pictures show 3, 2 and 1 whatever the making
        // gave.
        Play.Get<MakeYarnResultPopUp>().SetYarn(3, 2, 1);
        GameStates.GiveYarn(Play.Application, bronze: 10, silver: 6, gold: 2);
        Play.Wait(seconds: 1.5);
        Photograph("result");
        InEveryLanguage("result");
        Speak(SystemLanguage.English);
        Play.Tap("ClaimButton");
        Play.Wait(seconds: .5);
        TapAndLook("MakeButton", "cooldown");
        // Index counts from 0, so the pictures are named offers-1 to offers-3.
        foreach (var (page, section) in ((string[])[nameof(CostumeShopSpecialDeal), nameof(RandomCostume), "Exchange"]).Index())
        {
            Play.Get<CostumeShop>().ScrollToTop((Element)Play.Find(section));
            Play.Wait(seconds: .5);
            Photograph($"offers-{page + 1}");
        }
    }

    private void TapAndLook(string button, string picture)
    {
        Play.Tap(button);
        Play.Wait(seconds: 1);
        Photograph(picture);
    }
}
