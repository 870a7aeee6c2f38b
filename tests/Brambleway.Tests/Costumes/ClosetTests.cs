/*
 * Tests dressing pets in the closet: what a tap puts on or takes off, when it is refused, and how
 * the navigation, pop-ups, ad and tutorial behave meanwhile. Most tests go through Enter, which
 * opens the park and then the closet, and then tap costume elements by number. Results are checked
 * on the screen and in the stored outfit of the pet. Some tests compare pixels of photographs,
 * because dimming and late painting show only there.
 */
using Engine;
using Player;
using SkiaSharp;
using Vesk.Tutorial;
using Key = Brambleway.BreedScriptableDictionary.Key;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway.Tests;

public sealed class ClosetTests : ShopVisit
{
    private Closet Closet => Play.Get<Closet>();

    [Fact]
    public void A_second_hat_takes_the_first_off_in_closet_and_park_and_after_a_restart()
    {
        Enter(Key.Goldie);
        Play.Tap("CostumeElement0");
        Assert.Equal([true, false], Checks());
        Play.Tap("CostumeElement1");
        Play.Step();
        Assert.Equal([false, true], Checks());
        Assert.All(["CostumeElement0/Image", "CostumeElement1/Image"], name => Assert.Equal(default, ((Element)Play.Find(name)).Silhouette));
        // The hat must show both on the animal in the closet and on the one seated in the park,
        // which are separate actors.
        AssertWearsShopHat(Play.Find(nameof(BreedNavigation)).GetBelow<Actor>().Single());
        AssertWearsShopHat(Play.Seated(Key.Goldie).CurrentPetAnimation.View.Actor);

        // Saved before the cut, so that the game entered afterwards finds the hat in its stores.
        Get<ItemStores>().Save();
        CutOff();
        Enter(Key.Goldie);
        AssertWearsShopHat(Play.Seated(Key.Goldie).CurrentPetAnimation.View.Actor);
        // A tap on a worn hat takes it off. The outfit is then an empty list, whereas a pet that
        // was never dressed has null.
        Play.Tap("CostumeElement1");
        Assert.Empty(Get<Pet>().GetCostume(Key.Goldie)!);

        bool[] Checks() => [Play.Find("CostumeElement0/Check").Active, Play.Find("CostumeElement1/Check").Active];

        // Single fails on no costume as well as on two, so this also proves that the first hat
        // came off.
        static void AssertWearsShopHat(Actor actor) => Assert.Equal("IceCreamShopHat", Assert.Single(actor.Costumes).Key);
    }

    [Fact]
    public void A_pop_up_dims_the_ad_with_the_rest()
    {
        Enter(Key.Goldie);
        Play.Wait(seconds: 2);
        var ad = (Element)Play.Find("PlatformCanvas/AdBanner");
        var bright = Brightness();
        Play.Tap("CostumeElement1/Tag/InfoButton");
        Play.Wait(seconds: 1);
        // The ad must become darker without going black: between 40 and 95 percent of its former
        // brightness.
        Assert.InRange(Brightness(), bright * .4f, bright * .95f);
        Play.Get<CostumeInfoPopUp>().Hide();
        Play.Wait(seconds: 1);
        Assert.Equal(bright, Brightness(), tolerance: 2);

        float Brightness()
        {
            using var picture = SKBitmap.FromImage(Play.Photograph());
            var middle = Play.Find("Platform").Get<Camera>().WorldToWindow(ad.WorldArea.Middle);
            // Averages the green of 120 pixels in a row, from 60 left of the ad's middle to 59
            // right of it, so that a single letter or edge does not decide the result.
            return (float)Enumerable.Range(-60, 120).Average(x => picture.GetPixel((int)middle.X + x, (int)middle.Y).Green);
        }
    }

