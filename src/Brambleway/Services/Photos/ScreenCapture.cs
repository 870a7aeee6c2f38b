/*
 * Runs photo mode from opening to the saved picture. Show picks the first mode, signs the
 * watermark and slides the panels in while the HUD fades; Hide reverses this. Each change of Mode,
 * and each resize while showing, goes through LayOut, which fits the frame first and passes its
 * Crop and Border on to the camera, print, watermark and buttons. CaptureAndShare takes the pixels
 * within Crop and gives them to Export, which shows a print or a failure toast. Created must have
 * run before Show or Hide, as it builds the container.
 */
using Art;
using Brambleway;
using Engine;
using SkiaSharp;
using Vesk.Android;
using Vesk.Event;
using Vesk.Localize;
using Vesk.UI;

namespace Vesk.Engage;

/// <summary>Photo mode: a <see cref="PhotoFrame"/> around the park, and a button that saves what is in it.</summary>
public sealed class ScreenCapture(Watermark watermark) : Component, IShowable
{
    private const float ShowDuration = .25f;
    private const float HideDuration = .15f;
    private const float HidePos = 60;

    /// <summary>
    /// Indexed by ModeType, so both must keep the same order and length. The last two leave Ratio
    /// at 0 and take the whole window.
    /// </summary>
    private static readonly ModeSpec[] ModeSpecs =
    [
        new(PhotoArt.SquareLogo, VerticalFocus: .6f, Ratio: 1),
        new(PhotoArt.Square, VerticalFocus: .6f, Ratio: 1),
        new(PhotoArt.FullLogo) { SpriteInLandscape = PhotoArt.WideLogo },
        new(PhotoArt.Full) { SpriteInLandscape = PhotoArt.Wide },
    ];

    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly AndroidUIStacker stacker = null!;
    [Inject] private readonly Screenshots screenshots = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly AchievementReporter achievementReporter = null!;
    [Inject] private readonly ShowSubject showSubject = null!;
    [Inject] private readonly HideSubject hideSubject = null!;
    [Inject] private readonly CaptureButtonPressSubject captureButtonPressSubject = null!;
    [Inject] private readonly Cafe.NamePersistence cafeName = null!;
    [Inject] private readonly Language language = null!;
    [Inject("Hud")] private readonly SceneObject hud = null!;

    private readonly PhotoFrame frame = new();
    private readonly Fill flash = new("Flash", SKColors.White) { Opacity = 0 };
    private readonly PhotoPrint print = new();
    private readonly PhotoButtons buttons = new(ModeSpecs.Length);
    private Element container = null!;

    public enum ModeType { SquareLogo, Square, FullLogo, Full }

    public bool IsShowing { get; private set; }

    public ModeType Mode
    {
        get;
        // Lays out even if the value is the same. Show relies on this, because resizes are ignored
        // while photo mode is closed.
        set
        {
            field = value;
            LayOut();
        }
    }

    /// <summary>The framed part of the window, in pixels.</summary>
    public SKRectI Crop => frame.Crop;

    public void Show()
    {
        if (IsShowing)
            return;
        Mode = ModeType.SquareLogo;
        watermark.Sign(
            cafeName.Value == cafeName.GetDefault() ? "" : cafeName.Value,
            language.GetTranslatedDate(DateOnly.FromDateTime(Stage.Clocks.Now)));
        // IsShowing has to change before Slide, which reads it to choose whether the HUD fades out
        // or in.
        IsShowing = container.Active = container.IsTouchable = true;
        stacker.Push(this);
        frame.ShowTitle(true);
        // Puts the panels 60 outwards at once, so that the Slide to 0 below has a way to go.
        frame.PlaceOutside(HidePos);
        // If Hide is still fading, its end would deactivate the container that has just been
        // opened again.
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
        mainCamera.Camera.Enlargement = 1;
        stacker.Remove(this);
        Slide(HidePos, HideDuration);
        // The container stays active until it has faded. The print goes with it, so that the next
        // Show doesn't begin with an old one.
        container.FadeTo(0, HideDuration).InRealTime().OnEnd(() => container.Active = print.Active = false);
        hideSubject.Publish(new());
    }

