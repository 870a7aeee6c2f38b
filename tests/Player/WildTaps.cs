using Brambleway;

namespace Player;

/// <summary>What a player does in the places of the wild animals.</summary>
public static class WildTaps
{
    /// <summary>Moves the camera to a place, and waits until that is painted and its animals can be tapped.</summary>
    public static void Travel(this ScenePlayer play, WildlifeArea.Id area)
    {
        play.Get<Areas>().Move((Areas.Id)area);
        play.Paint();
        play.Step(2);
    }

    /// <summary>Taps the middle of an animal, and waits for its menu.</summary>
    public static void TapWild(this ScenePlayer play, BreedScriptableDictionary.Key breed)
    {
        play.Paint();
        play.WaitForClouds();
        var middle = play.Wild(breed).Object.Find("Sprite").Get<AnimalView>().WorldExtent.Middle;
        play.TapAt(play.Get<MainCamera>().Camera.WorldToWindow(middle));
        play.Wait(seconds: .6);
    }

    /// <summary>Takes the order of an animal in view by taps, and waits until the kitchen has slid in.</summary>
    public static void TakeOrder(this ScenePlayer play, BreedScriptableDictionary.Key breed)
    {
        play.TapWild(breed);
        play.Tap(nameof(TakingOrderButton));
        play.WaitUntil(() => play.Get<SubScene>().Current == SubScene.Scene.Kitchen && !play.Wild(breed).IsTakingOrder, "the kitchen");
    }

    public static Wildlife Wild(this ScenePlayer play, BreedScriptableDictionary.Key breed) => play.Get<WildlifeList>().Find(breed)!;
}
