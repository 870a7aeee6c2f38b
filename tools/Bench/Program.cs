using System.Diagnostics;
using System.Globalization;
using Bench;

// ./bench [NAME ...]: prints name, value and unit, separated by tabs. The comment after each figure is its target. Those whose
// name begins with "wide" are measured in a window of 1920 x 1080, the others in one in the shape of a phone.
const string Wide = "wide";

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (Startup.Answers(args))
    return;
var (isWide, names) = args is [Wide, .. var rest] ? (true, rest) : (false, args);
using var play = new BenchGame(isWide);

(string Name, string Unit, Func<double> Measure)[] figures =
[
    ("first_picture", "ms", () => Startup.Fresh.FirstPicture), // 600
    ("open_park", "ms", () => Startup.Fresh.OpenPark), // 6000
    ("memory_fresh", "MB", () => Startup.Fresh.Memory), // 500
    ("create_10300", "ms", () => Creation.Objects(play)), // 400
    ("open_list_240", "ms", () => Creation.List(play)), // 30
    ("frame_main_700", "ms", () => Frames.Of(play, sprites: 700).Main), // 2
    ("frame_main_1500", "ms", () => Frames.Of(play, sprites: 1500).Main), // 3
    ("memory", "MB", () => Startup.PeakMemory), // 300; so far: later figures lay several parks
    ("frame_main_10300", "ms", () => Frames.Of(play, sprites: Park.Count).Main), // each by itself, as in no view of the game
    ("frame_bytes", "bytes", () => Frames.Bytes(play)), // 200
    ("frame_main_coins", "ms", () => Rewards.Frame(play)), // 3
    ("worst_frame_shop", "ms", () => Shopping.WorstFrame(play)), // 16
    ("worst_frame_album", "ms", () => Shopping.WorstAlbumFrame(play)), // 16
    ("frame_wall_700", "ms", () => Frames.Of(play, sprites: 700).Wall),
    ("frame_wall_1500", "ms", () => Frames.Of(play, sprites: 1500).Wall),
    ("frame_p99_1500", "ms", () => Frames.Of(play, sprites: 1500).Slowest),
    ("park_building", "ms", () => FullPark.Building(play)), // 1500
    ("park_drawing", "ms", () => FullPark.Drawing(play)), // 2000
    ("frame_main_far", "ms", () => FullPark.Panning(play, size: 165)), // 4; all yards at once
    ("park_main_near", "ms", () => FullPark.Panning(play, size: 14)), // 4
    ("park_main_far", "ms", () => FullPark.Panning(play, size: 72)), // 4

    // Last: they start a game of their own, which takes over the timers.
    ("memory_full_park", "MB", () => FullPark.Memory(play)), // 550
    ("frame_snow", "ms", () => Snow.Cost(play)), // 0.5
    ("frame_main_pour", "ms", () => Order.Of(play).Pour), // 2
    ("worst_frame_order", "ms", () => Order.Of(play).Worst), // 16
    ("worst_frame_play", "ms", () => FirstHalfHour.WorstFrame(play)), // 16

    ("wide_worst_frame_map", "ms", () => Shopping.WorstMapFrame(play)), // 16
    ("wide_worst_frame_album", "ms", () => Shopping.WorstAlbumFrame(play)), // 16
    ("wide_worst_frame_editor", "ms", () => Shopping.WorstEditorFrame(play)), // 16
    ("wide_worst_frame_shop", "ms", () => Shopping.WorstFrame(play)), // 16

    // After the windows: its park stays open, and would be drawn behind them.
    ("wide_park_near", "ms", () => FullPark.Panning(play, size: 14)), // 6
    ("wide_park_far", "ms", () => FullPark.Panning(play, size: 72)), // 6
    ("wide_all_yards", "ms", () => FullPark.Panning(play, size: 165)), // 7
    ("wide_memory_park", "MB", () => FullPark.Memory(play)), // 650
    ("wide_memory_places", "MB", () => FullPark.Memory(play, travels: true)), // 650
    ("wide_worst_frame_order", "ms", () => Order.Of(play).Worst), // 16
    ("wide_worst_frame_play", "ms", () => FirstHalfHour.WorstFrame(play)), // 16
];

var wanted = figures
    .Where(figure => names.Length == 0 || names.Contains(figure.Name))
    .ToLookup(figure => figure.Name.StartsWith(Wide, StringComparison.Ordinal));
foreach (var (name, unit, measure) in wanted[isWide])
    Console.Out.WriteLine($"{name}\t{measure():0.##}\t{unit}");

// A window keeps its size.
if (!isWide && wanted[true].Any())
    Process.Start(Environment.ProcessPath!, [typeof(Startup).Assembly.Location, Wide, .. names]).WaitForExit();
