/*
 * Lists origins whose numbers follow from their position, so a member inserted in the middle
 * shifts those after it; CostumeShop is 22.
 */
namespace Brambleway;

/// <summary>Where things, costumes and animals come from.</summary>
public enum Source
{
    /// <summary>
    /// Zero, so an unset Source reads as this.
    /// </summary>
    FurnitureBox = 0,
    PicnicBox,
    Event,
    FurnitureBoxAndPicnicBox,
    SilverMembershipGoldMembershipDiamondMembership,
    GoldMembershipDiamondMembership,
    DiamondMembership,
    DailyReward,
    ChristmasBox,
    WindBlowBench,
    DogStatue,
    Fountain,
    Gazebo,
    Pond,
    Busking,
    Lake,
    DecorPointsReward,
    ShopFence,
    ShopTile,
    ChristmasFence,
    ChristmasTile,
    SpecialBox,
    CostumeShop,
}
