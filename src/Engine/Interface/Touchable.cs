using R3;

namespace Engine;

/// <summary>A tappable element. It blocks what lies behind it even while it is disabled.</summary>
public class Touchable : Layers
{
    private readonly HitArea area = new();

    public Touchable(string name)
        : base(name)
    {
        Add(area);
        area.ClickableWhen = () => IsInteractable ? MayClick?.Invoke() != false : ClickedWhileOff != null;
        area.Pressed.Subscribe(_ => Press(true));
        area.Released.Subscribe(_ => Press(false));
        area.Left.Subscribe(_ => Hover(isHovered: false, isPressed: false));
        area.Entered.Subscribe(at => Hover(isHovered: true, at.Finger.Pressed == area));
        area.Clicked.Subscribe(_ => Click());
    }

    /// <summary>Called before the click handler, which may close the element's window.</summary>
    public event Action? Clicking;

    /// <summary>What a tap does.</summary>
    public virtual Action? Clicked { get; set; }

    /// <summary>While it returns false, a tap does nothing, though the element looks enabled.</summary>
    public Func<bool>? MayClick { get; set; }

    /// <summary>Called for a tap while it is disabled, for example to explain why.</summary>
    public Action? ClickedWhileOff { get; set; }

    /// <summary>When false, it ignores taps and looks disabled.</summary>
    public bool IsInteractable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            IsPressed &= value;
            StateChanged();
        }
    } = true;

    public bool IsPressed
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            StateChanged();
        }
    }

    /// <summary>Whether the mouse is on it.</summary>
    public bool IsHovered { get; private set; }

    /// <summary>Called on press, release, disabling and enabling.</summary>
    protected virtual void StateChanged() { }

    /// <summary>Called when the mouse comes or goes.</summary>
    protected virtual void HoverChanged() { }

    protected virtual void Click()
    {
        if (!IsInteractable)
        {
            Failures.Catch(ClickedWhileOff);
            return;
        }
        if (MayClick?.Invoke() == false)
            return;
        Clicking?.Invoke();
        Failures.Catch(Clicked);
    }

    private void Hover(bool isHovered, bool isPressed)
    {
        IsHovered = isHovered;
        HoverChanged();
        Press(isPressed);
    }

    private void Press(bool isPressed) => IsPressed = isPressed && IsInteractable;
}
