/*
 * Renders the game's effects and tunes, and writes wave files, pictures and a text report into a
 * folder. The first argument is taken as the folder whatever it says, so a mode has to come after
 * it. "mix" records only the busy minute and "time" stops after the clock is read, both before any
 * report; "tunes" leaves out the effects.
 */
using System.Diagnostics;
using Sound;
using Sounds;

// dotnet run -c Release --project tools/Sounds -- FOLDER [time | tunes | mix]
// Writes every sound as a file, pictures of them and a report; with "mix", only what a player hears in a busy minute.
var folder = Directory.CreateDirectory(args.FirstOrDefault(".")).FullName;
if (args.Contains("mix"))
{
    var minute = BusyMinute.Record();
    WaveFile.Write(Path.Combine(folder, "BusyMinute.wav"), minute);
    Console.Out.WriteLine(
        $"{minute.Seconds:0} s, {Loudness.Whole(minute.Left, minute.Right):0.0} LUFS, peak {minute.Left.Concat(minute.Right).Max(Math.Abs):0.00}");
    return;
}

var clock = Stopwatch.StartNew();
// ToArray starts the tasks at once, so these three tunes compete with the effects below for the
// processor, and the clock covers both.
var tunes = args.Contains("time") ? Tunes.All.Take(3).Select(tune => Task.Run(tune.Render)).ToArray() : [];
// One entry for each take; its number is also the seed for Make, so the takes of an effect get
// different seeds.
var takes = Effects.All.SelectMany(effect => Enumerable.Range(0, effect.Takes).Select(take => (effect, take))).ToArray();
// With "tunes" the slots stay null, which is why the later block that reads them has the same
// condition.
var clips = new Clip[takes.Length];
if (!args.Contains("tunes"))
    Parallel.For(0, takes.Length, i => clips[i] = takes[i].effect.Make((uint)takes[i].take));
await Task.WhenAll(tunes);
Console.Out.WriteLine($"{takes.Length} clips and {tunes.Length} tunes in {clock.ElapsedMilliseconds} ms");
if (args.Contains("time"))
    return;

var report = string.Concat(Tunes.All.AsParallel().AsOrdered().Select(Report.Of));
foreach (var tune in Tunes.All)
    WaveFile.Write(Path.Combine(folder, $"{tune.Name}.wav"), tune.Render());
if (!args.Contains("tunes"))
{
    for (var i = 0; i < takes.Length; i++)
        WaveFile.Write(Path.Combine(folder, $"{takes[i].effect.Id}_{takes[i].take + 1}.wav"), clips[i]);
    // Only the first take stands for an effect in the report and the pictures; the files above
    // hold them all.
    var first = takes.Zip(clips).Where(pair => pair.First.take == 0).Select(pair => (pair.First.effect.Id, pair.Second)).ToList();
    // AsOrdered keeps the rows in the order of the effects although they are measured in parallel.
    report = Report.Of([.. first.AsParallel().AsOrdered().Select(sound => Facts.Of(sound.Id, sound.Second))]) + report;
    var voices = first.ToLookup(sound => sound.Id.StartsWith("voice_", StringComparison.Ordinal));
    Drawings.Sheet(Path.Combine(folder, "effects.png"), [.. voices[false]]);
    Drawings.Sheet(Path.Combine(folder, "voices.png"), [.. voices[true]]);
}
File.WriteAllText(Path.Combine(folder, "report.txt"), report);
Console.Out.WriteLine(report);
