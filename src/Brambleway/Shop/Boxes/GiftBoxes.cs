using Art;
using Engine;
using Vesk.Localize;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>The shop's sections with the special box and the Christmas box.</summary>
public static class GiftBoxes
{
    public static Element Special() => new GiftBoxCard<SpecialBox>(new(PaymentMethod.BestFriendCoupon), Step.BuySpecialBox)
        .Build(Language.Id.SpecialBox, Language.Id.SpecialBoxDescription, ParcelStyle.Special);

    public static Element Christmas() => new GiftBoxCard<ChristmasBox>(new(PaymentMethod.ChristmasCandy), Step.BuyChristmasBox)
        .Build(Language.Id.ChristmasSpecialBox, Language.Id.ChristmasSpecialBoxDescription, ParcelStyle.Christmas);
}
