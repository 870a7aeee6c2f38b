using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Colours a part of a tab, up to the edges of the page.</summary>
public static class PageGround
{
    /// <summary>Also fills what shows while the list is pulled beyond its ends.</summary>
    private const float Beyond = 2000;

    /// <param name="shown">Says in which windows it is shown.</param>
    /// <param name="top">Where it begins, below the upper edge of its parent. By default, it begins above the page.</param>
    public static Fill Of(SKColor color, Component shown, float top = -Beyond) => new("Ground", color)
    {
        Floats = true,
        IsTouchable = false,
        Inset = new(-Gaps.L, -Beyond, -Gaps.L, top),
        Components = [shown],
    };
}
