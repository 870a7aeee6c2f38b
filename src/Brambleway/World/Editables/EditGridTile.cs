using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The mark on one cell.</summary>
public sealed class EditGridTile : Component
{
    /// <summary>A cross on a blocked cell tells it from a free one without colours.</summary>
    public void Mark(SKColor ground, SKColor rim, bool isBlocked)
    {
        Object.Find("Cross").Get<Picture>().On = isBlocked;
        Object.Find("Ground").Get<Picture>().Tint = ground;
        Object.Find("Rim").Get<Picture>().Tint = rim;
    }
}
