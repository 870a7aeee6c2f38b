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
        picture.Inset = new(150, 72);
        var wearer = FavoriteBreedButton.Build(value.Breed, value.RequiredPetLevel);
        Fill(
            value.Name.Text(),
            value.Grade,
            picture,
            costume.IsOwn(id),
            value.Source,
            new Row("Attachable") { Height = FavoriteBreedButton.Height, Children = [wearer] });
        return this;
    }
}
