using Engine;

namespace Brambleway;

/// <summary>Marks an object that only testers need, and says so in the log.</summary>
public sealed class TestKit : Component
{
    protected override void Created() => Logger.Plain($"[ I ]{Object.Name} TestKit is running");
}
