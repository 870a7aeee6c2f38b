using Engine;
using Player;
using Vesk.Engage;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway.Tests;

/// <summary>Every text is at least 12 pixels high in a landscape window of 720 pixels.</summary>
public sealed class TextSizeTests : IDisposable
{
    private const float Least = 12;

    private readonly ScenePlayer play = new();
    private readonly SortedSet<string> tooSmall = [];

    [Theory]
    [InlineData(1152)]
    [InlineData(1280)]
    public void In_the_kitchen(int width)
    {
        Open(width);
        var cook = new Cook(play);
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Speak(language);
            cook.Welcome(play.Get<PetAttacher>().Attached[0], Recipes.Lake[1]);
            play.Wait(seconds: 1);
            Measure("order");
            foreach (var flavor in Enum.GetValues<IceCreamScriptableDictionary.Key>())
            {
                cook.SelectFlavor(flavor);
                Measure("machine");
            }
            cook.MakeOrder();
            Measure("toppings");
            cook.HandOver();
            play.Wait(seconds: 3);
            Measure("verdict");
            cook.Leave();
        }
        AssertReadable();
    }

    [Theory]
    [InlineData(1152)]
    [InlineData(1280)]
    public void On_the_cards_out_of_boxes(int width)
    {
        Open(width);
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Speak(language);
            foreach (var id in new[] { Furniture.Id.ButterflyFlowerGarden, Furniture.Id.SantaSleigh })
                Unwrap(play.Get<FurnitureBoxPopUp>().SetBox(FurnitureBox.BoxType.Unique).SetNewBadge(true).SetReward(id));
            foreach (var breed in new[] { BreedScriptableDictionary.Key.Vanilla, BreedScriptableDictionary.Key.Puggy })
                Unwrap(play.Get<PetBoxPopUp>().SetBox(FurnitureBox.BoxType.SpecialRare).SetNewBadge(true).SetReward(breed));
        }
        AssertReadable();

        void Unwrap(ModalOverlay box)
        {
            box.Show();
            play.Unwrap();
            play.Wait(seconds: 1);
            Measure("card");
            play.Tap("Result/Ok");
            play.Wait(seconds: .5);
        }
    }

    [Theory]
    [InlineData(1152)]
    [InlineData(1280)]
    public void In_dialogs(int width)
    {
        Open(width);
        play.Get<LevelContentsUnlockPopUp>().Bind(7);
        ModalOverlay[] dialogs =
        [
            play.Get<SettingsDialog>(), play.Get<LanguageSelectDialog>(), play.Get<PrivacyPolicyDialog>(), play.Get<RateUs>(),
            play.Get<CloudSaveSelectDialog>(), play.Get<TipJarDialog>(), play.Get<RecycleDialog>(), play.Get<FeatureGuideDialog>(),
            play.Get<DailyRewardDialog>(), play.Get<ChristmasDailyRewardDialog>(), play.Get<DecorPointsDialog>(),
            play.Get<WelcomeBackDialog>(), play.Get<LevelContentsUnlockPopUp>(),
        ];
        foreach (var dialog in dialogs)
        {
            foreach (var language in LanguageSelectDialog.Languages)
            {
                Speak(language);
                dialog.Show();
                play.Wait(seconds: 1);
                Measure(dialog.GetType().Name);
                dialog.Hide();
                play.Wait(seconds: .5);
            }
        }
        AssertReadable();
    }

    public void Dispose() => play.Dispose();

    private static IEnumerable<Label> VisibleLabels(SceneObject place)
    {
        if (!place.Active || place is Element { Opacity: 0 })
            return [];
        var below = place.Children.SelectMany(VisibleLabels);
        return place is Label label ? below.Prepend(label) : below;
    }

    private void Open(int width)
    {
        play.Begin(GameState.OwnsEverything);
        play.Stage.View.Resize(width, 720);
        play.Wait(seconds: .5);
    }

    private void Speak(SystemLanguage language) => play.Application.Get<Language>().ChangeLanguage(language);

    private void Measure(string where)
    {
        var camera = play.Find("UICamera").Get<Camera>();
        var root = play.Stage.Scenes[^1].Root;
        foreach (var label in VisibleLabels(root.Find("Stations")).Concat(VisibleLabels(root.Find("Screen"))))
        {
            var space = label.ToWorld * camera.ToWindow;
            var pixels = label.ShownSize * MathF.Sqrt(space.M21 * space.M21 + space.M22 * space.M22);
            if (pixels is > 0 and < Least - .05f)
                tooSmall.Add($"{where}: {pixels:0.0} {label.Words} ({label.Path})");
        }
    }

    private void AssertReadable() => Assert.True(tooSmall.Count == 0, string.Join('\n', tooSmall));
}
