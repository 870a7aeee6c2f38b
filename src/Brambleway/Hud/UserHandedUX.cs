using Vesk.Event;
using Vesk.Persistence;

namespace Vesk.UX;

/// <summary>The left- or right-handed setting; the kitchen places its tools on that side.</summary>
public sealed class UserHandedUX(Preferences preferences, UserHandedUX.ChangeModeSubject changeModeSubject)
{
    private const string Key = nameof(UserHandedUX);

    public enum Mode
    {
        RightHand = 1,
        LeftHand,
    }

    public Mode CurrentMode
    {
        get => (Mode)preferences.Get(Key, (int)Mode.RightHand);
        set
        {
            if (value == CurrentMode)
                return;
            preferences.Set(Key, (int)value);
            changeModeSubject.Publish(new(value));
        }
    }

    /// <summary>The player has changed hands.</summary>
    public sealed class ChangeModeSubject : Subject<ChangeModeSubject.Event>
    {
        public readonly record struct Event(Mode To);
    }
}
