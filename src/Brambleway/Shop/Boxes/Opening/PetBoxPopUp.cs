/*
 * Supplies the pet-specific parts of a box opening, taking sound, grade and texts from the breed's
 * entry and drawing the animal straight from the reward key.
 */
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Opens a box with a pet.</summary>
public sealed class PetBoxPopUp : BoxPopUp<PetBoxPopUp, BreedScriptableDictionary.Key>
{
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly Language language = null!;

    /// <summary>
    /// Cats are the only species tested for; any other one barks.
    /// </summary>
    protected override string Greeting => Entry.Species == BreedScriptableDictionary.Species.Cat ? SoundId.CatMeow : SoundId.DogBark;

    protected override Grade Grade => Entry.Grade;

    /// <summary>
    /// Looked up at each access, so it stays in step with Current.
    /// </summary>
    private BreedScriptableDictionary.Value Entry => breedDic.Get(Current.Reward);

    protected override Element BuildPicture() =>
        new AnimalImage(Current.Reward, 400, Pose.Sit, Facing.Left) { AnchoredPosition = new(0, -26) };

    protected override Element BuildGift() => new AnimalImage(Current.Reward, 460, Pose.Sit, Facing.Left) { Pin = new(.5f, 0) };

    protected override Element[] BuildDetails() =>
    [
        new Label("Info", language.GetTranslatedIsYourFriendNow(Entry.Name), FontSize.Heading) { Wraps = false, Height = 84 },
        new Label("Mention", Entry.Mention.Text()) { Color = Theme.Hint, Height = 108 },
    ];
}