    /// <summary>
    /// Wraps around: after Full, (3 + 1) % 4 is 0, which is SquareLogo.
    /// </summary>
    public void SwitchMode() => Mode = (ModeType)(((int)Mode + 1) % ModeSpecs.Length);

    public void CaptureAndShare()
    {
        captureButtonPressSubject.Publish(new(this));
        soundPlayer.PlayOneShotEffect(SoundId.Camera);
        // Put back as it was rather than to 1, since the tray may be see-through over a landscape
        // photo and its Transparency acts only when the hover state changes.
        var opacity = buttons.Opacity;
        buttons.Opacity = 0;
        var picture = screenshots.Take(Crop);
        buttons.Opacity = opacity;
        // Only after the picture is taken, or the white would be in it.
        Flash();
        Export(picture);
    }

    protected override void Created()
    {
        buttons.Leave.Clicked = Hide;
        buttons.Shutter.Clicked = CaptureAndShare;
        buttons.Switch.Clicked = SwitchMode;
        container = new Layers("Container")
        {
            Active = false,
            Children = [flash, frame.Viewfinder, print, .. frame.Panels, buttons],
        };
        Object.Add(container);
        Own(print);
        // A hidden photo mode must not lay itself out, as that would enlarge the camera and could
        // turn on the watermark during play.
        Own(Stage.View.Resized.Where(_ => IsShowing).Subscribe(_ => LayOut()));
    }

    private void LayOut()
    {
        var mode = ModeSpecs[(int)Mode];
        // Must come first: Crop and Border, which the lines below read, are set by Fit.
        frame.Fit(mode, Stage.View);
        mainCamera.Camera.Enlargement = Screenshots.ScaleOf(Crop);
        print.Panels = frame.Border;
        watermark.Frame(frame.Border);
        // The two logo modes show the watermark, the other two the viewfinder, never both.
        watermark.Active = Mode is ModeType.SquareLogo or ModeType.FullLogo;
        frame.Viewfinder.Active = !watermark.Active;
        buttons.LayOut(frame.Border, Stage.View.IsLandscape);
        buttons.ShowFrame((int)Mode, Stage.View.IsLandscape ? mode.SpriteInLandscape : mode.IconSprite);
    }

    /// <summary>The HUD fades as a whole, which also covers its parts that don't slide away.</summary>
    private void Slide(float offset, float seconds)
    {
        frame.Slide(offset, seconds);
        var layer = (Element)hud;
        layer.IsTouchable = !IsShowing;
        layer.FadeTo(IsShowing ? 0 : 1, seconds).InRealTime();
    }

    private void Flash()
    {
        flash.Opacity = 1;
        flash.FadeTo(0, .35f).InRealTime();
    }

    /// <summary>
    /// Owns the picture until one of two ends: a successful export hands it to the print, which
    /// disposes of it later, and a failed one, signalled by null, disposes of it here.
    /// </summary>
    private void Export(SKImage picture)
    {
        if (screenshots.Export(picture) != null)
        {
            frame.ShowTitle(false);
            print.Show(picture, hasBorder: watermark.Active, screenshots.Folder);
            achievementReporter.Report(Achievement.Id.Photo);
            return;
        }

        picture.Dispose();
        toaster.ToastNegative(Language.Id.PhotoSaveFail.Text());
    }

    /// <summary>
    /// The focus is the bottom panel's share of the free height in an upright window, and the ratio the photo's height over its width.
    /// A ratio of 0 is a photo of the whole window.
    /// </summary>
    public readonly record struct ModeSpec(Action<Pen> IconSprite, float VerticalFocus = 0, float Ratio = 0)
    {
        /// <summary>
        /// Falls back to IconSprite, so the square modes use one icon in both orientations and only
        /// the full ones name a wide one.
        /// </summary>
        public Action<Pen> SpriteInLandscape { get; init; } = IconSprite;
    }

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

    /// <summary>The shutter was pressed.</summary>
    public sealed class CaptureButtonPressSubject : Subject<CaptureButtonPressSubject.Event>
    {
        /// <summary>
        /// Published before the picture is taken, so subscribers can read the Mode and Crop it will
        /// have.
        /// </summary>
        public readonly record struct Event(ScreenCapture Obj);
    }
}
