/*
 * Holds the three buttons of photo mode and the row of dots that tells which frame is chosen.
 * ScreenCapture wires the clicks, then calls LayOut and ShowFrame whenever the mode changes or the
 * window is resized. LayOut places the tray and notes in isOnWidePicture whether it covers a
 * landscape photo; the nested Transparency component reads that flag on every update to decide
 * whether the tray fades.
 */
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The buttons of photo mode, on a tray of paper.</summary>
public sealed class PhotoButtons : Drawing
{
    private const float ShortSide = 272;
    private const float LongSide = 660;
    private const float LongSideInLandscape = 760;

    /// <summary>Without the panels the buttons lie on the picture, so they are smaller.</summary>
    private const float ScaleOnPicture = .92f;

    private readonly Drawing[] frameDots;
    private bool isOnWidePicture;

    public PhotoButtons(int frames)
        : base("Buttons", PhotoArt.Tray)
    {
        frameDots = [.. Enumerable.Range(0, frames).Select(PhotoArt.Dot)];
        Leave.Caption = Language.Id.PhotoDone.Text();
        Switch.Caption = Language.Id.PhotoFrame.Text();
        Leave.IsOnPaper = Switch.IsOnPaper = true;
        foreach (var dot in frameDots)
            Switch.Add(dot);
        Add(Leave);
        Add(Shutter);
        Add(Switch);
        Components = [new HitArea(), new Transparency(this)];
    }

    public RoundButton Leave { get; } = new("HideButton", Icons.Cross, Theme.Close, 140) { Components = [new LeadsBack()] };

    public RoundButton Shutter { get; } = new("ShutterButton", Icons.Camera, Theme.Free, 220);

    public RoundButton Switch { get; } = new("SwitchModeButton", PhotoArt.SquareLogo, Theme.Go, 140);

    public void ShowFrame(int index, Action<Pen> sign)
    {
        Switch.Sign = sign;
        // With four dots and index 1, the second is opaque and the others stay at .25.
        for (var i = 0; i < frameDots.Length; i++)
            frameDots[i].Opacity = i == index ? 1 : .25f;
    }

    /// <summary>In the middle of the right or the bottom panel, or on the picture.</summary>
    public void LayOut(Insets panels, bool isLandscape)
    {
        // Insets of zero mean a photo of the whole window, with no panel to lie on.
        var isOnPicture = panels == default;
        isOnWidePicture = isOnPicture && isLandscape;
        Scale = new(isOnPicture ? ScaleOnPicture : 1);
        if (isLandscape)
        {
            Width = ShortSide;
            Height = LongSideInLandscape;
            // Centres the tray between the window's edge and the inner frame. The strip is
            // panels.Right less FrameWidth, and half of what ShortSide leaves of it is the margin,
            // negated because offsets from the right edge go inwards.
            Pin = new(1, .5f, isOnPicture ? -Gaps.M : (ShortSide + PhotoArt.FrameWidth - panels.Right) / 2);
            Leave.AnchoredPosition = new(0, 265);
            Shutter.AnchoredPosition = new(0, 20);
            Switch.AnchoredPosition = new(0, -230);
            return;
        }
        Width = LongSide;
        Height = ShortSide;
        // A bottom panel of 472 leaves (472 - 272) / 2 = 100 below the tray and as much above. On
        // the picture, the tray stays above the foot of the watermark instead.
        Pin = new(.5f, 0, 0, isOnPicture ? Watermark.FootHeight + Gaps.M : (panels.Bottom - ShortSide) / 2);
        Leave.AnchoredPosition = new(-216, 12);
        Shutter.AnchoredPosition = new(0, 12);
        Switch.AnchoredPosition = new(216, 12);
    }

    /// <summary>Lets the picture below the buttons shine through while the mouse is elsewhere: it is taken, too.</summary>
    private sealed class Transparency(PhotoButtons buttons) : Component
    {
        private const float Opacity = .4f;
        private const float Seconds = .2f;

        private bool isTransparent;

        protected override void Updated(float seconds)
        {
            // True as well when nothing is hovered, since the null then passes through the whole
            // chain.
            var next = buttons.isOnWidePicture && Stage.Input.Hovered?.Object.GetAbove<Transparency>() == null;
            // Fades only when the state changes; otherwise each update would start the fade anew.
            if (next == isTransparent)
                return;
            isTransparent = next;
            buttons.FadeTo(isTransparent ? Opacity : 1, Seconds).InRealTime();
        }
    }
}
