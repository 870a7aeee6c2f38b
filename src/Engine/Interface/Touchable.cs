using R3;

namespace Engine;

/// <summary>Something to tap. It covers what lies behind it even while it doesn't answer.</summary>
public class Touchable : Layers
{
    private readonly HitArea area = new();

    public Touchable(string name)
        : base(name)
    {
        Add(area);
        area.Pressed.Subscribe(_ => Press(true));
        area.Released.Subscribe(_ => Press(false));
        area.Left.Subscribe(_ => Press(false));
        area.Entered.Subscribe(at => Press(at.Finger.Pressed == area));
        area.Clicked.Subscribe(_ => Click());
    }

    /// <summary>Called before a tap does its work, which may close the window around it.</summary>
    public event Action? Clicking;

    /// <summary>What a tap does.</summary>
    public virtual Action? Clicked { get; set; }

    /// <summary>What a tap does while it is switched off, such as telling why.</summary>
    public Action? ClickedWhileOff { get; set; }

    /// <summary>Whether it answers; otherwise it is shown switched off.</summary>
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

    /// <summary>It was pressed, let go, or switched off or on.</summary>
    protected virtual void StateChanged() { }

    protected virtual void Click()
    {
        if (!IsInteractable)
        {
            Failures.Catch(ClickedWhileOff);
            return;
        }
        Clicking?.Invoke();
        Failures.Catch(Clicked);
    }

    private void Press(bool isPressed) => IsPressed = isPressed && IsInteractable;
}
