/*
 * Tests of the info pop-up and of the catalog elements that open it, in a scene with one wooden
 * bench. They fill the pop-up directly or reach it by taps, then compare what it shows as plain
 * text. Read gathers the visible words below a path, and IsInk inspects the drawn picture, so the
 * expectations depend on the order of the labels as well as on their wording. A change of layout
 * can therefore break them even if the words stay the same.
 */
using Engine;
using Player;
using static Brambleway.Furniture.Id;

namespace Brambleway.Tests;

/// <summary>The info pop-up of furniture, fences and tiles.</summary>
public sealed class EditableInfoTests : IDisposable
{
    /// <summary>
    /// Paths to the parts of the pop-up. Panel and Ribbon build on this one, so a renamed container
    /// needs a change here only.
    /// </summary>
    private const string PopUp = "Dialogs/EditableInfoPopUp/Container";
    private const string Panel = PopUp + "/Body/Panel";
    private const string Ribbon = PopUp + "/Body/Ribbon";

    private readonly ScenePlayer play = new();

    public EditableInfoTests()
    {
        // Placed before the scene opens, so that the bench is there for the test that selects it.
        new Gardener(play.Application).Put(Bench1, 12, 12);
        PlayScene.Open(play.Application);
        play.Wait(seconds: 1.5);
    }

    private EditableInfoPopUp Info => play.Get<EditableInfoPopUp>();

    /// <summary>Grade, stars, size, seats with their level, source: as the player reads them.</summary>
    [Theory]
    [InlineData(Tent, "Unique", 3, "4 x 4", "Lv. 2", "Where to find  ·  Furniture box")]
    [InlineData(NuggetBed, "Rare", 2, "3 x 4", "Lv. 1 Lv. 1", "Where to find  ·  Event")]
    [InlineData(PicnicTable, "Rare", 2, "3 x 4", "", "Where to find  ·  Furniture box, Gift box")]
    [InlineData(SantaSleigh, "Unique", 3, "3 x 6", "Lv. 1 Lv. 1", "")]
    public void Furniture_is_described(Furniture.Id id, string grade, int stars, string size, string seats, string source)
    {
        // Fills the pop-up with another piece first, so that contents left over from an earlier
        // call would show up in the assertions below.
        Info.SetFurniture(Fountain);
        Info.SetFurniture(id).Show();
        play.Wait(seconds: .5);
        Assert.Single(play.Find(PopUp).Children);
        Assert.Equal(grade, Read($"{Panel}/Grade"));
        // Stars are drawn as a strip of 56 units each, so the count comes from the width: 168
        // gives 3. The cast drops any fraction.
        Assert.Equal(stars, (int)(((Element)play.Find($"{Panel}/Grade/Stars")).Width / 56));
        Assert.Contains(size, Read($"{Panel}/Facts"));
        // A piece without seats, such as the picnic table, must give an empty text here. Read also
        // returns that when the place does not exist.
        Assert.Equal(seats, Read($"{Panel}/Facts/Seats/Value"));
        Assert.Equal(source, Read($"{Panel}/Source"));
    }

    [Fact]
    public void A_double_click_beside_it_leaves_the_window_below_to_the_back_key()
    {
        var album = play.Get<Album>();
        album.Show();
        Info.SetFurniture(Fountain).Show();
        play.Wait(seconds: .5);

        // The first tap closes the pop-up. The second lands on the same spot and must not go
        // through to the album, which stays open until the back key.
        play.TapAt(new(5, 900));
        play.TapAt(new(5, 900));
        Assert.False(Info.IsShowing);
        Assert.True(album.IsShowing);

        play.Stage.Input.PressBack();
        Assert.False(album.IsShowing);
    }

    /// <summary>The catalog shows them in the same way.</summary>
    [Theory]
    [InlineData(Ownership.Own, false, "")]
    [InlineData(Ownership.Unknown, false, "?")]
    [InlineData(Ownership.Locked, true, "Unlock level 4")]
    public void Only_a_locked_piece_is_drawn_in_ink(Ownership ownership, bool isInk, string mark)
    {
        // Unknown and locked differ: an unknown piece keeps its colours and gets a question mark,
        // a locked one is drawn in ink with its unlock level.
        Info.SetFurniture(Tent, ownership).Show();
        play.Wait(seconds: .5);
        Assert.Equal(isInk, IsInk($"{Panel}/Goods/Photo"));
        Assert.Equal(mark, Read($"{Panel}/Goods"));
    }

