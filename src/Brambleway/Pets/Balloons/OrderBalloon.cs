/*
 * Runs a decorative spin of cream and cone pictures. Created draws the sprites once, and Show
 * opens the balloon with a still pair, which Swap starts to change when the growing has ended.
 * After about two seconds the spin stops by itself, but the last pair stays up until Hide is
 * called.
 */
using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Spins creams and cones like a slot machine over the guest who is ordering. It does not show the real order.</summary>
public sealed class OrderBalloon(Picture creamThumb, Picture coneThumb) : Component
{
    private const float SpinSeconds = 2;
    private const float CurveStep = .02f;
    private const float ThumbScale = .9f;

    /// <summary>Seconds between two swaps: the spin slows down.</summary>
    private static readonly Curve SlotAnimEase = new(new(0, .035f), new(.3f, .16f, .8f), new(1, .4f));

    [Inject] private readonly Random random = null!;

    private Sprite[] creams = [];
    private Sprite[] cones = [];
    private BalloonLook look = null!;
    private Routine? swapping;

    /// <summary>
    /// Needs look, which is set in Created, so it cannot be read before that.
    /// </summary>
    public bool IsShowing => look.Balloon.Active;

    public static SceneObject Build(SpriteCache spriteCache)
    {
        var cone = BalloonLook.Part(spriteCache, "ConeThumb", null, order: 2, ThumbScale);
        var cream = BalloonLook.Part(spriteCache, "CreamThumb", null, order: 3, ThumbScale);
        var disc = BalloonLook.Part(spriteCache, "Disc", BalloonArt.Disc, order: 1);
        return BalloonLook.Build(spriteCache, new OrderBalloon(cream.Get<Picture>(), cone.Get<Picture>()), [disc, cone, cream]);
    }

    public void Show(SceneObject anchor)
    {
        // A spin left from an earlier Show would go on changing the pictures while the balloon
        // grows.
        swapping?.Stop();
        // The last of each array, vanilla and the waffle cone, stands still during the growing.
        creamThumb.Sprite = creams[^1];
        coneThumb.Sprite = cones[^1];
        foreach (var sprite in creams.Concat(cones))
            Stage.SpriteCache.Request(sprite);
        look.Open(anchor);
        look.Grow().OnEnd(() =>
        {
            look.Icon.Scale = Vector2.One;
            StartRoutine(ref swapping, Swap());
        });
    }

    public void Hide()
    {
        swapping?.Stop();
        creamThumb.Sprite = coneThumb.Sprite = null;
        look.Close();
    }

    protected override void Created()
    {
        look = Object.Get<BalloonLook>();
        creamThumb.Object.Position = coneThumb.Object.Position = new(0, -4 * ItemLook.Unit);
        var flavors = new[] { SoftServe.Strawberry, SoftServe.Mint, SoftServe.Chocolate, SoftServe.Vanilla };
        creams = Thumbs("Cream", Array.ConvertAll(flavors, BalloonArt.Cream));
        cones = Thumbs("Cone", [BalloonArt.Holder(Cones.Cocoa), BalloonArt.Holder(Cones.Wafer), BalloonArt.Holder(Cones.Waffle)]);
    }

    /// <summary>
    /// The index gives each drawing its own name, from Cream0 to Cream3 and from Cone0 to Cone2.
    /// </summary>
    private Sprite[] Thumbs(string name, Action<Pen>[] drawings) =>
        [.. drawings.Select((draw, i) => BalloonLook.SpriteOf(Stage.SpriteCache, draw, $"{name}{i}"))];

    private IEnumerable<Wait> Swap()
    {
        // Only the starting points are random. From there both run through their arrays in order,
        // and the remainder wraps them round.
        var (cream, cone) = (random.Next(creams.Length), random.Next(cones.Length));
        // The curve is read by the number of rounds, not by the time passed: x is 0, .02, .04 and
        // so on. The first round pauses twice for .035 seconds and leaves 1.93 of the 2 seconds.
        // The time is checked only between rounds, so the last round may run a little over.
        for (var (x, rest) = (0f, SpinSeconds); rest > 0; x += CurveStep)
        {
            var pause = SlotAnimEase.At(x);
            creamThumb.Sprite = creams[cream++ % creams.Length];
            yield return Wait.Seconds(pause);
            coneThumb.Sprite = cones[cone++ % cones.Length];
            yield return Wait.Seconds(pause);
            rest -= 2 * pause;
        }
    }
}
