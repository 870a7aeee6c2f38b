namespace Vesk.UI;

/// <summary>Scales world sprites that the interface camera draws.</summary>
public sealed class GOUIScaler(params (float SmallerThanRatio, float Value)[] scaleConditions)
    : ScreenRatioSetter(scaleConditions)
{
    /// <summary>1 when no row fits.</summary>
    public float GetScale() => Find() ?? 1;

    protected override void Set(float value) => Object.Scale = new(value);
}
