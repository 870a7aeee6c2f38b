using Engine;
using Vesk.Util;

namespace Brambleway;

/// <summary>Loads what the player owns, and then starts rendering the sounds.</summary>
public sealed class DataLoading : AsyncSceneTransfer.HaveToDo
{
    [Inject] private readonly GameDataLoader loader = null!;
    [Inject] private readonly ReservedCloudLoad reservedLoad = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    protected override void FirstFrame() => StartRoutine(Load());

    /// <summary>Waits until the first picture of the splash is painted. The step ends whatever is thrown.</summary>
    private IEnumerable<Wait> Load()
    {
        yield return Wait.NextFrame;
        yield return Wait.Until(() => !Stage.SpriteCache.IsBusy);

        // A routine of its own: if it throws, the local game is still loaded.
        yield return StartRoutine(reservedLoad.Run());
        try
        {
            loader.Load();
            soundPlayer.Prepare();
        }
        catch (Exception exception)
        {
            Logger.Error("Load game data async fail", nameof(GameDataLoader));
            Logger.Error(exception.Message, nameof(GameDataLoader));
            throw;
        }
        finally
        {
            ItIsDone();
        }
    }
}
