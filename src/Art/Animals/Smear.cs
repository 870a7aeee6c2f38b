using SkiaSharp;

namespace Art;

/// <summary>What is left of an ice cream on an animal's face.</summary>
public readonly record struct Smear(SKColor Cream, bool HasSprinkles = false);
