using Engine;

namespace Brambleway;

/// <summary>The faces of the animals that may sit on the goods, with the level that they need if it is above 1.</summary>
public sealed class SeatMarks : Row
{
    private Layers? level;

    public SeatMarks()
        : base("Seats")
    {
        Wide = false;
        Tall = false;
        Active = false;
    }

    public bool HasLevelAbove
    {
        get;
        set
        {
            field = value;
            PlaceLevel();
        }
    }

    public void Show(FurnitureScriptableDictionary.Value piece)
    {
        Active = piece.SlotNumber > 0;
        var faces = new Row("Faces")
        {
            Wide = false,
            Gap = -16,
            Children = [.. Enumerable.Range(0, piece.OwnerPet?.Count ?? 1).Select(seat => FavoriteBreedButton.BuildSmall(piece, seat))],
        };
        level = piece.RequiredPetLevel > 1 ? LevelPlate(piece.RequiredPetLevel) : null;
        ReplaceChildren(level == null ? [faces] : [faces, level]);
        PlaceLevel();
    }

    private static Layers LevelPlate(int level) => new("Level")
    {
        Wide = false,
        Tall = false,
        Children =
        [
            new Drawing("PetLevel", (pen, box) => pen.Rect(box.Left, box.Top, box.Width, box.Height, box.Height / 2, Theme.Hollow))
            {
                Inset = new(2, 0, 8, 0),
            },
            new Label("Words", $"Lv. {level}", FontSize.Small) { IsLight = true, Wraps = false, Inset = new(11, 0, 17, 0) },
        ],
    };

    private void PlaceLevel()
    {
        const float rise = 30;
        if (level == null)
            return;
        level.Floats = HasLevelAbove;
        level.Pin = HasLevelAbove ? new(.5f, 1, 3, rise) : new(.5f, .5f);
    }
}
