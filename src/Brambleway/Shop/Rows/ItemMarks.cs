using Art;
using Engine;

namespace Brambleway;

/// <summary>Puts furniture, fences and tiles on a card.</summary>
public static class ItemMarks
{
    private const float SeatScale = .64f;

    /// <summary>Rare and unique things stand on the colour of their grade, with stars and a glint.</summary>
    public static void ShowItem(this ShopCard card, IItemValue item, params Element[] moreMarks)
    {
        card.Footprint = $"{item.Size.x} x {item.Size.y}";
        card.Ground = item.Grade == Grade.Normal ? Theme.Lawn : item.Grade.Color.Light(.55f);
        card.SetPicture(Goods.PhotoOf(item.Key, item.Drawing));
        card.SetMarks([.. GradeMarks(item.Grade), .. moreMarks]);
    }

    /// <summary>Also shows which animals may sit on it.</summary>
    public static void ShowFurniture(this ShopCard card, FurnitureScriptableDictionary.Value piece) =>
        card.ShowItem(piece, piece.SlotNumber == 0 ? [] : [Seats(piece)]);

    public static Element[] GradeMarks(Grade grade) => grade == Grade.Normal
        ? []
        : [new Glint(480) { Inset = Gaps.S, Opacity = .6f }, new Stars(grade.Stars, grade.Stars, 36) { Pin = new(0, 1, 10, -10) }];

    private static Row Seats(FurnitureScriptableDictionary.Value piece) => new("Attachable")
    {
        Pin = new(1, 0, -6, 6),
        Scale = new(SeatScale),
        Children = [.. Enumerable.Range(0, piece.OwnerPet?.Count ?? 1).Select(seat => FavoriteBreedButton.Build(piece, seat))],
    };
}
