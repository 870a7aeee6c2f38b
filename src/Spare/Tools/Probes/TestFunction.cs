using Engine;

namespace Brambleway;

/// <summary>An empty action to bind a button to.</summary>
public sealed class TestFunction : Component
{
    public void Test()
    {
    }
}
