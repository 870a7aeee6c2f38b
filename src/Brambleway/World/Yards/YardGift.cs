/*
 * Shows a decoration on a yard and fades it as the yard becomes or ceases to be an unfurnished
 * lawn. Build puts a transparent picture and this component on one object; Created finds that
 * picture, and Updated then steers its opacity and sprite.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>Decorates a yard that was bought, until the player puts something there or paves it.</summary>
public sealed class YardGift(Yard yard, YardFloor floor, Sprite summer, Sprite winter) : Component
{
    private const float FadeSeconds = .5f;

    private static readonly SpriteStorage Storage = new() { Finest = .7f };

    [Inject] private readonly FurnitureGameObjectList furniture = null!;
    [Inject] private readonly SnowingPlayer weather = null!;

    private Picture picture = null!;

    private bool IsDue => floor.IsLawn && furniture.PlacedIn(yard.Id).Count == 0;

    /// <summary>There are two pictures for each season; the gates of the other two sides are mirrored.</summary>
    public static SceneObject Build(SpriteCache spriteCache, Yard yard, YardFloor floor, int order)
    {
        // Slot (1, -2) is mirrored, as 2 > 1, and not below, as -2 < 0; on a diagonal such as (2,
        // 2), X decides.
        var isMirrored = MathF.Abs(yard.Slot.Y) > MathF.Abs(yard.Slot.X);
        var isBelow = (isMirrored ? yard.Slot.Y : yard.Slot.X) > 0;
        return new(nameof(YardGift))
        {
            Position = floor.BackCorner,
            Scale = new(isMirrored ? -1 : 1, 1),
            Components = [new Picture { Order = order, Alpha = 0 }, new YardGift(yard, floor, Look(isWinter: false), Look(isWinter: true))],
        };

        // The key leaves out the mirroring, which Scale does, so yards can share these sprites.
        Sprite Look(bool isWinter) => spriteCache.Get(
            $"YardGift/{isBelow}/{isWinter}",
            scale => Turf.RenderGift(isBelow, isWinter, scale),
            Land.Unit,
            Layer.World,
            Yard.Ground,
            Storage);
    }

    protected override void Created() => picture = Object.Get<Picture>();

    protected override void Updated(float seconds)
    {
        var isDue = IsDue;
        if (!isDue && picture.Sprite == null)
            return;
        // A frame of .1 s moves the opacity by .2; a change midway turns back from the current
        // value.
        picture.Alpha = Math.Clamp(picture.Alpha + (isDue ? seconds : -seconds) / FadeSeconds, 0, 1);
        // Clearing the sprite at zero lets the early return above skip later frames.
        picture.Sprite = picture.Alpha > 0 ? LookIn(weather.IsWinter) : null;
        if (isDue && weather.IsTurning)
            Stage.SpriteCache.Request(LookIn(!weather.IsWinter));
    }

    private Sprite LookIn(bool isWinter) => isWinter ? winter : summer;
}
