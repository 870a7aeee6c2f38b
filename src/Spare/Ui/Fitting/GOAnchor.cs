using Engine;

namespace Brambleway;

/// <summary>Marks a world position to which interface elements are attached.</summary>
public sealed class GOAnchor : Component;
