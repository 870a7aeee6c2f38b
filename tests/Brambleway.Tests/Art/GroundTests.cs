/*
 * Checks tiles, fences, scenery and the land around the park, partly through their data and partly
 * by drawing them with Skia and counting pixels. The pixel tests share one pattern: draw to a
 * surface, pick pixels by colour or alpha, and compare their number with a limit. Several tests
 * collect faults as texts and expect none, so that one failure lists all of them.
 */
using Art;
using SkiaSharp;

namespace Brambleway.Tests;

public class GroundTests
{
    /// <summary>
    /// Names that must be keys of Tiles.All. Missing splits them at spaces and line feeds, so the
    /// line breaks carry no meaning.
    /// </summary>
    private const string TileNames = """
        Blue Wood SummerGrass FallGrass WhiteWood Dirt Black Ivory GreyCement PatternWood PatternBlue PlaneCement Stone
        Terrazzo StoneGrass WhiteWoodGrass WoodGrass Yellow SummerGrass2 Brick DarkGrass ChristmasRed Snow SnowPaw Cookie
        Snow2 SnowPaw2 CherryBlossom1 CherryBlossom2 CherryBlossom3 CherryBlossom4 PinkGrass Garden
        """;

    private const string FenceNames = """
        SquareBush WoodBasic SquareBushLight WhiteWood Brick FallBush TallWood Concrete Metal Private SmallBrick
        WhiteLattice WoodenLattice SmallConcrete Iron LongBush LongRedRoseBush LongWhiteRoseBush RedRoseBush WhiteRoseBush
        BrickNoWhite SmallWhiteBrick ChristmasLightBush ChristmasLightLongBush ChristmasSnowBush ChristmasSnowLongBush
        GingerBreadMan SnowWood FlowerWhiteWood LongWhiteWood YellowLongBush CherryBlossomBush Farm WhiteFarm
        """;

    [Fact]
    public void Everything_on_the_ground_has_a_picture_on_its_cells()
    {
        string[] faults =
        [
            .. Missing(TileNames, Tiles.All), .. Missing(FenceNames, Fences.All),
            .. Tiles.All.SelectMany(tile => Faults(tile.Key, tile.Value)),
            .. Fences.All.SelectMany(fence => Faults(fence.Key, fence.Value)),
            .. Scenery.All.SelectMany(thing => Faults(thing.Key, thing.Value)),
        ];
        Assert.Empty(faults);
    }

    /// <summary>A new fence without a garden would leave its card in the shop empty.</summary>
    [Fact]
    public void Every_fence_has_a_scene_or_a_garden_for_its_picture_in_the_shop() => Assert.All(
        Fences.All.Keys.Where(static name => !YardScenes.Has(name)),
        static name => Fences.RenderCorner(name, scale: .1f).Image.Dispose());

    [Fact]
    public void What_grows_in_a_garden_stands_on_its_lawn()
    {
        // The lawn is the lot without half a path's width on each side. A prop's whole rectangle
        // of cells must fit in it.
        var lawn = new SKRect(Lots.HalfPath, Lots.HalfPath, Lots.Side - Lots.HalfPath, Lots.Side - Lots.HalfPath);
        var props = Enumerable.Range(0, Lots.CountOf(Lots.Zone.Garden)).SelectMany(lot => Lots.Props(Lots.Zone.Garden, lot));
        Assert.DoesNotContain(props, prop => !lawn.Contains(prop.Cells));
    }

    /// <summary>The same pond lay three times around a park of nine yards.</summary>
    [Fact]
    public void Nothing_in_the_country_that_catches_the_eye_is_near_its_like()
    {
        // Only scenery wider than 4 cells counts as a landmark; smaller things may repeat nearby.
        string[] landmarks = [.. Scenery.All.Keys.Where(name => Scenery.All[name] is { Width: > 4 })];
        const int side = 2 * Countryside.Reach + 1;
        // Lists the landmarks of each lot within Reach of the centre. The middle 3 x 3 lots and
        // the stream's row are left out. Intersect gives a name once per lot, so each entry is
        // unique and "one != other" below excludes just the entry itself.
        var seen = Enumerable.Range(0, side * side)
            .Select(i => (X: i % side - Countryside.Reach, Y: i / side - Countryside.Reach))
            .Where(at => Math.Max(Math.Abs(at.X), Math.Abs(at.Y)) > 1 && at.Y != Countryside.StreamRow)
            .SelectMany(at => Lots.Props(Lots.Zone.Woods, Countryside.At(at.X, at.Y).Kind)
                .Select(prop => prop.Name).Intersect(landmarks).Select(name => (name, at.X, at.Y)))
            .ToArray();
        // Distance is the larger of the two offsets: the same landmark 4 lots across and 1 down is
        // a fault, 5 across is not.
        var faults = seen.Where(one => seen.Any(other =>
            one != other && one.name == other.name && Math.Max(Math.Abs(one.X - other.X), Math.Abs(one.Y - other.Y)) < 5));
        Assert.Empty(faults);
        // Without any landmark the check above would pass while proving nothing.
        Assert.NotEmpty(seen);
    }

