/*
 * Runs one commercial for a fixed number of frames. Build makes the screen and hands the player
 * its progress bar and, for a rewarded ad, the claim button; Updated counts frames until End
 * either closes the ad or reveals that button. The cross, the claim, the automatic end and
 * Quitting share one close action, which carries no outcome, so HasEnded tells a watched ad from
 * an abandoned one.
 */
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Plays a commercial with a countdown. A rewarded one then offers its reward; any other closes.</summary>
public sealed class AdPlayer(AdSpot spot, SoundPlayer sound, Progress progress, Button? claim, Action close) : Component
{
    public const int Seconds = 5;

    private int frames;

    public bool IsPaused { get; set; }

    public bool HasEnded => frames >= Seconds * Clocks.FramesPerSecond;

    public static Element Build(AdSpot spot, SoundPlayer sound, bool isRewarded, Action close)
    {
        var progress = new Progress(0, Theme.Free, thick: 76) { Grow = 1, HasInkWords = true };
        var countdown = new Row("Countdown")
        {
            Pin = new(.5f, 0, 0, Gaps.XL),
            Width = 620,
            Height = 96,
            Gap = Gaps.M,
            Children = [new Icon(Icons.Ad, 96), progress],
        };
        // Built for each ad, but inactive. Without a reward the player gets null instead, and so
        // the button never appears.
        var claim = new Button("Claim", Language.Id.Claim.Text(), Theme.Pay, Icons.Gift)
        {
            Active = false,
            Pin = new(.5f, 0, 0, Gaps.L),
            Width = 520,
            Height = 128,
            TextSize = FontSize.Title,
            Clicked = close,
            Components = [new AnswersEnter()],
        };
        return new Layers("Advertisement")
        {
            Components = [new HitArea(), new AdPlayer(spot, sound, progress, isRewarded ? claim : null, close)],
            Children =
            [
                new Fill("Ground", spot.Color),
                new Layers("Screen") { Components = [new PhoneHeight { FillsHeight = true }], Children = [spot.Scene()] },
                countdown,
                new CloseButton(close) { Pin = new(1, 1, -Gaps.S, -Gaps.S) },
                claim,
            ],
        };
    }

    protected override void Created() => sound.PlayJingle(spot.Jingle, delay: .15f);

    protected override void Destroyed() => sound.StopJingle();

    /// <summary>What has been watched to its end is rewarded also if the player quits instead of claiming it.</summary>
    protected override void Quitting()
    {
        if (HasEnded)
            close();
    }

    /// <summary>Counts frames: game time is paused during an ad.</summary>
    protected override void Updated(float seconds)
    {
        if (IsPaused || HasEnded)
            return;
        // The words change once a second, before the frame is counted: frame 0 shows 5, and the
        // frame that starts the last second shows 1.
        if (frames % Clocks.FramesPerSecond == 0)
            progress.Words = $"{Seconds - frames / Clocks.FramesPerSecond}";
        // HasEnded turns true through this increment, and the check at the top then stops further
        // updates, so End runs once.
        progress.Value = (float)++frames / (Seconds * Clocks.FramesPerSecond);
        if (HasEnded)
            End();
    }

    private void End()
    {
        progress.Words = "";
        if (claim == null)
        {
            close();
            return;
        }
        // The parent is the countdown row, so the icon disappears together with the bar.
        progress.Parent!.Active = false;
        claim.Active = true;
        claim.PopUp();
    }
}
