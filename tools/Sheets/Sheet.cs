/*
 * Pairs a name and a size with a drawing action, lists the sheets there are, and saves one as a
 * PNG. The action runs only in Save, on a canvas of exactly the given size.
 */
using Art;
using SkiaSharp;

namespace Sheets;

/// <summary>Drawings side by side on one picture, for review.</summary>
public sealed record Sheet(string Name, int Width, int Height, Action<Pen> Draw)
{
    /// <summary>
    /// Built anew on each read, which measures the furniture and renders the snow pairs again; keep
    /// the array instead of asking twice. The sizes written here must fit the layout in the drawing
    /// methods: illustrations have four columns of 800 and five rows of 500, hence 3200 x 2500.
    /// </summary>
    public static Sheet[] All =>
    [
        new("park", 1080, 1920, ParkScene.Draw),
        new("icons", 1930, 900, IconSheet.Draw),
        new("ground", 2200, 1340, GroundSheet.Draw),
        new("tiles", 2560, 1770, TileSheet.Draw),
        new("fences", 3020, 2440, FenceSheet.Draw),
        SnowSheets.Page("fences", Fences.All),
        .. FurnishingSheets.Pages(),
        new("scenery", 2600, 2600, ScenerySheet.Draw),
        new("clouds", 1640, 1020, ScenerySheet.DrawClouds),
        new("lots", 3480, 2090, ScenerySheet.DrawLots),
        new("breeds", 2660, 1640, AnimalSheets.DrawBreeds),
        new("small", 1240, 800, AnimalSheets.DrawSmall),
        new("poses", 2540, 1790, PoseSheets.DrawPoses),
        new("poses-acts", 2230, 1790, PoseSheets.DrawActs),
        new("window", 2580, 1610, PoseSheets.DrawWindow),
        new("life", 2660, 2230, PoseSheets.DrawLife),
        new("fit", 2620, 1240, AnimalSheets.DrawFit),
        new("wardrobe", 2500, 1600, AnimalSheets.DrawWardrobe),
        new("outfits", 2540, 1340, AnimalSheets.DrawOutfits),
        .. AnimalSheets.CostumePages(),
        new("food", 2000, 1480, FoodSheet.Draw),
        new("posts", 3720, 3640, PostSheet.Draw),
        new("illustrations", 3200, 2500, pen => IllustrationSheet.Draw(pen, snow: null)),
        new("illustrations-snow", 3200, 2500, pen => IllustrationSheet.Draw(pen, Ramp.Snow)),
    ];

    /// <summary>
    /// The folder must exist. The name becomes the file name, so two sheets with one name would
    /// overwrite each other.
    /// </summary>
    public void Save(string folder)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        Draw(new Pen(surface.Canvas));
        // Taken after Draw, since a snapshot holds only what has been drawn so far.
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, quality: 100);
        using var file = File.Create(Path.Combine(folder, $"{Name}.png"));
        png.SaveTo(file);
    }
}
