/*
 * Lets the player win the slots of a box one by one. SetReward and SetAdsPlacementName must come
 * before Show, which tries to spin a fresh box at once and otherwise shows the buttons; RequestAds
 * leads to the later spins. TryToSpin draws the target first and only then starts the Spin
 * routine, so the running frame is a show with a known end. Spin goes through Celebrate and Take
 * to ShowButtons, which readies the dialog for the next round. The slot array is the box's own,
 * and the box closes a slot in OnReward.
 */
using Art;
using Engine;
using Vesk.Android;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Scheduler;
using Vesk.Third;
using Vesk.UI;
using Vesk.Util;

namespace Brambleway;

/// <summary>
/// Runs a frame over a box's open slots and stops on one by weight. A fresh box spins once for free; further spins take
/// an advertisement. The slot is drawn and stored when the spin starts, and the box gives its reward at the end, or at the next start.
/// </summary>
public sealed partial class SlotRewardAdsDialog : Dialog
{
    private const string BoostKey = "IsRewardedFirstTimeBoost";
    /// <summary>
    /// Takes the place of a furniture slot's own weight in Draw: one such slot against others of
    /// 40, 30 and 30 has 300 chances in 400.
    /// </summary>
    private const int BoostProb = 300;
    private const int MinSpinNum = 20;
    private const double PrizeSeconds = 1.5;
    private const float WinPower = 1.7f;
    private const float IdleLights = 2;
    private const float SpinLights = 14;

    [Inject] private readonly SlotRewardTable table = null!;
    [Inject] private readonly RewardedVideo rewardedVideo = null!;
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly AndroidUIStacker androidUIStacker = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly Random random = null!;

    private readonly RemoteConfigMemorableTimer cooldown = new("slotRewardDialogButton", TuningKey.BoxAdsTimer) { RestartOnComplete = false };
    private readonly RewardSlot[] slots = [.. Enumerable.Range(0, SlotCount).Select(id => new RewardSlot(id))];
    private readonly RewardSlotFrame frame = new();
    private readonly SlotMarquee marquee = new() { Height = 460, Speed = IdleLights };
    private readonly SlotShowcase showcase = new();
    private readonly Button doneButton = new("Done", Language.Id.OkCheck.Text(), Theme.Pay);
    private readonly Button spinButton = new("Spin", "", Theme.Extra, Icons.Ad);
    private readonly Label remark = new("Remark", size: FontSize.Heading) { Inset = 0, Color = Theme.Love.Line() };

    /// <summary>Explains the chances once a prize is won, which they leave out.</summary>
    private readonly FactTag nextSpin = new("NextSpin", new Label("Words", Language.Id.NextSpin.Text(), FontSize.Body) { Wraps = false })
    {
        Height = 54,
        Pin = new(.5f, 0, 0, 7),
    };

    private SpinButton adsButton = null!;
    private Touchable noAdsSuggestion = null!;
    private Reward reward = null!;
    private string adsPlacementName = "";
    private Routine? spin;

    /// <summary>When the last prize was won.</summary>
    private double lastSpin;

    /// <summary>Runs after each spin that took an advertisement. All boxes share it.</summary>
    public MemorableTimer Cooldown => cooldown;

    /// <summary>From the start of a spin until its reward is granted.</summary>
    public bool IsSpinning { get; private set; }

    /// <summary>Until furniture is first won by a spin, furniture slots are far more likely than their labels say.</summary>
    public bool IsRewardedFirstTimeBoost => preferences.Get(BoostKey, false);

    /// <summary>
    /// Worked out from the box's array at each call, so the result shrinks as soon as OnReward
    /// closes a slot.
    /// </summary>
    private int[] OpenSlots => [.. Enumerable.Range(0, SlotCount).Where(id => reward.SlotRewards[id].IsOpen)];

    /// <summary>A prize that does not fit into the player's stock waits until it does.</summary>
    private int[] WinnableSlots => Array.FindAll(OpenSlots, id => table.HasRoomFor(reward.SlotRewards[id]));

    /// <summary>
    /// A box with the wrong number of slots is logged and the former one stays, because board and
    /// box are matched by index.
    /// </summary>
    public SlotRewardAdsDialog SetReward(Reward box)
    {
        if (box.SlotRewards.Length != SlotCount)
        {
            Logger.Error("reward slot number is not matched!", nameof(SlotRewardAdsDialog));
            return this;
        }
        reward = box;
        Container.Title = box.Title.Text();
        showcase.ShowBox(box);
        foreach (var (id, slot) in slots.Index())
            slot.Bind(box.SlotRewards[id], table);
        return this;
    }

    public SlotRewardAdsDialog SetAdsPlacementName(string name)
    {
        adsPlacementName = name;
        return this;
    }

