using System.Numerics;

namespace Engine;

/// <summary>One animated property of the animator's object, or of a descendant given by its path.</summary>
public sealed class Track
{
    private readonly Func<SceneObject, Action<float>> find;
    private readonly string path;

    private Track(string path, Func<SceneObject, Action<float>> find)
    {
        this.path = path;
        this.find = find;
    }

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

    /// <summary>Returns the setter that applies the track to an animator's object at a given time.</summary>
    internal Action<float> For(SceneObject animated) => find(path.Length == 0 ? animated : animated.Find(path));
}
