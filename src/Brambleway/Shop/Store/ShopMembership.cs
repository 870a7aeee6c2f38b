using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

/// <summary>Sells a tier of the membership. A higher tier counts as owning the lower ones; the seal is on the one in force.</summary>
public sealed class ShopMembership(IAP.Id product) : StoreRow(product, pictureHeight: 300, isWide: true)
{
    [Inject] private readonly Membership membership = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;

    public override RowState State =>
        membership.Applied != Membership.Id.Empty && membership.Applied <= Tier ? RowState.Owned : RowState.Open;

    private Membership.Id Tier => StoreGoods.TierOf(Product);

    protected override Element BuildPicture()
    {
        // The cache keeps the drawing, so it must not refer to this row.
        var color = StorePictures.ColorOf(Tier);
        return new Icon($"Club {Tier}", pen => ShopSigns.ClubCard(pen, color), 350);
    }

    protected override void Created()
    {
        base.Created();
        Card.Title = Language.IdOf($"{Product}").Text();
        Card.Remark = Language.IdOf($"{Product}Description").Text();
        Card.Hue = StorePictures.ColorOf(Tier);
        Card.SetMarks(new Flash($"-{Membership.RateOf(Tier) * 100:0}%") { Pin = new(1, 1, -4, -4) });
        Card.Details.Pad = Card.Details.Pad with { Bottom = 0 };
        Card.Details.Add(new Row("Gifts") { Gap = Gaps.S, Height = 92, Children = [.. Membership.GiftsOf(Tier).Select(Gift)] });
    }

    protected override void Describe()
    {
        base.Describe();
        var isInForce = membership.Applied == Tier;
        Card.IsChosen = Card.Seal.Active = isInForce;
        OwnedMark.Words = (isInForce ? Language.Id.ShopInUse : Language.Id.ShopOwned).Text();
    }

    private Layers Gift(Furniture.Id id) => new($"{id}")
    {
        Width = 130,
        Height = 92,
        Children = [new Well { Color = Theme.Lawn }, Goods.PhotoOf(furnitureDic.Get(id).Key, furnitureDic.Get(id).Drawing, inset: 4)],
    };
}
