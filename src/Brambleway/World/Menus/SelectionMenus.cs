/*
 * Picks a context menu from the current scene and selection and hands it to ContextMenus, whose
 * setter hides the old menu and shows the new one. Selecting and deselecting both lead to Choose,
 * which reads the whole state afresh instead of the event. Three other events bypass it: arriving
 * in the world and closing a photo bring the default menu, showing a photo brings the empty one. A
 * choice of null means that the present menu stays.
 */
using Engine;
using Vesk.Engage;
using Vesk.Event;

namespace Brambleway;

/// <summary>Shows the menu that fits the selection. One rule decides, so the order of tap listeners does not matter.</summary>
public sealed class SelectionMenus : Component
{
    [Inject] private readonly ContextMenus contextMenus = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly DeselectSubject deselectSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly ScreenCapture.ShowSubject photoShowSubject = null!;
    [Inject] private readonly ScreenCapture.HideSubject photoHideSubject = null!;
    /// <summary>
    /// Is itself the menu of the editor while nothing is selected there.
    /// </summary>
    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    /// <summary>
    /// From here on the fields share one type, so the name in the attribute tells the menus apart.
    /// </summary>
    [Inject("DefaultContextMenu")] private readonly ContextMenu defaultMenu = null!;
    [Inject("EmptyContextMenu")] private readonly ContextMenu emptyMenu = null!;
    [Inject("EditableContextMenu")] private readonly ContextMenu editableMenu = null!;
    [Inject("DeliveringFurnitureContextMenu")] private readonly ContextMenu deliveringFurnitureMenu = null!;
    [Inject("IceCreamStandContextMenu")] private readonly ContextMenu iceCreamStandMenu = null!;
    [Inject("EditTileContextMenu")] private readonly ContextMenu editTileMenu = null!;
    [Inject("EditFenceContextMenu")] private readonly ContextMenu editFenceMenu = null!;
    [Inject("EditFurnitureContextMenu")] private readonly ContextMenu editFurnitureMenu = null!;
    [Inject("EditFlippableFurnitureContextMenu")] private readonly ContextMenu editFlippableFurnitureMenu = null!;
    [Inject("EditConfirmContextMenu")] private readonly ContextMenu editConfirmMenu = null!;
    [Inject("EditOldBoxConfirmContextMenu")] private readonly ContextMenu editOldBoxConfirmMenu = null!;

    protected override void Created()
    {
        // What the event carries is ignored. Choose asks selectSubject, so several events for one
        // tap end in the same menu, and ContextMenus drops the repeated assignment.
        Own(selectSubject.Stream.Subscribe(_ => Choose()));
        Own(deselectSubject.Stream.Subscribe(_ => Choose()));
        Own(worldTransitSubject.Stream.Subscribe(_ => contextMenus.CurrentMenu = defaultMenu));
        Own(photoShowSubject.Stream.Subscribe(_ => contextMenus.CurrentMenu = emptyMenu));
        Own(photoHideSubject.Stream.Subscribe(_ => contextMenus.CurrentMenu = defaultMenu));
    }

    /// <summary>
    /// Fills the gap only if no event has set a menu by now; one that is already there is kept.
    /// </summary>
    protected override void FirstFrame() => contextMenus.CurrentMenu ??= defaultMenu;

    private void Choose()
    {
        // In the world, several selected things or a single one without an Editable give null. In
        // the editor there is always a menu: one tile, fence or piece of furniture gets its own,
        // and a mixed selection gets editConfirmMenu if it contains the stand, otherwise
        // editOldBoxConfirmMenu.
        var menu = subScene.Current switch
        {
            SubScene.Scene.World => ChooseInWorld(),
            SubScene.Scene.BaseEditor => ChooseInEditor(),
            _ => null,
        };
        // Passing null on would hide the present menu and leave the lower edge empty.
        if (menu != null)
            contextMenus.CurrentMenu = menu;
    }

    /// <summary>Null for animals: they have menus of their own.</summary>
    private ContextMenu? ChooseInWorld() => selectSubject.Selected switch
    {
        [] => defaultMenu,
        [var only] => only.TryGet<Editable>() switch
        {
            IceCreamStand => iceCreamStandMenu,
            FurnitureGameObject { IsDelivered: false } => deliveringFurnitureMenu,
            { } => editableMenu,
            null => null,
        },
        _ => null,
    };

    /// <summary>The stand cannot be stored, nor can a selection that contains it.</summary>
    private ContextMenu ChooseInEditor() => selectSubject.Editables() switch
    {
        [] => baseEditor,
        [TileGameObject] => editTileMenu,
        [FenceGameObject] => editFenceMenu,
        [FurnitureGameObject furniture] =>
            furnitureDic.Get(furniture.Id).IsFlippable ? editFlippableFurnitureMenu : editFurnitureMenu,
        var several => several.OfType<IceCreamStand>().Any() ? editConfirmMenu : editOldBoxConfirmMenu,
    };
}
