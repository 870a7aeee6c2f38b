using Art;
using Engine;
using Vesk.Persistence;
using Key = Brambleway.IceCreamScriptableDictionary.Key;

namespace Brambleway;

public sealed class ShopFlavor(Key id) : UnlockRow<Key>($"{id}Flavor", id, PaymentMethod.Coin)
{
    [Inject] private readonly IceCreamScriptableDictionary iceCreamDic = null!;
    [Inject] private readonly IceCreamPersistence iceCreamPersistence = null!;
    [Inject] private readonly AchievementReporter achievementReporter = null!;

    public override int Price => iceCreamDic.Get(Id).Price;

    protected override int UnlockLevel => LevelContents.GetLevel(Id);

    protected override EnumOwnPersistence<Key> Owned => iceCreamPersistence;

    protected override void ShowPicture()
    {
        Card.SetPicture(new Icon(iceCreamDic.Get(Id).OrderThumb, 180));
        Card.Hue = Tone.Sky;
    }

    protected override void Describe() => Card.Title = Language.GetTranslatedFlavorName(iceCreamDic.Get(Id).Name);

    protected override void OnPaymentSuccess()
    {
        base.OnPaymentSuccess();
        achievementReporter.Report(Achievement.Id.Flavor);
    }
}
