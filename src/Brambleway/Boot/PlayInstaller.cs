using Engine;

namespace Brambleway;

/// <summary>
/// What one subsystem adds to the play scene: objects of the park, parts of the screen, and bindings. It is made by the
/// container and may take whatever lives as long as the application.
/// </summary>
public abstract class PlayInstaller
{
    /// <summary>Objects of the park.</summary>
    public virtual IEnumerable<SceneObject> World => [];

    /// <summary>Sprites before the interface camera, such as the kitchen, behind everything on the screen.</summary>
    public virtual IEnumerable<SceneObject> Stations => [];

    /// <summary>The HUD over the park.</summary>
    public virtual IEnumerable<Element> Hud => [];

    /// <summary>Parts of the bar along the upper edge, from left to right.</summary>
    public virtual IEnumerable<Element> Status => [];

    /// <summary>What stands in and on the dock at the lower edge.</summary>
    public virtual IEnumerable<Element> Docked => [];

    /// <summary>Small buttons on the left below the status bar.</summary>
    public virtual IEnumerable<IconButton> Tray => [];

    /// <summary>Indicators on the right below the status bar, from top to bottom.</summary>
    public virtual IEnumerable<Element> Corner => [];

    /// <summary>Buttons that the menu unfolds, in reading order.</summary>
    public virtual IEnumerable<RoundButton> Menu => [];

    public virtual IEnumerable<Element> Windows => [];

    /// <summary>Dialogs and pop-ups, over the windows.</summary>
    public virtual IEnumerable<Element> Dialogs => [];

    /// <summary>Toasts, speeches and what else lies over everything.</summary>
    public virtual IEnumerable<Element> Messages => [];

    /// <summary>Adds bindings; called after the objects of all subsystems are in the tree.</summary>
    public virtual void Bind(PlayBindings play) { }

    /// <summary>Puts a component on a full-screen element named after its class.</summary>
    protected static Layers Place(Component component) => new(component.GetType().Name) { Components = [component] };

    /// <summary>Puts a component on a scene object named after its class.</summary>
    protected static SceneObject Stand(Component component) => new(component.GetType().Name) { Components = [component] };
}
