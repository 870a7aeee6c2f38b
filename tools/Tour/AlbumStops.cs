/*
 * Photographs the album's profiles and invitations in three states of the game, each a nested
 * class that hands its name and state to the shared Visit. Visit prepares the save and varies the
 * friends before the park opens, then sets up the guests, who are looked up in the open park.
 * After that it turns to the album.
 */
using Brambleway;
using Player;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Tour;

/// <summary>Both tabs of the album, early and late in the game.</summary>
public abstract class AlbumStops(string time, GameState state) : Stops
{
    public override string Name => $"album-{time}";

    protected override void Visit()
    {
        GameStates.Prepare(Play.Application, state);
        Play.Application.GivePet(Key.Goldie, level: state == GameState.TutorialsDone ? 1 : 3);
        VaryFriends();
        Play.OpenPark();
        MeetGuests();
        Play.Get<Album>().Open();
        Look("profiles");
        // The page is caught in mid-turn, a tenth of a second after the tap, and only in the wide
        // shape.
        if (Shape == Shape.Wide)
        {
            Play.Tap("NextPage");
            Play.Wait(seconds: .1);
            Photograph("turning");
        }
        Play.Get<Album>().Open(Album.Tab.Profile, Key.BonBon);
        Look("profiles-further");
        Play.Tap("InvitationTitle");
        Look("invitations");
        // Only the midway state goes through the languages; the others get an empty list.
        foreach (var language in state == GameState.Level7WithFriends ? LanguageSelectDialog.Languages : [])
        {
            Speak(language);
            Play.Tap("ProfileTitle");
            Look($"profiles-{language}");
            Play.Tap("InvitationTitle");
            Look($"invitations-{language}");
        }
    }

    /// <summary>Dresses them, brings each a different way towards its next level, and sends some home.</summary>
    private void VaryFriends()
    {
        var pet = Play.Application.Get<Pet>();
        // Loops over a copy, since the body changes the pets.
        foreach (var (place, record) in pet.All.ToArray().Index())
        {
            foreach (var id in Play.Application.Get<BreedScriptableDictionary>().Get(record.Breed).CostumeIds)
                pet.AddCostume(record.Breed, id);
            // The factor runs from 3 to 9 tenths, so what is added stays below a full level:
            // places 0, 1 and 2 get 60, 40 and 90 percent of the required friendship.
            record.Friendship += pet.GetRequiredFriendship(record) * (3 + (place * 5 + 3) % 7) / 10;
            // Sends home places 2, 5, 8 and so on, so both kinds of friend appear.
            if (place % 3 == 2)
                pet.Disinvite(record.InstanceId);
        }
    }

    private void MeetGuests()
    {
        foreach (var breed in (Key[])[Key.Cheese, Key.Tom, Key.Curry, Key.Buddy])
        {
            // Guests who are absent or already tamed are passed over. In the early state only
            // Cheese is prepared, and the others remain as they are.
            if (Play.Get<WildlifeList>().Find(breed) is { } guest && !guest.IsTamed() && (breed == Key.Cheese || state != GameState.TutorialsDone))
            {
                guest.IsTookFirstOrder = true;
                guest.Friendship = 7;
            }
        }
    }

    private void Look(string name)
    {
        Play.Wait(seconds: 1);
        Photograph(name);
    }

    public sealed class Early() : AlbumStops("early", GameState.TutorialsDone)
    {
        public override Shape[] Shapes => [Shape.Wide, Shape.Phone];
    }

    public sealed class Midway() : AlbumStops("midway", GameState.Level7WithFriends);

    public sealed class Late() : AlbumStops("late", GameState.OwnsEverything);
}
