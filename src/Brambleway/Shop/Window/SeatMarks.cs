using Engine;
using SkiaSharp;
using static Brambleway.BreedScriptableDictionary;

namespace Brambleway;

/// <summary>The faces of the animals that may sit on the goods, with the level that they need if it is above 1.</summary>
public sealed class SeatMarks : Row
{
    /// <summary>Of the tag above the faces.</summary>
    private const float LevelWidth = 86;

    private FurnitureScriptableDictionary.Value? piece;

    public SeatMarks()
        : base("Seats")
    {
        Wide = false;
        Tall = false;
        Active = false;
    }

    /// <summary>Whether the level has a tag of its own, above the faces.</summary>
    public bool HasLevelAbove
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (piece is { } shown)
                Show(shown);
        }
    }

    /// <summary>Whether a dog and a cat stand for a seat that is for everybody, in place of one paw.</summary>
    public bool ShowsBothSpecies { get; set; }

    public void Show(FurnitureScriptableDictionary.Value piece)
    {
        this.piece = piece;
        Active = piece.SlotNumber > 0;
        var faces = new Row("Faces")
        {
            Wide = false,
            Gap = -16,
            Components = [new FaceSize()],
            Children = [.. OwnersOf(piece).Select(FavoriteBreedButton.BuildSmall)],
        };
        ReplaceChildren((piece.RequiredPetLevel > 1, HasLevelAbove) switch
        {
            (false, _) => [faces],
            (_, true) => [LevelTag(piece.RequiredPetLevel), faces],
            _ => [faces, LevelPlate(piece.RequiredPetLevel)],
        });

        // The size, two faces and the level on one line are as wide as a card in an upright window.
        var isTight = faces.Children.Count > 1 && piece.RequiredPetLevel > 1 && !HasLevelAbove;
        faces.Gap = isTight ? -34 : -16;
        Gap = isTight ? -14 : 0;
    }

    /// <summary>What the marks take of a corner in which they stand with the level above them.</summary>
    public static SKSize CornerFor(FurnitureScriptableDictionary.Value piece) => (piece.SlotNumber, piece.RequiredPetLevel) switch
    {
        (0, _) => default,
        (_, > 1) => new(MathF.Max(LevelWidth + Gaps.S, FacesWidth(piece)), 108),
        _ => new(FacesWidth(piece), 56),
    };

    private IEnumerable<SeatRule> OwnersOf(FurnitureScriptableDictionary.Value piece) =>
        ShowsBothSpecies && piece.SeatAt(0) == default
            ? [new(Species.Dog), new(Species.Cat)]
            : Enumerable.Range(0, CountFaces(piece)).Select(piece.SeatAt);

    private static int CountFaces(FurnitureScriptableDictionary.Value piece) => piece.OwnerPet?.Count ?? 1;

    private static float FacesWidth(FurnitureScriptableDictionary.Value piece) => 12 + 50 * CountFaces(piece);

    private static Label Words(int level) => new("Words", $"Lv. {level}", FontSize.Small) { IsLight = true, Wraps = false };

    private static FactTag LevelTag(int level) => new("Level", Words(level))
    {
        Floats = true,
        Pin = new(1, 1, 14, 46),
        Width = LevelWidth,
        Height = 44,
        Active = true,
    };

    private static Layers LevelPlate(int level)
    {
        var words = Words(level);
        words.Inset = new(11, 0, 17, 0);
        return new("Level")
        {
            Wide = false,
            Tall = false,
            Children =
            [
                new Drawing("PetLevel", (pen, box) => pen.Rect(box.Left, box.Top, box.Width, box.Height, box.Height / 2, Theme.Hollow))
                {
                    Inset = new(2, 0, 8, 0),
                },
                words,
            ],
        };
    }

    /// <summary>The faces are smaller in an upright window, where they stand between the name and the price.</summary>
    private sealed class FaceSize : Component
    {
        protected override void Created() => FitToWindow(() => Object.Scale = new(Stage.View.IsLandscape ? 1 : .86f));
    }
}
