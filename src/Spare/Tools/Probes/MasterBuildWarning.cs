using Engine;

namespace Brambleway;

/// <summary>Marks the label that warns of a test build. It has no behaviour.</summary>
public sealed class MasterBuildWarning : Component
{
    public Label Text => (Label)Object;
}
