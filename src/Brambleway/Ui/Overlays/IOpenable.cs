namespace Vesk.UI;

/// <summary>Handles the back key itself: a window may refuse to close while a tutorial needs it.</summary>
public interface IOpenable
{
    void Open();

    void Close();
}
