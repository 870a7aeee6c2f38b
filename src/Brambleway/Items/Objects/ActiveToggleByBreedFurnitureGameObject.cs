namespace Brambleway;

/// <summary>Furniture for two friends, each of whom changes a part of its look.</summary>
public sealed class ActiveToggleByBreedFurnitureGameObject : AttachableFurnitureGameObject
{
    protected override void OnAttach() => ShowGuests();

    protected override void OnDetach() => ShowGuests();

    private void ShowGuests() => Show(Slots.Select(slot => slot.PetGO).OfType<PetGameObject>().ToArray() switch
    {
        [] => "",
        [var only] => $"{only.Breed}",
        _ => ItemSprites.Visited,
    });
}
