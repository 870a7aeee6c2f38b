/*
 * Ties a permanent product to its card. The state comes from StoreGoods, and a successful payment
 * calls Grant there, which turns Open into Owned. Created adds the headline and the swaying
 * picture, and Describe then sets both by ownership and offer, so a subclass that overrides either
 * calls the base method too.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

/// <summary>Sells a permanent store product. Its picture sways until it is owned.</summary>
public abstract class StoreRow(IAP.Id product, ShopCard card) : ShopRow($"{product}Product", Payment.InStore(product), card)
{
    private readonly Column headline = new("Headline")
    {
        Active = false,
        Pad = new(0, Gaps.S, 0, 0),
        Align = .5f,
        Tall = false,
        Children = [new Ribbon(Language.Id.OneTimePayment.Text(), Tone.Coral, FontSize.Body)],
    };

    [Inject] private readonly StoreGoods goods = null!;

    public override RowState State => goods.IsOwn(product) ? RowState.Owned : RowState.Open;

    protected IAP.Id Product => product;

    protected StoreGoods StoreGoods => goods;

    /// <summary>What sways in front of the scenery. Null if that is the whole picture.</summary>
    protected virtual Element? BuildPicture() => null;

    protected override void Describe()
    {
        // Reaches each Swinging on the card, also those inside the picture itself, not only the
        // one added in Created.
        foreach (var swinging in Card.GetBelow<Swinging>())
            swinging.On = State == RowState.Open;
        Card.IsFeatured = headline.Active = goods.IsMainOffer(product);
    }

    protected override void OnPaymentSuccess() => goods.Grant(product);

    protected override void Created()
    {
        base.Created();
        Card.Details.Add(headline);
        // Add puts the headline last, so it is moved above the other details.
        headline.SiblingIndex = 0;
        if (BuildPicture() is { } picture)
            Card.SetPicture(new Layers("Swaying") { Components = [new Swinging()], Children = [picture] });
    }
}
