namespace Engine;

/// <summary>A switch: a tap turns it on or off.</summary>
public class Togglable(string name) : Touchable(name)
{
    /// <summary>Called when the player has switched it, not when the game does.</summary>
    public Action<bool>? Changed { get; set; }

    public bool IsOn
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            StateChanged();
        }
    }

    protected override void Click()
    {
        if (!IsInteractable)
            return;
        IsOn = !IsOn;
        Changed?.Invoke(IsOn);
        base.Click();
    }
}
