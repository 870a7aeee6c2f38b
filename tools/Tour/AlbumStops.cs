using Brambleway;
using Player;

namespace Tour;

/// <summary>Both tabs of the album, early and late in the game.</summary>
public abstract class AlbumStops(string time, GameState state) : Stops
{
    public override string Name => $"album-{time}";

    protected override void Visit()
    {
        GameStates.Prepare(Play.Application, state);
        var pet = Play.Application.Get<Pet>();
        foreach (var record in pet.All.ToArray())
        {
            foreach (var id in Play.Application.Get<BreedScriptableDictionary>().Get(record.breed).CostumeIds)
                pet.AddCostume(record.breed, id);
        }
        Play.OpenPark();
        Play.Get<Album>().Open();
        Look("profiles");
        Play.Get<Album>().Open(Album.Tab.Profile, BreedScriptableDictionary.Key.BonBon);
        Look("profiles-further");
        Play.Tap("InvitationTitle");
        Look("invitations");
        foreach (var language in state == GameState.Level7WithFriends ? LanguageSelectDialog.Languages : [])
        {
            Speak(language);
            Play.Tap("ProfileTitle");
            Look($"profiles-{language}");
            Play.Tap("InvitationTitle");
            Look($"invitations-{language}");
        }
    }

    private void Look(string name)
    {
        Play.Wait(seconds: 1);
        Photograph(name);
    }

    public sealed class Early() : AlbumStops("early", GameState.TutorialsDone);

    public sealed class Midway() : AlbumStops("midway", GameState.Level7WithFriends);

    public sealed class Late() : AlbumStops("late", GameState.OwnsEverything);
}
