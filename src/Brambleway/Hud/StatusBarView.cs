using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>
/// Shows a balance in a purse, without what is held back for an animation. Changes of the balance are ignored while the number
/// rolls.
/// </summary>
public class StatusBarView(PaymentMethod currency) : Component
{
    [Inject] private readonly Wallet wallet = null!;

    private int heldBack;
    private int advance;

    public bool IsRolling { get; private set; }

    /// <summary>Where rewards fly to.</summary>
    public Vector2 IconPosition => Purse.Goal;

    private Purse Purse => (Purse)Object;

    private IntPersistence Balance => wallet.BalanceOf(currency);

    private int Visible => (int)Math.Clamp((long)Balance.Value - heldBack + advance, 0, int.MaxValue);

    /// <summary>Builds the purse with this component. A sign replaces the currency's own.</summary>
    public Purse Build(string name, float leastNumberWidth = 0, Action<Pen>? sign = null) => new(name, sign ?? Wallet.SignOf(currency), 0)
    {
        LeastNumberWidth = leastNumberWidth,
        Components = [this, new HoverName(Wallet.NameOf(currency).Text())],
    };

    /// <summary>Snow settles on this purse, behind its icon.</summary>
    protected Purse BuildOutdoors(string name, float leastNumberWidth)
    {
        var purse = Build(name, leastNumberWidth);
        var snow = SnowCap.Build(height: 26, margins: new(66, 0, 28, 13));
        purse.Add(snow);
        snow.SiblingIndex = 0;
        return purse;
    }

    /// <summary>Keeps an amount out of the purse. Call this before the balance is credited.</summary>
    public void HoldBack(int amount) => heldBack += amount;

    /// <summary>Counts an amount into the purse before it is credited.</summary>
    public void ShowAhead(int amount, float seconds)
    {
        advance = amount;
        RollingTo(Visible, seconds).OnEnd(Show);
    }

    /// <summary>To be called when the amount that was shown ahead is credited.</summary>
    public void EndAhead()
    {
        advance = 0;
        if (!IsRolling)
            Show();
    }

    /// <summary>After the delay, counts an amount into the purse that was held back.</summary>
    public void Release(int amount, float seconds, float delay = 0) => Stage.Tweens.Sequence(this).Pause(delay).Call(() =>
    {
        heldBack -= amount;

        // Ends on the actual balance, since the player may spend some meanwhile.
        RollingTo(Visible, seconds).OnEnd(Show);
    }).InRealTime();

    /// <summary>Counts to a balance that is credited later.</summary>
    public Tween RollingTo(int value, float duration)
    {
        IsRolling = true;
        return Purse.CountTo(value, duration).OnEnd(() => IsRolling = false);
    }

    protected override void Created() => Own(Balance.ValueChangeAsObservable.Subscribe(_ =>
    {
        if (!IsRolling)
            Show();
    }));

    protected override void FirstFrame() => Show();

    private void Show() => Purse.Amount = Visible;
}
