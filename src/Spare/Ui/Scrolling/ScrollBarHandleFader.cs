using Engine;
using Vesk.Tween;

namespace Vesk.UI;

/// <summary>Shows the handle of a scroll bar only while its object is dragged.</summary>
public sealed class ScrollBarHandleFader(
    Element handleImage, TweenFloatParameter fadeInParam, TweenFloatParameter fadeOutParam) : Component
{
    protected override void Created()
    {
        handleImage.Opacity = fadeOutParam.To;
        var area = Object.Get<HitArea>();
        Own(area.DragBegan.Subscribe(_ => Fade(fadeInParam)));
        Own(area.DragEnded.Subscribe(_ => Fade(fadeOutParam)));
    }

    private void Fade(TweenFloatParameter way)
    {
        handleImage.StopTweens();
        handleImage.DOFade(way);
    }
}
