using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>A tap on this photo invites its pet into the park, or sends it home.</summary>
public sealed class AlbumInvitationPhotoElement(int place) : UpdatableUIView
{
    public const float Height = 474;

    private readonly AlbumPhoto photo = new("Photo", captionHeight: 104, place);
    private readonly Label name =
        new("Name", size: FontSize.Label) { Pin = new(0, 0, 30, 20), Width = 320, Height = 64, Wraps = false, Align = 0, IsPlain = true };
    private readonly Seal check = new() { Name = "Check", Pin = new(1, 0, -26, 16) };

    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly BreedInfoPopUp breedInfoPopUp = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private Pet.Data Record => pet.All[place];

    public AlbumPhoto Build()
    {
        photo.Clicked = OnClick;
        photo.Add(name);
        photo.Add(new Well("Box") { Pin = new(1, 0, -30, 20), Width = 64, Height = 64 });
        photo.Add(check);
        photo.Add(this);
        return photo;
    }

    public override void UpdateView()
    {
        photo.Show(Record.breed, isKnown: true, Record.costumes);
        (name.Text, check.Active) = (breedInfoPopUp.NameOf(Record.breed), pet.IsInvited(Record));
        base.UpdateView();
    }

    private void OnClick()
    {
        if (pet.IsInvited(Record))
            pet.Disinvite(Record.instanceId);
        else
            pet.Invite(Record.instanceId);
        soundPlayer.PlayOneShotEffect(SoundId.Toggle);
        UpdateView();
        if (check.Active)
            check.Punch(.35f, .3f).InRealTime();
    }
}
