using Art;

namespace Brambleway;

/// <summary>Who helps the player at the stand.</summary>
public static class PartTimers
{
    /// <summary>Means well, and talks to the player.</summary>
    public static Portrait Clumsy() => Laughing("Cheese");

    /// <summary>Minds the stand for whole nights, in evening dress.</summary>
    public static Portrait Pro() => Laughing("Tom");

    private static Portrait Laughing(string breed) =>
        new(new(Breeds.Get(breed), Pose.Sit, Costumes.Get("PaperHat"), new Motion(Joy: 1)), height: 330);
}