    [Fact]
    public void The_grass_of_the_whole_park_takes_few_pictures()
    {
        // Even cells from -90 to 90, so 91 x 91 tiles, must share 32 to 110 variants. Fewer would
        // repeat too plainly, more would need too many pictures.
        var cells = Enumerable.Range(-45, 91).Select(tile => 2 * tile).ToArray();
        Assert.InRange(cells.SelectMany(x => cells.Select(y => Tiles.VariantAt("SummerGrass", x, y))).Distinct().Count(), 32, 110);
    }

    /// <summary>A yard of one kind of tile has no lines between them: it looks like one large floor.</summary>
    [Fact]
    public void Tiles_join_without_seams()
    {
        Assert.DoesNotContain(Tiles.All.Keys, HasSeams);
    }

    /// <summary>The card of plain grass showed the daisies that grow in the middle of the first yard.</summary>
    [Theory]
    [InlineData("SummerGrass", 0f, .001f)]
    [InlineData("SummerGrass2", .02f, .5f)]
    public void Only_the_daisy_lawn_has_flowers_on_its_picture(string name, float least, float most)
    {
        using var recording = new Recording(Tiles.All[name]);
        var (picture, _) = recording.Render(scale: 1, recording.DrawBody);
        using (picture)
        {
            using var pixels = SKBitmap.FromImage(picture);
            // Half-transparent edge pixels are left out. A flower pixel is one whose red nearly
            // reaches its green: red 200 with green 205 counts, red 120 with green 160 does not.
            var seen = pixels.Pixels.Where(static pixel => pixel.Alpha == 255).ToArray();
            Assert.InRange(seen.Count(static pixel => pixel.Red > pixel.Green - 6) / (float)seen.Length, least, most);
        }
    }

    [Theory]
    [InlineData("SummerGrass", .6f, 1f)]
    [InlineData("PinkGrass", .6f, 1f)]
    [InlineData("Brick", 0f, 0f)]
    [InlineData("WoodGrass", .3f, .55f)]
    public void Snow_covers_most_of_the_grass_and_lies_between_boards_but_on_no_paving(string name, float least, float most)
    {
        // A block of 10 x 10 tiles, moved so that it fills much of the surface. The shares below
        // are of all 640,000 pixels, bare ones included.
        var tiles = Enumerable.Range(0, 100).Select(i => (name, (i / 10 * Tiles.Size, i % 10 * Tiles.Size))).ToArray();
        using var surface = SKSurface.Create(new SKImageInfo(800, 800));
        surface.Canvas.Translate(400, -64);
        Tiles.DrawSnow(surface.Canvas, tiles);
        using var picture = surface.Snapshot();
        using var pixels = SKBitmap.FromImage(picture);
        // Snow is opaque and nearly white, with blue above 225. For brick both limits are 0, so a
        // single such pixel fails the test.
        Assert.InRange(pixels.Pixels.Count(pixel => pixel is { Alpha: 255, Red: > 200, Blue: > 225 }) / (float)pixels.Pixels.Length, least, most);
    }

    /// <summary>The snow of the first yard has prints, and that of others none: where both look the same, there are none.</summary>
    [Theory]
    [InlineData(16, 22, 20.6f, 19.8f)]
    [InlineData(10, 12, 15.6f, 12.8f)]
    public void Paving_hides_the_whole_of_a_track_or_paw_that_it_would_cut(int pavedX, int pavedY, float seenX, float seenY)
    {
        // The picture has 200 x 120 = 24,000 pixels, so the upper limit is its full size and the
        // lower one does the work.
        Assert.InRange(CountPrinted("SummerGrass"), 400, 24000);
        Assert.Equal(0, CountPrinted("Stone"));

        int CountPrinted(string name)
        {
            // Draws the same layout at the first yard's corner and at another's. Pixels whose red
            // differs by more than 8 are taken as prints.
            var (first, other) = (SnowOn(-12, name), SnowOn(14, name));
            return first.Zip(other).Count(pixels => Math.Abs(pixels.First.Red - pixels.Second.Red) > 8);
        }

        SKColor[] SnowOn(int corner, string name)
        {
            using var bitmap = new SKBitmap(200, 120);
            using var canvas = new SKCanvas(bitmap);
            // The paved tile and the seen point are given relative to the yard's corner. The seen
            // point is moved to the middle of the picture, at 100, 60.
            var seen = Grid.Point(corner + seenX, corner + seenY);
            canvas.Translate(100 - seen.X, 60 - seen.Y);
            // Lays 13 x 13 tiles and swaps in the named one at the paved place. That place must be
            // a multiple of Tiles.Size in both directions, or no tile is swapped.
            Tiles.DrawSnow(canvas, [.. Enumerable.Range(0, 169).Select(i => (X: i % 13 * Tiles.Size, Y: i / 13 * Tiles.Size))
                .Select(at => (at == (pavedX, pavedY) ? name : "SummerGrass", (at.X + corner, at.Y + corner)))]);
            return bitmap.Pixels;
        }
    }

