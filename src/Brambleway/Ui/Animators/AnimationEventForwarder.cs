using Engine;

namespace Vesk.Animation;

/// <summary>Lets a clip, which holds no state, call something of the object on which it plays.</summary>
public sealed class AnimationEventForwarder(Action? callback) : Component
{
    /// <summary>The call for the clip.</summary>
    public static (float At, Action<SceneObject> Call) At(float seconds) =>
        (seconds, static place => place.Get<AnimationEventForwarder>().OnTrigger());

    public void OnTrigger() => callback?.Invoke();
}
