using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Shows that a pet wants to be combed, and how many fur balls it has; each tap combs out one of them.</summary>
public sealed class FurballBalloon : TapBalloon
{
    private readonly Label count = new("Words", size: FontSize.Heading) { Color = Theme.Paper, Rim = Theme.Text, Wraps = false };

    /// <summary>The last fur ball needs no number.</summary>
    public int Count
    {
        set => count.Text = value > 1 ? $"{value}" : "";
    }

    public static SceneObject Build(SpriteCache spriteCache)
    {
        var balloon = new FurballBalloon();
        return BalloonLook.Build(
            spriteCache,
            balloon,
            [
                BalloonLook.Part(spriteCache, "Comb", BalloonArt.Comb, scale: .84f),
                new Element("Count")
                {
                    Position = new Vector2(34, -30) * ItemLook.Unit,
                    Scale = new(ItemLook.Unit),
                    Components = [new Canvas { Order = 3 }],
                    Children = [balloon.count],
                },
            ]);
    }
}
