using Engine;

namespace Vesk.UI;

/// <summary>A switch in the world.</summary>
public sealed class ToggleGoButton(Sprite normalSprite, Sprite toggleSprite) : GOButton
{
    public bool ToggleOnStart { get; init; }

    public bool IsToggle { get; private set; }

    /// <summary>Called when it is turned on; the argument is null if code turned it on.</summary>
    public Action<Pointing?>? OnToggle { get; set; }

    public Action<Pointing?>? OnNormal { get; set; }

    public void SetToggle(bool isToggle, Pointing? at = null)
    {
        IsToggle = isToggle;
        Object.Get<Picture>().Sprite = isToggle ? toggleSprite : normalSprite;
        (isToggle ? OnToggle : OnNormal)?.Invoke(at);
    }

    protected override void FirstFrame() => SetToggle(ToggleOnStart);

    protected override void Click(Pointing at)
    {
        SetToggle(!IsToggle, at);
        base.Click(at);
    }
}
