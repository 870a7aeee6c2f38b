using SkiaSharp;

namespace Art;

/// <summary>A drawing of its own around (0, 0), which is also the point that it turns about. Its name is unique.</summary>
public sealed record Cutout(string Name, SKRect Bounds, Action<Brush> Draw)
{
    /// <summary>What is drawn over it without an outline, such as spray and hanging leaves.</summary>
    public Action<Brush>? Loose { get; init; }

    public bool HidesInSnow { get; init; }

    /// <summary>It flies in summer, and is gone from the first snowflake until all snow has melted.</summary>
    public bool IsInsect { get; init; }

    /// <summary>How it reacts to a click.</summary>
    public Reaction Reaction { get; init; }

    /// <summary>Where it takes clicks; empty for the drawing itself.</summary>
    public SKRect ClickBounds { get; init; }

    /// <summary>The colours of the snow on it; null in summer.</summary>
    private Ramp? Snow { get; init; }

    public (SKImage Image, SKPoint Pivot) Render(float scale) => Finish.Render(Bounds, scale, canvas =>
    {
        Draw(new(canvas) { Snow = Snow });
        Loose?.Invoke(new(canvas) { Snow = Snow });
    });

    public Cutout InWinter(Ramp snow) => this with { Name = $"{Name} in snow {snow.Middle}", Snow = snow };

    /// <summary>The same drawing with the outline that furniture has.</summary>
    public Cutout Outlined() => this with { Draw = brush => brush.Outlined(Bounds, () => Draw(brush), hasSnow: false) };
}
