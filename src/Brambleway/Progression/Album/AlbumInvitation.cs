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
        FitPlaces();
    }

    protected override void Updated(float seconds) => FitPlaces();

    /// <summary>
    /// Blank places fill the pages in view, of which a larger window has larger ones. There is always at least one, to say where the next
    /// friend lives.
    /// </summary>
    private void FitPlaces()
    {
        var count = grid.CountWithBlanks(pet.All.Count + 1);
        for (var place = grid.Count; place < count; place++)
            AddPlace(place);
        while (grid.Count > count)
            grid.RemoveLastCell();
    }

    private void AddPlace(int place) => grid.AddCell($"Invitation{place}", () => new AlbumInvitationPhotoElement(place).Build());
}
