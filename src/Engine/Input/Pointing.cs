using System.Numerics;

namespace Engine;

/// <summary>A finger over a hit area: where in the world it is, as the camera shows it that found the area.</summary>
public readonly record struct Pointing(Finger Finger, Camera Camera, Vector2 Point)
{
    /// <summary>The way since the frame before.</summary>
    public Vector2 Delta => Point - Camera.WindowToWorld(Finger.Previous);
}
