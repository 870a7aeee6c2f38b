using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Replaces its label's text with single letters, which form an arch, hop in turn, and take turns in colour.</summary>
public sealed class AdLettering : Component
{
    /// <summary>How far the outer letters lie below the middle; negative for a smile.</summary>
    public float Arch { get; init; }

    public float Hop { get; init; }

    public float Spacing { get; init; } = 6;

    /// <summary>Empty for the label's own colour.</summary>
    public SKColor[] Colors { get; init; } = [];

    protected override void FirstFrame()
    {
        var label = (Label)Object;
        var words = label.Words;
        float[] widths = [.. words.Select(letter => Stage.Typefaces!.Measure([letter], label.TextSize) + Spacing)];
        var fit = MathF.Min(1, label.Width / widths.Sum());
        var left = -widths.Sum() * fit / 2;
        for (var i = 0; i < words.Length; left += widths[i++] * fit)
            label.Add(Letter(label, words[i], i, left + widths[i] * fit / 2, label.TextSize * fit));
        label.Shown = 0;
    }

    private Element Letter(Label label, char letter, int index, float x, float size)
    {
        var share = x / (label.Width / 2);
        var angle = -float.RadiansToDegrees(MathF.Atan(4 * Arch * share / label.Width));
        return new Label("Letter", $"{letter}", size)
        {
            IsPlain = true,
            Wraps = false,
            Width = size * 2,
            Height = size * 2,
            Color = Colors.Length == 0 ? label.Color : Colors[index % Colors.Length],
            Rim = label.Rim,
            Shadow = label.Shadow,
        }.Along(time => (x, Arch * share * share - Hop * MathF.Sin(time * 5 - index * .7f), angle));
    }
}
