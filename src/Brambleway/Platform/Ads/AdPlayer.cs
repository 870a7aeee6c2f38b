using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Plays a commercial with a countdown. A rewarded one then offers its reward; any other closes.</summary>
public sealed class AdPlayer(Progress progress, Button? claim, Action close) : Component
{
    public const int Seconds = 5;

    private int frames;

    public bool IsPaused { get; set; }

    public bool HasEnded => frames >= Seconds * Clocks.FramesPerSecond;

    public static Element Build(AdSpot spot, bool isRewarded, Action close)
    {
        var progress = new Progress(0, Theme.Free, thick: 60) { Pin = new(0, 1, 156, -58), Width = 790 };
        var claim = new Button("Claim", Language.Id.Claim.Text(), Theme.Pay, Icons.Gift)
        {
            Active = false,
            Pin = new(.5f, 0, 0, 72),
            TextSize = FontSize.Title,
            Clicked = close,
        };
        return new Layers("Advertisement")
        {
            Components = [new HitArea(), new AdPlayer(progress, isRewarded ? claim : null, close)],
            Children =
            [
                new Fill("Ground", spot.Color),
                spot.Scene(),
                new Card("Slogan")
                {
                    Pin = new(.5f, 0, 0, 276),
                    Width = 980,
                    Pad = Gaps.L,
                    Children = [new Label("Words", spot.Slogan.Text(), FontSize.Heading)],
                },
                new Icon(Icons.Ad, 96) { Pin = new(0, 1, Gaps.L, -40) },
                progress,
                new CloseButton(close) { Pin = new(1, 1, -Gaps.L, -Gaps.L) },
                claim,
            ],
        };
    }

    /// <summary>Counts frames: game time stands still during an ad.</summary>
    protected override void Updated(float seconds)
    {
        if (IsPaused || HasEnded)
            return;
        if (frames % Clocks.FramesPerSecond == 0)
            progress.Words = $"{Seconds - frames / Clocks.FramesPerSecond}";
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
        claim.Active = true;
        claim.PopUp();
    }
}
