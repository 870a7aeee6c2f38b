using Engine;
using Vesk.Event;
using Vesk.UI;

namespace Brambleway;

/// <summary>The view in which the player arranges the park. Its inventory panel is visible while nothing is selected.</summary>
public sealed class BaseEditor(Tabs titles, EditorTab[] tabs) : ContextMenu
{
    private const int LeastCards = 4;

    /// <summary>With its tabs.</summary>
    private const float Height = 530;

    private const float CardStep = StockCard.UsualWidth + Gaps.S;

    [Inject] private readonly TabChangeSubject tabChangeSubject = null!;
    [Inject] private readonly TransitSubject transitSubject = null!;
    [Inject] private readonly Overlay.HideSubject overlayHideSubject = null!;
    [Inject] private readonly World world = null!;
    [Inject] private readonly Dock dock = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly ContextMenus contextMenus = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly EditToggleButton editToggleButton = null!;

    /// <summary>
    /// How many cards the fullest tab has had since the editor was opened. Counted only when the panel comes up or a window over it closes,
    /// so that it doesn't change its width under the pointer.
    /// </summary>
    private int mostCards = LeastCards;

    /// <summary>Null while the editor is closed.</summary>
    public EditorTab? CurrentTab
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;

            // The last page stays on the panel while that slides away.
            if (value != null)
                Open(value);
            tabChangeSubject.Publish(value);
        }
    }

    /// <summary>
    /// How many cards of the inventory stand beside each other, as far as the window allows. It is the same for all tabs and doesn't shrink
    /// while the editor is open, so that the tabs don't move.
    /// </summary>
    public int CardsOnPage { get; private set; } = LeastCards;

    public float Width => Panel.Width;

    /// <summary>How much of the screen the panel covers, from the lower edge; 0 while the editor is closed.</summary>
    public float CoveredHeight => CurrentTab == null ? 0 : Height;

    /// <summary>How much of the screen's width the panel covers, as a share.</summary>
    public float CoveredWidth => Width / ((Element)Canvas.Over(Object)!.Object).Width;

    /// <summary>The right edge, from the middle of the screen.</summary>
    public float Right => Width / 2;

    protected override float ShowPosY => -248;

    protected override float HidePosY => -900;

    private bool IsOpen => subScene.Current == SubScene.Scene.BaseEditor;

    /// <summary>Opens the editor, optionally with an item selected.</summary>
    public void Open(Editable? editable = null)
    {
        if (IsOpen)
            return;
        touchController.DeselectAll();
        mostCards = LeastCards;
        transitSubject.Publish(new(editable));
        Container.Active = true;
        if (editable == null)
            contextMenus.CurrentMenu = this;
        CurrentTab = Array.Find(tabs, tab => tab.Holds(editable)) ?? tabs[0];
        editable?.ForceSelect();
    }

    /// <summary>Deselects first, so that each item is placed or returned to its previous cell.</summary>
    public void Close()
    {
        if (!IsOpen)
            return;
        touchController.DeselectAll();
        CurrentTab = null;
        contextMenus.CurrentMenu = null;
        world.Transit(this);
    }

    /// <summary>To be called before the cards are placed.</summary>
    public void FitCards()
    {
        const float margins = 2 * Gaps.M - Gaps.S;
        var room = ((Element)Canvas.Over(Object)!.Object).Width;
        CardsOnPage = Math.Clamp((int)((room - margins) / CardStep), LeastCards, mostCards);
        foreach (var (i, tab) in tabs.Index())
            titles.Mark(i, tab != CurrentTab && tab.HasNews);
        var width = CardsOnPage * CardStep + margins;
        if (width == Width)
            return;
        Panel.Width = width;
        dock.Rearrange();
    }

    public override void Show()
    {
        base.Show();
        CountCards();
    }

    public override void GoBack() => editToggleButton.Toggle();

    private void CountCards()
    {
        mostCards = Math.Max(mostCards, tabs.Max(static tab => tab.CardCount));
        CurrentTab?.UpdateView();
    }

    private void Open(EditorTab opened)
    {
        foreach (var tab in tabs)
        {
            if (tab != opened)
                tab.Hide();
        }
        opened.Show();
        titles.Chosen = Array.IndexOf(tabs, opened);
    }

    protected override void Created()
    {
        base.Created();
        titles.Requested = OnTabTitleClick;

        // The shop may have filled the inventory.
        Own(overlayHideSubject.Stream.Subscribe(_ => CountCards()));
        Own(Stage.View.Resized.Subscribe(_ => CurrentTab?.UpdateView()));
    }

    /// <summary>Ignores a tap while the panel is sliding out: another tab would lock the piece in the hand.</summary>
    private void OnTabTitleClick(int index)
    {
        if (IsShowing)
            CurrentTab = tabs[index];
    }

    /// <summary>Published when the editor opens, with the selected item if there is one.</summary>
    public sealed class TransitSubject : Subject<TransitSubject.Event>
    {
        public readonly record struct Event(Editable? Editable);
    }

    /// <summary>Another tab of the inventory is in view, or none.</summary>
    public sealed class TabChangeSubject : Subject<EditorTab?>;
}
