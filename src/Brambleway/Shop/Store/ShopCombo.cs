using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

/// <summary>
/// Sells the four one-off products together with clovers. It is withdrawn once one of them is bought alone; once the combo itself is bought, it
/// leaves the best place of the page to what is still for sale.
/// </summary>
public sealed class ShopCombo()
    : StoreRow(IAP.Id.Combo, new UprightCard(CardStyles.Combo).Emphasize())
{
    private readonly Sparkles glow = new(10) { Inset = new(60, 200, 60, 60) };
    private ShopSection section = null!;

    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly ComboPersistence combo = null!;

    public ShopSection Build() => section = new(
        nameof(Shop.DeepLink.Combo),
        Language.Id.ComboOffer.Text(),
        Tone.Coral,
        ShopSection.GoldenBoard("ComboBoard", Card, margin: 34));

    protected override void Created()
    {
        base.Created();
        Card.Grow = 1;
        Card.Title = Language.Id.OneTimePayment.Text();
        Card.Ground = Theme.Paper;
        Card.Scenery = StorePictures.Combo();
        Card.SetMarks(glow);

        // A withdrawn card is not redrawn, so it would miss a restored combo.
        Own(combo.ValueChangeAsObservable.Subscribe(isOwn => section.Active |= isOwn));
    }

    /// <summary>Moves to the end only now, so that the player still sees what was just bought.</summary>
    protected override void Enabled()
    {
        base.Enabled();
        if (State == RowState.Owned)
            section.SiblingIndex = section.Parent!.Children.Count;
    }

    protected override void Describe()
    {
        base.Describe();
        glow.Active = State == RowState.Open;
        Card.GetBelow<LivePuppet>().Single().On = State == RowState.Open;
        Card.Remark = Language.GetTranslatedComboDescription(ads.GetNoAdsDailyRecharge(), StoreGoods.ComboClovers);
        if (State == RowState.Open && StoreGoods.IsAnyComboPartOwned)
            section.Active = false;
    }
}
