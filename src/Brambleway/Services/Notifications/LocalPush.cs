using Vesk.Persistence;

namespace Vesk.Third;

/// <summary>Reminders outside the game.</summary>
public static class LocalPush
{
    public sealed class AllowPersistence() : BoolPersistence("LocalPushAllow", initial: true);
}
