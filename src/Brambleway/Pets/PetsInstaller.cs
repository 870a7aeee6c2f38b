/*
 * Supplies the pet part of the play scene: the directors and balloon displays for the world, a
 * context menu, a status view and the pop-up for a new friend. World, Hud, Corner and Dialogs make
 * new objects at each read, so reading one twice gives a second set. Install is static and needs
 * no SpriteCache; it binds the pet services and their settings to the application's container.
 */
using Engine;

namespace Brambleway;

/// <summary>The player's pets, their seats and their menus.</summary>
public sealed class PetsInstaller(SpriteCache spriteCache) : PlayInstaller
{
    public override IEnumerable<SceneObject> World =>
    [
        new("PetPool"),
        Stand(new PetAttacher()),
        Stand(new PetCreator()),
        Stand(new TamedDirector()),
        Stand(new Attention()),
        Stand(new PetHunger()),
        Stand(new PetFurballs()),
        Stand(new GuestsInSight()),
        Stand(new AnimalsBehindSpeaker()),
        Stand(new BalloonVisibility()),
        Stand(new WantIceCreamBalloons()),
        Stand(new PicnicTipBalloons()),
        Stand(new FurballBalloons()),
        Stand(new FeedbackBalloons()),
        Stand(new BigGetBalloons()),
        OrderBalloon.Build(spriteCache),
    ];

    public override IEnumerable<Element> Hud => [GuestContextMenu.Build()];

    public override IEnumerable<Element> Corner => [WildlifeStatusView.Build()];

    public override IEnumerable<Element> Dialogs => [Place(new TamedPopUp())];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Single<BreedScriptableDictionary>()
        .Instance(new BreedOwnableCountPersistence.Settings())
        .Single<BreedOwnableCountPersistence>()
        .Instance(new PetAttacher.Settings())
        .Instance(new PetGameObject.Settings())
        .Single<Pet>()
        .Single<Pet.Persistence>();

    /// <summary>
    /// The string repeats the name of the first object in World, so change both together.
    /// </summary>
    public override void Bind(PlayBindings play) => play
        .Place("PetPool");
}
