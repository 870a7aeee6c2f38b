/*
 * Plays a pooled toast with one fixed phrase over a heart icon; the pool gets its toasts from the
 * builder, and KitchenToast.Play places, animates and returns them.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Effect;

namespace Brambleway;

/// <summary>Announces that the chance of bonus hearts has grown.</summary>
public sealed class BonusHeartProbUpToaster([Inject("BonusHeartProbUpToastSorting")] SceneObject toastSorting)
{
    private static readonly Praise Word = new("행운 업!", "More luck!", "ラッキーアップ！", "幸運提升！", "¡Más suerte!");

    private readonly Pool<KitchenToast> pool = new(toastSorting, () => KitchenToast.Build(Word, Theme.Pay, new Icon(Emotes.CatnipHeart, 110)));

    public Sequence Toast(Vector2 position, float rotation) => KitchenToast.Play(pool, position, rotation);
}
