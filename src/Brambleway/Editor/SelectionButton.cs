using Engine;
using Vesk.Event;
using Vesk.Touch;

namespace Brambleway;

/// <summary>Makes its object's button act on the selection.</summary>
public abstract class SelectionButton : Component
{
    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly TapToSelect tapToSelect = null!;

    protected Editable[] Selected => selectSubject.Editables();

    /// <summary>The selected thing, if it is the only one.</summary>
    protected Editable? Only => Selected is [var only] ? only : null;

    /// <summary>The keys that do the same.</summary>
    protected virtual EditKey[] Keys => [];

    /// <summary>Whether the keys work while the menu is shown: not while something covers the park, nor in a tutorial.</summary>
    protected virtual bool TakesKeys => !tapToSelect.IsLock;

    protected abstract void Click();

    protected virtual void PressKey() => Click();

    protected override void Created()
    {
        ((Touchable)Object).Clicked = Click;
        if (Keys.Length > 0)
            Own(Stage.Keyboard.Pressed.Where(key => Keys.Contains(key) && TakesKeys && Object.GetAbove<ContextMenu>()!.IsShowing).Subscribe(_ => PressKey()));
    }
}
