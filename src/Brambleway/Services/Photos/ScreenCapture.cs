using Engine;
using Vesk.Event;

namespace Vesk.Engage;

/// <summary>Photo mode.</summary>
public sealed class ScreenCapture : Component
{
    /// <summary>Photo mode has begun: whatever is no part of the park hides.</summary>
    public sealed class ShowSubject : Subject<ShowSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>Photo mode has ended.</summary>
    public sealed class HideSubject : Subject<HideSubject.Event>
    {
        public readonly record struct Event;
    }
}
