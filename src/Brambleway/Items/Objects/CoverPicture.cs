using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A part of a thing that may stand before a guest. Then its upper part, such as the crown of a tree, fades.</summary>
public sealed class CoverPicture : Picture
{
    /// <summary>What is left of the crown over a guest: more of a single picture than of two that lie over each other.</summary>
    private const float Rest = .45f, RestOfEach = .26f;

    private const float RestAfar = .5f;

    /// <summary>The crown begins between these shares of the height. Trunks, poles and mats stay as they are.</summary>
    private const float CrownFrom = .3f, CrownTo = .46f;

    /// <summary>In between it fades in so many strips: a layer with a smooth mask would cost as much as a hundred pictures.</summary>
    private const int Strips = 12;

    private const byte OutlineAlpha = 150;

    /// <summary>Keeps the shape of the faded crown clear; null for none.</summary>
    public Sprite? Outline { get; set; }

    /// <summary>What hides the thing's own guests, and fades with it; null for none.</summary>
    public CoverPicture? Front { get; init; }

    /// <summary>For a front: the whole thing.</summary>
    public CoverPicture? Body { get; set; }

    /// <summary>Lies over it in winter, at the same place; null for none.</summary>
    public Picture? Snow { get; set; }

    /// <summary>Whether the snow is a picture of the whole thing, which is drawn alone once it is painted.</summary>
    public bool IsReplacedBySnow { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Fading
    {
        get;
        set
        {
            field = value;
            Front?.Fading = value;

            // While the thing fades, it draws its snow itself.
            Snow?.Opacity = value > 0 ? 0 : 1;
        }
    }

    protected override void Draw(Painter painter)
    {
        var snow = Fading > 0 ? Snow?.Sprite : null;
        var isReplaced = IsReplacedBySnow && !painter.IsFar && Snow?.Sprite?.IsPainted == true;
        if (Fading == 0 || Sprite == null || painter.IsFar)
        {
            // From afar the strips would hardly be seen, so that the whole thing fades.
            var (opacity, rest) = (Opacity, float.Lerp(1, RestAfar, Fading));
            Opacity *= rest;
            if (!isReplaced)
                base.Draw(painter);
            else if (painter.Silhouette.Alpha > 0)
                painter.Draw(Snow!.Sprite!, Tint);
            Opacity = opacity;
            if (snow != null && !Snow!.HidesAfar)
                painter.Draw(snow, SKColors.White.WithAlpha((byte)(255 * rest)));
            return;
        }
        if (!isReplaced)
            DrawFaded(painter, Shown!);
        if (snow != null)
            DrawFaded(painter, snow);
        if (Outline != null)
            painter.Draw(Outline, SKColors.White.WithAlpha((byte)(OutlineAlpha * Fading)));
    }

    private void DrawFaded(Painter painter, Sprite sprite)
    {
        var whole = (Body ?? this).Extent;
        var rest = Body == null && Front?.Sprite == null && (Snow?.Sprite == null || IsReplacedBySnow) ? Rest : RestOfEach;
        var bottom = float.NegativeInfinity;
        for (var i = 0; i <= Strips; i++)
        {
            var top = i == Strips ? float.PositiveInfinity : whole.Bottom + whole.Height * float.Lerp(CrownFrom, CrownTo, i / (Strips - 1f));
            var opacity = float.Lerp(1, rest, Fading * i / Strips);
            painter.DrawBetween(sprite, bottom, top, Tint.WithAlpha((byte)(Tint.Alpha * Opacity * opacity)), Look);
            bottom = top;
        }
    }
}
