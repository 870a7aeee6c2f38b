using Engine;

namespace Brambleway;

/// <summary>Shows who may use a thing, and from which level. A tap on a breed asks for its info pop-up.</summary>
public sealed class FavoriteBreedButton(BreedScriptableDictionary.Key? breed) : Component
{
    /// <summary>The face without the level below it.</summary>
    public const float Size = 130;
    public const float Height = Size + 48;

    /// <summary>Of the face in a line of text.</summary>
    public const float SmallSize = 66;

    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly BreedRequests.InfoSubject infoSubject = null!;

    public static Touchable Build(FurnitureScriptableDictionary.Value furniture, int seat) =>
        Build(SeatBadge.Of(furniture, seat), furniture.SeatAt(seat).OwnerPet, furniture.RequiredPetLevel);

    /// <summary>For a line of text, with the level above the face.</summary>
    public static Touchable BuildSmall(SeatRule rule, int level) => new("Seat")
    {
        Width = SmallSize,
        Height = SmallSize,
        IsInteractable = rule.OwnerPet != null,
        Components = [new FavoriteBreedButton(rule.OwnerPet)],
        Children =
        [
            Face(new(rule), SmallSize, new(.5f, .5f)),
            new Label("Level", $"Lv. {level}", FontSize.Small) { Pin = new(.5f, 1, 0, 26), Wraps = false, Rim = Theme.Paper },
        ],
    };

    public static Touchable Build(BreedScriptableDictionary.Key breed, int level) =>
        Build(new SeatBadge(new(OwnerPet: breed)), breed, level);

    /// <summary>The animals of the Christmas box are never shown as silhouettes.</summary>
    public void ShowBreedInfo()
    {
        if (breed is { } key)
            infoSubject.Publish(new(key, IsKnown: pet.IsOwn(key) || breedDic.Get(key).Source == Source.ChristmasBox));
    }

    protected override void Created() => ((Touchable)Object).Clicked = ShowBreedInfo;

    private static Icon Face(SeatBadge owner, float size, Pin pin) =>
        new($"SeatBadge {owner}", pen => pen.At(0, 0, 0, 1.35f, () => owner.Draw(pen)), size) { Pin = pin };

    private static Touchable Build(SeatBadge owner, BreedScriptableDictionary.Key? breed, int level) => new("Seat")
    {
        Width = Size,
        Height = Height,
        IsInteractable = breed != null,
        Components = [new FavoriteBreedButton(breed)],
        Children =
        [
            Face(owner, Size, Pin.Top),
            new Label("Level", level > 0 ? $"Lv. {level}" : "") { Pin = Pin.Bottom, Wraps = false },
        ],
    };
}
