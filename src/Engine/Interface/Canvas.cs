using System.Numerics;
using R3;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws its element and its descendants in tree order. With a camera, it stretches the element over the camera's view at a given
/// width in design units; without one, it is drawn in the world.
/// </summary>
public sealed class Canvas(Camera? camera = null, float width = 0) : Renderer
{
    /// <summary>Invisible but not zero: fully transparent elements would not request their sprites.</summary>
    public const float Unseen = .001f;

    /// <summary>How far shadows and marks of a child of a list may reach beyond its rectangle.</summary>
    private const float Overhang = 60;

    private readonly Queue<Element> prewarmed = [];

    /// <summary>Reaches to the edges of the window; otherwise to those of the view.</summary>
    public bool FillsWindow { get; init; }

    /// <summary>Null for a canvas in the world.</summary>
    public Camera? Camera { get; } = camera;

    /// <summary>
    /// What stays the same in design units when the screen becomes narrower: the width with 0, the height with 1, a mean of
    /// both in between.
    /// </summary>
    public float Match
    {
        get;
        set
        {
            field = value;
            if (IsEnabled && Camera != null)
                Fit(Camera);
        }
    }

    /// <summary>Its width as a share of that on the widest screen.</summary>
    public float WidthShare => MathF.Pow(Stage.View.Aspect / InterfaceSize.WidestPhone, Match);

    public override Area Extent => ((Element)Object).Area.Grow(Camera == null ? Overhang : 0);

    /// <summary>Whether a hidden element waits for its sprites to be requested.</summary>
    public bool HasMoreToPrewarm => prewarmed.Count > 0;

    /// <summary>The canvas that contains an object, if any.</summary>
    public static Canvas? Over(SceneObject place) =>
        place.GetAbove<Canvas>() is { Camera: not null } canvas ? canvas : null;

    /// <summary>
    /// Draws an object with all below it as a shape of one colour, where the given camera shows it. What its parents clip is left out.
    /// </summary>
    public void DrawShape(SceneObject drawn, Camera seenBy, SKColor color, Painter painter)
    {
        var space = painter.Space;
        var view = painter.View;
        var silhouette = painter.Silhouette;
        painter.View = seenBy.ToWindow;
        painter.Silhouette = color;
        DrawWithin(drawn.Parent, drawn, painter);
        painter.Space = space;
        painter.View = view;
        painter.Silhouette = silhouette;
    }

    /// <summary>
    /// Has the sprites of a hidden element requested, so that it is complete when it opens; of several elements, one in each drawn frame.
    /// </summary>
    public void Prewarm(Element hidden)
    {
        if (!prewarmed.Contains(hidden))
            prewarmed.Enqueue(hidden);
    }

    protected internal override void Draw(Painter painter)
    {
        painter.IsFlat = true;
        var isLimited = FillsWindow && Stage.View.HasSurround;
        if (isLimited)
            painter.BeginSight();
        Draw(Object, painter);
        if (isLimited)
            painter.EndSight();
        if (prewarmed.TryDequeue(out var hidden))
            DrawHidden(hidden, painter);
        painter.IsFlat = false;
    }

    protected override void Created()
    {
        if (Camera == null)
            return;
        Fit(Camera);
        Own(Stage.View.Resized.Subscribe(_ => Fit(Camera)));
    }

    private protected override void BecameEnabled()
    {
        base.BecameEnabled();
        if (Camera != null)
            Stage.Input.Add(this);
    }

    private protected override void BecameDisabled()
    {
        base.BecameDisabled();
        Stage.Input.Remove(this);
    }

    private void DrawHidden(Element hidden, Painter painter)
    {
        painter.Opacity *= Unseen;
        Stage.SpriteCache.IsPrewarming = true;
        try
        {
            Draw(hidden, painter);
        }
        finally
        {
            Stage.SpriteCache.IsPrewarming = false;
        }
    }

    private void Fit(Camera camera)
    {
        var element = (Element)Object;
        var across = width * WidthShare;
        element.Scale = new Vector2(2 * camera.Size * Stage.View.Aspect / across);
        element.SizeDelta = new Vector2(across, across / Stage.View.Aspect) * (FillsWindow ? Stage.View.WindowShare : Vector2.One);
        element.WorldPosition = camera.Object.WorldPosition;
        Stage.SpriteCache.InterfaceScale = Stage.View.Size.X / across;
    }

    private void Draw(SceneObject drawn, Painter painter)
    {
        if (drawn is not Element element)
        {
            DrawContent(drawn, painter);
            return;
        }
        var opacity = painter.Opacity;
        var silhouette = painter.Silhouette;
        if (!Stage.SpriteCache.IsPrewarming)
            painter.Opacity *= element.Opacity;
        if (element.Silhouette.Alpha > 0)
            painter.Silhouette = element.Silhouette;
        if (painter.Opacity > 0)
            DrawClipped(element, painter);
        painter.Opacity = opacity;
        painter.Silhouette = silhouette;
    }

    private void DrawClipped(Element element, Painter painter)
    {
        var space = painter.Space = element.ToWorld * painter.View;
        var before = element.Clips ? painter.BeginClip(element.Area) : default;
        DrawContent(element, painter);
        painter.Space = space;
        element.DrawOver(painter);
        if (element.Clips)
            painter.EndClip(before);
    }

    private void DrawWithin(SceneObject? parent, SceneObject drawn, Painter painter)
    {
        if (parent == null)
        {
            Draw(drawn, painter);
        }
        else if (parent is Element { Clips: true } clip)
        {
            painter.Space = clip.ToWorld * painter.View;
            var before = painter.BeginClip(clip.Area);
            DrawWithin(parent.Parent, drawn, painter);
            painter.EndClip(before);
        }
        else
        {
            DrawWithin(parent.Parent, drawn, painter);
        }
    }

    private void DrawContent(SceneObject drawn, Painter painter)
    {
        if (drawn is Element { CoversSurround: true } cover)
            painter.DrawBeyondSight(cover);
        else
            (drawn as Element)?.Draw(painter);
        for (var i = 0; i < drawn.Components.Count; i++)
        {
            if (drawn.Components[i] is not Renderer { IsEnabled: true } renderer || renderer is Canvas)
                continue;
            painter.Space = drawn.ToWorld * painter.View;
            renderer.Draw(painter);
        }
        for (var i = 0; i < drawn.Children.Count; i++)
        {
            var child = drawn.Children[i];
            if (child.Active && (drawn is not Engine.Group || IsInSight(child, painter)))
                Draw(child, painter);
        }
    }

    private static bool IsInSight(SceneObject child, Painter painter)
    {
        painter.Space = child.ToWorld * painter.View;
        return child is not Element element || painter.Sees(element.Area.Grow(Overhang));
    }
}
