/*
 * Sells one topping for coins, leaving ownership and its storage to UnlockRow and looking up
 * price, picture and title by the row's key in the topping dictionary.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;
using Key = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

public sealed class ShopTopping(Key id) : UnlockRow<Key>($"{id}Topping", id, PaymentMethod.Coin, CardStyles.Topping)
{
    [Inject] private readonly ToppingScriptableDictionary toppingDic = null!;
    [Inject] private readonly ToppingPersistence toppingPersistence = null!;

    public override int Price => toppingDic.Get(Id).Price;

    protected override int UnlockLevel => LevelContents.GetLevel(Id);

    protected override EnumOwnPersistence<Key> Owned => toppingPersistence;

    protected override void ShowPicture()
    {
        // A topping sold here must have a picture: null would throw on the next line, while the
        // row is being created.
        var picture = toppingDic.Get(Id).Picture!;
        Card.SetPicture(new Drawing($"ToppingPicture {Id}", Icon.Paint(picture.Draw, ToppingPicture.Breadth)) { Inset = 6 });
        Card.Hue = picture.Hue;
    }

    protected override void Describe() => Card.Title = toppingDic.Get(Id).Name.Text();
}
