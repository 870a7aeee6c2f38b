/*
 * Builds the content of an item's information pop-up from its dictionary entry. Each public setter
 * looks up the id, puts the picture and the lines of facts together and passes them to Fill, which
 * hands them to the base class with the item's name and a colour. The setters return the pop-up,
 * so that a caller can go on with Show. Ownership changes only the picture: guests, silhouette,
 * question mark or unlock level.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Shows an item's grade, size, seat rules and source. Set a piece of furniture, a fence or a tile, then show it.</summary>
public sealed class EditableInfoPopUp : InfoPopUp
{
    private const float Width = 1000;
    private const float PictureHeight = 620;
    /// <summary>
    /// Used for the tag and for the room kept free for it in the picture, so the two stay in step.
    /// </summary>
    private const float LockHeight = 72;

    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;
    [Inject] private readonly TileScriptableDictionary tileDic = null!;
    [Inject] private readonly Language language = null!;
    [Inject("catalog_element_silhouette_lock")] private readonly SKColor silhouetteLockColor = default;
    [Inject("catalog_element_silhouette_question")] private readonly SKColor silhouetteQuestionColor = default;

    public EditableInfoPopUp SetFurniture(Furniture.Id id, Ownership ownership = Ownership.Own)
    {
        var value = furnitureDic.Get(id);
        // Guests appear only on an owned piece. A piece with slot number 0 gets the plain size
        // line; any other gets size and seats beside each other. The source is spread in last
        // because it can be empty and then adds no line.
        return Fill(
            value,
            value.Grade.Color,
            [
                Picture(value, ownership, value.Grade.Color, ownership == Ownership.Own ? Sitters.On(value) : []),
                GradeTag.Build(value.Grade),
                value.SlotNumber == 0 ? SizeLine(value) : Facts(value),
                .. From(value.Source),
            ]);
    }

    /// <summary>
    /// Fences and tiles share the shorter Fill: no grade, seats or source, and the normal theme
    /// colour.
    /// </summary>
    public EditableInfoPopUp SetFence(Fence.Id id, Ownership ownership = Ownership.Own) => Fill(fenceDic.Get(id), ownership);

    public EditableInfoPopUp SetTile(Tile.Id id, Ownership ownership = Ownership.Own) => Fill(tileDic.Get(id), ownership);

    /// <summary>For an id of any of the three.</summary>
    public EditableInfoPopUp Set(Enum id, Ownership ownership = Ownership.Own) => id switch
    {
        Furniture.Id its => SetFurniture(its, ownership),
        Fence.Id its => SetFence(its, ownership),
        Tile.Id its => SetTile(its, ownership),
        _ => throw new ArgumentException($"{id} is no item.", nameof(id)),
    };

    /// <summary>On a lawn with its guests. A piece that the player lacks has the colour of its card in the catalog.</summary>
    private Goods Picture(IItemValue value, Ownership ownership, SKColor sky, Animal[] guests)
    {
        // Own leaves the drawing as it is, Locked makes it a silhouette over a faded scene with
        // the unlock level, and Unknown tints it and adds a question mark.
        var isLocked = ownership == Ownership.Locked;
        // Foot keeps room for the unlock level: the height of its tag and a gap of the same size
        // on either side. Without a tag it is 0.
        var picture = new Goods(value.Key, value.Drawing, isLocked ? silhouetteLockColor : null, detail: 3, guests)
        {
            Height = PictureHeight,
            Wide = true,
            Color = Theme.Hollow,
            Foot = isLocked ? LockHeight + 2 * Gaps.M : 0,
        };

        // What is flat lies on the ground, and not before the sky. So does the rear end of a long fence.
        var lawn = value.Drawing.Flat || value is FenceScriptableDictionary.Value ? .78f : .52f;
        // The name contains sky and lawn, the two values that vary the painting, so scenes that
        // look different also have different names. A grade colour as sky thus gives a scene of
        // its own.
        picture.Scenery = new Drawing($"ItemScenery {sky} {lawn}", (pen, box) => GiftScenery.Draw(pen, box, sky, lawn: lawn))
        {
            Opacity = isLocked ? .4f : 1,
        };
        // The silhouette colour in the constructor serves only locked items; an unknown one is
        // tinted here instead.
        if (ownership == Ownership.Unknown)
        {
            picture.PieceTint = silhouetteQuestionColor;
            picture.Add(new Label("Question", "?", FontSize.Shout) { Pin = new(1, 1, -Gaps.M, -Gaps.S), Color = Theme.Paper, Rim = Theme.Hint });
        }
        if (isLocked)
        {
            // Kept on one line, since the tag has a fixed height.
            var level = new Label("Level", language.GetTranslatedUnlockLevel(value.UnlockLevel)) { Wraps = false };
            picture.Add(new FactTag("Lock", new Icon(Icons.Lock, 52), level)
            {
                Gap = Gaps.S,
                Height = LockHeight,
                Pad = new(18, 3, 24, 0),
                Pin = new(.5f, 0, 0, Gaps.M),
                Active = true,
            });
        }
        return picture;
    }

    /// <summary>Size and seats beside each other.</summary>
    private static Row Facts(FurnitureScriptableDictionary.Value value) => new("Facts")
    {
        Children =
        [
            Fact(
                "Size",
                Language.Id.InfoSize,
                FavoriteBreedButton.Size,
                [new Icon(Icons.Tile, 84), new Label("Cells", CellsOf(value), FontSize.Heading) { Wraps = false }]),
            Fact("Seats", Language.Id.InfoSeats, FavoriteBreedButton.Height, Seats(value)),
        ],
    };

    /// <summary>
    /// Both columns have the same Grow, so neither claims more of the spare width. The caller gives
    /// the height of the value row, which holds an icon with text for the size, but badges for the
    /// seats: one if OwnerPet is null, otherwise one per entry, so two entries give two badges.
    /// </summary>
    private static Column Fact(string name, Language.Id title, float height, IEnumerable<Element> value) => new(name)
    {
        Grow = 1,
        Gap = Gaps.S,
        Children =
        [
            new Label("Title", title.Text()) { Color = Theme.Hint },
            new Row("Value") { Gap = Gaps.M, Height = height, Children = [.. value] },
        ],
    };

    /// <summary>For things on which nobody sits.</summary>
    private static Row SizeLine(IItemValue value) => new("Facts")
    {
        Gap = Gaps.M,
        Children =
        [
            new Label("Title", Language.Id.InfoSize.Text(), FontSize.Label) { Color = Theme.Hint },
            new Icon(Icons.Tile, 84),
            new Label("Cells", CellsOf(value), FontSize.Heading),
        ],
    };

    /// <summary>
    /// A size of 2 by 3 cells reads "2 x 3", with x first.
    /// </summary>
    private static string CellsOf(IItemValue value) => $"{value.Size.x} x {value.Size.y}";

    /// <summary>One badge for all animals or for a species; friends have one each.</summary>
    private static IEnumerable<Element> Seats(FurnitureScriptableDictionary.Value value) =>
        Enumerable.Range(0, value.OwnerPet?.Count ?? 1).Select(seat => FavoriteBreedButton.Build(value, seat));

    /// <summary>Nothing for a source without words, such as the gift boxes.</summary>
    private static Element[] From(Source source) =>
        WordsOf(source) is { Length: > 0 } places ? [SourceLine(string.Join(", ", places.Select(place => place.Text())))] : [];

    /// <summary>
    /// Passes no guests and a fixed sky, as only furniture brings a grade colour and sitters.
    /// </summary>
    private EditableInfoPopUp Fill(IItemValue value, Ownership ownership) =>
        Fill(value, Theme.Normal, [Picture(value, ownership, Tone.Sky, []), SizeLine(value)]);

    /// <summary>
    /// Every setter ends here, so all items get the same width. The base overload takes the
    /// translated name as its title; returning this lets the setters be chained.
    /// </summary>
    private EditableInfoPopUp Fill(IItemValue value, SKColor color, Element[] content)
    {
        Fill(value.Name.Text(), color, content).Width = Width;
        return this;
    }
}
