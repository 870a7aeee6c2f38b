using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The shop's sections with the special box and the Christmas box.</summary>
public static class GiftBoxes
{
    public static Element Special() => new GiftBoxCard<SpecialBox>(new(PaymentMethod.BestFriendCoupon))
        .Build(Language.Id.SpecialBox, Language.Id.SpecialBoxDescription, ParcelStyle.Special);

    public static Element Christmas() => new GiftBoxCard<ChristmasBox>(new(PaymentMethod.ChristmasCandy))
        .Build(Language.Id.ChristmasSpecialBox, Language.Id.ChristmasSpecialBoxDescription, ParcelStyle.Christmas);
}
