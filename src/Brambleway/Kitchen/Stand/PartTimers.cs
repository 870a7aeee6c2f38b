using Art;

namespace Brambleway;

/// <summary>The characters who work at the stand.</summary>
public static class PartTimers
{
    /// <summary>Penny, who talks to the player.</summary>
    public static AnimalImage Clumsy(float height = 310) => Waving(Helpers.Penny, Helpers.PennyUniform, height);

    /// <summary>Leonard, in evening dress, who runs the stand while the player is away.</summary>
    public static AnimalImage Pro(float height = 310) => Waving(Helpers.Leonard, Helpers.LeonardUniform, height);

    private static AnimalImage Waving(Breed figure, Art.Costume[] uniform, float height) =>
        new(new Actor(figure, Pose.Wave) { Facing = Facing.Front, Costumes = uniform }, height);
}
