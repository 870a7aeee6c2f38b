using Engine;
using Vesk.Localize;
using Vesk.UI;
using PriceType = Brambleway.Recycle.ExchangePriceType;

namespace Brambleway;

/// <summary>Offers to recycle the selected piece of furniture.</summary>
public sealed class RecycleButton : SelectionButton
{
    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly RecycleDialog recycleDialog = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly Recycle recycle = null!;
    [Inject] private readonly Recycle.Settings settings = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly TutorialRules tutorialRules = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    protected override void Click()
    {
        if (!tutorialRules.Refuse(TutorialRules.Deed.Recycle) && Only is FurnitureGameObject piece)
            Offer(piece);
    }

    private void Offer(FurnitureGameObject piece)
    {
        var entry = furnitureDic.Get(piece.Id);
        var origin = recycle.GetExchange(entry.Grade, PriceType.Origin);
        recycleDialog.Ask(
            new(entry, origin, recycle.GetExchange(entry.Grade, PriceType.Ads) - origin, settings.AdsMorePercent),
            choice => OnRecycleDialogComplete(piece, choice));
    }

    private void OnRecycleDialogComplete(FurnitureGameObject piece, RecycleDialog.CompleteType choice)
    {
        if (choice == RecycleDialog.CompleteType.Fail)
            return;
        var (type, sound) = choice == RecycleDialog.CompleteType.MoreCoin
            ? (PriceType.Ads, SoundId.CoinHand)
            : (PriceType.Origin, SoundId.CoinOne);
        var amount = recycle.GetExchange(furnitureDic.Get(piece.Id).Grade, type);
        recycle.RecycleFurniture(piece, type);
        baseEditor.CurrentTab?.UpdateView();
        toaster.ToastPositive($"{Language.Id.Get.Text()} {amount} {language.GetTranslated(Language.Id.RecycleCoin).ToLowerInvariant()}");
        soundPlayer.PlayOneShotEffect(sound);
    }
}
