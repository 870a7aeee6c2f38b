/*
 * Sells an ice cream flavour for coins, with price, name and picture read from the catalogue by
 * the row's id. ShopRow asks for state and price whenever it refreshes the card, so these members
 * look the values up each time. A purchase runs the base class's step before it reports the
 * achievement.
 */
using Art;
using Engine;
using Vesk.Persistence;
using Key = Brambleway.IceCreamScriptableDictionary.Key;

namespace Brambleway;

public sealed class ShopFlavor(Key id) : UnlockRow<Key>($"{id}Flavor", id, PaymentMethod.Coin, CardStyles.Flavor)
{
    [Inject] private readonly IceCreamScriptableDictionary iceCreamDic = null!;
    [Inject] private readonly IceCreamPersistence iceCreamPersistence = null!;
    [Inject] private readonly AchievementReporter achievementReporter = null!;

    public override int Price => iceCreamDic.Get(Id).Price;

    /// <summary>
    /// Below this user level ShopRow locks the button; a level of 0 or less never locks.
    /// </summary>
    protected override int UnlockLevel => LevelContents.GetLevel(Id);

    protected override EnumOwnPersistence<Key> Owned => iceCreamPersistence;

    protected override void ShowPicture()
    {
        var picture = iceCreamDic.Get(Id).Picture;
        Card.SetPicture(new Drawing($"FlavorPicture {Id}", Icon.Paint(picture.Draw, FlavorPicture.Breadth)) { Inset = 6 });
        Card.Hue = picture.Hue;
    }

    protected override void Describe() => Card.Title = Language.GetTranslatedFlavorName(iceCreamDic.Get(Id).Name);

    protected override void OnPaymentSuccess()
    {
        base.OnPaymentSuccess();
        achievementReporter.Report(Achievement.Id.Flavor);
    }
}
