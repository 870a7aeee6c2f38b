using SkiaSharp;

namespace Engine;

/// <summary>
/// How a sprite is blended: normally, as light, or as a silhouette; a translucent silhouette colour only tints it.
/// </summary>
public readonly record struct Look(bool IsLight, SKColor Silhouette)
{
    public static readonly Look Light = new(true, default);

    public static Look SilhouetteOf(SKColor color) => new(false, color);
}
