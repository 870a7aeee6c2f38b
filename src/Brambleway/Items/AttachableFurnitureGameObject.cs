namespace Brambleway;

/// <summary>Furniture with seats for animals.</summary>
public class AttachableFurnitureGameObject : FurnitureGameObject
{
    /// <summary>Who may sit down.</summary>
    public enum SlotType
    {
        AllPet = 0,
        Species = 1,
        Private = 2,
    }
}
