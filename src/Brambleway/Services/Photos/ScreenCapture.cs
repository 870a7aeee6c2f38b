using Art;
using Brambleway;
using Engine;
using SkiaSharp;
using Vesk.Android;
using Vesk.Event;
using Vesk.Localize;
using Vesk.UI;

namespace Vesk.Engage;

/// <summary>
/// Photo mode: two panels frame the park, and a button saves what lies between them. In a landscape window they are at its sides.
/// </summary>
public sealed class ScreenCapture(Watermark watermark) : Component, IShowable
{
    private const float ShowDuration = .25f;
    private const float HideDuration = .15f;
    private const float HidePos = 60;

    /// <summary>The room for the buttons between the photo and the edges of an upright window.</summary>
    private const float LeastFree = 870;

    private const float SideWidth = 330;
    private const float TrayLength = 660;
    private const float UprightTrayLength = 760;
    private const float TrayWidth = 290;

    /// <summary>Without the panels the buttons lie on the picture, so they are smaller.</summary>
    private const float FullFrameButtons = .76f;

    private static readonly ModeSpec[] ModeSpecs =
    [
        new(PhotoFrames.SquareLogo, VerticalFocus: .6f, Ratio: 1),
        new(PhotoFrames.Square, VerticalFocus: .6f, Ratio: 1),
        new(PhotoFrames.FullLogo),
        new(PhotoFrames.Full),
    ];

    [Inject] private readonly AndroidUIStacker stacker = null!;
    [Inject] private readonly Screenshots screenshots = null!;
    [Inject] private readonly StoragePermission permission = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly AchievementReporter achievementReporter = null!;
    [Inject] private readonly ShowSubject showSubject = null!;
    [Inject] private readonly HideSubject hideSubject = null!;
    [Inject] private readonly CaptureStartSubject captureStartSubject = null!;
    [Inject] private readonly CaptureEndSubject captureEndSubject = null!;
    [Inject] private readonly CaptureButtonPressSubject captureButtonPressSubject = null!;
    [Inject("Hud")] private readonly SceneObject hud = null!;

    private readonly Element topPanel = PhotoFrames.Panel(
        "TopPanel",
        Pin.Top,
        angle: 180,
        PhotoFrames.Bunting(),
        new Ribbon(Language.Id.CaptureScreen.Text(), Theme.Love) { Pin = new(.5f, 0, 0, 84), MostWidth = 860 });
    private readonly Element bottomPanel = PhotoFrames.Panel(
        "BottomPanel",
        Pin.Bottom,
        angle: 0,
        PhotoFrames.Onlooker(BreedScriptableDictionary.Key.Corgi, Facing.Right, new(.5f, .5f, -432, -64)),
        PhotoFrames.Onlooker(BreedScriptableDictionary.Key.Cheese, Facing.Left, new(.5f, .5f, 432, -64)));

    private readonly Element leftPanel = PhotoFrames.Panel(
        "LeftPanel",
        Pin.Left,
        angle: -90,
        PhotoFrames.Note(),
        PhotoFrames.Onlooker(BreedScriptableDictionary.Key.Corgi, Facing.Right, new(.5f, 0, -22, 60)));

    private readonly Element rightPanel = PhotoFrames.Panel(
        "RightPanel",
        Pin.Right,
        angle: 90,
        PhotoFrames.Onlooker(BreedScriptableDictionary.Key.Cheese, Facing.Left, new(.5f, 0, 22, 60)));

    private readonly Fill flash = new("Flash", SKColors.White) { Opacity = 0 };
    private readonly Layers viewfinder = PhotoFrames.Viewfinder();
    private readonly PhotoPrint print = new();
    private readonly RoundButton switchButton = new("SwitchModeButton", PhotoFrames.SquareLogo, Theme.Go, 140);
    private readonly Element[] frameDots = [.. ModeSpecs.Select((_, i) => PhotoFrames.Dot(i))];
    private readonly RoundButton hideButton = new("HideButton", Icons.Cross, Theme.Close, 140);
    private readonly RoundButton shutterButton = new("ShutterButton", Icons.Camera, Theme.Free, 220);
    private readonly Drawing buttons = PhotoFrames.Tray();
    private Element container = null!;
    private Routine? permissionRoutine;

