using Art;
using SkiaSharp;

namespace Brambleway.Tests;

public class LikenessTests
{
    private const int Cells = 18;

    /// <summary>The nearest, two small dogs, differ by 78; most pieces differ by far more than 100.</summary>
    private const double Twin = 65;

    /// <summary>Every animal and piece of furniture is distinguishable at thumbnail size.</summary>
    [Fact]
    public void No_two_animals_or_pieces_of_furniture_look_alike()
    {
        var animals = Breeds.All.Select(breed => (breed.Key, new Animal(breed, Pose.Sit).Render(.5f).Image));
        var things = Furnishings.All
            .Where(piece => !piece.Key.Contains('/', StringComparison.Ordinal))
            .Select(piece => (piece.Key, piece.Value.Render(.5f).Image));
        Assert.Empty(Twins(animals).Concat(Twins(things)));
    }

    private static IEnumerable<string> Twins(IEnumerable<(string Name, SKImage Image)> pictures)
    {
        var looks = pictures.Select(picture => (picture.Name, Colors: Mosaic(picture.Image))).ToArray();
        return
            from one in looks
            from other in looks
            where string.CompareOrdinal(one.Name, other.Name) < 0
            let difference = Difference(one.Colors, other.Colors)
            where difference < Twin
            select $"{one.Name} and {other.Name} differ by {difference:0.0}";
    }

    private static double Difference(SKColor[] one, SKColor[] other) => one.Zip(other)
        .Where(pair => pair.First.Alpha + pair.Second.Alpha > 100)
        .Average(pair => Math.Abs(pair.First.Alpha - pair.Second.Alpha)
            + (Math.Abs(pair.First.Red - pair.Second.Red)
            + Math.Abs(pair.First.Green - pair.Second.Green)
            + Math.Abs(pair.First.Blue - pair.Second.Blue)) * Math.Min(pair.First.Alpha, pair.Second.Alpha) / 255f);

    /// <summary>The picture, downsampled to a few pixels.</summary>
    private static SKColor[] Mosaic(SKImage image)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Cells, Cells));
        var scale = (float)Cells / Math.Max(image.Width, image.Height);
        var (width, height) = (image.Width * scale, image.Height * scale);
        using (image)
        {
            surface.Canvas.DrawImage(
                image, SKRect.Create((Cells - width) / 2, Cells - height, width, height),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        using var pixels = surface.PeekPixels();
        return [.. Enumerable.Range(0, Cells * Cells).Select(i => pixels.GetPixelColor(i % Cells, i / Cells))];
    }
}
