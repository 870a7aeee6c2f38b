using Vesk.Util;

namespace Brambleway;

/// <summary>Waits until the pictures of the play scene are painted.</summary>
public sealed class PicturePainting : AsyncSceneTransfer.HaveToDo
{
    private bool isRequested;
    private int most;

    public override float Progress
    {
        get
        {
            if (IsDone)
                return 1;
            return most == 0 ? 0 : 1 - (float)Stage.SpriteCache.Pending / most;
        }
    }

    /// <summary>To be called when all pictures are requested.</summary>
    public void Begin() => isRequested = true;

    protected override void Updated(float seconds)
    {
        if (!isRequested)
            return;
        most = Math.Max(most, Stage.SpriteCache.Pending);
        if (!Stage.SpriteCache.IsBusy)
            ItIsDone();
    }
}
