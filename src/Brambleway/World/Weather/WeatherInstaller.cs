using Engine;

namespace Brambleway;

/// <summary>The snow, the draw of the weather and the winter event.</summary>
public sealed class WeatherInstaller(SpriteCache spriteCache) : PlayInstaller
{
    /// <summary>The weather starts before the event; otherwise it would stop the event's snow.</summary>
    public override IEnumerable<SceneObject> World =>
    [
        new("SnowingPlayer") { Components = [new SnowingPlayer()], Children = Snowfall.Build(spriteCache) },
        SeasonMist.Build(),
        Stand(new WeatherSystem()),
        Stand(new ChristmasEvent()),
    ];
}
