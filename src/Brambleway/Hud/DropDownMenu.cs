using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Android;
using Vesk.Event;
using Vesk.Localize;
using Vesk.UI;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>
/// The dock's first button, which unfolds more buttons above the dock. It shows a notification dot when one of them does. Those
/// that a tutorial doesn't let the player use are pale.
/// </summary>
public sealed class DropDownMenu(IconButton button, Element highlight, Element sheet, RoundButton[] items) : DockPiece(slot: -2), IShowable
{
    private const float FadeSeconds = .1f;
    private const int Columns = 4;
    private const float CellWidth = 244;
    private const float CellHeight = 212;
    private const float SheetY = 268;

    /// <summary>The delay between the items' animations.</summary>
    private const float ItemDelay = .03f;

    /// <summary>Of the icon: it turns back by half a turn to unfold the menu, and on to here to fold it.</summary>
    private const float FullTurn = 360;

    private static readonly Vector2 Folded = new(-2 * Dock.SlotWidth, Dock.Height / 2);

    [Inject] private readonly OpenSubject openSubject = null!;
    [Inject] private readonly CloseSubject closeSubject = null!;
    [Inject] private readonly AndroidUIStacker androidUIStacker = null!;
    [Inject] private readonly TapSubject tapSubject = null!;
    [Inject] private readonly Fingers fingers = null!;
    [Inject] private readonly SettingsDialog settingsDialog = null!;

    public bool IsClose { get; private set; } = true;

    protected override Element Seated => button;

    protected override Step FirstStep => Step.DoneWelcome;

    public static Element Build(IEnumerable<RoundButton> buttons)
    {
        var items = buttons.ToArray();
        var button = IconButton.Large("Button", Icons.More, Language.Id.Menu.Text(), new BramblewayNotificationDot());
        var highlight = new Drawing("Highlight", static (pen, box) => pen.Hollow(box, 40, Theme.Sunny)) { Inset = new(4, 14, 4, 6), Active = false };
        button.Add(highlight);
        highlight.SiblingIndex = 0;
        var rows = (items.Length + Columns - 1) / Columns;
        var sheet = new Drawing("MenuSheet", 5 * Dock.SlotWidth + Gaps.L, rows * CellHeight + 68, PaintSheet)
        {
            Pin = new(.5f, 0, 0, SheetY),
            Components = [new HitArea()],
        };
        foreach (var item in items)
        {
            item.Pin = Pin.Bottom;
            item.IsOnPaper = true;
        }
        return new Layers("DropDownMenu") { Components = [new DropDownMenu(button, highlight, sheet, items)], Children = [sheet, .. items, button] };
    }

    public void Toggle()
    {
        if (IsLock)
            return;
        if (IsClose)
            Open();
        else
            Close();
    }

    public void Open()
    {
        IsClose = false;
        androidUIStacker.Push(this);
        highlight.Active = true;
        button.Icon.RotateTo(-180, MoveSeconds).InRealTime();
        sheet.Active = true;
        sheet.FadeTo(1, FadeSeconds).InRealTime();

        // A tutorial may go on with this and ask for one of the buttons below.
        openSubject.Publish(new());
        for (var i = 0; i < items.Length; i++)
        {
            var item = items[i];
            item.Active = item.IsTouchable = true;
            item.FadeTo(item.MayClick?.Invoke() == false ? .5f : 1, FadeSeconds).InRealTime();
            item.AnchoredTo(CellOf(i), MoveSeconds + i * ItemDelay).InRealTime();
        }
    }

    public void Close()
    {
        IsClose = true;
        androidUIStacker.Remove(this);
        highlight.Active = false;
        button.Icon.RotateTo(FullTurn, MoveSeconds).InRealTime();
        sheet.FadeTo(0, FadeSeconds).InRealTime().OnEnd(() => sheet.Active = false);
        foreach (var item in items)
        {
            item.IsTouchable = false;
            item.FadeTo(0, FadeSeconds).InRealTime().OnEnd(() => item.Active = false);
            item.AnchoredTo(Folded, MoveSeconds).InRealTime();
        }
        closeSubject.Publish(new());
    }

    public override void Hide()
    {
        base.Hide();
        Close();
    }

    public void CloseImmediately()
    {
        IsClose = true;
        androidUIStacker.Remove(this);
        highlight.Active = false;
        button.Icon.StopTweens();
        button.Icon.Rotation = FullTurn;
        sheet.StopTweens();
        sheet.Opacity = 0;
        sheet.Active = false;
        foreach (var item in items)
        {
            item.StopTweens();
            item.AnchoredPosition = Folded;
            item.Opacity = 0;
            item.Active = false;
        }
    }

    protected override void Created()
    {
        base.Created();
        button.Clicked = Toggle;
        settingsDialog.OnShow += Close;
        Own(tapSubject.Stream.Subscribe(_ => CloseIfOpen()));
        Own(fingers.Released.Where(IsOverOthers).Subscribe(_ => CloseIfOpen()));
        foreach (var dot in items.SelectMany(static item => item.GetBelow<BramblewayNotificationDot>()))
            dot.Parent = button.Get<BramblewayNotificationDot>();
    }

    protected override void FirstFrame()
    {
        CloseImmediately();
        base.FirstFrame();
    }

    /// <summary>A dialog's panel with a pointer to the button.</summary>
    private static void PaintSheet(Pen pen, SKRect box)
    {
        var x = box.MidX + Folded.X;
        var top = box.Bottom - 22;
        using var pointer = Paths.Poly(8, x - 54, top, x + 54, top, x, box.Bottom + 52);
        pen.Line(pointer, Theme.Paper.Line(), 10);
        Panel.Paint(pen, box, Theme.Page);
        pen.Fill(pointer, Theme.Paper);
    }

    /// <summary>A last row that is not full is centred.</summary>
    private Vector2 CellOf(int index)
    {
        var (row, column) = Math.DivRem(index, Columns);
        var inRow = Math.Min(Columns, items.Length - row * Columns);
        return new((column - (inRow - 1) / 2f) * CellWidth, SheetY + sheet.Height - Gaps.XL - items[index].Height - row * CellHeight);
    }

    /// <summary>Whether a finger is on a part of the interface that is not the menu's own button.</summary>
    private bool IsOverOthers(Finger finger) =>
        finger.IsOverInterface && fingers.AreaAt(finger.Position)?.Object != button;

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

    /// <summary>Published on every request to fold the menu, even if it is already folded.</summary>
    public sealed class CloseSubject : Subject<CloseSubject.Event>
    {
        public readonly record struct Event;
    }
}
