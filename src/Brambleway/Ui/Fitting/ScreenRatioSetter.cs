using Engine;

namespace Vesk.UI;

/// <summary>
/// Sets something by the shape of the screen: the value of the first row whose ratio of height to width is not smaller than
/// that of the screen. Without such a row it stays as it is.
/// </summary>
public abstract class ScreenRatioSetter(params (float SmallerThanRatio, float Value)[] rows) : Component
{
    protected abstract void Set(float value);

    protected void SetByRatio()
    {
        if (Find() is { } value)
            Set(value);
    }

    protected float? Find()
    {
        var ratio = 1 / Stage.View.Aspect;
        foreach (var (smallerThanRatio, value) in rows)
        {
            if (ratio <= smallerThanRatio)
                return value;
        }
        return null;
    }

    protected override void Created()
    {
        SetByRatio();
        Own(Stage.View.Resized.Subscribe(_ => SetByRatio()));
    }
}
