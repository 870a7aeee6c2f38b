namespace Vesk.Util;

/// <summary>An entry of a weighted random draw.</summary>
public interface IRandomable
{
    int GetProbability();
}
