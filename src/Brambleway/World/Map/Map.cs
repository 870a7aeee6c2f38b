using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>The world map; a tap on a place travels there. A tap on the park closes the map.</summary>
public sealed class Map : ContextMenu
{
    [Inject] private readonly ContextMenus contextMenus = null!;
    [Inject("DefaultContextMenu")] private readonly ContextMenu defaultMenu = null!;
    [Inject] private readonly TapSubject tapSubject = null!;
    [Inject] private readonly SnowingPlayer snow = null!;

    private Element panel = null!;

    protected override float ShowPosY => 0;

    protected override float HidePosY => -panel.Height - 100;

    private Dimmer Veil => (Dimmer)Object.Find(nameof(Dimmer));

    public override void Show()
    {
        Fit();
        Veil.FadeIn();
        base.Show();
    }

    public override void Hide()
    {
        Veil.FadeOut();
        base.Hide();
    }

    public override void GoBack()
    {
        if (contextMenus.CurrentMenu == this)
            contextMenus.CurrentMenu = defaultMenu;
    }

    protected override void Created()
    {
        panel = (Element)Object;
        Fit();
        base.Created();
        Own(Stage.View.Resized.Subscribe(_ => Fit()));

        // The park and the buttons behind the veil still take taps.
        Veil.Get<HitArea>().On = false;
        Own(tapSubject.Stream.Subscribe(_ => GoBack()));

        // The buttons subscribe when they are first active, and must not miss a taming before the map is first opened.
        Object.Find("Container").Active = true;
    }

    protected override void FirstFrame() => Object.Find("Container").Active = IsShowing;

    private void Fit()
    {
        var sheet = (MapSheet)Object.Find("Container");
        var size = sheet.Fit(((Element)Canvas.Over(Object)!.Object).Size, isWinter: snow.Settled > .5f);
        (panel.Width, panel.Height) = (size.X, size.Y);
        if (!IsShowing)
            panel.AnchoredPosition = panel.AnchoredPosition with { Y = HidePosY };
    }
}
