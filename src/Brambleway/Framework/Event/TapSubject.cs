using Engine;

namespace Vesk.Event;

/// <summary>Published for every tap that did not begin on the interface.</summary>
public sealed class TapSubject(Fingers fingers) : FingerSubject(fingers.Tapped);
