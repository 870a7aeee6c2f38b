/*
 * Photographs the costume shop from its top and at its special deal, then the closet for two
 * breeds. The nested classes supply the state and the word that goes into Name; the visit is
 * shared. Goldie is given before the park opens, and the shop is closed before the closet is
 * opened.
 */
using Brambleway;
using Engine;
using Player;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Tour;

/// <summary>The costume shop and the closet, early and late in the game.</summary>
public abstract class WardrobeStops(string time, GameState state) : Stops
{
    public override string Name => $"costume-{time}";

    protected override void Visit()
    {
        GameStates.Prepare(Play.Application, state);
        // Only the early state has its level set, to the one that unlocks the shop button tapped
        // below.
        if (state == GameState.TutorialsDone)
            GameStates.SetLevel(Play.Application, CostumeShopButton.UnlockLevel);
        Play.Application.GivePet(Key.Goldie);
        Play.OpenPark();
        Play.Tap(nameof(CostumeShopButton));
        Look("shop");
        Play.Get<CostumeShop>().ScrollToTop((Element)Play.Find(nameof(CostumeShopSpecialDeal)));
        Look("offers");
        Play.Get<CostumeShop>().Close();
        Play.Get<Closet>().Open(Key.Goldie);
        Look("closet");
        Play.Get<Closet>().Open(Key.Prince);
        Look("closet-further");
    }

    private void Look(string name)
    {
        Play.Wait(seconds: 1);
        Photograph(name);
    }

    public sealed class Early() : WardrobeStops("early", GameState.TutorialsDone)
    {
        public override Shape[] Shapes => [Shape.Wide, Shape.Phone];
    }

    public sealed class Late() : WardrobeStops("late", GameState.OwnsEverything);
}
