using Satisfaction = Brambleway.WaitingGuest.SatisfactionType;

namespace Brambleway;

/// <summary>How long a guest waits for its ice cream, and when it becomes discontented. The rating deducts hearts for that.</summary>
public static class Patience
{
    /// <summary>The shares of its time that a guest must have left to be satisfied, and not yet dissatisfied.</summary>
    public const float SatisfiedAbove = .35f;
    public const float NeitherAbove = .1f;

    /// <summary>The breed's patience is a percentage of the time that the recipe takes. Decorations add seconds.</summary>
    public static int SecondsOf(BreedScriptableDictionary.Value breed, int makingTime, Deco deco) =>
        Math.Max(1, (int)(breed.Patience * .01f * makingTime) + deco.GetExtraWaitingSeconds(breed.Species));

    /// <param name="left">The share of the time, from 1 to 0.</param>
    public static Satisfaction SatisfactionAt(float left) => left switch
    {
        > SatisfiedAbove => Satisfaction.Satisfied,
        > NeitherAbove => Satisfaction.Neither,
        _ => Satisfaction.Dissatisfied,
    };
}
