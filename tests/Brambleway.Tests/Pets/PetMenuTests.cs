/*
 * Plays the menu that opens on a tapped animal, and the windows, name fields and buttons reached
 * from it. A test opens a park through PetParkTest, selects a seated pet with Tap or the wild
 * Cheese with SelectCheese, and then presses buttons by their scene names. Results are read from
 * labels, from the status of the animal and from subjects. The waits are part of the checks, since
 * flyers, orders and windows take time to finish.
 */
using Engine;
using Player;
using R3;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Id = Brambleway.Furniture.Id;

namespace Brambleway.Tests;

public sealed class PetMenuTests : PetParkTest
{
    [Fact]
    public void A_tap_opens_the_menu_with_the_voice_and_an_idle_pet_orders_nothing()
    {
        Open([Id.GreenMat], Breed.Tom);
        var tom = Play.Seated(Breed.Tom);
        var asked = new List<Breed>();
        // The subscription has to exist before the button is tapped, or the request would go
        // unheard.
        using var profiles = Play.Get<BreedRequests.ProfileSubject>().Stream.Subscribe(request => asked.Add(request.Breed));
        Tap(tom);
        Assert.Contains(Play.Audio.Played, clip => clip.StartsWith("voice_tom", StringComparison.Ordinal));
        // The button looks off but still takes the tap, which answers with a message instead of an
        // order.
        Assert.True(((RoundButton)Play.Find("TakingOrderButton")).LooksOff);
        Play.Tap("TakingOrderButton");
        Assert.Equal(Pet.Status.Idle, tom.Status);
        Play.Wait(seconds: .3);
        Assert.Equal(Language.Id.EatLater.Text(), ((Label)Play.Find("MessageText")).Text);
        Play.Tap("ProfileButton");
        Assert.Equal([Breed.Tom], asked);
    }

    [Fact]
    public void The_largest_number_of_flyers_fits_on_one_line()
    {
        Open([Id.GreenMat], Breed.Tom);
        // The count is set before the menu opens. The label stops at 100 however many flyers are
        // owned.
        Play.Application.Get<FlyerPersistence>().Value = int.MaxValue;
        Tap(Play.Seated(Breed.Tom));
        var amount = (Label)Play.Find("FlyerCount/AmountText");
        Assert.Equal("X 100", amount.Text);
        // Text that wrapped to a second line would be taller than its label. The lower bound of 1
        // rules out a label that drew nothing.
        Assert.InRange(amount.TextHeight, 1, amount.Height);
    }

    [Fact]
    public void While_a_wild_animal_reads_a_flyer_or_a_pet_orders_no_other_can_be_selected()
    {
        Open([Id.GreenMat, Id.GreenMat], Breed.Tom, Breed.Milo);
        var (tom, milo) = (Play.Seated(Breed.Tom), Play.Seated(Breed.Milo));
        milo.OnPromoted();
        // With the half second inside Tap, Milo has read for 1.3 seconds when Tom is checked. A
        // pet that reads a flyer therefore does not block the selection, unlike the wild animal
        // below.
        Play.Wait(seconds: .8);
        Tap(tom);
        Assert.True(tom.IsSelected());
        Play.Wait(seconds: 1);
        Tap(milo);
        Assert.True(milo.IsSelected());

        // From here Milo's order is running, so neither a tap on Tom nor the map button may have
        // an effect.
        Play.Tap("TakingOrderButton");
        Tap(tom);
        Play.Get<MapButton>().OnClick();
        Assert.False(tom.IsSelected());
        Assert.False(Play.Get<ContextMenus>().CurrentMenu is Map);

        Play.Wait(seconds: 2);
        Play.Get<Kitchen>().MoveOut();
        Play.Wait(seconds: 1);
        Assert.True(Play.Get<ShopButton>().IsShowing);

        var cheese = Play.Wild(Breed.Cheese);
        cheese.Status = Wildlife.StatusType.Idle;
        cheese.OnPromoted();
        // The lock has to hold at once, before a single frame has passed.
        Assert.False(Play.Get<TouchController>().CanSelect);
        Play.Wait(seconds: 2);
        Assert.True(Play.Get<TouchController>().CanSelect);
    }

