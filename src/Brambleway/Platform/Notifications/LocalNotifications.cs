/*
 * Keeps reminders in a Preferences file and announces them on screen once their time has come.
 * Send stores a reminder under three keys that begin with its id, and Watch starts a timer of one
 * second while any are stored. Each tick runs ShowNext, which shows and removes at most one due
 * reminder and then calls Watch again. The loop thus ends by itself when the file holds no more
 * reminders, and the next Send restarts it.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Persistence;
using Vesk.Util;

namespace Brambleway;

/// <summary>Keeps reminders in a file of their own, and shows each over the game when it is due.</summary>
public sealed class LocalNotifications : StandIn, INotifications
{
    private const string Due = "_due";
    private const float ShownSeconds = 5;

    private readonly Clocks clocks;
    private readonly PlatformScreens screens;
    private readonly Preferences file;
    /// <summary>
    /// True from the start of a timer to its tick, so that at most one is pending.
    /// </summary>
    private bool isWatching;

    public LocalNotifications(Clocks clocks, PlatformScreens screens, [Inject("DataFolder")] string dataFolder)
        : base(clocks)
    {
        this.clocks = clocks;
        this.screens = screens;
        file = new(Path.Combine(dataFolder, "notifications.json"));
        // Takes up reminders left from an earlier run; one that fell due meanwhile appears about a
        // second later. The file has to be set before this.
        Watch();
    }

    /// <summary>
    /// Finds the ids by their due keys: 7_due gives 7. The result is a new list, which lets
    /// CancelAll remove keys while it goes through it.
    /// </summary>
    public IReadOnlyList<string> ScheduledIds =>
        [.. file.Keys.Where(key => key.EndsWith(Due, StringComparison.Ordinal)).Select(key => key[..^Due.Length])];

    public void Send(Reminder reminder)
    {
        // A reminder with an id that is already stored replaces the earlier one, as it writes the
        // same three keys.
        file.Stamp(clocks.Now + reminder.Delay, $"{reminder.Id}{Due}");
        file.Set($"{reminder.Id}_title", reminder.Title);
        file.Set($"{reminder.Id}_message", reminder.Message);
        file.Save();
        Watch();
    }

    public void CancelAll()
    {
        foreach (var id in ScheduledIds)
            Remove(id);
    }

    private static void PaintMessenger(Pen pen, SKRect box)
    {
        using var disc = Paths.Oval(box.MidX, box.MidY, 60, 60);
        pen.Fill(disc, Theme.Frost, Theme.Go.Light(.3f));
        pen.Inside(disc, () => pen.At(box.MidX + 18, box.Bottom + 22, 0, 1.25f, () => new Animal(Breeds.Get("Goldie"), Pose.Sit).Draw(pen)));
        pen.Line(disc, Theme.Go.Line(), 4);
    }

    private void Watch()
    {
        if (isWatching || ScheduledIds.Count == 0)
            return;
        isWatching = true;
        Observable.Timer(TimeSpan.FromSeconds(1), clocks.Real).Subscribe(_ => ShowNext());
    }

    private void ShowNext()
    {
        // The negated comparison also holds for a null stamp, so a reminder without a usable time
        // is shown and removed instead of keeping the timer going forever. Several due reminders
        // come out one per tick.
        if (ScheduledIds.FirstOrDefault(id => !(file.FindStamp(id + Due) > clocks.Now)) is { } id)
        {
            Show(file.Get($"{id}_title", ""), file.Get($"{id}_message", ""));
            Remove(id);
        }
        // Has to be cleared before Watch, which would otherwise return at once and end the loop.
        isWatching = false;
        Watch();
    }

    private void Remove(string id)
    {
        // Removes all three keys together, because a title or message without its due key would no
        // longer be found by ScheduledIds.
        Array.ForEach([id + Due, $"{id}_title", $"{id}_message"], file.Remove);
        file.Save();
    }

    private void Show(string title, string message) =>
        screens.Announce(new("Reminder", new Drawing("Messenger", 128, 128, PaintMessenger), Icons.Bell, ShownSeconds)
        {
            Color = Theme.Paper,
            Heading = { Text = title, IsPlain = true, TextSize = FontSize.Label },
            Text = { Text = message, IsPlain = true, TextSize = FontSize.Body },
        });
}
