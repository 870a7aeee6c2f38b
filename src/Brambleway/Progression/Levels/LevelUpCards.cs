using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A card for each flavour, topping, place and stand that a level brings.</summary>
public sealed class LevelUpCards(
    LevelContentsScriptableDictionary contentsDic,
    IceCreamScriptableDictionary iceCreamDic,
    ToppingScriptableDictionary toppingDic,
    WildlifeAreaScriptableDictionary areaDic,
    IceCreamStandSkinScriptableDictionary skinDic)
{
    private const float PictureSize = 210;
    private const float WideCard = 760;

    public IEnumerable<Card> Of(int level)
    {
        var contents = contentsDic.Get((User.Level)level);
        if (contents.WildlifeAreas is { } id && areaDic.Get(id) is var area)
            yield return Card(area.Title, OnLawn(new Drawing($"Postcard {id}", WildlifeAreaCatalog.Rows.First(row => row.Id == id).Place.DrawPostcard)));
        foreach (var flavor in (contents.IceCreams ?? []).Select(iceCreamDic.Get))
            yield return Card(flavor.Name, OnLawn(new Icon(flavor.OrderThumb, PictureSize * .8f)));
        foreach (var topping in (contents.Toppings ?? []).Select(toppingDic.Get))
            yield return Card(topping.Name, OnLawn(new Icon($"Heap {topping.Name}", pen => Heaps.Draw(pen, topping.OrderThumb, size: 0), PictureSize * .9f)));
        foreach (var skin in (contents.IceCreamStandSkin ?? []).Take(1).Select(skinDic.Get))
            yield return Card(skin.Name, OnLawn(StandOf(skin.Key, skin.Drawing), height: 400), WideCard);
    }

    /// <summary>For a level that brings only coins and clovers.</summary>
    public static Card Treasure() => new(nameof(Treasure))
    {
        Width = WideCard,
        Children =
        [
            OnLawn(
                new Row
                {
                    Gap = Gaps.XL,
                    Children =
                    [
                        new Icon("Chest of coins", pen => Heaps.Draw(pen, Currency.Coin, size: 4), 250),
                        new Icon("Basket of clovers", pen => Heaps.Draw(pen, Currency.Clover, size: 2), 220),
                    ],
                },
                height: 330),
        ],
    };

    private static Photo StandOf(string key, Item stand) =>
        new($"New stand {key}", scale => Goods.Render(stand, scale * 1.5f, hasShadow: false)) { Inset = Gaps.S };

    private static Drawing OnLawn(Element picture, float height = 250) =>
        new("Picture", static (pen, box) => Showcase.Draw(pen, box, Tone.Sky)) { Height = height, Children = [picture] };

    private static Card Card(Language.Id name, Element picture, float width = 284) => new($"{name}")
    {
        Width = width,
        Children = [picture, new Label("Name", name.Text(), FontSize.Body) { Wraps = false, Smallest = FontSize.Small - 4, Width = width - 48 }],
    };
}
