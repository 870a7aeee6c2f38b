/*
 * Shows the discount dialog over the park, taps the reduced price and photographs the
 * advertisement two seconds later and the result after four more.
 */
using Art;
using Brambleway;

namespace Tour;

/// <summary>A yard for sale, and the advertisement that makes it cheaper.</summary>
public sealed class OfferStops : Stops
{
    protected override void Visit()
    {
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 2);
        Play.Get<DiscountRewardAdsDialog>()
            .SetReward(new(
                new Photo("Yard", scale => Lots.Render(1, 1, scale * .45f)) { Wide = true, Height = 420 }, "A new yard", 1500, 1050, 30))
            .Show();
        Play.Wait(seconds: 1);
        Photograph("dialog");
        Play.Tap("DiscountRewardAdsDialog/Container/Panel/Offer/Prices/Discounted/DiscountedPrice");
        Play.Wait(seconds: 2);
        Photograph("begun");
        Play.Wait(seconds: 4);
        Photograph("earned");
    }
}
