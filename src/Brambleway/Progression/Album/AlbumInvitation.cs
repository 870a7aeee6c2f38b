using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>A photo of every pet, sorted by breed.</summary>
public sealed class AlbumInvitation : UpdatableUIView
{
    private readonly List<AlbumInvitationPhotoElement> photos = [];
    private readonly Table table = new("Photos", 2) { Gap = AlbumProfile.Gutter, RowGap = 56 };
    private readonly Label empty = new("Empty", Language.Id.BeFriendsWithAnimalsFirst.Text(), FontSize.Label) { Color = Theme.Hint, Width = 460 };

    [Inject] private readonly Pet pet = null!;

    public Column Build() => new(nameof(AlbumInvitation)) { Components = [this], Children = [table, empty] };

    public override void UpdateView()
    {
        pet.SortByBreed();
        while (photos.Count < pet.All.Count)
        {
            var photo = new AlbumInvitationPhotoElement(photos.Count);
            photos.Add(photo);
            table.Add(photo.Photo);
        }
        foreach (var (photo, record) in photos.Zip(pet.All))
            photo.Record = record;
        empty.Active = photos.Count == 0;
        base.UpdateView();
    }
}
