using Art;
using Engine;
using SkiaSharp;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>The ladder of decor point rewards, lowest at the top. It opens at the next rung to claim.</summary>
public sealed class DecorPointsDialog : Dialog
{
    /// <summary>The number of rungs visible without scrolling.</summary>
    private const int RungsAtTop = 3;

    /// <summary>How far a click on the arrow scrolls, as a share of what is in sight.</summary>
    private const float PageShare = .8f;

    /// <summary>Leaves room for Penny below the purses.</summary>
    private const float ListHeight = 1000;

    /// <summary>Beside the picture, where Penny is.</summary>
    private const float WideListHeight = 1190;

    [Inject] private readonly DecorLadder ladder = null!;
    [Inject] private readonly DecorPoints.Persistence points = null!;
    [Inject] private readonly DecorPoints.TopRecordPersistence topRecord = null!;
    [Inject] private readonly GiftGiver giftGiver = null!;
    [Inject] private readonly GiftLooks giftLooks = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly DecorPointsDialogButton button = null!;

    private readonly Price pointsText = new(Medals.Gold, "", FontSize.Heading) { Name = "PennyDecorPointsView" };

    private readonly ScrollList list = new("Content")
    {
        Ground = Trellis.Sky,
        Inset = Trellis.FrameWidth - 4,
        Gap = 0,
        Pad = new(0, 0, 0, Gaps.M),
        Children = [new OutdoorDrawing("Pot", Trellis.Pot) { Height = 100 }],
    };

    private DecorPointsDialogElement[] elements = [];

    public override void Show()
    {
        // Built on the first opening: most sessions never look at the 52 rungs.
        if (elements.Length == 0)
            elements = [.. ladder.Rungs.Select(AddRung)];
        foreach (var element in elements)
            UpdateView(element);
        pointsText.Amount = $"{points.Value} {Language.Id.Points.Text()}";
        base.Show();
        StartRoutine(SnapWhenLaidOut());
    }

    protected override DialogBody Build()
    {
        // Only a wide dialog has room for it beside the ladder.
        var picture = new Vignette(ParkIllustrations.Prize) { Active = false };
        var scroller = list.Scroller!;
        var arrow = new Touchable("MoreBelow")
        {
            Width = Gaps.Touch,
            Height = Gaps.Touch,
            Pin = new(.5f, 0, 0, -14),
            Pivot = new(.5f, .5f),
            Clicked = () => scroller.GoTo(scroller.Offset + list.Height * PageShare),
            Components = [new MoreBelow(scroller), new ButtonClickSoundEffector()],
            Children = [new Drawing("Arrow", 68, 68, PaintArrow)],
        };
        var frame = new Drawing("Frame", Trellis.Frame) { IsTouchable = false };
        var trellis = new OutdoorDrawing("Trellis", Trellis.Lattice) { Height = ListHeight, Children = [list, frame, arrow] };
        var body = Windows.Dialog(
            "Container",
            Language.Id.DecorPointsReward.Text(),
            Theme.Normal,
            Hide,
            Helpers.Penny,
            picture,
            pointsText,
            new Label("Description", Language.Id.DecorPointsSystemDescription.Text(), FontSize.Body) { Height = 96 },
            trellis);
        body.LeftPart = 3;
        body.Rearranged = () =>
        {
            picture.Active = body.IsWide;
            body.ShowsGuest = !body.IsWide;
            trellis.Height = body.IsWide ? WideListHeight : ListHeight;
            StartRoutine(SnapWhenLaidOut());
        };
        return body;
    }

    /// <summary>A knob on the frame: over the rungs, it would cover their words.</summary>
    private static void PaintArrow(Pen pen, SKRect box)
    {
        pen.Slab(box, 34, Tone.Wood.Light(.2f), lip: 6);
        pen.At(box.MidX, box.MidY - 3, 0, .5f, () => Icons.Down(pen));
    }

    private DecorPointsDialogElement AddRung(DecorLadder.Rung rung, int index)
    {
        var element = new DecorPointsDialogElement(rung, giftLooks, () => OnClaimClick(elements[index]));
        list.Add(element);
        return element;
    }

    private void UpdateView(DecorPointsDialogElement element) =>
        element.UpdateView(isReached: topRecord.Value >= element.Rung.DecorPoints, ladder.IsRewarded(element.Rung));

    private IEnumerable<Wait> SnapWhenLaidOut()
    {
        yield return Wait.NextFrame;
        ScrollSnapTo(atOnce: true);
    }

    /// <summary>To the first rung that can be claimed, or else to the one after the last that was.</summary>
    private void ScrollSnapTo(bool atOnce)
    {
        var claimable = Array.FindIndex(elements, element => ladder.IsRewardable(element.Rung));
        var claimed = Array.FindLastIndex(elements, element => ladder.IsRewarded(element.Rung));
        for (var i = 0; i < elements.Length; i++)
            elements[i].AnswersEnter = i == claimable;
        if ((claimable >= 0 ? claimable : claimed) < RungsAtTop)
            list.Scroller!.GoTo(0, atOnce);
        else
            list.Scroller!.Centre(elements[claimable >= 0 ? claimable : Math.Min(claimed + 1, elements.Length - 1)], atOnce);
    }

    private void OnClaimClick(DecorPointsDialogElement element)
    {
        var rung = element.Rung;
        if (!ladder.IsRewardable(rung))
            return;
        ladder.SetRewarded(rung);
        giftGiver.Claim(rung.Reward, element.ButtonPosition);
        stores.Save();
        if (rung.DecorPoints % 1000 == 0)
            analytics.LogEvent($"decor_points_{rung.DecorPoints}");
        UpdateView(element);
        button.UpdateView();
        if (Array.Exists(elements, next => ladder.IsRewardable(next.Rung)))
            ScrollSnapTo(atOnce: false);
    }

    /// <summary>Shows its element while there are rungs below those in sight.</summary>
    private sealed class MoreBelow(Scroller scroller) : Component
    {
        protected override void Updated(float seconds)
        {
            var arrow = (Element)Object;
            arrow.IsTouchable = scroller.End - scroller.Offset > Gaps.L;
            arrow.Opacity = arrow.IsTouchable ? 1 : 0;
        }
    }
}
