using Engine;

namespace Brambleway;

/// <summary>Puts a piece on the tapped point at once.</summary>
public sealed class PlaceSingleBehaviour(SceneObject particleRoot) : ToppingBehaviour(particleRoot);
