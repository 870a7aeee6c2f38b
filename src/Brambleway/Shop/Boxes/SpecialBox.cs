/*
 * Fills in what GiftBox leaves open for this box: the price comes from the settings, the weighted
 * furniture and pets from the special lists of the two dictionaries, and the box type from the
 * grade, out of three special types.
 */
using Engine;
using BoxType = Brambleway.FurnitureBox.BoxType;

namespace Brambleway;

/// <summary>The box that is bought with best-friend coupons.</summary>
public sealed class SpecialBox() : GiftBox(nameof(SpecialBox), Furniture.Id.StoneBench)
{
    [Inject] private readonly Settings settings = null!;

    public override int Price => settings.SpecialBoxPrice;

    public override List<FurnitureScriptableDictionary.KeyProbValue> FurnitureOf(Grade grade) =>
        FurnitureDic.GetSpecialBoxKeyProbList(grade);

    public override List<BreedScriptableDictionary.KeyProbValue> PetsOf(Grade grade) => BreedDic.GetSpecialBoxKeyProbList(grade);

    protected override BoxType DrawBoxType(Grade grade) =>
        BoxTypes.Of(grade, BoxType.SpecialNormal, BoxType.SpecialRare, BoxType.SpecialUnique);
}
