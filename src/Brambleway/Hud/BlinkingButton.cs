using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>
/// A side button whose icon tilts and sparkles twice a second while a reward can be claimed. For that, it may have another one.
/// </summary>
public abstract class BlinkingButton(Action<Pen> normalSign, Language.Id title, Action<Pen>? pleasedSign = null) : SideButton
{
    private const float BlinkSeconds = .5f;

    private readonly Action<Pen> cheeringSign = Cheering(pleasedSign ?? normalSign);

    private Routine? blink;

    protected abstract bool IsRewardable { get; }

    protected bool ShowsReward => Button.Badge != 0;

    public IconButton Build() => IconButton.Small(GetType().Name, normalSign, title, this);

    public override void UpdateView()
    {
        blink?.Stop();
        Button.Sign = normalSign;
        Button.Badge = IsRewardable ? -1 : 0;
        if (IsRewardable)
            StartRoutine(ref blink, Blink());
    }

    private static Action<Pen> Cheering(Action<Pen> sign) => pen =>
    {
        pen.Glow(0, 0, 66, Tone.Sun);
        pen.At(0, -2, -10, 1.04f, () => sign(pen));
        pen.At(-42, -32, 0, 1, () => pen.Sparkle(13));
    };

    private IEnumerable<Wait> Blink()
    {
        for (var isCheering = true; ; isCheering = !isCheering)
        {
            Button.Sign = isCheering ? cheeringSign : normalSign;
            yield return Wait.Seconds(BlinkSeconds);
        }
    }
}
