using Engine;

namespace Vesk.UI;

/// <summary>Chooses whether its object's canvas scales by width or by height; see <see cref="Canvas.Match"/>.</summary>
public sealed class CanvasScalerMatcher(params (float SmallerThanRatio, float Value)[] matches) : ScreenRatioSetter(matches)
{
    public void SetMatch() => SetByRatio();

    protected override void Set(float value) => Object.Get<Canvas>().Match = value;
}
