using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>A page of the editor's panel; the panel decides when to refresh it.</summary>
public abstract class EditorTab : UpdatableUIView
{
    protected EditorTab()
    {
        UpdateOnStart = false;
        UpdateOnEnable = false;
    }

    public UIXScrollView Pages { get; set; } = null!;

    /// <summary>Shown while there is more than one page.</summary>
    public Element Dots { get; set; } = null!;

    /// <summary>Shown while there are no cards.</summary>
    public Element EmptyListGuide { get; set; } = null!;

    public abstract int CardCount { get; }

    /// <summary>Whether the player has got something since the tab was open.</summary>
    public abstract bool HasNews { get; }

    /// <summary>From the beginning.</summary>
    public virtual void Show()
    {
        Object.Active = true;
        UpdateView();
    }

    public void Hide() => Object.Active = false;

    /// <summary>Whether this tab lists items of that kind.</summary>
    public abstract bool Holds(Editable? editable);
}
