using System.Numerics;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A part of a thing that may stand before a guest. Then its upper part, such as the crown of a tree, fades.</summary>
public sealed class CoverPicture : Picture
{
    /// <summary>What is left of the crown over a guest: more of a single picture than of two that lie over each other.</summary>
    private const float Rest = .32f, RestOfEach = .18f;

    /// <summary>The crown begins between these shares of the height. Trunks, poles and mats stay as they are.</summary>
    private const float CrownFrom = .3f, CrownTo = .46f;

    private const byte OutlineAlpha = 150;

    /// <summary>For a picture that is 1 high, with y downwards.</summary>
    private static readonly SKPaint Eraser = new()
    {
        BlendMode = SKBlendMode.DstOut,
        Shader = SKShader.CreateLinearGradient(
            new(0, -CrownFrom), new(0, -CrownTo), [SKColors.Transparent, SKColors.Black], [0, 1], SKShaderTileMode.Clamp),
    };

    /// <summary>Keeps the shape of the faded crown clear; null for none.</summary>
    public Sprite? Outline { get; set; }

    /// <summary>What hides the thing's own guests, and fades with it; null for none.</summary>
    public CoverPicture? Front { get; init; }

    /// <summary>For a front: the whole thing.</summary>
    public CoverPicture? Body { get; set; }

    /// <summary>Lies over it in winter, at the same place; null for none.</summary>
    public Picture? Snow { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Fading
    {
        get;
        set
        {
            field = value;
            Front?.Fading = value;
            // It would show through the thing below: both fade as one picture
            Snow?.Opacity = value > 0 ? 0 : 1;
        }
    }

    protected override void Draw(Painter painter)
    {
        if (Fading == 0 || Sprite == null)
        {
            base.Draw(painter);
            return;
        }
        if (painter.IsFar)
        {
            DrawInSeason(painter);
            return;
        }
        var before = painter.BeginFaded(Extent.Grow(.1f), byte.MaxValue);
        DrawInSeason(painter);
        EraseCrown(painter);
        painter.EndFaded(before);
        if (Outline != null)
            painter.Draw(Outline, SKColors.White.WithAlpha((byte)(OutlineAlpha * Fading)));
    }

    private void DrawInSeason(Painter painter)
    {
        base.Draw(painter);
        if (Snow?.Sprite is { } snow && !(painter.IsFar && Snow.HidesAfar))
            painter.Draw(snow, SKColors.White);
    }

    private void EraseCrown(Painter painter)
    {
        var whole = (Body ?? this).Extent;
        var rest = Body == null && Front?.Sprite == null ? Rest : RestOfEach;
        var space = painter.Space;
        painter.Space = Matrix3x2.CreateScale(1, whole.Height) * Matrix3x2.CreateTranslation(0, whole.Bottom) * space;
        Eraser.Color = SKColors.Black.WithAlpha((byte)(255 * (1 - rest) * Fading));
        painter.Canvas.DrawRect(new(whole.Left, -1.1f, whole.Right, 0), Eraser);
        painter.Space = space;
    }
}