    [Fact]
    public void In_a_tutorial_only_wild_animals_order()
    {
        Open([Id.GreenMat], Breed.Tom);
        var tom = Play.Seated(Breed.Tom);
        var cheese = Play.Wild(Breed.Cheese);
        var tutorials = Play.Application.Get<TutorialManager>();
        // With hunger the order would normally be taken, so it is the tutorial that holds it back.
        // The menu is opened before the tutorial starts.
        tom.SetHunger(1);
        Tap(tom);
        tutorials.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        tutorials.Step(TutorialManager.Tutorial.MoveToKitchen);
        Play.Tap(nameof(TakingOrderButton));
        Play.Tap(nameof(FlyerButton));
        // An unchanged status and selection show that neither the order button nor the flyer
        // button did anything.
        Assert.Equal((Pet.Status.WantIceCream, true), (tom.Status, tom.IsSelected()));

        SelectCheese();
        Assert.False(Play.Find("GuestContextMenu/Container/Buttons").Find(nameof(PetIdleChangeCostumeButton)).Active);
        Play.Tap(nameof(TakingOrderButton));
        Assert.Equal(Wildlife.StatusType.WaitIceCream, cheese.Status);
    }

    /// <summary>
    /// The first row types 16 characters, of which the first twelve stay, with the tag kept as
    /// plain text. Empty, blank or default names are stored as an empty string and shown as
    /// Mittens. Null means that Enter is pressed without an edit, and false that Tom is not owned,
    /// so nothing is stored.
    /// </summary>
    [Theory]
    [InlineData(true, "<b>Rex the third", "<b>Rex the t", "Name : <b>Rex the t")]
    [InlineData(true, "", "", "Name : Mittens")]
    [InlineData(true, "   ", "", "Name : Mittens")]
    [InlineData(true, null, "", "Name : Mittens")]
    [InlineData(true, "Mittens", "", "Name : Mittens")]
    [InlineData(false, "Rex", "", "Name : Mittens")]
    public void A_friends_name_is_stored_as_typed_up_to_twelve_characters_and_always_praised(bool isOwned, string? typed, string stored, string shown)
    {
        Open([], isOwned ? Breed.Tom : Breed.Milo);
        var field = PetNameInputField.Build(Breed.Tom);
        field.Pin = new(.5f, .5f);
        field.Width = 600;
        Play.Find("Screen/Dialogs").Add(field);
        Play.Step();
        Play.Tap(field.Name);
        Assert.Equal("Mittens", field.Text);
        var names = 0;
        using var naming = Play.Get<PetNameInputField.EditSubject>().Stream.Subscribe(_ => names++);
        if (typed != null)
        {
            // The text is read once before the loop, so Mittens gives seven presses although the
            // field gets shorter meanwhile.
            foreach (var _ in field.Text)
                Play.Stage.Keyboard.Press(EditKey.Backspace);
            Play.Stage.Keyboard.Type(typed);
        }
        Play.Stage.Keyboard.Press(EditKey.Enter);
        Assert.Equal((stored, shown), (Pet.GetNickName(Breed.Tom), field.Text));
        // An owned pet raises the event even when its name stays the default.
        Assert.Equal(isOwned ? 1 : 0, names);
    }

