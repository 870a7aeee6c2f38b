using Engine;
using Vesk.Util;

namespace Brambleway;

/// <summary>Leaves the player the time to read a post.</summary>
public sealed class SplashScreenDelay(float delay) : AsyncSceneTransfer.HaveToDo
{
    protected override void FirstFrame() => StartRoutine(Pass());

    private IEnumerable<Wait> Pass()
    {
        yield return Wait.RealSeconds(delay);
        ItIsDone();
    }
}