    [Fact]
    public void In_a_wide_window_no_ad_lies_across_a_pop_up()
    {
        Play.Stage.View.Resize(1280, 800);
        Enter(Key.Goldie);
        var ad = (Element)Play.Find("PlatformCanvas/AdBanner");
        Play.Tap("CostumeElement1/Tag/InfoButton");
        Play.Wait(seconds: .5);
        // In this wide window the ad disappears entirely under a pop-up instead of being dimmed,
        // and it returns once the pop-up has closed.
        Assert.Equal(0, ad.Opacity);
        Play.Stage.Input.PressBack();
        Play.Step(2);
        Assert.Equal(1, ad.Opacity);
    }

    [Theory]
    [InlineData(Key.Cheese, Word.YouDontOwnCostume)]
    [InlineData(Key.Curry, Word.BeFriendsWithAnimalsFirst)]
    public void A_tap_that_cannot_dress_says_why(Key breed, Word reason)
    {
        Get<Costume>().SetOwn(Costume.Id.BananaHat);
        Enter(breed);
        Play.Tap("CostumeElement0");
        AssertToast(reason);
        // Still null after the refusal, so the tap has not stored even an empty outfit.
        Assert.Null(Get<Pet>().GetCostume(breed));
    }

    [Fact]
    public void Friends_come_first_and_stay_ahead_of_later_ones()
    {
        Enter(null);
        // Copied into an array, because the list is compared with it after a new friend has
        // joined.
        var friends = Closet.BreedList.Take(8).ToArray();
        Assert.All(friends, breed => Assert.True(Get<Pet>().IsOwn(breed)));
        // Going back from the first animal must do nothing. If it wrapped round to the last one,
        // the next tap would end on the first friend and not on the second.
        Play.Tap("PreviousButton");
        Play.Tap("NextButton");
        Assert.Equal(friends[1], Closet.Navigation.CurrentBreed);

        Closet.Close();
        Play.Application.GivePet(Key.Tom);
        Closet.Open(Closet.BreedList[^1]);
        // The new friend takes the ninth place, behind the former eight, wherever its breed stands
        // in the catalog.
        Assert.Equal([.. friends, Key.Tom], Closet.BreedList.Take(9));
        Assert.False(((Touchable)Play.Find("NextButton")).IsInteractable);
    }

    [Theory]
    [InlineData(Key.Goldie)]
    [InlineData(Key.Curry)]
    public void The_next_animal_stands_there_at_once(Key former)
    {
        Enter(former);
        Play.Paint();
        using var mayPaint = new ManualResetEventSlim();
        var paint = Play.Stage.SpriteCache.Paint;
        // Holds back all painting from here until the event is set, so the first photograph can
        // show only what was ready at the tap. Painting on the test's own thread before the event
        // is set would wait for ever.
        Play.Stage.SpriteCache.Paint = (name, scale, draw) =>
        {
            mayPaint.Wait();
            return paint(name, scale, draw);
        };
        Play.Tap("NextButton");
        var first = ColorOfAnimal(Play.Stage.Photograph());
        mayPaint.Set();
        // The second photograph is taken with painting allowed again. Nearly the same blue in both
        // means that the right animal stood there at once.
        Assert.Equal(ColorOfAnimal(Play.Photograph()), first, tolerance: 30);

        float ColorOfAnimal(SKImage photo)
        {
            using var picture = SKBitmap.FromImage(photo);
            // The photograph is used up here, so a caller must not touch it afterwards.
            photo.Dispose();
            var middle = Play.PixelOf(Play.Find("BreedInfoButton").Get<HitArea>());
            return picture.GetPixel((int)middle.X, (int)middle.Y).Blue;
        }
    }

