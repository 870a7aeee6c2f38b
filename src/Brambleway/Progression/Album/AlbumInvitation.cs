using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>A photo of every pet, sorted by breed.</summary>
public sealed class AlbumInvitation : UpdatableUIView
{
    /// <summary>Blank places fill the first pages.</summary>
    private const int FewestPlaces = 6;

    private readonly AlbumGrid grid = new(AlbumInvitationPhotoElement.Height, rowGap: 48);

    [Inject] private readonly Pet pet = null!;

    public Column Build() => new(nameof(AlbumInvitation)) { Components = [this], Children = [grid.Build("Photos")] };

    public override void UpdateView()
    {
        pet.SortByBreed();
        foreach (var place in Enumerable.Range(0, Math.Max(FewestPlaces, pet.All.Count)).Skip(grid.Count))
            grid.AddCell($"Invitation{place}", () => new AlbumInvitationPhotoElement(place).Build());
        base.UpdateView();
    }
}
