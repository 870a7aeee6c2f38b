/*
 * Compares the top of the cream with the two measuring lines while the handle is pulled. A kitchen
 * transit clears the last judgement and picks the tolerance; holding a cone for an order places
 * the lines; pull events then update LastResult and, through it, LineStatus. LastResult is the
 * verdict that outlives the pour, while LineStatus drives colours through OnLineStatusChange.
 */
using Engine;

namespace Brambleway;

/// <summary>Judges a pour by how near the top of the cream comes to what the guest wants.</summary>
public sealed class IceCreamSizeEvaluator : Component
{
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly SizeScriptableDictionary sizes = null!;
    [Inject] private readonly IceCreamStackDifficultyScriptableDictionary difficulties = null!;
    [Inject] private readonly Balance.Settings balance = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly MeasuringLines lines = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly TrashCan.PutTrashSubject putTrashSubject = null!;
    [Inject] private readonly IceCreamMaker.IceCreamSelectSubject selectSubject = null!;
    [Inject] private readonly IceCreamMachineHolder.HoldIceCreamSubject holdSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleSubject pullSubject = null!;

    /// <summary>
    /// Half the distance between the lines, chosen anew at each transit. With a difficulty value of
    /// .6 it is .3, so a wanted height of 2 gives lines at 1.7 and 2.3.
    /// </summary>
    private float halfRange;

    public enum LineStatusEnum
    {
        Ready = 0,
        Positive,
        Negative,
    }

    public enum Result
    {
        NotEnough = 0,
        Pass,
        TooMuch,
    }

    public Action<LineStatusEnum>? OnLineStatusChange { get; set; }

    /// <summary>The height in the world at which the player sees the top of the cream.</summary>
    public float VisibleTop => cream.GetTopPos().Y;

    /// <summary>Changes only during a pull, and holds until the next visit or throw.</summary>
    public Result LastResult { get; private set; }

    /// <summary>Whether the guest will not like the size of what was poured.</summary>
    public bool HasFailed => orderPad.Cream != null && LastResult != Result.Pass;

    public LineStatusEnum LineStatus
    {
        get;
        set
        {
            // An unchanged value stays silent, and the field is written before the callback, so a
            // handler that reads LineStatus gets the new one.
            if (field == value)
                return;
            field = value;
            OnLineStatusChange?.Invoke(value);
        }
    }

    public void Reset()
    {
        Clear();
        LastResult = Result.NotEnough;
    }

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(_ => OnKitchenTransit()));
        Own(putTrashSubject.Stream.Subscribe(_ => Reset()));
        Own(selectSubject.Stream.Subscribe(_ => Clear()));
        Own(holdSubject.Stream.Where(_ => orderPad.Cream != null).Subscribe(_ => ShowOrderedSize()));
        // Without an order, or before the first floor appears, there is nothing to judge, so
        // LastResult stays as it was.
        Own(pullSubject.Stream.Where(_ => orderPad.Cream != null && !cream.IsEmpty()).Subscribe(_ => Classify()));
    }

    private void Clear()
    {
        LineStatus = LineStatusEnum.Ready;
        lines.Clear();
    }

    private void OnKitchenTransit()
    {
        Reset();
        halfRange = difficulties.Get(balance.GetIceCreamStackDifficulty(level.Value, random)) / 2;
    }

    private void ShowOrderedSize()
    {
        var middle = sizes.Get(orderPad.Breed.OrderIceCreamSize);
        // These heights are local to the lines' parent; ResultAt compares world heights, which it
        // reads back from the lines.
        lines.Show(middle - halfRange, middle + halfRange);
    }

    private Result ResultAt(float top)
    {
        // The lines themselves count as a pass: with lines at 2 and 3, a top of 2 or 3 passes, 1.9
        // is not enough and 3.1 is too much.
        if (top < lines.From)
            return Result.NotEnough;
        return top > lines.To ? Result.TooMuch : Result.Pass;
    }

    private void Classify()
    {
        LastResult = ResultAt(VisibleTop);
        // The status moves one way here, from Ready to Positive to Negative, and each step tints
        // once; Clear takes it back to Ready.
        if (LastResult == Result.Pass && LineStatus == LineStatusEnum.Ready)
        {
            LineStatus = LineStatusEnum.Positive;
            lines.TintFor(LineStatus);
        }
        else if (LastResult == Result.TooMuch && LineStatus == LineStatusEnum.Positive)
        {
            LineStatus = LineStatusEnum.Negative;
            lines.TintFor(LineStatus);
        }
    }
}
