using Art;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Turns the parts of an order into the pictures and names that pad and stickers show.</summary>
public sealed class OrderLines(
    ConeScriptableDictionary coneDic,
    IceCreamScriptableDictionary flavorDic,
    ToppingScriptableDictionary toppingDic,
    Language language)
{
    /// <summary>Korean players read English item names on the pad and the stickers.</summary>
    public SystemLanguage PadLanguage =>
        language.SelectedLanguage == SystemLanguage.Korean ? SystemLanguage.English : language.SelectedLanguage;

    public Line[] Cone(OrderPad order, SystemLanguage words) => order.Cone is { } key
        ? [new(coneDic.Get(key).OrderThumb, language.GetTranslated(coneDic.Get(key).Name, words))]
        : [];

    public Line[] Cream(OrderPad order, SystemLanguage words) => order.Cream is { } key
        ? [new(flavorDic.Get(key).OrderThumb, language.GetTranslated(flavorDic.Get(key).Name, words))]
        : [];

    public Line[] Toppings(OrderPad order, SystemLanguage words) =>
    [
        .. order.Toppings.Select(info => new Line(
            toppingDic.Get(info.Topping).OrderThumb, language.GetTranslated(toppingDic.Get(info.Topping).Name, words), info.Amount)),
    ];

    /// <summary>The ordered ice cream in the guest's size, fitted into a box. It has one piece of each topping: the pad tells no amounts.</summary>
    public Drawing Picture(OrderPad order, float width, float height)
    {
        var cone = order.Cone is { } coneKey ? coneDic.Get(coneKey).Shape : null;
        var swirl = order.Cream is { } flavor ? flavorDic.Get(flavor).Swirl : null;
        var floors = SizeScriptableDictionary.FloorsOf(order.Breed.OrderIceCreamSize);
        var pieces = order.Toppings.Select(info => (toppingDic.Get(info.Topping).Piece, 1)).ToArray();
        var (top, bottom) = (swirl == null ? 70 : Serving.HeightOf(floors) + 60, cone?.Length ?? 40);
        var scale = MathF.Min(width / 400, height / (top + bottom));
        var look = $"Serving {order.Recipe.Look} {floors}";
        return new(look, width, height, (pen, box) =>
        {
            pen.Oval(box.MidX, box.MidY, width * .52f, width * .52f, Tone.Sky.Light(.7f));
            pen.At(box.MidX, box.MidY + (top - bottom) / 2 * scale, 0, scale, () => Serving.Draw(pen, cone, swirl, pieces, floors));
        });
    }

    /// <summary>Only toppings have an amount.</summary>
    public sealed record Line(Action<Pen> Thumb, string Name, int Amount = 0);
}
