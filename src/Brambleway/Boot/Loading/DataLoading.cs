using Engine;
using Vesk.Util;

namespace Brambleway;

/// <summary>Brings what the player owns into memory, and then has the sounds made.</summary>
public sealed class DataLoading : AsyncSceneTransfer.HaveToDo
{
    [Inject] private readonly GameDataLoader loader = null!;
    [Inject] private readonly ReservedCloudLoad reservedLoad = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    protected override void FirstFrame() => StartRoutine(Load());

    /// <summary>The first post comes before everything else.</summary>
    private IEnumerable<Wait> Load()
    {
        yield return Wait.NextFrame;
        yield return Wait.Until(() => !Stage.SpriteCache.IsBusy);
        foreach (var wait in reservedLoad.Run())
            yield return wait;
        try
        {
            loader.Load();
            soundPlayer.Prepare();
        }
        finally
        {
            ItIsDone();
        }
    }
}
