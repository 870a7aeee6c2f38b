/*
 * A tap runs Promote on the menu's current guest. A guest that is not idle only gets a toast and
 * stays selected, while opening the shop or spending a flyer ends by deselecting everything.
 * Updated changes the look alone and doesn't block the tap, which is how a dimmed button can still
 * explain itself or lead to the shop. The amount text follows the flyer count through a
 * subscription.
 */
using System.Numerics;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// Spends a flyer to make the selected animal hungry. Without one it looks off and opens the shop; for an animal that is hungry already
/// it looks off, too.
/// </summary>
public sealed class FlyerButton(Label amountText) : Component
{
    private static readonly Vector2 EffectHeight = new(0, 3.3f);

    [Inject] private readonly GuestContextMenu menu = null!;
    [Inject] private readonly FlyerPersistence flyerPersistence = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly Shop shop = null!;
    [Inject] private readonly AchievementReporter achievementReporter = null!;
    [Inject] private readonly FlyerEffect flyerEffect = null!;
    [Inject] private readonly Toaster toaster = null!;

    public void Promote()
    {
        if (menu.Guest is not { } guest)
            return;
        if (!guest.IsIdle)
        {
            toaster.ToastFrom(guest.Actor.Figure, Language.Id.AlreadyWantIceCream.Text());
            return;
        }
        if (flyerPersistence.Value <= 0)
        {
            shop.Open(ShopTab.Id.Today, Shop.DeepLink.Flyer);
        }
        else
        {
            // Reached only with an idle guest and at least one flyer, so the count can't drop
            // below zero here.
            guest.OnPromoted();
            flyerEffect.Play(guest.BalloonPos + EffectHeight);
            flyerPersistence.SubstractValue(1);
            achievementReporter.Report(Achievement.Id.Flyer);
        }
        touchController.DeselectAll();
    }

    public void UpdateUI() => amountText.Text = $"X {flyerPersistence.Value}";

    protected override void Created()
    {
        ((Touchable)Object).Clicked = Promote;
        ((Touchable)Object).MayClick = menu.MayBeServed;
        Own(flyerPersistence.ValueChangeAsObservable.Subscribe(_ => UpdateUI()));
        // Fills the text at once rather than waiting for the first change of the count.
        UpdateUI();
    }

    protected override void Updated(float seconds)
    {
        if (menu.Guest is not { } guest)
            return;
        // Worked out again in each update, because the guest's state and the count can change
        // while the menu is open.
        var isOn = guest.IsIdle && flyerPersistence.Value > 0;
        ((RoundButton)Object).LooksOff = !isOn;
        ((Element)amountText.Parent!).Opacity = isOn ? 1 : .6f;
    }
}
