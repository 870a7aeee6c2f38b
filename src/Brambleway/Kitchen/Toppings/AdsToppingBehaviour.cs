/*
 * Adds a limited stock to the piece handling of ToppingBehaviour. Pieces on the ice cream are
 * counted in AddedAmount while the stock stays untouched, so whatever shows or checks what is left
 * must subtract one from the other. A completed evaluation takes the placed pieces from the stock;
 * ClearTopping before that simply gives them back.
 */
using System.Numerics;
using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>Places a topping that comes from a stock. The pieces leave the stock only when the ice cream is rated.</summary>
public abstract class AdsToppingBehaviour(SceneObject particleRoot) : ToppingBehaviour(particleRoot)
{
    /// <summary>The drawer's heap has a picture for each of these stocks; larger stocks show the last.</summary>
    public static readonly int[] HeapSizes = [1, 2, 4, 7, 99];

    [Inject] private readonly ToppingScriptableDictionary toppings = null!;
    [Inject] private readonly KitchenSprites sprites = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Evaluator.EvaluateCompleteSubject evaluateCompleteSubject = null!;

    private SceneObject sparkles = null!;
    private SceneObject amountDisplayer = null!;
    private Label amount = null!;
    private Vector2 originAmountDisplayerPos;

    public Action<Vector2>? OnAddTopping { get; set; }

    protected abstract BonusTopping Stock { get; }

    public int GetRestAmount() => Stock.Amount.Value;

    /// <summary>
    /// AddValue takes a difference: going from 9 to 6 adds -3.
    /// </summary>
    public void SetRestAmount(int value) => Stock.Amount.AddValue(value - GetRestAmount());

    public override bool IsFilled() => GetRestAmount() > 0;

    /// <summary>
    /// The limit for one ice cream comes from the topping's tuning, 3 by default, in place of the
    /// base class's 20.
    /// </summary>
    public override bool IsMoreToppingAvailable() => IsFilled() && AddedAmount < Stock.Values.ToppingAddMax;

    public override void AddTopping(Vector2 touchLocalPos)
    {
        // Placed pieces are still in the stock, so with 2 in stock and 2 placed the tap is refused
        // with a jump and a sound. At the limit for one ice cream with stock left, the base method
        // returns silently.
        if (GetRestAmount() > AddedAmount)
        {
            base.AddTopping(touchLocalPos);
            return;
        }
        // Without the stop and the reset, quick taps would start each jump from wherever the last
        // one had got to.
        amountDisplayer.StopTweens();
        amountDisplayer.Position = originAmountDisplayerPos;
        animPreset.Jump(amountDisplayer, .4f * KitchenLayout.Scale);
        soundPlayer.PlayOneShotEffect(SoundId.Negative);
    }

    public override void ClearTopping()
    {
        // The base call zeroes AddedAmount, so it must come before the label is updated.
        base.ClearTopping();
        UpdateUI();
    }

    public void UpdateUI()
    {
        var heap = Object.Get<Picture>();
        // A stock of 3 shows the heap for 4, and 8 shows the one for 99. Zero picks the heap for
        // 1, which the alpha below hides.
        var size = HeapSizes.FirstOrDefault(size => size >= GetRestAmount(), HeapSizes[^1]);
        heap.Sprite = sprites.Heap(toppings.Get(GetTopping()).Piece, size);
        heap.Alpha = IsFilled() ? 1 : 0;
        sparkles.Active = IsFilled();
        amount.Text = $"{Math.Max(0, GetRestAmount() - AddedAmount)}";
    }

    protected override void Created()
    {
        sparkles = Object.Find("Effect");
        amountDisplayer = Object.Find("AmountDisplayer");
        amount = (Label)amountDisplayer.Find("Amount/AmountText");
        originAmountDisplayerPos = amountDisplayer.Position;
        amountDisplayer.Active = false;
        // The drawer must have been set by SetDrawer before this runs.
        Drawer.OnOpen += UpdateUI;
        Drawer.OnOpen += () => amountDisplayer.Active = true;
        Drawer.OnClose += () => amountDisplayer.Active = false;
        Own(kitchenTransitSubject.Stream.Subscribe(_ => UpdateUI()));
        Own(evaluateCompleteSubject.Stream.Where(_ => AddedAmount > 0).Subscribe(_ => UseUp()));
    }

    protected override void OnAdded(Vector2 at)
    {
        UpdateUI();
        OnAddTopping?.Invoke(at);
    }

    private void UseUp()
    {
        // With 9 in stock and 3 placed, 6 remain. AddedAmount itself is reset only by
        // ClearTopping.
        SetRestAmount(GetRestAmount() - AddedAmount);
        Object.Get<Picture>().Alpha = IsFilled() ? 1 : 0;
    }
}
