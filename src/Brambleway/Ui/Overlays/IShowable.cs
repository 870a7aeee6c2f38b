namespace Vesk.UI;

/// <summary>Something that comes and goes; the back key hides what lies on top.</summary>
public interface IShowable
{
    bool IsShowing { get; }

    void Show();

    void Hide();
}
