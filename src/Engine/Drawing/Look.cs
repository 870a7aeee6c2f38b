using SkiaSharp;

namespace Engine;

/// <summary>
/// How a sprite is blended: normally, as light, or as a silhouette; a translucent silhouette colour only tints it. A filter changes
/// its colours.
/// </summary>
public readonly record struct Look(bool IsLight, SKColor Silhouette, SKColorFilter? Filter = null)
{
    public static readonly Look Light = new(true, default);

    public static Look Through(SKColorFilter filter) => new(false, default, filter);

    public static Look SilhouetteOf(SKColor color) => new(false, color);
}
