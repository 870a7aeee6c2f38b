using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The mark on one cell.</summary>
public sealed class EditGridTile : Component
{
    public void SetColor(SKColor color) => Object.Get<Picture>().Tint = color;
}
