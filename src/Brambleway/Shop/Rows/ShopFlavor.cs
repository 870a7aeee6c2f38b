using Art;
using Engine;
using Vesk.Persistence;
using Key = Brambleway.IceCreamScriptableDictionary.Key;

namespace Brambleway;

public sealed class ShopFlavor(Key id) : UnlockRow<Key>($"{id}Flavor", id, PaymentMethod.Coin, new UprightCard(220))
{
    [Inject] private readonly IceCreamScriptableDictionary iceCreamDic = null!;
    [Inject] private readonly IceCreamPersistence iceCreamPersistence = null!;
    [Inject] private readonly AchievementReporter achievementReporter = null!;

    public override int Price => iceCreamDic.Get(Id).Price;

    protected override int UnlockLevel => LevelContents.GetLevel(Id);

    protected override EnumOwnPersistence<Key> Owned => iceCreamPersistence;

    protected override void ShowPicture()
    {
        var picture = PictureOf(Id);
        Card.SetPicture(new Drawing($"FlavorPicture {Id}", Icon.Paint(picture.Draw, FlavorPicture.Breadth)) { Inset = 6 });
        Card.Hue = picture.Hue;
    }

    protected override void Describe() => Card.Title = Language.GetTranslatedFlavorName(iceCreamDic.Get(Id).Name);

    protected override void OnPaymentSuccess()
    {
        base.OnPaymentSuccess();
        achievementReporter.Report(Achievement.Id.Flavor);
    }

    private static FlavorPicture PictureOf(Key id) => id switch
    {
        Key.Vanilla => FlavorPicture.Vanilla,
        Key.Strawberry => FlavorPicture.Strawberry,
        Key.Chocolate => FlavorPicture.Chocolate,
        Key.Mint => FlavorPicture.Mint,
        Key.Banana => FlavorPicture.Banana,
        Key.GreenTea => FlavorPicture.GreenTea,
        _ => throw new ArgumentOutOfRangeException(nameof(id), id, null),
    };
}
