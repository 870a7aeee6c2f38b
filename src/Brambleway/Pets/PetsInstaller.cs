using Engine;

namespace Brambleway;

/// <summary>The player's pets, their seats and their menus.</summary>
public sealed class PetsInstaller : PlayInstaller
{
    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) => container
        .Single<BreedScriptableDictionary>()
        .Instance(new BreedOwnableCountPersistence.Settings())
        .Single<BreedOwnableCountPersistence>()
        .Single<Pet>()
        .Single<Pet.Persistence>()
        .Single<Pet.StatusChangeSubject>()
        .Single<Pet.LevelUpSubject>()
        .Single<Pet.InviteSubject>()
        .Single<Pet.DisinviteSubject>()
        .Single<Pet.ChangeCostumeSubject>();

    public override void Bind(PlayBindings play) => play
        .Single<PetCreator>()
        .Single<PetCreator.TamingSubject>();
}
