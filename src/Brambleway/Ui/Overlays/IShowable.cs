namespace Vesk.UI;

/// <summary>Something that can be shown and hidden; the back key hides the topmost.</summary>
public interface IShowable
{
    bool IsShowing { get; }

    void Show();

    void Hide();
}
