using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <content>A thing is tinted while it is selected, and pale while the player arranges others.</content>
public abstract partial class Selectable
{
    /// <summary>Takes some contrast out of faded things, so that they stay behind what is being arranged.</summary>
    private static readonly Look Faded = Look.SilhouetteOf(Tone.Cream.WithAlpha(100));

    [Inject("selected")] private readonly SKColor selectedColor = default;
    [Inject("focus_out")] private readonly SKColor focusOutColor = default;

    protected SKColor SelectedColor => selectedColor;

    protected SKColor NormalColor { get; set; } = SKColors.White;

    /// <summary>The alpha of each sprite while the thing is faded out.</summary>
    protected virtual byte FadedAlpha => focusOutColor.Alpha;

    public void ResetColor()
    {
        SetLook(default);
        TintTo(SKColors.White, 0);
    }

    public virtual void FadeIn(float duration)
    {
        SetLook(default);
        Fade(NormalColor.Alpha, duration);
    }

    public virtual void FadeOut(float duration)
    {
        SetLook(Faded);
        Fade(FadedAlpha, duration);
    }

    /// <summary>Without a duration the colour changes at once.</summary>
    protected void TintTo(SKColor color, float duration)
    {
        foreach (var sprite in SpriteRenderers)
            Tint(sprite, color, duration);
    }

    private void SetLook(Look look)
    {
        foreach (var sprite in SpriteRenderers)
            sprite.Look = look;
    }

    /// <summary>A just-deselected item may still be tweening back to its own colour.</summary>
    private void Fade(byte alpha, float duration)
    {
        foreach (var sprite in SpriteRenderers)
            Tint(sprite, (IsSelected() ? sprite.Tint : NormalColor).WithAlpha(alpha), duration);
    }

    private static void Tint(Picture sprite, SKColor color, float duration)
    {
        sprite.StopTweens();
        if (duration == 0)
            sprite.Tint = color;
        else
            sprite.TintTo(color, duration).By(Easing.InOutSine);
    }
}
