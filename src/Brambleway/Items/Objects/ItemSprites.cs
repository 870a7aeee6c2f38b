using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// An item's sprites: its shadow on the ground, and the rest in a group. It shows one of two orientations, and
/// optionally a variant while it is occupied.
/// </summary>
public sealed class ItemSprites(
    ItemLook look,
    IReadOnlyDictionary<string, ItemLook>? variants,
    SceneObject group,
    Picture shadow,
    CoverPicture body,
    Picture? front,
    PictureLoop? loop) : Component
{
    /// <summary>The variant shown while any animal sits there.</summary>
    public const string Visited = "On";

    private const float LiftSeconds = .12f;

    private IsoSpriteSorting? sorting;
    private Tween? lifting;

    /// <summary>Called when it shows another side, variant or look.</summary>
    public Action? OnChange { get; set; }

    /// <summary>All but the shadow.</summary>
    public SceneObject Group => group;

    public CoverPicture Body => body;

    public SceneObject Shadow => shadow.Object;

    public bool IsFlipped { get; set => Set(ref field, value); }

    /// <summary>The name of the variant shown; an unknown name shows the empty look.</summary>
    public string Variant { get; set => Set(ref field, value); } = "";

    /// <summary>Whether it is occupied, so that the front must be drawn over the animal.</summary>
    public bool IsTaken { get; set => Set(ref field, value); }

    public bool IsInWinter { get; set => Set(ref field, value); }

    /// <summary>How high it floats over its shadow.</summary>
    public float Lift { get; private set; }

    public ItemLook Look
    {
        get
        {
            var shown = variants?.GetValueOrDefault(Variant) ?? look;
            return IsFlipped ? shown.OtherSide : shown;
        }
    }

    /// <summary>Shows a variant, if there is one. Until it is painted, this returns false, and the last one stays.</summary>
    public bool TryShow(string variant)
    {
        if (variant == Variant || variants?.GetValueOrDefault(variant) is not { } next)
        {
            Variant = variants?.ContainsKey(variant) == true ? variant : "";
            return true;
        }
        next = IsFlipped ? next.OtherSide : next;
        var isReady = next.Body.IsPainted && (IsInWinter ? next.ShadowInSnow.IsPainted && next.Snow.IsPainted : next.Shadow.IsPainted);
        if (isReady)
            Variant = variant;
        else
            next.Request(IsInWinter);
        return isReady;
    }

    /// <summary>Has the new look painted at once, also while a window covers the thing.</summary>
    public void Change(ItemLook next)
    {
        look = next;
        look.Request(IsInWinter);
        Refresh();
    }

    /// <summary>Requests the other side's sprites ahead of a flip.</summary>
    public void PrepareFlip() => Look.OtherSide.Request(IsInWinter);

    /// <summary>
    /// Lifts it off the ground and in front of all others while the player holds it. What keeps to the ground also keeps its place between the
    /// others. Its shadow lies over the marked cells.
    /// </summary>
    public void Raise(float height)
    {
        sorting?.IsHeld = height > 0;
        shadow.Order = ItemTemplates.HeldShadowOrder;
        LiftTo(height);
    }

    public void Lower()
    {
        sorting?.IsHeld = false;
        shadow.Order = ItemTemplates.ShadowOrder;
        LiftTo(0);
    }

    protected override void Disabled()
    {
        lifting?.Stop();
        shadow.Order = ItemTemplates.ShadowOrder;
        SetLift(0);
    }

    protected override void Created()
    {
        sorting = Object.Get<IsoSpriteSorting>();
        Refresh();
    }

    /// <summary>Stops no other tween: the group may be growing or rocking.</summary>
    private void LiftTo(float height)
    {
        lifting?.Stop();
        if (IsEnabled && Lift != height)
            lifting = group.Animate(nameof(Lift), LiftSeconds, () => Lift, height, SetLift).InRealTime();
    }

    private void SetLift(float height)
    {
        Lift = height;
        group.Position = Look.Middle + new Vector2(0, height);
    }

    private void Set<T>(ref T state, T value)
    {
        if (EqualityComparer<T>.Default.Equals(state, value))
            return;
        state = value;
        Refresh();
    }

    private void Refresh()
    {
        if (sorting == null)
            return;
        var shown = Look;
        SetLift(Lift);
        shadow.Change(IsInWinter ? shown.ShadowInSnow : shown.Shadow);
        shadow.Object.Position = shown.Middle + shown.Corner;
        body.Change(shown.Body);
        body.Afar = IsInWinter ? shown.AfarInSnow : shown.Afar;
        body.Outline = shown.Outline;
        body.IsReplacedBySnow = IsInWinter && shown.IsRedrawnInWinter;
        body.Object.Position = shown.Corner;
        if (front != null)
        {
            front.Change(!IsTaken ? null : IsInWinter ? shown.FrontInSnow : shown.Front);
            front.Object.Position = shown.Corner;
        }
        if (loop != null)
        {
            loop.Frames = IsInWinter && shown.IsStillInWinter ? [] : shown.Frames;
            loop.Object.Position = shown.Corner;
        }
        (sorting.SorterPositionOffset, sorting.SorterPositionOffset2) =
            (shown.Middle + shown.Line.Left, shown.Middle + shown.Line.Right);
        if (sorting.IsEnabled)
            sorting.UpdateCombinedBounds();
        OnChange?.Invoke();
    }
}
