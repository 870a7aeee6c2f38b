using Art;
using SkiaSharp;

namespace Brambleway.Tests;

/// <summary>What landscape windows show beside the wild places.</summary>
public sealed class PlaceSidesTests
{
    /// <summary>Pixels of the place that nobody misses.</summary>
    private const float Sliver = 6;

    private static readonly (string Name, float Aspect)[] Windows = [("4:3", 4f / 3), ("16:10", 1.6f), ("16:9", 16f / 9), ("21:9", 21f / 9)];

    private static readonly Place[] All =
        [Places.WindBlowBench, Places.DogStatue, Places.Fountain, Places.Gazebo, Places.Pond, Places.Busking, Places.Lake];

    private static readonly bool[] NoAndYes = [false, true];

    [Fact]
    public void The_sides_continue_the_backdrop()
    {
        // Single blades of grass may differ.
        const float most = .04f;
        var seams =
            from place in All
            from isWinter in NoAndYes
            from side in Paths.Sides
            let share = DifferenceAtSeam(isWinter ? place.InWinter() : place, side)
            where share > most
            select $"{place.Name}{(isWinter ? " in winter" : "")}, {(side < 0 ? "left" : "right")}: {share:P0} of the seam differ";
        Assert.Empty(seams);
    }

    [Fact]
    public void The_edge_of_a_window_cuts_nothing_in_half()
    {
        var cut = (
            from place in All
            from isWinter in NoAndYes
            from side in Paths.Sides
            from thing in ThingsAt(place, side, isWinter)
            from window in Windows
            let edge = Place.SightIn(window.Aspect)
            where edge - thing.From > Sliver && thing.To - edge > Sliver
            select $"{place.Name}{(isWinter ? " in winter" : "")}, {window.Name}: {thing.Name} from {side * thing.From} to {side * thing.To}").ToList();
        Assert.True(cut.Count == 0, string.Join('\n', cut));
    }

    [Fact]
    public void The_note_hides_no_gift_and_no_guest()
    {
        var hidden = (
            from place in All
            from isWide in NoAndYes
            let note = isWide ? Board(place.WideNotice, Notices.WideScale) : Board(place.Notice, Notices.Scale)
            let gifts = place.Boxes.Select((at, i) => (Name: $"gift {i + 1}", Place: at))
            let guests = place.Spots.Select(spot => (Name: spot.Key, Place: SpotIn(spot.Value, isWide)))
            from thing in gifts.Concat(guests)
            where note.Contains(thing.Place.X, thing.Place.Y - 20)
            select $"{place.Name}, {(isWide ? "landscape" : "portrait")}: {thing.Name}").ToList();
        Assert.True(hidden.Count == 0, string.Join('\n', hidden));

        static SKPoint SpotIn(Spot spot, bool isWide) => isWide && spot.Side is { } side ? new(side.X, side.Y) : new(spot.X, spot.Y);

        static SKRect Board(SKPoint foot, float scale) =>
            new(foot.X - 110 * scale, foot.Y - 190 * scale, foot.X + 110 * scale, foot.Y);
    }

    /// <summary>Compares the two pictures just before the backdrop ends, where the side is opaque already.</summary>
    private static float DifferenceAtSeam(Place place, int side)
    {
        const float scale = .5f;
        const int noticeable = 60;
        var (backdrop, backdropPivot) = place.RenderBackdrop(scale);
        var (beside, besidePivot) = place.RenderSide(side, scale);
        using var inner = SKBitmap.FromImage(backdrop);
        using var outer = SKBitmap.FromImage(beside);
        var rows = Enumerable.Range((int)(-Place.ViewHeight / 2 * scale), (int)(Place.ViewHeight * scale)).ToList();
        return (float)rows.Count(y => Difference(ColorIn(inner, backdropPivot, y), ColorIn(outer, besidePivot, y)) > noticeable) / rows.Count;

        SKColor ColorIn(SKBitmap picture, SKPoint pivot, int y) =>
            picture.GetPixel((int)(side * (Place.Bounds.Right - 3) * scale + pivot.X), (int)(y + pivot.Y));

        static int Difference(SKColor one, SKColor other) =>
            Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue);
    }

    /// <summary>With their distances from the middle.</summary>
    private static List<(string Name, float From, float To)> ThingsAt(Place place, int side, bool isWinter)
    {
        using var surface = SKSurface.Create(Surveyor.Size);
        var brush = new Surveyor(surface, side) { Frame = Place.BoundsOf(side), Snow = isWinter ? place.WinterSnow : null };
        place.Side(brush, side);
        foreach (var detail in (isWinter ? place.InWinter() : place).SideDetails.Where(detail => detail.X * side > 0))
        {
            brush.Detail = detail.Cutout.Name;
            brush.At(detail.X, detail.Y, 0, detail.Size, () => detail.Cutout.Draw(brush));
        }
        return brush.Things;
    }

    /// <summary>Measures each solid thing while it draws.</summary>
    private sealed class Surveyor : Brush
    {
        private const float Scale = .25f;

        private readonly SKSurface surface;
        private readonly int side;
        private bool isInThing;

        public Surveyor(SKSurface surface, int side)
            : base(surface.Canvas, seed: 11 + side)
        {
            this.surface = surface;
            this.side = side;
            Canvas.Scale(Scale);
            Canvas.Translate(side < 0 ? Place.Reach : 0, -Place.Bounds.Top);
        }

        public static SKImageInfo Size { get; } = new((int)(Place.Reach * Scale), (int)(Place.Bounds.Height * Scale));

        public List<(string Name, float From, float To)> Things { get; } = [];

        /// <summary>What it draws now, if that is a cutout.</summary>
        public string? Detail { get; set; }

        public override void Outlined(SKRect bounds, Action draw, bool hasSnow = true, string name = "")
        {
            if (isInThing)
            {
                draw();
                return;
            }
            isInThing = true;
            Canvas.Clear();
            draw();
            isInThing = false;
            var columns = SolidColumns();
            if (columns.Count > 0)
                Things.Add((Detail ?? name, columns.Min() / Scale, columns.Max() / Scale));
        }

        private List<int> SolidColumns()
        {
            const int solid = 200;
            using var picture = surface.Snapshot();
            using var bitmap = SKBitmap.FromImage(picture);
            var pixels = bitmap.Pixels;
            return [.. Enumerable.Range(0, bitmap.Width)
                .Where(x => Enumerable.Range(0, bitmap.Height).Any(y => pixels[y * bitmap.Width + x].Alpha > solid))
                .Select(x => side < 0 ? bitmap.Width - x : x)];
        }
    }
}
