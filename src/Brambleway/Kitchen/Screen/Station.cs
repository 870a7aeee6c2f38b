namespace Brambleway;

/// <summary>The stations of the kitchen, from left to right. Their objects have these names.</summary>
public enum Station
{
    OrderPlace,
    ConeStand,
    IceCreamMachine,
    ToppingDrawers,
    Guest,
}
