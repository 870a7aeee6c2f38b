namespace Brambleway;

/// <summary>An animal that orders ice cream: a wild one or a pet.</summary>
public interface IGuest
{
    BreedScriptableDictionary.Key Breed { get; }

    BreedScriptableDictionary.Species Species { get; }

    int Friendship { get; }

    /// <summary>False for a wild animal whose breed the player owns, and for a pet of the highest level.</summary>
    bool CanGainFriendship { get; }

    /// <summary>What it orders; null while it is not hungry.</summary>
    IceCream? WantIceCream { get; }

    /// <summary>From the order until the kitchen has slid in.</summary>
    bool IsTakingOrder { get; }

    /// <summary>For an ice cream that was eaten. The caller saves the files.</summary>
    void Feed(int hearts);
}
