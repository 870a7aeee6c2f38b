using Engine;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>What the rows of the costume shop have in common.</summary>
public static class CostumeOffers
{
    public static PaymentMethod YarnOf(Grade grade) => grade switch
    {
        Grade.Unique => PaymentMethod.GoldYarn,
        Grade.Rare => PaymentMethod.SilverYarn,
        _ => PaymentMethod.BronzeYarn,
    };

    /// <summary>False, with a toast, until the fur-ball tutorial is done.</summary>
    public static bool AllowsYarnTrade(this TutorialManager tutorialManager, Toaster toaster)
    {
        var isDone = tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Furball);
        if (!isDone)
            toaster.ToastPositive(Language.Id.NotNow.Text());
        return isDone;
    }

    /// <summary>The picture, the stars of its grade, and the breed that it is made for.</summary>
    public static void ShowCostume(this ShopCard card, CostumeScriptableDictionary.Value costume, Element picture)
    {
        card.Title = costume.Name.Text();
        card.SetPicture(picture);
        card.SetMarks([.. ItemMarks.GradeMarks(costume.Grade)]);
        card.Details.Gap = Gaps.S;
        card.Details.Pad = card.Details.Pad with { Top = Gaps.S };
        card.Details.Children.FirstOrDefault(line => line.Name == nameof(BreedButton))?.Destroy();
        card.Details.Add(new BreedButton(costume.Breed, costume.RequiredPetLevel).Build(height: 52, FontSize.Small - 2));
    }

    public static void RefuseBought(Toaster toaster, SoundPlayer soundPlayer)
    {
        toaster.ToastPurchaseAlready();
        soundPlayer.PlayOneShotEffect(SoundId.Negative);
    }
}