    [Theory]
    [InlineData("PetIdleChangeCostumeButton", typeof(Closet))]
    [InlineData("ProfileButton", typeof(Album))]
    [InlineData("WildlifeStatusView/Container", typeof(Album))]
    public void A_button_opens_its_window_behind_which_the_park_is_not_drawn(string button, Type window)
    {
        Open([Id.GreenMat], Breed.Tom);
        // Buttons whose names start with Pet are tried on a seated pet, the others on the wild
        // Cheese.
        if (button.StartsWith("Pet", StringComparison.Ordinal))
            Tap(Play.Seated(Breed.Tom));
        else
            SelectCheese();
        var camera = Play.Get<MainCamera>().Camera;
        Play.Tap(button);
        // The camera still draws right after the tap, while the window is coming in, and goes off
        // once it is shown. Hiding the window has to turn it on again without a delay.
        Assert.True(camera.On);
        Play.Wait(seconds: 1);
        var shown = Assert.Single(Play.Get<OverlayList>().Showing);
        Assert.Equal(window, shown.GetType());
        Assert.False(camera.On);
        shown.Hide();
        Assert.True(camera.On);
    }

    [Fact]
    public void A_name_given_or_deleted_in_the_album_changes_in_the_open_menu()
    {
        Open([Id.GreenMat], Breed.Tom);
        Tap(Play.Seated(Breed.Tom));
        Play.Tap("ProfileButton");
        Play.Wait(seconds: 2.5);
        var field = Play.Get<Album>().Object.GetBelow<PetNameInputField>().First(field => field.Breed == Breed.Tom);
        Play.TapAt(Play.PixelOf(field.Object.Get<HitArea>()));
        Play.Stage.Keyboard.Press(EditKey.End);
        Play.Stage.Keyboard.Type(" II");
        Play.Stage.Keyboard.Press(EditKey.Enter);
        // The label belongs to the menu that stayed open under the album, so its text is read
        // without selecting Tom again.
        var name = (Label)Play.Find("GuestContextMenu/Container/GuestTag/Name");
        Assert.Equal("Mittens II", name.Text);

        Play.TapAt(Play.PixelOf(field.Object.Get<HitArea>()));
        Play.Stage.Keyboard.Press(EditKey.All);
        Play.Stage.Keyboard.Press(EditKey.Backspace);
        Play.Stage.Keyboard.Press(EditKey.Enter);
        Assert.Equal("Mittens", name.Text);
    }

    [Fact]
    public void The_open_menu_names_its_animal_in_a_new_language()
    {
        Open([Id.GreenMat], Breed.Tom);
        Tap(Play.Seated(Breed.Tom));
        var name = (Label)Play.Find("GuestContextMenu/Container/GuestTag/Name");
        var language = Play.Get<Language>();
        language.ChangeLanguage(SystemLanguage.Korean);
        Assert.Equal(language.GetTranslated(Play.Application.Get<BreedScriptableDictionary>().Get(Breed.Tom).Name), name.Text);
    }

    [Fact]
    public void A_wave_closes_neither_the_menu_of_an_animal_that_stays_nor_the_map()
    {
        Open([]);
        SelectCheese();
        var cheese = Play.Wild(Breed.Cheese);
        var menu = Play.Get<GuestContextMenu>();
        // This makes a later wave of wild animals while Cheese is selected. The menu has to keep
        // the same guest, not just stay open.
        cheese.GetWildlifeAreaGO().GenWildlife(isFirstGen: false);
        Assert.Equal((true, cheese), (menu.IsShowing, menu.Guest));

        Play.Tap("MapButton");
        cheese.GetWildlifeAreaGO().GenWildlife(isFirstGen: false);
        Assert.True(Play.Get<Map>().IsShowing);
    }

    [Fact]
    public void The_menu_closes_when_the_camera_leaves_its_animal()
    {
        Open([]);
        SelectCheese();
        Play.Get<Areas>().Move(Areas.Id.My);
        Assert.False(Play.Get<GuestContextMenu>().IsShowing);
    }

    /// <summary>
    /// Cheese lives at this bench, so the view has to travel there before the tap can reach it.
    /// </summary>
    private void SelectCheese()
    {
        Play.Travel(WildlifeArea.Id.WindBlowBench);
        Play.TapWild(Breed.Cheese);
    }
}
