using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Puts furniture, fences and tiles on a card.</summary>
public static class ItemMarks
{
    /// <summary>Leaves room above a picture for its stars.</summary>
    public static readonly Insets BelowStars = new(Gaps.S, Gaps.S, Gaps.S, 24);

    /// <summary>Rare and unique things stand on the colour of their grade, with stars and a glint.</summary>
    public static void ShowItem(this ShopCard card, IItemValue item, Element picture)
    {
        card.Footprint = $"{item.Size.x} x {item.Size.y}";
        card.Ground = GroundOf(item.Grade);
        card.SetPicture(picture);
        card.SetMarks(GradeMarks(item.Grade));
    }

    /// <summary>Also shows which animals may sit on it. The piece leaves the corners free in which the card shows something else.</summary>
    public static void ShowFurniture(this ShopCard card, FurnitureScriptableDictionary.Value piece)
    {
        var taken = new TakenCorners(
            piece.Grade == Grade.Normal ? default : new(StarTagWidth(piece.Grade) - 6, 32), new(114, 46), card.Seats.CornerFor(piece));
        card.ShowItem(piece, new Drawing($"Piece {piece.Key} {taken}", Paint(piece.Drawing, taken)));
        card.Scenery = GardenFor(piece.Grade);
        card.Seats.Show(piece);
    }

    /// <summary>A quiet place for goods of a grade, in its colour.</summary>
    public static Drawing GardenFor(Grade grade) => GardenIn(GroundOf(grade));

    public static Drawing GardenIn(SKColor color) =>
        new($"{nameof(GardenNook)} {color}", (pen, box) => GardenNook.Draw(pen, box, color)) { Opacity = .7f };

    public static Element[] GradeMarks(Grade grade) => grade == Grade.Normal
        ? []
        : [new Glint(480) { Inset = 5, Opacity = .6f }, StarTag(grade)];

    /// <summary>The grade's stars on a pill in the upper left corner of a picture.</summary>
    public static Element StarTag(Grade grade) =>
        new Drawing($"StarTag {grade.Stars}", StarTagWidth(grade), 42, (pen, box) => pen.Slab(box, 21, Theme.Paper, 3, 2.5f, .1f))
        {
            Pin = new(0, 1, -6, 10),
            Children = [new Stars(grade.Stars, grade.Stars, 30) { Pin = new(.5f, .5f, 0, 2) }],
        };

    /// <summary>Static, since the cache keeps the drawing.</summary>
    private static PaintSurface Paint(Item piece, TakenCorners taken) =>
        (pen, box) => Diorama.Draw(pen, box, piece, top: 8, foot: 22, taken);

    private static float StarTagWidth(Grade grade) => grade.Stars * 31 + 22;

    private static SKColor GroundOf(Grade grade) => grade == Grade.Normal ? Theme.Lawn : grade.Color.Light(.55f);
}
