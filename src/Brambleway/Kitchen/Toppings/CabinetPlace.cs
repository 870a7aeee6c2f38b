using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Moves its object aside in a narrow phone's window, so that the cards of the order fit beside the cabinet.</summary>
public sealed class CabinetPlace : Component
{
    /// <summary>From the middle of the cabinet to its side.</summary>
    private const float HalfWidth = 4.5f;

    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    protected override void Created()
    {
        Fit();
        Own(scrollView.Fitted.Subscribe(_ => Fit()));
    }

    private void Fit()
    {
        var edge = KitchenLayout.EdgeIn(uiCamera);
        var cards = OrderStickers.RoomBesideCabinet / PlayScene.ScreenWidth * 2 * edge;
        Object.Position = Object.Position with { X = MathF.Max(0, cards + HalfWidth - edge) };
    }
}
