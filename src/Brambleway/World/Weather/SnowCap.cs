using Art;
using Engine;

namespace Brambleway;

/// <summary>Snow that settles on the upper edge of a plate of the HUD while it snows. The kitchen, which is indoors, shows none.</summary>
public sealed class SnowCap(Element drift) : Component
{
    private const float SettleSeconds = 3;

    [Inject] private readonly SnowingPlayer snow = null!;
    [Inject] private readonly SubScene subScene = null!;

    /// <summary>A drift for the upper edge of its parent.</summary>
    public static Drawing Drift(float height) =>
        new("SnowDrift", Snowflakes.Drift) { Pin = new(.5f, 1, 0, height * .5f), Height = height, Wide = true };

    /// <param name="margins">Keep the snow off round corners.</param>
    public static Element Build(float height = 52, Insets margins = default)
    {
        var drift = Drift(height);
        drift.Opacity = 0;
        return new Layers(nameof(SnowCap)) { Inset = margins, Components = [new SnowCap(drift)], Children = [drift] };
    }

    protected override void Updated(float seconds)
    {
        drift.Opacity = Math.Clamp(drift.Opacity + (snow.IsPlaying ? seconds : -seconds) / SettleSeconds, 0, 1);
        drift.Active = drift.Opacity > 0 && subScene.Current != SubScene.Scene.Kitchen;
    }
}
