using Engine;

namespace Brambleway;

/// <summary>Keeps its object active only while the camera is in the park: the wildlife areas have their own light and air.</summary>
public sealed class ParkOnly : Component
{
    [Inject] private readonly Areas.MoveSubject moveSubject = null!;

    protected override void Created() => Own(moveSubject.Stream.Subscribe(move => Object.Active = move.To.Id == Areas.Id.My));
}
