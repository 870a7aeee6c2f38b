using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Shows an item's grade, size, seat rules and source. Set a piece of furniture, a fence or a tile, then show it.</summary>
public sealed class EditableInfoPopUp : InfoPopUp
{
    private const float Width = 1000;
    private const float PictureHeight = 540;
    private const float FactsHeight = 280;

    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;
    [Inject] private readonly TileScriptableDictionary tileDic = null!;
    [Inject] private readonly Language language = null!;
    [Inject("catalog_element_silhouette_lock")] private readonly SKColor silhouetteLockColor = default;

    public EditableInfoPopUp SetFurniture(Furniture.Id id, Ownership ownership = Ownership.Own)
    {
        var value = furnitureDic.Get(id);
        return Fill(
            value,
            value.Grade.Color,
            [
                Picture(value, ownership, value.Grade.Color.Light(.5f)),
                GradeTag.Build(value.Grade),
                Facts([Size(value), .. Seats(value)]),
                .. From(value.Source),
                .. HowToGet(value, ownership),
            ]);
    }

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

    /// <summary>Like its card in the catalog, it shows a piece that is within reach.</summary>
    private Goods Picture(IItemValue value, Ownership ownership, SKColor ground)
    {
        var isLocked = ownership == Ownership.Locked;
        var picture = new Goods(value.Key, value.Drawing, isLocked ? silhouetteLockColor : null, detail: 3)
        {
            Height = PictureHeight,
            Wide = true,
            Color = isLocked ? Theme.Hollow : ground,
        };
        picture.Spotlight(PictureHeight);
        if (ownership == Ownership.Unknown)
            picture.Add(new Label("Question", "?", FontSize.Shout) { Pin = new(1, 1, -Gaps.M, -Gaps.S), Color = Theme.Paper, Rim = Theme.Hint });
        if (isLocked)
            picture.Add(new Icon(Icons.Lock, 92) { Pin = new(1, 1, -Gaps.M, -Gaps.M) });
        return picture;
    }

    private static Row Facts(Element[] facts) => new("Facts") { Gap = Gaps.M, Height = facts.Length > 1 ? FactsHeight : 196, Children = facts };

    private static Card Fact(string name, Language.Id title, Element value) => new(name)
    {
        Grow = 1,
        Tall = true,
        Align = 0,
        Pad = Gaps.M,
        Children = [new Label("Title", title.Text()) { Color = Theme.Hint }, value],
    };

    private static Card Size(FurnitureScriptableDictionary.Value value) => Fact("Size", Language.Id.InfoSize, new Row("Value")
    {
        Gap = Gaps.S,
        Grow = 1,
        Children = [new Icon(Icons.Tile, 84), new Label("Cells", $"{value.Size.x} x {value.Size.y}", FontSize.Heading)],
    });

    /// <summary>For things of which there is nothing else to tell.</summary>
    private static Row SizeLine(IItemValue value) => new("Facts")
    {
        Gap = Gaps.M,
        Children =
        [
            new Label("Title", Language.Id.InfoSize.Text(), FontSize.Label) { Color = Theme.Hint },
            new Icon(Icons.Tile, 84),
            new Label("Cells", $"{value.Size.x} x {value.Size.y}", FontSize.Heading),
        ],
    };

    /// <summary>One badge for all animals or for a species; friends have one each.</summary>
    private static IEnumerable<Element> Seats(FurnitureScriptableDictionary.Value value)
    {
        if (value.SlotNumber == 0)
            yield break;
        yield return Fact("Seats", Language.Id.InfoSeats, new Row("Value")
        {
            Gap = Gaps.M,
            Height = FavoriteBreedButton.Height,
            Children = [.. Enumerable.Range(0, value.OwnerPet?.Count ?? 1).Select(seat => FavoriteBreedButton.Build(value, seat))],
        });
    }

    private static IEnumerable<Element> From(Source source)
    {
        var words = WordsOf(source);
        if (words.Length == 0)
            yield break;
        yield return new Row("Source")
        {
            Gap = Gaps.S,
            Children =
            [
                new Icon(Icons.Gift, 60),
                new Label("Words", string.Join(", ", words.Select(word => word.Text()))) { Color = Theme.Hint },
            ],
        };
    }

    /// <summary>For a piece that the player lacks: the place that the line of its source leaves out, and the level it takes.</summary>
    private IEnumerable<Element> HowToGet(IItemValue value, Ownership ownership)
    {
        Language.Id? place = value switch
        {
            not FurnitureScriptableDictionary.Value => Language.Id.Shop,
            FurnitureScriptableDictionary.Value { Source: Source.ChristmasBox } => Language.Id.ChristmasSpecialBox,
            FurnitureScriptableDictionary.Value { Source: Source.SpecialBox } => Language.Id.SpecialBox,
            _ => null,
        };
        var level = ownership == Ownership.Locked ? language.GetTranslatedUnlockLevel(value.UnlockLevel) : null;
        string[] words = [.. new[] { place?.Text(), level }.OfType<string>()];
        if (ownership == Ownership.Own || words.Length == 0)
            yield break;
        yield return new Row("HowToGet")
        {
            Gap = Gaps.S,
            Children =
            [
                new Icon(place == null ? Icons.Lock : Icons.Shop, 60),
                new Label("Words", string.Join("  ·  ", words)) { Color = Theme.Hint },
            ],
        };
    }

    private EditableInfoPopUp Fill(IItemValue value, Ownership ownership) =>
        Fill(value, Theme.Normal, [Picture(value, ownership, Theme.Lawn), SizeLine(value), .. HowToGet(value, ownership)]);

    private EditableInfoPopUp Fill(IItemValue value, SKColor color, Element[] content)
    {
        Fill(value.Name.Text(), color, content).Width = Width;
        return this;
    }
}
