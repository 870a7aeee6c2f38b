/*
 * Gives ShopBundle what it needs to sell fences: the catalogue, the picture and the creation of
 * goods, which it calls once for each fence in a bundle.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// ShopBundle saves the remaining stock under instanceId, so limited fence rows need different ids.
/// </summary>
public sealed class ShopFence(string name, Fence.Id first, Payment payment, int instanceId = -1, int maxPurchasable = 0)
    : ShopBundle<Fence.Id>(nameof(Fence), name, instanceId, first, payment, maxPurchasable)
{
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;

    protected override BundleDictionary<Fence.Id> Catalog => fenceDic;

    protected override void Create(Fence.Id goods) => fence.Create(goods);

    protected override DrawPicture DrawingOf(Fence.Id goods) => PictureOf($"{goods}");

    /// <summary>Static, since the cache keeps the drawing.</summary>
    private static DrawPicture PictureOf(string name) => scale => Fences.RenderCorner(name, scale);
}
