using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The land of the map with its places: a sheet in the shape of a phone, or a panorama that fills a landscape window.</summary>
public sealed class MapSheet : Layers
{
    /// <summary>In a window at least so wide, in heights, the panorama is better than the sheet.</summary>
    private const float NarrowestWindow = .85f;

    /// <summary>A panorama has larger signs: it is seen from further away. A narrow one has no room for them.</summary>
    private const float SignScale = 1.2f;
    private const float RoomForSigns = 2200;

    /// <summary>The least size of the letters on the signs, in heights of the window: 12 pixels in a window 720 high.</summary>
    private const float LeastLetters = .017f;

    private const float Corner = 60;
    private const float FrameWidth = 15;

    /// <summary>How far the heading reaches above the sheet.</summary>
    private const float Overhang = 24;

    private static readonly Vector2 SheetSize = new(PlayScene.ScreenWidth, MapPainting.Height);
    private static readonly SKColor Meadow = Tone.Hex("B5DC82");
    private static readonly SKColor Snow = Tone.Hex("E6F0F8");

    private readonly SKPaint plain = new() { IsAntialias = true };
    private readonly SKPaint frame = new() { IsAntialias = true, IsStroke = true, StrokeWidth = FrameWidth };
    private readonly Surface land;
    private readonly MapScenery scenery = new();
    private readonly MapPlace[] places;
    private readonly Element heading;
    private readonly Element close;
    private bool isWinter;
    private Vector2 screen;

    /// <summary>That of the land which is to be shown in this window.</summary>
    private Vector2 wantedSize;

    public MapSheet(MapPlace[] places, Element heading, Element close)
        : base("Container")
    {
        this.places = places;
        this.heading = heading;
        this.close = close;
        land = new(this) { IsKept = true };
        Add(new HitArea());
        foreach (var part in (Element[])[scenery, .. places, heading, close])
            Add(part);
    }

    /// <summary>
    /// Lays the map out for a screen of this size. An open one first stays as it is and only fits into the screen, until its land is
    /// painted anew. A hidden one forgets the picture of the other season.
    /// </summary>
    public void Fit(Vector2 screen, bool isWinter)
    {
        if (!Active && this.isWinter != isWinter)
            land.Clear();
        this.isWinter = isWinter;
        this.screen = screen;
        var season = isWinter ? "Winter" : "Summer";
        if (screen.X > screen.Y * NarrowestWindow)
        {
            wantedSize = screen;
            land.Set($"MapPanorama {season}", (pen, box) => new MapPanorama(box, isWinter).Draw(pen.Canvas));
        }
        else
        {
            wantedSize = SheetSize;
            land.Set($"MapGround {season}", (pen, box) => MapPainting.Draw(pen.Canvas, box, isWinter));
        }
        LayOut(Active && land.HasPicture && !land.IsPaintedIn(wantedSize) ? land.ShownSize : wantedSize);
    }

    /// <summary>To be called in every frame.</summary>
    public void FollowLand()
    {
        if (SizeDelta != wantedSize && land.IsPaintedIn(wantedSize))
            LayOut(wantedSize);
    }

    /// <summary>The places can be used before their land is painted.</summary>
    protected override void Draw(Painter painter)
    {
        var opacity = painter.Opacity;
        land.Draw(painter, Area, wantedSize);
        if (land.HasPicture || painter.Opacity == opacity)
            return;
        painter.Opacity = opacity;
        DrawPlainLand(painter);
    }

    /// <summary>Puts everything in its place on a land of this size.</summary>
    private void LayOut(Vector2 size)
    {
        scenery.Active = size != SheetSize;
        Pin = new(.5f, scenery.Active ? .5f : 0);
        SizeDelta = size;
        var height = size.Y + (scenery.Active ? 0 : Overhang);
        Scale = new(size == wantedSize ? 1 : MathF.Min(screen.X / size.X, screen.Y / height));
        if (scenery.Active)
            LayOutPanorama(size);
        else
            LayOutSheet();
    }

    private void LayOutPanorama(Vector2 size)
    {
        var leastSign = LeastLetters * size.Y / FontSize.Small;
        var panorama = scenery.Land = new(new(0, 0, size.X, size.Y), isWinter);
        var signScale = MathF.Min(SignScale, MathF.Max(leastSign, SignScale * size.X / RoomForSigns));
        foreach (var place in places)
            place.Fit(panorama.SiteOf(place.Site), size.Y, MapPanorama.Sites[place.Site].Size, signScale, panorama.IsNarrow, isWinter);
        heading.Pin = new(.5f, 1, 0, -26);
        close.Pin = new(1, 1, -30, -30);
    }

    private void LayOutSheet()
    {
        foreach (var place in places)
        {
            var site = MapLandmarks.Sites[place.Site];
            place.Fit(site, MapPainting.Height, site.Size, signScale: 1, isNarrow: true, isWinter);
        }
        heading.Pin = new(.5f, 1, 0, Overhang);
        close.Pin = new(1, 1, -12, 14);
    }

    private void DrawPlainLand(Painter painter)
    {
        var area = Area;
        var box = new SKRect(area.Left, -area.Top, area.Right, -area.Bottom);
        box.Inflate(-8, -8);
        plain.Color = (isWinter ? Snow : Meadow).Opacity(painter.Opacity);
        frame.Color = SKColors.White.Opacity(painter.Opacity);
        painter.Canvas.DrawRoundRect(box, Corner, Corner, plain);
        painter.Canvas.DrawRoundRect(box, Corner, Corner, frame);
    }
}
