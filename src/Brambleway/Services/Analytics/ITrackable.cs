namespace Vesk.Analysis;

/// <summary>The back end that tracks revenue.</summary>
public interface ITrackable
{
    void LogPurchaseEvent(string revenue);
}
