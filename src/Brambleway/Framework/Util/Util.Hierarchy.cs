/*
 * Switches many scene objects at once; components are mapped to their objects first, so an object
 * with two listed components is set twice.
 */
using Engine;

namespace Vesk.Util;

public static partial class Util
{
    public static void SetActiveAll(this IEnumerable<SceneObject> objects, bool active)
    {
        foreach (var switched in objects)
            switched.Active = active;
    }

    public static void SetActiveAll(this IEnumerable<Component> components, bool active) =>
        components.Select(component => component.Object).SetActiveAll(active);
}
