using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The world map; a tap on a place travels there. A tap anywhere closes the map.</summary>
public sealed class Map : ContextMenu
{
    /// <summary>The window has kept its size for so long when the map is painted for it.</summary>
    private const float PrewarmDelay = 1;

    /// <summary>The second half of a double click on the button that opened it must not close it.</summary>
    private const double DoubleClickSeconds = .5;

    [Inject] private readonly ContextMenus contextMenus = null!;
    [Inject("DefaultContextMenu")] private readonly ContextMenu defaultMenu = null!;
    [Inject] private readonly Fingers fingers = null!;
    [Inject] private readonly SnowingPlayer snow = null!;
    [Inject] private readonly VeilColor veilColor = null!;

    private readonly Dimmer veil = new() { Active = false, Inset = -10_000 };
    private readonly MapSheet sheet;
    private bool isWinter;
    private double openedAt;

    public Map(MapPlace[] places) =>
        sheet = new(places, new Ribbon(Language.Id.Map.Text(), Theme.Normal, FontSize.Title), new CloseButton(GoBack));

    protected override float ShowPosY => 0;

    protected override float HidePosY => -Panel.Height - 100;

    public Element Build() => new Layers("Map") { Pin = new(.5f, 0), Components = [this], Children = [veil, sheet] };

    public override void Show()
    {
        openedAt = Stage.Clocks.Real.Seconds;
        sheet.Active = true;
        Fit();
        veil.FadeIn();
        base.Show();
    }

    public override void Hide()
    {
        veil.FadeOut();
        base.Hide();
    }

    public override void GoBack()
    {
        if (contextMenus.CurrentMenu == this)
            contextMenus.CurrentMenu = defaultMenu;
    }

    protected override void Created()
    {
        Fit();
        base.Created();
        Own(Stage.View.Resized.Subscribe(_ => Fit()));

        // The park and the buttons behind the veil still take taps.
        veil.Get<HitArea>().On = false;
        Own(fingers.Released.Where(IsTap).Subscribe(_ => GoBack()));

        // The buttons subscribe when they are first active, and must not miss a taming before the map is first opened.
        sheet.Active = true;
    }

    protected override void FirstFrame() => sheet.Active = IsShowing;

    protected override void Updated(float seconds)
    {
        sheet.FollowLand();
        if (isWinter == snow.IsWinter)
            return;
        Fit();
        Prewarm();
    }

    private bool IsTap(Finger finger) =>
        finger is { HasMoved: false, IsCancelled: false } && finger.StartTime - openedAt > DoubleClickSeconds;

    /// <summary>The hidden map is painted ahead.</summary>
    private void Prewarm()
    {
        if (!sheet.Active)
            Canvas.Over(Object)!.Prewarm(sheet);
    }

    private void Fit()
    {
        isWinter = snow.IsWinter;
        veil.Veil = veilColor.Current;
        CancelCall(Prewarm);
        CallLater(Prewarm, PrewarmDelay);
        Panel.SizeDelta = ((Element)Canvas.Over(Object)!.Object).Size;
        sheet.Fit(Panel.SizeDelta, isWinter);
        if (!IsShowing)
            Panel.AnchoredPosition = Panel.AnchoredPosition with { Y = HidePosY };
    }
}
