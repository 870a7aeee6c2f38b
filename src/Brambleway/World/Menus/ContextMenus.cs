using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>Tracks the one visible context menu. Showing another hides it.</summary>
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
            changeSubject.Publish(value);
        }
    }

    /// <summary>Another menu is in view, or none.</summary>
    public sealed class ContextMenuChangeSubject : Subject<ContextMenu?>;
}
