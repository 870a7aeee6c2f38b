using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;
using Key = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

public sealed class ShopTopping(Key id) : UnlockRow<Key>($"{id}Topping", id, PaymentMethod.Coin, new UprightCard(190))
{
    [Inject] private readonly ToppingScriptableDictionary toppingDic = null!;
    [Inject] private readonly ToppingPersistence toppingPersistence = null!;

    public override int Price => toppingDic.Get(Id).Price;

    protected override int UnlockLevel => LevelContents.GetLevel(Id);

    protected override EnumOwnPersistence<Key> Owned => toppingPersistence;

    protected override void ShowPicture()
    {
        var picture = PictureOf(Id);
        Card.SetPicture(new Drawing($"ToppingPicture {Id}", Icon.Paint(picture.Draw, ToppingPicture.Breadth)) { Inset = 6 });
        Card.Hue = picture.Hue;
    }

    protected override void Describe() => Card.Title = toppingDic.Get(Id).Name.Text();

    private static ToppingPicture PictureOf(Key id) => id switch
    {
        Key.Chocolate => ToppingPicture.Chocolate,
        Key.Cherries => ToppingPicture.Cherries,
        Key.WaferStick => ToppingPicture.WaferSticks,
        Key.Strawberry => ToppingPicture.Strawberries,
        Key.Pretzel => ToppingPicture.Pretzels,
        Key.GummyBear => ToppingPicture.GummyBears,
        _ => throw new ArgumentOutOfRangeException(nameof(id), id, null),
    };
}
