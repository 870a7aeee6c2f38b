using Engine;

namespace Vesk.UI;

/// <summary>Decides by which side the canvas beside it fits the screen, see <see cref="Canvas.Match"/>.</summary>
public sealed class CanvasScalerMatcher(params (float SmallerThanRatio, float Value)[] matches) : ScreenRatioSetter(matches)
{
    public void SetMatch() => SetByRatio();

    protected override void Set(float value) => Object.Get<Canvas>().Match = value;
}
