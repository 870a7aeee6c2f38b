/*
 * Photographs a visit to the wild: a locked place, an animal's menu, a flyer being used, the
 * camera near and far, and the order in the kitchen. Snowfall is stopped and three flyers are
 * granted before they are needed.
 */
using Brambleway;
using Player;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Tour;

/// <summary>A visit: the menu, a flyer, an order, a locked place, and the limits of the camera.</summary>
public sealed class WildStops : Stops
{
    protected override void Visit()
    {
        Play.Begin(GameState.TutorialsDone);
        Play.Get<SnowingPlayer>().Stop();
        Play.Application.Get<FlyerPersistence>().Value = 3;
        Play.Travel(WildlifeArea.Id.Fountain);
        Play.Wait(seconds: 1);
        Photograph("visit-locked");

        Play.Travel(WildlifeArea.Id.WindBlowBench);
        var cheese = Play.Wild(Breed.Cheese);
        cheese.Hunger = 0;
        cheese.Hide();
        cheese.Show();
        Play.TapWild(Breed.Cheese);
        Photograph("visit-menu");
        Play.Tap(nameof(FlyerButton));
        // The animal's position is turned into window coordinates, because the film covers only a
        // part of the window around it.
        var place = Play.Get<MainCamera>().Camera.WorldToWindow(cheese.GetSpriteTopCenterPos());
        Film("visit-flyer", Around(place, 360, 480), seconds: 1.8, moments: 5);
        VisitLimits();

        Play.TapWild(Breed.Cheese);
        Play.Tap(nameof(TakingOrderButton));
        Play.WaitForWorkers(() => Play.Get<SubScene>().Current == SubScene.Scene.Kitchen, "the kitchen");
        Play.Wait(seconds: 1);
        Photograph("visit-order");
    }

    private void VisitLimits()
    {
        var zoom = Play.Get<Vesk.Touch.PinchToZoom>();
        zoom.ZoomTo(MainCamera.ZoomMin + 2);
        Play.Wait(seconds: 1);
        // Centres the camera halfway between the two animals, so both have a chance to fit in the
        // near view.
        Play.Get<MainCamera>().Object.Position =
            (Play.Wild(Breed.Goldie).GetSpriteTopCenterPos() + Play.Wild(Breed.Cheese).GetSpriteTopCenterPos()) / 2;
        Play.Wait(seconds: 1);
        Photograph("visit-near");
        // Clamping the largest float yields the widest size the camera allows, without naming that
        // limit here.
        zoom.ZoomTo(Play.Get<MainCamera>().ClampSize(float.MaxValue));
        Play.Wait(seconds: 1);
        Photograph("visit-far");
        // Brings the camera back to the bench, where the caller taps Cheese again.
        Play.Travel(WildlifeArea.Id.WindBlowBench);
    }
}
