using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The shop's section with the two daily slot boxes.</summary>
public static class ShopSlotBoxes
{
    public static Element Build() => new ShopSection("SlotBoxes", Language.Id.LuckyBoxes.Text(), Theme.Normal, ShopSection.Grid(
        2,
        new SlotBoxCard<ShopRandomBox>("randomBox").Build(Theme.Lawn),
        new SlotBoxCard<ShopCloverBox>("cloverBox").Build(Theme.Sunny.Light(.3f))));
}
