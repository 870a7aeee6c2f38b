/*
 * Maps a component type to the steps it has code for, as flags. Type asks Has about each method
 * name once and keeps the combined result for later calls with the same type.
 */
using System.Reflection;

namespace Engine;

/// <summary>Which steps a component takes part in, so that a frame calls only those that do something.</summary>
[Flags]
internal enum Duties
{
    None = 0,
    FirstFrame = 1,
    Update = 2,
    LateUpdate = 4,
    Application = 8,
}

internal static class DutiesOf
{
    private static readonly Dictionary<Type, Duties> Known = [];

    public static Duties Type(Type type)
    {
        if (!Known.TryGetValue(type, out var duties))
        {
            // Paused, Resumed and Quitting share one flag, so overriding one of them is enough to
            // get Application.
            duties = Has(type, "FirstFrame", Duties.FirstFrame)
                | Has(type, "Updated", Duties.Update)
                | Has(type, "LateUpdated", Duties.LateUpdate)
                | Has(type, "Paused", Duties.Application)
                | Has(type, "Resumed", Duties.Application)
                | Has(type, "Quitting", Duties.Application);
            Known[type] = duties;
        }
        return duties;
    }

    private static Duties Has(Type type, string method, Duties duty)
    {
        // Only non-public instance methods are found; a public one of the same name yields None.
        var found = type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic);
        return found == null || found.DeclaringType == typeof(Component) ? Duties.None : duty;
    }
}
