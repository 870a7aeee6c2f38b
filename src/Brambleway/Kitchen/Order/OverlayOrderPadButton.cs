using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Opens the full-screen pad. It is in view from the first cone until the hand-over.</summary>
public sealed class OverlayOrderPadButton() : EdgePiece(shownX: -441.4f, hiddenX: -650)
{
    private const float TopInPhone = -290;

    [Inject] private readonly OverlayOrderPad overlayOrderPad = null!;
    [Inject] private readonly CommonStatusBar statusBar = null!;
    [Inject] private readonly ConeStand.ConeSelectedSubject coneSelectedSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;

    public static Element Build() => new RoundButton(nameof(OverlayOrderPadButton), Icons.Task, Theme.Free)
    {
        Pin = new(.5f, 1, 0, TopInPhone),
        Components = [new OverlayOrderPadButton(), new HoverName(Language.Id.WholeOrder.Text())],
    };

    /// <summary>In landscape it has a place of its own beside the patience gauge, since every station fills its width.</summary>
    protected override bool StaysInCorner => Stage.View.IsLandscape;

    protected override float CornerMargin => statusBar.BalancesWidth + WaitingGuest.WidthInStatusBar + Gaps.S;

    protected override Tween Move()
    {
        Element.AnchoredPosition = Element.AnchoredPosition with { Y = StaysInCorner ? -Gaps.M : TopInPhone };
        return base.Move();
    }

    protected override void Created()
    {
        base.Created();
        ((Touchable)Object).Clicked = overlayOrderPad.Show;
        Own(coneSelectedSubject.Stream.Subscribe(_ => Show()));
        Own(takeIceCreamSubject.Stream.Subscribe(_ => Hide()));
    }
}
