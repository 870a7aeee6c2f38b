/*
 * Goes through the kitchen, boxes, dialogs, the editor, signs, banners and the shop in the
 * languages of the game, and looks for labels that are too small, uneven or too large for their
 * place. A test starts a state and sizes the window with Open or ReadShop, then switches with
 * Speak, waits for the layout to settle and examines the labels. Findings go to the shared set
 * faults instead of failing at once. AssertReadable must therefore come last in each path, or the
 * findings go unnoticed.
 */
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
    /// <summary>
    /// A set, because the same label is often measured more than once; equal messages are listed
    /// once and in order.
    /// </summary>
    private readonly SortedSet<string> faults = [];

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
            cook.Welcome(play.Get<PetAttacher>().Attached[0], Recipes.Lake[2]);
            play.Wait(seconds: 1);
            Measure("order");
            // Each flavour is selected and measured, as its name on the machine may differ in
            // length. The order is made with the last one.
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
            // Ends the visit, so that the next language begins with a new welcome.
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

        // Shows a box, opens it and measures the card inside. The tap on Ok and the wait clear it
        // away before the next box, because Measure looks at the last scene only.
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
        // This dialog needs its level before it is shown, and the loop below treats the dialogs
        // alike.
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
                // The language changes while the dialog is hidden, so each showing has to pick up
                // the new words.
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

    [Theory]
    [InlineData(1152)]
    [InlineData(1280)]
    public void On_the_cards_of_the_editor(int width)
    {
        Open(width, GameState.TutorialsDone);
        play.Application.Get<Furniture>().Create(Furniture.Id.Tent);
        play.Tap("EditButton");
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Speak(language);
            play.Wait(seconds: .5);
            Measure("editor");
        }
        AssertReadable();
    }

    [Theory]
    [InlineData(1152)]
    [InlineData(1280)]
    public void On_signs_for_sale_from_as_far_away_as_possible(int width)
    {
        Open(width, GameState.TutorialsDone);
        play.Tap("EditButton");
        // Goes outwards ring by ring. The yards of a ring are contracted only after their signs
        // have been measured, and before the next ring has its turn.
        foreach (var ring in Yard.All.Where(static yard => yard.Ring > 0).GroupBy(static yard => yard.Ring).OrderBy(static ring => ring.Key))
        {
            // The widest view makes the signs smallest, which is the worst case for reading.
            play.Get<MainCamera>().GlideToSize(play.Get<MainCamera>().ZoomMax);
            foreach (var language in LanguageSelectDialog.Languages)
            {
                Speak(language);
                play.Wait(seconds: 1);
                MeasureOutdoors($"ring {ring.Key}", [.. ring.Select(yard => play.Find($"{yard.Id}/Container"))]);
            }
            var prices = ring.Select(yard => ((Element)play.Find($"{yard.Id}/Container/SaleSign/Board/Price")).WorldArea).ToList();
            // Each price overlaps itself, so exactly one match means that it touches no other. The
            // areas are those of the last language in the loop.
            Assert.All(prices, price => Assert.Single(prices, other => price.Overlaps(other)));
            foreach (var yard in ring)
                play.Application.Get<MyArea>().Contract(yard.Id);
        }
        AssertReadable();
    }

    [Theory]
    [InlineData(1152)]
    [InlineData(1280)]
    public void On_signs_in_wild_places(int width)
    {
        Open(width, GameState.TutorialsDone);
        // Nomad areas are left out. In the others the zones are cleared first, and then the labels
        // of the whole area are measured.
        foreach (var area in play.Get<WildlifeAreaList>().All.Where(static area => !WildlifeArea.IsNomad(area.Id)))
        {
            play.Travel(area.Id);
            foreach (var gen in area.Gens)
                gen.Zone.Clear();
            foreach (var language in LanguageSelectDialog.Languages)
            {
                Speak(language);
                play.Wait(seconds: .5);
                MeasureOutdoors($"{area.Id}", area.Object);
            }
        }
        AssertReadable();
    }

    [Theory]
    [InlineData(1152)]
    [InlineData(1184)]
    [InlineData(1250)]
    [InlineData(1280)]
    public void On_the_banners_of_achievements(int width)
    {
        Open(width, GameState.TutorialsDone);
        var features = Achievement.All.Where(static achievement => achievement.Flag != "");
        // Pairs each language with a different achievement instead of trying every combination.
        // Zip ends with the shorter of the two lists.
        foreach (var (language, achievement) in LanguageSelectDialog.Languages.Zip(features))
        {
            Speak(language);
            play.Get<AchievementReporter>().Report(achievement.Key);
            play.Wait(seconds: 1);
            var banner = (Element)play.Stage.Find("AchievementBanner")!;
            // The banner is measured with the camera of its own canvas, since the short form of
            // Measure would look at the stations and the screen of the last scene.
            Measure("banner", Canvas.Over(banner)!.Camera!, banner);
            play.Wait(seconds: 3);
        }
        AssertReadable();
    }

    /// <summary>
    /// Runs through the shop in an upright and in a wide window, because the cards are laid out by
    /// the space they get.
    /// </summary>
    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1280, 720)]
    public void Neighbours_in_the_shop_have_one_size(int width, int height) => ReadShop(width, height, CompareNeighbours);

    /// <summary>The cards are narrowest in a square window.</summary>
    [Theory]
    [InlineData(720, 1280)]
    [InlineData(960, 960)]
    public void Words_in_the_shop_fit_on_their_buttons_and_plates(int width, int height) => ReadShop(width, height, (where, place) =>
    {
        // Only labels somewhere inside a button, well, mark or tag have a plate that they could
        // overflow.
        foreach (var label in VisibleLabels(place).Where(static label => Above(label).Any(static above => above is Button or Well or OwnedMark or FactTag)))
        {
            // One unit of tolerance absorbs rounding in the layout.
            if (label.TextHeight > label.Height + 1 || label.TextWidth > label.Width + 1)
                faults.Add($"{where}: {label.Words} ({label.Path})");
        }
    });

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Lists the ancestors from the parent up to the root, without the place itself.
    /// </summary>
    private static IEnumerable<SceneObject> Above(SceneObject place) => place.Parent is { } parent ? Above(parent).Prepend(parent) : [];

    /// <summary>
    /// Opens the shop in a window of the given size and hands its screen to read for each pair of
    /// tab and language. The callback only has to add to faults, since the assertion follows here.
    /// </summary>
    private void ReadShop(int width, int height, Action<string, SceneObject> read)
    {
        play.Begin(GameState.Level7WithFriends);
        play.Stage.View.Resize(width, height);
        play.Wait(seconds: .5);
        play.Get<Shop>().Open();
        foreach (var tab in Enum.GetValues<ShopTab.Id>())
        {
            play.Tap($"{tab}Title");
            foreach (var language in LanguageSelectDialog.Languages)
            {
                Speak(language);
                play.Wait(seconds: .5);
                read($"{tab} {language}", play.Stage.Scenes[^1].Root.Find("Screen"));
            }
        }
        AssertReadable();
    }

    /// <summary>
    /// Walks down the tree and leaves out whatever lies below an inactive object or one of opacity
    /// 0. A half transparent element still counts. A label comes before the labels inside it.
    /// </summary>
    private static IEnumerable<Label> VisibleLabels(SceneObject place)
    {
        if (!place.Active || place is Element { Opacity: 0 })
            return [];
        var below = place.Children.SelectMany(VisibleLabels);
        return place is Label label ? below.Prepend(label) : below;
    }

    /// <summary>
    /// The height is fixed at 720, the one for which the least size is defined; only the width
    /// varies.
    /// </summary>
    private void Open(int width, GameState state = GameState.OwnsEverything)
    {
        play.Begin(state);
        play.Stage.View.Resize(width, 720);
        play.Wait(seconds: .5);
    }

    private void Speak(SystemLanguage language) => play.Application.Get<Language>().ChangeLanguage(language);

    /// <summary>
    /// Covers the interface of the topmost scene, which is why a dialog or box must be the last one
    /// opened when this is called.
    /// </summary>
    private void Measure(string where)
    {
        var root = play.Stage.Scenes[^1].Root;
        Measure(where, play.Find("UICamera").Get<Camera>(), root.Find("Stations"), root.Find("Screen"));
    }

    private void MeasureOutdoors(string where, params SceneObject[] places) => Measure(where, play.Get<MainCamera>().Camera, places);

    private void Measure(string where, Camera camera, params SceneObject[] places)
    {
        var labels = places.SelectMany(VisibleLabels).ToList();
        // Guards against a measurement that passes merely because it found no label.
        Assert.NotEmpty(labels);
        foreach (var label in labels)
        {
            // Leads from the label's own units to pixels of the window. The length of the second
            // row is the scale of its height, which holds for turned labels too. With a scale of
            // .5, letters of size 30 get 15 pixels and pass, while size 22 gets 11 and is a fault.
            var space = label.ToWorld * camera.ToWindow;
            var pixels = label.ShownSize * MathF.Sqrt(space.M21 * space.M21 + space.M22 * space.M22);
            // A size of 0 is skipped. The tolerance of .05 lets 11.96 pass but not 11.9.
            if (pixels is > 0 and < Least - .05f)
                faults.Add($"{where}: {pixels:0.0} {label.Words} ({label.Path})");
        }
    }

    /// <summary>Labels of one name in things beside each other, such as the names on a row of cards.</summary>
    private void CompareNeighbours(string where, SceneObject place)
    {
        // Compares the levels below first, so that rows are found at any depth of the tree.
        foreach (var child in place.Children.Where(static child => child.Active))
            CompareNeighbours(where, child);
        // Labels belong together if they have the same path below their child, the same intended
        // size and children at the same height. The names on two cards of a row thus share the key
        // "/Name", while a card in the next row forms another group.
        var alike = place.Children.SelectMany(child => VisibleLabels(child).Select(label => (child, label)))
            .Where(static pair => pair.label.ShownSize > 0)
            .GroupBy(pair => (pair.label.Path[pair.child.Path.Length..], pair.label.TextSize, MathF.Round(pair.child.WorldPosition.Y)));
        // More than one shown size in a group means that a label was shrunk and its neighbour was
        // not.
        foreach (var row in alike.Where(static row => row.Select(static pair => pair.label.ShownSize).Distinct().Count() > 1))
        {
            var sizes = row.Select(static pair => $"{pair.label.Words} {pair.label.ShownSize}");
            faults.Add($"{where}: {string.Join(", ", sizes)} ({row.First().label.Path})");
        }
    }

    private void AssertReadable() => Assert.True(faults.Count == 0, string.Join('\n', faults));
}
