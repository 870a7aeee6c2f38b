/*
 * Runs a menu button whose items unfold above it and fold back behind it. Build creates the button
 * and hangs this component on their common element; Created then connects the click, the settings
 * dialog, taps and finger releases. Toggle, Hide and those events lead to Open or Close, which
 * animate the items in real time and publish an event. IsClose changes as a movement begins, not
 * when it ends, so a click during the movement already reverses it.
 */
using Art;
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>A button on the lower left; the buttons behind it unfold above. It is lit when one of them is.</summary>
public sealed class DropDownMenu(RoundButton button, RoundButton[] items) : HudPiece(shownX: -441.4f, hiddenX: -650)
{
    private const float MoveSeconds = .2f;
    private const float FadeSeconds = .1f;

    /// <summary>Each item arrives so much later than the one below it.</summary>
    private const float Lag = .03f;

    /// <summary>As high as the map on the other side.</summary>
    private const float FirstItem = 190;
    private const float NextItem = 176;

    [Inject] private readonly OpenSubject openSubject = null!;
    [Inject] private readonly CloseSubject closeSubject = null!;
    [Inject] private readonly TapSubject tapSubject = null!;
    [Inject] private readonly Fingers fingers = null!;
    [Inject] private readonly SettingsDialog settingsDialog = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    /// <summary>While set, the button neither unfolds nor folds it.</summary>
    public bool IsLock { get; set; }

    public bool IsClose { get; private set; } = true;

    private SceneObject Icon => button.Find("Icon");

    /// <summary>Takes the buttons from below to above.</summary>
    public static Element Build(IEnumerable<RoundButton> buttons)
    {
        // The component and the child list must hold the same buttons. A lazy sequence that was
        // enumerated twice could create them twice.
        var items = buttons.ToArray();
        var button = new RoundButton("Button", Icons.Menu, Theme.Go, 156)
        {
            Caption = Language.Id.Menu.Text(),
            Components = [new BramblewayNotificationDot()],
        };
        return new Element("DropDownMenu")
        {
            Pin = new(.5f, 0, 0, Gaps.XL),
            Width = 156,
            Height = 156,
            Components = [new DropDownMenu(button, items)],
            Children = [.. items, button],
        };
    }

    /// <summary>
    /// The lock is checked here only, so Hide, a tap elsewhere or the settings dialog can still
    /// fold a locked menu.
    /// </summary>
    public void Toggle()
    {
        if (IsLock)
            return;
        if (IsClose)
            Open();
        else
            Close();
    }

    public override void Hide()
    {
        base.Hide();
        Close();
    }

    /// <summary>
    /// Sets the folded state without movement and without publishing an event. Running tweens are
    /// stopped first, or they would carry the items on from the position set here.
    /// </summary>
    public void CloseImmediately()
    {
        IsClose = true;
        Icon.StopTweens();
        Icon.Rotation = 0;
        foreach (var item in items)
        {
            item.StopTweens();
            (item.AnchoredPosition, item.Opacity, item.Active) = (default, 0, false);
        }
    }

    /// <summary>
    /// During the Welcome sequence the answer to these two events is null instead of the base rule;
    /// other events, and these at other times, follow the base.
    /// </summary>
    protected override bool? IsShownAfter(object happened) => happened switch
    {
        World.TransitSubject.Event or Overlay.HideSubject.Event when tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome) => null,
        _ => base.IsShownAfter(happened),
    };

    protected override void Created()
    {
        base.Created();
        button.Clicked = Toggle;
        settingsDialog.OnShow += Close;
        Own(tapSubject.Stream.Subscribe(_ => CloseIfOpen()));
        // The menu's own button is left out because its click already toggles; folding on the
        // release as well would work against that. A release on an item does fold the menu.
        Own(fingers.Released.Where(IsOverOthers).Subscribe(_ => CloseIfOpen()));
        // Links the dot of each item to the button's dot, through which a folded menu can show
        // that an item is lit.
        foreach (var dot in items.SelectMany(static item => item.GetBelow<BramblewayNotificationDot>()))
            dot.Parent = button.Get<BramblewayNotificationDot>();
    }

    protected override void FirstFrame()
    {
        CloseImmediately();
        base.FirstFrame();
    }

    private void Open()
    {
        // Unfolding is the action that this tutorial step waits for.
        if (tutorialManager.CurrentTutorial == TutorialManager.Tutorial.ClickDropDownButton)
            tutorialManager.StepNext();
        IsClose = false;
        Icon.RotateTo(-180, MoveSeconds).InRealTime();
        for (var i = 0; i < items.Length; i++)
        {
            var item = items[i];
            item.Active = item.IsTouchable = true;
            item.FadeTo(1, FadeSeconds).InRealTime();
            // The items end 176 apart and the higher ones take longer: the first goes to 190 in .2
            // s, the second to 366 in .23 s, the third to 542 in .26 s.
            item.AnchoredYTo(FirstItem + i * NextItem, MoveSeconds + i * Lag).InRealTime();
        }
        openSubject.subject.OnNext(default);
    }

    private void Close()
    {
        IsClose = true;
        Icon.RotateTo(360, MoveSeconds).InRealTime();
        foreach (var item in items)
        {
            // Touch ends at once, while the item is still visible, so that a fading button cannot
            // be pressed. The fade takes half as long as the way down, so the item is gone before
            // it reaches the button.
            item.IsTouchable = false;
            item.FadeTo(0, FadeSeconds).InRealTime().OnEnd(() => item.Active = false);
            item.AnchoredYTo(0, MoveSeconds).InRealTime();
        }
        closeSubject.subject.OnNext(default);
    }

    /// <summary>Whether a finger is on a part of the interface that is not the menu's own button.</summary>
    private bool IsOverOthers(Finger finger) =>
        finger.IsOverInterface && fingers.AreaAt(finger.Position)?.Object != button;

    /// <summary>
    /// Taps and releases also come while the menu is folded; without this check each would restart
    /// the tweens and publish another close event.
    /// </summary>
    private void CloseIfOpen()
    {
        if (!IsClose)
            Close();
    }

    /// <summary>The menu unfolds.</summary>
    public sealed class OpenSubject : Subject<OpenSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>The menu folds, or is told to while it is folded.</summary>
    public sealed class CloseSubject : Subject<CloseSubject.Event>
    {
        public readonly record struct Event;
    }
}
