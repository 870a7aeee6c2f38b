using Engine;

namespace Vesk.Event;

/// <summary>Published when a finger is lifted.</summary>
public sealed class FingerUpSubject(Fingers fingers) : FingerSubject(fingers.Released);
