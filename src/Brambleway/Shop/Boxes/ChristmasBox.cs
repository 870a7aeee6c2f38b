/*
 * Fills in what the GiftBox base leaves open for the Christmas event: the price comes from
 * ChristmasEvent, the candidates from the Christmas lists of both dictionaries, and the look from
 * the grade. Drawing, showing and granting run in the base, with ChristmasArch as fallback
 * furniture.
 */
using Engine;
using BoxType = Brambleway.FurnitureBox.BoxType;

namespace Brambleway;

/// <summary>The box that is bought with Christmas candy.</summary>
public sealed class ChristmasBox() : GiftBox(nameof(ChristmasBox), Furniture.Id.ChristmasArch)
{
    [Inject] private readonly ChristmasEvent christmasEvent = null!;

    public override int Price => christmasEvent.SpecialBoxPrice;

    public override List<FurnitureScriptableDictionary.KeyProbValue> FurnitureOf(Grade grade) =>
        FurnitureDic.GetChristmasBoxKeyProbList(grade);

    public override List<BreedScriptableDictionary.KeyProbValue> PetsOf(Grade grade) => BreedDic.GetChristmasBoxKeyProbList(grade);

    protected override BoxType DrawBoxType(Grade grade) =>
        BoxTypes.Of(grade, BoxType.ChristmasNormal, BoxType.ChristmasRare, BoxType.ChristmasUnique);
}
