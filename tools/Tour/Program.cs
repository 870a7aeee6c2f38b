using System.Collections.Concurrent;
using System.Diagnostics;
using Desktop;
using Tour;

// ./tour [NAME ...]
const string OnlyOption = "--only";

var folder = Directory.CreateDirectory(Path.Combine("artifacts", "tour")).FullName;
var (only, names) = args is [OnlyOption, var number, .. var rest] ? (int.Parse(number), rest) : (-1, args);

// A name without a shape stands for every shape.
string[] prefixes = [.. names, .. names.Select(name => Stops.WidePrefix + name)];
var tours = typeof(Stops).Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(Stops)) && !type.IsAbstract)
    .Select(type => (Stops)Activator.CreateInstance(type)!)
    .SelectMany(stops => stops.Shapes, (stops, shape) => (Stops: stops, Shape: shape))
    .Where(tour => tour.Stops.IsWanted(tour.Shape, prefixes))

    // The tutorials take longest.
    .OrderByDescending(tour => tour.Stops.Name)
    .ToArray();

if (tours.Length == 0)
{
    Console.Error.WriteLine($"There is no stop called {string.Join(", ", names)}.");
    return 1;
}

// A child process never starts others.
var isDone = only >= 0 || tours.Length == 1 ? RunHere(tours[Math.Max(only, 0)]) : RunInProcesses();
return isDone ? 0 : 1;

bool RunHere((Stops Stops, Shape Shape) tour)
{
    try
    {
        using var window = new DesktopWindow("Tour", height: 400);
        tour.Stops.Run(window, tour.Shape, folder, prefixes);
        return true;
    }
    catch (Exception exception)
    {
        Console.Error.WriteLine($"{tour.Stops.Name}: {exception}");
        return false;
    }
}

// The game keeps its clocks in static state, so each series gets a process of its own. What went wrong is said last, where
// whoever reads the end of a log finds it.
bool RunInProcesses()
{
    var oneByOne = Partitioner.Create(Enumerable.Range(0, tours.Length), EnumerablePartitionerOptions.NoBuffering);
    var failures = new ConcurrentQueue<string>();
    Parallel.ForEach(oneByOne, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, number =>
    {
        string[] arguments = [typeof(Stops).Assembly.Location, OnlyOption, $"{number}", .. names];
        using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, arguments) { RedirectStandardError = true })!;
        var errors = process.StandardError.ReadToEnd();
        process.WaitForExit();
        if (process.ExitCode != 0)
            failures.Enqueue($"{tours[number].Stops.Name} in {tours[number].Shape} ended with {process.ExitCode}.\n{errors}");
    });
    foreach (var failure in failures)
        Console.Error.WriteLine(failure);
    return failures.IsEmpty;
}
