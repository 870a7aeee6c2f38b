using Art;
using Engine;
using SkiaSharp;
using Vesk.Sound;

namespace Brambleway;

/// <summary>The panel of a dialog in the middle of the screen; see <see cref="Windows"/>.</summary>
public sealed class DialogBody : Layers
{
    /// <summary>How far the animal leans over the panel: on the ribbon, with its paws clear of the title.</summary>
    private const float RibbonEdge = 44;

    /// <summary>How far the cross sticks out at the corner.</summary>
    private const float CrossOverhang = 20;

    /// <summary>The animal of a dialog that hardly fits into a low window, as a share of its usual size.</summary>
    private const float SmallestAnimal = .45f;

    /// <summary>The same in an upright window, where it may cover a little of the status bar.</summary>
    private const float SmallestUprightAnimal = .7f;

    /// <summary>The width of a dialog with two parts side by side, each as wide as in a phone.</summary>
    private const float TwoParts = 1860;

    private const double MostSecondsHidden = 3;

    private readonly Ribbon ribbon;
    private readonly Panel panel = new() { Gap = Gaps.L };
    private readonly Peek? peek;

    private float narrowWidth;
    private bool isWhole = true;
    private double openedAt;
    private int missingElsewhere;
    private Tween? popUp;

    /// <summary>For the lower half of the ribbon or the animal's paws.</summary>
    private readonly Space headroom = new();

    /// <summary>
    /// On only while the dialog opens: every dialog is active during the scene's first frame, and one that made room for another comes
    /// back without opening.
    /// </summary>
    private readonly EnableFxSoundPlayer sound = new(SoundId.WindowOpen) { On = false };

    internal DialogBody(string name, string title, SKColor color, Action close, Breed? guest, Element[] content)
        : base(name)
    {
        ribbon = new(title, color, FontSize.Title) { Pin = new(.5f, 1, 0, 36), MostWidth = 800 };
        Wide = false;
        Tall = false;
        Width = 1000;
        peek = guest == null ? null : new(guest) { Pin = new(.5f, 1) };
        if (peek != null)
            Add(peek);
        Add(new HitArea());
        Add(sound);
        Add(new Fitting(this));
        Add(panel);
        Add(ribbon);
        Title = title;
        Add(CloseButton = new(close) { Pin = new(1, 1, CrossOverhang, CrossOverhang) });
        panel.Add(headroom);
        foreach (var element in content)
            panel.Add(element);
        LeftPart = content is [Drawing, ..] ? 1 : 0;
        if (peek != null)
            Add(peek.Paws);
    }

    public CloseButton CloseButton { get; }

    public LivePuppet? Guest => peek?.Puppet;

    /// <summary>
    /// So many elements of its content stand on the left of the others in a landscape window with room for it; 0 for none. A picture at
    /// the top does so by itself.
    /// </summary>
    public int LeftPart { get; set; }

    /// <summary>Its width in a landscape window with room for it, for content that can lie side by side there.</summary>
    public float WideWidth { get; set; }

    /// <summary>Whether the window has room for its parts side by side.</summary>
    public bool IsWide { get; private set; }

    /// <summary>How far it hangs below the middle of an upright window, whose banners come from above.</summary>
    public float RoomForBanner { get; set; }

    /// <summary>Called when <see cref="IsWide"/> changes, for content that does not arrange itself.</summary>
    public Action? Rearranged { get; set; }

    public string Title
    {
        get => ribbon.Words;
        set
        {
            ribbon.Words = value;
            ribbon.Active = value != "";
            peek?.Edge = ribbon.Active ? RibbonEdge : 0;
            FitHeadroom();
        }
    }

    /// <summary>False hides the animal that looks over the edge, for a dialog whose picture has animals of its own.</summary>
    public bool ShowsGuest
    {
        get => peek is { Active: true };
        set
        {
            peek?.Active = peek.Paws.Active = value;
            FitHeadroom();
            if (!value)
                AnchoredPosition = default;
        }
    }

    /// <summary>Sets the <see cref="LeftPart"/>.</summary>
    public DialogBody Split(int leftPart)
    {
        LeftPart = leftPart;
        return this;
    }

    /// <summary>What its animal holds.</summary>
    public DialogBody Holding(Action<Pen> sign)
    {
        peek!.Thing = sign;
        return this;
    }

    /// <summary>Pops up, unless it belongs to a pop-up, which is there at once; then the animal rises behind it.</summary>
    public void Open(bool grows = true)
    {
        PlaySound();
        isWhole = false;
        openedAt = Scene!.Stage.Clocks.Real.Seconds;
        Fit();
        if (ShowsGuest)
            peek!.Rise();
        if (grows)
            popUp = this.PopUp(size: Scale.X);
    }

