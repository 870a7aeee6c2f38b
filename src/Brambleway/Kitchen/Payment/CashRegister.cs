/*
 * Runs the cash register of the kitchen: its drawer, its price display and the coins shown ahead
 * in the status bar. A kitchen transit resets it, and .9 seconds later ShowPrice counts up the
 * price, opens the drawer and plans its closing. A tap drops that plan and toggles the drawer
 * instead. Nothing here changes the coin balance; OrderPayment credits the same level-based price
 * when the order is settled.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// Shows the price of an order when the visit starts. The coins come later, from <see cref="OrderPayment"/>. A tap opens and closes
/// its drawer.
/// </summary>
public sealed class CashRegister(Label display, SceneObject drawer) : Component
{
    /// <summary>
    /// The orders leave room between the parts: the shadow takes LowerOrder - 1, the drawer lies
    /// between the lower part and the body, and the price label takes BodyOrder + 1.
    /// </summary>
    private const int BodyOrder = -2925;
    private const int DrawerOrder = -2927;
    private const int LowerOrder = -2929;
    private const float Size = .66f;
    private const float ClosedY = -.17f;
    private const float ClosedScale = .92f;

    [Inject] private readonly MainCoinStatusBarView coinView = null!;
    [Inject] private readonly GetBalloons getBalloons = null!;
    [Inject] private readonly GOUIScaler scaler = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Balance.Settings balance = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;
    [Inject] private readonly Paw paw = null!;

    /// <summary>
    /// Becomes true as soon as opening starts, but false only when the closing motion has ended.
    /// </summary>
    public bool IsOpen { get; private set; }

    public static SceneObject Build(KitchenSprites sprites, float x, float y)
    {
        var display = new Label("Price", size: 62) { Color = Tone.Sun, Wraps = false, Smallest = 61 };
        var drawer = sprites.Show("Slider", Till.Drawer, DrawerOrder);
        return new(nameof(CashRegister))
        {
            Position = new(x, y),
            Scale = new(Size),
            Components = [new HitArea(KitchenLayout.Box(-2.1f, -1.3f, 2.1f, 3.1f)), new CashRegister(display, drawer)],
            Children =
            [
                sprites.Show("RegisterShadow", KitchenRoom.Shadow(220), LowerOrder - 1, 0, -1.1f, isOutlined: false),
                sprites.Show("BodyLower", Till.Base, LowerOrder),
                drawer,
                sprites.Show("RegisterBody", Till.Body, BodyOrder),
                KitchenLabel.Build("Display", display, new(0, 2.58f), new(170, 76), BodyOrder + 1),
            ],
        };
    }

    public void Open()
    {
        IsOpen = true;
        // Stops a closing motion that is still running, which would otherwise pull the drawer
        // against the new one.
        drawer.StopTweens();
        soundPlayer.PlayOneShotEffect(SoundId.Purchase);
        drawer.MoveYTo(-1.61f, .18f).By(PopTweens.Curve);
        drawer.ScaleTo(1, .18f).By(PopTweens.Curve);
    }

    public void Close()
    {
        drawer.StopTweens();
        soundPlayer.PlayOneShotEffect(SoundId.CashRegisterClose);
        drawer.MoveYTo(ClosedY, .25f).By(Easing.InQuad);
        drawer.ScaleTo(ClosedScale, .25f).By(Easing.InQuad).OnEnd(() => IsOpen = false);
    }

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(_ => OnKitchenTransit()));
        // Once the ice cream is taken, the order is paid for real, so the amount shown ahead has
        // to go.
        Own(takeIceCreamSubject.Stream.Subscribe(_ => coinView.EndAhead()));
        Own(Object.Get<HitArea>().Clicked.Subscribe(_ => OnClick()));
    }

    private void OnKitchenTransit()
    {
        // The reset comes first because a tween left from the last visit would overwrite the
        // closed position and scale set below.
        drawer.StopTweens();
        IsOpen = false;
        drawer.Position = new(0, ClosedY);
        drawer.Scale = new(ClosedScale);
        display.Text = "0";
        CallLater(ShowPrice, .9f);
    }

    private void ShowPrice()
    {
        var price = balance.GetPrice(level.Value);
        // The amount shown ahead is ended by the paw's taking. If the paw is already taking, that
        // signal may have passed, and nothing here would end the amount again.
        if (!paw.IsTaking)
            coinView.ShowAhead(price, 1);
        display.CountTo(0, price, .4f);
        Open();
        CallLater(Close, 1.18f);
        // Both the offset below the register and the rise of the balloon follow the interface
        // scale; at a scale of 1 it starts 3.3 units below.
        var scale = scaler.GetScale();
        getBalloons.Show(Object.WorldPosition - new Vector2(0, 3.3f * scale), price, -2920, Currency.Coin, Object, scale: 1.4f, deltaY: scale);
    }

    private void OnClick()
    {
        // Without this, the closing planned by ShowPrice could shut a drawer that the player has
        // just opened.
        CancelCall(Close);
        if (IsOpen)
            Close();
        else
            Open();
    }
}
