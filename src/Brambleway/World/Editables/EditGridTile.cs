using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The mark on one cell.</summary>
public sealed class EditGridTile(Picture ground, Picture rim, Picture cross) : Component
{
    /// <summary>A cross on a blocked cell tells it from a free one without colours.</summary>
    public void Mark(SKColor groundColor, SKColor rimColor, bool isBlocked)
    {
        cross.On = isBlocked;
        ground.Tint = groundColor;
        rim.Tint = rimColor;
    }
}
