using Brambleway;
using Engine;
using Microsoft.Extensions.Time.Testing;
using SkiaSharp;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Tutorial;
using Vesk.UI;
using Vesk.Util;

namespace Player;

/// <summary>
/// Plays one game at random and throws at the first fault: a logged error, no way back to the park, or something lost or
/// doubled. The same seed plays the same game. Stretches of scripted play, cut off at a random frame, lead it to orders,
/// deliveries and tutorial steps that random taps would seldom reach.
/// </summary>
public sealed class RandomPlayer(int seed, GameState? start, string dataFolder) : IDisposable
{
    private const int FramesBetweenDrawings = 20;
    private const int WayBackSeconds = 900;
    private const int Attempts = 5;
    private const int NotesKept = 25;

    /// <summary>Most are small, since painting takes most of the time.</summary>
    private static readonly (int Width, int Height)[] Windows = [(270, 480), (230, 500), (640, 480), (301, 523), (250, 700), (960, 600), (1150, 480)];

    private static readonly SystemLanguage[] Languages =
    [
        SystemLanguage.English, SystemLanguage.Korean, SystemLanguage.Japanese, SystemLanguage.ChineseTraditional, SystemLanguage.Spanish,
    ];

    private readonly Random random = new(seed);
    private readonly FakeTimeProvider calendar = new(new DateTimeOffset(2024, 1, 1, 9, 0, 0, TimeSpan.Zero));
    private readonly Queue<string> notes = [];
    private readonly HashSet<Type> overlaysSeen = [];

    private RandomHand hand = null!;
    private Regular regular = null!;
    private bool isOnline = true;
    private bool isScripted;
    private long frames;
    private long lastFrame = long.MaxValue;

    public ScenePlayer Play { get; private set; } = null!;

    /// <summary>The mean time between two restarts; null for none, except those that the game asks for.</summary>
    public TimeSpan? Sitting { get; init; }

    public Action<string>? Trace { get; init; }

    /// <summary>How often each kind of thing was aimed at.</summary>
    public Dictionary<string, int> Touches { get; init; } = [];

    public TimeSpan Played => TimeSpan.FromSeconds((double)frames / Clocks.FramesPerSecond);

    public int Restarts { get; private set; }

    public IEnumerable<string> LastDeeds => notes;

    /// <summary>Goes on until the game has lasted so long, and ends in the park.</summary>
    public void PlayUntil(TimeSpan time)
    {
        if (Play == null)
            Begin();
        do
        {
            var began = Played;
            if (random.Next(2) == 0)
                PlayScripted();
            for (var deeds = random.Next(5, 120); deeds > 0 && !Play!.Stage.HasQuit; deeds--)
                Act();
            var chance = random.NextDouble() * Sitting / (Played - began);
            if (chance < .2)
                Crash();
            else if (chance < 1 || Play!.Stage.HasQuit)
                Restart();
            if (Played >= time || random.Next(2) == 0)
                CheckPark();
        }
        while (Played < time);
    }

    /// <summary>
    /// Quits in any state, restarts later and expects the same belongings. Only a game left during the first tutorial starts
    /// over.
    /// </summary>
    public void Restart()
    {
        Pause();
        Play.Stage.Tell(ApplicationEvent.Quitting);
        var before = Belongings.List(Play.Application);
        StayAway();
        var isKept = Play.Get<TutorialManager>().IsDoneTutorialSequence(TutorialManager.Sequence.Welcome);
        StartAgain("restart");
        if (isKept)
            Fail(Belongings.Differences("before and after the restart", before, Belongings.List(Play.Application)));
    }

    public void Dispose() => Play?.Dispose();

    private static void Fail(IEnumerable<string> faults)
    {
        if (string.Join('\n', faults.Take(10)) is { Length: > 0 } text)
            throw new InvalidOperationException(text);
    }

    private void Begin()
    {
        Open();
        if (start is { } state)
            GameStates.Prepare(Play.Application, state);
        if (start == GameState.Level7WithFriends)
            VaryMiddleGame(Play.Application);
        Play.Application.Get<ItemStores>().Save();
        StartGame();
    }

    /// <summary>The next level is one order away, and some of the later tutorials are still to come.</summary>
    private void VaryMiddleGame(Container game)
    {
        GameStates.SetLevel(game, random.Next(7, 13));
        game.Get<User.ExperiencePersistence>().Value = game.Get<User.ExperiencePersistence>().RequiredAccExp - 1;
        foreach (var sequence in Enum.GetValues<TutorialManager.Sequence>().Except([TutorialManager.Sequence.Welcome]))
        {
            if (random.Next(3) > 0)
                game.Get<Preferences>().Remove(TutorialManager.KeyOf(sequence));
        }
    }

