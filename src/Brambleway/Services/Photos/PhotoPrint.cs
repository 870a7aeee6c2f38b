using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A print of the photo just taken, and a note below that says where it was saved. It lies in the middle, clear of banners.</summary>
public sealed class PhotoPrint : Layers, IDisposable
{
    private const float ShownSeconds = 2.5f;
    private const float MostHeight = 1020;
    private const float MostWidth = 760;
    private const float MostLandscapeWidth = 1680;
    private const float NoteHeight = 168;

    /// <summary>Of the print, in degrees.</summary>
    private const float Slant = 3;

    private const int BackdropPixels = 320;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private readonly Card card;
    private readonly Card note;
    private readonly Thumbnail thumbnail = new();
    private readonly Thumbnail backdrop = new() { Name = "Shade" };
    private readonly Label folder = new("Folder", size: FontSize.Body) { Color = Theme.Hint, Wide = true, Wraps = false, IsPlain = true };

    public PhotoPrint()
        : base(nameof(PhotoPrint))
    {
        Active = false;
        IsTouchable = false;
        note = new Card("Note")
        {
            Floats = true,
            Rotation = -Slant,
            Width = 560,
            Height = NoteHeight,
            Children = [new Label("Saved", Language.Id.PhotoSaved.Text(), FontSize.Heading) { Wide = true, Wraps = false }, folder],
        };
        card = new() { Rotation = Slant, Children = [thumbnail, new Seal(), note] };
        Add(backdrop);
        Add(card);
    }

    /// <summary>The sizes of the panels that frame the photo; the shade and the print lie between them.</summary>
    public Insets Panels
    {
        private get => backdrop.Inset;
        set
        {
            backdrop.Inset = value;
            LayOut();
        }
    }

    /// <summary>Takes ownership of the picture, which may have a border of paper itself.</summary>
    public void Show(SKImage picture, bool hasBorder, string savedIn)
    {
        Dispose();
        backdrop.Picture = Blurred(picture);
        thumbnail.Picture = picture;
        thumbnail.HasLine = !hasBorder;
        card.Pad = hasBorder ? new Insets(Gaps.S, Gaps.S + Card.Lip, Gaps.S, Gaps.S) : Gaps.L;
        LayOut();
        var directory = new DirectoryInfo(savedIn);
        folder.Text = System.IO.Path.Combine(directory.Parent?.Name ?? "", directory.Name);
        this.StopTweens();
        Active = true;
        Opacity = 1;
        card.Scale = new Vector2(.6f);
        card.ScaleTo(1, .25f).By(PopTweens.Curve).InRealTime();
        this.FadeTo(0, .3f).After(ShownSeconds).InRealTime().OnEnd(() => Active = false);
    }

    public void Dispose()
    {
        thumbnail.Picture?.Dispose();
        backdrop.Picture?.Dispose();
        thumbnail.Picture = backdrop.Picture = null;
    }

    /// <summary>Between the panels, the print is as large as it can be with the note below it.</summary>
    private void LayOut()
    {
        if (thumbnail.Picture is not { } picture)
            return;
        var isUpright = Width <= Height;
        var mostUprightWidth = isUpright ? MostWidth : MostHeight;
        var mostWidth = picture.Width > picture.Height ? MostLandscapeWidth : mostUprightWidth;
        var slope = MathF.Sin(float.DegreesToRadians(Slant));
        var room = Size - Panels.Size - card.Pad.Size - new Vector2(2 * Gaps.M, 3 * Gaps.M + NoteHeight);
        var scale = MathF.Min(
            MathF.Min(MostHeight / picture.Height, mostWidth / picture.Width),
            MathF.Min(room.X / (picture.Width + slope * picture.Height), room.Y / (picture.Height + slope * picture.Width)));
        card.Width = picture.Width * scale + card.Pad.Size.X;
        thumbnail.Width = picture.Width * scale;
        thumbnail.Height = picture.Height * scale;

        // In an upright window without panels, the buttons lie on the picture.
        var hasButtonsBelow = isUpright && Panels == default;
        card.Pin = new(.5f, .5f, 0, hasButtonsBelow ? NoteHeight + Gaps.L : (Panels.Bottom - Panels.Top + NoteHeight) / 2);

        // Below the middle of the print, though the print is slanted.
        var toNote = (thumbnail.Height + card.Pad.Size.Y + NoteHeight) / 2 + Gaps.M;
        note.Pin = new(.5f, 0, -toNote * slope, -NoteHeight - Gaps.M);
    }

    /// <summary>A small copy of the middle, without the logo, out of focus and in warm shade.</summary>
    private static SKImage Blurred(SKImage picture)
    {
        var size = new SKImageInfo(BackdropPixels, BackdropPixels * picture.Height / picture.Width);
        using var surface = SKSurface.Create(size);
        using var blur = SKImageFilter.CreateBlur(3, 3, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = blur };
        var enlarged = SKRect.Inflate(size.Rect, size.Width * .25f, size.Height * .25f);
        surface.Canvas.DrawImage(picture, enlarged, Smooth, paint);
        surface.Canvas.DrawColor(Theme.Free.Mix(Theme.Love, .4f).Opacity(.14f), SKBlendMode.SrcOver);
        return surface.Snapshot();
    }

    private sealed class Thumbnail() : Layers("Thumbnail")
    {
        private readonly SKPaint paint = new() { IsAntialias = true };

        public SKImage? Picture { get; set; }

        public bool HasLine { get; set; }

        protected override void Draw(Painter painter)
        {
            if (Picture == null)
                return;
            var box = new SKRect(Area.Left, -Area.Top, Area.Right, -Area.Bottom);
            paint.Color = Theme.Hint.WithAlpha((byte)(255 * painter.Opacity));
            if (HasLine)
                painter.Canvas.DrawRoundRect(SKRect.Inflate(box, 4, 4), 6, 6, paint);
            painter.Canvas.DrawImage(Picture, box, Smooth, paint);
        }
    }
}
