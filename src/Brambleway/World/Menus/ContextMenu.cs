using Engine;
using Vesk.Android;
using Vesk.Animation;
using Vesk.Event;
using Vesk.Touch;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>A row of buttons that slides in at the lower edge of the screen; see <see cref="ContextMenus"/>.</summary>
public class ContextMenu : Component, IShowable
{
    [Inject] private readonly AnimationPreset.Settings animPresetSettings = null!;
    [Inject] private readonly AndroidUIStacker androidUIStacker = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly TapToSelect tapToSelect = null!;
    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public Action? OnShow { get; set; }

    public Action? OnHide { get; set; }

    public bool IsShowing { get; private set; }

    /// <summary>Shown while nothing is selected: the back key has nothing to close.</summary>
    public bool IsEmpty { get; init; }

    /// <summary>The height over the lower edge.</summary>
    protected virtual float ShowPosY => 122;

    protected virtual float HidePosY => -500;

    protected Element Panel => (Element)Object;

    /// <summary>Inactive while the menu is closed.</summary>
    protected SceneObject Container => field ??= Object.Find("Container");

    public virtual void Show()
    {
        IsShowing = true;
        if (!IsEmpty)
            androidUIStacker.Push(this);
        OnShow?.Invoke();
        Container.Active = true;
        Panel.StopTweens();
        Panel.AnchoredYTo(ShowPosY, animPresetSettings.Duration);
    }

    public virtual void Hide()
    {
        IsShowing = false;
        androidUIStacker.Remove(this);
        OnHide?.Invoke();
        Panel.StopTweens();
        Panel.AnchoredYTo(HidePosY, animPresetSettings.Duration).OnEnd(() => Container.Active = false);
    }

    void IShowable.Close() => GoBack();

    /// <summary>
    /// Takes back what was done with the selected things, and ends the selection. Like a tap, it does nothing while a guest orders.
    /// </summary>
    public virtual void GoBack()
    {
        if (tapToSelect.IsLock || tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome))
            return;
        foreach (var thing in selectSubject.Editables())
            thing.TakeBack();
        touchController.DeselectAll();
    }

    protected override void Created()
    {
        Container.Active = false;
        Panel.AnchoredPosition = Panel.AnchoredPosition with { Y = HidePosY };
    }
}
