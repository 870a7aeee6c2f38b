namespace Vesk.Third;

/// <summary>A flag that is shared by reference.</summary>
public sealed class BoolWrapper
{
    public bool Value { get; set; }
}
