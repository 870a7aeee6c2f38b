using System.Numerics;
using Engine;
using SkiaSharp;
using Vesk.Tutorial;

namespace Brambleway;

/// <content>Until it is delivered, a piece is only a pale picture of itself.</content>
public partial class FurnitureGameObject
{
    private const byte PaleAlpha = 128;
    private const float BreathSeconds = .35f;
    private const float PopSeconds = .2f;

    /// <summary>How wide a piece is that dust hides at scale 1.</summary>
    private const float DustWidth = 2;

    [Inject] private readonly DeliveryProgresses deliveryProgresses = null!;
    [Inject] private readonly Dusts dusts = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly ItemStores stores = null!;

    private DeliveryProgress? deliveryProgress;

    /// <summary>White behind the pale piece, which would otherwise take the colour of the ground.</summary>
    private Outline? backing;

    /// <summary>Setting it does not save.</summary>
    public bool IsDelivered
    {
        get => Data.IsDelivered;
        set
        {
            Data.IsDelivered = value;
            UpdateTouchCollider();
        }
    }

    /// <summary>Whole seconds until the piece arrives.</summary>
    public int RestDeliverySecond => (int)Math.Clamp(DeliverySeconds - ElapsedSeconds, 0, DeliverySeconds);

    /// <summary>How much of the wait is over, from 0 to 1.</summary>
    public float DeliveredShare => DeliverySeconds > 0 ? (float)Math.Clamp(ElapsedSeconds / DeliverySeconds, 0, 1) : 1;

    private double DeliverySeconds => Value.DeliverySeconds;

    private double ElapsedSeconds => Stage.Clocks.Since(Data.ManufacturingDate).TotalSeconds;

    /// <summary>The centre of its footprint.</summary>
    private Vector2 Middle => Object.WorldPosition + Sprites.Look.Middle;

    /// <summary>The seconds until the piece arrives. If the clock was set back, the wait begins anew.</summary>
    public double CountDown()
    {
        if (ElapsedSeconds < 0)
        {
            Data.ManufacturingDate = Stage.Clocks.Now;
            Save();
        }
        return DeliverySeconds - ElapsedSeconds;
    }

    /// <summary>A picture of it for a dialog.</summary>
    public Element Portray(float size) =>
        new Layers("Portrait") { Width = size, Height = size, Children = [new Photo($"Photo Furniture/{Id}", Value.Drawing.Render)] };

    public void OnDeliveryProgressComplete() => CompleteDeliveryProgress(showDust: !IsSelected());

    /// <summary>The piece has arrived: it pops up in its full colours, and is saved together with what was paid for it.</summary>
    public void CompleteDeliveryProgress(bool showDust)
    {
        if (IsDelivered)
            return;
        IsDelivered = true;
        HideDeliveryProgress();
        if (showDust && SubScene.Current != SubScene.Scene.Kitchen)
            RaiseDust();
        if (!IsSelected())
            Arrive();
        else if (SubScene.Current == SubScene.Scene.World)
            TouchSelectable.Deselect();
        Save();
        stores.SaveSoon();
    }

    public override void FadeIn(float duration)
    {
        base.FadeIn(duration);
        backing?.On = true;
    }

    public override void FadeOut(float duration)
    {
        base.FadeOut(duration);
        backing?.On = false;
    }

    private void ShowDeliveryProgress()
    {
        if (IsDelivered || !tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome))
            return;
        NormalColor = SKColors.White.WithAlpha(PaleAlpha);
        if (!IsSelected() && !IsLock)
            TintTo(NormalColor, 0);
        deliveryProgress ??= deliveryProgresses.Spawn(Object);
        deliveryProgress.Object.WorldPosition = Middle;
        backing ??= Outline.Around(TouchSelectableSpriteRenderer);
        backing.Width = .03f;
        backing.On = !IsLock;
        deliveryProgress.StartProgress(this);
    }

    private void HideDeliveryProgress()
    {
        if (deliveryProgress != null)
            deliveryProgresses.Despawn(deliveryProgress);
        backing?.Object.Destroy();
        deliveryProgress = null;
        backing = null;
        NormalColor = SKColors.White;
    }

    private void RaiseDust()
    {
        var seen = TouchSelectableSpriteRenderer.WorldExtent;
        var dust = dusts.Show(seen.Middle, Dusts.Order, Math.Clamp(seen.Width / DustWidth, .7f, 2.2f));
        // A selected piece stays in view, so no parcel can stand in its place.
        if (!IsSelected())
            dust.Unpack();
        SoundPlayer.PlayOneShotEffect(SoundId.DustToppingFurniture);
    }

    private void Arrive()
    {
        // Stays faded while the tile tab is open.
        if (!IsLock)
            TintTo(NormalColor, 0);
        Object.StopTweens();
        Object.Scale = new(1e-4f);
        CallLater(Pop, BreathSeconds);
    }

    private void Pop()
    {
        Object.Scale = new(.7f);
        Object.ScaleTo(1, PopSeconds).By(PopTweens.Curve);
    }
}
