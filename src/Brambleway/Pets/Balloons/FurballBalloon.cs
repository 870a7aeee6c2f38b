using Art;
using Engine;

namespace Brambleway;

/// <summary>Shows that a pet wants to be combed, and how many fur balls it has; each tap combs out one of them.</summary>
public sealed class FurballBalloon(SceneObject badge, Label number) : TapBalloon
{
    /// <summary>Two digits at full size would be wider than the badge.</summary>
    private const float TwoDigitScale = .56f;

    /// <summary>The last fur ball needs no number.</summary>
    public int Count
    {
        set
        {
            badge.Active = value > 1;
            number.Text = value > 1 ? $"{value}" : "";
            number.Scale = new(value > 9 ? TwoDigitScale : 1);
        }
    }

    public static SceneObject Build(SpriteCache spriteCache)
    {
        var number = BalloonLook.Number(Theme.Paper);
        var badge = BalloonLook.Badge(spriteCache, "Count", BalloonArt.Counter, number);
        return BalloonLook.Build(
            spriteCache, new FurballBalloon(badge, number), [BalloonLook.Part(spriteCache, "Comb", BalloonArt.Comb, scale: .84f)], badge);
    }
}
