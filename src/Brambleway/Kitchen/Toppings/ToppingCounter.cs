using System.Numerics;
using Art;
using Engine;
using Vesk.Effect;

namespace Brambleway;

/// <summary>Shows the count for each topping piece added, or praise when the ordered amount is reached.</summary>
public sealed class ToppingCounter : Component
{
    private const float Seconds = 1.4f;
    private const float PraiseSize = .42f;
    private const float SymbolSize = 1.3f;

    /// <summary>Kitchen units from the right edge of the station, and from its middle up: the free counter above the arrow.</summary>
    private static readonly Vector2 Corner = new(-2.75f, -4.1f);

    /// <summary>In a wide window, the free counter before the cabinet's legs.</summary>
    private static readonly Vector2 WideCorner = new(-2.1f, -5.5f);

    [Inject] private readonly NumberEffect numberEffect = null!;
    [Inject] private readonly FeedbackEffect feedbackEffect = null!;
    [Inject] private readonly AdsToppingEffect adsToppingEffect = null!;
    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly Catnip catnip = null!;
    [Inject] private readonly DogSnack dogSnack = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly ToppingScriptableDictionary toppingDic = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly IceCreamMaker.AddToppingSubject addToppingSubject = null!;

    protected override void Created() => Own(addToppingSubject.Stream.Subscribe(Count));

    /// <summary>Says what the number counts.</summary>
    private Sprite PictureOf(ToppingScriptableDictionary.Key topping)
    {
        var figure = KitchenSprites.Sized(toppingDic.Get(topping).OrderThumb, SymbolSize);
        return Stage.SpriteCache.Get(
            $"Counted {topping}", scale => Finish.Render(figure.Bounds, scale, canvas => figure.Draw(new Pen(canvas))));
    }

    private void Count(IceCreamMaker.AddToppingSubject.Event added)
    {
        var place = stations.BesideEdge(Stage.View.IsLandscape ? WideCorner : Corner);
        var (amount, ordered) = (added.TotalAmount, orderPad.AmountOf(added.Topping));

        // All appear in the same place.
        feedbackEffect.Stop();
        numberEffect.Stop();
        adsToppingEffect.Stop();
        if (added.Topping is ToppingScriptableDictionary.Key.DogSnack or ToppingScriptableDictionary.Key.Catnip)
        {
            BonusTopping bonus = added.Topping == ToppingScriptableDictionary.Key.DogSnack ? dogSnack : catnip;
            adsToppingEffect.SetTopping(bonus).Play(place, amount, Seconds);
            return;
        }
        if (ordered > 0 && amount >= ordered)
        {
            var praise = amount > ordered ? FeedbackEffect.FeedbackType.Oops : random.GreatOrGood();
            feedbackEffect.Play(praise, place, PraiseSize, stations.ObjectOf(Station.ToppingDrawers));
        }
        else
        {
            numberEffect.SetSymbol(PictureOf(added.Topping)).Play(place, amount, Seconds);
        }
    }
}
