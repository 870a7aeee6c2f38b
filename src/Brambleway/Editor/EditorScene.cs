/*
 * Builds the trees of elements and scene objects that EditorInstaller puts into the HUD, the dock
 * and the world. Each method returns a new tree and keeps nothing, so one button builder can serve
 * several menus. Behaviour sits in components, which get the elements they work on through their
 * constructors, as BaseEditor does, or through properties, as Tab does for its pages, dots and
 * guide. Most menu buttons come from Action, and Menu lays them in a tray.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using Vesk.Touch;
using Vesk.UI;

namespace Brambleway;

/// <summary>Builds the editor's interface: the panel, the selection menus and the button that opens it.</summary>
public static class EditorScene
{
    private const int GhostsInRow = 12;
    /// <summary>
    /// Not all of it is seen: BaseEditor shows the panel at -248, which leaves 778 - 248 = 530
    /// above the lower edge, the height it reports as covered. Change the three numbers together.
    /// </summary>
    private const float PanelHeight = 778;
    private const string ConfirmName = "Confirm";

    /// <summary>Leaves room for the buttons of the shops.</summary>
    private const float TabsWidth = PlayScene.ScreenWidth - 300;

    /// <summary>Ghosts receive taps before anything in front of them.</summary>
    private const float GhostDepth = -1;

    public static Element Panel()
    {
        var tabs = new Tabs(
            "EditorTabs",
            (Language.Id.Furniture.Text(), Icons.Chair),
            (Language.Id.Fences.Text(), Icons.Fence),
            (Language.Id.Tiles.Text(), Icons.Tile))
        {
            Pivot = new(0, .5f),
            Width = TabsWidth,
            PaleIcons = .6f,

            // A click between two tabs is none on the park.
            Components = [new HitArea()],
        };
        // Must keep the order of the titles above. BaseEditor turns the index of a tapped title
        // into the page at that index, and marks the chosen title by the page's index, so 1 has to
        // mean fences in both lists. The first page is also the one it falls back to when no tab
        // holds the item.
        EditorTab[] pages = [new FurnitureTab(), new FenceTab(), new TileTab()];
        return new Layers("BaseEditor")
        {
            Pin = new(.5f, 0),
            Width = PlayScene.ScreenWidth,
            Height = PanelHeight,
            Components = [new BaseEditor(tabs, pages)],
            Children =
            [
                new Layers("Container")
                {
                    Components = [new HiddenBehindDialogs()],
                    Children =
                    [
                        new Sheet(tabs, isLow: true)
                        {
                            Inset = 0,
                            Children =
                            [
                                Tab(pages[0], Language.Id.EmptyListBuyFurniture, Shop.DeepLink.Furniture),
                                Tab(pages[1], Language.Id.EmptyListBuyFence, Shop.DeepLink.Fence),
                                Tab(pages[2], Language.Id.EmptyListBuyTile, Shop.DeepLink.Tile),
                            ],
                        },
                    ],
                },
            ],
        };
    }

    /// <summary>
    /// Stretches across the lower edge at a height of 172. KeepsEnd needs at least three buttons
    /// with Confirm as the last: Recycle, Store, Confirm matches, while Store, Confirm is too short
    /// and a row that ends in Edit has the wrong name.
    /// </summary>
    public static Element Menu(string name, params Element[] buttons) => new Layers(name)
    {
        AnchorMin = new(0, 0),
        AnchorMax = new(1, 0),
        SizeDelta = new(0, 172),
        Components = [new ContextMenu { IsEmpty = buttons.Length == 0 }, new HiddenBehindDialogs()],
        Children = [new MenuTray("Container", buttons) { KeepsEnd = buttons is [_, _, .., { Name: ConfirmName }] }],
    };

    public static Element Toggle()
    {
        // Both buttons are built active; EditToggleButton hides the second in Created and later
        // shows one at a time.
        var edit = IconButton.Large("EditButton", Icons.Decorate, Language.Id.Decorate.Text());
        var home = new Button("DoneButton", Language.Id.Done.Text(), Theme.Pay, Icons.Check)
        {
            Pin = HudLayout.InRow(1),
            Components = [new LeadsBack()],
        };
        return new Layers("EditToggleButton")
        {
            Components = [new EditToggleButton(edit, home)],
            Children = [edit, home],
        };
    }

    /// <summary>Below the button that closes the editor.</summary>
    public static Element Undo()
    {
        // The place of the Done button. The plate copies it and changes only Dy, by a row's height
        // and a gap, so it follows if that slot moves.
        var place = HudLayout.InRow(1);
        var button = new RoundButton("UndoButton", Icons.Restore, Tone.Sand, size: 112)
        {
            Caption = Language.Id.Undo.Text(),
            IsOnPaper = true,
            Pin = new(.5f, 1, 0, -Gaps.S),
        };
        var plate = new Drawing("Plate", 180, 188, static (pen, box) => pen.Slab(box, 40, Theme.Paper, 6, 4, .25f))
        {
            Pin = place with { Dy = place.Dy - HudLayout.RowHeight - Gaps.M },
            Children = [button],
        };
        return new Layers("EditorUndo") { Components = [new UndoButton(plate, button)], Children = [plate] };
    }

    public static Element Edit() => Action("Edit", Icons.Hand, Theme.Pay, Language.Id.Move, new EditButton());

    public static Element Store() =>
        Action("OldBox", Icons.Store, Tone.Sand, Language.Id.PutAway, new DropEditableToOldBoxButton());

    public static Element Flip() => Action("Flip", Icons.Flip, Theme.Go, Language.Id.Flip, new FlipButton());

    public static Element SelectAll() =>
        Action("SelectAll", Icons.Select, Tone.Sand, Language.Id.SelectAll, new SelectAllInAreaButton());

    public static Element FillYard() => Action("FillYard", Icons.Fill, Theme.Normal, Language.Id.FillYard, new PlaceTilesInAreaButton());

    /// <summary>No click sound: it would mask the placement sound.</summary>
    public static Element Confirm()
    {
        // Icon, colour and caption are only the starting look, for a piece that has room.
        // ConfirmEditableButton replaces all three when the selection changes, and casts its
        // element to RoundButton, so another kind of button would fail there.
        var button = Action(ConfirmName, Icons.Check, Theme.Pay, Language.Id.PutDown, new ConfirmEditableButton());
        // Clears the sound of this one button; Action makes a new one per call, so the others keep
        // theirs.
        button.Get<ButtonClickSoundEffector>().Id = null;
        button.Add(new LeadsBack());
        return button;
    }

    public static Element Info() => Action("Info", Icons.Info, Tone.Sand, Language.Id.ViewDetails, new ShowInCatalogButton());

    public static Element Recycle() => Action("Recycle", Currency.RecycleCoin, Tone.Sand, Language.Id.Recycling, new RecycleButton());

    /// <summary>
    /// Two ways to speed up a delivery share one caption, so this is a row and doesn't go through
    /// Action. The caption is pinned 54 below the row's lower edge.
    /// </summary>
    public static Element FastDelivery() => new Row("FastDelivery")
    {
        Wide = false,
        Gap = Gaps.M,
        Children =
        [
            new Button("Clovers", "", Theme.Pay, Currency.Clover) { Height = 128, Components = [new FastDeliveryCloverButton()] },
            new Button("Ads", "x1", Theme.Extra, Icons.Ad) { Height = 128, Components = [new FastDeliveryAdsButton()] },
            new Label("Caption", Language.Id.QuickDelivery.Text(), FontSize.Body - 2)
            {
                Floats = true,
                Wraps = false,
                Width = 420,
                Height = 44,
                Pin = new(.5f, 0, 0, -54),
            },
        ],
    };

    /// <summary>
    /// The whole stock is made in advance, 4 * 12 = 48 ghosts for each helper, all with the same
    /// drawing order.
    /// </summary>
    public static SceneObject Ghosts(string name, Component helper, int order) => new(name)
    {
        Components = [helper],
        Children = [.. Enumerable.Range(0, 4 * GhostsInRow).Select(_ => Ghost(order))],
    };

    private static SceneObject Ghost(int order)
    {
        // One picture in two roles: the child shows it and PlaceGhost on the parent holds it. With
        // two instances, PlaceGhost would work on a picture that nobody sees.
        var sprite = new GhostPicture();
        return new("Ghost")
        {
            Depth = GhostDepth,
            Components = [new PlaceGhost(sprite, order)],
            Children = [new("Sprite") { Components = [sprite, new HitArea(), new TouchSelectable { Tag = Tag.InGameButtonSelectable }] }],
        };
    }

    /// <summary>
    /// The name is more than a label: Menu compares the last button's name with ConfirmName.
    /// </summary>
    private static RoundButton Action(string name, Action<Pen> icon, SKColor color, Language.Id words, Component action) =>
        new(name, icon, color, MenuTray.ButtonSize) { Caption = words.Text(), IsOnPaper = true, Components = [action] };

    /// <summary>
    /// Wires a page before it goes into the tree: the same scroll view is handed to its frame, its
    /// dots and the tab, so that all three deal with one set of pages.
    /// </summary>
    private static Layers Tab(EditorTab tab, Language.Id whenEmpty, Shop.DeepLink goods)
    {
        var pages = new UIXScrollView { IsCircularNavigation = false };
        var view = UIXScrollView.Build("Pages", pages, gap: 0);
        var dots = UIXScrollVewNavigator.Build(pages);
        view.Inset = new(0, 44, 0, 0);
        dots.Pin = new(.5f, 0, 0, 6);
        var guide = Guide(whenEmpty);
        tab.Pages = pages;
        tab.Dots = dots;
        tab.EmptyListGuide = guide;
        // Starts inactive, since BaseEditor shows the chosen page and hides the others when a tab
        // is opened. The layer is named after the tab's class, so renaming FenceTab renames its
        // layer as well.
        return new(tab.GetType().Name)
        {
            Wide = true,
            Height = 394,
            Active = false,
            Components = [tab],
            Children = [view, dots, guide, InventoryShopButton.Build(goods)],
        };
    }

    /// <summary>
    /// The title is the same for each tab; only the advice beneath it differs.
    /// </summary>
    private static Column Guide(Language.Id words) => new("EmptyListGuide")
    {
        Pin = new(.5f, .5f),
        Width = 900,
        Gap = Gaps.S,
        Children =
        [
            new Icon(Icons.Store, 132),
            new Label("Title", Language.Id.EmptyList.Text(), FontSize.Heading),
            new Label("Guide", words.Text()) { Color = Theme.Hint },
        ],
    };
}
