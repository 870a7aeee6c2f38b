/*
 * Shows a short advertisement over the game and reports whether the player earned its reward.
 * ShowRewardedVideo starts Begin, which waits a frame, opens the page through Show if none is
 * open, and reports whether it did. Show builds the page for a random Spot and starts CountDown.
 * The close button and the claim button both end in Hide, which removes the page, passes on the
 * result and lets the game resume. The page is kept in screen, which is null while nothing is
 * shown.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Android;
using Vesk.Localize;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// Nobody delivers advertisements to the desktop, so the animals praise their own goods for a few seconds. Whoever stays
/// until the end has earned the reward.
/// </summary>
public sealed class AdvertisementScreen : Component, IAdvertisable, IShowable
{
    /// <summary>
    /// Sets both the length of the bar's animation and the number of one-second waits in CountDown,
    /// so that the two end together.
    /// </summary>
    private const int Seconds = 5;

    /// <summary>
    /// The first two texts of a spot are keys into Breeds and Furnishings.All and have to match the
    /// names there.
    /// </summary>
    private static readonly Spot[] Spots =
    [
        new("Tabby", "Box", Language.Id.AdForBox, Tone.Mint),
        new("Goldie", "TennisBall", Language.Id.AdForBall, Tone.Sky),
        new("Puggy", "BluePillow", Language.Id.AdForNap, Tone.Lilac),
        new("Coonie", "OrangeGiftBox", Language.Id.AdForNightMarket, Tone.Coral),
    ];

    /// <summary>Whoever sells something can't sit still.</summary>
    private static readonly Animation Sway = new(1.2f)
    {
        Loops = true,
        Tracks = [Track.Rotation("", new(new(0, -3), new(.6f, 3), new(1.2f, -3)))],
    };

    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly AndroidUIStacker androidUIStacker = null!;
    [Inject] private readonly Random random = null!;

    private Layers? screen;
    private Progress progress = null!;
    private Button claim = null!;
    private Action<bool> rewardResult = null!;
    /// <summary>
    /// Also serves as the record of whether the player stayed: it stops running by itself only
    /// after the whole countdown.
    /// </summary>
    private Routine? countdown;

    public bool IsShowing => screen != null;

    public bool IsRewardedVideoAvailable() => true;

    public void ShowRewardedVideo(Action<bool> showResult, Action<bool> rewardResult, string placementName) =>
        StartRoutine(Begin(showResult, rewardResult));

    public void Show()
    {
        // Build also fills progress and claim, which CountDown uses, so it has to come before the
        // routine starts.
        screen = Build(Spots[random.Next(Spots.Length)]);
        Object.Add(screen);
        androidUIStacker.Push(this);
        StartRoutine(ref countdown, CountDown());
    }

    /// <summary>The game goes on, whatever the reward leads to.</summary>
    public void Hide()
    {
        // Has to be read before Remove, which stops the routine; after that, an advertisement
        // closed early would look like one watched to its end.
        var isEarned = !countdown!.IsRunning;
        Remove();
        // If the reward callback throws, the game is still resumed, and the exception goes on to
        // the caller.
        try
        {
            rewardResult(isEarned);
        }
        finally
        {
            ads.ReadyToResumeGame();
        }
    }

    protected override void Created() => ads.Inject(this);

    /// <summary>The park may be opened anew behind an advertisement.</summary>
    protected override void Destroyed()
    {
        if (!IsShowing)
            return;
        // The page goes away with its owner here, without a call to rewardResult.
        Remove();
        ads.ReadyToResumeGame();
    }

    /// <summary>Whoever asks does not expect an answer yet.</summary>
    private IEnumerable<Wait> Begin(Action<bool> showResult, Action<bool> rewardResult)
    {
        yield return Wait.NextFrame;
        // A request during an open advertisement is answered with false and leaves the
        // rewardResult of the first one in place.
        var isFree = !IsShowing;
        if (isFree)
        {
            this.rewardResult = rewardResult;
            Show();
        }
        showResult(isFree);
    }

    private IEnumerable<Wait> CountDown()
    {
        progress.FillTo(1, Seconds).By(Easing.Linear);
        // Shows 5, 4, 3, 2, 1 for one real second each, then clears the number and brings up the
        // claim button.
        for (var left = Seconds; left > 0; left--)
        {
            progress.Words = $"{left}";
            yield return Wait.RealSeconds(1);
        }
        progress.Words = "";
        claim.Active = true;
        claim.PopUp();
    }

    private void Remove()
    {
        // Hide and Destroyed share this. Setting screen to null turns IsShowing false, which
        // admits the next request and keeps Destroyed from resuming the game a second time.
        countdown?.Stop();
        androidUIStacker.Forget(this);
        screen?.Destroy();
        screen = null;
    }

    private Page Build(Spot spot) => new(spot.Color)
    {
        Name = "Container",
        Components = [new HitArea()],
        Children =
        [
            new Rays(Theme.Sunny, 1700) { Pin = new(.5f, .5f, 0, 170) },
            new Drawing($"Advertiser {spot.Breed}", 800, 800, (pen, box) => pen.At(box.MidX, box.Bottom - 60, 0, 4.6f, () =>
                new Animal(Breeds.Get(spot.Breed), Pose.Sit, Motion: new(Joy: 1)).Draw(pen)))
            {
                // The pivot below lies 40 above the lower edge (.05 of 800), close to the point 60
                // above it where the animal is placed, so Sway rocks the animal about its base and
                // not its middle.
                Pin = new(.5f, .5f, -60, -170),
                Pivot = new(.5f, .05f),
                Components = [new Animator(("anim_sway", Sway)) { IsInRealTime = true }],
            },
            new Photo($"Advertised {spot.Piece}", scale => Furnishings.All[spot.Piece].Render(scale * 2))
            {
                Pin = new(.5f, .5f, 270, -130),
                Width = 400,
                Height = 340,
                Components = [new Pulse(.06f)],
            },
            new Card("Praise")
            {
                Pin = new(.5f, .5f, 0, -480),
                Width = 920,
                Pad = Gaps.L,
                Children = [new Label("Words", spot.Words.Text(), FontSize.Heading)],
            },
            progress = new Progress(0, Theme.Free, thick: 60) { Pin = new(0, 1, Gaps.L, -58), Width = 860 },
            new CloseButton(Hide) { Pin = new(1, 1, -Gaps.L, -Gaps.L) },
            claim = new Button("Claim", Language.Id.Claim.Text(), Theme.Pay, Icons.Gift)
            {
                Active = false,
                Pin = new(.5f, 0, 0, 150),
                TextSize = FontSize.Title,
                Clicked = Hide,
            },
        ],
    };

    /// <summary>Who advertises what.</summary>
    private sealed record Spot(string Breed, string Piece, Language.Id Words, SKColor Color);
}
