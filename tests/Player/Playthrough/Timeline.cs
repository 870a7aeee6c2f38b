using Brambleway;
using R3;
using Vesk.Tutorial;

namespace Player;

/// <summary>The scripted player's milestones in hours of play over all sessions, and statistics for each hour.</summary>
public sealed class Timeline
{
    public const string Idle = "Idle";

    private readonly Dictionary<string, TimeSpan> reached = [];
    private readonly List<Hour> hours = [];
    private readonly Dictionary<string, double> spent = [];
    private ScenePlayer? play;
    private TimeSpan earlierSittings;
    private (int Count, TimeSpan Time) novelty;

    /// <summary>Receives each milestone as a line of text.</summary>
    public Action<string>? Print { get; init; }

    public TimeSpan Now => earlierSittings + TimeSpan.FromSeconds(play?.Stage.Clocks.Real.Seconds ?? 0);

    public int Orders => hours.Sum(hour => hour.Orders);

    public IReadOnlyDictionary<string, TimeSpan> Reached => reached;

    public IReadOnlyList<Hour> Hours => hours;

    private Hour Current
    {
        get
        {
            while (hours.Count <= Now.TotalHours)
                hours.Add(new());
            return hours[^1];
        }
    }

    /// <summary>Begins a session. The subscription ends with its game.</summary>
    public void Follow(ScenePlayer next)
    {
        earlierSittings = Now;
        play = next;
        next.Application.Get<CoinPersistence>().ValueChangeAsObservable
            .Subscribe(change => Current.Earned += Math.Max(0, change.To - change.From));
    }

    /// <summary>Only the first time of each milestone is kept.</summary>
    public void Note(string milestone)
    {
        if (reached.TryAdd(milestone, Now))
            Print?.Invoke($"{Now:h\\:mm\\:ss}  day {play!.Calendar.GetUtcNow().DayOfYear,2}  {milestone}");
    }

    public void CountOrder(int hearts)
    {
        Current.Orders = Current.Orders + 1;
        Current.Hearts = Current.Hearts + hearts;
    }

    public void Spend(string errand, double seconds)
    {
        spent[errand] = spent.GetValueOrDefault(errand) + seconds;
        Current.IdleSeconds += errand == Idle ? seconds : 0;
    }

    /// <summary>Reads the state of the game, and notes what is new.</summary>
    public void Observe()
    {
        var game = play!;
        var hour = Current;
        hour.Level = game.Get<User.LevelPersistence>().Value;
        hour.Coins = game.Get<CoinPersistence>().Value;
        hour.Clovers = game.Get<CloverPersistence>().Value;
        hour.Yards = game.Get<MyArea>().GetOwnNum();
        hour.Pets = game.Get<Pet>().GetOwnNum();
        hour.Seated = game.Get<PetAttacher>().Attached.Count;
        hour.Costumes = game.Get<Costume>().GetOwnNum();
        hour.Furniture = game.Get<Furniture>().GetUniqueOwnNum();
        hour.Wild = game.Get<WildlifeList>().All.Count(wild => wild.IsTamed());
        hour.Task = game.Get<FeatureGuide>().CurrentFeature?.TitleIndex ?? 0;

        Note($"Level {hour.Level}");
        NoteCount("Yards bought", hour.Yards, 1, 4, 8, 24, 48);
        NoteCount("Pets", hour.Pets, 10, 20, 30, 40, 52);
        NoteCount("Wild animals befriended", hour.Wild, 2, 6, 10, 14, 18, 22, 27);
        NoteCount("Costumes", hour.Costumes, 10, 25, 50, 74);
        NoteCount("Tasks done", hour.Task - 1, 5, 10, 15, 20, 25, 31, 42, 53);

        var count = hour.Level + hour.Yards + hour.Pets + hour.Costumes + hour.Furniture;
        hour.LongestLull = Math.Max(hour.LongestLull, (Now - novelty.Time).TotalMinutes);
        novelty = (count, count > novelty.Count ? Now : novelty.Time);
    }

    /// <summary>One row for each hour, and the shares of the errands.</summary>
    public IEnumerable<string> Summarize() =>
    [
        "hour level orders hearts earned  coins clovers yards wild pets seated costumes furniture task idle  lull",
        .. hours.Select((hour, i) => $"{i + 1,4} {hour}"),
        string.Join(", ", spent.OrderByDescending(row => row.Value).Select(row => $"{row.Key} {row.Value / Now.TotalSeconds:P0}")),
    ];

    private void NoteCount(string what, int count, params int[] marks)
    {
        foreach (var mark in marks.Where(mark => mark <= count))
            Note($"{what}: {mark}");
    }

    /// <summary>Sums over one hour of play, and the state at its end.</summary>
    public sealed class Hour
    {
        public int Orders { get; set; }
        public int Hearts { get; set; }
        public int Earned { get; set; }

        /// <summary>Time in which there was nothing to do.</summary>
        public double IdleSeconds { get; set; }

        /// <summary>The most minutes without a new level, yard, pet, costume or kind of furniture.</summary>
        public double LongestLull { get; set; }

        public int Level { get; set; }
        public int Coins { get; set; }
        public int Clovers { get; set; }
        public int Yards { get; set; }
        public int Wild { get; set; }
        public int Pets { get; set; }
        public int Seated { get; set; }
        public int Costumes { get; set; }
        public int Furniture { get; set; }
        public int Task { get; set; }

        public override string ToString() =>
            $"{Level,5} {Orders,6} {(double)Hearts / Math.Max(1, Orders),6:0.0} {Earned,6} {Coins,6} {Clovers,7} {Yards,5} "
            + $"{Wild,4} {Pets,4} {Seated,6} {Costumes,8} {Furniture,9} {Task,4} {IdleSeconds / 60,3:0}m {LongestLull,4:0}m";
    }
}
