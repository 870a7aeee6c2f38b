/*
 * Decides at the start of a visit what the guest leaves, shows it on the table, and turns it into
 * balloons at the hand-over. LayOut draws the amounts and HandOver only displays them.
 * OrderPayment.Settle reads the same Coupons and Candies just before the Evaluator publishes its
 * result, so what is credited matches what is shown.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Util;

namespace Brambleway;

/// <summary>What guests leave on the table: coupons from a pet, and a candy while it snows.</summary>
public sealed class Returns(SceneObject[] flowers, SceneObject candy) : Component
{
    /// <summary>
    /// There is one flower picture for each possible count, so the weights in Settings.CouponProbs
    /// must not have more entries than this.
    /// </summary>
    private const int MostCoupons = 3;

    /// <summary>Three flowers spread by 1.3 to each side and would hide the candy.</summary>
    private const float FlowersX = .75f;
    private const float CandyX = -1.1f;

    /// <summary>Both amounts appear between the candle on the left and the tip jar on the right.</summary>
    private const float BalloonsApart = 3.1f;

    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly SnowingPlayer snowingPlayer = null!;
    [Inject] private readonly GetBalloons getBalloons = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Evaluator.EvaluateCompleteSubject evaluateCompleteSubject = null!;

    /// <summary>
    /// Stays set after the hand-over, until the next LayOut replaces it.
    /// </summary>
    public int Coupons { get; private set; }

    public int Candies { get; private set; }

    public static SceneObject Build(KitchenSprites sprites, float x, float y)
    {
        const int order = GuestStation.OnTableOrder;
        var flowers = Enumerable.Range(0, MostCoupons).Select(i => sprites.Show($"Flowers{i + 1}", Till.Flowers(i + 1), order)).ToArray();
        foreach (var bunch in flowers)
            bunch.Position = new(FlowersX, 0);
        var candy = sprites.Show("Candy", Till.Candy, order + 1, CandyX, .2f, isOutlined: false);
        return new(nameof(Returns)) { Position = new(x, y), Components = [new Returns(flowers, candy)], Children = [.. flowers, candy] };
    }

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(LayOut));
        Own(evaluateCompleteSubject.Stream.Subscribe(_ => HandOver()));
    }

    private void LayOut(Kitchen.TransitSubject.Event visit)
    {
        Candies = snowingPlayer.IsPlaying ? 1 : 0;
        // The drawn index starts at 0, so a pet leaves at least one coupon. With the default
        // weights, which add up to 100, one coupon comes in 50 of 100 draws, two in 35 and three
        // in 15.
        Coupons = visit.Guest is PetGameObject ? random.IndexOfProbabilisticRandom(settings.CouponProbs) + 1 : 0;
        ShowGifts(Coupons, Candies);
    }

    private void HandOver()
    {
        var (hasCandy, hasCoupons) = (Candies > 0, Coupons > 0);
        // Zero matches no flower picture and hides the candy, so the table is cleared before the
        // balloons appear.
        ShowGifts(0, 0);
        // Stopped once, ahead of both calls; doing it inside Show would remove the candy's balloon
        // when the coupons follow.
        if (hasCandy || hasCoupons)
            getBalloons.StopAll();
        if (hasCandy)
            Show(Candies, Currency.Candy, SoundId.ChristmasCandy, 0);
        // Coupons move aside only when a candy balloon already takes the place at 0.
        if (hasCoupons)
            Show(Coupons, Currency.Coupon, SoundId.FlowerGift, hasCandy ? BalloonsApart : 0);
    }

    private void ShowGifts(int couponCount, int candyCount)
    {
        for (var i = 0; i < flowers.Length; i++)
            flowers[i].Active = i + 1 == couponCount;
        candy.Active = candyCount > 0;
    }

    private void Show(int amount, Action<Pen> icon, string sound, float x)
    {
        var place = Vector2.Transform(new(x, .9f), Object.ToWorld);
        getBalloons.Show(place, amount, GuestStation.SignOrder + 10, icon, Object, scale: 1.4f, deltaY: .5f * KitchenLayout.Scale);
        soundPlayer.PlayOneShotEffect(sound);
    }

    public sealed record Settings
    {
        /// <summary>The weights of one, two and three coupons.</summary>
        public IReadOnlyList<int> CouponProbs { get; init; } = [50, 35, 15];
    }
}
