using Engine;

namespace Brambleway;

/// <summary>How banners and notices open from a line and close to it.</summary>
public static class Folding
{
    public static void Unfold(this Element element)
    {
        element.StopTweens();
        element.Scale = new(.7f, 0);
        element.ScaleXTo(1, .15f).By(Easing.InOutSine).InRealTime();
        element.ScaleYTo(1, .3f).By(Easing.InOutSine).InRealTime();
    }

    public static Tween Fold(this Element element, Action whenGone)
    {
        element.StopTweens();
        return element.ScaleYTo(0, .2f).By(Easing.InOutSine).InRealTime().OnEnd(whenGone);
    }
}
