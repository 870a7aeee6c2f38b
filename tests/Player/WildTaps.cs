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

    public static Wildlife Wild(this ScenePlayer play, BreedScriptableDictionary.Key breed) => play.Get<WildlifeList>().Find(breed)!;
}
