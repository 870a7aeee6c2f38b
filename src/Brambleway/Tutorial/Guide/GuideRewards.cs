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

    public Element Picture(FeatureGuide.Feature feature, float size) => feature.Reward switch
    {
        Coin => new Icon(Currency.Coin, size * .8f),
        Clover => new Icon(Currency.Clover, size * .8f),
        RecycleCoin => new Icon(Currency.RecycleCoin, size * .8f),
        Flyer => new Icon(Currency.Flyer, size * .8f),
        _ => PhotoOf(PieceOf(feature), size),
    };

    /// <summary>Coins and clovers fly from the given place of the interface. The caller saves afterwards.</summary>
    public void Pay(FeatureGuide.Feature feature, Vector2 from)
    {
        switch (feature.Reward)
        {
            case Coin:
                giftGiver.Give(new(Gift.RewardType.Coin, feature.RewardAmount), from);
                break;
            case Clover:
                giftGiver.Give(new(Gift.RewardType.Clover, feature.RewardAmount), from);
                break;
            case RecycleCoin:
                giftGiver.Give(new(Gift.RewardType.RecycleCoin, feature.RewardAmount), from);
                break;
            case Flyer:
                Announce(feature, Language.Id.Flyer);
                flyers.AddValue(feature.RewardAmount);
                break;
            case NuggetBed:
                Announce(feature, Language.Id.NuggetBed);
                furniture.Create(Furniture.Id.NuggetBed, diskSave: false);
                break;
            case PicnicBench:
                Announce(feature, Language.Id.PicnicBench);
                furniture.Create(Furniture.Id.PicnicBench, diskSave: false);
                break;
        }
    }

    private void Announce(FeatureGuide.Feature feature, Language.Id name)
    {
        if (feature.Reward == Flyer)
            notifier.SetImage(Picture(feature, GetItemNotifier.PictureSize));
        else
            notifier.SetItem(furnitureDic.Get(PieceOf(feature)));
        notifier.SetName(name.Text())
            .SetDetails(feature.RewardAmount, feature.Reward == Flyer ? Language.Id.FlyerPurpose : Language.Id.FurniturePurpose)
            .SetSoundId(SoundId.Purchase)
            .Show();
    }

    private static Furniture.Id PieceOf(FeatureGuide.Feature feature) =>
        feature.Reward == NuggetBed ? Furniture.Id.NuggetBed : Furniture.Id.PicnicBench;

    private Layers PhotoOf(Furniture.Id piece, float size) => new("Picture")
    {
        Width = size * 1.3f,
        Height = size,
        Children = [Goods.PhotoOf(furnitureDic.Get(piece))],
    };
}
