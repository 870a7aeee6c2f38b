using System.Numerics;

namespace Engine;

/// <summary>A finger over a hit area, with its world position for the camera that found the area.</summary>
public readonly record struct Pointing(Finger Finger, Camera Camera, Vector2 Point)
{
    /// <summary>The movement since the last frame.</summary>
    public Vector2 Delta => Point - Camera.WindowToWorld(Finger.Previous);
}
