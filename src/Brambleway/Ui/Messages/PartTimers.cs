using Art;

namespace Brambleway;

/// <summary>Who helps the player at the stand.</summary>
public static class PartTimers
{
    /// <summary>Penny means well, and talks to the player.</summary>
    public static AnimalImage Clumsy(float height = 310) => Waving(Helpers.Penny, Helpers.PennyUniform, height);

    /// <summary>Leonard minds the stand for whole nights, in evening dress.</summary>
    public static AnimalImage Pro(float height = 310) => Waving(Helpers.Leonard, Helpers.LeonardUniform, height);

    private static AnimalImage Waving(Breed figure, Art.Costume[] uniform, float height) =>
        new(new Actor(figure, Pose.Wave) { Facing = Facing.Front, Costumes = uniform }, height);
}
