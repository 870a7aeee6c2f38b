using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>A row of buttons that slides in at the lower edge of the screen; see <see cref="ContextMenus"/>.</summary>
public class ContextMenu : Component
{
    [Inject] private readonly AnimationPreset.Settings animPresetSettings = null!;

    private Element container = null!;

    public Action? OnShow { get; set; }

    public Action? OnHide { get; set; }

    public bool IsShowing { get; private set; }

    /// <summary>The height over the lower edge.</summary>
    protected virtual float ShowPosY => 122;

    protected virtual float HidePosY => -500;

    private Element Panel => (Element)Object;

    public virtual void Show()
    {
        IsShowing = true;
        OnShow?.Invoke();
        container.Active = true;
        Panel.StopTweens();
        Panel.AnchoredYTo(ShowPosY, animPresetSettings.Duration);
    }

    public virtual void Hide()
    {
        IsShowing = false;
        OnHide?.Invoke();
        Panel.StopTweens();
        Panel.AnchoredYTo(HidePosY, animPresetSettings.Duration).OnEnd(() => container.Active = false);
    }

    protected override void Created()
    {
        container = (Element)Object.Find("Container");
        container.Active = false;
        Panel.AnchoredPosition = Panel.AnchoredPosition with { Y = HidePosY };
    }
}
