using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>Knows the one menu that is in view. Showing another one hides it.</summary>
public sealed class ContextMenus : Component
{
    [Inject] private readonly ContextMenuChangeSubject changeSubject = null!;

    /// <summary>Null leaves the lower edge of the screen empty.</summary>
    public ContextMenu? CurrentMenu
    {
        get;
        set
        {
            if (field == value)
                return;
            field?.Hide();
            field = value;
            value?.Show();
            changeSubject.subject.OnNext(value);
        }
    }

    /// <summary>Another menu is in view, or none.</summary>
    public sealed class ContextMenuChangeSubject : Subject<ContextMenu?>;
}
