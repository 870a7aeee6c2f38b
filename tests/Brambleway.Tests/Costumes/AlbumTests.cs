/*
 * Tests the album's profile and invitation pages by tapping, typing, turning the wheel and
 * reshaping the window. A test usually prepares pets, opens the park, opens the album on a tab and
 * waits for the movement to end before it looks at objects by their path. Play and Get come from
 * the base class; one test brings a newcomer's player of its own. Local functions read the state
 * of the screen, so the same question can be asked before and after a change.
 */
using Engine;
using Player;
using Vesk.Localize;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class AlbumTests : ShopVisit
{
    /// <summary>
    /// Looked up on each use instead of being kept, so it belongs to the present state of Play.
    /// </summary>
    private Album Album => Play.Get<Album>();

    [Fact]
    public void The_album_opens_on_the_animal_it_was_asked_for()
    {
        Play.OpenPark();
        // The album is asked for by a published request here, not by a call to Open as in the
        // other tests.
        Play.Get<BreedRequests.ProfileSubject>().Publish(new(Key.BonBon, Focus: true));
        Play.Wait(seconds: .55);
        // Only the heights are compared: the animal's profile must come to rest in the middle of
        // the page.
        Assert.Equal(Middle("AlbumProfilePage"), Middle("BonBonProfile"), tolerance: .05f);

        float Middle(string name) => ((Element)Play.Find(name)).WorldArea.Middle.Y;
    }

    [Fact]
    public void A_wide_window_shows_an_open_book_and_buttons_and_the_wheel_turn_its_pages()
    {
        Play.Stage.View.Resize(1600, 900);
        Play.OpenPark();
        Album.Open();
        Play.Wait(seconds: .6);
        var breeds = Get<BreedScriptableDictionary>().KeysToList();
        // The open book holds eight profiles at once, which gives the steps of eight in the
        // expectations below.
        Assert.Equal(breeds.Take(8), Shown());

        // Two taps without a wait between them must both count, leading from animals 1 to 8
        // straight to 17 to 24.
        Play.Tap("NextPage");
        Play.Tap("NextPage");
        Play.Wait(seconds: .6);
        Assert.Equal(breeds.Skip(16).Take(8), Shown());
        // Both wheels turn back one page here: the sideways one with -1, from the third page to
        // the second, and the upright one with 1, from the second to the first.
        Play.Stage.Input.WheelSideways(new(800, 450), turns: -1);
        Play.Wait(seconds: .6);
        Assert.Equal(breeds.Skip(8).Take(8), Shown());
        Play.Stage.Input.Wheel(new(800, 450), turns: 1);
        Play.Wait(seconds: .6);
        Assert.Equal(breeds.Take(8), Shown());
        Play.Tap($"{breeds[0]}Profile/Content/Photo");
        Assert.True(Play.Get<BreedInfoPopUp>().IsShowing);
        Play.Get<BreedInfoPopUp>().Hide();

        // Opening on the last animal must lead to the last page, where the button for the next
        // page no longer exists.
        Album.Open(Album.Tab.Profile, breeds[^1]);
        Play.Wait(seconds: .2);
        Assert.Contains(breeds[^1], Shown());
        Assert.Null(Play.Stage.Find("NextPage"));

        Play.Stage.View.Resize(720, 1280);
        Play.Wait(seconds: .5);
        Play.Tap($"{breeds[^1]}Profile/Content/Photo");
        Assert.True(Play.Get<BreedInfoPopUp>().IsShowing);

        // Lists the animals whose photo is active, in catalog order, so the result can be compared
        // with a slice of the catalog. An animal without a profile object counts as not shown.
        IEnumerable<Key> Shown() => breeds.Where(breed => Play.Stage.Find($"{breed}Profile")?.FindActive("Photo") != null);
    }

    [Fact]
    public void An_opened_profile_stays_in_sight_when_the_window_changes_its_shape()
    {
        Play.Stage.View.Resize(720, 1280);
        Play.OpenPark();
        Album.Open(Album.Tab.Profile, Key.BonBon);
        // Changes back and forth between wide and narrow shapes, since the profile must be found
        // again after each change.
        foreach (var (width, height) in new[] { (1600, 900), (1100, 900), (720, 1280), (1920, 1080), (720, 1280) })
        {
            Play.Stage.View.Resize(width, height);
            Play.Wait(seconds: .5);
            Assert.NotNull(Play.Stage.Find("BonBonProfile")?.FindActive("Photo"));
            Play.Tap("BonBonProfile/Content/Photo");
            Assert.True(Play.Get<BreedInfoPopUp>().IsShowing);
            // The pop-up is closed in each round, so that the next tap on the photo reaches the
            // album.
            Play.Get<BreedInfoPopUp>().Hide();
            Play.Wait(seconds: .5);
        }
    }

    /// <summary>No other animal has as many things.</summary>
    [Fact]
    public void What_belongs_to_an_animal_lies_within_the_stitching_of_its_paper()
    {
        const float stitching = 23;
        // Misplaced parts are collected, not asserted one by one, so a single run names every
        // failing size and language.
        var faults = new List<string>();
        Play.Stage.View.Resize(1280, 720);
        Play.OpenPark();
        Album.Open(Album.Tab.Profile, Key.BonBon);
        foreach (var (width, height) in new[] { (1280, 720), (1600, 900), (1680, 720), (1920, 1080), (2560, 1440), (3440, 1440) })
        {
            Play.Stage.View.Resize(width, height);
            foreach (var language in LanguageSelectDialog.Languages)
            {
                Get<Language>().ChangeLanguage(language);
                Play.Wait(seconds: .3);
                var cell = (Element)Play.Find("BonBonProfile");
                var things = cell.Find("Content/ThingsPlace/Things");
                // Checks the buttons of the things and the captions of their groups alike.
                foreach (var part in things.GetBelow<ThingButton>().Select(button => (Element)button.Object).Concat(things.Children.Select(group => (Element)group.Find("Caption"))))
                {
                    // Converted into the cell's own coordinates, which have their origin in its
                    // middle. The limits below are therefore half the width and half the height.
                    var middle = cell.FromWorld(part.WorldArea.Middle);
                    // A label is measured by its text, because long words can reach beyond the
                    // label's own box.
                    var size = part is Label words ? new(words.TextWidth, words.TextHeight) : part.Size;
                    // In a cell 400 wide the sideways limit is 200 - 23 = 177, so a caption 100
                    // wide with its middle at 130 reaches 180 and is a fault. Text may exceed the
                    // height of its box by 1 at most, and the edge towards negative Y must stay at
                    // least 5 inside the cell.
                    if (MathF.Abs(middle.X) + size.X / 2 > cell.Width / 2 - stitching || size.Y > part.Height + 1 || middle.Y - size.Y / 2 < 5 - cell.Height / 2)
                        faults.Add($"{width}x{height} {language}: {part.Name} {middle} {size} in {cell.Size}");
                }
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>The friend is far down in the list, and not the first one on its page of the book.</summary>
    [Fact]
    public void A_name_is_written_on_while_the_window_changes_its_shape()
    {
        // Index 13 is the fourteenth animal, which is the sixth on the second page of eight.
        var friend = Get<BreedScriptableDictionary>().KeysToList()[13];
        Play.Application.GivePet(friend);
        Play.Stage.View.Resize(1280, 800);
        Play.OpenPark();
        Album.Open(Album.Tab.Profile, friend);
        Play.Wait(seconds: .6);
        Play.Tap($"{friend}Profile/Content/Photo/{nameof(PetNameInputField)}");
        // Selects the present name, so the first letter replaces it instead of being added to it.
        Play.Stage.Keyboard.Press(EditKey.All);
        // The field is not tapped again after a resize. Each further letter arrives only if the
        // field kept both its focus and its text while the layout changed.
        foreach (var (letter, width, height) in new[] { ("P", 600, 1100), ("l", 1280, 800), ("u", 2560, 1080), ("m", 600, 1100) })
        {
            Play.Stage.Keyboard.Type(letter);
            Play.Stage.View.Resize(width, height);
            Play.Wait(seconds: .5);
        }
        Play.Stage.Keyboard.Type("!");
        // No toast may appear while the name is still being written.
        Assert.Empty(Toasts);
        // Another tap on the field in the middle of writing must not lose the text; Enter then
        // stores it.
        Play.Tap($"{friend}Profile/Content/Photo/{nameof(PetNameInputField)}");
        Play.Stage.Keyboard.Press(EditKey.Enter);
        Assert.Equal("Plum!", Get<Pet>().GetNickName(friend));
    }

    [Fact]
    public void A_stranger_becomes_a_guest_with_its_first_order()
    {
        Play.OpenPark();
        // The pairs say whether the animal is known and whether it is a friend. Tom is neither at
        // first, and Goldie is both.
        Assert.Equal((false, false), LookOf(Key.Tom));
        Assert.Equal((true, true), LookOf(Key.Goldie));
        Album.Close();
        Play.Wait(seconds: 1);

        var tom = Play.Wild(Key.Tom);
        Play.Get<IGuest.TakingOrderSubject>().Publish(new(tom));
        tom.IsTookFirstOrder = true;
        Assert.True(Play.Find("DropDownMenu/Button").Get<BramblewayNotificationDot>().IsShowing);
        // The first order makes Tom known, but the friend's sticker stays off.
        Assert.Equal((true, false), LookOf(Key.Tom));

        (bool IsKnown, bool IsFriend) LookOf(Key breed)
        {
            // Leaves the album open, so a caller who needs the park has to close it.
            Album.Open(Album.Tab.Profile, breed);
            Play.Wait(seconds: .5);
            var photo = (AlbumPhoto)Play.Find($"{breed}Profile/Content/Photo");
            return (photo.IsKnown, photo.Find("FriendSticker").Active);
        }
    }

    [Fact]
    public void A_tap_on_a_photo_sends_the_pet_home_and_another_invites_it()
    {
        Play.OpenPark();
        Play.Tap("DropDownMenu/Button");
        Play.Wait(seconds: .6);
        Play.Tap(nameof(AlbumButton));
        Play.Wait(seconds: .6);
        Play.Tap("InvitationTitle");
        Play.Wait(seconds: .3);
        var pet = Get<Pet>();
        // The pets must already be in the order of their breeds. The loop below relies on place 1
        // showing the pet at index 1.
        Assert.Equal(pet.All.Select(record => record.Breed).Order(), pet.All.Select(record => record.Breed));
        // The pet is invited at the start, so the first tap must send it home and the second bring
        // it back.
        foreach (var isInvited in new[] { false, true })
        {
            Play.Tap("Invitation1/Content/Photo");
            // The pet's state, the check mark on the photo and, in the next line, the stored
            // status must all agree after each tap.
            Assert.Equal((isInvited, isInvited), (pet.IsInvited(pet.All[1]), Play.Find("Invitation1/Content/Photo/Check").Active));
            Assert.Equal(isInvited, Get<Pet.Persistence>()[pet.All[1].InstanceId]!.Status != Pet.Status.Disinvited);
        }
    }

    [Fact]
    public void Blank_places_explain_the_page_to_a_newcomer_and_say_where_the_next_friends_live()
    {
        // A newcomer is needed here, so this local player hides the one from the base class.
        using var play = new ScenePlayer();
        play.Begin(GameState.TutorialsDone);
        // Only the first blank place explains the page, and it gives no hint. The second has a
        // hint and no explanation.
        Assert.Equal((true, ""), LookAt(place: 0));
        Assert.Equal((false, "<word=AreaWindBlowBench>"), LookAt(place: 1));

        // Three friends fill places 0 to 2, so place 3 is the first blank one and must name
        // another area than before.
        foreach (var breed in (Key[])[Key.Goldie, Key.Cheese, Key.Tabby])
            play.Application.GivePet(breed);
        Assert.Equal((false, "<word=AreaDogStatue>"), LookAt(place: 3));

        (bool Explains, string Hint) LookAt(int place)
        {
            // Opens and closes the album on each call, so a later call sees the friends given in
            // between.
            play.Get<Album>().Open(Album.Tab.Invitation);
            play.Wait(seconds: 1);
            var blank = play.Find($"Invitation{place}/Content/Blank");
            var look = (blank.FindActive("Explanation") != null, ((Label)blank.Find("Hint/Place/Words")).Text);
            play.Get<Album>().Close();
            play.Wait(seconds: 1);
            return look;
        }
    }

    [Fact]
    public void Friends_who_fill_the_pages_leave_a_place_that_says_where_the_next_one_lives()
    {
        const int placesInView = 8;
        // Fills exactly one view: with three pets owned, five more are given. The number to take
        // is worked out once, before the first gift, so the growing count of pets does not shorten
        // the loop.
        foreach (var breed in Get<BreedScriptableDictionary>().KeysToList().Where(breed => !Get<Pet>().IsOwn(breed)).Take(placesInView - Get<Pet>().All.Count))
            Play.Application.GivePet(breed);
        Play.Stage.View.Resize(1280, 720);
        Play.OpenPark();
        Album.Open(Album.Tab.Invitation);
        Play.Wait(seconds: .6);
        Play.Tap("NextPage");
        Play.Wait(seconds: .6);
        // Places count from 0, so place 8 is the ninth, the first one beyond the eight that are
        // filled.
        Assert.NotNull(Play.Find($"Invitation{placesInView}/Content/Blank/Hint").FindActive("Caption"));
    }

    [Fact]
    public void A_smaller_window_has_no_more_blank_places_than_it_needs()
    {
        Play.OpenPark();
        Album.Open(Album.Tab.Invitation);
        var inList = PlacesIn(720, 1280);
        var inSquare = PlacesIn(900, 900);
        // The wide window needs more places than the square one. Going back to a former size must
        // then give its former number, so places left over from the wide window would fail the
        // next two checks.
        Assert.True(PlacesIn(1728, 720) > inSquare);
        Assert.Equal(inSquare, PlacesIn(900, 900));
        Assert.Equal(inList, PlacesIn(720, 1280));
        // The photo must still take a tap after all the changes of shape.
        Play.Tap("Invitation1/Content/Photo");

        int PlacesIn(int width, int height)
        {
            Play.Stage.View.Resize(width, height);
            Play.Wait(seconds: .5);
            // Tries the names from 0 to 99, so gaps do not matter and at most 100 places are
            // counted.
            return Enumerable.Range(0, 100).Count(place => Play.Stage.Find($"Invitation{place}") != null);
        }
    }

    [Fact]
    public void A_favourite_is_locked_until_its_level()
    {
        var (breeds, furniture) = (Get<BreedScriptableDictionary>(), Get<FurnitureScriptableDictionary>());
        // Takes the first favourite that unlocks above level 7 and is not owned yet. First throws
        // if the catalog has none, so the test cannot pass without checking anything.
        var piece = breeds.KeysToList()
            .SelectMany(breed => breeds.Get(breed).FavoriteAttachableFurniture)
            .Select(furniture.Get)
            .First(value => value.UnlockLevel > 7 && !Get<Furniture>().IsOwn(value.Id));
        Play.OpenPark();
        Album.Open(Album.Tab.Profile, piece.OwnerPet![0]);
        Play.Wait(seconds: .5);
        var button = Play.Find($"{piece.Id}Favorite").Get<FavoriteButton>();
        // Tests both sides of the limit on the same button: a piece that unlocks at level 9 is
        // locked at 8 and no longer locked at 9.
        Get<User.LevelPersistence>().Value = piece.UnlockLevel - 1;
        Assert.Equal(Ownership.Locked, button.Ownership);
        Get<User.LevelPersistence>().Value = piece.UnlockLevel;
        Assert.Equal(Ownership.Unknown, button.Ownership);
    }
}
