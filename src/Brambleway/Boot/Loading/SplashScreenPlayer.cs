/*
 * Hides the picture in the first frame, and ends the step when its fade in real time is over.
 */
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
        image.FadeTo(1, FadeSeconds).InRealTime().OnEnd(ItIsDone);
    }
}
