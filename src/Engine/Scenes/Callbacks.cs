/*
 * Works out by reflection which callbacks a component type overrides and returns them as flags.
 * The first request for a type looks up the methods by name and stores the answer; later requests
 * read it from the dictionary.
 */
using System.Reflection;

namespace Engine;

/// <summary>The callbacks that a component overrides, so that a frame calls only those.</summary>
[Flags]
internal enum Callbacks
{
    None = 0,
    FirstFrame = 1,
    Update = 2,
    LateUpdate = 4,
    Application = 8,
}

internal static class CallbacksOf
{
    private static readonly Dictionary<Type, Callbacks> Known = [];

    public static Callbacks Type(Type type)
    {
        if (!Known.TryGetValue(type, out var callbacks))
        {
            // The names are plain strings: a callback renamed in Component but not here would
            // silently lose its flag.
            callbacks = Has(type, "FirstFrame", Callbacks.FirstFrame)
                | Has(type, "Updated", Callbacks.Update)
                | Has(type, "LateUpdated", Callbacks.LateUpdate)
                | Has(type, "Paused", Callbacks.Application)
                | Has(type, "Resumed", Callbacks.Application)
                | Has(type, "Quitting", Callbacks.Application);
            Known[type] = callbacks;
        }
        return callbacks;
    }

    private static Callbacks Has(Type type, string method, Callbacks callback)
    {
        var found = type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic);
        // An override in a class between Component and the type counts too.
        return found == null || found.DeclaringType == typeof(Component) ? Callbacks.None : callback;
    }
}
