using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Engage;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The frame of a photo: panels at the edges of the window, which leave the part free that is taken.</summary>
public sealed class PhotoFrame
{
    /// <summary>The width of a side panel in landscape, where the photo takes the whole view between them.</summary>
    private const float SideWidth = 410;

    /// <summary>The room for the buttons between the photo and the edges of an upright window.</summary>
    private const float LeastFree = 870;

    /// <summary>What to do here, in an upright window and in a landscape one.</summary>
    private readonly Element[] titles =
    [
        new Ribbon(Language.Id.CaptureScreen.Text(), Theme.Love) { Pin = new(.5f, 0, 0, 84), MostWidth = 860 },
        PhotoArt.Note(),
    ];

    private readonly PhotoPanel top;
    private readonly PhotoPanel left;

    private readonly PhotoPanel bottom = new(
        "BottomPanel",
        Pin.Bottom,
        PhotoArt.Onlooker(BreedScriptableDictionary.Key.Corgi, Facing.Right, x: -432),
        PhotoArt.Onlooker(BreedScriptableDictionary.Key.Cheese, Facing.Left, x: 432));

    private readonly PhotoPanel right = new(
        "RightPanel",
        Pin.Right,
        PhotoArt.Onlooker(BreedScriptableDictionary.Key.Cheese, Facing.Left, x: PhotoArt.FrameWidth / 2));

    private readonly Drawing frame = PhotoArt.Frame();

    public PhotoFrame()
    {
        top = new("TopPanel", Pin.Top, PhotoArt.Bunting(), titles[0]);
        left = new(
            "LeftPanel",
            Pin.Left,
            PhotoArt.Snapshots(),
            titles[1],
            PhotoArt.Onlooker(BreedScriptableDictionary.Key.Corgi, Facing.Right, x: -PhotoArt.FrameWidth / 2));
    }

    public IReadOnlyList<Element> Panels => [top, bottom, left, right, frame];

    public Layers Viewfinder { get; } = PhotoArt.Viewfinder();

    /// <summary>How much the panels cover at each edge of the window; 0 for a photo of the whole window.</summary>
    public Insets Border
    {
        get => Viewfinder.Inset;
        private set => Viewfinder.Inset = value;
    }

    /// <summary>The part of the window that is taken, in pixels.</summary>
    public SKRectI Crop { get; private set; }

    public void Fit(ScreenCapture.ModeSpec mode, View view)
    {
        var window = view.Filled;
        var pixels = view.Size.X / PlayScene.ScreenWidth;
        var covered = CoveredBy(mode, view, pixels);
        Crop = SKRectI.Create(
            (int)(window.Left + covered.Left),
            (int)(window.Top + covered.Top),
            (int)(window.Width - covered.Size.X),
            (int)(window.Height - covered.Size.Y));
        Border = new(covered.Left / pixels, covered.Bottom / pixels, covered.Right / pixels, covered.Top / pixels);
        var size = new Vector2(window.Width, window.Height) / pixels;
        top.Fit(size, Border.Top, isDecorated: !view.IsLandscape);
        bottom.Fit(size, Border.Bottom, isDecorated: !view.IsLandscape);
        left.Fit(size, Border.Left, isDecorated: view.IsLandscape);
        right.Fit(size, Border.Right, isDecorated: view.IsLandscape);
        frame.Active = covered != default;
        frame.Inset = new(
            Border.Left - PhotoArt.FrameWidth,
            Border.Bottom - PhotoArt.FrameWidth,
            Border.Right - PhotoArt.FrameWidth,
            Border.Top - PhotoArt.FrameWidth);
    }

    /// <summary>The title is gone once a photo is taken.</summary>
    public void ShowTitle(bool isShown)
    {
        foreach (var title in titles)
            title.FadeTo(isShown ? 1 : 0, isShown ? 0 : .2f).InRealTime();
    }

    /// <summary>Where the panels begin to slide in.</summary>
    public void PlaceOutside(float distance)
    {
        top.AnchoredPosition = new(0, distance);
        bottom.AnchoredPosition = new(0, -distance);
        left.AnchoredPosition = new(-distance, 0);
        right.AnchoredPosition = new(distance, 0);
        frame.Scale = ScaleAt(distance);
    }

    /// <summary>Slides the panels towards the edges of the window; 0 is their place.</summary>
    public void Slide(float outwards, float seconds)
    {
        top.AnchoredYTo(outwards, seconds).InRealTime();
        bottom.AnchoredYTo(-outwards, seconds).InRealTime();
        left.AnchoredXTo(-outwards, seconds).InRealTime();
        right.AnchoredXTo(outwards, seconds).InRealTime();
        frame.ScaleTo(ScaleAt(outwards), seconds).InRealTime();
    }

    /// <summary>What the panels cover of the window, in pixels. The photo is as large a square as leaves room for the buttons.</summary>
    private static Insets CoveredBy(ScreenCapture.ModeSpec mode, View view, float pixels)
    {
        if (mode.Ratio == 0)
            return default;
        var (width, height) = (view.Filled.Width, view.Filled.Height);
        var free = view.IsLandscape ? new Vector2(2 * SideWidth, 2 * PhotoArt.FrameWidth) : new(0, LeastFree);
        var photoHeight = MathF.Ceiling(MathF.Min((width - free.X * pixels) * mode.Ratio, height - free.Y * pixels));
        var beside = width - MathF.Round(photoHeight / mode.Ratio);
        var (left, bottom) = (MathF.Floor(beside / 2), MathF.Round((height - photoHeight) * (view.IsLandscape ? .5f : mode.VerticalFocus)));
        return new(left, bottom, beside - left, height - photoHeight - bottom);
    }

    /// <summary>The frame grows as far as the panels slide outwards.</summary>
    private Vector2 ScaleAt(float outwards) => Vector2.One + new Vector2(2 * outwards) / frame.Size;
}
