using Engine;

namespace Brambleway;

/// <summary>The object of a breed with its weight in a draw.</summary>
public sealed record Gen(BreedScriptableDictionary.Key Breed, SceneObject GameObject, int GenProbability)
{
    public void ShowBreed() => GameObject.Active = true;

    public void HideBreed() => GameObject.Active = false;
}
