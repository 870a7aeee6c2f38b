using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>A photo of every pet, sorted by breed.</summary>
public sealed class AlbumInvitation : UpdatableUIView
{
    private readonly AlbumGrid grid = new(nameof(AlbumInvitation), new(470, 474), rowGap: 48);

    [Inject] private readonly Pet pet = null!;

    public Layers Build() => grid.Build(nameof(AlbumInvitation), this);

    public override void UpdateView()
    {
        pet.SortByBreed();
        AddPlaces();
    }

    protected override void Updated(float seconds) => AddPlaces();

    /// <summary>Blank places fill the pages in view, of which a larger window has larger ones.</summary>
    private void AddPlaces()
    {
        for (var place = grid.Count; place < grid.CountWithBlanks(pet.All.Count); place++)
            AddPlace(place);
    }

    private void AddPlace(int place) => grid.AddCell($"Invitation{place}", () => new AlbumInvitationPhotoElement(place).Build());
}
