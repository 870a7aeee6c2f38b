using Engine;

namespace Brambleway;

/// <summary>Levels, rewards, buffs and the weather.</summary>
public sealed class ProgressionInstaller : PlayInstaller
{
    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) { }
}
