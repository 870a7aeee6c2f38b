/*
 * Keeps one pool for each verdict and plays both through KitchenToast.Play. The good toast uses
 * the shared animation as it is, while the bad one adds tweens that tilt the sign and part its
 * halves.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Effect;

namespace Brambleway;

/// <summary>Shows a rating as a toast: a whole or a broken heart.</summary>
public sealed class EvaluationToaster([Inject("EvaluationToastSorting")] SceneObject toastSorting, Random random)
{
    private const float MostTilt = 25;

    private readonly Pool<KitchenToast> good = new(toastSorting, () => KitchenToast.Build(Praise.Good, Theme.Love, new Icon(Emotes.Heart, 110)));
    private readonly Pool<KitchenToast> no = new(toastSorting, () => KitchenToast.Build(Praise.Oops, Theme.Go, PraiseScene.BrokenHeart(110)));

    public Sequence ToastGood(Vector2 position, float rotation) => KitchenToast.Play(good, position, rotation);

    public Sequence ToastNo(Vector2 position, float rotation) => KitchenToast.Play(no, position, rotation, (toast, tweens) =>
    {
        toast.Sign.Rotation = 0;
        tweens.Insert(0, toast.Sign.RotateTo(random.Within(new(-MostTilt, MostTilt)), .4f));
        // Pairs the sign's first two children with -16 and 16. Each is centred first, as a reused
        // toast still has them apart, and then slides out between .2 and .6 seconds.
        foreach (var (half, x) in toast.Sign.Children.Cast<Element>().Zip([-16f, 16]))
        {
            half.AnchoredPosition = default;
            tweens.Insert(.2f, half.AnchoredXTo(x, .4f));
        }
    });
}
