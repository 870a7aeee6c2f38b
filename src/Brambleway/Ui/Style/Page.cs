using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>A full-screen ground in one colour.</summary>
public sealed class Page(SKColor color) : Drawing($"Page {color}", (pen, box) =>
{
    using var path = Bodies.Round(box, 0);
    pen.Fill(path, color.Light(.25f), color);
    Pattern.Draw(pen, box, color);
});