    public enum ModeType { SquareLogo, Square, FullLogo, Full }

    public bool IsShowing { get; private set; }

    public ModeType Mode
    {
        get;
        set
        {
            field = value;
            LayOut();
        }
    }

    /// <summary>The framed part of the window, in pixels.</summary>
    public SKRectI Crop { get; private set; }

    public void Show()
    {
        if (IsShowing)
            return;
        Mode = ModeType.SquareLogo;
        IsShowing = container.Active = container.IsTouchable = true;
        stacker.Push(this);
        topPanel.AnchoredPosition = new(0, HidePos);
        bottomPanel.AnchoredPosition = new(0, -HidePos);
        leftPanel.AnchoredPosition = new(-HidePos, 0);
        rightPanel.AnchoredPosition = new(HidePos, 0);
        container.StopTweens();
        container.Opacity = 1;
        Slide(0, ShowDuration);
        buttons.PopUp();
        showSubject.Publish(new());
    }

    public void Hide()
    {
        if (!IsShowing)
            return;
        IsShowing = container.IsTouchable = watermark.Active = false;
        stacker.Remove(this);
        Slide(HidePos, HideDuration);
        container.FadeTo(0, HideDuration).InRealTime().OnEnd(() => container.Active = print.Active = false);
        hideSubject.Publish(new());
    }

    public void SwitchMode() => Mode = (ModeType)(((int)Mode + 1) % ModeSpecs.Length);

    public void CaptureAndShare()
    {
        captureButtonPressSubject.Publish(new(this));
        if (permission.IsGranted)
            Capture();
        else if (permissionRoutine is not { IsRunning: true })
            StartRoutine(ref permissionRoutine, permission.Ask(whenGranted: Capture));
    }

    protected override void Created()
    {
        hideButton.Caption = Language.Id.PhotoDone.Text();
        switchButton.Caption = Language.Id.PhotoFrame.Text();
        hideButton.IsOnPaper = switchButton.IsOnPaper = true;
        hideButton.Clicked = Hide;
        shutterButton.Clicked = CaptureAndShare;
        switchButton.Clicked = SwitchMode;
        foreach (var dot in frameDots)
            switchButton.Add(dot);
        foreach (var button in new[] { hideButton, shutterButton, switchButton })
            buttons.Add(button);
        container = new Layers("Container")
        {
            Active = false,
            Children = [flash, viewfinder, print, topPanel, bottomPanel, leftPanel, rightPanel, buttons],
        };
        Object.Add(container);
        Own(print);
        Own(Stage.View.Resized.Where(_ => IsShowing).Subscribe(_ => LayOut()));
        Own(captureStartSubject.Stream.Subscribe(_ => buttons.Opacity = 0));
        Own(captureEndSubject.Stream.Subscribe(OnCaptureEnd));
    }

    private static void Fit(Element panel, float width, float height)
    {
        panel.Active = width > 0 && height > 0;
        panel.Width = width;
        panel.Height = height;
        PhotoFrames.FitTrim(panel, MathF.Max(width, height));
    }

    private void LayOut()
    {
        var frame = ModeSpecs[(int)Mode];
        var filled = Stage.View.Filled;
        var pixels = Stage.View.Size.X / PlayScene.ScreenWidth;
        var border = BorderOf(frame, filled, pixels);
        Crop = SKRectI.Create(
            (int)(filled.Left + border.Left),
            (int)(filled.Top + border.Top),
            (int)(filled.Width - border.Size.X),
            (int)(filled.Height - border.Size.Y));
        var inset = new Insets(border.Left / pixels, border.Bottom / pixels, border.Right / pixels, border.Top / pixels);
        Fit(topPanel, filled.Width / pixels, inset.Top);
        Fit(bottomPanel, filled.Width / pixels, inset.Bottom);
        Fit(leftPanel, inset.Left, filled.Height / pixels);
        Fit(rightPanel, inset.Right, filled.Height / pixels);
        viewfinder.Inset = inset;
        watermark.Frame(inset);
        watermark.Active = Mode is ModeType.SquareLogo or ModeType.FullLogo;
        PlaceButtons(IsLandscape(filled));
        switchButton.Sign = frame.IconSprite;
        for (var i = 0; i < frameDots.Length; i++)
            frameDots[i].Opacity = i == (int)Mode ? 1 : .25f;
    }

