/*
 * Shows the contents of one GiftBox as a table of cards. Callers use the Show overload that takes
 * a box: it rebuilds the cards from the box's entries and the two dictionaries, scrolls to the
 * top, sets the title and then opens the dialog. PetCard and FurnitureCard each choose a picture
 * and look up ownership, and CardOf gives both the same frame.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Lists the pets and the furniture that a box may hold, the rarest first; what the player has bears a seal.</summary>
public sealed class BoxItemListDialog : Dialog
{
    private const float PictureHeight = 220;

    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly Pet pet = null!;

    /// <summary>
    /// One list serves all boxes; Build places it in the dialog, and Show replaces its children.
    /// </summary>
    private readonly ScrollList list = new() { Pad = new(Gaps.S, Gaps.M), Height = 1240, Grow = 0, BarMargin = 0 };

    public void Show(GiftBox box, string title)
    {
        // Reversed because Grades runs from the commonest to the rarest. The order holds within
        // each group only: all pets come before the furniture, so a common pet still precedes a
        // rare piece.
        var grades = BoxTypes.Grades.Reverse().ToArray();
        var pets = grades.SelectMany(box.PetsOf).Select(entry => PetCard(breedDic.Get(entry.Breed)));
        var pieces = grades.SelectMany(box.FurnitureOf).Select(entry => FurnitureCard(furnitureDic.Get(entry.Id)));
        list.ReplaceChildren(new Table("Cards", columns: 3) { ColumnWidth = 260, Gap = ShopSection.CardGap, Children = [.. pets, .. pieces] });
        // The list is reused, so it could otherwise open at the place where the last box was left.
        list.Scroller!.GoTo(0, atOnce: true);
        Container.Title = title;
        Show();
    }

    protected override DialogBody Build()
    {
        var body = Windows.Dialog("Container", "", Theme.Love, Hide, guest: null, list);
        body.WideWidth = 1860;
        return body;
    }

    /// <summary>In landscape, the list has a scroll bar on its right.</summary>
    protected override void Created()
    {
        base.Created();
        // Changes the right side only; the other three sides of the padding are kept.
        FitToWindow(() => list.Pad = list.Pad with { Right = Stage.View.IsLandscape ? Gaps.L : Gaps.S });
    }

    private static Card CardOf(string name, Language.Id title, Grade grade, Element picture, bool isOwn) => new(name)
    {
        Children =
        [
            new Layers("Picture")
            {
                Height = PictureHeight,
                Children =
                [
                    new Well { Color = grade.Color.Light(.45f) },
                    new Layers("Prize") { Inset = new(0, 0, 0, 36), Children = [picture] },
                    new Stars(grade.Stars, grade.Stars, 36) { Pin = new(0, 1, 8, -8) },
                ],
            },
            new Label("Name", title.Text(), FontSize.Small - 2) { Wide = true, Height = 60, LineHeight = 1 },
            new Seal { Active = isOwn },
        ],
    };

    /// <summary>Small breeds are shown nearly as large as the others.</summary>
    private Card PetCard(BreedScriptableDictionary.Value breed)
    {
        // The exponent below 1 makes up for just a part of the difference in size. Size 1 gives
        // 220 - 66 = 154; size .5 gives 154 / .595, about 259, where full compensation would give
        // 308.
        var height = (PictureHeight - 66) / MathF.Pow(Breeds.Get($"{breed.Key}").Size, .75f);
        var picture = new AnimalImage(breed.Key, height) { Pin = new(.5f, 0, 0, 14) };
        return CardOf($"{breed.Key}", breed.Name, breed.Grade, picture, pet.IsOwn(breed.Key));
    }

    private Card FurnitureCard(FurnitureScriptableDictionary.Value piece) =>
        CardOf($"{piece.Id}", piece.Name, piece.Grade, Goods.PhotoOf(piece), furniture.IsOwn(piece.Id));
}
