using Engine;
using SkiaSharp;
using static Brambleway.BreedScriptableDictionary;

namespace Brambleway;

/// <summary>The faces of the animals that may sit on the goods, each below the level that it needs.</summary>
public sealed class SeatMarks : Row
{
    /// <summary>The levels are wider than the faces.</summary>
    private const float FaceGap = 14;

    /// <summary>Of a face and its level.</summary>
    private const float MarkHeight = 88;

    public SeatMarks()
        : base("Seats")
    {
        Wide = false;
        Tall = false;
        Active = false;
        Gap = FaceGap;
    }

    /// <summary>Whether a dog and a cat stand for a seat that is for everybody, in place of one paw.</summary>
    public bool ShowsBothSpecies { get; set; }

    public void Show(FurnitureScriptableDictionary.Value piece)
    {
        Active = piece.SlotNumber > 0;
        ReplaceChildren([.. OwnersOf(piece).Select(owner => FavoriteBreedButton.BuildSmall(owner, piece.RequiredPetLevel))]);
    }

    /// <summary>What the marks take of a corner.</summary>
    public SKSize CornerFor(FurnitureScriptableDictionary.Value piece) =>
        piece.SlotNumber == 0 ? default : new(OwnersOf(piece).Count() * (FavoriteBreedButton.SmallSize + FaceGap), MarkHeight);

    private IEnumerable<SeatRule> OwnersOf(FurnitureScriptableDictionary.Value piece) =>
        ShowsBothSpecies && piece.SeatAt(0) == default
            ? [new(Species.Dog), new(Species.Cat)]
            : Enumerable.Range(0, piece.OwnerPet?.Count ?? 1).Select(piece.SeatAt);
}
