using Engine;

namespace Brambleway;

/// <summary>The layer of one costume in a <see cref="PetAnimation"/>; its object is active while the costume is shown.</summary>
public sealed class CostumeGameObject(Costume.Id id) : Component
{
    public Costume.Id Id => id;
}
