using Engine;

namespace Vesk.Animation;

/// <summary>Stands beside an animator for those who want to know when it enters and leaves a state; nobody does yet.</summary>
public sealed class AnimatorEventForwarder : Component;
