using Brambleway;

namespace Player;

public sealed partial class Cook
{
    /// <summary>Has a pet order a recipe, and waits for the kitchen.</summary>
    public void Welcome(PetGameObject guest, IceCream recipe)
    {
        guest.WantIceCream = recipe;
        guest.OnTakingOrder();
        Enter();
    }
}
