using System.Reflection;
using System.Runtime.CompilerServices;

namespace Desktop;

/// <summary>
/// Loads the types of the game and compiles its methods ahead, on a thread of its own. Otherwise the runtime does so at their
/// first call, and the first order or the first dialog stutters.
/// </summary>
internal static class CodeWarmUp
{
    private const BindingFlags Declared = BindingFlags.DeclaredOnly
        | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    public static Task Start(params Assembly[] assemblies) => Task.Factory.StartNew(
        () => Prepare(assemblies), default, TaskCreationOptions.LongRunning, TaskScheduler.Default);

    private static void Prepare(Assembly[] assemblies)
    {
        var methods = assemblies.SelectMany(assembly => assembly.GetTypes())
            .SelectMany(type => type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared)))
            .Where(method => !method.ContainsGenericParameters && !method.IsAbstract)
            .Where(method => method.MethodImplementationFlags.HasFlag(MethodImplAttributes.Runtime) is false);
        foreach (var method in methods)
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
