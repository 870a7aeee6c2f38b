using Vesk.Util;

namespace Brambleway;

/// <summary>Waits until the pictures of the play scene are painted.</summary>
public sealed class PicturePainting : AsyncSceneTransfer.HaveToDo
{
    private bool isRequested;

    /// <summary>To be called when all pictures are requested.</summary>
    public void Begin() => isRequested = true;

    protected override void Updated(float seconds)
    {
        if (isRequested && !Stage.SpriteCache.IsBusy)
            ItIsDone();
    }
}
