/*
 * Plays the game by itself, either as random games or as one park kept up day after day. In the
 * second mode each day is a new ScenePlayer on the same data folder, so progress passes from day
 * to day through the saved files, while the timeline adds up the hours. It ends when the goals of
 * IsFinished are met or the hours run out, and the exit code tells which.
 */
using System.Globalization;
using Brambleway;
using Engine;
using Microsoft.Extensions.Time.Testing;
using Player;
using Vesk.Tutorial;

if (args.Contains("--random"))
{
    var games = new RandomGames(TimeSpan.FromMinutes(Option("--minutes", 20)), !args.Contains("--no-restarts"), args.Contains("--trace"));
    return games.Play((int)Option("--seed", 1), TimeSpan.FromHours(Option("--hours", 10))) == 0 ? 0 : 1;
}

var sitting = TimeSpan.FromMinutes(Option("--minutes", 25));
var most = TimeSpan.FromHours(Option("--hours", 20));
var folder = Path.GetFullPath("artifacts/playthrough");
var data = Path.Combine(folder, "data");
// Without this the first day would go on from the park of an earlier run.
if (Directory.Exists(folder))
    Directory.Delete(folder, recursive: true);
Directory.CreateDirectory(data);

var timeline = new Timeline { Print = Console.Out.WriteLine };
var morning = new DateTimeOffset(2024, 1, 1, 9, 0, 0, TimeSpan.Zero);
var isFinished = false;
try
{
    for (var day = 0; !isFinished && timeline.Now < most; day++)
        isFinished = PlayDay(day);
}
finally
{
    foreach (var line in timeline.Summarize())
        Console.Out.WriteLine(line);
}
Console.Out.WriteLine($"{(isFinished ? "Finished" : "NOT finished")} after {timeline.Now.TotalHours:0.0} hours. Saved in {data}.");
return isFinished ? 0 : 1;

bool PlayDay(int day)
{
    var calendar = new FakeTimeProvider(morning.AddDays(day));
    // Gives each day its own seed that can be repeated: seed 2 on day 3 becomes 2003.
    var seed = (int)Option("--seed", 1) * 1000 + day;
    using var play = new ScenePlayer(dataFolder: data, calendar: calendar, seed: seed) { IsNewcomer = true };
    play.Start();
    var player = new Regular(play, timeline, watchesAds: !args.Contains("--no-ads"))
    {
        Trace = args.Contains("--trace") ? Console.Out.WriteLine : null,
    };
    try
    {
        player.PlayUntil(sitting, () => IsFinished(play) || timeline.Now >= most);
    }
    finally
    {
        // Stands in the finally block so that a day that ends in an exception leaves a picture
        // too; each day overwrites the last.
        play.Photograph(Path.Combine(folder, "last.png"));
    }
    play.Stage.Tell(ApplicationEvent.Quitting);
    return IsFinished(play);
}

static bool IsFinished(ScenePlayer play) =>
    play.Get<User>().CurrentLevel == User.Level.Lv13
    && play.Get<WildlifeList>().IsAllTamed()
    && play.Get<FeatureGuide>().IsDoneFeatureSequence(FeatureGuide.Sequence.Welcome);

// The value must be the argument right after the name, with a decimal point in any culture:
// "--hours 2.5".
double Option(string name, double otherwise) =>
    Array.IndexOf(args, name) is >= 0 and var index ? double.Parse(args[index + 1], CultureInfo.InvariantCulture) : otherwise;
