using R3;

namespace Vesk.Event;

/// <summary>Published after the tap itself for every tap that quickly follows another one.</summary>
public sealed class DoubleTapSubject(TapSubject taps) : FingerSubject(taps.Stream.Where(finger => finger.TapCount > 1));
