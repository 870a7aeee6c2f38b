namespace Brambleway;

/// <summary>Puts all that the player has into the park before it can be seen.</summary>
public sealed class ParkSetup(
    LevelContentsUnlocker unlocker,
    Areas areas,
    InGameGameIniter firstYard,
    SavedEditablePlacer savedThings,
    PetAttacher pets,
    IsoSpriteSortingManager sorting)
{
    public void PlaceAll()
    {
        unlocker.UnlockToCurrentLevel();
        areas.Move(Areas.Id.My);
        firstYard.Init();
        savedThings.Place();
        pets.AttachAll();
        sorting.StartSorting();
    }
}
