/*
 * Follows one cook through good and bad service. ServeWell makes the dog's order properly and
 * photographs each step up to its delight. In the wide shape, ShowJarAndStand then goes through
 * the stand's skins and the tip jar, and ServeBadly disappoints a cat once per language. Each
 * service ends with Leave before the next guest is welcomed.
 */
using System.Numerics;
using Brambleway;
using Player;

namespace Tour;

/// <summary>The first and the last station of the kitchen, the tip jar and the stand.</summary>
public sealed class OrderStops : Stops
{
    private Cook cook = null!;

    public override string Name => "kitchen-order";

    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        Play.Begin(GameState.OwnsEverything);
        Play.Get<TipJar.TipCoinPersistence>().Value = 1342;
        cook = new(Play);
        ServeWell();
        // The phone shape ends here, so the stand, jar and angry cat pictures exist only in the
        // wide one.
        if (Shape == Shape.Phone)
            return;
        ShowJarAndStand();
        ServeBadly();
    }

    private void ServeWell()
    {
        cook.Welcome(Guest(BreedScriptableDictionary.Species.Dog), Recipes.Lake[2].WithQuintTip());
        Play.Wait(.8);
        Photograph("pad");
        cook.GoTo(Station.Guest);
        // Nothing has been made yet, so this tap brings up the dialog for empty hands, which is
        // answered before the order is made.
        Play.Tap("Paw/Sprite");
        Play.Wait(1);
        Photograph("empty-hands");
        Play.Tap("RightOption/RightOption");
        cook.MakeOrder();
        Photograph("stickers");
        Play.Tap("OverlayOrderPadButton");
        Play.Wait(.4);
        Photograph("full-pad");
        // Leaves the full pad before the cook walks on to the guest.
        Play.Stage.Input.PressBack();
        Play.Wait(.3);
        cook.GoTo(Station.Guest);
        Photograph("guest");
        Play.Tap("Paw/Sprite");
        Play.Wait(.4);
        Photograph("taken");
        Play.Wait(4);
        Photograph("dog-delighted");
        cook.Leave();
    }

    private void ShowJarAndStand()
    {
        var stand = Play.Get<IceCreamStand>();
        stand.InvitePenny();
        stand.InviteLeonard();
        Play.Get<Cafe.NamePersistence>().Value = "Scoops & Paws";
        Play.Get<MainCamera>().Zoom(MainCamera.ZoomMin);
        Play.Get<MainCamera>().Focus(stand.Object.WorldPosition + new Vector2(0, 2));
        foreach (var skin in Enum.GetValues<IceCreamStand.Skin>())
        {
            stand.CurrentSkin = skin;
            Play.Wait(1);
            Photograph($"stand-{skin}");
        }
        Play.Tap("TipJar");
        Play.Wait(1);
        Photograph("jar");
        Play.Tap("OriginCoinButton");
        Play.Wait(3);
    }

    private void ServeBadly()
    {
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Speak(language);
            // Reset in each round, so that each language starts from the same state as the first.
            Play.Get<KnowsPatiencePersistence>().Value = false;
            cook.Welcome(Guest(BreedScriptableDictionary.Species.Cat), Recipes.Pond[1].WithDoubleTip());
            Play.Wait(.8);
            Photograph($"pad-{language}");
            // Handed over without making anything, which is what angers the cat.
            cook.HandOver();
            Play.Wait(3);
            Photograph($"cat-angry-{language}");
            cook.Leave();
        }
    }

    /// <summary>
    /// Throws if no attached pet is of this species, so the prepared game must seat at least one
    /// dog and one cat.
    /// </summary>
    private PetGameObject Guest(BreedScriptableDictionary.Species species) =>
        Play.Get<PetAttacher>().Attached.First(pet => pet.Species == species);
}
