/*
 * Turns the reward of a guide feature into a picture and into the payment itself. Picture and Pay
 * take the same path: PieceOf is asked for a furniture piece first, a flyer is handled next, and
 * what remains goes to GiftOf, which throws for a reward that is no currency. A new kind of reward
 * therefore needs its own case ahead of that last step. Furniture and flyers are announced through
 * the notifier, while the currencies go to the gift giver together with their starting place.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;
using static Vesk.Tutorial.FeatureGuide.Feature.RewardType;

namespace Brambleway;

/// <summary>Shows and pays the reward of a feature.</summary>
public sealed class GuideRewards
{
    [Inject] private readonly GiftGiver giftGiver = null!;
    [Inject] private readonly GetItemNotifier notifier = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly FlyerPersistence flyers = null!;

    /// <summary>Seconds until the reward has flown to its purse; 0 for one that doesn't fly.</summary>
    public static float FlightOf(FeatureGuide.Feature feature) => feature.Reward switch { Coin => 2.1f, Clover => 2.2f, _ => 0 };

    /// <summary>
    /// A furniture photo is wider than the size asked for and an icon is smaller: a size of 100
    /// gives a photo of 130 by 100, but an icon of 80.
    /// </summary>
    public Element Picture(FeatureGuide.Feature feature, float size)
    {
        if (PieceOf(feature) is { } piece)
            return PhotoOf(piece, size);
        // The test for Flyer has to come first, since GiftOf throws for it; the conditional
        // evaluates GiftOf only for the other rewards.
        return new Icon(feature.Reward == Flyer ? Currency.Flyer : GiftLooks.SignOf(GiftOf(feature))!, size * .8f);
    }

    /// <summary>Coins and clovers fly from the given place of the interface. The caller saves afterwards.</summary>
    public void Pay(FeatureGuide.Feature feature, Vector2 from)
    {
        // Create runs once and ignores RewardAmount, which is only shown. Both furniture rows in
        // GuideTasks have an amount of 1, so the two agree.
        if (PieceOf(feature) is { } piece)
        {
            notifier.SetItem(furnitureDic.Get(piece));
            Announce(feature, furnitureDic.Get(piece).Name, Language.Id.FurniturePurpose);
            furniture.Create(piece);
        }
        else if (feature.Reward == Flyer)
        {
            notifier.SetImage(Picture(feature, GetItemNotifier.PictureSize));
            Announce(feature, Language.Id.Flyer, Language.Id.FlyerPurpose);
            flyers.AddValue(feature.RewardAmount);
        }
        else
        {
            giftGiver.Give(GiftOf(feature), from);
        }
    }

    /// <summary>Null for currencies.</summary>
    private static Furniture.Id? PieceOf(FeatureGuide.Feature feature) => feature.Reward switch
    {
        NuggetBed => Furniture.Id.NuggetBed,
        PicnicBench => Furniture.Id.PicnicBench,
        _ => null,
    };

    /// <summary>For coins, clovers and recycling coins.</summary>
    private static Gift GiftOf(FeatureGuide.Feature feature)
    {
        var currency = feature.Reward switch
        {
            Coin => Gift.RewardType.Coin,
            Clover => Gift.RewardType.Clover,
            RecycleCoin => Gift.RewardType.RecycleCoin,
            _ => throw new ArgumentOutOfRangeException(nameof(feature), feature.Reward, "This is no currency."),
        };
        return new(currency, feature.RewardAmount);
    }

    private void Announce(FeatureGuide.Feature feature, Language.Id name, Language.Id use) =>
        notifier.SetName(name.Text()).SetDetails(feature.RewardAmount, use).SetSoundId(SoundId.Purchase).Show();

    private Layers PhotoOf(Furniture.Id piece, float size) => new("Picture")
    {
        Width = size * 1.3f,
        Height = size,
        Children = [Goods.PhotoOf(furnitureDic.Get(piece))],
    };
}
