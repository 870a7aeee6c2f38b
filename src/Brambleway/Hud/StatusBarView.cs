using System.Numerics;
using Engine;
using Vesk.Animation;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Shows a balance in a purse. Changes of the balance are ignored while the number rolls.</summary>
public class StatusBarView<T> : Component
    where T : IntPersistence
{
    [Inject] private readonly T balance = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;

    public bool IsRolling { get; private set; }

    /// <summary>Where rewards fly to.</summary>
    public Vector2 IconPosition => Purse.Goal;

    private Purse Purse => (Purse)Object;

    public void Set(int value) => Purse.Amount = value;

    /// <summary>Call this before the balance is credited.</summary>
    public Tween RollingTo(int value, float duration)
    {
        IsRolling = true;
        return Purse.CountTo(value, duration).OnEnd(() => IsRolling = false);
    }

    public void ShakeIcon()
    {
        Purse.Icon.StopTweens();
        Purse.Icon.Scale = Vector2.One;
        animPreset.ShakeLocalRotationZLongly(Purse.Icon, .8f, 10);
    }

    protected override void Created() => Own(balance.ValueChangeAsObservable.Subscribe(change =>
    {
        if (IsRolling)
            return;
        if (Purse.CountsToChanges && IsEnabled)
            Purse.CountTo(change.To);
        else
            Set(change.To);
    }));

    protected override void FirstFrame() => Set(balance.Value);
}
