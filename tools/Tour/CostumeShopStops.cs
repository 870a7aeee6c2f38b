using Brambleway;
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
        TapAndLook("MakeButton", "making");
        Play.Tap("MakeCompleteButton");
        Play.WatchAd();
        Play.Get<MakeYarnResultPopUp>().SetYarn(3, 2, 1);
        Play.Wait(seconds: 1.5);
        Photograph("result");
        Play.Tap("ClaimButton");
        Play.Wait(seconds: .5);
        TapAndLook("MakeButton", "cooldown");
        InEveryLanguage("words");
        Speak(SystemLanguage.English);
        var scroller = ((ScrollList)Play.Find("CostumeShopMainTab")).Scroller!;
        for (var page = 1; page <= 2; page++)
        {
            scroller.GoTo(scroller.End * page / 2, atOnce: true);
            Play.Wait(seconds: .5);
            Photograph($"offers-{page}");
        }
    }

    private void TapAndLook(string button, string picture)
    {
        Play.Tap(button);
        Play.Wait(seconds: 1);
        Photograph(picture);
    }
}
