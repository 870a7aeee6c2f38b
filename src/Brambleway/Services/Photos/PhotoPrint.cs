using System.Numerics;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A card that shows the photo just taken, and where it was saved, for a few seconds.</summary>
public sealed class PhotoPrint : Card, IDisposable
{
    private const float ShownSeconds = 4;
    private const float ThumbnailHeight = 190;

    private readonly Thumbnail thumbnail = new() { Height = ThumbnailHeight, Rotation = 4 };
    private readonly Label folder = new("Folder", size: FontSize.Small) { Color = Theme.Hint, Align = 0, IsPlain = true };

    public PhotoPrint()
        : base(nameof(PhotoPrint))
    {
        (Pin, Width, Active, IsTouchable) = (new(.5f, 1, 0, -Gaps.L), 940, false, false);
        var saved = new Label("Saved", Language.Id.PhotoSaved.Text(), FontSize.Label) { Align = 0 };
        Add(new Row { Gap = Gaps.L, Pad = Gaps.S, Children = [thumbnail, new Column { Grow = 1, Tall = false, Gap = Gaps.S, Children = [saved, folder] }] });
    }

    /// <summary>Takes ownership of the picture.</summary>
    public void Show(SKImage picture, string savedIn)
    {
        Dispose();
        (thumbnail.Picture, thumbnail.Width) = (picture, ThumbnailHeight * picture.Width / picture.Height);
        folder.Text = savedIn;
        this.StopTweens();
        (Active, Opacity, Scale) = (true, 1, new Vector2(.6f));
        this.ScaleTo(1, .25f).By(PopTweens.Curve).InRealTime();
        this.FadeTo(0, .3f).After(ShownSeconds).InRealTime().OnEnd(() => Active = false);
    }

    public void Dispose()
    {
        thumbnail.Picture?.Dispose();
        thumbnail.Picture = null;
    }

    private sealed class Thumbnail() : Layers("Thumbnail")
    {
        private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

        private readonly SKPaint paint = new() { IsAntialias = true };

        public SKImage? Picture { get; set; }

        protected override void Draw(Painter painter)
        {
            if (Picture == null)
                return;
            var box = new SKRect(Area.Left, -Area.Top, Area.Right, -Area.Bottom);
            paint.Color = Theme.Hint.WithAlpha((byte)(255 * painter.Opacity));
            painter.Canvas.DrawRoundRect(SKRect.Inflate(box, 4, 4), 6, 6, paint);
            painter.Canvas.DrawImage(Picture, box, Smooth, paint);
        }
    }
}
