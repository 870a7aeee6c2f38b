using Art;
using Engine;
using SkiaSharp;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.UI;

namespace Brambleway;

/// <summary>A row of gifts, of which the next can be claimed once on each day of the month. Missed days lose nothing.</summary>
public abstract class RewardCalendar(Language.Id title, SKColor color, string guest, Gift[] gifts) : Dialog
{
    private const int DaysInRow = 5;

    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly GiftGiver giftGiver = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private readonly Label hint = new("Hint", size: FontSize.Body);
    private DailyRewardDialogElement[] elements = [];
    private Button claimButton = null!;
    private Button okButton = null!;

    /// <summary>The day of the month of the last claim.</summary>
    public int LastUpdateDay => preferences.Get(LastUpdateDayKey, -1);

    /// <summary>The gift that comes next; it stays at the last one.</summary>
    public int RewardIndex => Math.Clamp(preferences.Get(RewardIndexKey, 0), 0, gifts.Length - 1);

    public IReadOnlyList<Gift> Gifts => gifts;

    /// <summary>Published after each claim.</summary>
    public abstract Subject<Gift.RewardType> Claims { get; }

    protected abstract string LastUpdateDayKey { get; }

    protected abstract string RewardIndexKey { get; }

    private int Today => Stage.Clocks.Now.Day;

    public bool IsRewardableExist() => Today != LastUpdateDay && !IsRewarded(RewardIndex);

    public bool IsAllRewarded() => RewardIndex == gifts.Length - 1 && IsRewarded(RewardIndex);

    public override void Show()
    {
        for (var i = 0; i < elements.Length; i++)
            elements[i].UpdateView(IsRewarded(i));
        if (IsRewardableExist())
            elements[RewardIndex].Focus();
        ShowButtons();
        base.Show();
    }

    public void OnClaimClick()
    {
        if (!IsRewardableExist())
        {
            toaster.ToastPositive(Language.Id.IfDailyRewardNoUpdate.Text());
            return;
        }

        // Marked first: a gift that saves itself then saves the mark with it.
        var (index, element) = (RewardIndex, elements[RewardIndex]);
        preferences.Set(RewardedKey(index + 1), true);
        preferences.Set(LastUpdateDayKey, Today);
        preferences.Set(RewardIndexKey, Math.Min(index + 1, gifts.Length - 1));
        giftGiver.Give(element.Gift, element.WorldPosition);
        stores.Save();

        element.Close(() => soundPlayer.PlayOneShotEffect(SoundId.SlotReward));
        ShowButtons();
        Claims.subject.OnNext(element.Gift.Type);
    }

    /// <summary>Days count from 1.</summary>
    protected abstract string RewardedKey(int day);

    protected override DialogBody Build()
    {
        elements = [.. gifts.Select((gift, i) => new DailyRewardDialogElement(i + 1, gift, giftGiver.Picture(gift, DailyRewardDialogElement.PictureHeight)))];
        claimButton = Windows.OnlyAnswer("Claim", Language.Id.Claim.Text(), Theme.Pay, OnClaimClick);
        okButton = Windows.OnlyAnswer("Ok", Language.Id.Ok.Text(), Theme.Go, Hide);
        return Windows.Dialog(
            "Container",
            title.Text(),
            color,
            Hide,
            Breeds.Get(guest),
            hint,
            new Table("Days", DaysInRow) { Gap = Gaps.S, Children = elements },
            new Row("Answers") { Children = [claimButton, okButton] });
    }

    private bool IsRewarded(int index) => preferences.Get(RewardedKey(index + 1), false);

    private void ShowButtons()
    {
        var isWaiting = IsRewardableExist();
        (claimButton.Active, okButton.Active) = (isWaiting, !isWaiting);
        hint.Text = (isWaiting ? Language.Id.DailyGiftWaits : IsAllRewarded() ? Language.Id.DailyGiftsDone : Language.Id.IfDailyRewardNoUpdate).Text();
    }
}
