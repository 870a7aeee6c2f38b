using Vesk.Event;
using Vesk.Persistence;

namespace Vesk.UX;

/// <summary>The hand with which the player holds the ice cream. The trash can stands on the other side.</summary>
public sealed class UserHandedUX(Preferences preferences, UserHandedUX.ChangeModeSubject changeModeSubject)
{
    private const string Key = nameof(UserHandedUX);

    /// <summary>The numbers are stored.</summary>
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

    /// <summary>1 for a right-handed player, -1 for a left-handed one.</summary>
    public int Side => CurrentMode == Mode.LeftHand ? -1 : 1;

    /// <summary>The player has changed hands.</summary>
    public sealed class ChangeModeSubject : Subject<ChangeModeSubject.Event>
    {
        public readonly record struct Event(Mode To);
    }
}
