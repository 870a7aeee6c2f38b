namespace Vesk.UI;

/// <summary>The back key closes it by its own rule: a window may refuse while a tutorial needs it.</summary>
public interface IOpenable
{
    void Open();

    void Close();
}
