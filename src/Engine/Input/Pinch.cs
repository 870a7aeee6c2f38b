using System.Numerics;

namespace Engine;

/// <summary>A zoom gesture by two fingers or the wheel: above 1 zooms in.</summary>
public readonly record struct Pinch(Vector2 Middle, float Ratio);
