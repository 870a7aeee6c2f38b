/*
 * Assembles the editor for a play scene: components in the world, menus and panel in the HUD, two
 * docked buttons, and the bindings they need. The Menus table feeds two members: Hud builds a menu
 * from each row, and Bind registers a ContextMenu under the same name. World, Hud and Docked build
 * new objects whenever they are read.
 */
using Engine;

namespace Brambleway;

/// <summary>Menus for what is selected, and the editor in which the player arranges the park.</summary>
public sealed class EditorInstaller : PlayInstaller
{
    /// <summary>
    /// Holds builders instead of finished buttons, because the table is static while an element
    /// belongs to one menu: Confirm appears in several rows, and each gets a button of its own. The
    /// order within a row counts, since EditorScene.Menu checks whether Confirm comes last. An
    /// empty row still makes a menu, marked IsEmpty.
    /// </summary>
    private static readonly (string Name, Func<Element>[] Buttons)[] Menus =
    [
        ("DefaultContextMenu", []),
        ("EmptyContextMenu", []),
        ("EditableContextMenu", [EditorScene.Edit, EditorScene.Info]),
        ("DeliveringFurnitureContextMenu", [EditorScene.Info, EditorScene.FastDelivery]),
        ("IceCreamStandContextMenu", [ShopShortcutButton.Skin, ShopShortcutButton.FlavorAndTopping, ShopShortcutButton.Deco, EditorScene.Edit]),
        ("EditTileContextMenu", [EditorScene.Store, EditorScene.SelectAll, EditorScene.FillYard, EditorScene.Confirm]),
        ("EditFenceContextMenu", [EditorScene.Store, EditorScene.SelectAll, EditorScene.Flip, EditorScene.Confirm]),
        ("EditFurnitureContextMenu", [EditorScene.Recycle, EditorScene.Store, EditorScene.Confirm]),
        ("EditFlippableFurnitureContextMenu", [EditorScene.Recycle, EditorScene.Store, EditorScene.Flip, EditorScene.Confirm]),
        ("EditConfirmContextMenu", [EditorScene.Confirm]),
        ("EditOldBoxConfirmContextMenu", [EditorScene.Store, EditorScene.Confirm]),
    ];

    public override IEnumerable<SceneObject> World =>
    [
        Stand(new EditableDragger()),
        Stand(new PressRules()),
        Stand(new EditorTouch()),
        Stand(new RowLayer()),
        Stand(new EditHistory()),
        EditorScene.Ghosts("TilePlaceHelper", new TilePlaceHelper(), PlaceGhost.FloorOrder),
        EditorScene.Ghosts("FencePlaceHelper", new FencePlaceHelper(), PlaceGhost.StandingOrder),
        SpotPreview.Build(),
        YardFrame.Build(),
    ];

    public override IEnumerable<Element> Hud =>
    [
        .. Menus.Select(menu => EditorScene.Menu(menu.Name, [.. menu.Buttons.Select(build => build())])),
        EditorScene.Panel(),
        EditorHint.Build(),
        new Layers("ContextMenus") { Components = [new ContextMenus(), new SelectionMenus()] },
    ];

    public override IEnumerable<Element> Docked => [EditorScene.Toggle(), EditorScene.Undo()];

    public override void Bind(PlayBindings play)
    {
        // Names come from the table that Hud builds from, so a new row is built and bound without
        // a change here.
        foreach (var (name, _) in Menus)
            play.Found<ContextMenu>(name);
        play
            .Single<SelectionChanges>()
            .Single<PlacementChanges>()
            .Single<RowHintPersistence>()
            .Single<FenceRowHintPersistence>()
            .Single<SpotInView>()
            .Single<FenceGaps>()
            .Single<InAreaTilesPlacer>();
    }
}
