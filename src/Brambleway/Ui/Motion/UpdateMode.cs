namespace Vesk.Animation;

/// <summary>Whether an animation follows game time, which overlays stop, or real time.</summary>
public enum UpdateMode
{
    ScaledTime = 0,
    UnscaledTime = 1,
}
