using System.Numerics;
using Art;
using Brambleway;
using Engine;

namespace Vesk.UI;

/// <summary>A short message that drifts up and fades, while everything goes on.</summary>
public sealed class Toast : Component
{
    private const float Seconds = 1.4f;
    private const float ShakeStrength = 20;

    private static readonly Curve FadeCurve = new(new(0, 0), new(.12f, 1), new(.8f, 1), new(1, 0));
    private static readonly Vector2 EmojiPlace = new(0, 0);

    [Inject] private readonly ToastPool pool = null!;
    [Inject] private readonly Random random = null!;

    private readonly Icon emojiImage = new(Icons.Happy) { Name = "EmojiImage" };
    private readonly Label messageText = new("MessageText");
    private readonly Card container = new("Container");

    public static Element Build() => new("Toast") { Components = [new Toast()] };

    public void Show(Vector2 from, Vector2 to, string message, Toaster.Emoji emoji)
    {
        var (element, isPositive) = ((Element)Object, emoji == Toaster.Emoji.Positive);
        messageText.Text = message;
        emojiImage.Sign = isPositive ? Icons.Happy : Icons.Sad;
        container.Color = isPositive ? Theme.Paper : Theme.Close.Light(.75f);

        (element.AnchoredPosition, element.Scale, element.Opacity) = (from, Vector2.One, 0);
        element.AnchoredTo(to, Seconds).InRealTime().OnEnd(() => pool.Despawn(this));
        element.ScaleTo(1.05f, Seconds - .1f).After(.1f).InRealTime();
        element.FadeTo(1, Seconds).By(FadeCurve).InRealTime();
        emojiImage.AnchoredPosition = EmojiPlace;
        emojiImage.Shake(isPositive ? new(0, ShakeStrength) : new(ShakeStrength, 0), .4f, random).After(.4f).InRealTime();
    }

    protected override void Created()
    {
        ((Element)Object).Pin = Pin.Top;
        container.Add(new Row { Gap = Gaps.S, Pad = new(Gaps.S, 0), Children = [emojiImage, messageText] });
        Object.Add(container);
    }
}
