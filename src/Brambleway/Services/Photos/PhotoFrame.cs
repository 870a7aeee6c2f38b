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

    private readonly Element top;
    private readonly Element left;

    private readonly Element bottom = PhotoArt.Panel(
        "BottomPanel",
        Pin.Bottom,
        turn: 0,
        PhotoArt.Onlooker(BreedScriptableDictionary.Key.Corgi, Facing.Right, x: -432),
        PhotoArt.Onlooker(BreedScriptableDictionary.Key.Cheese, Facing.Left, x: 432));

    private readonly Element right = PhotoArt.Panel(
        "RightPanel",
        Pin.Right,
        turn: -90,
        PhotoArt.Onlooker(BreedScriptableDictionary.Key.Cheese, Facing.Left, x: PhotoArt.FrameWidth / 2));

    private readonly Element topRail = PhotoArt.Rail("TopRail", Pin.Top, turn: 180);
    private readonly Element bottomRail = PhotoArt.Rail("BottomRail", Pin.Bottom, turn: 0);

    public PhotoFrame()
    {
        top = PhotoArt.Panel("TopPanel", Pin.Top, turn: 180, PhotoArt.Bunting(), titles[0]);
        left = PhotoArt.Panel(
            "LeftPanel",
            Pin.Left,
            turn: 90,
            PhotoArt.Snapshots(),
            titles[1],
            PhotoArt.Onlooker(BreedScriptableDictionary.Key.Corgi, Facing.Right, x: -PhotoArt.FrameWidth / 2));
    }

    public IReadOnlyList<Element> Panels => [top, bottom, left, right, topRail, bottomRail];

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
        var width = window.Width / pixels;
        var railWidth = width - 2 * (Border.Left - PhotoArt.FrameWidth);
        Fit(top, view.IsLandscape ? 0 : width, Border.Top);
        Fit(bottom, view.IsLandscape ? 0 : width, Border.Bottom);
        Fit(topRail, view.IsLandscape ? railWidth : 0, Border.Top);
        Fit(bottomRail, view.IsLandscape ? railWidth : 0, Border.Bottom);
        Fit(left, Border.Left, window.Height / pixels);
        Fit(right, Border.Right, window.Height / pixels);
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
        top.AnchoredPosition = topRail.AnchoredPosition = new(0, distance);
        bottom.AnchoredPosition = bottomRail.AnchoredPosition = new(0, -distance);
        left.AnchoredPosition = new(-distance, 0);
        right.AnchoredPosition = new(distance, 0);
    }

    /// <summary>Slides the panels towards the edges of the window; 0 is their place.</summary>
    public void Slide(float outwards, float seconds)
    {
        foreach (var (upper, lower) in new[] { (top, bottom), (topRail, bottomRail) })
        {
            upper.AnchoredYTo(outwards, seconds).InRealTime();
            lower.AnchoredYTo(-outwards, seconds).InRealTime();
        }
        left.AnchoredXTo(-outwards, seconds).InRealTime();
        right.AnchoredXTo(outwards, seconds).InRealTime();
    }

    private static void Fit(Element panel, float width, float height)
    {
        panel.Active = width > 0 && height > 0;
        panel.Width = width;
        panel.Height = height;
    }

    /// <summary>What the panels cover of the window, in pixels.</summary>
    private static Insets CoveredBy(ScreenCapture.ModeSpec mode, View view, float pixels)
    {
        if (mode.Ratio == 0)
            return default;
        var window = view.Filled;
        if (view.IsLandscape)
            return new(MathF.Round(SideWidth * pixels), MathF.Round(PhotoArt.FrameWidth * pixels));
        var free = MathF.Max(window.Height - MathF.Round(window.Width * mode.Ratio), MathF.Round(LeastFree * pixels));
        var bottom = MathF.Round(free * mode.VerticalFocus);
        return new(0, bottom, 0, free - bottom);
    }
}
