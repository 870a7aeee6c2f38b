/*
 * Puts a count of flyers on a round button and runs the steps that spend one. Build wraps a
 * subclass in that button, and Created ties the click to Promote and the label to the stored
 * count. A subclass answers Promote by handing its animal's state, callback and position to Offer,
 * which then chooses between a toast, the shop and spending.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Spends a flyer to make the selected animal hungry. Without one it opens the shop.</summary>
public abstract class FlyerButton : Component
{
    private static readonly Vector2 EffectHeight = new(0, 3.3f);

    [Inject] private readonly FlyerPersistence flyerPersistence = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly Shop shop = null!;
    [Inject] private readonly AchievementReporter achievementReporter = null!;
    [Inject] private readonly FlyerEffect flyerEffect = null!;
    [Inject] private readonly Toaster toaster = null!;

    private Label amountText = null!;

    public static RoundButton Build(FlyerButton action) => new(action.GetType().Name, Currency.Flyer, Tone.Sky, GuestMenus.ButtonSize)
    {
        Caption = Language.Id.Flyer.Text(),
        IsOnPaper = true,
        Components = [action],
        Children =
        [
            new Drawing("FlyerCount", 82, 40, (pen, box) => pen.Slab(box, 20, Theme.Paper, lip: 0, line: 3.5f, shadow: .2f))
            {
                Pin = new(1, 1, 40, 0),
                Children = [new Label("AmountText", size: FontSize.Small - 2) { Wraps = false, Inset = new(8, 0) }],
            },
        ],
    };

    public abstract void Promote();

    public void UpdateUI() => amountText.Text = $"X {flyerPersistence.Value}";

    protected override void Created()
    {
        // The path repeats the names given in Build; renaming the drawing or its label there
        // breaks this lookup.
        amountText = (Label)Object.Find("FlyerCount/AmountText");
        ((Touchable)Object).Clicked = Promote;
        Own(flyerPersistence.ValueChangeAsObservable.Subscribe(_ => UpdateUI()));
        UpdateUI();
    }

    /// <summary>
    /// The stored count changes only in the last branch, by one, after the animal's own callback
    /// has run. A busy animal ends the call early and stays selected; opening the shop and spending
    /// both deselect.
    /// </summary>
    protected void Offer(bool isIdle, Action promote, Vector2 top)
    {
        if (!isIdle)
        {
            toaster.ToastPositive(Language.Id.AlreadyWantIceCream.Text());
            return;
        }
        if (flyerPersistence.Value <= 0)
        {
            shop.Open(ShopTab.Id.Today, Shop.DeepLink.Flyer);
        }
        else
        {
            promote();
            flyerEffect.Play(top + EffectHeight);
            flyerPersistence.SubstractValue(1);
            achievementReporter.Report(Achievement.Id.Flyer);
        }
        touchController.DeselectAll();
    }
}
