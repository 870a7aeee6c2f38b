using System.Numerics;
using Art;
using Brambleway;
using Engine;
using Vesk.Android;
using Vesk.Animation;
using Vesk.Localize;

namespace Vesk.UI;

/// <summary>Shows a received item for two seconds, or until the back key is pressed. One that comes meanwhile is shown after it.</summary>
public sealed class GetItemNotifier : Component, IShowable
{
    public const float PictureSize = 420;

    /// <summary>From the lower edge of the picture up to the middle of the stage.</summary>
    private const float StageY = 100;
    private const float PictureY = 300;

    private const float ShownSeconds = 1.8f;

    /// <summary>A wide window has room for more than the width of a phone.</summary>
    private const float WideScale = 1.3f;

    /// <summary>Units of the world.</summary>
    private const float HopHeight = .25f;

    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly AndroidUIStacker stacker = null!;

    private readonly Scenery scenery = new();
    private readonly Layers itemImage = new("ItemImage") { Pin = new(.5f, 0, 0, PictureY), Width = 500, Height = PictureSize };
    private readonly Ribbon nameText = new("", Theme.Love, FontSize.Title) { Pin = new(.5f, 0, 0, 168), MostWidth = 820 };
    private readonly Label useText = new("UseText", size: FontSize.Label) { Wraps = false };
    private readonly Label amountText = new("AmountText", size: FontSize.Title) { Wraps = false, Inset = new(Gaps.M, 6, Gaps.M, 0) };
    private readonly Drawing amountPill =
        new("Amount", 156, 92, static (pen, box) => pen.Slab(box, 46, Theme.Paper, lip: 6, line: 4, shadow: .25f)) { Pin = new(.5f, 0, 248, 436) };

    private readonly Dimmer dimmer = new() { Veil = Theme.Veil.Opacity(.22f), Active = false, IsTouchable = false };
    private readonly Layers stage = new("Stage");
    private readonly Queue<Present> waiting = [];
    private Element container = null!;
    private Present next = new();
    private Action? onComplete;
    private Routine? hiding;

    public Action? OnShow { get; set; }

    public Action? OnHide { get; set; }

    public bool IsShowing { get; private set; }

    /// <summary>Whether snow lies behind the present.</summary>
    public bool IsWinter { set => scenery.IsWinter = value; }

    /// <summary>Puts a piece for the park on the stage.</summary>
    public GetItemNotifier SetItem(IDrawn item) => SetImage(new Exhibit(item.Key, item.Drawing) { Pin = new(.5f, 0, 0, StageY) });

    /// <summary>An icon, a photo, a pile of icons.</summary>
    public GetItemNotifier SetImage(Element picture)
    {
        next = next with { Picture = picture };
        return this;
    }

    public GetItemNotifier SetName(string name)
    {
        next = next with { Name = name };
        return this;
    }

    /// <summary>How many there are, unless it is a single one, and what they are good for.</summary>
    public GetItemNotifier SetDetails(int amount, Language.Id use)
    {
        next = next with { Amount = amount == 1 ? "" : $"x{amount}", Use = use.Text() };
        return this;
    }

    public GetItemNotifier SetSoundId(string? id)
    {
        next = next with { SoundId = id };
        return this;
    }

    /// <summary>The callback is called when this item closes.</summary>
    public void Show(Action whenClosed)
    {
        next = next with { WhenClosed = whenClosed };
        Show();
    }

    public void Show()
    {
        waiting.Enqueue(next);
        next = new();
        if (!IsShowing)
            ShowNext();
    }

    /// <summary>Ends it early.</summary>
    public void Hide()
    {
        hiding?.Stop();
        FoldAway();
    }

    protected override void Created()
    {
        amountPill.Add(amountText);
        container = new Layers("Container")
        {
            Pin = new(.5f, .54f),
            Width = 920,
            Height = 1020,
            Active = false,
            Children =
            [
                new Layers("Glory") { Pin = new(.5f, .5f, 0, 100), Width = 1100, Height = 1100, Children = [new Rays(Theme.Sunny, 1100)] },
                scenery,
                new Panel("Card") { Pin = new(.5f, 0), Width = 920, Height = 230, Children = [new Space(Gaps.M), useText] },
                itemImage,
                amountPill,
                nameText,
                new Ribbon(Language.Id.YouGot.Text(), Theme.Free) { Pin = new(.5f, 1, 0, -20) },
            ],
        };
        stage.Add(container);
        Object.Add(dimmer);
        Object.Add(stage);
        FitToWindow(() => stage.Scale = new(Stage.View.IsLandscape ? WideScale : 1));
    }

    private void ShowNext()
    {
        var present = waiting.Dequeue();
        itemImage.ReplaceChildren(present.Picture == null ? [] : [present.Picture]);
        nameText.Words = present.Name;
        amountText.Text = present.Amount;
        amountPill.Active = present.Amount != "";
        useText.Text = present.Use;
        onComplete = present.WhenClosed;
        IsShowing = container.Active = true;
        stacker.Push(this);
        if (overlays.Showing.Count == 0)
        {
            dimmer.FadeIn();
            overlays.SetDimming(this, true);
        }
        itemImage.AnchoredPosition = new(0, PictureY);

        // Unfolds first: the hop is measured from the height, which is 0 while folded.
        container.Scale = Vector2.One;
        animPreset.Jump(itemImage, HopHeight)
            .After(.5f)
            .InRealTime()
            .OnStart(() => soundPlayer.PlayOneShotEffect(present.SoundId));
        container.Unfold();
        StartRoutine(ref hiding, HideLater());
        OnShow?.Invoke();
    }

    private IEnumerable<Wait> HideLater()
    {
        yield return Wait.RealSeconds(ShownSeconds);
        FoldAway();
    }

    private void FoldAway()
    {
        dimmer.FadeOut();
        overlays.SetDimming(this, false);
        container.Fold(End);
    }

    private void End()
    {
        container.Active = IsShowing = false;
        stacker.Remove(this);

        // One that was closed early has not hopped yet, and its sound would still come.
        itemImage.StopTweens();
        itemImage.DestroyChildren();
        nameText.Words = amountText.Text = useText.Text = "";
        var completed = onComplete;
        onComplete = null;
        OnHide?.Invoke();
        completed?.Invoke();
        if (!IsShowing && waiting.Count > 0)
            ShowNext();
    }

    private sealed class Scenery : Drawing
    {
        public Scenery()
            : base("FlowerArch False", 860, 784, (pen, box) => FlowerArch.Draw(pen, box, isWinter: false)) => Pin = new(.5f, 0, 0, 216);

        public bool IsWinter { set => Change($"FlowerArch {value}", (pen, box) => FlowerArch.Draw(pen, box, value)); }
    }

    private sealed record Present
    {
        public Element? Picture { get; init; }

        public string Name { get; init; } = "";

        public string Amount { get; init; } = "";

        public string Use { get; init; } = "";

        public string? SoundId { get; init; }

        public Action? WhenClosed { get; init; }
    }
}