    private static bool IsLandscape(SKRect filled) => filled.Width > filled.Height;

    /// <summary>What the panels cover of the window, in pixels.</summary>
    private static Insets BorderOf(ModeSpec frame, SKRect filled, float pixels)
    {
        if (frame.Ratio == 0)
            return default;
        if (IsLandscape(filled))
            return new(MathF.Round(SideWidth * pixels), 0);
        var free = MathF.Max(filled.Height - MathF.Round(filled.Width * frame.Ratio), MathF.Round(LeastFree * pixels));
        var bottom = MathF.Round(free * frame.VerticalFocus);
        return new(0, bottom, 0, free - bottom);
    }

    /// <summary>In the middle of the right or the bottom panel, or on the picture.</summary>
    private void PlaceButtons(bool isLandscape)
    {
        var isOnPanel = !viewfinder.Inset.Equals(default);
        buttons.Scale = new(isOnPanel ? 1 : FullFrameButtons);
        if (isLandscape)
        {
            buttons.Width = TrayWidth;
            buttons.Height = UprightTrayLength;
            buttons.Pin = new(1, .5f, (TrayWidth - SideWidth) / 2);
            hideButton.AnchoredPosition = new(0, 265);
            shutterButton.AnchoredPosition = new(0, 20);
            switchButton.AnchoredPosition = new(0, -230);
            return;
        }
        buttons.Width = TrayLength;
        buttons.Height = TrayWidth;
        buttons.Pin = new(.5f, 0, 0, isOnPanel ? (viewfinder.Inset.Bottom - TrayWidth) / 2 : Gaps.XL);
        hideButton.AnchoredPosition = new(-216, 12);
        shutterButton.AnchoredPosition = new(0, 12);
        switchButton.AnchoredPosition = new(216, 12);
    }

    /// <summary>The HUD fades as a whole, which also covers its parts that don't slide away.</summary>
    private void Slide(float offset, float seconds)
    {
        topPanel.AnchoredYTo(offset, seconds).InRealTime();
        bottomPanel.AnchoredYTo(-offset, seconds).InRealTime();
        leftPanel.AnchoredXTo(-offset, seconds).InRealTime();
        rightPanel.AnchoredXTo(offset, seconds).InRealTime();
        var layer = (Element)hud;
        layer.IsTouchable = !IsShowing;
        layer.FadeTo(IsShowing ? 0 : 1, seconds).InRealTime();
    }

    private void Capture()
    {
        soundPlayer.PlayOneShotEffect(SoundId.Camera);
        captureStartSubject.Publish(new());
        captureEndSubject.Publish(screenshots.Take(Crop));
        achievementReporter.ReportTakeAPhoto();
    }

    private void OnCaptureEnd(SKImage picture)
    {
        buttons.Opacity = flash.Opacity = 1;
        flash.FadeTo(0, .35f).InRealTime();
        if (screenshots.Export(picture) != null)
        {
            print.Show(picture, screenshots.Folder, viewfinder.Inset);
            return;
        }

        picture.Dispose();
        toaster.ToastNegative(Language.Id.PhotoSaveFail.Text());
    }

    /// <summary>
    /// For upright windows: the focus is the bottom panel's share of the free height; the ratio is the frame's height over its width.
    /// 0 is a frame without panels.
    /// </summary>
    public readonly record struct ModeSpec(Action<Pen> IconSprite, float VerticalFocus = 0, float Ratio = 0);

    /// <summary>Published when photo mode begins; everything that is not part of the park hides.</summary>
    public sealed class ShowSubject : Subject<ShowSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>Photo mode has ended.</summary>
    public sealed class HideSubject : Subject<HideSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>A picture is about to be taken.</summary>
    public sealed class CaptureStartSubject : Subject<CaptureStartSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>A picture has been taken.</summary>
    public sealed class CaptureEndSubject : Subject<SKImage>;

    /// <summary>The shutter was pressed, whether or not a picture follows.</summary>
    public sealed class CaptureButtonPressSubject : Subject<CaptureButtonPressSubject.Event>
    {
        public readonly record struct Event(ScreenCapture Obj);
    }
}
