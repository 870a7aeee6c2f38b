using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>A photo of every pet, sorted by breed.</summary>
public sealed class AlbumInvitation : UpdatableUIView
{
    private readonly AlbumGrid grid = new(AlbumInvitationPhotoElement.Height);
    private readonly Label empty =
        new("Empty", Language.Id.BeFriendsWithAnimalsFirst.Text(), FontSize.Label) { Color = Theme.Hint, Width = 460 };

    [Inject] private readonly Pet pet = null!;

    public Column Build() => new(nameof(AlbumInvitation)) { Components = [this], Children = [grid.Build("Photos"), empty] };

    public override void UpdateView()
    {
        pet.SortByBreed();
        foreach (var place in Enumerable.Range(0, pet.All.Count).Skip(grid.Count))
            grid.AddCell($"Invitation{place}", () => new AlbumInvitationPhotoElement(place).Build());
        empty.Active = grid.Count == 0;
        base.UpdateView();
    }
}
