namespace Vesk.UI;

/// <summary>Something that can be shown and hidden; the back key closes the topmost.</summary>
public interface IShowable
{
    bool IsShowing { get; }

    void Show();

    void Hide();

    /// <summary>Answers the back key. A window may refuse while a tutorial needs it.</summary>
    void Close() => Hide();
}
