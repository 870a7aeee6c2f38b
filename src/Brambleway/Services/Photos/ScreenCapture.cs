using Art;
using Brambleway;
using Engine;
using SkiaSharp;
using Vesk.Android;
using Vesk.Event;
using Vesk.Localize;
using Vesk.UI;

namespace Vesk.Engage;

/// <summary>Photo mode: two panels frame the park, and a button saves what lies between them.</summary>
public sealed class ScreenCapture(Watermark watermark) : Component, IShowable
{
    private const float ShowDuration = .25f;
    private const float HideDuration = .15f;
    private const float HidePos = 60;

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

    private readonly Element topPanel = PhotoFrames.Panel("TopPanel", isTop: true);
    private readonly Element bottomPanel = PhotoFrames.Panel("BottomPanel", isTop: false);
    private readonly Fill flash = new("Flash", SKColors.White) { Opacity = 0 };
    private readonly Layers viewfinder = PhotoFrames.Viewfinder();
    private readonly PhotoPrint print = new();
    private readonly RoundButton switchButton = new("SwitchModeButton", PhotoFrames.SquareLogo, Theme.Go, 140);
    private readonly Element[] frameDots = [.. ModeSpecs.Select((_, i) => PhotoFrames.Dot(i))];
    private Element container = null!;
    private Element buttons = null!;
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
        container.StopTweens();
        container.Opacity = 1;
        Slide(0, ShowDuration);
        buttons.PopUp();
        showSubject.subject.OnNext(default);
    }

    public void Hide()
    {
        if (!IsShowing)
            return;
        IsShowing = container.IsTouchable = watermark.Active = false;
        stacker.Remove(this);
        Slide(HidePos, HideDuration);
        container.FadeTo(0, HideDuration).InRealTime().OnEnd(() => container.Active = print.Active = false);
        hideSubject.subject.OnNext(default);
    }

    public void SwitchMode() => Mode = (ModeType)(((int)Mode + 1) % ModeSpecs.Length);

    public void CaptureAndShare()
    {
        captureButtonPressSubject.subject.OnNext(new(this));
        if (permission.IsGranted)
            Capture();
        else if (permissionRoutine is not { IsRunning: true })
            StartRoutine(ref permissionRoutine, permission.Ask(whenGranted: Capture));
    }

    protected override void Created()
    {
        switchButton.Caption = Language.Id.PhotoFrame.Text();
        switchButton.Clicked = SwitchMode;
        switchButton.IsOnPaper = true;
        var row = new Row("Row")
        {
            Pin = new(.5f, .5f, 0, 12),
            Width = 620,
            Height = 220,
            Gap = Gaps.L,
            Align = .5f,
            Children =
            [
                new RoundButton("HideButton", Icons.Cross, Theme.Close, 140)
                {
                    Caption = Language.Id.PhotoDone.Text(),
                    IsOnPaper = true,
                    Clicked = Hide,
                },
                new RoundButton("ShutterButton", Icons.Camera, Theme.Free, 220) { Clicked = CaptureAndShare },
                switchButton,
            ],
        };
        buttons = new Layers("Buttons")
        {
            Pin = Pin.Bottom,
            Width = PhotoFrames.TrayWidth,
            Height = PhotoFrames.TrayHeight,
            Children = [PhotoFrames.Tray(), row, .. frameDots],
        };
        topPanel.Add(PhotoFrames.Bunting());
        topPanel.Add(new Ribbon(Language.Id.CaptureScreen.Text(), Theme.Love) { Pin = new(.5f, 0, 0, 84), MostWidth = 860 });
        bottomPanel.Add(PhotoFrames.Onlooker(BreedScriptableDictionary.Key.Corgi, side: -1));
        bottomPanel.Add(PhotoFrames.Onlooker(BreedScriptableDictionary.Key.Cheese, side: 1));
        var frame = new Layers("Frame")
        {
            Wide = false,
            Width = PlayScene.ScreenWidth,
            Clips = true,
            Children = [flash, viewfinder, print, topPanel, bottomPanel, buttons],
        };
        container = new Layers("Container") { Active = false, Children = [new Backdrop(), frame] };
        Object.Add(container);
        Own(print);
        Own(Stage.View.Resized.Where(_ => IsShowing).Subscribe(_ => LayOut()));
        Own(captureStartSubject.Stream.Subscribe(_ => buttons.Opacity = 0));
        Own(captureEndSubject.Stream.Subscribe(OnCaptureEnd));
    }

    private void LayOut()
    {
        var (frame, view) = (ModeSpecs[(int)Mode], Stage.View);
        var isSquare = Mode is ModeType.SquareLogo or ModeType.Square;
        var free = isSquare ? view.Size.Y - MathF.Round(view.Size.X * frame.Ratio) : 0;
        var bottom = MathF.Round(free * frame.VerticalFocus);
        var top = free - bottom;
        Crop = SKRectI.Create((int)view.Corner.X, (int)(view.Corner.Y + top), (int)view.Size.X, (int)(view.Size.Y - free));

        var unitsPerPixel = PlayScene.ScreenWidth / view.Size.X;
        topPanel.Height = top * unitsPerPixel;
        bottomPanel.Height = bottom * unitsPerPixel;
        topPanel.Active = bottomPanel.Active = isSquare;
        if (isSquare)
            buttons.AnchoredPosition = new(0, (bottom * unitsPerPixel - buttons.Height) / 2);
        buttons.Scale = new(isSquare ? 1 : FullFrameButtons);
        viewfinder.Inset = new(0, bottom * unitsPerPixel, 0, top * unitsPerPixel);
        switchButton.Sign = frame.IconSprite;
        for (var i = 0; i < frameDots.Length; i++)
            frameDots[i].Opacity = i == (int)Mode ? 1 : .25f;
        watermark.Frame(top * unitsPerPixel, bottom * unitsPerPixel);
        watermark.Active = Mode is ModeType.SquareLogo or ModeType.FullLogo;
    }

    /// <summary>The HUD fades as a whole, which also covers its parts that don't slide away.</summary>
    private void Slide(float offset, float seconds)
    {
        topPanel.AnchoredYTo(offset, seconds).InRealTime();
        bottomPanel.AnchoredYTo(-offset, seconds).InRealTime();
        var layer = (Element)hud;
        layer.IsTouchable = !IsShowing;
        layer.FadeTo(IsShowing ? 0 : 1, seconds).InRealTime();
    }

    private void Capture()
    {
        soundPlayer.PlayOneShotEffect(SoundId.Camera);
        captureStartSubject.subject.OnNext(default);
        captureEndSubject.subject.OnNext(screenshots.Take(Crop));
        achievementReporter.ReportTakeAPhoto();
    }

    private void OnCaptureEnd(SKImage picture)
    {
        buttons.Opacity = flash.Opacity = 1;
        flash.FadeTo(0, .35f).InRealTime();
        if (screenshots.Export(picture) != null)
        {
            print.Show(picture, screenshots.Folder, topPanel.Height, bottomPanel.Height);
            return;
        }

        picture.Dispose();
        toaster.ToastNegative(Language.Id.PhotoSaveFail.Text());
    }

    /// <summary>The focus is the bottom panel's share of the free height; the ratio is the frame's height over its width.</summary>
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