    public override void Show()
    {
        base.Show();
        // Rests on the first slot already won; FindIndex gives -1 for a fresh box, which Max turns
        // into slot 0.
        frame.Move(slots[Math.Max(0, Array.FindIndex(reward.SlotRewards, slot => !slot.IsOpen))], 1);
        if (reward.IsAllSlotOpen())
            TryToSpin(WinnableSlots, delay: .5f);
        else
            ShowButtons();
    }

    /// <summary>
    /// A spin can't be left, since its routine still has to give the prize. After that IsSpinning
    /// is false while the routine waits to show the buttons, so it is stopped here lest it go on in
    /// a closed dialog.
    /// </summary>
    public override void Hide()
    {
        if (IsSpinning)
            return;
        spin?.Stop();
        base.Hide();
    }

    public override void SetHideButtonInteractable(bool interactable) => Container.CloseButton.IsInteractable = interactable;

    public void RequestAds()
    {
        // The pets may lose fur during the video, which then leaves no room for more fur balls.
        var winnable = WinnableSlots;
        if (winnable.Length == 0)
        {
            toaster.ToastNegative(Language.Id.NoRoomForPrize.Text());
            return;
        }
        rewardedVideo.Watch(adsPlacementName, isRewarded =>
        {
            if (isRewarded)
                TryToSpin(winnable, delay: 0);
        });
    }

    /// <summary>An impatient click must not close it before the player has seen the prize.</summary>
    protected override bool ClosesFromBeside => Stage.Clocks.Real.Seconds - lastSpin > PrizeSeconds;

    protected override DialogBody Build()
    {
        foreach (var (id, slot) in slots.Index())
        {
            // Centres the row: the slots are 218 apart, so the four stand at -327, -109, 109 and
            // 327. PlaceCheck reads this position, so it must be set before the checks are added.
            slot.AnchoredPosition = new((id - (SlotCount - 1) / 2f) * (RewardSlot.SlotWidth + 18), 28);
            marquee.Add(slot);
        }
        marquee.Add(marquee.Sign = nextSpin);
        marquee.Add(frame);
        foreach (var slot in slots)
            marquee.Add(slot.PlaceCheck());
        doneButton.Clicked = Hide;
        spinButton.Clicked = RequestAds;
        adsButton = spinButton.Add(new SpinButton(this));
        noAdsSuggestion = NoAdsSuggestion.Build();
        var body = Windows.Dialog(
            "Container", "", Theme.Love, Hide, guest: null,
            showcase,
            marquee,
            new Layers("Buttons") { Height = 128, Children = [Windows.AnswersWithAd(doneButton, spinButton), remark] },
            noAdsSuggestion);
        body.Width = 1040;

        // The first spin is an achievement.
        body.RoomForBanner = 50;
        return body;
    }

    protected override void Created()
    {
        base.Created();
        Object.Add(cooldown);
        Own(cooldown.OnChangeTotalSeconds.Subscribe(ShowCooldown));
        Own(cooldown.OnComplete.Subscribe(_ => RefreshSpinButton()));
    }

    /// <summary>
    /// The whole-number division slows the frame in stages of five steps: .02 s up to step 5, .13 s
    /// from step 6, .24 s from step 11 and .46 s from step 21.
    /// </summary>
    private static float StepSeconds(int step) => MathF.Min(.02f + .11f * (Math.Max(0, step - 1) / 5), 1);

    /// <summary>
    /// The guard also covers a dialog that was closed during the video. Drawing comes before the
    /// routine, so the box has stored the target by the time the frame moves.
    /// </summary>
    private void TryToSpin(int[] winnable, float delay)
    {
        if (IsSpinning || !IsShowing || winnable.Length == 0)
            return;
        var target = Draw(winnable);
        IsSpinning = true;
        androidUIStacker.Hold(this);
        SetHideButtonInteractable(false);
        doneButton.Active = spinButton.Active = noAdsSuggestion.IsTouchable = false;
        nextSpin.Active = false;
        remark.Text = Language.Id.PawsCrossed.Text();
        foreach (var slot in slots)
            slot.Percent = null;
        showcase.ShowBox(reward);
        StartRoutine(ref spin, Spin(target, delay));
    }

    private int Draw(int[] winnable)
    {
        var weights = Array.ConvertAll(winnable, id => IsBoosted(id) ? BoostProb : reward.SlotRewards[id].Prob);
        var target = winnable[random.IndexOfProbabilisticRandom(weights)];
        // A lone furniture slot was no choice, so it doesn't use up the boost.
        if (winnable.Length > 1 && IsBoosted(target))
            preferences.Set(BoostKey, true);
        StartCooldown();
        reward.OnDraw(target);
        return target;
    }

