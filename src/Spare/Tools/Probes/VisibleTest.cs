using Engine;

namespace Brambleway;

/// <summary>Marks a picture whose visibility is watched in the debugger.</summary>
public sealed class VisibleTest : Component
{
    public Picture Sprite => Object.Get<Picture>();
}
