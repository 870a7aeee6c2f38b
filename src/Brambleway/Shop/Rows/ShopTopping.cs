using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;
using Key = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

public sealed class ShopTopping(Key id) : UnlockRow<Key>($"{id}Topping", id, PaymentMethod.Coin, pictureHeight: 190)
{
    [Inject] private readonly ToppingScriptableDictionary toppingDic = null!;
    [Inject] private readonly ToppingPersistence toppingPersistence = null!;

    public override int Price => toppingDic.Get(Id).Price;

    protected override int UnlockLevel => LevelContents.GetLevel(Id);

    protected override EnumOwnPersistence<Key> Owned => toppingPersistence;

    protected override void ShowPicture()
    {
        Card.SetPicture(new Icon(toppingDic.Get(Id).OrderThumb, 160));
        Card.Hue = Tone.Mint;
    }

    protected override void Describe() => Card.Title = toppingDic.Get(Id).Name.Text();
}
