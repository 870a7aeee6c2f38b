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
        Play.Get<MainCamera>().GlideToSize(11.5f);
        var hud = Play.Find("Screen/Hud");
        hud.Active = false;
        Play.Wait(seconds: 1);
        Photograph("park-near");
        hud.Active = true;
        Play.Get<MainCamera>().GlideToSize(MainCamera.ZoomDefault);
        ShowBalloons();
        Photograph("balloons");
        TakeOrder(InView()[0]);
    }

    /// <summary>Pets from the middle of the screen outwards, so far apart that their balloons do not touch.</summary>
    private PetGameObject[] InView()
    {
        var (middle, chosen) = (Play.Get<MainCamera>().Object.WorldPosition, new List<PetGameObject>());
        foreach (var petGo in Play.Get<PetAttacher>().Attached.OrderBy(petGo => (petGo.BalloonPos - middle).Length()))
        {
            if (MathF.Abs(petGo.BalloonPos.X - middle.X) < 7 && chosen.TrueForAll(other => (other.BalloonPos - petGo.BalloonPos).Length() > 1.7f))
                chosen.Add(petGo);
        }
        return [.. chosen];
    }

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