    [Fact]
    public void Its_picture_shows_only_animals_that_may_sit_there()
    {
        var furniture = play.Application.Get<FurnitureScriptableDictionary>();
        var breeds = play.Application.Get<BreedScriptableDictionary>();
        foreach (var piece in furniture.KeysToList().Select(furniture.Get))
        {
            var animals = Sitters.On(piece);
            // Both sides must agree: a piece with seats shows at least one animal, and one without
            // seats shows none.
            Assert.Equal(piece.SlotNumber > 0, animals.Length > 0);
            // Index pairs each animal with its position, which is also the number of its seat, so
            // the rule of that very seat is asked. The breed's key must match an enum name, or the
            // parse throws.
            Assert.All(animals.Index(), sitter =>
            {
                var breed = Enum.Parse<BreedScriptableDictionary.Key>(sitter.Item.Breed.Key);
                Assert.True(piece.SeatAt(sitter.Index).Admits(breed, breeds.Get(breed).Species), $"{breed} sits on {piece.Id}.");
            });
        }
    }

    [Fact]
    public void Fences_and_tiles_have_only_a_name_and_a_size()
    {
        Info.SetFence(Fence.Id.LongWhiteRoseBush).Show();
        Assert.Equal(("Long white rose hedge", "Size 1 x 4"), (Read(Ribbon), Read(Panel)));
        // The pop-up is still open, so setting the tile replaces the fence in place. The question
        // mark in front of the size comes from the unknown ownership.
        Info.SetTile(Tile.Id.Cookie, Ownership.Unknown);
        Assert.Equal(("Cookie floor", "? Size 2 x 2"), (Read(Ribbon), Read(Panel)));
    }

    [Fact]
    public void A_tap_opens_the_info_of_the_selected_item()
    {
        play.Paint();
        var bench = play.Find("Bench1").Get<FurnitureGameObject>();
        play.TapAt(play.Get<MainCamera>().Camera.WorldToWindow(bench.GetSpriteCenter()));
        play.Wait(seconds: .5);
        play.Tap("EditableContextMenu/Container/Info");
        play.Wait(seconds: .6);
        play.Tap("FurnitureBench1");
        play.Wait(seconds: .5);
        // The panel is read from top to bottom as one text: grade, size, seats, source. The name
        // stands in the ribbon.
        Assert.Equal(("Wooden bench", "Normal Size 2 x 4 Seats for Lv. 1 Where to find  ·  Furniture box"), (Read(Ribbon), Read(Panel)));
        play.TapAt(new(20, 500));
        Assert.False(Info.IsShowing);
    }

    [Fact]
    public void An_element_is_drawn_in_ink_until_the_player_has_had_the_thing()
    {
        // Adds a bare container to hold the element, so that it can be tested without opening the
        // catalog.
        play.Find("Dialogs").Add(new Layers("Shelf") { Children = [EditableElement.Build(Tent)] });
        play.Wait(seconds: .1);
        Assert.True(IsInk("TentElement/Card/Goods/Photo"));
        play.Application.Get<Furniture>().Create(Tent);
        // The element is asked to refresh after the tent has been created, and the ink must then
        // be gone.
        play.Find("TentElement").Get<EditableElement>().UpdateView();
        play.Wait(seconds: .1);
        Assert.False(IsInk("TentElement/Card/Goods/Photo"));
        play.Tap("TentElement");
        Assert.Equal("Tent", Read(Ribbon));
    }

    public void Dispose() => play.Dispose();

    /// <summary>The name of a drawing says in which ink it is.</summary>
    private bool IsInk(string path)
    {
        play.Paint();
        // Throws if the photo has no sprite, so a picture that was never drawn fails the test
        // instead of passing as coloured.
        return ((Photo)play.Find(path)).Sprite!.Name.Contains('#');
    }

    /// <summary>All words below a place, as they are read.</summary>
    private string Read(string path) =>
        string.Join(' ', play.Find("Screen").TryFind(path) is { } place ? WordsBelow(place) : []);

    /// <summary>
    /// Walks the tree depth first in child order and skips inactive children with all that is below
    /// them. A label with words gives its text and is not searched further; an empty one is
    /// searched like any other object.
    /// </summary>
    private static IEnumerable<string> WordsBelow(SceneObject place) => place.Children
        .Where(child => child.Active)
        .SelectMany(child => child is Label { Words: not "" } label ? [label.Words] : WordsBelow(child));
}