    [Fact]
    public void A_held_arrow_pages_on()
    {
        Enter(null);
        // Pressed and held for a second without a release. One simple tap would move on by a
        // single animal, so an index of 5 to 9 shows that the arrow repeats.
        Play.Stage.Input.Press(Play.PixelOf(Play.Find("NextButton").Get<HitArea>()));
        Play.Wait(seconds: 1);
        Play.Stage.Input.Release();
        Assert.InRange(Closet.BreedList.ToList().IndexOf(Closet.Navigation.CurrentBreed), 5, 9);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_tutorial_allows_only_the_lion_mane_and_leaves_it_on(bool isWornAlready)
    {
        Enter(Key.Goldie);
        // With the mane already on, an ordinary tap would take it off. The tutorial's tap must
        // leave it on in both cases.
        if (isWornAlready)
            Play.Tap("CostumeElement0");
        Get<TutorialManager>().StartTutorialSequence(TutorialManager.Sequence.Furball);
        Get<TutorialManager>().Step(Step.ClickGoldieCostume);
        // The back key and the three taps after it must all be ignored during this step; the
        // assertions below check that nothing closed, turned or opened.
        Play.Stage.Input.PressBack();
        foreach (var refused in new[] { "NextButton", "CostumeElement1", "BreedInfoButton" })
            Play.Tap(refused);
        Assert.True(Closet.IsShowing);
        Assert.Equal(Key.Goldie, Closet.Navigation.CurrentBreed);
        Assert.False(Play.Get<BreedInfoPopUp>().IsShowing);

        Play.Tap("CostumeElement0");
        Assert.Equal([Costume.Id.LionMane], Get<Pet>().GetCostume(Key.Goldie));
        // The permitted tap also has to move the tutorial on.
        Assert.NotEqual(Step.ClickGoldieCostume, Get<TutorialManager>().CurrentTutorial);
    }

    [Fact]
    public void Info_pop_ups_lead_to_each_other_and_only_the_last_one_shows()
    {
        // Named before the closet opens, so that the ribbon can be checked for the nickname
        // instead of the breed.
        Get<Pet>().SetNickName(Key.Goldie, "Biscuit");
        Enter(Key.Goldie);
        Play.Tap("CostumeElement1/Tag/InfoButton");
        Play.Wait(seconds: .5);
        Play.Tap("Attachable/BreedButton");
        Assert.False(Play.Get<CostumeInfoPopUp>().IsShowing);
        Assert.True(Play.Get<BreedInfoPopUp>().IsShowing);
        Assert.Equal("Biscuit", ((Ribbon)Play.Find("BreedInfoPopUp/Container/Body/Ribbon")).Words);
    }

    [Fact]
    public void Every_costume_has_a_place_in_the_wardrobe()
    {
        var catalog = Get<CostumeScriptableDictionary>();
        // InRange includes both ends, hence the last permitted index is one less than the number
        // of places.
        Assert.All(catalog.KeysToList(), id => Assert.InRange(catalog.Get(id).ShelfIndex.y, 0, CostumeShelf.Places - 1));
    }

    [Theory]
    [InlineData(1600, 900)]
    [InlineData(1024, 768)]
    [InlineData(2100, 900)]
    public void A_pet_is_dressed_in_a_wide_window_and_stays_so_while_the_window_changes(int width, int height)
    {
        Play.Stage.View.Resize(width, height);
        Enter(Key.Goldie);
        // Forward and back again must end on Goldie, who then receives the hat.
        Play.Tap("NextButton");
        Play.Tap("PreviousButton");
        Play.Tap("CostumeElement1");
        Assert.Equal([Costume.Id.IceCreamShopHat], Get<Pet>().GetCostume(Key.Goldie));

        // The narrow window must show the check for the same outfit, and a tap there must take the
        // hat off again.
        Play.Stage.View.Resize(720, 1280);
        Play.Step();
        Assert.True(Play.Find("CostumeElement1/Check").Active);
        Play.Tap("CostumeElement1");
        Assert.Empty(Get<Pet>().GetCostume(Key.Goldie)!);
        Play.Tap("BreedInfoButton");
        Assert.True(Play.Get<BreedInfoPopUp>().IsShowing);
    }

    /// <summary>
    /// Opens the park before the closet and waits a second, so that taps find the closet in place.
    /// Null opens it without asking for a particular animal.
    /// </summary>
    private void Enter(Key? breed)
    {
        Play.OpenPark();
        Closet.Open(breed);
        Play.Wait(seconds: 1);
    }
}
