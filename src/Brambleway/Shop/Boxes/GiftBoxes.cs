/*
 * Creates both gift box sections, each with its own currency, texts and colours, and returns them
 * separately so that the caller can place them.
 */
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The shop's sections with the special box and the Christmas box.</summary>
public static class GiftBoxes
{
    public static (Element Special, Element Christmas) Build()
    {
        var special = new GiftBoxCard<SpecialBox>(new(PaymentMethod.BestFriendCoupon), Language.Id.SpecialBoxDescription);
        var christmas = new GiftBoxCard<ChristmasBox>(new(PaymentMethod.ChristmasCandy), Language.Id.ChristmasSpecialBoxDescription);
        // Links the two descriptions, whose texts differ in length, so that they are shown in one
        // size.
        Label.ShareSize(special.Description, christmas.Description);
        return (
            special.Build(Language.Id.SpecialBox, ParcelStyle.Special, Theme.Love, ParcelStyle.Special.Tape.Light(.65f)),
            christmas.Build(Language.Id.ChristmasSpecialBox, ParcelStyle.Christmas, ParcelStyle.Christmas.Paper, Tone.Hex("BCDCF6")));
    }
}
