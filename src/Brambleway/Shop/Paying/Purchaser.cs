using Art;
using Engine;
using SkiaSharp;
using Vesk.Event;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Makes the button it is on show a price in one currency, and charge that price when it is tapped.</summary>
public sealed class Purchaser(PaymentMethod method) : Component
{
    [Inject] private readonly Wallet wallet = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly TrySubject trySubject = null!;

    private IDisposable? balanceChanges;

    public PaymentMethod Method
    {
        get;
        set
        {
            field = value;
            if (IsEnabled)
                FollowBalance();
        }
    } = method;

    /// <summary>Never negative.</summary>
    public int Price
    {
        get;
        set
        {
            field = Math.Max(0, value);
            ShowPrice();
        }
    }

    /// <summary>Runs before the balance is checked. False refuses the tap; the guard tells the player why.</summary>
    public Func<bool>? Guard { get; set; }

    /// <summary>If set, an affordable tap calls this instead of paying; it calls <see cref="Pay"/> once the player agrees.</summary>
    public Action? Confirm { get; set; }

    /// <summary>Grants the goods. Everything it changes is written to disk together with the balance.</summary>
    public Action? OnReward { get; set; }

    public string? NegativeSoundId { get; set; } = SoundId.Negative;

    public bool ToastPositiveMessage { get; set; } = true;

    public bool IsAffordable => wallet.BalanceOf(Method).IsEnough(Price);

    /// <summary>A buy button for this purchaser.</summary>
    public Button BuildButton(string name = "Buy") => new(name, $"{Price}", Theme.Pay, SignOnButton(Method)) { Components = [this] };

    public void OnClick()
    {
        if (Guard?.Invoke() == false)
            return;
        trySubject.Publish(new(this));
        if (!IsAffordable)
            RefuseShortfall();
        else if (Confirm != null)
            Confirm();
        else
            Pay();
    }

    /// <summary>Does nothing if the balance is too low.</summary>
    public void Pay()
    {
        if (!IsAffordable)
            return;
        wallet.BalanceOf(Method).SubstractValue(Price);
        if (ToastPositiveMessage)
            toaster.ToastPurchaseSuccess();
        soundPlayer.PlayOneShotEffect(SoundId.Purchase);
        OnReward?.Invoke();
        stores.Save();
    }

    protected override void Created()
    {
        if (Object is Touchable button)
            button.Clicked ??= OnClick;
    }

    protected override void Enabled() => FollowBalance();

    protected override void Disabled()
    {
        balanceChanges?.Dispose();
        (Object as Button)?.IsRefused = false;
    }

    /// <summary>With a white edge like a sticker: a green clover would vanish on a green button.</summary>
    public static Action<Pen> SignOnButton(PaymentMethod method) => Stickers[method];

    private static Dictionary<PaymentMethod, Action<Pen>> Stickers { get; } = Enum.GetValues<PaymentMethod>()
        .ToDictionary(static method => method, static method => (Action<Pen>)(pen => DrawSticker(pen, Wallet.SignOf(method))));

    private static void DrawSticker(Pen pen, Action<Pen> sign)
    {
        using var white = SKColorFilter.CreateBlendMode(Theme.Paper, SKBlendMode.SrcIn);
        using var wider = SKImageFilter.CreateDilate(5, 5);
        using var edge = new SKPaint { ColorFilter = white, ImageFilter = wider };
        pen.Canvas.SaveLayer(edge);
        pen.At(0, 0, 0, .92f, () => sign(pen));
        pen.Canvas.Restore();
        pen.At(0, 0, 0, .92f, () => sign(pen));
    }

    private void FollowBalance()
    {
        balanceChanges?.Dispose();
        balanceChanges = wallet.BalanceOf(Method).ValueChangeAsObservable.Subscribe(_ => ShowAffordable());
        if (Object is Button { IsInteractable: true })
            ShowPrice();
        ShowAffordable();
    }

    private void ShowPrice()
    {
        if (Object is not Button button)
            return;
        button.Words = $"{Price}";
        button.SetSigns(onPale: Wallet.SignOf(Method), onColor: SignOnButton(Method));
        if (IsEnabled)
            ShowAffordable();
    }

    private void ShowAffordable() => (Object as Button)?.IsUnaffordable = !IsAffordable;

    private void RefuseShortfall()
    {
        (Object as Button)?.IsRefused = true;
        toaster.ToastNegative(Wallet.ShortfallOf(Method).Text());
        soundPlayer.PlayOneShotEffect(NegativeSoundId);
    }

    /// <summary>The player wants to buy, and the guard agrees; the balance may still be too low.</summary>
    public sealed class TrySubject : Subject<TrySubject.Event>
    {
        public readonly record struct Event(Purchaser Purchaser);
    }
}
