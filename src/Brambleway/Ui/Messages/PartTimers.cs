using Art;

namespace Brambleway;

/// <summary>Who helps the player at the stand.</summary>
public static class PartTimers
{
    public static Photo Clumsy() => Portrait("Cheese", "PaperHat");

    /// <summary>Minds the stand for whole nights, in evening dress.</summary>
    public static Photo Pro() => Portrait("Tom", "PaperHat");

    private static Photo Portrait(string breed, string costume) => new(
        $"PartTimer {breed}", new Animal(Breeds.Get(breed), Pose.Sit, Costumes.Get(costume), new Motion(Joy: 1)).Render);
}
