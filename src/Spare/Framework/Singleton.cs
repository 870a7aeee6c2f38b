using System.Diagnostics.CodeAnalysis;
using Engine;
using Vesk.Util;

namespace Brambleway;

/// <summary>
/// The only component of its type in the open scenes. If there is none, one is made that lives as long as the application.
/// </summary>
[SuppressMessage("Design", "CA1000", Justification = "Each subclass has its own instance.")]
public abstract class Singleton<T> : Component
    where T : Singleton<T>, new()
{
    private const string Tag = nameof(Singleton<>);

    private static readonly System.Threading.Lock Gate = new();
    private static bool applicationIsQuitting;

    /// <summary>The result of the last search, without searching again.</summary>
    public static T? InstanceUnsafe { get; private set; }

    /// <summary>Null once the application quits.</summary>
    public static T? Instance(Stage stage)
    {
        if (applicationIsQuitting)
            return null;

        lock (Gate)
            return InstanceUnsafe?.Object.Scene != null ? InstanceUnsafe : InstanceUnsafe = Find(stage) ?? Create(stage);
    }

    protected override void Quitting() => applicationIsQuitting = true;

    private static T? Find(Stage stage)
    {
        var found = stage.FindObjectsOfType<T>();
        if (found.Count > 1)
        {
            Logger.Error(
                "[Singleton] Something went really wrong  - there should never be more than 1 singleton! Reopening the scene might fix it.",
                Tag);
        }
        else if (found.Count == 1)
        {
            Logger.Plain($"[Singleton] Using instance already created: {found[0].Object.Name}");
        }

        return found.FirstOrDefault();
    }

    private static T Create(Stage stage)
    {
        var made = new T();
        stage.Scenes[0].Root.Add(new SceneObject($"(singleton) {typeof(T).FullName}") { Components = [made] });
        return made;
    }
}
