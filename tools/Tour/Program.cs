using System.Collections.Concurrent;
using System.Diagnostics;
using Desktop;
using Tour;

// ./tour [NAME ...]
const string OnlyOption = "--only";

var folder = Directory.CreateDirectory(Path.Combine("artifacts", "tour")).FullName;
var (only, names) = args is [OnlyOption, var number, .. var rest] ? (int.Parse(number), rest) : (-1, args);

string[] prefixes = [.. names.SelectMany(InAnyShape)];
var all = typeof(Stops).Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(Stops)) && !type.IsAbstract)
    .Select(type => (Stops)Activator.CreateInstance(type)!)
    .SelectMany(stops => stops.Shapes, (stops, shape) => (Stops: stops, Shape: shape))
    .ToArray();

string[] unknown = [.. names.Where(name => !all.Any(tour => tour.Stops.IsWanted(tour.Shape, InAnyShape(name))))];
if (unknown.Length > 0)
{
    var known = all.Select(tour => tour.Stops.Name).Distinct().Order();
    Console.Error.WriteLine($"There is no stop called {string.Join(", ", unknown)}. These are the stops:\n{string.Join('\n', known)}");
    return 1;
}

// The tutorials take longest.
var tours = all.Where(tour => tour.Stops.IsWanted(tour.Shape, prefixes)).OrderByDescending(tour => tour.Stops.Name).ToArray();

// A child process never starts others.
if (only >= 0)
    return RunHere(tours[only]) ? 0 : 1;

var earlier = names.Select(LastPictureOf).ToArray();
var isDone = tours.Length == 1 ? RunHere(tours[0]) : RunInProcesses();
string[] untaken = [.. names.Where((name, i) => LastPictureOf(name) == earlier[i])];
if (untaken.Length > 0)
    Console.Error.WriteLine($"No picture's name begins with {string.Join(" or ", untaken)}.");
return isDone && untaken.Length == 0 ? 0 : 1;

// A name without a shape stands for every shape.
static string[] InAnyShape(string name) => [name, Stops.WidePrefix + name];

// When the last picture was taken whose name begins so.
DateTime LastPictureOf(string name) =>
    InAnyShape(name).SelectMany(prefix => Directory.GetFiles(folder, $"{prefix}*.png")).Select(File.GetLastWriteTimeUtc).DefaultIfEmpty().Max();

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
