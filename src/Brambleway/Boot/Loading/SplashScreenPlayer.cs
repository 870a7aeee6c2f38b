using Engine;
using Vesk.Util;

namespace Brambleway;

/// <summary>Fades in the picture of the splash.</summary>
public sealed class SplashScreenPlayer(Element image) : AsyncSceneTransfer.HaveToDo
{
    private const float FadeSeconds = 3;

    protected override void FirstFrame()
    {
        image.Opacity = 0;
        image.FadeTo(1, FadeSeconds).By(QuickAtFirst).InRealTime().OnEnd(ItIsDone);
    }

    /// <summary>Three quarters are there after half a second: the player would take a plain sky for a fault.</summary>
    private static float QuickAtFirst(float share) => 1 - MathF.Pow(1 - share, 8);
}
