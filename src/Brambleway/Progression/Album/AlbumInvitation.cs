using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>A photo of every pet, sorted by breed.</summary>
public sealed class AlbumInvitation : UpdatableUIView
{
    private readonly AlbumGrid grid = new(AlbumInvitationPhotoElement.Height);
    private readonly AlbumPhoto empty = new("Empty", captionHeight: 104, number: 1) { Pin = Pin.Left };

    [Inject] private readonly Pet pet = null!;

    public Column Build()
    {
        empty.Show(BreedScriptableDictionary.Key.Goldie, isKnown: false, worn: null);
        empty.Add(new Label("Words", Language.Id.BeFriendsWithAnimalsFirst.Text()) { Pin = new(.5f, 0, 0, 12), Width = 430, Height = 84 });
        return new(nameof(AlbumInvitation)) { Components = [this], Children = [grid.Build("Photos"), empty] };
    }

    public override void UpdateView()
    {
        pet.SortByBreed();
        foreach (var place in Enumerable.Range(0, pet.All.Count).Skip(grid.Count))
            grid.AddCell($"Invitation{place}", () => new AlbumInvitationPhotoElement(place).Build());
        empty.Active = grid.Count == 0;
        base.UpdateView();
    }
}
