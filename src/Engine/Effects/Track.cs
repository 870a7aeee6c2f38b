using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// One animated property of the animator's object, or of a descendant given by its path. Sprite and colour tracks act on its
/// picture.
/// </summary>
public sealed class Track
{
    private readonly Func<SceneObject, Action<float>> find;
    private readonly string path;

    private Track(string path, Func<SceneObject, Action<float>> find) => (this.path, this.find) = (path, find);

    public static Track X(string path, Curve curve) =>
        new(path, moved => time => moved.Position = moved.Position with { X = curve.At(time) });

    public static Track Y(string path, Curve curve) =>
        new(path, moved => time => moved.Position = moved.Position with { Y = curve.At(time) });

    public static Track Rotation(string path, Curve curve) => new(path, moved => time => moved.Rotation = curve.At(time));

    public static Track Scale(string path, Curve curve) =>
        new(path, moved => time => moved.Scale = new Vector2(curve.At(time)));

    /// <summary>Stretches in one direction and squeezes in the other.</summary>
    public static Track Scale(string path, Curve x, Curve y) =>
        new(path, moved => time => moved.Scale = new(x.At(time), y.At(time)));

    public static Track Alpha(string path, Curve curve) => new(path, faded =>
    {
        if (faded is Element element)
            return time => element.Opacity = curve.At(time);
        var renderer = faded.Get<Renderer>();
        return time => renderer.Alpha = curve.At(time);
    });

    /// <summary>From one colour to the other as the curve goes from 0 to 1.</summary>
    public static Track Tint(string path, SKColor from, SKColor to, Curve curve) => new(path, tinted =>
    {
        if (tinted is Element element)
            return time => element.Tint = ObjectTweens.Between(from, to, curve.At(time));
        var renderer = tinted.Get<Renderer>();
        return time => renderer.Tint = ObjectTweens.Between(from, to, curve.At(time));
    });

    /// <summary>Shows each sprite from its time on.</summary>
    public static Track Sprites(string path, params (float At, Sprite? Sprite)[] keys) => new(path, shown =>
    {
        foreach (var (_, sprite) in keys)
            sprite?.Want();
        if (shown is Image image)
            return time => image.Sprite = Current(keys, time)?.After(image.Sprite);
        var picture = shown.Get<Picture>();
        return time => picture.Sprite = Current(keys, time)?.After(picture.Sprite);
    });

    /// <summary>Active while the curve is above a half.</summary>
    public static Track Active(string path, Curve curve) => new(path, shown => time => shown.Active = curve.At(time) > .5f);

    /// <summary>Returns the setter that applies the track to an animator's object at a given time.</summary>
    internal Action<float> For(SceneObject animated) => find(path.Length == 0 ? animated : animated.Find(path));

    private static Sprite? Current((float At, Sprite? Sprite)[] keys, float time)
    {
        var current = keys[0].Sprite;
        foreach (var (at, sprite) in keys)
        {
            if (at <= time)
                current = sprite;
        }
        return current;
    }
}
