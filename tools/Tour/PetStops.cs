/*
 * Opens the yard from PetYard and photographs its pets from far and near, then their balloons, the
 * menu of one pet in each language, and the order in the kitchen. The breeds named here must be
 * among the guests that PetYard seats, because wishes, balloons and the tap are placed by looking
 * up the seated pet.
 */
using System.Numerics;
using Brambleway;
using Engine;
using Player;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Tour;

/// <summary>A park with pets: their balloons and their menu.</summary>
public sealed class PetStops : Stops
{
    private const float NearSize = 9.8f;

    protected override void Visit()
    {
        PetYard.Open(Play);
        var middle = Play.Find("Fountain").Get<FurnitureGameObject>().GetSpriteCenter();
        LookAt(middle + new Vector2(0, 1.3f), size: 12);
        Photograph("park");
        var hud = Play.Find("Screen/Hud");
        // Hidden for the near picture only; the balloons and the menu are shown with it back on.
        hud.Active = false;
        LookAt(middle + new Vector2(0, .6f), NearSize);
        Photograph("park-near");
        hud.Active = true;
        LookAt(Play.Get<Areas>().GetArea(Areas.Id.My)!.Home, Play.Get<MainCamera>().UsualSize);
        ShowWishes();
        var guest = Play.Seated(Breed.Corgi);
        Play.TapAt(Play.PixelOf(guest.GetTouchCollider()));
        Play.Wait(seconds: 1);
        InEveryLanguage("menu");
        // The menu pictures go through the languages, so this sets the one for the order picture.
        Speak(SystemLanguage.English);
        Play.Tap("TakingOrderButton");
        // The kitchen is ready after background work, so the code waits for the scene itself and
        // not for a fixed time.
        Play.WaitForWorkers(() => Play.Get<SubScene>().Current == SubScene.Scene.Kitchen, "the kitchen");
        Play.Wait(seconds: 1);
        Photograph("order");
    }

    private void ShowWishes()
    {
        IceCream[] orders = [Recipes.Tutorial, Recipes.Tutorial.WithDoubleTip(), Recipes.Tutorial.WithQuintTip()];
        // Pairs by position: the Corgi gets the plain order, Cheese the double tip and Tom the
        // quint tip.
        foreach (var (breed, order) in new[] { Breed.Corgi, Breed.Cheese, Breed.Tom }.Zip(orders))
        {
            Play.Seated(breed).WantIceCream = order;
            Play.Seated(breed).SetHunger(1);
        }
        Play.Seated(Breed.BeBe).SetFurball(4);
        foreach (var (breed, tip) in new[] { Breed.Skipy, Breed.DoDo, Breed.Curry }.Zip(Play.Get<PetGameObject.Settings>().PicnicTips))
            Play.Get<PicnicTipBalloons>().Show(AnchorOf(breed), tip.Icon, () => { });
        // Zip ends with the shorter list, so with two breeds at most the first two feedback types
        // are shown.
        foreach (var (breed, type) in new[] { Breed.Vanilla, Breed.Milky }.Zip(Enum.GetValues<FeedbackBalloons.FeedbackType>()))
            Play.Get<FeedbackBalloons>().Show(type, AnchorOf(breed), null);
        Play.Wait(seconds: 1);
        Photograph("balloons");
    }

    private SceneObject AnchorOf(Breed breed) => Play.Seated(breed).BalloonAnchor.Object;
}
