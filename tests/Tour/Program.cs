/*
 * Finds the subclasses of Stops by reflection, runs the wanted ones in order of name, and returns
 * 1 if none matched or one threw.
 */
using Tour;

// ./tour [NAME ...]
var folder = Directory.CreateDirectory(Path.Combine("artifacts", "tour")).FullName;
var tours = typeof(Stops).Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(Stops)))
    .Select(type => (Stops)Activator.CreateInstance(type)!)
    .Where(stops => stops.IsWanted(args))
    .OrderBy(stops => stops.Name)
    .ToArray();

var failed = tours.Length == 0;
if (failed)
    Console.Error.WriteLine($"There is no stop called {string.Join(", ", args)}.");
foreach (var stops in tours)
{
    try
    {
        stops.Run(folder, args);
    }
    catch (Exception exception)
    {
        // Remembers the failure and goes on, so one broken tour doesn't cost the pictures of the
        // others.
        failed = true;
        Console.Error.WriteLine($"{stops.Name}: {exception}");
    }
}
return failed ? 1 : 0;
