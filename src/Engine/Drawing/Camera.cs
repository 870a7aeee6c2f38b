using System.Numerics;
using R3;

namespace Engine;

/// <summary>Shows a part of the world in the window; the one with the higher order draws over the others.</summary>
public sealed class Camera(Layer layers) : Component
{
    /// <summary>From this multiple of the closest size on, the view counts as far and small things are skipped.</summary>
    private const float FarShare = 2.4f;

    /// <summary>How far half-size pictures are enlarged before full ones are painted, which take four times the memory.</summary>
    private const float MostEnlargement = 1.31f;

    private float lastSize;
    private int lastHalvings;

    public Layer Layers { get; } = layers;

    public int Order { get; init; }

    /// <summary>Half the height that it shows.</summary>
    public float Size { get; set; } = 5;

    /// <summary>The size when fully zoomed in, which sets the resolution of world sprites. 0 means no effect on it.</summary>
    public float Closest { get; init; }

    /// <summary>How much a photo will enlarge what it shows. Its sprites are painted with the detail for that.</summary>
    public float Enlargement { get; set; } = 1;

    /// <summary>Shows a blurred snapshot taken when this was set, instead of redrawing the scene in every frame.</summary>
    public bool IsStill { get; set; }

    /// <summary>Shows its world in the whole window, not only in the view.</summary>
    public bool FillsWindow { get; init; }

    public float Aspect => FillsWindow ? Stage.View.WindowShare.X * Stage.View.Aspect : Stage.View.Aspect;

    /// <summary>How often the sprites of the closest view can be halved before they look blurry: never, once or twice.</summary>
    private int Halvings
    {
        get
        {
            if (Closest == 0)
                return 0;
            var reduction = Size * MostEnlargement / (Closest * Enlargement);
            if (reduction < 1 / HalfSize.Share)
                return 0;
            return reduction < 1 / HalfSize.QuarterShare ? 1 : 2;
        }
    }

    internal bool IsFar => Closest > 0 && Size > Closest * FarShare;

    /// <summary>The part of the world that it shows.</summary>
    public Area Sight => FillsWindow ? WindowSight : Area.Around(Object.WorldPosition, new Vector2(Size * Aspect, Size) * 2);

    /// <summary>What it shows in the whole window: where canvases reach beyond the view.</summary>
    public Area WindowSight => Area.Around(Object.WorldPosition, new Vector2(Size * Stage.View.Aspect, Size) * 2 * Stage.View.WindowShare);

    /// <summary>From the world to the pixels of the window.</summary>
    public Matrix3x2 ToWindow
    {
        get
        {
            var view = Stage.View;
            var scale = view.Size.Y / (2 * Size);
            var middle = view.Corner + view.Size / 2;
            var eye = Object.WorldPosition;
            return new(scale, 0, 0, -scale, middle.X - eye.X * scale, middle.Y + eye.Y * scale);
        }
    }

    public Vector2 WorldToWindow(Vector2 point) => Vector2.Transform(point, ToWindow);

    public Vector2 WindowToWorld(Vector2 pixel)
    {
        Matrix3x2.Invert(ToWindow, out var back);
        return Vector2.Transform(pixel, back);
    }

    /// <summary>Converts a world point of the other camera to the point of this one at the same screen position.</summary>
    public Vector2 FromCamera(Camera other, Vector2 point) => WindowToWorld(other.WorldToWindow(point));

    public Area FromCamera(Camera other, in Area area)
    {
        var (low, high) = (FromCamera(other, new Vector2(area.Left, area.Bottom)), FromCamera(other, new Vector2(area.Right, area.Top)));
        return new(low.X, low.Y, high.X, high.Y);
    }

    /// <summary>
    /// <see cref="Halvings"/> for the frame that begins now; to be called once in each. While the player zooms in, half-size sprites stay:
    /// most of what is in sight at first needs no full-size ones in the end.
    /// </summary>
    internal int NextHalvings()
    {
        var halvings = Halvings;
        var isZooming = Size != lastSize;
        lastSize = Size;
        return lastHalvings = isZooming && lastHalvings == 1 ? Math.Max(halvings, 1) : halvings;
    }

    protected override void Created()
    {
        SetDetail(Stage);
        Own(Stage.View.Resized.Subscribe(_ => SetDetail(Stage)));
    }

    /// <summary>Sets the resolution at which world sprites are painted.</summary>
    internal void SetDetail(Stage stage)
    {
        if (Closest > 0)
            stage.SpriteCache.WorldPixels = stage.View.Size.Y / (2 * Closest);
    }

    private protected override void BecameEnabled() => Stage.RenderList.Add(this);

    private protected override void BecameDisabled() => Stage.RenderList.Remove(this);
}
