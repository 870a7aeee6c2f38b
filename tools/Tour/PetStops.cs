using Brambleway;
using Player;

namespace Tour;

/// <summary>A park with pets: their balloons and their menu.</summary>
public sealed class PetStops : Stops
{
    protected override void Visit()
    {
        GameStates.Prepare(Play.Application, GameState.Level7WithFriends);
        foreach (var breed in Play.Application.Get<BreedScriptableDictionary>().KeysToList().Take(24))
            Play.Application.GivePet(breed, level: 4);
        Play.OpenPark();
        Play.Get<PetAttacher>().StopMoveToOtherAttachable();
        Photograph("park");
        ShowBalloons();
        Photograph("balloons");
        TakeOrder(InView()[0]);
    }

    /// <summary>The pets from the middle of the screen outwards.</summary>
    private PetGameObject[] InView() =>
        [.. Play.Get<PetAttacher>().Attached.OrderBy(petGo => (petGo.BalloonPos - Play.Get<MainCamera>().Object.WorldPosition).Length())];

    private void ShowBalloons()
    {
        var pets = InView();
        IceCream[] orders = [Recipes.Tutorial, Recipes.Tutorial.WithDoubleTip(), Recipes.Tutorial.WithQuintTip()];
        foreach (var (petGo, order) in pets.Zip(orders))
        {
            petGo.WantIceCream = order;
            petGo.SetHunger(1);
        }
        pets[3].SetFurball(4);
        foreach (var (petGo, tip) in pets[4..].Zip(Play.Get<PetGameObject.Settings>().PicnicTips))
            Play.Get<PicnicTipBalloons>().Show(petGo.Object.Find("BalloonAnchor"), tip.Icon, () => { });
        foreach (var (petGo, type) in pets[7..].Zip(Enum.GetValues<FeedbackBalloons.FeedbackType>()))
            Play.Get<FeedbackBalloons>().Show(type, petGo.Object.Find("BalloonAnchor"), null);
        Play.Wait(seconds: 1);
    }

    private void TakeOrder(PetGameObject petGo)
    {
        Play.TapAt(Play.PixelOf(petGo.GetTouchCollider()));
        Play.Wait(seconds: 1);
        InEveryLanguage("menu");
        Speak(SystemLanguage.English);
        Play.Tap("PetTakingOrderButton");
        Play.Wait(seconds: 1);
        Photograph("order");
    }
}
