namespace Vesk.Time;

/// <summary>A duration in the form that the data tables use.</summary>
public readonly record struct Time(int Hour = 0, int Min = 0, int Sec = 0)
{
}
