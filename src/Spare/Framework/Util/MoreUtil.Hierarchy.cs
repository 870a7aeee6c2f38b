using Engine;

namespace Vesk.Util;

public static partial class MoreUtil
{
    public static void SetActiveAll(this IEnumerable<SceneObject> objects, bool active)
    {
        foreach (var switched in objects)
            switched.Active = active;
    }

    public static void SetActiveAll(this IEnumerable<Component> components, bool active) =>
        components.Select(component => component.Object).SetActiveAll(active);

    /// <summary>A child of that name or path, or else the first one further down. Finds inactive objects too.</summary>
    public static SceneObject? FindDeeply(this SceneObject root, string gameObjectName) =>
        root.TryFind(gameObjectName) ?? root.Children.Select(child => child.FindDeeply(gameObjectName)).FirstOrDefault(found => found != null);

    /// <summary>In the order of the tree; the root and inactive objects included.</summary>
    public static SceneObject[] FindAll(this SceneObject root, string gameObjectName) => Tree(root).FindAllAlloc(gameObjectName);

    public static SceneObject[] FindAllAlloc(this IEnumerable<SceneObject> objects, string gameObjectName) =>
        [.. objects.Where(candidate => candidate.Name == gameObjectName)];

    public static void DestroyAllChild(this SceneObject parent, params string[] exceptNames)
    {
        foreach (var child in parent.Children.Where(child => !exceptNames.Contains(child.Name)).ToList())
            child.Destroy();
    }

    public static void SetEnableAll(this IEnumerable<Component> components, bool enabled)
    {
        foreach (var component in components)
            component.On = enabled;
    }

    public static T[] GetComponentsInChildrenNoneRoot<T>(this Component script) =>
        [.. script.Object.Children.SelectMany(child => child.GetBelow<T>())];

    /// <summary>On the active objects of all open scenes.</summary>
    public static List<T> FindObjectsOfType<T>(this Stage stage) => [.. stage.Scenes.SelectMany(scene => scene.Root.GetBelow<T>())];

    /// <summary>On inactive objects too.</summary>
    public static List<T> FindObjectsOfTypeAll<T>(this Stage stage) =>
        [.. stage.Scenes.SelectMany(scene => scene.Root.GetBelow<T>(alsoInactive: true))];

    /// <summary>The end of the object's path: with depth 0, its parent and itself.</summary>
    public static string GetHierarchyString(this SceneObject named, int depth) =>
        named.Parent == null || depth < 0 ? named.Name : $"{named.Parent.GetHierarchyString(depth - 1)}/{named.Name}";

    private static IEnumerable<SceneObject> Tree(SceneObject root) => root.Children.SelectMany(Tree).Prepend(root);
}
