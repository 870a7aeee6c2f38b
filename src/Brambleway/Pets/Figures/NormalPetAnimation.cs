using Art;

namespace Brambleway;

/// <summary>An animation that a pet may play on any furniture.</summary>
public sealed class NormalPetAnimation(Pose pose) : PetAnimation(pose);