    /// <summary>Does the same as its cross. A dialog that is faded out while something else lies over it stays.</summary>
    public void ClickBeside()
    {
        if (IsTouchable && Opacity == 1)
            CloseButton.ClickFromBeside();
    }

    /// <summary>Opens like a letter.</summary>
    public void Unfold()
    {
        PlaySound();
        FitWidth();
        Folding.Unfold(this);
    }

    /// <summary>It can't be seen or clicked until all of its pictures are painted, so that nobody clicks an answer that isn't there yet.</summary>
    protected override void Draw(Painter painter)
    {
        base.Draw(painter);
        if (isWhole)
            return;
        IsTouchable = false;
        painter.Opacity *= Canvas.Unseen;
        missingElsewhere = painter.Missing;
    }

    protected override void DrawOver(Painter painter)
    {
        base.DrawOver(painter);
        if (isWhole || (painter.Missing > missingElsewhere && Scene!.Stage.Clocks.Real.Seconds - openedAt < MostSecondsHidden))
            return;
        isWhole = IsTouchable = true;
    }

    private void PlaySound()
    {
        sound.On = true;
        sound.On = false;
    }

    private void FitWidth()
    {
        if (!IsWide)
            narrowWidth = Width;
        var wide = WideWidth > 0 || LeftPart == 0 ? WideWidth : TwoParts;
        var hasRoom = wide > 0 && Scene!.Stage.View.IsLandscape && ((Element)Canvas.Over(this)!.Object).Width >= wide + 2 * Gaps.XL;
        Width = hasRoom ? wide : narrowWidth;
        panel.LeftPart = hasRoom ? LeftPart : 0;
        if (hasRoom == IsWide)
            return;
        IsWide = hasRoom;
        Rearranged?.Invoke();
    }

    private void FitHeadroom() => headroom.Height = ribbon.Active || ShowsGuest ? Gaps.L : 0;

    /// <summary>
    /// A tall dialog moves down, as far as there is room, so that its animal stays below the status bar. If that is not enough, the animal
    /// is smaller, and in a low landscape window so is the dialog with its text.
    /// </summary>
    private void Fit()
    {
        FitWidth();
        var window = ((Element)Canvas.Over(this)!.Object).Height;
        var screen = MathF.Min(PhoneHeight.Shortest, window);
        var statusBar = HudLayout.IsSpreadOut(Scene!.Stage.View) ? Gaps.M : Gaps.XL + HudLayout.StatusHeight;
        var belowStatusBar = MathF.Max(0, statusBar - (window - screen) / 2);
        var isLow = screen < PhoneHeight.Shortest;
        var room = screen - (isLow ? 2 * Gaps.M : belowStatusBar + Gaps.L);
        var animal = Math.Clamp((room - Height - RibbonEdge) / Peek.AnimalHeight, isLow ? SmallestAnimal : SmallestUprightAnimal, 1);
        peek?.Share = animal;
        var above = RibbonEdge + (ShowsGuest ? Peek.AnimalHeight * animal : 0);
        var scale = isLow ? MathF.Min(1, room / (Height + above)) : 1;
        var top = 0f;
        if (ReachesPurses(scale))
        {
            top = HudLayout.StatusHeight + Gaps.M + CrossOverhang;
            scale = MathF.Min(scale, (screen - top - Gaps.L) / Height);
        }
        Scale = new(scale);
        if (ShowsGuest)
            top = Math.Max(top, above * scale + belowStatusBar);
        var margin = (screen - Height * scale) / 2;
        var drop = Scene!.Stage.View.IsLandscape ? 0 : RoomForBanner;
        AnchoredPosition = new(0, -Math.Max(drop, Math.Min(top - margin, margin - Gaps.L)));
    }

    /// <summary>Whether it is so wide that its cross must stay below the purses. A phone's window has no room for that.</summary>
    private bool ReachesPurses(float scale) =>
        Scene!.Stage.View.IsWiderThanPhone
        && ((Element)Canvas.Over(this)!.Object).Width < Width * scale + 2 * (CrossOverhang + Gaps.M + HudLayout.PursesWidth);

    private sealed class Fitting(DialogBody body) : Component
    {
        private bool isOutdated;

        protected override void Created() => Own(Stage.View.Resized.Subscribe(_ => Fit()));

        protected override void Enabled()
        {
            if (isOutdated)
                Fit();
        }

        private void Fit()
        {
            isOutdated = !body.IsActive;
            if (isOutdated)
                return;

            // It would end at the size for the former window.
            body.popUp?.Stop();
            body.Fit();
        }
    }
}