    /// <summary>What was not saved is lost, but the rest must load and be consistent.</summary>
    private void Crash() => StartAgain("crash");

    private void StartAgain(string reason)
    {
        Note(reason);
        Play.Dispose();
        Restarts++;
        Open();
        StartGame();
    }

    private void Open()
    {
        var (width, height) = Windows[0];
        Play = new(dataFolder: dataFolder, calendar: calendar, width: width, height: height, network: Network(), seed: random.Next())
        {
            IsNewcomer = true,
            RunFrame = RunFrame,
        };
        hand = new(Play, random, Touches, Note);
    }

    /// <summary>Answers at once: a worker would answer in another frame each time.</summary>
    private NTPTime.Settings Network() => new()
    {
        HasNetwork = () => isOnline,
        StartQuery = query => query(),
        AskServer = (_, _) => Task.FromResult(calendar.GetUtcNow().UtcDateTime),
    };

    private void StartGame()
    {
        Play.Game.Start();
        Play.WaitForWorkers(() => Play.Stage.Find("Play") != null, "the park");
        regular = new(Play) { Trace = Note };
    }

    /// <summary>Waits for the painters before each frame, so that their speed does not change what a tap hits.</summary>
    private void RunFrame(Stage stage)
    {
        if (frames >= lastFrame || (isScripted && ShowsSomethingNew()))
            throw new OperationCanceledException();
        stage.SpriteCache.Finish();
        using var nowhere = ++frames % FramesBetweenDrawings == 0 ? new SKNoDrawCanvas(stage.View.WindowWidth, stage.View.WindowHeight) : null;
        stage.Frame(nowhere);
        Play.Audio.Played.Clear();
    }

    private bool ShowsSomethingNew() => Play.Get<OverlayList>().Showing is [.., var top] && overlaysSeen.Add(top.GetType());

    private void Act()
    {
        switch (random.Next(200))
        {
            case < 2:
                Pause();
                StayAway();
                Play.Stage.Tell(ApplicationEvent.Resumed);
                break;
            case < 4:
                var (width, height) = Windows[random.Next(Windows.Length)];
                Note($"resize to {width} by {height}");
                Play.Stage.View.Resize(width, height);
                break;
            case < 5:
                var language = Languages[random.Next(Languages.Length)];
                Note($"change to {language}");
                Play.Get<Language>().ChangeLanguage(language);
                break;
            case < 8:
                Note("wait");
                Play.Wait(seconds: random.Next(2, 15));
                break;
            default:
                hand.Act();
                return;
        }
        Play.Step();
    }

    private void Pause()
    {
        Play.Stage.Input.CancelAll();
        Play.Stage.Tell(ApplicationEvent.Paused);
    }

    /// <summary>From ten seconds to two days; the network may be gone afterwards.</summary>
    private void StayAway()
    {
        var away = TimeSpan.FromSeconds(10 * Math.Pow(2 * 24 * 360, random.NextDouble()));
        isOnline = random.Next(5) > 0;
        Note($"away for {away}, then {(isOnline ? "online" : "offline")}");
        calendar.Advance(away);
    }

    /// <summary>Ends early at an overlay that it has not shown before. The script may fail here: random play leaves parks that it does not expect.</summary>
    private void PlayScripted()
    {
        Note("play by the script");
        isScripted = true;
        try
        {
            RunFor(random.Next(2, 60), () => regular.PlayUntil(TimeSpan.MaxValue));
        }
        catch (Exception failure) when (failure is CoveredException or TimeoutException or InvalidOperationException)
        {
            Note($"the script gave up: {failure.Message}");
        }
        isScripted = false;
        Play.Stage.Input.Release();
    }

    /// <summary>Pop-ups come at any time and buttons take a moment to return, so only a fault that stays counts.</summary>
    private void CheckPark()
    {
        Note("return to the park");
        for (var attempt = 1; attempt <= Attempts; attempt++)
        {
            if (!RunFor(WayBackSeconds, () => regular.PlayUntil(TimeSpan.Zero)))
                Fail(["The way back to the park does not end."]);
            string[] faults = [.. PlainPark.FindFaults(Play), .. Belongings.FindFaults(Play)];
            if (faults.Length == 0)
                return;
            if (attempt == Attempts)
                Fail(faults);
        }
    }

    /// <summary>False if the time ran out.</summary>
    private bool RunFor(int seconds, Action script)
    {
        lastFrame = frames + seconds * Clocks.FramesPerSecond + random.Next(Clocks.FramesPerSecond);
        try
        {
            script();
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
        finally
        {
            lastFrame = long.MaxValue;
        }
    }

    private void Note(string deed)
    {
        var line = $"{frames} {deed}";
        Trace?.Invoke(line);
        notes.Enqueue(line);
        if (notes.Count > NotesKept)
            notes.Dequeue();
    }
}
