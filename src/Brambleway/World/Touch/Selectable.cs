using System.Numerics;
using Engine;
using SkiaSharp;
using Vesk.Animation;
using Vesk.Event;
using Vesk.Touch;

namespace Brambleway;

/// <summary>
/// A thing of the world that stays selected after a tap. Somewhere below it lies its touch part: an object with a
/// <see cref="TouchSelectable"/>, a hit area and the main picture.
/// </summary>
public abstract partial class Selectable : Component
{
    /// <summary>In the editor, a selected item is in front of all others.</summary>
    public const float TouchFrontZ = -8;

    private const float ShowUpSeconds = .27f;

    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly DeselectSubject deselectSubject = null!;
    private TouchSelectable? touchSelectable;
    private Picture[]? spriteRenderers;
    private IDisposable? seenChanges;

    /// <summary>A locked thing cannot be touched.</summary>
    public bool IsLock
    {
        get;
        set
        {
            field = value;
            UpdateTouchCollider();
        }
    }

    /// <summary>Whether a camera sees the main picture.</summary>
    public bool IsVisible
    {
        get;
        set
        {
            field = value;
            UpdateTouchCollider();
        }
    }

    /// <summary>No sound when it is selected.</summary>
    public bool IsMute { get; set; }

    /// <summary>Its scale when nothing animates it.</summary>
    public Vector2 RestScale { get; set; } = Vector2.One;

    public Picture TouchSelectableSpriteRenderer => TouchSelectable.Object.Get<Picture>();

    /// <summary>Null while it is not selected.</summary>
    protected Outline? Outline { get; private set; }

    protected SubScene SubScene => subScene;

    protected SoundPlayer SoundPlayer => soundPlayer;

    /// <summary>The depth of the main picture while it is not in front of all others.</summary>
    protected float ZDepth { get; set; }

    /// <summary>Whether a white edge shows that it is selected.</summary>
    protected virtual bool HasOutline => true;

    protected string SelectSoundEffect { get; set; } = SoundId.ButtonClick;

    protected TouchSelectable TouchSelectable =>
        touchSelectable ??= Object.GetBelow<TouchSelectable>(alsoInactive: true).First();

    protected Picture[] SpriteRenderers => spriteRenderers ??= FindSpriteRenderers();

    public bool IsSelected() => TouchSelectable.IsSelected;

    /// <summary>Selects it as a tap would.</summary>
    public void ForceSelect() => TouchSelectable.Select();

    public void Deselect() => TouchSelectable.Deselect();

    /// <summary>Restores a selection that a change of look has ended.</summary>
    public void SelectSilently()
    {
        var wasMute = IsMute;
        IsMute = true;
        ForceSelect();
        IsMute = wasMute;
    }

    public Vector2 GetSpriteCenter() => TouchSelectableSpriteRenderer.WorldExtent.Middle;

    public virtual HitArea GetTouchCollider() => TouchSelectable.Object.Get<HitArea>();

    public virtual void UpdateTouchCollider() => GetTouchCollider().On = !IsLock && IsVisible;

    /// <summary>Scales up from zero after a delay in seconds.</summary>
    public virtual void PlayShowUpAnim(float delay = 0) => PlayShowUpAnim(Object, delay);

    protected override void Created()
    {
        // Found now: pets and marks that join the object later are not tinted with it.
        spriteRenderers ??= FindSpriteRenderers();
        ListenTo(TouchSelectable);
    }

    protected override void Destroyed() => seenChanges?.Dispose();

    /// <summary>For a thing with several touch parts, of which one is active at a time.</summary>
    protected void UseTouchPart(TouchSelectable part)
    {
        TouchSelectable.OnSelect -= OnSelect;
        TouchSelectable.OnDeselect -= OnDeselect;
        touchSelectable = part;
        part.Object.Depth = ZDepth;
        ListenTo(part);
        IsVisible = TouchSelectableSpriteRenderer.IsSeen;
    }

    protected virtual void OnSelect(Finger? finger)
    {
        MoveToTouchFront();
        ShowOutline();
        PlaySelectAnim(.1f);
        OnSelectThis();
        if (!IsMute)
            soundPlayer.PlayOneShotEffect(SelectSoundEffect, ignorePlaying: false);
        selectSubject.Select(Object, finger);
    }

    protected virtual void MoveToTouchFront()
    {
        if (subScene.Current == SubScene.Scene.BaseEditor)
            TouchSelectable.Object.Depth = TouchFrontZ;
    }

    protected virtual void MoveToTouchBehind() => TouchSelectable.Object.Depth = ZDepth;

    /// <summary>Without a duration the colour changes at once.</summary>
    protected virtual void PlaySelectAnim(float duration) => Punch(selectedColor, duration);

    protected virtual void OnSelectThis() { }

    protected virtual void OnDeselect()
    {
        MoveToTouchBehind();
        HideOutline();
        PlayDeselectAnim(.1f);
        OnDeselectThis();
        deselectSubject.Deselect(Object);
    }

    protected virtual void PlayDeselectAnim(float duration) => Punch(NormalColor, duration);

    protected virtual void OnDeselectThis() { }

    protected static void PlayShowUpAnim(SceneObject shown, float delay)
    {
        shown.StopTweens();
        shown.Scale = Vector2.Zero;
        shown.ScaleTo(1, ShowUpSeconds).By(PopTweens.Curve).After(delay).InRealTime();
    }

    private void ShowOutline()
    {
        HideOutline();
        if (!HasOutline)
            return;
        Outline = Outline.Around(TouchSelectableSpriteRenderer);
    }

    private void HideOutline()
    {
        Outline?.Object.Destroy();
        Outline = null;
    }

    private Picture[] FindSpriteRenderers() => [.. Object.GetBelow<Picture>(alsoInactive: true)];

    private void ListenTo(TouchSelectable part)
    {
        part.OnSelect += OnSelect;
        part.OnDeselect += OnDeselect;
        seenChanges?.Dispose();
        seenChanges = TouchSelectableSpriteRenderer.SeenChanged.Subscribe(OnChangeVisible);
        UpdateTouchCollider();
    }

    private void OnChangeVisible(bool visible) => IsVisible = visible;

    private void Punch(SKColor color, float duration)
    {
        Object.StopTweens();
        Object.Scale = RestScale;
        animPreset.PunchScale(Object);
        TintTo(color, duration);
    }
}
