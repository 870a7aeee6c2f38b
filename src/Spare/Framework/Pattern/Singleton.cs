using System.Diagnostics.CodeAnalysis;
using Engine;
using Vesk.Util;

namespace Vesk.Pattern;

/// <summary>The only component of its type in the open scenes. If there is none, one is made that ends with the top scene.</summary>
[SuppressMessage("Design", "CA1000", Justification = "Each subclass has its own instance.")]
public abstract class Singleton<T> : Component
    where T : Singleton<T>, new()
{
    private static T? instance;

    public static T Instance(Stage stage)
    {
        if (instance?.Object.Scene != null)
            return instance;

        var found = stage.FindObjectsOfType<T>();
        if (found.Count > 1)
            Logger.Error($"There is more than one {typeof(T).Name} in the scene.", nameof(Singleton<>));
        return instance = found.FirstOrDefault() ?? Host(stage).Add(new T());
    }

    private static SceneObject Host(Stage stage)
    {
        var name = typeof(T).FullName!;
        if (stage.Find(name) is { } existing)
            return existing;

        var host = new SceneObject(name);
        stage.Scenes[^1].Root.Add(host);
        return host;
    }
}
