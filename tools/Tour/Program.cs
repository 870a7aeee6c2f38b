using System.Collections.Concurrent;
using System.Diagnostics;
using Desktop;
using Tour;

// ./tour [NAME ...]
const string OnlyOption = "--only";

var folder = Directory.CreateDirectory(Path.Combine("artifacts", "tour")).FullName;
var (only, names) = args is [OnlyOption, var name, .. var rest] ? (name, rest) : (null, args);
var tours = typeof(Stops).Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(Stops)) && !type.IsAbstract && (only == null || type.FullName == only))
    .Select(type => (Stops)Activator.CreateInstance(type)!)
    .Where(stops => stops.IsWanted(names))
    .OrderBy(stops => stops.Name)
    .ToArray();

if (tours.Length == 0)
{
    Console.Error.WriteLine($"There is no stop called {string.Join(", ", names)}.");
    return 1;
}

// A child process never starts others.
var isDone = only != null || tours.Length == 1 ? RunHere(tours[0]) : RunInProcesses();
return isDone ? 0 : 1;

bool RunHere(Stops stops)
{
    try
    {
        using var window = new DesktopWindow("Tour", height: 400);
        stops.Run(window, folder, names);
        return true;
    }
    catch (Exception exception)
    {
        Console.Error.WriteLine($"{stops.Name}: {exception}");
        return false;
    }
}

// The game keeps its clocks in static state, so each class of stops gets a process of its own.
bool RunInProcesses()
{
    var oneByOne = Partitioner.Create(tours, EnumerablePartitionerOptions.NoBuffering);
    var failed = 0;
    Parallel.ForEach(oneByOne, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, stops =>
    {
        using var process = Process.Start(
            Environment.ProcessPath!, [typeof(Stops).Assembly.Location, OnlyOption, stops.GetType().FullName!, .. names]);
        process.WaitForExit();
        if (process.ExitCode != 0)
            Interlocked.Increment(ref failed);
    });
    return failed == 0;
}
