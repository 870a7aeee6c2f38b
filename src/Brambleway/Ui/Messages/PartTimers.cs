using Art;

namespace Brambleway;

/// <summary>Who helps the player at the stand.</summary>
public static class PartTimers
{
    /// <summary>Penny means well, and talks to the player.</summary>
    public static AnimalImage Clumsy() => Waving(Helpers.Penny, Helpers.PennyUniform);

    /// <summary>Leonard minds the stand for whole nights, in evening dress.</summary>
    public static AnimalImage Pro() => Waving(Helpers.Leonard, Helpers.LeonardUniform);

    private static AnimalImage Waving(Breed figure, Art.Costume[] uniform) =>
        new(new Actor(figure, Pose.Wave) { Facing = Facing.Front, Costumes = uniform }, height: 310);
}
