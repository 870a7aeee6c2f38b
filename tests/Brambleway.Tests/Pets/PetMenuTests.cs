using Engine;
using Player;
using R3;
using Vesk.Localize;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Id = Brambleway.Furniture.Id;

namespace Brambleway.Tests;

public sealed class PetMenuTests : PetParkTest
{
    [Fact]
    public void A_tap_opens_the_menu_with_the_voice_and_an_idle_pet_orders_nothing()
    {
        Open([Id.GreenMat], Breed.Tom);
        var (tom, asked) = (Play.Seated(Breed.Tom), new List<Breed>());
        using var profiles = Play.Get<BreedRequests.ProfileSubject>().Stream.Subscribe(request => asked.Add(request.Breed));
        Tap(tom);
        Assert.Contains(Play.Audio.Played, clip => clip.StartsWith("voice_tom", StringComparison.Ordinal));
        Play.Tap("PetTakingOrderButton");
        Assert.Equal(Pet.Status.Idle, tom.Status);
        Play.Wait(seconds: .3);
        Assert.Equal(Language.Id.EatLater.Text(), ((Label)Play.Find("MessageText")).Text);
        Play.Tap("PetIdleProfileButton");
        Assert.Equal([Breed.Tom], asked);
    }

    [Theory]
    [InlineData(true, "<b>Rex the third", "<b>Rex the t", "Name : <b>Rex the t")]
    [InlineData(true, "", "", "Name : Mittens")]
    [InlineData(true, null, "Mittens", "Name : Mittens")]
    [InlineData(false, "Rex", "", "Name : Mittens")]
    public void A_name_is_stored_as_typed_up_to_twelve_characters(bool isOwned, string? typed, string stored, string shown)
    {
        Open([], isOwned ? Breed.Tom : Breed.Milo);
        var field = PetNameInputField.Build(Breed.Tom);
        (field.Pin, field.Width) = (new(.5f, .5f), 600);
        Play.Find("Screen/Dialogs").Add(field);
        Play.Step();
        Play.Tap(field.Name);
        Assert.Equal("Mittens", field.Text);
        if (typed != null)
        {
            foreach (var _ in field.Text)
                Play.Stage.Keyboard.Press(EditKey.Backspace);
            Play.Stage.Keyboard.Type(typed);
        }
        Play.Stage.Keyboard.Press(EditKey.Enter);
        Assert.Equal((stored, shown), (Pet.GetNickName(Breed.Tom), field.Text));
    }
}
