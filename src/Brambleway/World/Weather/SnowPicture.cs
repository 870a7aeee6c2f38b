using Art;
using Engine;

namespace Brambleway;

/// <summary>A picture of snow, of which only patches are seen while it settles or melts. They run on from one picture into the next.</summary>
public sealed class SnowPicture : Picture
{
    /// <summary>The patches of the wild places are smaller.</summary>
    private const float Enlargement = 2;

    private static readonly SnowPatches Patches = new(Land.Unit * Enlargement);

    /// <summary>The share of the ground that snow covers, from 0 to 1.</summary>
    public float Cover { get; set; } = 1;

    protected override void Draw(Painter painter)
    {
        if (Cover == 1 || Sprite?.IsPainted != true)
        {
            base.Draw(painter);
            return;
        }
        var opacity = painter.BeginFaded(Extent, byte.MaxValue);
        base.Draw(painter);
        painter.Space = painter.View;
        painter.Canvas.DrawPaint(Patches.Of(Cover));
        painter.EndFaded(opacity);
    }
}
