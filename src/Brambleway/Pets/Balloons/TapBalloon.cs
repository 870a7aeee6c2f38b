using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>A balloon that waits for a tap. It belongs to its guest until the guest hides it.</summary>
public abstract class TapBalloon : Clickable
{
    [Inject] private readonly BalloonVisibility visibility = null!;

    /// <summary>Also while the editor or the photo mode keeps it out of sight.</summary>
    public bool IsShowing { get; private set; }

    public Action? OnShowComplete { get; set; }

    public Action? OnHideComplete { get; set; }

    protected BalloonLook Look => field ??= Object.Get<BalloonLook>();

    public Vector2 GetIconPosition() => Look.Icon.WorldPosition;

    public void Show(SceneObject anchor, bool isImmediate)
    {
        IsShowing = true;
        Look.Open(anchor);
        Look.Balloon.Active = !visibility.IsHidden;
        if (isImmediate || visibility.IsHidden)
            OnShowComplete?.Invoke();
        else
            Grow();
    }

    public void Hide()
    {
        IsShowing = false;
        Look.Close();
        OnHideComplete?.Invoke();
    }

    /// <summary>The body grows from 0.6, and the icon appears when it is done.</summary>
    protected virtual void Grow()
    {
        Look.Body.Scale = new(.6f);
        Look.Tail.Scale = Vector2.Zero;
        Look.Icon.Scale = Vector2.Zero;
        Look.Tail.ScaleTo(1, BalloonLook.GrowSeconds).By(PopTweens.Curve);
        Look.Body.ScaleTo(1, BalloonLook.GrowSeconds).By(PopTweens.Curve).OnEnd(() =>
        {
            Look.Icon.Scale = new(.8f);
            Look.Icon.ScaleTo(1, BalloonLook.GrowSeconds).By(PopTweens.Curve).OnEnd(() => OnShowComplete?.Invoke());
        });
    }

    protected override void Updated(float seconds)
    {
        var isSeen = IsShowing && !visibility.IsHidden;
        if (Look.Balloon.Active != isSeen)
            Look.Balloon.Active = isSeen;
    }
}
