using Engine;

namespace Brambleway;

/// <summary>Gives a scene a furniture model of its own, which hides the application's. No scene of the game does that.</summary>
public static class LoadInstaller
{
    public static void InstallBindings(Container container) => container.Single<Furniture>();
}
