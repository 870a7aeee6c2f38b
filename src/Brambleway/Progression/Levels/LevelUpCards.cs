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

    public IEnumerable<Card> Of(int level)
    {
        var contents = contentsDic.Get((User.Level)level);
        if (contents.WildlifeAreas is { } id && areaDic.Get(id) is var area)
            yield return Card(area.Title, OnLawn(new Drawing($"Postcard {id}", WildlifeAreaCatalog.Rows.First(row => row.Id == id).Place.DrawPostcard)));
        foreach (var flavor in (contents.IceCreams ?? []).Select(iceCreamDic.Get))
            yield return Card(flavor.Name, OnLawn(new Icon(flavor.OrderThumb, PictureSize * .8f)));
        foreach (var topping in (contents.Toppings ?? []).Select(toppingDic.Get))
            yield return Card(topping.Name, OnLawn(new Icon(topping.OrderThumb, PictureSize * .8f)));
        foreach (var skin in (contents.IceCreamStandSkin ?? []).Take(1).Select(skinDic.Get))
            yield return Card(skin.Name, new Goods(skin.Key, skin.Drawing) { Height = 360 }, width: 560);
    }

    private static Layers OnLawn(Element picture) => new("Picture") { Height = 230, Children = [new Well { Color = Theme.Lawn }, picture] };

    private static Card Card(Language.Id name, Element picture, float width = 284) => new($"{name}")
    {
        Width = width,
        Children = [picture, new Label("Name", name.Text(), FontSize.Body) { Wraps = false, Smallest = FontSize.Small - 4, Width = width - 48 }],
    };
}
