using Engine;

namespace Brambleway;

/// <summary>Marks the object that warns about input in a test scene. It has no behaviour.</summary>
public sealed class InputSystemWarning : Component;
