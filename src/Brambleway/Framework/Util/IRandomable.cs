namespace Vesk.Util;

/// <summary>A record that is drawn by its weight.</summary>
public interface IRandomable
{
    int GetProbability();
}
