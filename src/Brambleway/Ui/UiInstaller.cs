namespace Brambleway;

/// <summary>Messages, effects and everything that windows of all subsystems share.</summary>
public sealed class UiInstaller : PlayInstaller
{
    public override void Bind(PlayBindings play) { }
}
