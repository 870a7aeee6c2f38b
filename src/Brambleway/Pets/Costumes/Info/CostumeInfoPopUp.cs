/*
 * Fills the frame of GradedInfoPopUp with one costume. SetCostume looks up the row and the
 * ownership, chooses the ground and the picture to match, and adds a BreedButton for the breed
 * that it is made for. It returns the pop-up, so that callers can chain Show.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Shows a costume's grade, breed and source.</summary>
public sealed class CostumeInfoPopUp : GradedInfoPopUp
{
    [Inject] private readonly CostumeScriptableDictionary costumeDic = null!;
    [Inject] private readonly Costume costume = null!;
    [Inject("catalog_element_silhouette_question")] private readonly SKColor silhouetteQuestionColor = default;

    /// <summary>A costume that the player does not own is shown in pale colours.</summary>
    public CostumeInfoPopUp SetCostume(Costume.Id id)
    {
        var value = costumeDic.Get(id);
        // Decides three things together: the ground, the picture, and whether Fill lays a question
        // mark on top.
        var isOwn = costume.IsOwn(id);
        // The button is made anew on each call, since its breed and level are fixed when it is
        // constructed.
        var wearer = new BreedButton(value.Breed, value.RequiredPetLevel).Build(height: 110, FontSize.Label);
        Fill(
            value.Name.Text(),
            value.Grade,
            isOwn
                ? new Drawing($"FittingRoom {value.Grade}", (pen, box) => CostumeBackgrounds.FittingRoom(pen, box, value.Grade.Color))
                : new Drawing($"Doily {value.Grade}", (pen, box) => CostumeBackgrounds.Doily(pen, box, value.Grade.Color)),
            isOwn ? CostumePictures.Fitting(value) : BuildOutline(value),
            isOwn,
            value.Source,
            new Label("Mention", MentionOf(value.Category).Text()) { Color = Theme.Hint },
            new Column("Attachable") { Gap = 0, Children = [new Label("Caption", Language.Id.CostumeMadeFor.Text()), wearer] });
        return this;
    }

    private Photo BuildOutline(CostumeScriptableDictionary.Value value)
    {
        var picture = CostumePictures.Alone(value, size: 380);
        // Insets of 120 leave 400 of the 640 that the stage is high, enough for a picture of 380.
        picture.Inset = new(260, 120);
        picture.Tint = silhouetteQuestionColor;
        return picture;
    }

    /// <summary>
    /// Tops and bottoms share one text. A category without a case of its own, including one added
    /// later, is described as an accessory.
    /// </summary>
    private static Language.Id MentionOf(Costume.Category category) => category switch
    {
        Costume.Category.Hat => Language.Id.CostumeAboutHat,
        Costume.Category.Top or Costume.Category.Bottom => Language.Id.CostumeAboutClothes,
        Costume.Category.Glass => Language.Id.CostumeAboutGlasses,
        _ => Language.Id.CostumeAboutAccessory,
    };
}
