using SkiaSharp;

namespace Art;

/// <summary>Where a landmark stands on the map and how large it is.</summary>
public readonly record struct MapSite(SKPoint Foot, SKSize Size)
{
    /// <summary>Moves the resident from the landmark's lower right corner; y runs downwards.</summary>
    public SKPoint Resident { get; init; }
}
