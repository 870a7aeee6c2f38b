using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>The tweens of pictures, lines and cameras.</summary>
public static class RendererTweens
{
    public static Tween FadeTo(this Renderer faded, float alpha, float seconds) =>
        faded.Way("Alpha", seconds, () => faded.Alpha, alpha, value => faded.Alpha = value, ObjectTweens.Between);

    public static Tween TintTo(this Renderer tinted, SKColor to, float seconds) =>
        tinted.Way("Tint", seconds, () => tinted.Tint, to, tint => tinted.Tint = tint, ObjectTweens.Between);

    public static Tween StretchTo(this Picture stretched, Vector2 to, float seconds) => stretched.Way(
        "DrawnSize",
        seconds,
        () => stretched.DrawnSize ?? stretched.Extent.Size,
        to,
        size => stretched.DrawnSize = size,
        ObjectTweens.Between);

    public static Tween WidthTo(this Line line, float width, float seconds) =>
        line.Way("Width", seconds, () => line.Width, width, value => line.Width = value, ObjectTweens.Between);

    /// <summary>Moves one point of a line.</summary>
    public static Tween PointTo(this Line line, int index, Vector2 to, float seconds) => line.Way(
        $"Point{index}", seconds, () => line.Points[index], to, point => line.SetPoint(index, point), ObjectTweens.Between);

    public static Tween ZoomTo(this Camera camera, float size, float seconds) =>
        camera.Way("Size", seconds, () => camera.Size, size, value => camera.Size = value, ObjectTweens.Between);

    private static Tween Way<T>(
        this Component moved,
        string property,
        float seconds,
        Func<T> get,
        T to,
        Action<T> set,
        Func<T, T, float, T> between) =>
        moved.Object.Tweens().Add(moved, property, seconds, get, to, set, between);
}
