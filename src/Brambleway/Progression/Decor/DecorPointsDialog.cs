using Art;
using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>The ladder of rewards for decor points. It opens at the rung that matters.</summary>
public sealed class DecorPointsDialog : Dialog
{
    /// <summary>So many rungs are in view without scrolling.</summary>
    private const int RungsAtTop = 3;

    [Inject] private readonly DecorLadder ladder = null!;
    [Inject] private readonly DecorPoints.Persistence points = null!;
    [Inject] private readonly DecorPoints.TopRecordPersistence topRecord = null!;
    [Inject] private readonly GiftGiver giftGiver = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly DecorPointsDialogButton button = null!;

    private readonly Price pointsText = new(Medals.Gold, "", FontSize.Heading) { Name = "PennyDecorPointsView" };
    private readonly ScrollList list = new("Content") { Height = 944, Gap = 0, Pad = new(0, Gaps.S) };
    private DecorPointsDialogElement[] elements = [];

    public override void Show()
    {
        // Built on the first opening: most sessions never look at the 52 rungs.
        if (elements.Length == 0)
            elements = [.. ladder.Rungs.Select(AddRung)];
        foreach (var element in elements)
            UpdateView(element);
        pointsText.Amount = $"{points.Value:N0} {Language.Id.Points.Text()}";
        base.Show();
        list.Get<Scroller>().GoTo(0, atOnce: true);
        Own(Observable.NextFrame().Subscribe(_ => ScrollSnapTo()));
    }

    protected override DialogBody Build() => Windows.Dialog(
        "Container",
        Language.Id.DecorPointsReward.Text(),
        Theme.Normal,
        Hide,
        Helpers.Penny,
        new Label("Description", Language.Id.DecorPointsSystemDescription.Text(), FontSize.Body),
        new Row("Points") { Children = [pointsText] },
        list);

    private DecorPointsDialogElement AddRung(DecorLadder.Rung rung, int index)
    {
        var element = new DecorPointsDialogElement(rung, giftGiver, () => OnClaimClick(elements[index]));
        list.Add(element);
        return element;
    }

    private void UpdateView(DecorPointsDialogElement element) =>
        element.UpdateView(topRecord.Value, ladder.IsRewarded(element.Rung));

    /// <summary>To the first rung that can be claimed, or else to the one after the last that was.</summary>
    private void ScrollSnapTo()
    {
        var claimable = Array.FindIndex(elements, element => ladder.IsRewardable(element.Rung));
        var claimed = Array.FindLastIndex(elements, element => ladder.IsRewarded(element.Rung));
        if ((claimable >= 0 ? claimable : claimed) >= RungsAtTop)
            list.Get<Scroller>().Centre(elements[claimable >= 0 ? claimable : Math.Min(claimed + 1, elements.Length - 1)], atOnce: true);
    }

    private void OnClaimClick(DecorPointsDialogElement element)
    {
        var rung = element.Rung;
        if (!ladder.IsRewardable(rung))
            return;
        ladder.SetRewarded(rung);
        giftGiver.Give(rung.Reward, element.WorldPosition);
        stores.Save();
        if (rung.DecorPoints % 1000 == 0)
            analytics.LogEvent($"decor_points_{rung.DecorPoints}");
        UpdateView(element);
        button.UpdateView();
    }
}
