/*
 * Puts the population controller, one object per catalog row and the flyer effect into the world,
 * and binds what they inject. Ownership, area names and settings are bound for the whole
 * application, but the two lists with the play, because they hold objects of its scene.
 */
using Engine;

namespace Brambleway;

/// <summary>The places outside the park and the animals that visit them.</summary>
public sealed class WildlifeInstaller(SpriteCache spriteCache) : PlayInstaller
{
    public override IEnumerable<SceneObject> World =>
    [
        Stand(new WildlifePopulationController()),
        new("WildlifeAreas") { Children = [.. WildlifeAreaCatalog.Rows.Select(new WildlifeScene(spriteCache).Build)] },
        FlyerEffect.Build(spriteCache),
    ];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Single<WildlifeArea.Persistence>()
        .Single<WildlifeAreaScriptableDictionary>()
        .Instance(new WildlifePopulationController.Settings());

    public override void Bind(PlayBindings play) => play
        .Single<WildlifeList>()
        .Single<WildlifeAreaList>();
}
