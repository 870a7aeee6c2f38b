using Vesk.Persistence;

namespace Vesk.UX;

/// <summary>The left- or right-handed setting; the kitchen places its tools on that side.</summary>
public sealed class UserHandedUX(Preferences preferences)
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
        set => preferences.Set(Key, (int)value);
    }
}
