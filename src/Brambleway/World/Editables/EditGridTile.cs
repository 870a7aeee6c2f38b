using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The mark on one cell.</summary>
public sealed class EditGridTile : Component
{
    public void SetColor(SKColor ground, SKColor rim)
    {
        Object.Find("Ground").Get<Picture>().Tint = ground;
        Object.Find("Rim").Get<Picture>().Tint = rim;
    }
}
