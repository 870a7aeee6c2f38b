using System.Numerics;
using Engine;
using SkiaSharp;
using Vesk.Effect;

namespace Brambleway;

/// <summary>Shows the two lines between which the guest wants the top of the cream, and judges the pour by them.</summary>
public sealed class IceCreamSizeEvaluator(SceneObject fromLine, SceneObject toLine, SceneObject band) : Component
{
    public static readonly SKColor NormalColor = SKColors.White;

    private const float ColorSeconds = .06f;

    /// <summary>How far the top of a turn rises, in kitchen units, until the next turn begins above it.</summary>
    private const float RiseOfTurn = .3f;

    /// <summary>How far the round top of a turn lies below its bounds.</summary>
    private const float Roundness = .07f;

    /// <summary>The word covers the display of the machine, not the nozzle below it.</summary>
    private const float PraiseSize = .72f;

    private static readonly SKColor PositiveColor = new(0xB6, 0xF0, 0x92);
    private static readonly SKColor NegativeColor = new(0xFF, 0x86, 0x80);

    [Inject] private readonly IceCreamMaker.Settings settings = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly SizeScriptableDictionary sizes = null!;
    [Inject] private readonly IceCreamStackDifficultyScriptableDictionary difficulties = null!;
    [Inject] private readonly Balance.Settings balance = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly Kitchen kitchen = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly FeedbackEffect feedbackEffect = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly TrashCan.PutTrashSubject putTrashSubject = null!;
    [Inject] private readonly IceCreamMaker.IceCreamSelectSubject selectSubject = null!;
    [Inject] private readonly IceCreamMachineHolder.HoldIceCreamSubject holdSubject = null!;
    [Inject] private readonly IceCreamMachineHolder.ReleaseIceCreamSubject releaseSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleSubject pullSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleEndSubject pullEndSubject = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    private readonly Picture[] pictures = [band.Get<Picture>(), fromLine.Get<Picture>(), toLine.Get<Picture>()];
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
    public float VisibleTop => Vector2.Transform(new(0, SeenAt(Object.FromWorld(cream.GetTopPos()).Y)), Object.ToWorld).Y;

    /// <summary>Changes only during a pull, and holds until the next visit or throw.</summary>
    public Result LastResult { get; private set; }

    /// <summary>Whether the guest will not like the size of what was poured.</summary>
    public bool HasFailed => orderPad.Cream != null && LastResult != Result.Pass;

    public LineStatusEnum LineStatus
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            OnLineStatusChange?.Invoke(value);
        }
    }

    public static SKColor ColorOf(LineStatusEnum status) => status switch
    {
        LineStatusEnum.Positive => PositiveColor,
        LineStatusEnum.Negative => NegativeColor,
        _ => NormalColor,
    };

    public void ShowMeasuringLine(float fromLineLocalPosY, float toLineLocalPosY)
    {
        const float delay = .1f;
        const float seconds = .3f;
        CancelCall(HideMeasuringLine);
        fromLine.Position = toLine.Position = band.Position = new(0, (fromLineLocalPosY + toLineLocalPosY) / 2);
        band.Scale = new(1, 0);
        fromLine.MoveYTo(fromLineLocalPosY, seconds).After(delay).OnStart(() => fromLine.Active = true);
        toLine.MoveYTo(toLineLocalPosY, seconds).After(delay).OnStart(() => toLine.Active = true);
        band.ScaleYTo(toLineLocalPosY - fromLineLocalPosY, seconds).After(delay).OnStart(() => band.Active = true);
    }

    public void HideMeasuringLine()
    {
        foreach (var picture in pictures)
        {
            picture.Object.StopTweens();
            picture.Object.Active = false;
        }
    }

    public void SetLineColorToReady()
    {
        foreach (var picture in pictures)
        {
            picture.StopTweens();
            picture.Tint = NormalColor;
        }
    }

    public void PlayPassAnim() => Tint(PositiveColor);

    public void PlayLineFailAnim() => Tint(NegativeColor);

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
        Own(releaseSubject.Stream.Subscribe(_ => CallLater(HideMeasuringLine, .8f)));
        Own(holdSubject.Stream.Where(_ => orderPad.Cream != null).Subscribe(_ => ShowOrderedSize()));
        Own(pullSubject.Stream.Where(_ => orderPad.Cream != null && !cream.IsEmpty()).Subscribe(_ => Classify()));
        Own(pullEndSubject.Stream.Where(_ => orderPad.Cream != null).Subscribe(_ => GiveFeedback()));
    }

    private void Clear()
    {
        LineStatus = LineStatusEnum.Ready;
        SetLineColorToReady();
        HideMeasuringLine();
    }

    private void Tint(SKColor color)
    {
        foreach (var picture in pictures)
            picture.TintTo(color, ColorSeconds);
    }

    private void OnKitchenTransit()
    {
        Reset();
        halfRange = difficulties.Get(balance.GetIceCreamStackDifficulty(level.Value, random)) / 2;
    }

    private void ShowOrderedSize()
    {
        var middle = sizes.Get(orderPad.Breed.OrderIceCreamSize);
        ShowMeasuringLine(SeenAt(middle - halfRange), SeenAt(middle + halfRange));
    }

    /// <summary>
    /// Where the player sees the top of the cream. A new turn begins as a dot above the others, hidden in the stream, so that its
    /// top jumps. What is seen rises evenly.
    /// </summary>
    private float SeenAt(float top)
    {
        var turns = (top - settings.CreamFloorStartY - settings.MeltingDeltaY) / settings.CreamFloorIntervalY;
        var complete = MathF.Floor(turns);
        var growth = MathF.Min(1, (turns - complete) * settings.CreamFloorIntervalY / RiseOfTurn);
        return settings.CreamFloorStartY + (complete + growth) * settings.CreamFloorIntervalY - Roundness;
    }

    private Result ResultAt(float top)
    {
        if (top < fromLine.WorldPosition.Y)
            return Result.NotEnough;
        return top > toLine.WorldPosition.Y ? Result.TooMuch : Result.Pass;
    }

    private void Classify()
    {
        LastResult = ResultAt(VisibleTop);
        if (LastResult == Result.Pass && LineStatus == LineStatusEnum.Ready)
        {
            PlayPassAnim();
            LineStatus = LineStatusEnum.Positive;
        }
        else if (LastResult == Result.TooMuch && LineStatus == LineStatusEnum.Positive)
        {
            PlayLineFailAnim();
            LineStatus = LineStatusEnum.Negative;
        }
    }

    private void GiveFeedback()
    {
        var isPass = LastResult == Result.Pass;
        Tint(isPass ? PositiveColor : NegativeColor);
        var praise = isPass ? random.GreatOrGood() : FeedbackEffect.FeedbackType.Oops;
        var place = uiCamera.Object.WorldPosition + new Vector2(kitchen.StationX, MachineScene.DisplayY) * KitchenLayout.Scale;
        feedbackEffect.Play(praise, place, PraiseSize, kitchen.PlaceOf(Station.IceCreamMachine));
    }
}