    /// <summary>
    /// The frame runs over all open slots, also those whose prize has no room; the target is one of
    /// them, so the loop ends. It stops at the first pass over the target after step 20: with four
    /// open slots, between steps 21 and 24. A single open slot is taken at step 0, without a run.
    /// </summary>
    private IEnumerable<Wait> Spin(int target, float delay)
    {
        yield return Wait.RealSeconds(delay);
        var open = OpenSlots;
        marquee.Speed = SpinLights;
        for (var step = 0; ; step++)
        {
            var id = open[step % open.Length];
            StepTo(slots[id]);
            if (open.Length == 1)
                break;
            yield return Wait.RealSeconds(StepSeconds(step));
            if (step > MinSpinNum && id == target)
                break;
        }
        Celebrate(target);
        yield return Wait.RealSeconds(RewardSlot.TakeSeconds);
        Take(target);
        lastSpin = Stage.Clocks.Real.Seconds;
        if (OpenSlots.Length > 0)
        {
            yield return Wait.RealSeconds(.8f);
            spinButton.Punch(.34f, .4f).InRealTime();
            soundPlayer.PlayOneShotEffect(SoundId.SlotButtonShow);
        }
        ShowButtons();
    }

    private bool IsBoosted(int id) => !IsRewardedFirstTimeBoost && reward.SlotRewards[id].Id == RewardId.Furniture;

    private void StepTo(RewardSlot slot)
    {
        frame.Move(slot, 1);
        slot.Hop();
        showcase.Rattle();
        soundPlayer.PlayOneShotEffect(SoundId.SlotMove);
    }

    private void Celebrate(int id)
    {
        remark.Text = "";
        frame.Focus(WinPower);
        slots[id].FocusAndClose();
        showcase.ShowPrize(reward.SlotRewards[id], table);
        soundPlayer.PlayOneShotEffect(SoundId.SlotReward);
    }

    /// <summary>
    /// OnReward comes last, because StartCooldown must still see the slot as open: in the free
    /// first spin all four are, and no cooldown starts. The other way round it would count three
    /// and could start one.
    /// </summary>
    private void Take(int id)
    {
        IsSpinning = false;
        androidUIStacker.Release(this);
        marquee.Speed = IdleLights;
        StartCooldown();
        reward.OnReward(id);
    }

    /// <summary>
    /// It counts from the end of a spin, and from its start if the game is closed before. The box saves in its callbacks, so it starts
    /// before them.
    /// </summary>
    private void StartCooldown()
    {
        if (!reward.IsAllSlotOpen() && cooldown.Time > 0 && !ads.IsDailyAdsSkipable())
            cooldown.ResetAndStart();
    }

    private void ShowButtons()
    {
        var winnable = WinnableSlots;
        // Shares are cut to whole numbers: open slots of 40, 30 and 20 that all fit show 44, 33
        // and 22 %. A prize without room shows 0 % and a won one no number; Max keeps the divisor
        // above zero when nothing can be won.
        var total = Math.Max(1, winnable.Sum(id => reward.SlotRewards[id].Prob));
        foreach (var (id, slot) in reward.SlotRewards.Index())
        {
            var weight = winnable.Contains(id) ? slot.Prob : 0;
            slots[id].Percent = slot.IsOpen ? (int)((float)weight / total * 100) : null;
        }
        nextSpin.Active = OpenSlots.Length is > 0 and < SlotCount;
        doneButton.Active = spinButton.Active = OpenSlots.Length > 0;
        remark.Text = spinButton.Active ? "" : Language.Id.AllWon.Text();
        noAdsSuggestion.IsTouchable = true;
        SetHideButtonInteractable(true);
        RefreshSpinButton();
    }

    private void RefreshSpinButton()
    {
        adsButton.IsLock = cooldown.IsRunning();
        spinButton.Sign = cooldown.IsRunning() ? Icons.Clock : Icons.Ad;
        adsButton.UpdateView();
        // Comes last, so that during a cooldown the countdown has the final word on the button; 2
        // minutes and 5 seconds are passed as 125.
        ShowCooldown(cooldown.Minute * 60 + cooldown.Second);
    }

    /// <summary>
    /// Only turns the button off; a tick that comes when the cooldown isn't running changes
    /// nothing, and its end is handled by RefreshSpinButton.
    /// </summary>
    private void ShowCooldown(int seconds)
    {
        if (cooldown.IsRunning())
        {
            spinButton.IsInteractable = false;
            spinButton.Words = Countdown.Format(Math.Max(0, seconds));
        }
    }

    private sealed class SpinButton(SlotRewardAdsDialog dialog) : AdsButton
    {
        /// <summary>
        /// With one slot left there is nothing to chance, hence the other word. Before SetReward
        /// the reward is null, which counts as not one.
        /// </summary>
        protected override string GetAvailableAdsButtonText() =>
            (dialog.reward?.GetOpenSlotNum() == 1 ? Language.Id.Claim : Language.Id.SpinAgain).Text();
    }
}
