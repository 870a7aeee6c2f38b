using System.Numerics;

namespace Engine;

/// <summary>Two fingers, or the wheel: above 1 they move apart, and what is between them should grow.</summary>
public readonly record struct Pinch(Vector2 Middle, float Ratio);
