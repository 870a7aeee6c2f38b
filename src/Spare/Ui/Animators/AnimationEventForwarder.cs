using Engine;

namespace Vesk.Animation;

/// <summary>Forwards an animation clip's callback to the object that plays it, since clips are stateless.</summary>
public sealed class AnimationEventForwarder(Action? callback) : Component
{
    /// <summary>The call for the clip.</summary>
    public static (float At, Action<SceneObject> Call) At(float seconds) =>
        (seconds, static place => place.Get<AnimationEventForwarder>().OnTrigger());

    public void OnTrigger() => callback?.Invoke();
}
