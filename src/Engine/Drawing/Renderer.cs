using R3;
using SkiaSharp;

namespace Engine;

/// <summary>A component that draws, either for the cameras or as a part of a <see cref="Canvas"/>.</summary>
public abstract class Renderer : Sorted
{
    private Subject<bool>? seenChanged;

    /// <summary>Multiplies the colours; its alpha fades.</summary>
    public SKColor Tint { get; set; } = SKColors.White;

    public float Alpha
    {
        get => Tint.Alpha / 255f;
        set => Tint = Tint.WithAlpha((byte)Math.Clamp(MathF.Round(value * 255), 0, 255));
    }

    public MaskBehavior MaskBehavior { get; set; }

    /// <summary>Skipped when the camera is zoomed far out.</summary>
    public bool HidesAfar
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Touch();
        }
    }

    /// <summary>Whether a camera saw it in the last frame.</summary>
    public bool IsSeen { get; private set; }

    /// <summary>Published when it becomes visible to a camera, or invisible.</summary>
    public Observable<bool> SeenChanged => seenChanged ??= new();

    /// <summary>The bounds of the drawing in the object's space.</summary>
    public abstract Area Extent { get; }

    public Area WorldExtent => Extent.Transform(Object.ToWorld);

    internal int Slot { get; set; } = -1;

    /// <summary>Whether it is in the list of renderers whose sprite is not painted yet; prevents duplicates there.</summary>
    internal bool AwaitsSize { get; set; }

    /// <summary>It could not be drawn, and that was reported.</summary>
    internal bool HasFailed { get; set; }

    internal SortingGroup? Group { get; private set; }

    /// <summary>Whether the extent is final; until then it is measured repeatedly.</summary>
    internal virtual bool IsSized => true;

    /// <summary>The painter's space is that of the object.</summary>
    protected internal abstract void Draw(Painter painter);

    /// <summary>To be called when the extent changes without the object being moved.</summary>
    protected void Touch()
    {
        if (Slot >= 0)
            Stage.RenderList.Touch(this);
    }

    internal override void ObjectMoved() => Touch();

    internal void Place()
    {
        WorldDepth = Object.WorldDepth;
        Group = SortingGroup.Of(Object);
    }

    internal void See(bool seen)
    {
        IsSeen = seen;
        seenChanged?.OnNext(seen);
    }

    private protected override void BecameEnabled()
    {
        if (this is not Canvas && Object.GetAbove<Canvas>() != null)
            IsSeen = true;
        else
            Stage.RenderList.Add(this);
    }

    private protected override void BecameDisabled()
    {
        if (Slot >= 0)
            Stage.RenderList.Remove(this);
        if (IsSeen)
            See(false);
    }
}

/// <summary>How a renderer behaves where a <see cref="Mask"/> of its group lies over it.</summary>
public enum MaskBehavior
{
    None,
    VisibleInside,
    VisibleOutside,
}
