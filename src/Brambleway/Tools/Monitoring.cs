using Engine;
using Vesk.Test;

namespace Brambleway;

/// <summary>Writes into the label beside it what the player has.</summary>
public sealed class Monitoring : EditorOnly
{
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly CoinPersistence coinPersistence = null!;
    [Inject] private readonly RecycleCoinPersistence recycleCoinPersistence = null!;
    [Inject] private readonly CloverPersistence cloverPersistence = null!;
    [Inject] private readonly FlyerPersistence flyerPersistence = null!;

    protected override void OnAwakeEditorEnv() => StartRoutine(Watch());

    private IEnumerable<Wait> Watch()
    {
        while (true)
        {
            ((Label)Object).Text = $"""
                {furniture.GetOwnNum()} furniture, {fence.GetOwnNum()} fences, {tile.GetOwnNum()} tiles
                {coinPersistence.Value} coins, {recycleCoinPersistence.Value} recycle coins
                {cloverPersistence.Value} clovers, {flyerPersistence.Value} flyers
                """;
            yield return Wait.RealSeconds(1);
        }
    }
}
