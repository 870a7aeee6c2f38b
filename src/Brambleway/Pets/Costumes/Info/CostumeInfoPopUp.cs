using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Tells about a costume: its grade, the breed that wears it and where it comes from.</summary>
public sealed class CostumeInfoPopUp : GradedInfoPopUp
{
    [Inject] private readonly CostumeScriptableDictionary costumeDic = null!;
    [Inject] private readonly Costume costume = null!;

    /// <summary>A costume that the player does not own is shown as a silhouette.</summary>
    public CostumeInfoPopUp SetCostume(Costume.Id id)
    {
        var value = costumeDic.Get(id);
        var picture = CostumePictures.Alone(value, detail: 6);
        picture.Inset = new(200, 120);
        var wearer = new BreedButton(value.Breed, value.RequiredPetLevel).Build(height: 130, FontSize.Label);
        Fill(
            value.Name.Text(),
            value.Grade,
            new Drawing($"Doily {value.Grade}", (pen, box) => ShowCase.Doily(pen, box, value.Grade.Color)),
            picture,
            costume.IsOwn(id),
            value.Source,
            new Card("Attachable") { Children = [wearer] });
        return this;
    }
}
