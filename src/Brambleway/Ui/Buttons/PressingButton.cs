using Engine;

namespace Vesk.UI;

/// <summary>Repeats its button's action while the button is held.</summary>
public sealed class PressingButton(Action onPressing) : Component
{
    private const float PressSeconds = .05f;
    private const float PauseSeconds = .4f;
    private const float RepeatSeconds = .07f;

    private Touchable button = null!;
    private Routine? triggerPress;
    private bool isPressing;

    public enum TriggerType
    {
        /// <summary>Repeats at once.</summary>
        Constant,

        /// <summary>The delay before repeating, which allows a single click.</summary>
        BehindClick,
    }

    public TriggerType Trigger { get; init; } = TriggerType.BehindClick;

    public float PressingScale { get; init; } = .92f;

    public void Click()
    {
        if (button.IsInteractable)
            onPressing();
    }

    protected override void Created()
    {
        button = (Touchable)Object;
        var area = Object.Get<HitArea>();
        Own(area.Pressed.Subscribe(_ => Press()));
        Own(area.Released.Subscribe(_ => Release()));
        Own(area.Clicked.Subscribe(_ => ClickOnce()));
    }

    protected override void Disabled()
    {
        button.StopTweens();
        button.Scale = new(1);
    }

    private void Press()
    {
        isPressing = false;
        Shrink(PressingScale);
        StartRoutine(ref triggerPress, Repeat());
    }

    private void Release()
    {
        triggerPress?.Stop();
        Shrink(1);
    }

    /// <summary>Clicks once, unless the press has already repeated.</summary>
    private void ClickOnce()
    {
        if (!isPressing)
            Click();
    }

    private IEnumerable<Wait> Repeat()
    {
        if (Trigger == TriggerType.BehindClick)
            yield return Wait.RealSeconds(PauseSeconds);
        yield return Wait.RealSeconds(RepeatSeconds);
        while (true)
        {
            isPressing = true;
            Click();
            yield return Wait.RealSeconds(RepeatSeconds);
        }
    }

    private void Shrink(float scale) => button.ScaleTo(scale, PressSeconds).By(Easing.Linear).InRealTime();
}
