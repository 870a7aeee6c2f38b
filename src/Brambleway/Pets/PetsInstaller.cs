using Engine;

namespace Brambleway;

/// <summary>The player's pets, their seats and their menus.</summary>
public sealed class PetsInstaller : PlayInstaller
{
    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) { }
}
