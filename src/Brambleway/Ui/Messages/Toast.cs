/*
 * Plays one pooled message from start to finish. Toaster takes an instance from ToastPool and
 * calls Show, which fills the card and starts tweens in real time; when the movement ends, the
 * toast gives itself back to the pool. Meanwhile LateUpdated pushes the inner container up, so the
 * element's own drift and the evasion of newer toasts never write to the same position.
 */
using System.Numerics;
using Art;
using Brambleway;
using Engine;

namespace Vesk.UI;

/// <summary>A short message that drifts up and fades without blocking the game.</summary>
public sealed class Toast : Component
{
    private const float Seconds = 1.4f;
    private const float ShakeStrength = 20;
    private const float EmojiSize = 72;

    /// <summary>How fast an older toast moves aside, in design units per frame, since game time may be paused.</summary>
    private const float MakeWayStep = 40;

    /// <summary>
    /// Ends at 0, so the fade returns to the opacity of 0 set in Show. With 1.4 seconds, the toast
    /// is opaque from about 0.17 to 1.12 seconds.
    /// </summary>
    private static readonly Curve FadeCurve = new(new(0, 0), new(.12f, 1), new(.8f, 1), new(1, 0));
    private static readonly Vector2 EmojiPlace = new(0, 0);

    [Inject] private readonly ToastPool pool = null!;
    [Inject] private readonly Random random = null!;

    private readonly Layers emojiImage = new("EmojiImage") { Width = EmojiSize, Height = EmojiSize };
    private readonly Label messageText = new("MessageText") { Align = 0 };
    private readonly Card container = new("Container");

    /// <summary>
    /// The card's vertical position within the parent, not its size: the drift of the element plus
    /// the container's evasion.
    /// </summary>
    private float Height => ((Element)Object).AnchoredPosition.Y + container.AnchoredPosition.Y;

    public static Element Build() => new("Toast") { Components = [new Toast()] };

    public void Show(Vector2 from, Vector2 to, string message, Toaster.Emoji emoji, Breed speaker)
    {
        var element = (Element)Object;
        var isPositive = emoji == Toaster.Emoji.Positive;
        messageText.Text = message;
        emojiImage.ReplaceChildren(FaceOf(speaker, isPositive ? Mood.Happy : Mood.Upset));
        container.Color = isPositive ? Theme.Paper : Theme.Close.Light(.75f);

        element.AnchoredPosition = from;
        element.Scale = Vector2.One;
        element.Opacity = 0;
        element.AnchoredTo(to, Seconds).InRealTime().OnEnd(() => pool.Despawn(this));
        element.ScaleTo(1.05f, Seconds - .1f).After(.1f).InRealTime();
        element.FadeTo(1, Seconds).By(FadeCurve).InRealTime();
        // A reused toast may still carry the offset from its last showing.
        container.AnchoredPosition = default;
        emojiImage.AnchoredPosition = EmojiPlace;
        emojiImage.Shake(isPositive ? new(0, ShakeStrength) : new(ShakeStrength, 0), .4f, random).After(.4f).InRealTime();
    }

    private static Icon FaceOf(Breed breed, Mood mood) => new(
        $"Toast {breed.Key} {mood}",
        pen => pen.At(0, 8, 0, 100 / Stills.HeadWidth, () => Stills.Head(breed, mood).Draw(pen)),
        EmojiSize);

    protected override void Created()
    {
        ((Element)Object).Pin = Pin.Top;
        container.Add(new Row { Gap = Gaps.M, Pad = new(Gaps.S, 0, Gaps.M, 0), Children = [emojiImage, messageText] });
        Object.Add(container);
    }

    /// <summary>Moves above the next newer toast.</summary>
    protected override void LateUpdated(float seconds)
    {
        var toasts = Object.Parent!.Children;
        if (toasts[^1] == Object)
            return;
        var newer = toasts[Object.SiblingIndex + 1].Get<Toast>();
        // Centre distance of two cards that just clear each other. With both 100 high, the newer
        // at -520 and this one at -470, the rise is 50 plus the gap.
        var clear = newer.Height + (newer.container.Size.Y + container.Size.Y) / 2 + Gaps.M;
        var rise = clear - ((Element)Object).AnchoredPosition.Y;
        // Rises by at most 40 a frame but may sink at once, and never goes below its own path.
        container.AnchoredPosition = new(0, Math.Clamp(rise, 0, container.AnchoredPosition.Y + MakeWayStep));
    }
}
