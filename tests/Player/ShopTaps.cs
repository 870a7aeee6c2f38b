using Brambleway;
using Engine;

namespace Player;

/// <summary>Real taps in the open shop.</summary>
public static class ShopTaps
{
    /// <summary>Scrolls a button of a card into view and taps it.</summary>
    public static void Buy(this ScenePlayer play, string card, string button = "Buy")
    {
        var target = (Element)play.ButtonOf(card, button);
        target.GetAbove<Scroller>()!.Centre(target, atOnce: true);
        play.Step();
        play.TapAt(play.PixelOf(target.Get<HitArea>()));
    }

    public static Button ButtonOf(this ScenePlayer play, string card, string button = "Buy") =>
        (Button?)play.Find(card).FindActive(button) ?? throw new InvalidOperationException($"\"{card}\" shows no \"{button}\".");

    public static void OpenShop(this ScenePlayer play, ShopTab.Id tab)
    {
        play.Tap(nameof(ShopButton));
        play.Wait(seconds: .6);
        play.Tap($"{tab}Title");
    }
}
