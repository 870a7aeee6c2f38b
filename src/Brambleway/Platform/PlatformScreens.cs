using System.Numerics;
using Engine;
using SkiaSharp;
using Vesk.Android;
using Vesk.UI;

namespace Brambleway;

/// <summary>The canvas of the stand-ins. Like a phone's own screens it lies over the game, the splash included.</summary>
public sealed class PlatformScreens(OverlayList overlays)
{
    /// <summary>Out of sight of all other cameras.</summary>
    private static readonly Vector2 Place = new(0, 3000);

    private readonly Layers canvas = new("PlatformCanvas");
    private readonly List<Screen> open = [];
    private TopBanners? banners;

    /// <summary>Set while a play scene exists: the back key then closes the top screen.</summary>
    public AndroidUIStacker? Stacker { get; set; }

    /// <summary>While set, banners lie this far below the upper edge: the game needs the lower corners and the row of purses.</summary>
    public float? BannerTop { get; set; }

    /// <summary>Banners wait while the game shows something that they would cover.</summary>
    public bool HoldsBanners { get; set; }

    /// <summary>Banners also wait for a toast, which lies where they do in a narrow window.</summary>
    public bool IsToastShowing { get; set; }

    /// <summary>Whether a dialog of the game is in front.</summary>
    public bool IsDialogShowing => overlays.Top is Dialog;

    /// <summary>Where the game has a frame for a commercial, and at which scale. Without one it lies along the lower edge.</summary>
    public (Pin Place, float Scale)? BannerFrame { get; set; }

    /// <summary>What dims a banner behind a dialog of the game; transparent without one.</summary>
    public SKColor BannerVeil { get; set; }

    /// <summary>Dims the game behind a dialog.</summary>
    public SKColor Veil { get; set; } = Theme.Veil;

    /// <summary>Whether a modal screen covers the game.</summary>
    public bool IsAnyOpen => open.Count > 0;

    public SceneObject Build()
    {
        var camera = new Camera(Layer.Interface) { Order = 2000 };
        canvas.Add(new Canvas(camera, PlayScene.ScreenWidth) { FillsWindow = true });
        return new("Platform") { Layer = Layer.Interface, Position = Place, Components = [camera], Children = [canvas] };
    }

    /// <summary>Shows something that leaves the game usable, such as a banner. The caller destroys it.</summary>
    public void Add(Element element) => canvas.Add(element);

    /// <summary>Shows a banner for a moment, after those that are still waiting.</summary>
    public void Announce(TopBanners.Banner banner)
    {
        if (banners == null)
            Add(new Layers(nameof(TopBanners)) { Components = [banners = new(this)] });
        banners.Enqueue(banner);
    }

    /// <summary>Shows a modal screen. <paramref name="back"/> answers the back key and has to close the screen.</summary>
    public void Open(Element content, Action back)
    {
        var screen = new Screen(content, back);
        open.Add(screen);
        Stacker?.Push(screen);
        canvas.Add(content);
        overlays.IsCovered = IsAnyOpen;
    }

    /// <summary>
    /// Pops a dialog up before a dimmed game, and returns what to pass to <see cref="Close"/>. A click beside it closes it, unless it is
    /// a question.
    /// </summary>
    public Element OpenDialog(string name, DialogBody body, Action back, bool isQuestion = false)
    {
        var dimmer = new Dimmer { Veil = Veil, Clicked = isQuestion ? null : body.ClickBeside };
        var content = new Layers(name) { Children = [dimmer, body] };
        Open(content, back);
        dimmer.FadeIn();
        body.Open();
        return content;
    }

    public void Close(Element content)
    {
        if (open.Find(screen => screen.Content == content) is not { } closed)
            return;
        open.Remove(closed);
        Stacker?.Remove(closed);
        content.Destroy();
        overlays.IsCovered = IsAnyOpen;
    }

    private sealed record Screen(Element Content, Action Back) : IShowable
    {
        public bool IsShowing => Content.IsActive;

        public void Show() => Content.Active = true;

        public void Hide() => Back();
    }
}
