/*
 * Builds toasts and plays them from a pool. Build nests the sign and the word in a container, so
 * Play can place the outer object in the world and animate the container and the sign separately.
 * Play resets what the last run changed, runs one sequence and returns the toast to its pool when
 * that ends.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Effect;

namespace Brambleway;

/// <summary>A pooled word under a sign that rises and fades.</summary>
public sealed class KitchenToast(Element container, Element sign) : Component
{
    public const float Seconds = 1;

    private Sequence? sequence;

    public Element Sign => sign;

    private Element Container => container;

    public static Element Build(Praise word, SKColor color, Element sign)
    {
        sign.Pin = Pin.Top;
        var text = new Label("Text", size: FontSize.Title)
        {
            Pin = Pin.Bottom,
            Wraps = false,
            Color = Theme.Paper,
            Rim = color.Line(),
            Components = [new PraiseWord(word)],
        };
        var container = new Element("Container") { Width = 600, Height = 190, Children = [sign, text] };
        return new(nameof(KitchenToast)) { Components = [new KitchenToast(container, sign)], Children = [container] };
    }

    /// <summary>Takes a toast from the pool and plays it at a place of the world; it goes back when it has faded.</summary>
    public static Sequence Play(Pool<KitchenToast> pool, Vector2 position, float rotation, Action<KitchenToast, Sequence>? addTweens = null)
    {
        var toast = pool.Spawn();
        var container = toast.Container;
        // A reused toast may still hold the sequence of its last run, and two sequences must not
        // drive the same elements.
        toast.sequence?.Stop();
        toast.Object.WorldPosition = position;
        toast.Object.Rotation = rotation;
        // The last run left the container raised by 120 and fully transparent, so the start values
        // are set again before the tweens are made.
        container.AnchoredPosition = default;
        container.Opacity = 1;
        container.Scale = new(.5f);
        toast.Sign.Scale = default;
        // The scale tweens run alongside the rise. The fade is inserted at .7 seconds and lasts
        // .3, so it ends together with the rise at 1 second.
        var tweens = toast.sequence = toast.Stage.Tweens.Sequence(toast)
            .Append(container.AnchoredYTo(120, Seconds))
            .Join(container.ScaleTo(1, .25f).By(PopTweens.Curve))
            .Join(toast.Sign.ScaleXTo(1, .35f).By(PopTweens.Curve))
            .Join(toast.Sign.ScaleYTo(1, .25f).By(PopTweens.Curve))
            .Insert(Seconds - .3f, container.FadeTo(0, .3f));
        // The caller's tweens go into the same sequence, so stopping that sequence stops them too.
        addTweens?.Invoke(toast, tweens);
        tweens.OnEnd(() => pool.Despawn(toast));
        return tweens;
    }
}
