/*
 * Tweens numbers and colours of renderers, lines and cameras, with the interpolation taken from
 * ObjectTweens.Between. A component reaches the stage's tweens through its object, but is itself
 * registered as the target.
 */
using SkiaSharp;

namespace Engine;

/// <summary>The tweens of pictures, lines and cameras.</summary>
public static class RendererTweens
{
    public static Tween FadeTo(this Renderer faded, float alpha, float seconds) =>
        faded.Animate("Alpha", seconds, () => faded.Alpha, alpha, value => faded.Alpha = value, ObjectTweens.Between);

    public static Tween TintTo(this Renderer tinted, SKColor to, float seconds) =>
        tinted.Animate("Tint", seconds, () => tinted.Tint, to, tint => tinted.Tint = tint, ObjectTweens.Between);

    public static Tween WidthTo(this Line line, float width, float seconds) =>
        line.Animate("Width", seconds, () => line.Width, width, value => line.Width = value, ObjectTweens.Between);

    public static Tween ZoomTo(this Camera camera, float size, float seconds) =>
        camera.Animate("Size", seconds, () => camera.Size, size, value => camera.Size = value, ObjectTweens.Between);

    /// <summary>
    /// Using the component as the target matches StopTweens for components, which passes the same
    /// one on. Throws, through Tweens, when the component's object is in no scene.
    /// </summary>
    private static Tween Animate<T>(
        this Component moved,
        string property,
        float seconds,
        Func<T> get,
        T to,
        Action<T> set,
        Func<T, T, float, T> between) =>
        moved.Object.Tweens().Add(moved, property, seconds, get, to, set, between);
}
