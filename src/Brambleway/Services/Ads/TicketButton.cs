using Brambleway;
using Vesk.Third;

namespace Vesk.UI;

/// <summary>
/// Shrinks its button to a ticket while a video can be watched, so that advertisements don't look like prices. The mouse is told the words.
/// </summary>
public sealed class TicketButton(AdsPurchaser purchaser, HoverName hoverName) : AdsButton
{
    private const float Width = 96;
    private const float WidthWithCount = 156;

    public override void UpdateView()
    {
        base.UpdateView();
        Button.Inset = 0;
        var isTicket = !IsLock && Button.IsInteractable;
        hoverName.Text = isTicket ? purchaser.GetAdsText() : "";
        if (!isTicket)
            return;
        var hasCount = purchaser.RestCount > 1;
        Button.Words = hasCount ? $"x{purchaser.RestCount}" : "";
        Button.Width = hasCount ? WidthWithCount : Width;
    }
}
