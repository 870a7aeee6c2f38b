using System.Numerics;
using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>An animal that orders ice cream: a wild one or a pet.</summary>
public interface IGuest
{
    SceneObject Object { get; }

    BreedScriptableDictionary.Key Breed { get; }

    BreedScriptableDictionary.Species Species { get; }

    /// <summary>Empty for none.</summary>
    string NickName { get; }

    int Friendship { get; }

    /// <summary>False for a wild animal whose breed the player owns, and for a pet of the highest level.</summary>
    bool CanGainFriendship { get; }

    /// <summary>What it orders; null while it is not hungry.</summary>
    IceCream? WantIceCream { get; }

    Actor Actor { get; }

    /// <summary>Seated in the park, or visiting its area.</summary>
    bool IsPresent { get; }

    /// <summary>It wants no ice cream, and would read a flyer.</summary>
    bool IsIdle { get; }

    /// <summary>It is hungry, and the player can take its order.</summary>
    bool IsWaitingToOrder { get; }

    /// <summary>From the order until the kitchen has slid in.</summary>
    bool IsTakingOrder { get; }

    /// <summary>Where the tail of a balloon points to.</summary>
    Vector2 BalloonPos { get; }

    /// <summary>Gives it a flyer, which makes it hungry.</summary>
    void OnPromoted();

    void OnTakingOrder();

    /// <summary>For an ice cream that was eaten.</summary>
    void Feed(int hearts);

    /// <summary>The player took the guest's order; the kitchen follows.</summary>
    sealed class TakingOrderSubject : Subject<TakingOrderSubject.Event>
    {
        public readonly record struct Event(IGuest Guest);
    }

    /// <summary>The guest began to read a flyer.</summary>
    sealed class PromoteSubject : Subject<PromoteSubject.Event>
    {
        public readonly record struct Event(IGuest Guest);
    }

    /// <summary>The guest has read the flyer and is hungry.</summary>
    sealed class HookSubject : Subject<HookSubject.Event>
    {
        public readonly record struct Event(IGuest Guest);
    }

    /// <summary>The guest is back from the kitchen. One that was tamed there has left its area.</summary>
    sealed class ReturnSubject : Subject<ReturnSubject.Event>
    {
        public readonly record struct Event(IGuest Guest);
    }
}
