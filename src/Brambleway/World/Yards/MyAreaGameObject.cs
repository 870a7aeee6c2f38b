/*
 * Binds a component to one yard and asks MyArea afresh whether it is owned.
 */
using Engine;

namespace Brambleway;

/// <summary>A yard of the park.</summary>
public class MyAreaGameObject(Yard yard) : Component
{
    [Inject] private readonly MyArea myArea = null!;

    public Yard Yard { get; } = yard;

    protected MyArea MyArea => myArea;

    public bool IsOwn() => myArea.IsOwn(Yard.Id);
}
