using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Runtime.CompilerServices;
using Engine.Events;
using static R3.ObservableExtensions;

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
        foreach (var assembly in assemblies)
            PrepareMethods(assembly);

        var types = assemblies.SelectMany(assembly => assembly.GetTypes()).Where(type => !type.ContainsGenericParameters).ToArray();
        var publish = typeof(CodeWarmUp).GetMethod(nameof(Publish), Declared)!;
        var events = types.Select(type => type.BaseType)
            .Where(type => type is { IsGenericType: true } && type.GetGenericTypeDefinition() == typeof(Vesk.Event.Subject<>));
        foreach (var subject in events.Distinct())
            publish.MakeGenericMethod(subject!.GenericTypeArguments).Invoke(null, null);
        Publish<Vesk.Persistence.IntPersistence.Event>();
        Publish<Engine.Pointing>();

        var format = typeof(CodeWarmUp).GetMethod(nameof(Format), Declared)!;
        foreach (var type in types.Concat(typeof(Art.Pose).Assembly.GetTypes()).Where(static type => type.IsEnum))
            format.MakeGenericMethod(type).Invoke(null, null);

        var query = typeof(CodeWarmUp).GetMethod(nameof(Query), Declared)!;
        foreach (var listed in types.Where(static type => type is { IsEnum: true, Name: "Id" or "Key" }).Append(typeof(Art.Pose)))
            query.MakeGenericMethod(listed).Invoke(null, null);

        // A guest's next order waits for some frames, and so do the pop-ups after the return to the park.
        Delay<R3.Unit>();
        Delay<Brambleway.World.TransitSubject.Event>();

        // The first rating of an ice cream adds up its deductions.
        _ = new List<(Brambleway.Evaluator.FeedBackType, Vesk.Localize.Language.Id?)>().Sum(static _ => 0);

        // Many queries find what decorates a new yard, and what looks out of its snow.
        _ = Art.Tiles.WinterFlowersAt("SummerGrass2", 0, 0);
        foreach (var isWinter in new[] { false, true })
            _ = Art.Turf.Gift(default, isWinter).Count();
    }

    /// <summary>Reads the assembly's tables, since the runtime would keep several megabytes of objects for reflection.</summary>
    private static unsafe void PrepareMethods(Assembly assembly)
    {
        if (!assembly.TryGetRawMetadata(out var metadata, out var length))
            return;
        var reader = new MetadataReader(metadata, length);
        foreach (var type in reader.TypeDefinitions.Select(reader.GetTypeDefinition).Where(type => type.GetGenericParameters().Count == 0))
        {
            foreach (var handle in type.GetMethods())
            {
                var method = reader.GetMethodDefinition(handle);
                if (method.GetGenericParameters().Count == 0
                    && !method.Attributes.HasFlag(MethodAttributes.Abstract)
                    && !method.ImplAttributes.HasFlag(MethodImplAttributes.Runtime))
                {
                    RuntimeHelpers.PrepareMethod(assembly.ManifestModule.ModuleHandle.ResolveMethodHandle(MetadataTokens.GetToken(handle)));
                }
            }
        }
    }

    /// <summary>The runtime compiles subjects and observers separately for each event type.</summary>
    private static void Publish<T>()
    {
        var subject = new Vesk.Event.Subject<T>();
        subject.Stream.Where(static _ => true).Subscribe(static _ => { });
        subject.Stream.AsUnitObservable().Subscribe(static _ => { });
        subject.Publish(default!);
    }

    private static void Delay<T>()
    {
        var frames = new R3.FakeFrameProvider();
        using (R3.Observable.Return<T>(default!).DelayFrame(1, frames).Subscribe(static _ => { }))
            frames.Advance(2);
    }

    /// <summary>Many names of pictures contain the value of an enum.</summary>
    private static void Format<T>()
        where T : struct, Enum => _ = $"{default(T)}";

    /// <summary>It also compiles queries separately for each enum, such as that for the costumes an animal wears.</summary>
    private static void Query<T>()
        where T : notnull
    {
        T[] values = [default!];
        _ = values.Where(static _ => true).ToArray();
        _ = values.SelectMany(static value => new[] { $"{value}" }).First();
        _ = values.Intersect(values).Select(static value => $"{value}").ToArray();
        _ = string.Concat(values.Intersect(values).Select(static value => $"{value}"));
        _ = values.ToList().OrderBy(static _ => 0).ToList();
        _ = string.Concat(values.Skip(1).Select(static value => $"{value}"));
        _ = values.Where(static _ => true).ToList();

        // The editor counts and sorts the pieces of each kind.
        var records = new List<object>(values.Cast<object>());
        var ids = records.Select(static record => (T)record);
        _ = ids.Distinct().Count();
        _ = records.GroupBy(static record => (T)record).ToDictionary(static kind => kind.Key, static kind => kind.Max(static _ => 0));
        _ = records.CountBy(static record => (T)record).OrderBy(static _ => 0).ToArray();
        new HashSet<T>(ids.Except(values)).UnionWith(new HashSet<T>(values));

        // With nothing in the inventory, it runs other code.
        _ = ids.Except(new List<T>()).Count();
        _ = new List<object>().CountBy(static record => (T)record).OrderBy(static _ => 0).ToArray();

        // Longer results are collected in another way.
        _ = Enumerable.Repeat(values[0], 20).Where(static _ => true).ToArray();
        _ = Enumerable.Repeat(values, 20).SelectMany(static some => some).ToArray();
    }
}
