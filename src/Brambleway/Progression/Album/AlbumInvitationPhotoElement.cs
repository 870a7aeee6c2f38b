/*
 * Fills one place of the invitation page with either a pet's photo or a blank, depending on
 * whether its index is below the number of pets. Build puts both into one container and hooks the
 * photo's click; UpdateView then activates one of them and fills it through ShowPet or ShowBlank.
 * A click changes the invitation in Pet and runs UpdateView again, so the photo shows the state
 * read back from Pet and not an assumed one.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>
/// A tap on this photo invites its pet into the park, or sends it home. A place without a pet hints at the next friend and where it
/// lives; the first one explains the page to a player who has few friends.
/// </summary>
public sealed class AlbumInvitationPhotoElement(int place) : UpdatableUIView
{
    private const int FewFriends = 3;

    private readonly AlbumPhoto photo = new("Photo", captionHeight: 104, place);
    private readonly Label name =
        new("Name", size: FontSize.Label)
        {
            Pin = new(0, 0, 30, 46),
            SizeDelta = new(-150, 54),
            Wide = true,
            Wraps = false,
            Align = 0,
            IsPlain = true,
        };
    /// <summary>
    /// Shares its corner with the home icon; ShowPet activates exactly one of the two. The name and
    /// the whereabouts are 150 narrower than the photo, which keeps their text clear of that
    /// corner.
    /// </summary>
    private readonly Seal check = new() { Name = "Check", Pin = new(1, 0, -26, 16) };
    private readonly Icon home = new(Icons.Home, 72) { Name = "Home", Pin = new(1, 0, -26, 16) };
    private readonly Label whereabouts =
        new("Whereabouts", size: FontSize.Small)
        {
            Pin = new(0, 0, 30, 12),
            SizeDelta = new(-150, 40),
            Wide = true,
            Wraps = false,
            Align = 0,
            Color = Theme.Hint,
        };
    private readonly Label explanation = new("Explanation", Language.Id.AlbumInvitations.Text())
    {
        Inset = new(40, 40, 40, 110),
        Color = Theme.Hint,
    };
    private readonly Label caption = new("Caption", Language.Id.WhereToFind.Text(), FontSize.Small) { Color = Theme.Hint, Wraps = false };
    private readonly Icon map = new(Icons.Map, 52);
    private readonly Label blankWords = new("Words") { Color = Theme.Hint };
    private readonly BlankPlace blank = new(place);

    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly PetAttacher petAttacher = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly WildlifeAreaScriptableDictionary areaDic = null!;
    [Inject] private readonly BreedInfoPopUp breedInfoPopUp = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    /// <summary>
    /// Looked up at each use, since AlbumInvitation sorts the pets by breed and the index may then
    /// belong to another pet. It needs place to be below the number of pets, which UpdateView
    /// ensures before it calls ShowPet.
    /// </summary>
    private Pet.Data Record => pet.All[place];

    public Layers Build()
    {
        photo.Clicked = OnClick;
        photo.Add(name);
        photo.Add(home);
        photo.Add(check);
        photo.Add(whereabouts);
        blank.Add(explanation);
        blank.Add(new Column("Hint")
        {
            Pin = new(.5f, 0, 0, 34),
            Wide = true,
            Tall = false,
            Children = [caption, new Row("Place") { Height = 56, Gap = Gaps.S, Children = [map, blankWords] }],
        });
        return new("Content") { Components = [this], Children = [blank, photo] };
    }

    public override void UpdateView()
    {
        photo.Active = place < pet.All.Count;
        blank.Active = place >= pet.All.Count;
        if (photo.Active)
            ShowPet();
        else
            ShowBlank(place - pet.All.Count);
    }

    /// <summary>
    /// The number counts the blanks from 0, starting right after the last pet.
    /// </summary>
    private void ShowBlank(int number)
    {
        // With fewer than three pets the first blank explains the page, and the hints move on by
        // one. With 2 pets, place 2 explains and place 3 hints at the first candidate; with 3
        // pets, place 3 already does.
        var explanations = pet.All.Count < FewFriends ? 1 : 0;
        explanation.Active = number < explanations;
        // The cast to a nullable key makes FirstOrDefault return null once the candidates run out;
        // without it, the default key would pass for a real breed.
        var friend = explanation.Active ? null : NextFriends().Skip(number - explanations).Cast<Key?>().FirstOrDefault();
        blank.Show(friend, explanation.Active);
        map.Active = caption.Active = friend != null;
        // The breed was found through GetLiveIn for some area, and the code relies on its
        // WildlifeArea being set. Without a candidate, only a first blank that does not explain
        // the page gets words.
        if (friend is { } breed)
            blankWords.Text = areaDic.Get(breedDic.Get(breed).WildlifeArea!.Value).Title.Text();
        else
            blankWords.Text = number == 0 && !explanation.Active ? Language.Id.AlbumNextFriend.Text() : "";
    }

    /// <summary>The animals of the nearest places that are no pets yet.</summary>
    private IEnumerable<Key> NextFriends() => Enum.GetValues<WildlifeArea.Id>()
        .Where(area => !WildlifeArea.IsNomad(area))
        .SelectMany(breedDic.GetLiveIn)
        .Where(breed => !pet.IsOwn(breed));

    private void ShowPet()
    {
        photo.Show(Record.Breed, isKnown: true, Record.Costumes);
        name.Text = breedInfoPopUp.NameOf(Record.Breed);
        check.Active = pet.IsInvited(Record);
        home.Active = !check.Active;
        // An invited pet that is not attached counts as seatless; one that is not invited is at
        // home, whatever the attacher says.
        whereabouts.Text = (check.Active, petAttacher.IsAttached(Record.InstanceId)) switch
        {
            (true, true) => Language.Id.AlbumInvited.Text(),
            (true, false) => Language.Id.AlbumSeatless.Text(),
            _ => Language.Id.AlbumAtHome.Text(),
        };
    }

    private void OnClick()
    {
        if (pet.IsInvited(Record))
            pet.Disinvite(Record.InstanceId);
        else
            pet.Invite(Record.InstanceId);
        soundPlayer.PlayOneShotEffect(SoundId.Toggle);
        UpdateView();
        // UpdateView has just set the check from Pet, so the punch plays only if the pet is now
        // invited, and not when it is sent home.
        if (check.Active)
            check.Punch(.35f, .3f).InRealTime();
    }

    private sealed class BlankPlace(int place) : Drawing($"Blank {place}", Paint(place, friend: null, hasText: false))
    {
        /// <summary>
        /// The name holds each value that the painting depends on, so blanks that differ in place,
        /// friend or text have different names in the cache.
        /// </summary>
        public void Show(Key? friend, bool hasText) => Change($"Blank {place} {friend} {hasText}", Paint(place, friend, hasText));

        /// <summary>Static, since the cache keeps the drawing.</summary>
        private static PaintSurface Paint(int place, Key? friend, bool hasText) =>
            (pen, box) => AlbumBook.Blank(pen, box, place, friend is { } breed ? Breeds.Get($"{breed}") : null, hasText);
    }
}
