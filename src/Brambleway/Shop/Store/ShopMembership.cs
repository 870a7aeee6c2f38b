using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

/// <summary>Sells a tier of the membership. A higher tier counts as owning the lower ones; the seal is on the one in force.</summary>
public sealed class ShopMembership(IAP.Id product) : StoreRow(product, new WideCard(CardStyles.Membership))
{
    private readonly Sparkles sparkles = new(12) { Inset = new(30, 100, 30, 30) };

    [Inject] private readonly Membership membership = null!;

    public override RowState State =>
        membership.Applied != Membership.Id.Empty && membership.Applied <= Tier ? RowState.Owned : RowState.Open;

    private Membership.Id Tier => StoreGoods.TierOf(Product);

    /// <summary>Only the card sways, not the furniture behind it.</summary>
    protected override Element BuildPicture()
    {
        var card = StorePictures.ClubCard(Tier, 118);
        card.Pin = new(1, 0, -8, -6);
        return card;
    }

    protected override void Created()
    {
        base.Created();
        Card.Title = Language.IdOf($"{Product}").Text();
        Card.Remark = Language.IdOf($"{Product}Description").Text();
        Card.Scenery = StorePictures.ClubGifts(Tier);
        Card.SetMarks(sparkles, new Flash($"-{Membership.RateOf(Tier) * 100:0}%") { Pin = new(1, 1, -4, -4) });
    }

    protected override void Describe()
    {
        base.Describe();
        sparkles.Active = Tier == Membership.Id.Diamond && State == RowState.Open;
        var isInForce = membership.Applied == Tier;
        Card.IsChosen = Card.Seal.Active = isInForce;
        OwnedMark.Words = (isInForce ? Language.Id.ShopInUse : Language.Id.ShopOwned).Text();
    }
}
