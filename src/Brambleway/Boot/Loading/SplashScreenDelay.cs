using Engine;
using Vesk.Util;

namespace Brambleway;

/// <summary>Keeps the splash up long enough to read its post.</summary>
public sealed class SplashScreenDelay(float delay) : AsyncSceneTransfer.HaveToDo
{
    protected override void FirstFrame() => StartRoutine(Pass());

    private IEnumerable<Wait> Pass()
    {
        yield return Wait.RealSeconds(delay);
        ItIsDone();
    }
}
