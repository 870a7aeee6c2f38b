using Engine;

namespace Vesk.Animation;

/// <summary>Publishes when the animator on its object enters and leaves a state. Currently unused.</summary>
public sealed class AnimatorEventForwarder : Component;
