namespace Brambleway;

/// <summary>An animal of the player's in the park. It is there only as long as it sits on a piece of furniture.</summary>
public abstract class PetGameObject : Selectable
{
    public abstract int InstanceId { get; }

    public abstract BreedScriptableDictionary.Key Breed { get; }

    public abstract BreedScriptableDictionary.Species Species { get; }

    public abstract int Level { get; }

    /// <summary>Called when the animal has sat down, and with null when it leaves its seat.</summary>
    public abstract void SetAttachable(AttachableFurnitureGameObject? attachable);

    /// <summary>The order counts within the furniture.</summary>
    public abstract void SetSortingOrderAndZDepth(int order, float z);

    /// <summary>Called before the furniture is put away: the animal forgets its hunger, and its tip is taken.</summary>
    public abstract void GiveUpWishes();
}
