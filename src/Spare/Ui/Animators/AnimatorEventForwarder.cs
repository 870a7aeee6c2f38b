using Engine;

namespace Vesk.Animation;

/// <summary>Marks an animator for listeners of its state changes. It has no behaviour yet.</summary>
public sealed class AnimatorEventForwarder : Component;
