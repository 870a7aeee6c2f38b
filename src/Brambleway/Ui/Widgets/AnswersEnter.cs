using Engine;

namespace Brambleway;

/// <summary>The Enter key clicks its button, if the mouse could.</summary>
public sealed class AnswersEnter : Component
{
    /// <summary>A second press was meant for the dialog before this one.</summary>
    private const double SecondsToSeeIt = .3;

    private bool isPressed;
    private double shownAt;

    protected override void Created() => Own(Stage.Keyboard.Pressed
        .Where(key => key == EditKey.Enter && IsInReach())
        .Subscribe(_ => isPressed = true));

    protected override void Enabled() => shownAt = Stage.Clocks.Real.Seconds;

    /// <summary>Not at once: what lies below would be uncovered, and take the same key.</summary>
    protected override void Updated(float seconds)
    {
        if (!isPressed)
            return;
        isPressed = false;
        if (IsInReach())
            ((Button)Object).PressKey();
    }

    protected override void Disabled() => isPressed = false;

    private bool IsInReach()
    {
        var button = (Button)Object;
        return IsEnabled
            && Stage.Clocks.Real.Seconds - shownAt > SecondsToSeeIt
            && Canvas.Over(button)?.Camera is { } camera
            && Stage.Input.AreaAt(camera.WorldToWindow(button.WorldArea.Middle)) == button.Get<HitArea>();
    }
}
