using System.Numerics;
using Engine;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Lets a purse show a balance. While it counts towards a reward that is on its way, it waits for the balance.</summary>
public abstract class StatusBarView<T> : Component
    where T : IntPersistence
{
    [Inject] private readonly T balance = null!;

    public bool IsRolling { get; private set; }

    /// <summary>Where rewards fly to.</summary>
    public Vector2 IconPosition => Purse.Goal;

    private Purse Purse => (Purse)Object;

    public void Set(int value) => Purse.Amount = value;

    /// <summary>Begin this before the balance is credited.</summary>
    public Tween RollingTo(int value, float duration)
    {
        IsRolling = true;
        return Purse.CountTo(value, duration).OnEnd(() => IsRolling = false);
    }

    protected override void Created() => Own(balance.ValueChangeAsObservable.Subscribe(change =>
    {
        if (!IsRolling)
            Set(change.To);
    }));

    protected override void FirstFrame() => Set(balance.Value);
}
