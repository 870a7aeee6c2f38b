using Engine;

namespace Brambleway;

/// <summary>Marks a place of the world to which things of the interface are fixed.</summary>
public sealed class GOAnchor : Component;
