using Engine;

namespace Vesk.Test;

/// <summary>Marks the object that shows errors in a test scene. It has no behaviour.</summary>
public sealed class ErrorCapture : Component;
