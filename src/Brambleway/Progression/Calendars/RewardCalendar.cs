/*
 * Runs a calendar on three kinds of stored values whose keys the subclass names: the day of the
 * last claim, the index of the next gift, and a mark for each claimed day. Build makes one card
 * per gift and PlaceDays arranges them; UpdateView refreshes cards and buttons from storage.
 * OnClaimClick writes all three, gives the gift, saves, and publishes its type to Claims, through
 * which DailyRewardButton updates itself.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.UI;
using Vesk.Util;

namespace Brambleway;

/// <summary>A row of gifts, of which the next can be claimed once a day. Missed days lose nothing.</summary>
public abstract class RewardCalendar(Language.Id title, SKColor color, string guest, Gift[] gifts) : Dialog
{
    private const float Gutter = 20;

    private static readonly Shape Narrow = new(Columns: 5, LastDayColumns: 3, Size: 1);
    private static readonly Shape Wide = new(Columns: 7, LastDayColumns: 2, Size: 1.25f);
    private static readonly Vector2 Cell = new(DailyRewardDialogElement.CardWidth + Gutter, DailyRewardDialogElement.CardHeight + Gutter);

    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly GiftGiver giftGiver = null!;
    [Inject] private readonly GiftLooks giftLooks = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private readonly Layers grid = new("Grid") { Pin = new(.5f, 1), Pivot = new(.5f, 1) };
    private readonly Label hint = new("Hint", size: FontSize.Body);
    private DailyRewardDialogElement[] elements = [];
    private DialogBody body = null!;
    private Layers days = null!;
    private Button claimButton = null!;
    private Button okButton = null!;

    /// <summary>The gift that comes next; it stays at the last one.</summary>
    public int RewardIndex => Math.Clamp(preferences.Get(RewardIndexKey, 0), 0, gifts.Length - 1);

    public IReadOnlyList<Gift> Gifts => gifts;

    /// <summary>Published after each claim.</summary>
    public abstract Subject<Gift.RewardType> Claims { get; }

    protected abstract string LastUpdateDayKey { get; }

    protected abstract string RewardIndexKey { get; }

    protected virtual bool IsWinter => false;

    /// <summary>
    /// The stored day blocks a second claim today. The mark blocks the last gift on later days,
    /// since the index stays there after the claim.
    /// </summary>
    public bool IsRewardableExist() => !preferences.IsStoredDay(LastUpdateDayKey, Stage.Clocks.Now) && !IsRewarded(RewardIndex);

    /// <summary>
    /// Claims go in order, so the mark of the last day stands for all.
    /// </summary>
    public bool IsAllRewarded() => RewardIndex == gifts.Length - 1 && IsRewarded(RewardIndex);

    public override void Show()
    {
        UpdateView();
        base.Show();
    }

    public void UpdateView()
    {
        for (var i = 0; i < elements.Length; i++)
            elements[i].UpdateView(IsRewarded(i));
        if (IsRewardableExist())
            elements[RewardIndex].Focus();
        ShowButtons();
    }

    public void OnClaimClick()
    {
        if (!IsRewardableExist())
        {
            toaster.ToastPositive(Language.Id.IfDailyRewardNoUpdate.Text());
            return;
        }

        // Marks the day as claimed first, so that a gift's own save includes the mark.
        var index = RewardIndex;
        // Uses the index read before the stored one moves on; after that, RewardIndex would
        // already mean the next gift.
        var element = elements[index];
        preferences.Set(RewardedKey(index + 1), true);
        preferences.StoreDay(LastUpdateDayKey, Stage.Clocks.Now);
        preferences.Set(RewardIndexKey, Math.Min(index + 1, gifts.Length - 1));
        giftGiver.Claim(element.Gift, element.PicturePosition);
        stores.Save();

        element.Close(() => soundPlayer.PlayOneShotEffect(SoundId.SlotReward));
        // Not UpdateView, which would give the claimed card its final look at once and spoil the
        // stamping that Close has just begun.
        ShowButtons();
        Claims.Publish(element.Gift.Type);
    }

    /// <summary>Days count from 1.</summary>
    protected abstract string RewardedKey(int day);

    protected override DialogBody Build()
    {
        elements = [.. gifts.Select(BuildDay)];
        claimButton = Windows.OnlyAnswer("Claim", Language.Id.Claim.Text(), Theme.Pay, OnClaimClick);
        okButton = Windows.OnlyAnswer("Ok", Language.Id.Ok.Text(), Theme.Go, Hide);
        foreach (var element in elements)
            grid.Add(element);
        days = new("Days") { Children = [grid] };
        body = Windows.Dialog(
            "Container",
            title.Text(),
            color,
            Hide,
            Breeds.Get(guest),
            hint,
            days,
            new Row("Answers") { Pad = new(0, 0, 0, 8), Children = [claimButton, okButton] });
        body.Width = WidthOf(Narrow);
        body.WideWidth = WidthOf(Wide);
        // PlaceDays reads body.IsWide, so body must be assigned first; the direct call makes the
        // first placement.
        body.Rearranged = PlaceDays;
        PlaceDays();
        ((Panel)body.Find("Panel")).Gap = Gaps.M;
        return body;
    }

    private static float WidthOf(Shape shape) => (shape.Columns * Cell.X - Gutter) * shape.Size + 2 * Gaps.XL * shape.Size;

    private DailyRewardDialogElement BuildDay(Gift gift, int index) =>
        new(index + 1, gift, giftLooks, isLarge: index == gifts.Length - 1, IsWinter) { Pin = new(0, 1), Pivot = new(.5f) };

    /// <summary>The last day takes the lower right corner, and those before it the columns on its left.</summary>
    private void PlaceDays()
    {
        var shape = body.IsWide ? Wide : Narrow;
        var beside = shape.Columns - shape.LastDayColumns;
        // Two rows beside the last day hold 2 * beside cards, and the rest must fill whole rows
        // above. With 25 gifts, narrow gives (24 - 4) / 5 = 4 rows and wide (24 - 10) / 7 = 2. A
        // count that leaves a remainder would push cards into a third row beside it, outside the
        // height set below.
        var rowsAbove = (gifts.Length - 1 - 2 * beside) / shape.Columns;
        for (var i = 0; i < elements.Length; i++)
        {
            var (row, column) = CellOf(i);
            // The last card also covers the gutters that it spans: narrow, 3 * 193 - 20 = 559 wide
            // and 2 * 184 - 20 = 348 high.
            var size = Cell * (i == elements.Length - 1 ? new(shape.LastDayColumns, 2) : Vector2.One) - new Vector2(Gutter);
            elements[i].SizeDelta = size;
            // Cards are pinned to the upper left corner but pivot on their middle, hence half the
            // size; rows go down while y goes up, hence the minus.
            elements[i].AnchoredPosition = (new Vector2(column, row) * Cell + size / 2) * new Vector2(1, -1);
        }
        var height = (rowsAbove + 2) * Cell.Y - Gutter;
        (grid.Width, grid.Height) = (shape.Columns * Cell.X - Gutter, height);
        grid.Scale = new(shape.Size);
        // The grid's own height is unscaled, so its holder needs the scaled one: wide, 716 * 1.25
        // = 895.
        days.Height = height * shape.Size;

        (int Row, int Column) CellOf(int day)
        {
            if (day == elements.Length - 1)
                return (rowsAbove, beside);
            var daysAbove = rowsAbove * shape.Columns;
            if (day < daysAbove)
                return Math.DivRem(day, shape.Columns);
            // Narrow, index 22 is 2 past the 20 above; divided by 2 columns, that is row 1, column
            // 0, so row 5 of the grid.
            var (row, column) = Math.DivRem(day - daysAbove, beside);
            return (rowsAbove + row, column);
        }
    }

    private bool IsRewarded(int index) => preferences.Get(RewardedKey(index + 1), false);

    private void ShowButtons()
    {
        var isWaiting = IsRewardableExist();
        claimButton.Active = isWaiting;
        okButton.Active = !isWaiting;
        var withoutGift = IsAllRewarded() ? Language.Id.DailyGiftsDone : Language.Id.IfDailyRewardNoUpdate;
        hint.Text = (isWaiting ? Language.Id.DailyGiftWaits : withoutGift).Text();
    }

    /// <summary>The last day spans two rows and some columns.</summary>
    private sealed record Shape(int Columns, int LastDayColumns, float Size);
}
