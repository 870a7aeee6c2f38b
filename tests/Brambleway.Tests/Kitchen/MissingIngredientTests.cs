/*
 * Plays at level 7 without mint and strawberries, and checks what guests order and how the player
 * gets along without those two. Each test starts from a fresh ScenePlayer, and the visits are
 * driven by a Cook that welcomes the first attached pet with a chosen recipe from the Pond list.
 * The last test watches the tip jar at each step, since it is the moment of its arrival that
 * counts.
 */
using Player;
using Vesk.Localize;
using Vesk.UI;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway.Tests;

/// <summary>At level 7, with nothing bought that level 7 offers: no mint, and no strawberries to put on top.</summary>
public sealed class MissingIngredientTests : IDisposable
{
    private readonly ScenePlayer play = new();

    public MissingIngredientTests() => play.Begin(GameState.Level7WithFriends);

    public void Dispose() => play.Dispose();

    [Fact]
    public void Guests_order_all_that_is_on_their_list_whatever_the_player_owns()
    {
        var list = play.Get<BreedScriptableDictionary>().Get(Breed.Leo).OrderIceCreams.Select(order => order.IceCream);
        // Both sides are sets, so order and frequency play no part: each listed ice cream must
        // turn up at least once in the 2000 draws, and no other may.
        Assert.Equal(list.ToHashSet(), Draw(play.Wild(Breed.Leo).GetRandomOrderIceCream));
        Assert.Contains(Recipes.Pond[2].WithQuintTip(), Draw(play.Get<Pet>().GetRandomOrderIceCream));

        static HashSet<IceCream> Draw(Func<IceCream> draw) => [.. Enumerable.Range(0, 2000).Select(_ => draw())];
    }

    [Theory]
    [InlineData(2, Language.Id.Mint, "IceCreamMachine/NextButton", Mistake.WrongFlavor)]
    [InlineData(1, Language.Id.Strawberries, "Cabinet/Locks", Mistake.None)]
    public void The_player_is_told_where_to_buy_what_an_order_needs_and_can_serve_the_guest_without_it(
        int recipe, Language.Id missing, string place, Mistake mistake)
    {
        var cook = new Cook(play);
        cook.Welcome(play.Get<PetAttacher>().Attached[0], Recipes.Pond[recipe]);
        play.Wait(seconds: 1);
        Assert.Contains(play.Get<Language>().GetTranslated(missing), ((GuideBubble)play.Find("OrderNote").FindActive("Bubble")!).Words);

        cook.GoTo(place.StartsWith("Cabinet", StringComparison.Ordinal) ? Station.ToppingDrawers : Station.IceCreamMachine);
        play.Tap(place);
        Assert.Single(play.Find("Messages").GetBelow<Toast>());

        // The mint order is made with a wrong flavour and the strawberry order with no mistake
        // named, yet both end at three hearts.
        cook.MakeOrder(mistake);
        cook.HandOver();
        Assert.Equal(3, play.Get<Evaluator>().PureRate);
    }

    [Fact]
    public void The_tip_jar_comes_into_a_phones_kitchen_only_after_the_note_has_gone()
    {
        play.Get<TipJar>().Put(50);
        play.Wait(seconds: 1);
        var jar = play.Get<TipJarButton>();
        var (arrivals, wasShowing) = (0, jar.IsShowing);
        // Counts changes from hidden to showing, not steps on which the jar shows. A jar that was
        // already there at the start is therefore no arrival.
        play.AfterStep = () =>
        {
            arrivals += jar.IsShowing && !wasShowing ? 1 : 0;
            wasShowing = jar.IsShowing;
        };

        new Cook(play).Welcome(play.Get<PetAttacher>().Attached[0], Recipes.Pond[2]);
        play.Wait(seconds: 2);
        Assert.NotNull(play.Find("OrderNote").FindActive("Bubble"));
        Assert.Equal(0, arrivals);

        play.Wait(seconds: 6);
        Assert.Equal((1, true), (arrivals, jar.IsShowing));
    }
}
