/*
 * Gives a side button a blinking gift sign while the subclass reports a reward. Build makes the
 * round button with this component on it, and UpdateView reads IsRewardable anew and starts or
 * ends the blinking, so it has to be called when that changes.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A side button that swaps its sign for a gift, twice a second, while something can be claimed behind it.</summary>
public abstract class BlinkingButton(float x, Action<Pen> normalSign) : SideButton(x)
{
    private const float BlinkSeconds = .5f;

    private Routine? blink;

    protected abstract bool IsRewardable { get; }

    public RoundButton Build(int row, Language.Id caption, SKColor color) => new(GetType().Name, normalSign, color, HudLayout.SmallButton)
    {
        Pin = HudLayout.Row(row),
        Caption = caption.Text(),
        Components = [this],
    };

    public override void UpdateView()
    {
        // The old routine may stop while the gift is showing, so the sign is reset after this and
        // not before.
        blink?.Stop();
        (Button.Sign, Button.Badge) = (normalSign, IsRewardable ? -1 : 0);
        if (IsRewardable)
            StartRoutine(ref blink, Blink());
        base.UpdateView();
    }

    private IEnumerable<Wait> Blink()
    {
        for (var showsGift = true; ; showsGift = !showsGift)
        {
            Button.Sign = showsGift ? Icons.Gift : normalSign;
            yield return Wait.Seconds(BlinkSeconds);
        }
    }
}
