using Vesk.UI;

namespace Brambleway;

/// <summary>One of the pages of the editor's panel, which decides when it has to be brought up to date.</summary>
public abstract class EditorTab : UpdatableUIView
{
    protected EditorTab() => (UpdateOnStart, UpdateOnEnable) = (false, false);

    /// <summary>From the beginning.</summary>
    public virtual void Show()
    {
        Object.Active = true;
        UpdateView();
    }

    public void Hide() => Object.Active = false;

    /// <summary>Whether things of that kind wait here.</summary>
    public abstract bool Holds(Editable? editable);
}
