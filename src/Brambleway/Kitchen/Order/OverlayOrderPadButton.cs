using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Opens the full-screen pad. It is in view from the first cone until the hand-over.</summary>
public sealed class OverlayOrderPadButton() : EdgePiece(shownX: -441.4f, hiddenX: -650)
{
    [Inject] private readonly OverlayOrderPad overlayOrderPad = null!;
    [Inject] private readonly ConeStand.ConeSelectedSubject coneSelectedSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;

    public static Element Build() => new RoundButton(nameof(OverlayOrderPadButton), Icons.Task, Theme.Free)
    {
        Pin = new(.5f, 1, 0, -290),
        Components = [new OverlayOrderPadButton(), new HoverName(Language.Id.WholeOrder.Text())],
    };

    protected override void Created()
    {
        base.Created();
        ((Touchable)Object).Clicked = overlayOrderPad.Show;
        Own(coneSelectedSubject.Stream.Subscribe(_ => Show()));
        Own(takeIceCreamSubject.Stream.Subscribe(_ => Hide()));
    }
}
