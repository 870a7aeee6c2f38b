using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// Slides achievements and reminders in over everything else, one after the other: from the upper edge or, where there is room beside
/// the dialogs, from the left edge to the lower corner. They take no touches, and in landscape leave the title of a dialog free.
/// </summary>
public sealed class TopBanners(PlatformScreens screens) : Component
{
    private const float SlideSeconds = .35f;

    /// <summary>How far its upper edge is above the window while it waits there.</summary>
    private const float HiddenY = 220;
    private const float Width = 1100;
    private const float Height = 144;

    /// <summary>From the upper or lower edge of the window.</summary>
    private const float Edge = 8;

    /// <summary>Keeps the headings readable.</summary>
    private const float SmallestScale = FontSize.Least / FontSize.Body;

    private readonly Queue<Banner> waiting = [];
    private Routine? showing;
    private Card? shown;
    private bool isInCorner;
    private Vector2 place;

    public void Enqueue(Banner banner)
    {
        waiting.Enqueue(banner);
        if (IsEnabled && showing is not { IsRunning: true })
            showing = StartRoutine(ShowAll());
    }

    /// <summary>A banner makes room for the editor's tray and for a dialog.</summary>
    protected override void Updated(float seconds)
    {
        if (shown == null || place == PlaceOf(shown))
            return;
        place = PlaceOf(shown);
        shown.AnchoredTo(place, SlideSeconds).InRealTime();
    }

    private static Card Build(Banner banner) => new(banner.Name)
    {
        Pin = Pin.Top,
        Width = Width,
        Pad = new(Gaps.M, 6),
        Color = banner.Color,
        IsTouchable = false,
        Children =
        [
            new Drawing("TopBanner rays", 1060, 132, PaintRays) { Floats = true, Pin = new(.5f, .5f, 0, 2) },
            new Row
            {
                Height = 132,
                Gap = Gaps.M,
                Children =
                [
                    banner.Picture,
                    new Column("Words") { Grow = 1, Tall = false, Children = [banner.Heading, banner.Text] },
                    new Icon(banner.Sign, 96),
                ],
            },
        ],
    };

    private static void PaintRays(Pen plain, SKRect box)
    {
        var pen = new PosterPen(plain.Canvas);
        using var frame = Bodies.Round(box, 26);
        pen.Inside(frame, () =>
        {
            pen.Beams(box.Left + 76, box.MidY, 22, Theme.Paper.Opacity(.4f));
            pen.Glow(box.Left + 76, box.MidY, 130, Theme.Paper, .9f);
        });
        foreach (var (x, y, size) in new[] { (14f, 22f, 15f), (146, 110, 11), (870, 34, 22), (916, 100, 14), (826, 92, 10), (1036, 20, 13) })
            pen.At(box.Left + x, box.Top + y, 0, 1, () => pen.Sparkle(size));
    }

    private Vector2 PlaceOf(Card card)
    {
        var windowHeight = ((Element)Object).Size.Y;
        if (isInCorner)
            return new(Gaps.M, screens.BannerTop is { } top ? windowHeight - top - Height * card.Scale.Y : Gaps.M);
        var isBelowDialog = screens.IsDialogShowing && Stage.View.IsLandscape;
        return new(0, -(screens.BannerTop ?? (isBelowDialog ? windowHeight - Height - Edge : Edge)));
    }

    /// <summary>Beyond the nearest edge of the window.</summary>
    private Vector2 HiddenFrom(Vector2 shownAt)
    {
        if (isInCorner)
            return shownAt with { X = -Width };
        var windowHeight = ((Element)Object).Size.Y;
        return shownAt with { Y = shownAt.Y < -windowHeight / 2 ? Height - HiddenY - windowHeight : HiddenY };
    }

    private IEnumerable<Wait> ShowAll()
    {
        while (waiting.Count > 0)
        {
            yield return Wait.Until(() => !screens.HoldsBanners && !screens.IsToastShowing);
            var banner = waiting.Dequeue();
            var card = Build(banner);
            Object.SiblingIndex = int.MaxValue;
            Object.Add(card);
            var besideDialogs = (((Element)Object).Size.X - PlayScene.ScreenWidth) / 2 - 2 * Gaps.M;
            isInCorner = besideDialogs >= Width * SmallestScale;
            if (isInCorner)
            {
                card.Scale = new(MathF.Min(1, besideDialogs / Width));
                card.Pin = new(0, 0);
            }
            place = PlaceOf(card);
            card.AnchoredPosition = HiddenFrom(place);
            card.AnchoredTo(place, SlideSeconds).By(PopTweens.Curve).InRealTime();
            shown = card;
            yield return Wait.RealSeconds(banner.Seconds);
            shown = null;
            card.AnchoredTo(HiddenFrom(place), SlideSeconds).InRealTime();
            yield return Wait.RealSeconds(SlideSeconds);
            card.Destroy();
        }
    }

    /// <summary>The picture is on the left of the text, the icon on its right.</summary>
    public sealed record Banner(string Name, Element Picture, Action<Pen> Sign, float Seconds)
    {
        public SKColor Color { get; init; } = Theme.Sunny;

        public Label Heading { get; } = new("Heading") { Align = 0, Wide = true, Wraps = false };

        public Label Text { get; } = new("Title", size: FontSize.Heading) { Align = 0, Wide = true, Wraps = false };
    }
}
