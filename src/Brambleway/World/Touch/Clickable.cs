using Engine;
using Vesk.Animation;
using Vesk.Touch;

namespace Brambleway;

/// <summary>A world object that reacts to a tap and never stays selected.</summary>
public class Clickable : Component
{
    private const float Squeeze = -.04f;

    [Inject] private readonly AnimationPreset animPreset = null!;

    private TouchSelectable? touchSelectable;

    public Action? OnClickComplete { get; set; }

    /// <summary>A locked thing cannot be touched.</summary>
    public virtual bool IsLock
    {
        get;
        set
        {
            field = value;
            if (FindTouchSelectable() is { } part)
                part.On = !value;
        }
    }

    public virtual void OnClick()
    {
        PlayClickAnim();
        OnClickComplete?.Invoke();
    }

    /// <summary>Keeps playing if the tap opens a dialog that pauses game time.</summary>
    public void PlayClickAnim()
    {
        Object.StopTweens();
        Object.Scale = new(1);
        animPreset.PunchScale(Object, Squeeze).InRealTime();
    }

    protected override void Created() => FindTouchSelectable();

    private TouchSelectable? FindTouchSelectable()
    {
        if (touchSelectable == null && Object.GetBelow<TouchSelectable>(alsoInactive: true).FirstOrDefault() is { } found)
        {
            touchSelectable = found;
            found.OnSelect += OnSelect;
        }
        return touchSelectable;
    }

    private void OnSelect(Finger? finger)
    {
        touchSelectable!.Deselect();
        OnClick();
    }
}
