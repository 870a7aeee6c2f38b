using System.Numerics;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A part of a thing that may stand before a guest. It is thin where the guest's face is.</summary>
public sealed class CoverPicture : Picture
{
    private const float GapRadius = 1.15f;

    /// <summary>What is left of the picture over a face.</summary>
    private const float Rest = .3f;

    private static readonly SKPaint Eraser = new()
    {
        BlendMode = SKBlendMode.DstOut,
        Shader = SKShader.CreateRadialGradient(
            default, GapRadius, [SKColors.Black.WithAlpha(Opaque), SKColors.Black.WithAlpha(Opaque), SKColors.Transparent], [0, .5f, 1], SKShaderTileMode.Clamp),
    };

    private readonly List<Gap> gaps = [];

    private static byte Opaque => (byte)(255 * (1 - Rest));

    public void Add(Gap gap) => gaps.Add(gap);

    public void Remove(Gap gap) => gaps.Remove(gap);

    protected override void Draw(Painter painter)
    {
        if (gaps.Count == 0 || painter.IsFar || Sprite == null)
        {
            base.Draw(painter);
            return;
        }
        var before = painter.BeginFaded(Extent, byte.MaxValue);
        base.Draw(painter);
        foreach (var gap in gaps)
        {
            painter.Space = Matrix3x2.CreateTranslation(gap.Face) * painter.View;
            Eraser.Color = SKColors.Black.WithAlpha((byte)(255 * gap.Strength));
            painter.Canvas.DrawCircle(0, 0, GapRadius, Eraser);
        }
        painter.EndFaded(before);
    }

    /// <summary>Shows a face, at a point of the world. It opens and closes softly.</summary>
    public sealed class Gap
    {
        public Vector2 Face { get; set; }

        public float Strength { get; set; }
    }
}
