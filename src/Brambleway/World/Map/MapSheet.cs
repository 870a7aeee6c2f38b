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

    private static readonly SKColor Meadow = Tone.Hex("B5DC82");
    private static readonly SKColor Snow = Tone.Hex("E6F0F8");

    private readonly SKPaint plain = new() { IsAntialias = true };
    private readonly SKPaint frame = new() { IsAntialias = true, IsStroke = true, StrokeWidth = FrameWidth };
    private readonly Surface sheet;
    private readonly Surface panorama;
    private readonly MapScenery scenery = new();
    private readonly MapPlace[] places;
    private readonly Element heading;
    private readonly Element close;
    private bool isWinter;

    public MapSheet(MapPlace[] places, Element heading, Element close)
        : base("Container")
    {
        this.places = places;
        this.heading = heading;
        this.close = close;
        sheet = new(this) { IsKept = true };
        panorama = new(this) { IsKept = true, CutAround = new(.5f) };
        Add(new HitArea());
        foreach (var part in (Element[])[scenery, .. places, heading, close])
            Add(part);
    }

    /// <summary>Lays the map out for a screen of this size, and returns its own. A hidden map forgets the picture of the other season.</summary>
    public Vector2 Fit(Vector2 screen, bool isWinter)
    {
        var season = isWinter ? "Winter" : "Summer";
        if (!Active && this.isWinter != isWinter)
        {
            sheet.Clear();
            panorama.Clear();
        }
        this.isWinter = isWinter;
        sheet.Set($"MapGround {season}", (pen, box) => MapPainting.Draw(pen.Canvas, box, isWinter));
        panorama.Set($"MapPanorama {season}", (pen, box) => new MapPanorama(box, isWinter).Draw(pen.Canvas));
        scenery.Active = screen.X > screen.Y * NarrowestWindow;
        if (scenery.Active)
        {
            var leastSign = LeastLetters * screen.Y / FontSize.Small;
            var land = scenery.Land = new(new(0, 0, screen.X, screen.Y), isWinter);
            var signScale = MathF.Min(SignScale, MathF.Max(leastSign, SignScale * screen.X / RoomForSigns));
            foreach (var place in places)
                place.Fit(land.SiteOf(place.Site), screen.Y, MapPanorama.Sites[place.Site].Size, signScale, land.IsNarrow, isWinter);
            heading.Pin = new(.5f, 1, 0, -26);
            close.Pin = new(1, 1, -30, -30);
            return screen;
        }
        foreach (var place in places)
        {
            var site = MapLandmarks.Sites[place.Site];
            place.Fit(site, MapPainting.Height, site.Size, signScale: 1, isNarrow: true, isWinter);
        }
        heading.Pin = new(.5f, 1, 0, 24);
        close.Pin = new(1, 1, -12, 14);
        return new(PlayScene.ScreenWidth, MapPainting.Height);
    }

    /// <summary>The places can be used before their land is painted.</summary>
    protected override void Draw(Painter painter)
    {
        var land = scenery.Active ? panorama : sheet;
        var opacity = painter.Opacity;
        land.Draw(painter);
        if (land.HasPicture || painter.Opacity == opacity)
            return;
        painter.Opacity = opacity;
        DrawPlainLand(painter);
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
