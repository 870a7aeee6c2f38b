/*
 * Listens for added toppings and plays one effect over the ice cream for each. Catnip and dog
 * snacks show their bonus chance, other toppings show praise or the running count. Every effect is
 * given the cream's object to move with, and a new piece or a thrown-away ice cream stops whatever
 * is showing.
 */
using Engine;
using Vesk.Effect;

namespace Brambleway;

/// <summary>
/// Shows the count for each topping piece added, or praise when the ordered amount is reached. It moves with the ice cream, which the player
/// may hand over at once.
/// </summary>
public sealed class ToppingCounter : Component
{
    private const float Seconds = 1.4f;
    private const float Height = -3;
    private const float PraiseSize = .36f;

    [Inject] private readonly NumberEffect numberEffect = null!;
    [Inject] private readonly FeedbackEffect feedbackEffect = null!;
    [Inject] private readonly AdsToppingEffect adsToppingEffect = null!;
    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly Catnip catnip = null!;
    [Inject] private readonly DogSnack dogSnack = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly IceCreamMaker.AddToppingSubject addToppingSubject = null!;
    [Inject] private readonly TrashCan.PutTrashSubject putTrashSubject = null!;

    protected override void Created()
    {
        Own(addToppingSubject.Stream.Subscribe(Count));
        Own(putTrashSubject.Stream.Subscribe(_ => Stop()));
    }

    private void Count(IceCreamMaker.AddToppingSubject.Event added)
    {
        var place = stations.MiddleAt(Height);
        var (amount, ordered) = (added.TotalAmount, orderPad.AmountOf(added.Topping));

        // Stops all three effects, because this piece may call for a different one than the last.
        Stop();
        // Bonus toppings leave here, so they get neither a count nor praise, whatever was ordered.
        if (added.Topping is ToppingScriptableDictionary.Key.DogSnack or ToppingScriptableDictionary.Key.Catnip)
        {
            BonusTopping bonus = added.Topping == ToppingScriptableDictionary.Key.DogSnack ? dogSnack : catnip;
            adsToppingEffect.SetTopping(bonus).Play(place, amount, Seconds, cream.Object);
            return;
        }
        // With 3 ordered, pieces 1 and 2 show their number, the third earns praise and the fourth
        // gives Oops. A topping that was not ordered has 0 here and just shows its count.
        if (ordered > 0 && amount >= ordered)
        {
            var praise = amount > ordered ? FeedbackEffect.FeedbackType.Oops : random.GreatOrGood();
            feedbackEffect.Play(praise, place, PraiseSize, cream.Object);
        }
        else
        {
            numberEffect.Play(place, amount, Seconds, cream.Object);
        }
    }

    /// <summary>All appear in the same place.</summary>
    private void Stop()
    {
        feedbackEffect.Stop();
        numberEffect.Stop();
        adsToppingEffect.Stop();
    }
}
