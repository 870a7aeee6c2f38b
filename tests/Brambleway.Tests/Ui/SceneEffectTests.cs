/*
 * Runs the effects of the opened play scene and checks what the player would see, hear and own at
 * chosen moments. The constructor opens the scene and lets two seconds pass, then each test
 * fetches an effect by type, starts it and advances time by hand. Results are read from named
 * scene objects, from the list of played sounds or from the coin balance. Waits within a test add
 * up, so changing one shifts all later checks of that test.
 */
using Art;
using Engine;
using Player;
using Vesk.Animation;
using Vesk.Effect;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class SceneEffectTests : IDisposable
{
    private readonly ScenePlayer play = new();

    public SceneEffectTests()
    {
        PlayScene.Open(play.Application);
        play.Wait(seconds: 2);
    }

    [Fact]
    public void Praise_is_given_in_the_language_of_the_player_and_only_for_a_moment()
    {
        play.Application.Get<Language>().ChangeLanguage(SystemLanguage.Spanish);
        var praise = play.Get<FeedbackEffect>();
        praise.Play(FeedbackEffect.FeedbackType.Great, new(0, 1002));
        play.Wait(seconds: .3);
        // The object is found under its English name whatever the language is; only the text of
        // its label is translated.
        Assert.Equal("¡Genial!", ((Label)play.Find("Great!/Container/Text")).Text);

        praise.Stop();
        // No step lies between Stop and this check, so Stop has to hide the praise at once. The
        // next one is left alone and ends by itself within 1.4 s.
        Assert.False(play.Find("Great!/Container").Active);
        praise.Play(FeedbackEffect.FeedbackType.Oops, new(0, 1002));
        play.Wait(seconds: 1.4);
        Assert.False(play.Find("Oops!/Container").Active);
    }

    [Fact]
    public void A_number_rises_and_a_second_one_begins_anew()
    {
        var number = play.Get<NumberEffect>();
        var container = play.Find("NumberEffect").Find("Container");
        number.Play(new(0, 1000), 3);
        play.Wait(seconds: 1);
        // The first number has been rising for a second. The second play uses the same container
        // and must put it back at 1000 with the new text before any step.
        number.Play(new(0, 1000), 4);
        Assert.Equal(1000, container.WorldPosition.Y, .01f);
        Assert.Equal("4", ((Label)container.Find("Number")).Text);
        play.Wait(seconds: 1.3);
        // The rise is .75 units from the given place: 1000 becomes 1000.75 after 1.3 s, and by 1.5
        // s the container is inactive.
        Assert.Equal(1000.75f, container.WorldPosition.Y, .02f);
        play.Wait(seconds: .2);
        Assert.False(container.Active);
    }

    [Fact]
    public void A_symbol_stands_beside_the_number_until_it_is_taken_away()
    {
        var number = play.Get<NumberEffect>();
        number.SetSymbol(play.Stage.SpriteCache.Get("Symbol", Trees.Bush(Tone.Leaf, Tone.Rose, seed: 1).Render)).Play(new(0, 1002), 7);
        play.Wait(seconds: .3);
        var digits = (Element)play.Find("NumberEffect/Container/Number");
        var symbol = (Element)play.Find("NumberEffect/Container/Symbol");
        Assert.True(symbol.Active);
        // World x grows to the right, so the symbol's left edge may touch the right edge of the
        // digits but not overlap them.
        Assert.InRange(symbol.WorldArea.Left, digits.WorldArea.Right, float.MaxValue);

        // Null takes the symbol away immediately, without waiting for the number to end.
        number.SetSymbol(null);
        Assert.False(symbol.Active);
    }

    [Fact]
    public void Balloons_report_their_end_unless_all_are_stopped()
    {
        var balloons = play.Get<GetBalloons>();
        var place = play.Find("GetBalloons");
        var complete = 0;
        for (var i = 0; i < 1000; i++)
            balloons.Show(new(i % 10, 0), i, sortingOrder: 1, Currency.Coin, onComplete: () => complete++);
        play.Wait(seconds: 1.1);
        Assert.Equal(1000, complete);
        balloons.Show(default, 5, sortingOrder: 1, Currency.Coin, play.Find("Stations"), onComplete: () => complete++);
        // Stopped before its time, this balloon must not call back: the count stays at 1000 even
        // after the full duration has passed.
        balloons.StopAll();
        play.Wait(seconds: 1.1);
        Assert.Equal(1000, complete);
        Assert.DoesNotContain(place.Children, static balloon => balloon.Active);
        // The 1001st balloon leaves the number of children at 1000, so showing more after the
        // others have ended does not make the place grow.
        Assert.Equal(1000, place.Children.Count);
    }

    [Fact]
    public void Fireworks_burst_behind_what_is_open_until_they_are_stopped()
    {
        var fireworks = play.Get<Fireworks>();
        var dialog = play.Get<SingleOptionDialog>();
        // Sounds from opening the scene are dropped, so that the count below covers only the three
        // seconds of fireworks.
        play.Audio.Played.Clear();
        dialog.Show();
        fireworks.Play();
        play.Wait(seconds: 3);
        Assert.InRange(play.Audio.Played.Count(static sound => sound == "firework"), 5, 11);
        // While it plays, the fireworks object is a child of the open dialog, and its position
        // among the children puts it in front of the background but behind the content. After Stop
        // and Hide it must be back under Messages, or it would stay bound to the closed dialog.
        Assert.Equal(["Background", "Fireworks", "Container"], dialog.Object.Children.Select(static child => child.Name));

        fireworks.Stop();
        dialog.Hide();
        play.Audio.Played.Clear();
        play.Wait(seconds: 1);
        Assert.DoesNotContain("firework", play.Audio.Played);
        Assert.Equal("Messages", play.Find("Fireworks").Parent!.Name);
    }

    [Fact]
    public void Coins_are_credited_at_once_and_counted_when_they_arrive()
    {
        var balance = play.Application.Get<CoinPersistence>();
        var amount = (Label)play.Find("MainCoinStatusBarView").Find("Amount");
        balance.Value = 1000;
        play.Get<Payout>().GiveCoins(250, from: new(0, 1000));
        // The balance holds the whole sum before any time passes; only the label waits for the
        // coins. It shows 1000 at 1.3 s, something in between at 2.1 s and 1250 at 2.9 s.
        Assert.Equal(1250, balance.Value);
        play.Wait(seconds: 1.3);
        Assert.Equal("1000", amount.Text);
        play.Wait(seconds: .8);
        Assert.InRange(int.Parse(amount.Text), 1050, 1240);
        play.Wait(seconds: .8);
        Assert.Equal("1250", amount.Text);
    }

    [Fact]
    public void What_is_spent_while_coins_arrive_is_gone_from_the_purse()
    {
        var balance = play.Application.Get<CoinPersistence>();
        balance.Value = 1000;
        play.Get<Payout>().GiveCoins(250, from: new(0, 1000));
        play.Wait(seconds: .5);
        balance.SubstractValue(200);
        // No coin has arrived yet. The balance is 1000 + 250 - 200 = 1050, and the label leaves
        // out the 250 in flight: 800.
        Assert.Equal("800", ((Label)play.Find("MainCoinStatusBarView/Amount")).Text);
        play.Wait(seconds: 1.3);
        // This spending falls at 1.8 s, while coins are arriving. In the end nothing may be lost
        // or counted twice: 1000 + 250 - 200 - 500 = 550.
        balance.SubstractValue(500);
        play.Wait(seconds: 1.2);
        Assert.Equal("550", ((Label)play.Find("MainCoinStatusBarView/Amount")).Text);
    }

    [Fact]
    public void The_park_is_not_drawn_below_a_full_screen_even_if_a_second_one_has_been_closed()
    {
        Window[] screens = [play.Get<Shop>(), play.Get<Catalog>()];
        foreach (var screen in screens)
        {
            screen.Show();
            play.Wait(seconds: 1);
            Assert.False(IsParkSeen());
        }
        // The second screen lies over the first. Closing it must not bring the park back, because
        // the first still covers everything; only when that one goes is the park drawn, and then
        // within one step.
        screens[1].Hide();
        play.Wait(seconds: 1);
        Assert.False(IsParkSeen());
        screens[0].Hide();
        play.Step();
        Assert.True(IsParkSeen());

        // Looks at the pictures below the parent of World, so a single visible one anywhere in
        // that branch counts as seen.
        bool IsParkSeen() => play.Find("World").Parent!.GetBelow<Picture>().Any(static picture => picture.IsSeen);
    }

    public void Dispose() => play.Dispose();
}
