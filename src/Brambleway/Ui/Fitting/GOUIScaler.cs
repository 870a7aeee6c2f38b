using Engine;

namespace Vesk.UI;

/// <summary>
/// Scales what stands in the world before the interface camera by the shape of the screen: the first row whose ratio of
/// height to width is not smaller than that of the screen.
/// </summary>
public sealed class GOUIScaler(params (float SmallerThanRatio, float Value)[] scaleConditions) : Component
{
    /// <summary>1 when no row fits.</summary>
    public float GetScale() => Find() ?? 1;

    public void SetScale()
    {
        if (Find() is { } scale)
            Object.Scale = new(scale);
    }

    protected override void Created()
    {
        SetScale();
        Own(Stage.View.Resized.Subscribe(_ => SetScale()));
    }

    private float? Find()
    {
        var ratio = 1 / Stage.View.Aspect;
        foreach (var (smallerThanRatio, value) in scaleConditions)
        {
            if (ratio <= smallerThanRatio)
                return value;
        }
        return null;
    }
}
