/*
 * Holds the order of the current visit and the components around it, and makes them available for
 * injection. Bind puts one OrderPad, one Paw and one Evaluator on the guest's root object and
 * registers those same instances, so a class that injects one shares its state with the scene. The
 * three subjects are bound as singles, which lets publishers and subscribers meet on one stream.
 */
using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>The order of the current visit.</summary>
public sealed class OrderPad : Component
{
    [Inject] private readonly Kitchen kitchen = null!;

    /// <summary>
    /// Null stands for an order without ice cream.
    /// </summary>
    public IceCreamScriptableDictionary.Key? Cream { get; set; } = IceCreamScriptableDictionary.Key.Vanilla;

    public Dictionary<ToppingScriptableDictionary.Key, int> Toppings { get; } = [];

    public BreedScriptableDictionary.Key GuestBreed => kitchen.GuestBreed;

    /// <summary>
    /// A topping that is not in the order counts as 0, so callers need no check for a missing key.
    /// </summary>
    public int AmountOf(ToppingScriptableDictionary.Key topping) => Toppings.GetValueOrDefault(topping);
}

public sealed class Paw : Component
{
    public bool IsTaking { get; set; }

    public SceneObject Grip => Object;

    public sealed class TakeIceCreamSubject : Subject<Kitchen.TransitSubject.Event>;
}

public sealed class Evaluator : Component
{
    public int PureRate { get; set; }

    public sealed class EvaluateCompleteSubject : Subject<int>;
}

public static class Picket
{
    public sealed class HeartMoveCompleteSubject : Subject<int>;
}

public static class OrderDeclarations
{
    public static IceCreamStackDifficultyScriptableDictionary.Key GetIceCreamStackDifficulty(
        this Balance.Settings balance, int level, Random random) => IceCreamStackDifficultyScriptableDictionary.Key.Easy;

    public static PlayBindings Bind(PlayBindings play)
    {
        var place = play.ObjectOf(Kitchen.GuestRootName);
        play.Container.Instance(place.Add(new OrderPad())).Instance(place.Add(new Paw())).Instance(place.Add(new Evaluator()));
        return play.Single<Paw.TakeIceCreamSubject>().Single<Evaluator.EvaluateCompleteSubject>().Single<Picket.HeartMoveCompleteSubject>();
    }
}
