using Engine;
using Player;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class AlbumTests : ShopVisit
{
    private Album Album => Play.Get<Album>();

    [Fact]
    public void The_album_opens_on_the_animal_it_was_asked_for()
    {
        Play.OpenPark();
        Play.Get<BreedRequests.ProfileSubject>().Publish(new(Key.BonBon, Focus: true));
        Play.Wait(seconds: .55);
        Assert.Equal(Middle("AlbumProfilePage"), Middle("BonBonProfile"), tolerance: .05f);

        float Middle(string name) => ((Element)Play.Find(name)).WorldArea.Middle.Y;
    }

    [Fact]
    public void A_stranger_becomes_a_guest_with_its_first_order()
    {
        Play.OpenPark();
        Assert.Equal((false, false), LookOf(Key.Tom));
        Assert.Equal((true, true), LookOf(Key.Goldie));
        Album.Close();
        Play.Wait(seconds: 1);

        var tom = Play.Wild(Key.Tom);
        Play.Get<Wildlife.TakingOrderSubject>().Publish(new(tom));
        tom.IsTookFirstOrder = true;
        Assert.True(Play.Find("DropDownMenu/Button").Get<BramblewayNotificationDot>().IsShowing);
        Assert.Equal((true, false), LookOf(Key.Tom));

        (bool IsKnown, bool IsFriend) LookOf(Key breed)
        {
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
        Assert.Equal(pet.All.Select(record => record.breed).Order(), pet.All.Select(record => record.breed));
        foreach (var isInvited in new[] { false, true })
        {
            Play.Tap("Invitation1/Content/Photo");
            Assert.Equal((isInvited, isInvited), (pet.IsInvited(pet.All[1]), Play.Find("Invitation1/Content/Photo/Check").Active));
            Assert.Equal(isInvited, Get<Pet.Persistence>()[pet.All[1].instanceId]!.status != Pet.Status.Disinvited);
        }
    }

    [Fact]
    public void A_favourite_is_locked_until_its_level()
    {
        var (breeds, furniture) = (Get<BreedScriptableDictionary>(), Get<FurnitureScriptableDictionary>());
        var piece = breeds.KeysToList()
            .SelectMany(breed => breeds.Get(breed).FavoriteAttachableFurniture)
            .Select(furniture.Get)
            .First(value => value.UnlockLevel > 7 && !Get<Furniture>().IsOwn(value.Id));
        Play.OpenPark();
        Album.Open(Album.Tab.Profile, piece.OwnerPet![0]);
        Play.Wait(seconds: .5);
        var button = Play.Find($"{piece.Id}Favorite").Get<FavoriteButton>();
        Get<User.LevelPersistence>().Value = piece.UnlockLevel - 1;
        Assert.Equal(Ownership.Locked, button.Ownership);
        Get<User.LevelPersistence>().Value = piece.UnlockLevel;
        Assert.Equal(Ownership.Unknown, button.Ownership);
    }
}
