/*
 * Sells one decoration as a store product, taking its sprite, name and description from decoDic.
 * Payment and ownership are left to StoreRow, which go by the product, while the looks go by the
 * id, so both must mean the same decoration.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

/// <summary>Sells the fish bowl or the sock.</summary>
public sealed class ShopStoreDeco(IAP.Id product, Deco.Id id) : StoreRow(product, new UprightCard(CardStyles.StoreDeco))
{
    [Inject] private readonly DecoScriptableDictionary decoDic = null!;

    protected override Element BuildPicture() => StorePictures.Decoration(decoDic.Get(id).Sprite, 210);

    protected override void Created()
    {
        base.Created();
        // Each id other than FishBowl gets the sock's place.
        Card.Scenery = id == Deco.Id.FishBowl
            ? new Drawing("PlaceOfFishBowl", static (pen, box) => UpgradePlaces.Counter(pen, box, KitchenNooks.Books, KitchenNooks.Basil))
            : new Drawing("PlaceOfSock", static (pen, box) => UpgradePlaces.Counter(pen, box, KitchenNooks.CakeStand, KitchenNooks.Teapot));
    }

    protected override void Describe()
    {
        base.Describe();
        Card.Title = decoDic.Get(id).Name.Text();
        Card.Remark = decoDic.Get(id).Description.Text();
    }
}
