using Art;
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shows an animal beside its place on the map, until all that live there have become pets.</summary>
public sealed class MapResident(WildlifeAreaCatalog.Row row) : UpdatableUIView
{
    [Inject] private readonly BreedOwnableCountPersistence owned = null!;

    public override void UpdateView()
    {
        var untamed = row.Slots.FirstOrDefault(slot => owned.IsMoreOwnable(slot.Breed));
        ((MapPlace)Object).ShowResident(untamed == null ? null : new(Breeds.Get($"{untamed.Breed}"), Pose.Sit));
    }
}
