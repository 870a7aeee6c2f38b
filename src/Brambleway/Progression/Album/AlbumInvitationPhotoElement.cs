using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>A tap on this photo invites its pet into the park, or sends it home.</summary>
public sealed class AlbumInvitationPhotoElement : UpdatableUIView
{
    private readonly Label name = new("Name", size: FontSize.Label) { Pin = new(0, 0, 30, 20), Width = 320, Height = 64, Wraps = false, Align = 0, IsPlain = true };
    private readonly Seal check = new() { Name = "Check", Pin = new(1, 0, -26, 16) };

    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly BreedInfoPopUp breedInfoPopUp = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    public AlbumInvitationPhotoElement(int place)
    {
        Photo = new($"Invitation{place}", captionHeight: 104, place) { Clicked = OnClick };
        Photo.Add(name);
        Photo.Add(new Well("Box") { Pin = new(1, 0, -30, 20), Width = 64, Height = 64 });
        Photo.Add(check);
        Photo.Add(this);
    }

    public AlbumPhoto Photo { get; }

    public Pet.Data? Record
    {
        get;
        set
        {
            field = value;
            if (IsEnabled)
                UpdateView();
        }
    }

    public override void UpdateView()
    {
        if (Record == null)
            return;
        Photo.Show(Record.breed, isKnown: true, Record.costumes);
        (name.Text, check.Active) = (breedInfoPopUp.NameOf(Record.breed), pet.IsInvited(Record));
        base.UpdateView();
    }

    private void OnClick()
    {
        if (pet.IsInvited(Record!))
            pet.Disinvite(Record!.instanceId);
        else
            pet.Invite(Record!.instanceId);
        soundPlayer.PlayOneShotEffect(SoundId.Toggle);
        UpdateView();
        if (check.Active)
            check.Punch(.35f, .3f).InRealTime();
    }
}