    /// <summary>Summer grass shone through around paths, and boats lay on open water.</summary>
    [Fact]
    public void No_green_and_no_open_water_look_out_of_the_snow()
    {
        // A yard of 13 x 13 tiles whose columns at multiples of 8 are stone, so that grass borders
        // on paths.
        var yard = Enumerable.Range(0, 169).Select(i => (X: i % 13 * Tiles.Size - 12, Y: i / 13 * Tiles.Size - 12))
            .Select(at => (at.X % 8 == 0 ? "Stone" : "SummerGrass", (at.X, at.Y))).ToArray();
        var lots = Enumerable.Range(0, Lots.CountOf(Lots.Zone.Garden)).Select(lot => (Lots.Zone.Garden, lot)).Append((Lots.Zone.Stream, 0));
        string[] faults =
        [
            .. FaultsOf("yard", canvas =>
            {
                canvas.Translate(400, 20);
                canvas.Scale(.28f);
                foreach (var (name, (x, y)) in yard)
                    Tiles.Draw(canvas, name, x, y);
                // The order matters: the fringe goes over the tiles, and the snow comes last so
                // that it can cover both.
                Fringe.Draw(canvas, yard);
                Tiles.DrawSnow(canvas, yard);
            }),
            .. lots.SelectMany(lot => FaultsOf($"{lot}", canvas =>
            {
                var (picture, _) = Lots.RenderWinter(lot.Item1, lot.Item2, .25f);
                using (picture)
                    canvas.DrawImage(picture, 0, 0, default(SKSamplingOptions));
            })),
            .. FaultsOf("map", canvas =>
            {
                canvas.Translate(400, 80);
                new MapPanorama(new(-400, -225, 400, 225), isWinter: true).Draw(canvas);
            }),
        ];
        Assert.Empty(faults);

        static IEnumerable<string> FaultsOf(string name, Action<SKCanvas> draw)
        {
            using var surface = SKSurface.Create(new SKImageInfo(800, 460));
            draw(surface.Canvas);
            using var pixels = surface.PeekPixels();
            // Only opaque pixels count, so the limits are shares of what was drawn and not of the
            // surface.
            var colors = Enumerable.Range(0, 800 * 460).Select(i => pixels.GetPixelColor(i % 800, i / 800)).Where(color => color.Alpha == 255).ToList();
            // Green must exceed both red and blue by more than 24: (100, 140, 90) counts. Up to 1%
            // of such pixels is allowed.
            var green = colors.Count(color => color.Green > color.Red + 24 && color.Green > color.Blue + 24);
            if (green > colors.Count * .01f)
                yield return $"{name}: {green} green pixels of {colors.Count}";
            // Water is far bluer than red and also greener: (60, 150, 200) counts, as 200 > 172
            // and 150 > 120. Up to .4% is allowed.
            var water = colors.Count(color => color.Blue > color.Red + 112 && color.Green > color.Red + 60);
            if (water > colors.Count * .004f)
                yield return $"{name}: {water} pixels of blue water of {colors.Count}";
        }
    }

    private static bool HasSeams(string name)
    {
        const int side = 8;
        using var surface = SKSurface.Create(new SKImageInfo(640, 372));
        var canvas = surface.Canvas;
        canvas.Translate(320, 0);
        // Places 16 tiles at cells 0, 2, 4 and 6 in both directions, which together cover 8 x 8
        // cells.
        for (var i = 0; i < side * side / 4; i++)
            Tiles.Draw(canvas, name, i % 4 * 2, i / 4 * 2);

        // Background that shines through between two tiles leaves a pixel that is not opaque.
        using var pixels = surface.PeekPixels();
        // Tests a diamond around 320, 186 with half axes of 320 and 186. The limit of .97 leaves
        // out the floor's outer edge, where pixels may be transparent without any seam.
        return Enumerable.Range(20, 600).Any(x => Enumerable.Range(0, 372).Any(y =>
            Math.Abs(x - 320) / 320f + Math.Abs(y - 186) / 186f < .97f && pixels.GetPixelColor(x, y).Alpha < 255));
    }

    private static IEnumerable<string> Missing(string names, IReadOnlyDictionary<string, Item> pictures) =>
        names.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries)
            .Where(name => !pictures.ContainsKey(name))
            .Select(name => $"{name}: no picture");

    private static IEnumerable<string> Faults(string name, Item item)
    {
        using var recording = new Recording(item);
        var (picture, _) = recording.Render(scale: .5f, recording.DrawBody);
        using (picture)
        {
            if (picture.Width < 10 || picture.Height < 10)
                yield return $"{name}: nothing to see";
        }

        // A thing that does not touch the ground has an empty contact and passes.
        if (!new SKRect(0, 0, item.Width, item.Depth).Contains(recording.Contact) && !recording.Contact.IsEmpty)
            yield return $"{name}: touches the ground at {recording.Contact} outside its cells";
    }
}
