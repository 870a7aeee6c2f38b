/*
 * Turns the contents of a level into the cards that the level-up window shows in its row. Of looks
 * up what the level brings and yields one card per item, each a picture on a lawn scene with a
 * name below. It may yield nothing, in which case the window adds the Treasure card itself.
 */
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A card for each flavour, topping, place, stand and shop that a level brings.</summary>
public sealed class LevelUpCards(
    LevelContentsScriptableDictionary contentsDic,
    IceCreamScriptableDictionary iceCreamDic,
    ToppingScriptableDictionary toppingDic,
    WildlifeAreaScriptableDictionary areaDic,
    IceCreamStandSkinScriptableDictionary skinDic)
{
    private const float PictureSize = 210;
    private const float WideCard = 760;

    /// <summary>
    /// Runs lazily, while the caller enumerates it, and again on each new enumeration. The order of
    /// the blocks is the order of the cards.
    /// </summary>
    public IEnumerable<Card> Of(int level)
    {
        var contents = contentsDic.Get((User.Level)level);
        // The second pattern always matches; it only gives the looked-up area a name.
        if (contents.WildlifeAreas is { } id && areaDic.Get(id) is var area)
            yield return Card(area.Title, OnLawn(Postcard(WildlifeAreaCatalog.Get(id).Place)));
        foreach (var flavor in contents.IceCreams.Select(iceCreamDic.Get))
            yield return Card(flavor.Name, OnLawn(new Icon(flavor.OrderThumb, PictureSize * .85f) { Pin = new(.5f, .5f, 0, -8) }));
        foreach (var topping in contents.Toppings.Select(toppingDic.Get))
            yield return Card(topping.Name, OnLawn(new Icon($"Jar {topping.Name}", pen => DrawJar(pen, topping.Piece), PictureSize)));
        // The shop is not part of the level contents, so its level is compared with the button's
        // own constant.
        if (level == CostumeShopButton.UnlockLevel)
            yield return Card(Language.Id.CostumeShop, OnLawn(new Icon(Currency.GoldYarn, PictureSize * .85f)));
        // At most one stand is shown, even if several name this level, because its card is 760
        // wide against 284 for the others.
        foreach (var skin in contents.IceCreamStandSkin.Take(1).Select(skinDic.Get))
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

    /// <summary>
    /// The oval is the shadow under the jar, and the tilted sign in front shows the topping piece
    /// again.
    /// </summary>
    private static void DrawJar(Pen pen, ToppingPiece piece)
    {
        pen.Oval(0, 44, 48, 7, Tone.Pine.Opacity(.25f));
        pen.At(-6, 44, 0, .48f, () => KitchenProps.Jar(pen, piece, Tone.Coral, height: 150));
        pen.At(34, 33, 14, .3f, () => piece.Sign(pen));
    }

    /// <summary>Drawn without its long shadow, which would push it off centre.</summary>
    private static Drawing StandOf(string key, Item stand) =>
        new("StandShadow", static (pen, box) => pen.Soft(Paths.Oval(box.MidX, box.Bottom - 62, 160, 44), Tone.Night.Opacity(.26f), 10))
        {
            // The key in the photo's name gives each stand a name of its own.
            Children = [new Photo($"New stand {key}", scale => Goods.Render(stand, scale * 1.5f, hasShadow: false)) { Inset = Gaps.S }],
        };

    /// <summary>
    /// Snow is null outside winter; only otherwise is the winter form of the place drawn.
    /// </summary>
    private static OutdoorDrawing Postcard(Place place) =>
        new($"Postcard {place.Name}", (pen, box, snow) => (snow == null ? place : place.InWinter()).DrawPostcard(pen, box));

    /// <summary>
    /// The height must leave room for the picture: 250 suits those of up to 210, while the stand
    /// and the treasure ask for more.
    /// </summary>
    private static OutdoorDrawing OnLawn(Element picture, float height = 250) =>
        new("Picture", static (pen, box, snow) => GiftScenery.Draw(pen, box, Tone.Sky, isWinter: snow != null)) { Height = height, Children = [picture] };

    /// <summary>
    /// The name gets 48 less than the card's width, so 236 on a standard card.
    /// </summary>
    private static Card Card(Language.Id name, Element picture, float width = 284) => new($"{name}")
    {
        Width = width,
        Align = 0,
        Children = [picture, new Label("Name", name.Text(), FontSize.Body) { Width = width - 48 }],
    };
}
